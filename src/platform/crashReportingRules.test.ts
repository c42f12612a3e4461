/*
 * Checks the rules for grouping, sampling and hiding with plain objects, so Sentry isn't needed.
 */
import { expect, test } from 'vitest';
import { groupThrownText, hideQuery, sampleTrace } from './crashReportingRules';

test('thrown texts are grouped by their text, errors by their stack', () => {
  // The default entry keeps Sentry's own grouping, and the text divides it further.
  expect(groupThrownText({}, 'no network')).toEqual({ fingerprint: ['{{ default }}', 'no network'] });
  expect(groupThrownText({}, new Error('no network'))).toEqual({});
});

test('a trace follows the decision of the one that started it', () => {
  // Without a parent's decision, the share of 0.05 applies.
  expect([true, false, undefined].map((parentSampled) => sampleTrace({ parentSampled }))).toEqual([1, 0, 0.05]);
});

test('a report tells where a request went, not what the student looked for', () => {
  const url = 'https://places.test/autocomplete/json?input=12%20Elm%20Street';
  const request = { method: 'GET', url, 'http.query': '?input=12%20Elm%20Street', status_code: 200 };
  // The url loses all from its "?" on; "http.query" begins with one and so ends up empty. The
  // method and the number aren't addresses and stay.
  expect(hideQuery({ category: 'xhr', data: request })).toEqual({
    category: 'xhr',
    data: { method: 'GET', url: 'https://places.test/autocomplete/json', 'http.query': '', status_code: 200 },
  });
});
