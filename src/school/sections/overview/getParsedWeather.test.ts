/*
 * Checks how an icon code becomes a label, and that incomplete answers give undefined instead of
 * throwing.
 */
import { expect, test } from 'vitest';
import { getParsedWeather } from './getParsedWeather';

const weather = (icon: string, temp = 59.5) => ({ weather: [{ icon, main: '' }], main: { temp } });

// 01 has its own entries for day and night, 50n is found by its first two digits, and 99d has the
// right form but no entry.
test.each([
  { code: '01d', label: 'sunny' },
  { code: '01n', label: 'clear' },
  { code: '50n', label: 'misty' },
  { code: '99d', label: undefined },
])('the sky "$code" is $label', ({ code, label }) => {
  expect(getParsedWeather(weather(code))?.label).toBe(label);
});

test('no answer and no sky are no weather; half a degree counts up', () => {
  expect(getParsedWeather(null)).toBeUndefined();
  expect(getParsedWeather({ weather: [], main: { temp: 50 } })).toBeUndefined();
  expect(getParsedWeather({} as never)).toBeUndefined();
  expect(getParsedWeather({ weather: [{ icon: '01d' }] } as never)).toBeUndefined();
  // Math.round takes the default of 59.5 up to 60.
  expect(getParsedWeather(weather('10d'))?.temp).toBe(60);
});
