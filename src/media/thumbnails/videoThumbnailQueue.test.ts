/*
 * Checks that the queue takes one still per id, gives up on a lost one and retries a failed one,
 * and that the cache drops its oldest entries. The platform call is mocked and time is faked, so
 * nothing really waits. The queue is one shared object that isn't reset between tests, so each
 * queue test ends by running out its 50 ms pause.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getVideoThumbnail } from '@/platform/videoThumbnails';
import { useVideoThumbnailCacheStore } from './useVideoThumbnailCacheStore';
import { videoThumbnailQueue } from './videoThumbnailQueue';

vi.mock('@/platform/videoThumbnails', () => ({ getVideoThumbnail: vi.fn() }));
const takeStill = vi.mocked(getVideoThumbnail);

beforeEach(() => {
  vi.useFakeTimers();
  // Replaces the whole state, so stills of an earlier test can't answer a request here.
  useVideoThumbnailCacheStore.setState(useVideoThumbnailCacheStore.getInitialState(), true);
  takeStill.mockReset().mockImplementation(async (address) => `still of ${address}`);
});
afterEach(() => vi.useRealTimers());

test('a tile and the warm-up that ask at once get the same still, taken once', async () => {
  const answers = await Promise.all([
    videoThumbnailQueue.requestThumbnail('1', 'a.mp4'),
    videoThumbnailQueue.requestThumbnail('1', 'a.mp4'),
  ]);
  expect(answers).toEqual(['still of a.mp4', 'still of a.mp4']);
  expect(await videoThumbnailQueue.requestThumbnail('1', 'a.mp4')).toBe('still of a.mp4');
  expect(takeStill).toHaveBeenCalledTimes(1);
  await vi.advanceTimersByTimeAsync(50);
});

test('a video that cannot be read is tried again when it is asked for again', async () => {
  takeStill.mockRejectedValueOnce(new Error('unreadable'));
  expect(await videoThumbnailQueue.requestThumbnail('2', 'b.mp4')).toBeNull();
  // The failure left nothing cached and freed the id, so this becomes a new job.
  const again = videoThumbnailQueue.requestThumbnail('2', 'b.mp4');
  await vi.advanceTimersByTimeAsync(50);
  expect(await again).toBe('still of b.mp4');
  await vi.advanceTimersByTimeAsync(50);
});

test('a still that never comes holds the others up for 15 seconds, not for ever', async () => {
  takeStill.mockImplementationOnce(() => new Promise(() => {}));
  const lost = videoThumbnailQueue.requestThumbnail('3', 'c.mp4');
  const next = videoThumbnailQueue.requestThumbnail('4', 'd.mp4');
  await vi.advanceTimersByTimeAsync(14_900);
  expect(takeStill).toHaveBeenCalledTimes(1);
  // Now at 15,100 ms: past the limit of 15,000 and the 50 ms pause before the next job.
  await vi.advanceTimersByTimeAsync(200);
  expect(await lost).toBeNull();
  expect(await next).toBe('still of d.mp4');
  await vi.advanceTimersByTimeAsync(50);
});

test('closing a gallery keeps the newest 100 stills', () => {
  const { addThumbnail, trim } = useVideoThumbnailCacheStore.getState();
  for (let id = 1; id <= 105; id++) addThumbnail(String(id), 'still');
  // `Map.set` keeps a known key's place, so 6 stays sixth of 105 and is the oldest that the cut
  // leaves.
  addThumbnail('6', 'a new one in its old place');
  trim();
  const { thumbnails } = useVideoThumbnailCacheStore.getState();
  expect([thumbnails.size, thumbnails.has('5'), thumbnails.has('6')]).toEqual([100, false, true]);
});
