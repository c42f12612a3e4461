/*
 * Tests the slide show's rules without a clock or a screen, on three plain objects in place of the
 * bars. Each test gives commands to `show` and then reads the recorded moves or the state of the
 * bars. A bar never fills by itself here.
 */
import { beforeEach, expect, test } from 'vitest';
import type { TimedFill } from '../useTimedFill';
import { createSlideShow, type SlideShow } from './createSlideShow';

/** Bars that fill when the test says so. */
let bars: { fill: number; state: string }[];
/**
 * Moves in order, such as 0→1, with a closing entry when the story ends.
 */
let moves: string[];
let show: SlideShow;

beforeEach(() => {
  moves = [];
  bars = Array.from({ length: 3 }, () => ({ fill: 0, state: 'still' }));
  const barOf = (slide: number): TimedFill => {
    const bar = bars[slide] as (typeof bars)[number];
    const set = (fill: number, state: string) => Object.assign(bar, { fill, state });
    return {
      restart: () => set(0, 'running'),
      toStart: () => set(0, 'still'),
      toEnd: () => {
        set(100, 'still');
        // Reports within the same call, so `next` has moved on by the time it returns. `show` is
        // read only then, when it has long been assigned.
        show.onBarAnimationFinished(slide);
      },
      // Pausing works only on a running bar and resuming only on a paused one; the tests on
      // holding rest on this.
      pause: () => bar.state === 'running' && set(bar.fill, 'paused'),
      resume: () => bar.state === 'paused' && set(bar.fill, 'running'),
      getState: () => bar.fill,
    };
  };
  show = createSlideShow({
    slideCount: bars.length,
    barOf,
    onMove: (from, to) => moves.push(`${from}→${to}`),
    onFinish: () => moves.push('end'),
  });
});
const states = () => bars.map(({ state }) => state).join(' ');

test('two quick taps are two slides forward, a third ends the story', () => {
  show.start();
  show.next();
  show.next();
  show.next();
  expect(moves).toEqual(['0→1', '1→2', 'end']);
});

// Bar 0 reports while slide 1 is current, and that must not move the story.
test('only the current slide’s bar ends it', () => {
  show.start();
  show.next();
  show.onBarAnimationFinished(0);
  expect(moves).toEqual(['0→1']);
  show.onBarAnimationFinished(1);
  expect(moves).toEqual(['0→1', '1→2']);
});

test.each([
  { fill: 9, does: 'goes back', expected: ['0→1', '1→0'] },
  { fill: 10, does: 'starts the slide again', expected: ['0→1'] },
])('a tap on the left half at $fill % $does', ({ fill, expected }) => {
  show.start();
  show.next();
  // Slide 1's bar is set just below and exactly at the limit of 10.
  Object.assign(bars[1] as object, { fill });
  show.previous();
  expect(moves).toEqual(expected);
  // Going back has to stop the bar it leaves, or two would run.
  expect(bars.filter(({ state }) => state === 'running')).toHaveLength(1);
});

test('a lifted finger starts nothing while the first picture is still loading', () => {
  show.hold('finger');
  show.release('finger');
  expect(states()).toBe('still still still');
  show.start();
  expect(states()).toBe('running still still');
});

test('a slide runs only when nobody holds it any more', () => {
  show.start();
  show.hold('finger');
  show.hold('page');
  show.release('finger');
  expect(states()).toBe('paused still still');
  show.next();
  // The new bar is restarted and paused at once, because the page still holds the show.
  expect(states()).toBe('still paused still');
  show.release('page');
  expect(states()).toBe('still running still');
});

test('who comes back to a story begins at its first slide', () => {
  show.start();
  show.next();
  // Has to come before `reset`: it rewinds the bars up to the current slide, and with that already
  // back at 0, bar 1 would go on running.
  show.stop();
  show.reset();
  expect(bars).toEqual(Array(3).fill({ fill: 0, state: 'still' }));
  show.start();
  expect(states()).toBe('running still still');
});
