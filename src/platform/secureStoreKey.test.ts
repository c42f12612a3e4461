/*
 * Checks that rewritten keys are allowed and stay distinct.
 */
import { expect, test } from 'vitest';
import { secureStoreKey } from './secureStoreKey';

test('the phone’s secure store takes every key, and no two keys meet', () => {
  const keys = ['@novari_user', 'novari_user', '-40-novari_user', 'sb-127-auth-token', '#é'].map(secureStoreKey);

  for (const key of keys) expect(key).toMatch(/^[\w.-]+$/);
  expect(new Set(keys).size).toBe(keys.length);
});
