/*
 * Checks the two answers of getFastTrack separately: whether the offer is shown, and which page
 * comes next. The cases vary one shared situation, a junior with a zip code on a fixed day, so
 * that each row shows what its own change does.
 */
import { expect, test } from 'vitest';
import type { CmsFastTrack } from '@/core/cms/CmsSchoolRecord';
import { FastTrackStatus } from '@/services/fasttrack/FastTrackSubmission';
import { getFastTrack } from './fastTrack';

const junior = { graduation_year: 2028, zip_code: '90210' };
/**
 * Months count from 0, so this is 3 November 2026. A fixed day keeps the class of 2028 juniors and
 * the class of 2029 sophomores whenever the tests run.
 */
const today = new Date(2026, 10, 3);
/**
 * Without an argument the school names no grades, and the usual ones, junior and senior, apply.
 */
const offer = (eligible_grades: string[] | null = null) => ({
  fast_track: { eligible_grades } as Partial<CmsFastTrack> as CmsFastTrack,
});
/**
 * Null says that there is known to be no submission; undefined would hide the offer in every row.
 */
const nothingSent = { submission: null, hasConsented: true, today };

// The sophomore appears twice with the same profile: null grades fall back to junior and senior
// and leave him out, while a list with "sophomore" replaces that fallback and lets him in. The
// list replaces the usual grades rather than adding to them, as the junior at a school for seniors
// shows.
test.each([
  { who: 'a junior', profile: junior, content: offer(), shown: true },
  { who: 'a junior, at a school without a fast track', profile: junior, content: { fast_track: null }, shown: false },
  { who: 'a junior abroad', profile: { ...junior, zip_code: null }, content: offer(), shown: false },
  { who: 'a sophomore', profile: { ...junior, graduation_year: 2029 }, content: offer(), shown: false },
  {
    who: 'a sophomore who may',
    profile: { ...junior, graduation_year: 2029 },
    content: offer(['sophomore']),
    shown: true,
  },
  { who: 'a junior, where only seniors may', profile: junior, content: offer(['senior']), shown: false },
  { who: 'somebody whose answers have not arrived', profile: {}, content: offer(), shown: false },
])('$who is offered the fast track: $shown', ({ profile, content, shown }) => {
  expect(getFastTrack({ ...nothingSent, profile, content }).showFastTrackData).toBe(shown);
});

// The accepted student has no consent on record and still goes on to the address, so the
// acceptance outweighs the missing consent.
test.each([
  { after: 'nothing', submission: null, hasConsented: false, page: 'fast-tracked-form/opt-in' },
  { after: 'the consent', submission: null, hasConsented: true, page: 'fast-tracked-form' },
  {
    after: 'an acceptance',
    submission: { status: FastTrackStatus.Accepted, mailing_address: null },
    hasConsented: false,
    page: 'fast-tracked-form/address',
  },
])('after $after the student goes on at $page', ({ submission, hasConsented, page }) => {
  expect(getFastTrack({ profile: junior, content: offer(), submission, hasConsented, today }).fastTrackURL).toBe(page);
});

// The same situation as the first row of the table above, except that the submission is still
// unknown.
test('who may have been accepted already is not invited anew', () => {
  const situation = { profile: junior, content: offer(), hasConsented: true, today };
  expect(getFastTrack({ ...situation, submission: undefined }).showFastTrackData).toBe(false);
});
