import type { APIRequestContext } from '@playwright/test';

type Event = { name: string; properties: Record<string, unknown> };

/** What the app has told the marketing service in this walk, of one kind. */
export async function readEvents(request: APIRequestContext, walk: string, name: string): Promise<Event[]> {
  const params = { walk, service: 'marketing', name: 'logCustomEvent' };
  const events: { data: Event }[] = await (await request.get('/sandbox/events', { params })).json();
  return events.map(({ data }) => data).filter((event) => event.name === name);
}
