/*
 * Checks how raw database rows become typed ones, with two handlers built from the column lists in
 * use: one knows the school attributes and so unpacks `payload`, the other is given flat rows of
 * prompts. Absent, damaged and already typed values are covered beside ordinary ones.
 */
import { describe, expect, test } from 'vitest';
import {
  matchedSchoolsSchema,
  promptsJsonSchema,
  savedSchoolsSchema,
  schoolAttributesSchema,
  userPromptsColumns,
  userPromptsSchema,
} from './columnDescriptors';
import { SchemaAttributesHandler } from './SchemaAttributesHandler';

/**
 * The attributes come first, so their description wins for a name that a later list repeats.
 */
const schools = new SchemaAttributesHandler([
  ...schoolAttributesSchema,
  ...matchedSchoolsSchema,
  ...savedSchoolsSchema,
]);
const prompts = new SchemaAttributesHandler([...userPromptsSchema, ...promptsJsonSchema]);

describe('a value from the database', () => {
  // Only flags that can't be null get a default: `reacted` becomes false, `user_response` keeps
  // its null. An empty text stays, although `Number('')` would give 0.
  test.each([
    { is: 'a flag', column: 'viewed', raw: 0, typed: false },
    { is: 'a flag that an old row lacks', column: 'reacted', raw: null, typed: false },
    { is: 'a number kept as text', column: 'prompt_id', raw: '12', typed: 12 },
    { is: 'an id in a column of numbers', column: 'prompt_id', raw: '8f1c-77', typed: '8f1c-77' },
    { is: 'an empty text in a column of numbers', column: 'sort_order', raw: '', typed: '' },
    { is: 'a list', column: 'categories', raw: '["Career"]', typed: ['Career'] },
    { is: 'an absent answer', column: 'user_response', raw: null, typed: null },
    { is: 'damaged JSON', column: 'prompt_state', raw: '{"saved":', typed: null },
    { is: 'a JSON text', column: 'metadata', raw: '"soon"', typed: 'soon' },
    { is: 'a text that looks like a number', column: 'prompt_text', raw: '2026', typed: '2026' },
    { is: 'a column that nobody described', column: 'entity_type', raw: '1', typed: '1' },
  ])('$is is typed, and stays so when typed again', ({ column, raw, typed }) => {
    const once = prompts.toTypedData([{ [column]: raw }]);
    expect(once).toEqual([{ [column]: typed }]);
    // Typing again must do no harm: "soon" is no longer valid JSON, but without a leading bracket
    // it counts as plain text and is kept.
    expect(prompts.toTypedData(once, userPromptsColumns)).toEqual(once);
  });
});

test('a school carries its attributes as fields, typed, beside what the student did with it', () => {
  const payload = {
    INUN_ID: 7,
    NAME: 'River College',
    CONTROL: 1, // a code: screens compare it with "1"
    TEST_BLIND: 'X',
    NET_PRICE: '18250.5',
    ACADEMICS_COMPSCI: 1,
    ACADEMICS_DANCE: 0,
    verified: null,
    deleted: true, // the student's own column counts
  };
  // The row's columns are written over those of the payload, so `deleted: 0` replaces true and
  // ends as false. `notes` is a text column: "1e3" doesn't become 1000.
  const row = { id: '7', payload: JSON.stringify(payload), deleted: 0, saved: 1, reasons: '["campus"]', notes: '1e3' };

  expect(schools.toTypedData([row])).toEqual([
    {
      id: 7,
      INUN_ID: 7,
      NAME: 'River College',
      CONTROL: '1',
      TEST_BLIND: 'X',
      NET_PRICE: 18250.5,
      ACADEMICS_COMPSCI: true,
      ACADEMICS_DANCE: false,
      verified: null,
      deleted: false,
      saved: true,
      reasons: ['campus'],
      notes: '1e3',
    },
  ]);
});

test('a school that was never saved is not "not deleted", and one that has not arrived has no number', () => {
  // Without a payload nothing is unpacked, and the null `payload` stays on the row, which
  // `toMatchObject` tolerates.
  const [typed] = schools.toTypedData([{ inun_id: 7, INUN_ID: null, payload: null, deleted: null }]);
  expect(typed).toMatchObject({ inun_id: 7, INUN_ID: null, deleted: null });
});

test('with a list of columns the others stay as they are', () => {
  const row = { application_status: '{"chance":"Reach"}', reasons: '["campus"]' };
  // `reasons` would become a list if no names were given.
  expect(schools.toTypedData([row], ['application_status'])).toEqual([
    { application_status: { chance: 'Reach' }, reasons: '["campus"]' },
  ]);
});

test.each([
  ['{"answer":"yes"}', { answer: 'yes' }],
  ['{"answer":', { answer: null }],
  [undefined, { answer: null }],
  [null, { answer: null }],
  ['', { answer: null }],
])('a stored answer %j is read as %j', (stored, answer) => {
  expect(SchemaAttributesHandler.safeParseJSON(stored, { answer: null })).toEqual(answer);
});
