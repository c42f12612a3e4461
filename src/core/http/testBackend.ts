import { createServer, type IncomingHttpHeaders } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Session } from '@supabase/supabase-js';

export type Call = {
  method?: string;
  path: string;
  headers: IncomingHttpHeaders;
  // biome-ignore lint/suspicious/noExplicitAny: a test knows what its code sends
  body?: any;
};
/** A status (200 when absent) with a body as JSON, or a page for people; a broken connection; or no end of the answer. */
export type Answer = { status?: number; body?: unknown; page?: string } | 'no network' | 'endless';

/**
 * A back end on this machine that answers as a test tells it. The app's settings lead there for every module that is
 * imported afterwards, so import what you test with `await import(…)`.
 */
export async function startTestBackend() {
  const backend = {
    url: '',
    calls: [] as Call[],
    answer: (_call: Call): Answer => ({ status: 404 }),
  };
  const server = createServer(async (request, response) => {
    const text = Buffer.concat(await request.toArray()).toString();
    const { method, url: path = '', headers } = request;
    const call = { method, path, headers, body: text ? JSON.parse(text) : undefined };
    backend.calls.push(call);
    const answer = backend.answer(call);
    if (answer === 'no network') {
      request.socket.destroy();
      return;
    }
    if (answer === 'endless') {
      response.writeHead(200, { 'Content-Type': 'application/json' }).flushHeaders();
      return;
    }
    const { status = 200, body = {}, page } = answer;
    response.writeHead(status, { 'Content-Type': page ? 'text/html' : 'application/json' });
    response.end(page ?? JSON.stringify(body));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  server.unref();

  backend.url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  process.env.EXPO_PUBLIC_SUPABASE_URL = backend.url;
  process.env.EXPO_PUBLIC_BASE_URL = `${backend.url}/api`;
  process.env.EXPO_PUBLIC_STRAPI_URL = `${backend.url}/cms/api`;
  process.env.EXPO_PUBLIC_STRAPI_GRAPHQL_URL = `${backend.url}/cms/graphql`;
  process.env.EXPO_PUBLIC_STRAPI_TOKEN = 'cms-secret';
  return backend;
}

let sessions = 0;

/** Every session has tokens of its own, easy to find wherever they should not be. */
export function createTestSession(studentId: string, { expiresIn = 3600 } = {}): Session {
  sessions += 1;
  const part = (content: object) => Buffer.from(JSON.stringify(content)).toString('base64url');
  const expires_at = Math.floor(Date.now() / 1000) + expiresIn;
  return {
    access_token: `${part({ alg: 'HS256' })}.${part({ sub: studentId, exp: expires_at, n: sessions })}.secret`,
    refresh_token: `secret-${sessions}`,
    token_type: 'bearer',
    expires_in: 3600,
    expires_at,
    user: { id: studentId, aud: 'authenticated', created_at: '2026-01-01', app_metadata: {}, user_metadata: {} },
  };
}
