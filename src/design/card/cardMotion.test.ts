/*
 * Pins the numbers behind the full-screen panel: where it starts, how a drag changes its look, and
 * when letting go closes it.
 */
import { expect, test } from 'vitest';
import { closesCard, draggedLook, panelOverCard } from './cardMotion';

test('the panel grows out of the middle of the card', () => {
  // The card's middle is at 200 and 405.5, the window's at 200 and 400; 300 / 400 gives the scale.
  const card = { x: 50, y: 200, width: 300, height: 411 };
  expect(panelOverCard(card, { width: 400, height: 800 })).toEqual({ translateX: 0, translateY: 5.5, scale: 0.75 });
});

// The look stops changing at 200 px, so 800 gives the extremes.
test.each([
  { drag: 0, backdropOpacity: 0.95, panelScale: 1, closes: false },
  { drag: 100, backdropOpacity: 0.475, panelScale: 0.95, closes: false },
  { drag: 101, backdropOpacity: 0.47025, panelScale: 0.9495, closes: true },
  { drag: 150, backdropOpacity: 0.2375, panelScale: 0.925, closes: true },
  { drag: 800, backdropOpacity: 0, panelScale: 0.9, closes: true },
])('a panel dragged $drag px', ({ drag, closes, ...look }) => {
  const actual = draggedLook(drag);
  expect(actual.backdropOpacity).toBeCloseTo(look.backdropOpacity);
  expect(actual.panelScale).toBeCloseTo(look.panelScale);
  expect(closesCard(drag)).toBe(closes);
});
