/*
 * Checks what the debug logger prints to the console, before and after it is switched on.
 */
import { expect, test, vi } from 'vitest';
import { DebugLogger } from './debug';

test('a developer who switches the logger on sees warnings and errors, and nothing else', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const info = vi.spyOn(console, 'info').mockReturnValue();
  const debug = new DebugLogger();

  debug.custom('games', 'hidden', undefined, 'warn');
  debug.setEnabled(true);
  // Without a level the call counts as "info", so it stays silent although the logger is on.
  debug.stream('hidden');
  debug.custom('games', 'shown', { id: 7 }, 'warn');
  debug.service('shown too', undefined, 'warn');

  expect(info).not.toHaveBeenCalled();
  // Missing data is printed as an empty string, hence the '' in the second call.
  expect(warn.mock.calls).toEqual([
    [expect.stringMatching(/^\[\d\d:\d\d:\d\d\.\d{3}\] 🔧 \[GAMES\] shown$/), { id: 7 }],
    [expect.stringMatching(/🔍 \[SERVICE\] shown too$/), ''],
  ]);
});
