/*
 * Checks on 100,000 similar names that `uuidFor` gives distinct, well-formed ids and repeats
 * itself for the same name.
 */
import { expect, test } from 'vitest';
import { uuidFor } from './uuidFor';

test('each name has a UUID of its own, always the same one', () => {
  const names = Array.from({ length: 100_000 }, (_, i) => `1102:5eed0000-0000-4000-8000-000000000002:${i}`);
  const ids = names.map(uuidFor);
  // each half alone tells them apart, so all of it certainly does
  expect(new Set(ids.map((id) => id.slice(0, 18))).size).toBe(names.length);
  // The halves meet at the hyphen at index 18; the fixed "8" in each leaves 15 hex digits that
  // vary.
  expect(new Set(ids.map((id) => id.slice(19))).size).toBe(names.length);
  expect(ids.every((id) => /^[\da-f]{8}-[\da-f]{4}-8[\da-f]{3}-8[\da-f]{3}-[\da-f]{12}$/.test(id))).toBe(true);
  expect(uuidFor(names[7] ?? '')).toBe(ids[7]);
});
