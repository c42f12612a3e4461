/*
 * Runs injectRecommendations against an in-memory feed and checks which cards it adds, at which
 * offsets, and what it reports on failure. Each test builds its own feed with openFeed, replaces a
 * service where it wants a failure, and then reads the card map.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { crashReporting } from '@/platform/crashReporting';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import type { MatchRow } from '@/services/schools/MatchRows';
import { type InjectionServices, injectRecommendations } from './injectRecommendations';

vi.mock('@/platform/crashReporting', () => ({
  crashReporting: { captureMessage: vi.fn(), captureException: vi.fn(), logger: { info: vi.fn() } },
}));

const school = (inun_id: number) => ({ inun_id, provider_id: null }) as MatchRow;
const provider = (provider_id: string) => ({ inun_id: null, provider_id }) as MatchRow;

/** A feed that remembers its cards; `missing` is data that never arrives. */
function openFeed(missing: string[] = []) {
  // Date is faked along with the timers, so the elapsed time that keepTrying measures follows the
  // advanced clock.
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const cards = new Map<string, number>();
  const services: InjectionServices = {
    promptService: {
      waitForRecPromptReady: async () => ({ ready: true, promptId: 1 }),
      findRecommended: async () => new Set(cards.keys()),
      insertRecPrompt: async ({ entityId }, offset = 1) => void cards.set(entityId, offset),
    },
    schoolService: {
      isEntityDataReady: async (id) => !missing.includes(String(id)),
      recsFetchByEntityId: async (id) => ({ entityId: String(id) }) as RecsEntity,
    },
  };
  return { services, cards };
}

test('schools come first, then two of the providers, and another visit to the feed adds none', async () => {
  const { services, cards } = openFeed();
  const matches = [provider('a'), school(1), provider('b'), school(2), provider('c'), school(3), provider('d')];
  await injectRecommendations(matches, services);
  expect([...cards.values()]).toEqual([1, 2, 3, 4, 5]);
  expect([...cards.keys()].slice(0, 3)).toEqual(['1', '2', '3']);

  const before = [...cards];
  // Providers are drawn by Math.random, but those with a card rank -1 and sort first, so no visit
  // may bring in a third.
  for (let visit = 0; visit < 5; visit++) await injectRecommendations(matches, services);
  expect([...cards]).toEqual(before);
});

test('a match whose data never arrives is reported and left out; the others get their cards', async () => {
  const { services, cards } = openFeed(['2']);
  // Awaited only after the clock has moved, as the run waits on fake time. Pauses from 500 to
  // 16000 ms add up to 31.5 s; the next, 32 s, would pass the 45 s total, so the seventh failure
  // is the last. Card 3 keeps offset 3: the gap isn't closed.
  const done = injectRecommendations([school(1), school(2), school(3)], services);
  await vi.advanceTimersByTimeAsync(45_000);
  await done;
  expect([...cards]).toEqual([
    ['1', 1],
    ['3', 3],
  ]);
  expect(crashReporting.captureMessage).toHaveBeenCalledExactlyOnceWith(
    'Entity data sync timeout - rec skipped',
    expect.objectContaining({ extra: expect.objectContaining({ entityId: '2', totalRetries: 7 }) }),
  );
});

test('without the template, which may take half a minute to arrive, nothing is added', async () => {
  const { services, cards } = openFeed();
  let tries = 0;
  services.promptService.waitForRecPromptReady = () => {
    tries += 1;
    return new Promise(() => {});
  };
  // Each try hangs for its full 2 s. With pauses from 300 to 4800 ms the sixth ends at 21.3 s, and
  // a further 9.6 s would pass the total of 30 s.
  const done = injectRecommendations([school(1)], services);
  await vi.advanceTimersByTimeAsync(30_000);
  await done;
  expect({ tries, cards: cards.size }).toEqual({ tries: 6, cards: 0 });
});

test('a database that fails is reported, and the others still get their cards', async () => {
  const { services, cards } = openFeed();
  // Taken out before the override, which would otherwise call itself.
  const { insertRecPrompt } = services.promptService;
  services.promptService.insertRecPrompt = async (rec, offset) => {
    if (rec.entityId === '1') throw new Error('disk full');
    await insertRecPrompt(rec, offset);
  };
  await injectRecommendations([school(1), school(2)], services);
  expect([...cards.keys()]).toEqual(['2']);

  services.promptService.findRecommended = async () => {
    throw new Error('disk full');
  };
  await injectRecommendations([school(3)], services);
  // Earlier tests report through the same mock, so only the last two calls count. A failed insert
  // arrives under its tag, a failed lookup as it was thrown.
  const reported = vi.mocked(crashReporting.captureException).mock.calls.map(([error]) => String(error));
  expect(reported.slice(-2)).toEqual(['Error: InsertPromptError', 'Error: disk full']);
});
