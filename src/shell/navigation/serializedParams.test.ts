/*
 * Writes records in both forms, takes escapes off as a router might, and expects `readParams` to
 * restore them. The other tests cover empty and broken input, and the ids that fill an address.
 */
import { expect, test, vi } from 'vitest';
import { readParams, readPatternParams, writeParams, writeParamsForNavigate } from './serializedParams';

/**
 * The "%" signs are the hard part: decoding this text once too often would fail or turn "a%20b"
 * into "a b".
 */
const record = { title: '100% (of need) met', note: 'a%20b & "c"', id: 7 };

test.each([
  { road: 'as it came', text: JSON.stringify(record) },
  { road: 'pushed', text: writeParams(record) },
  { road: 'pushed, one layer taken off', text: decodeURIComponent(writeParams(record)) },
  { road: 'navigated', text: writeParamsForNavigate(record) },
  { road: 'navigated, one layer taken off', text: decodeURIComponent(writeParamsForNavigate(record)) },
])('a record with "%" and parentheses arrives whole: $road', ({ text }) => {
  expect(readParams(text)).toEqual(record);
});

// The second form escapes each "%" of the first again, so "%7B" becomes "%257B".
test('the written forms are those that stored links hold', () => {
  expect(writeParams({ id: 7 })).toBe('%7B%22id%22%3A7%7D');
  expect(writeParamsForNavigate({ id: 7 })).toBe('%257B%2522id%2522%253A7%257D');
});

test.each([undefined, 'undefined', ['a']])('nothing to read (%s) is an empty record, without a word', (text) => {
  const error = vi.spyOn(console, 'error').mockClear();
  expect(readParams(text)).toEqual({});
  expect(error).not.toHaveBeenCalled();
});

// The first text survives decoding unchanged and fails to parse three times; the second can't be
// decoded, which ends the loop at once.
test.each(['{"id":', '%E0%A4%A'])('an unreadable text (%s) is an empty record, and logged', (text) => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(readParams(text)).toEqual({});
  expect(error).toHaveBeenCalledWith('Error deserializing params');
});

// The rows follow the order of precedence, and the number 7 comes out as the text '7'.
test.each([
  { from: 'its record', record: { id: 7 }, filled: { id: '7' } },
  { from: "its record's entity", record: { entityId: '8' }, filled: { id: '8' } },
  { from: 'the page in front', record: {}, filled: { id: '9' } },
])('the address of a school takes its id from $from', ({ record, filled }) => {
  expect(readPatternParams('/school/[id]/rating', record, { id: '9', serializedParams: 'x' })).toEqual(filled);
  expect(readPatternParams('/my-tasks', record, { id: '9' })).toEqual({});
});
