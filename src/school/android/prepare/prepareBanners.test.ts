/*
 * Pins down who is offered a fast track, which page each state of a submission leads to, and which
 * partner is chosen for a school. The functions are called directly with small made-up records,
 * and the day is passed in, so the results don't depend on the clock.
 */
import { expect, test } from 'vitest';
import type { ReferralPartner } from '@/core/cms/ReferralPartner';
import type { FastTrackStatus } from '@/services/fasttrack/FastTrackSubmission';
import { getFastTrackBanner, getReferralBanner, mayFastTrack } from './prepareBanners';

/**
 * Months count from 0, so 11 is December. The last day of a year shows that only calendar years
 * are compared: 2026 is one year away, although it starts the next day.
 */
const today = new Date(2025, 11, 31);

test.each([
  { who: 'a senior', profile: { zip_code: '10001', graduation_year: 2026 }, isOffered: true },
  { who: 'a junior', profile: { zip_code: '10001', graduation_year: 2027 }, isOffered: true },
  { who: 'someone who has graduated', profile: { zip_code: '10001', graduation_year: 2025 }, isOffered: false },
  { who: 'a sophomore', profile: { zip_code: '10001', graduation_year: 2028 }, isOffered: false },
  { who: 'a senior without a zip code', profile: { graduation_year: 2026 }, isOffered: false },
])('fast track for $who', ({ profile, isOffered }) => {
  expect(mayFastTrack(profile, today)).toBe(isOffered);
});

/**
 * The cast lets the table use plain strings. A misspelt status would compile as well and end up in
 * the default branch.
 */
const submission = (status: string, mailing_address: string | null = null) => ({
  status: status as FastTrackStatus,
  mailing_address,
});

test.each([
  { after: submission('accepted', '1 Elm St'), consent: true, page: 'fast-tracked-form/share' },
  { after: submission('accepted'), consent: true, page: 'fast-tracked-form/address' },
  { after: submission('deferred - follow up'), consent: true, page: 'fast-tracked-form/need-more-time' },
  { after: submission('deferred - do not follow up'), consent: true, page: 'fast-tracked-form/need-more-time' },
  { after: null, consent: true, page: 'fast-tracked-form' },
  { after: null, consent: false, page: 'fast-tracked-form/opt-in' },
])('the fast-track banner leads to $page', ({ after, consent, page }) => {
  expect(getFastTrackBanner(after, consent, 'Lakeside').page).toBe(page);
});

test('of two organisations for a school the first one shows, with the school in its texts', () => {
  // Has only the fields that are read, hence the cast. The placeholder stands twice in the title,
  // so replacing just the first would fail, and the null subtitle has to come out as an empty
  // string.
  const partner = (id: string, schools: number[]) =>
    ({
      attributes: {
        partner_id: id,
        button_title: '{School Name} & you: {School Name}',
        button_subtitle: null,
        list_of_schools: schools.map((inun_id) => ({ inun_id, cta_link: null })),
      },
    }) as unknown as ReferralPartner;
  // "first" has 42 in second place, so the search must look through its whole list; "second" would
  // fit as well but comes later.
  const partners = [partner('other', [7]), partner('first', [7, 42]), partner('second', [42])];

  // The ampersand is escaped in the address and left alone in the title.
  expect(getReferralBanner(partners, { INUN_ID: 42, NAME: 'A&M' })).toEqual({
    page: '/institution-referral/first?schoolId=42&schoolName=A%26M',
    title: 'A&M & you: A&M',
    subtitle: '',
  });
  expect(getReferralBanner(partners, { INUN_ID: 1, NAME: 'A&M' })).toBeUndefined();
});
