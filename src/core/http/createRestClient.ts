import { checkIfUserIsLoggedIn, supabase } from '@/core/session/supabase';
import { resettableStores } from '@/core/storage/resettableStores';
import { withinTime } from '@/core/utils/withinTime';
import { fetchWithin } from '@/platform/fetchWithin';
import { noteFailedRequest } from './noteFailedRequest';
import { RequestError } from './RequestError';

/** Some answers are written while the student waits; none takes this long. */
const fetchInTime = fetchWithin(30_000);

type Options = {
  /** Written as the query string; what is null or missing is left out. */
  params?: Record<string, string | number | boolean | null | undefined>;
  signal?: AbortSignal;
};
type Answer<Data> = { data: Data; status: number };

/** In whose name a client asks. */
type Access = {
  getHeaders(): Promise<Record<string, string>>;
  /** After a 401: whether asking once more makes sense. */
  isWorthRepeating(): Promise<boolean>;
};

const asStudent: Access = {
  async getHeaders(): Promise<Record<string, string>> {
    const token = await getAccessToken();
    return token ? { Authorization: `Bearer ${token}` } : {};
  },
  // the token may have run out on the way: the session has a fresh one by now
  isWorthRepeating: checkIfUserIsLoggedIn,
};

/** Grows whenever a student leaves this device. */
let departures = 0;
resettableStores.register(() => {
  departures += 1;
});

/** `name` tells the clients apart in crash reports. */
export function createRestClient(name: string, baseURL: string, access = asStudent) {
  const base = baseURL.replace(/\/+$/, '');

  async function send(method: string, path: string, body: unknown, { params = {}, signal }: Options) {
    const query = new URLSearchParams();
    for (const [key, value] of Object.entries(params)) {
      if (value !== null && value !== undefined) query.set(key, String(value));
    }
    const address = `${base}/${path.replace(/^\/+/, '')}${query.size > 0 ? `?${query}` : ''}`;

    try {
      const accessHeaders = await access.getHeaders();
      const response = await fetchInTime(address, {
        method,
        signal,
        headers: {
          Accept: 'application/json',
          ...(body !== undefined && { 'Content-Type': 'application/json' }),
          ...accessHeaders,
        },
        body: body === undefined ? undefined : JSON.stringify(body),
      });
      return { response, data: parse(await response.text()) };
    } catch (error) {
      throw new RequestError(`${method} ${path}: ${error instanceof Error ? error.message : 'no answer'}`);
    }
  }

  async function request<Data>(method: string, path: string, body?: unknown, options: Options = {}) {
    const departuresBefore = departures;
    let { response, data } = await send(method, path, body, options);
    // the session may be the next student's by now: what this one sent must not go out in their name
    const isSameStudent = departures === departuresBefore;
    if (response.status === 401 && isSameStudent && (await access.isWorthRepeating())) {
      ({ response, data } = await send(method, path, body, options));
    }

    const { status, statusText } = response;
    if (status >= 400) {
      noteFailedRequest({ client: name, status, url: path, method: method.toLowerCase(), baseURL });
      throw new RequestError(`${method} ${path}: ${status}`, { status, statusText, data });
    }
    return { data, status } as Answer<Data>;
  }

  return {
    get: <Data>(path: string, options?: Options) => request<Data>('GET', path, undefined, options),
    post: <Data>(path: string, body?: unknown, options?: Options) => request<Data>('POST', path, body, options),
    put: <Data>(path: string, body?: unknown, options?: Options) => request<Data>('PUT', path, body, options),
    patch: <Data>(path: string, body?: unknown, options?: Options) => request<Data>('PATCH', path, body, options),
    delete: <Data>(path: string, options?: Options & { data?: unknown }) =>
      request<Data>('DELETE', path, options?.data, options),
  };
}

/** Without a network the client tries for half a minute to renew an expired session; a page gives up sooner. */
const PATIENCE = 10_000;

async function getAccessToken(): Promise<string | undefined> {
  const answer = await withinTime(supabase.auth.getSession(), PATIENCE);
  // a session that can't be renewed is no reason to ask as a stranger
  if (!answer || answer.error) throw answer?.error ?? new Error('The session could not be renewed in time');
  return answer.data.session?.access_token;
}

function parse(text: string): unknown {
  try {
    return text ? JSON.parse(text) : null;
  } catch {
    return text;
  }
}
