/*
 * Checks that loadPreview rejects, and doesn't hang or return nothing, when no picture comes.
 * Cache and thumbnail queue are mocked, so no network is needed.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { imageCache } from '@/design/images/imageCache';
import { videoThumbnailQueue } from '@/media/thumbnails/videoThumbnailQueue';
import { loadPreview } from './loadPreview';

vi.mock('@/design/images/imageCache', () => ({ imageCache: { prefetch: vi.fn() } }));
vi.mock('@/media/thumbnails/videoThumbnailQueue', () => ({ videoThumbnailQueue: { requestThumbnail: vi.fn() } }));

afterEach(() => vi.useRealTimers());

test('a photo on a dead connection is given up', async () => {
  vi.useFakeTimers();
  // A promise that never settles plays the dead connection.
  vi.mocked(imageCache.prefetch).mockReturnValue(new Promise(() => {}));
  const end = vi.fn();
  // The handler is attached before the clock moves, so the rejection is caught when it comes.
  loadPreview({ url: 'https://photos.test/quad.jpg', mime: 'image/jpeg' }).catch(end);
  // Exactly the patience of loadPreview.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(end).toHaveBeenCalled();
});

test('a video without a still counts as failed, or nobody would try again', async () => {
  vi.mocked(videoThumbnailQueue.requestThumbnail).mockResolvedValue(null);
  await expect(loadPreview({ url: 'https://films.test/walk.mp4', mime: 'video/mp4' })).rejects.toThrow();
});
