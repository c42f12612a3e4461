/*
 * Feeds plain numbers to the three geometry functions, so no view or scrolling is needed. The
 * first table checks which ends of a section count as visible, the second the share of the screen
 * it covers, the third the direction and speed between two offsets.
 */
import { expect, test } from 'vitest';
import { coveredPercentage, NO_MARGINS, scrollMovement, visibleEdges } from './elementVisibility';

const section = (pageY: number, height: number) => ({ x: 0, y: 0, width: 390, height, pageX: 0, pageY });

// a window of 844 with a free band from 150 to 810
test.each([
  { where: 'inside the band', pageY: 200, height: 300, top: true, bottom: true },
  { where: 'half above it', pageY: -100, height: 300, top: false, bottom: true },
  { where: 'half below it', pageY: 700, height: 300, top: true, bottom: false },
  { where: 'taller than it', pageY: 100, height: 900, top: false, bottom: false },
  { where: 'up to its very end', pageY: 150, height: 610, top: true, bottom: true },
  { where: 'just above it, but for its margin', pageY: 0, height: 100, top: false, bottom: true },
])('a section $where', ({ pageY, height, top, bottom }) => {
  // The bottom margin of 50 moves the lower end down before the comparison, and both limits of the
  // band count as inside: 150 + 610 + 50 = 810 is still visible, and so is 0 + 100 + 50 = 150.
  const edges = visibleEdges(section(pageY, height), 844, { top: 150, bottom: 34 }, { top: 0, bottom: 50 });
  expect(edges).toEqual({ isTopVisible: top, isBottomVisible: bottom });
});

test.each([
  { section: 'that fills the screen and more', pageY: -200, height: 2000, percentage: 100 },
  { section: 'with its last quarter on the screen', pageY: -480, height: 640, percentage: 25 },
  { section: 'that begins half-way down', pageY: 320, height: 640, percentage: 50 },
  { section: 'below the screen', pageY: 900, height: 640, percentage: 0 },
])('a section $section covers $percentage %', ({ pageY, height, percentage }) => {
  // The last quarter: from -480 the section ends at 160, and 160 of 640 pixels make 25 %.
  expect(coveredPercentage(section(pageY, height), 640, NO_MARGINS)).toBeCloseTo(percentage);
});

test.each([
  { scroll: 'back to the top', from: 900, to: 400, direction: 'up', velocity: 0.5 },
  { scroll: 'on down the page', from: 400, to: 900, direction: 'down', velocity: 0.5 },
  { scroll: 'nowhere', from: 400, to: 400, direction: 'down', velocity: 0 },
])('a scroll $scroll', ({ from, to, direction, velocity }) => {
  // The two measurements lie 1000 ms apart, so 500 pixels give 0.5. Standing still counts as
  // 'down'.
  expect(scrollMovement({ offset: from, time: 1000 }, { offset: to, time: 2000 })).toEqual({
    scrollDirection: direction,
    scrollVelocity: velocity,
  });
});
