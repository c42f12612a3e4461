/*
 * Pins down the texts for amounts, deadlines and regions, missing values included.
 */
import { afterAll, expect, test } from 'vitest';
import { getDeadlineText, getRegionLabel, scholarshipFormatter } from './scholarshipTexts';

// A maximum that is 0, missing or equal to the minimum leaves a single amount. Cents are rounded
// away, and a missing minimum reads as $0.
test.each([
  { min: 1000, max: 5000, text: '$1,000 - $5,000' },
  { min: 2500, max: 2500, text: '$2,500' },
  { min: 2500, max: 0, text: '$2,500' },
  { min: 1234.5, max: null, text: '$1,235' },
  { min: null, max: 500, text: '$0 - $500' },
])('$min to $max dollars read "$text"', ({ min, max, text }) => {
  expect(scholarshipFormatter.formatAmount(min, max)).toBe(text);
});

/**
 * The time zone belongs to the whole process, so it is put back afterwards.
 */
const zone = process.env.TZ;
afterAll(() => {
  process.env.TZ = zone;
});
// The zones lie on both sides of UTC. Midnight UTC on March 5 is still the evening of March 4 in
// New York, so a plain conversion to local time would show the wrong day there.
test.each(['America/New_York', 'Asia/Tokyo'])('in %s a deadline is the day that the editor entered', (place) => {
  process.env.TZ = place;
  expect(getDeadlineText('2027-03-05')).toBe('Mar 5, 2027');
  expect(getDeadlineText('2027-03-05T00:00:00.000Z')).toBe('Mar 5, 2027');
  expect(getDeadlineText(null)).toBe('No deadline');
});

const states = { data: ['AK', 'HI'].map((state_code, id) => ({ id, attributes: { state_code } })) };
// The first row has states too, which shows that the national flag wins over them.
test.each([
  { is_national: true, states, label: 'National' },
  { is_national: false, states, label: 'AK, HI' },
  { is_national: null, states: { data: [] }, label: 'Regional' },
])('a scholarship is "$label"', ({ label, ...scholarship }) => {
  expect(getRegionLabel(scholarship)).toBe(label);
});
