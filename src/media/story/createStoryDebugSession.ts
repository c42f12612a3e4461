/*
 * Writes a story's events to the debug log, each with the milliseconds since the session was
 * created, and holds the time that a slide stays.
 */
import { debug } from '@/core/debug/debug';

export const SLIDE_FRAME_DURATION_MS = 5000;

/** Notes when a story's pictures came and its slides changed, for whoever looks for a slow one. */
export function createStoryDebugSession(storyId: string, imageUrls: readonly string[]) {
  const createdAt = Date.now();
  // Slot to milliseconds at its first load.
  const loaded = new Map<number, number>();
  const note = (event: string, details: object) =>
    debug.animation(`${storyId}: ${event}`, { ms: Date.now() - createdAt, ...details });

  note('begins', { images: imageUrls.map((url) => url.slice(0, 120)) });
  return {
    storyId,
    onImageLoaded(slot: number) {
      // A slot may load again when its address changes; only the first time counts.
      if (loaded.has(slot)) return;
      loaded.set(slot, Date.now() - createdAt);
      note('picture loaded', { slot, url: imageUrls[slot]?.slice(0, 120) });
    },
    // Tells whether the slide began before its picture was reported.
    onSlideStarted: (slide: number) => note('slide begins', { slide, isPictureLoaded: loaded.has(slide) }),
    onSlideEnded: (slide: number) => note('slide ends', { slide }),
  };
}

export type StoryDebugSession = ReturnType<typeof createStoryDebugSession>;
