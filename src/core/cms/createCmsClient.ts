import { createRestClient } from '@/core/http/createRestClient';
import { config } from '@/core/settings/config';

/**
 * A client of the content service. It asks with the app's own token, not the student's: content is the same for all.
 * `headers` go along wherever the token does.
 */
export function createCmsClient(name: string, baseURL: string, headers: Record<string, string> = {}) {
  return createRestClient(name, baseURL, {
    async getHeaders(): Promise<Record<string, string>> {
      const { token } = config.strapi;
      return token ? { Authorization: `Bearer ${token}`, ...headers } : {};
    },
    isWorthRepeating: async () => false,
  });
}
