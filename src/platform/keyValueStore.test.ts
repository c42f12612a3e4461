/*
 * Fixes two rules of the store: a value is read back only as the kind it was set as, and clearing
 * every listed key doesn't reach the secure store. An empty text counts as a stored value,
 * distinct from undefined.
 */
import { expect, test } from 'vitest';
import { keyValueStore } from './keyValueStore';
import { secureStore } from './secureStore';

test('a text that reads like a boolean stays a text', () => {
  keyValueStore.set('text', 'true');
  keyValueStore.set('boolean', true);

  expect([keyValueStore.getString('text'), keyValueStore.getBoolean('text')]).toEqual(['true', undefined]);
  expect([keyValueStore.getString('boolean'), keyValueStore.getBoolean('boolean')]).toEqual([undefined, true]);
});

test('emptying the values leaves the secrets', async () => {
  keyValueStore.set('draft', '');
  await secureStore.setItem('session', 'token');
  expect(keyValueStore.getString('draft')).toBe('');

  for (const key of keyValueStore.getAllKeys()) keyValueStore.delete(key);

  expect(keyValueStore.getString('draft')).toBeUndefined();
  expect(await secureStore.getItem('session')).toBe('token');
});
