import { httpClient } from '@/core/http/httpClient';
import type { CollectionMember } from './CollectionMember';
import { getPrepareSteps } from './getPrepareSteps';
import type { RemoteSchool } from './RemoteSchool';
import type { DeadlineChanges, SchoolDeadlines } from './SchoolDeadlines';

type Id = string | number;
type ContactRequest = { email: string; phone: string; questions: { category: string; question: string }[] };

/**
 * What the main API knows of schools and providers. The student's own schools are in the local database: for those ask
 * the `schoolService` of `useNovariPowerSync`.
 */
export const schoolService = {
  async searchSchools({ q, page, limit }: { q?: string; page?: number; limit?: number }): Promise<RemoteSchool[]> {
    const { data } = await httpClient.get<{ response?: RemoteSchool[] } | null>('/school/search', {
      params: { q: `*${q?.trim() ?? ''}*`, page: page || 1, limit: limit || 10 },
    });
    return data?.response ?? [];
  },

  async getSchoolById({ schoolId }: { schoolId: Id }): Promise<RemoteSchool> {
    const { data } = await httpClient.get<RemoteSchool | null>(`/school/${encodeURIComponent(schoolId)}`);
    if (!data) throw new Error(`School ${schoolId} not found.`);
    return data;
  },

  /** Nothing when the deadlines aren't known, or can't be asked for. */
  async getDeadlinesById({ schoolId }: { schoolId: Id }): Promise<SchoolDeadlines | undefined> {
    try {
      const { data } = await httpClient.get<SchoolDeadlines | null>(`/deadline/${encodeURIComponent(schoolId)}`);
      return data || undefined;
    } catch {
      return undefined;
    }
  },

  async updateSelectedDeadlines(
    school: Pick<RemoteSchool, 'name' | 'inum_id'>,
    deadlines: DeadlineChanges,
  ): Promise<void> {
    await httpClient.post('/deadline', {
      school: { name: school.name, id: school.inum_id },
      deviceType: 'android',
      deadlines,
    });
  },

  async contactSchool(id: Id, payload: ContactRequest): Promise<unknown> {
    return (await httpClient.post(`/school/${encodeURIComponent(id)}/contact`, payload)).data;
  },

  /** Answers with the e-mail that the back end has written for the student. */
  async contactProvider(id: Id, payload: ContactRequest): Promise<{ response: string }> {
    return (await httpClient.post<{ response: string }>(`/provider/${encodeURIComponent(id)}/contact`, payload)).data;
  },

  getPrepareSteps,

  async getCollectionSchoolsByIds(ids: Id[]): Promise<CollectionMember[]> {
    const { data } = await httpClient.get<CollectionMember[]>('/schools/collection-schools-by-ids', {
      params: { ids: ids.join(',') },
    });
    return data;
  },
};
