/*
 * Sends raw values through the message handler and compares the full list of handler calls and
 * reported faults, so a surplus call fails a test just as a missing one does. The cases go from
 * valid messages through well-formed but wrong ones to text that can't be used at all.
 */
import { expect, test, vi } from 'vitest';
import { handleWebGameMessage } from './handleWebGameMessage';

const game = { id: 'game-7', title: 'Lakeside', gameType: 'zadezud' };
/**
 * A valid message, which the cases below copy and change.
 */
const finished = {
  type: 'novari:event',
  name: 'game_finished',
  version: 1,
  payload: { ...game, result: '3 of 5', resultDescription: 'Not bad' },
};

/**
 * Each handler notes its name and value in one shared list, and the mock takes the place of crash
 * reporting. Of a fault only the error's message is kept, not its details.
 */
function send(raw: unknown) {
  const heard: unknown[] = [];
  const hear = (name: string) => (value: unknown) => heard.push([name, value]);
  const report = vi.fn();
  const handlers = {
    onGameStarted: hear('started'),
    onGameFinished: hear('finished'),
    onBootError: hear('boot error'),
    onUnknown: hear('unknown'),
  };
  handleWebGameMessage(raw, handlers, report);
  return { heard, faults: report.mock.calls.map(([error]) => error.message) };
}

// The keys "secret" and "more" are dropped by the schema; of a boot error only code and message
// are handed on.
test.each([
  { message: { ...finished, name: 'game_started', payload: { ...game, secret: 1 } }, heard: ['started', game] },
  { message: { ...finished, more: true }, heard: ['finished', finished.payload] },
  {
    message: { type: 'novari:boot_error', code: 'missing', message: 'no student', version: 1 },
    heard: ['boot error', { code: 'missing', message: 'no student' }],
  },
])('$message.type reaches its handler, without what the app did not ask for', ({ message, heard }) => {
  expect(send(JSON.stringify(message))).toEqual({ heard: [heard], faults: [] });
});

const invalid = 'Invalid web game message shape';
test.each([
  { is: 'another version', message: { ...finished, version: 2 } },
  { is: 'its version as text', message: { ...finished, version: '1' } },
  {
    is: 'a result without the id of its game',
    message: { ...finished, payload: { ...finished.payload, id: undefined } },
  },
  { is: 'an unknown event', message: { ...finished, name: 'game_won' } },
])('a message with $is finishes no game', ({ message }) => {
  // The trip through JSON removes the key whose value is undefined, so this is what the handler
  // really receives.
  const sent = JSON.parse(JSON.stringify(message));
  expect(send(JSON.stringify(message))).toEqual({ heard: [['unknown', sent]], faults: [invalid] });
});

// The text "null" is valid JSON, but its value is the same null that stands for a failed parse, so
// it takes the same path and onUnknown isn't called.
test.each(['', 'hello', 'null', '{"type":'])('the text "%s" is no message', (text) => {
  expect(send(text)).toEqual({ heard: [], faults: ['Failed to parse web game message payload'] });
});
