/*
 * Pins down how a sponsor's button colours and name are chosen, and that an unknown kind of game
 * is refused. The tables hold one case per row, with the title built from its fields.
 */
import { expect, test } from 'vitest';
import type { AnyGame } from '@/services/games/AnyGame';
import { gameUtils } from './gameUtils';

/**
 * They can be taken off the object because none of them uses this.
 */
const { getButtonColorsBySchool, getBestContrastTextColor, getSchoolName } = gameUtils;

// Sponsor '1' has no fixed button colour, so the branding decides. A secondary colour equal to the
// background has no contrast and gives way to white; without a wanted colour, #EEEEEE gets black,
// the better of black and white.
test.each([
  {
    case: 'a secondary colour that can be read',
    PRIMARY_HEX_CODE: '#000080',
    SECONDARY_HEX_CODE: '#FFD700',
    text: '#FFD700',
  },
  {
    case: 'a secondary colour like the first',
    PRIMARY_HEX_CODE: '#000080',
    SECONDARY_HEX_CODE: '#000080',
    text: '#FFFFFF',
  },
  { case: 'only a font colour', PRIMARY_HEX_CODE: '#FFFFFF', font_color: '#112233', text: '#112233' },
  { case: 'no other colour, on a light button', PRIMARY_HEX_CODE: '#EEEEEE', text: '#000000' },
  { case: 'no colour at all', text: '#FFFFFF' },
])('the start button of a sponsor with $case has the text $text', ({ case: _, text, ...branding }) => {
  expect(getButtonColorsBySchool({ entityId: '1', branding })).toEqual({
    backgroundColor: branding.PRIMARY_HEX_CODE,
    textColor: text,
  });
});

// The gold that passes on the navy of the first table falls short on #FF671D. White here shows
// that contrast is measured against the fixed colour, not against PRIMARY_HEX_CODE.
test('two sponsors have a button colour of their own, and the text must be readable on that one', () => {
  const branding = { PRIMARY_HEX_CODE: '#000080', SECONDARY_HEX_CODE: '#FFD700' };
  expect(getButtonColorsBySchool({ entityId: '9428', branding })).toEqual({
    backgroundColor: '#FF671D',
    textColor: '#FFFFFF',
  });
});

// Both are white and differ only in their letters, so the result tells which one was taken.
test('of equally readable colours the first is taken', () => {
  expect(getBestContrastTextColor('#000000', ['#ffffff', '#FFFFFF'])).toBe('#ffffff');
});

const school = { name: 'Lakeside' };
const provider = { name: 'Bright Camp' };
// Each kind reads its own fields: 'zadezud' passes over forSchool, and 'game_crack_the_code'
// passes over the provider. The empty school name shows that the search goes on to the next
// candidate.
test.each([
  { source_type: 'game_matching_mania', content: { school, sponsor: { name: 'Other' } }, name: 'Lakeside' },
  {
    source_type: 'zadezud',
    content: { sponsor: { school: null, institution_provider: provider } },
    name: 'Bright Camp',
  },
  { source_type: 'zadezud', content: { forSchool: 'Hillview', sponsor: {} }, name: undefined },
  { source_type: 'game_crack_the_code', content: { sponsor: { institution_provider: provider } }, name: undefined },
  { source_type: 'game_ditl', content: { sponsor: { school: { name: '' } }, forSchool: 'Hillview' }, name: 'Hillview' },
  { source_type: 'game_fact_or_fiction', content: { forSchool: 'Hillview' }, name: 'Hillview' },
])('a $source_type with $content is offered by $name', ({ source_type, content, name }) => {
  const game = { source_type, game_content: { [source_type]: content } } as unknown as AnyGame;
  expect(getSchoolName(game)).toBe(name);
});

// Each plain object inherits toString, so a lookup that didn't check for own keys would find
// something here.
test('a kind of game that the app does not know is named', () => {
  expect(() => gameUtils.getGameName('toString')).toThrow('Unexpected game source_type: toString');
});
