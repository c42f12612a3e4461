import { httpClient } from '@/core/http/httpClient';

/** An entry of the back end's directory of high schools, stored whole with the student's answer. */
export type HighSchoolRecord = {
  id: number | string;
  full_name: string;
  city: string;
  /** Two letters. */
  state: string;
  ceeb: string;
  [field: string]: unknown;
};

export const onboardingService = {
  /** High schools for a term, the nearest to the ZIP code first. */
  async searchOnboardingHighschools(q: string, zip: string): Promise<HighSchoolRecord[]> {
    const { data } = await httpClient.get<'notFound' | { response: HighSchoolRecord[] }>('/onboarding/highschool', {
      params: { q, zip },
    });
    return data === 'notFound' ? [] : data.response;
  },

  async getOnboardingData(): Promise<unknown> {
    const { data } = await httpClient.get('/onboarding');
    return data;
  },
};
