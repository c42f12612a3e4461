/*
 * Checks how subscriptions are delivered, ended and refused, using a small service with two events
 * whose payloads differ in type. Each test builds its own `ServiceEvents`, so its subscription ids
 * start again at "0".
 */
import { expect, test, vi } from 'vitest';
import { ServiceEvents } from './ServiceEvents';

function createEvents() {
  return new ServiceEvents<{ new_prompt: number; rec_prompt_ready: string }>('PromptService', [
    'new_prompt',
    'rec_prompt_ready',
  ]);
}

// The `rec_prompt_ready` callback would add its text to the same list, so the exact result also
// proves that raising `new_prompt` doesn't reach it.
test('subscribers hear their own event, in the order in which they came, until they leave', () => {
  const events = createEvents();
  const heard: string[] = [];
  const first = events.on('new_prompt', (count) => heard.push(`first ${count}`));
  events.on('new_prompt', (count) => heard.push(`second ${count}`));
  events.on('rec_prompt_ready', (id) => heard.push(id));

  events.raise('new_prompt', 1);
  events.off('new_prompt', first);
  events.raise('new_prompt', 2);

  expect(heard).toEqual(['first 1', 'second 1', 'second 2']);
});

// `as never` gets the unknown name past the type check, which leaves the check at run time to
// throw.
test('an event that the service does not offer is named together with the service', () => {
  const events = createEvents();
  expect(() => events.on('new_match' as never, () => {})).toThrow(
    'Invalid event "new_match" subscribed to in PromptService',
  );
  expect(() => events.off('new_match' as never, '0')).toThrow(
    'Invalid event "new_match" unsubscribed from in PromptService',
  );
});

// The id is "0" because it is the first one given out. The single warning shows that the first
// `off` was silent and that the second didn't throw.
test('leaving twice only warns', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const events = createEvents();
  const id = events.on('new_prompt', () => {});
  events.off('new_prompt', id);
  events.off('new_prompt', id);
  expect(warn).toHaveBeenCalledExactlyOnceWith(
    'Attempting to unsubscribe from non-existent subscription ID "0" for event "new_prompt"',
  );
});
