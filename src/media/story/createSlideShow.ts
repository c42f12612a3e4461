import type { TimedFill } from '../useTimedFill';

/** From this fill of its bar on (percent), going back means seeing the slide once more. */
const RESTART_FROM = 10;

type Options = {
  slideCount: number;
  /** A slide's progress bar, while there is one. */
  barOf: (slide: number) => TimedFill | null | undefined;
  onMove: (from: number, to: number) => void;
  onFinish: () => void;
};

/**
 * Leads through slides: each stays until its bar is full. The bar runs only while nobody holds it, whoever that is: a
 * finger, another page in front, an open share sheet.
 */
export function createSlideShow({ slideCount, barOf, onMove, onFinish }: Options) {
  const holds = new Set<string>();
  let current = 0;
  let isStarted = false;

  const run = (slide: number) => {
    isStarted = true;
    barOf(slide)?.restart();
    if (holds.size > 0) barOf(slide)?.pause();
  };
  const moveTo = (slide: number) => {
    const from = current;
    current = slide;
    onMove(from, slide);
    run(slide);
  };
  const advance = () => (current + 1 < slideCount ? moveTo(current + 1) : onFinish());

  return {
    /** The first slide begins, unless it has already or the student is further on. */
    start: () => {
      if (!isStarted) run(0);
    },
    /** The student has left; the slide stays in sight until the page is gone. */
    stop: () => {
      for (let slide = 0; slide <= current; slide++) barOf(slide)?.toStart();
      isStarted = false;
    },
    /** To the first slide, whose bar waits for `start`. */
    reset: () => {
      current = 0;
    },
    /** A full bar ends its slide; that of a slide which was left has nothing to say. */
    onBarAnimationFinished: (slide: number) => {
      if (slide === current) advance();
    },
    next: () => {
      const left = barOf(current);
      if (left) left.toEnd();
      else advance();
    },
    previous: () => {
      const bar = barOf(current);
      if ((bar?.getState() ?? 0) >= RESTART_FROM) return run(current);
      if (current === 0) return;
      bar?.toStart();
      moveTo(current - 1);
    },
    hold: (reason: string) => {
      holds.add(reason);
      barOf(current)?.pause();
    },
    release: (reason: string) => {
      holds.delete(reason);
      if (holds.size === 0) barOf(current)?.resume();
    },
  };
}

export type SlideShow = ReturnType<typeof createSlideShow>;
