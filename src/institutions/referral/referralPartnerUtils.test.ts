/*
 * Checks with plain values how a partner's text takes in a school name, and which school's link is
 * picked.
 */
import { expect, test } from 'vitest';
import { referralPartnerUtils } from './referralPartnerUtils';

const { withSchoolName, findPartnerLink } = referralPartnerUtils;

// The name '$& College' guards the replacer function: given as a plain string, `$&` would stand
// for the matched text and put '{School Name}' back.
test.each([
  { text: 'Meet {School Name}. Yes, {School Name}!', name: 'Alderfen', reads: 'Meet Alderfen. Yes, Alderfen!' },
  { text: 'Costs at {School Name}', name: '$& College', reads: 'Costs at $& College' },
  { text: 'Meet {School Name}', name: '', reads: 'Meet ' },
  { text: 'Meet {School Name}', name: null, reads: 'Meet {School Name}' },
  { text: 'Meet {school name}', name: 'Alderfen', reads: 'Meet {school name}' },
  { text: null, name: 'Alderfen', reads: '' },
])('"$text" for $name reads "$reads"', ({ text, name, reads }) => {
  expect(withSchoolName(text, name)).toBe(reads);
});

test('a partner’s link is that of the school which the student came from', () => {
  // The school without an id must not match a missing `schoolId`, so the second lookup gives
  // undefined.
  const schools = [
    { inun_id: null as never, cta_link: 'https://nobody.test' },
    { inun_id: 123, cta_link: 'https://right.test' },
  ];
  expect([findPartnerLink(schools, '123'), findPartnerLink(schools, undefined)]).toEqual([
    'https://right.test',
    undefined,
  ]);
});
