/*
 * Runs a school through the merge and then the transformation, once with the API's answer and once
 * with the synced data alone. The fixtures are partial and cast, holding just some of the fields
 * of the real types.
 */
import { expect, test } from 'vitest';
import type { SchoolEssays } from './essayApi';
import { type DirectApplicationData, mergeApplicationData } from './mergeApplicationData';
import { transformMergedDataToApplicationRequirements } from './transformMergedData';

const essay = (id: number) => ({ id, prompt: `Prompt ${id}`, word_count: 100 });
const synced = {
  application_requirements_json: { forschool: 'River College (old name)' },
  nested_portal_essays: [{ id: 5, portal_name: 'OneApp', application_essays: [essay(20)] }],
  supplemental_essays: [essay(0), essay(7)],
} as unknown as DirectApplicationData;
const api = {
  schools: [
    {
      school_name: 'River College',
      requirements: { ed_1: null, ea_1: '2026-11-01', regular_deadline: '2027-01-05', app_fee_domestic: 0 },
      supplemental_essays: [{ ...essay(30), inun_id: 1 }],
      nested_portal_essays: [{ application_essays: [essay(31), essay(32)] }, { application_essays: [essay(33)] }],
    },
    { school_name: 'Another one' },
  ],
} as unknown as SchoolEssays;

// With the API, its essay 30 replaces the synced ones and its two portals are counted. Without it,
// the synced name and single portal are used, and essay 0 comes out as 2000 while 7 keeps its id.
test.each([
  { from: 'both sources', api, name: 'River College', essays: [30], portal_count: 2, early: '2026-11-01' },
  { from: 'the device alone', api: null, name: 'River College (old name)', essays: [2000, 7], portal_count: 1 },
])('a school merged from $from', ({ api, name, essays, portal_count, early = null }) => {
  const merged = mergeApplicationData(synced, api, 1);
  const result = merged && transformMergedDataToApplicationRequirements(merged);
  // One row is expected although the API lists two schools, and its fee of 0 becomes null.
  expect(result).toMatchObject({
    ApplicationRequirementsData: [{ NAME: name, portal_count, early_deadline: early, app_fee_domestic: null }],
    totalApplicationFees: 0,
  });
  expect(result?.SupplementalEssays.map(({ id }) => id)).toEqual(essays);
});
