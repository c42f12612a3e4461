/*
 * Checks the scroll positions at which the active tab changes, including a section without a
 * place.
 */
import { expect, test } from 'vitest';
import { findActiveSection } from './activeSection';

const sections = ['prepare', 'forYou', 'details'];
const place = (y: number, height: number) => ({ x: 0, width: 390, y, height });
/**
 * `prepare` ends at 800, which scrolling to 550 plus the reading line of 250 just meets; at 551 it
 * is passed, and `forYou` is skipped for want of a place.
 */
const positions = { prepare: place(500, 300), details: place(1200, 1000) };

test.each([
  { where: 'above the first section', scrollY: 0, active: 0 },
  { where: 'at its lower edge', scrollY: 550, active: 0 },
  { where: 'just below it', scrollY: 551, active: 2 },
  { where: 'below the last one', scrollY: 2000, active: -1 },
])('the active tab $where, with one section not drawn yet', ({ scrollY, active }) => {
  expect(findActiveSection(sections, positions, scrollY)).toBe(active);
});
