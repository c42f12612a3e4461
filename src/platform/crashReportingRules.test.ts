import { expect, test } from 'vitest';
import { groupThrownText, sampleTrace } from './crashReportingRules';

test('thrown texts are grouped by their text, errors by their stack', () => {
  expect(groupThrownText({}, 'no network')).toEqual({ fingerprint: ['{{ default }}', 'no network'] });
  expect(groupThrownText({}, new Error('no network'))).toEqual({});
});

test('a trace follows the decision of the one that started it', () => {
  expect([true, false, undefined].map((parentSampled) => sampleTrace({ parentSampled }))).toEqual([1, 0, 0.05]);
});
