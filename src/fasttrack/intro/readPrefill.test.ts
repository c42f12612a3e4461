import { expect, test } from 'vitest';
import { readPrefill } from './readPrefill';

const highSchool = { full_name: 'Elm Fork High School', ceeb: '150020', city: 'Elm Fork', state: 'IN' };
const { full_name: name, ...place } = highSchool;
const nothing = { firstName: '', lastName: '', phone: '', email: '', zipCode: '', state: '' };

test.each([
  { is: 'nobody knows anything', profile: null, form: nothing },
  {
    is: 'all is answered',
    profile: {
      zip_code: '47649',
      unweighted_gpa: { numerator: '3.8', denominator: '4' },
      highschool_attended: highSchool,
    },
    form: { ...nothing, zipCode: '47649', state: 'IN', gpa: 3.8, outOf: 4, highSchool: { name, ...place } },
  },
  {
    is: 'answers are skipped or wrong',
    profile: { zip_code: '4764', unweighted_gpa: { numerator: '', denominator: '' }, highschool_attended: null },
    form: { ...nothing, zipCode: '4764' },
  },
])('when $is', ({ profile, form }) => {
  expect(readPrefill(null, profile)).toEqual(form);
});
