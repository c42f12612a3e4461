import { httpClient } from '@/core/http/httpClient';

/** A question to Novari, or with a school's id to that school. */
export type ContactRequest = { comment: string; school_id?: string | number };

/** What the main API does with the account of the signed-in student. */
export const authService = {
  async contact(request: ContactRequest): Promise<void> {
    await httpClient.post('/user/contact', request);
  },
  async deleteAccount(): Promise<void> {
    await httpClient.delete('/user');
  },
  async resetAccount({ type }: { type: 'partial' | 'full' }): Promise<unknown> {
    const { data } = await httpClient.get<{ response: unknown }>(`/user/restart/${type}`);
    return data.response;
  },
};
