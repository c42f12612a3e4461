/*
 * Works out from plain data whether a student qualifies for the fast track, and what the
 * fast-track and referral banners say and open. Nothing is loaded or navigated here.
 * `getFastTrackBanner` returns a banner for any input and doesn't ask `mayFastTrack`, so the
 * caller has to combine the two.
 */
import type { Href } from 'expo-router';
import type { ReferralPartner } from '@/core/cms/ReferralPartner';
import { referralPartnerUtils } from '@/institutions/referral/referralPartnerUtils';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import { FastTrackStatus, type FastTrackSubmission } from '@/services/fasttrack/FastTrackSubmission';
import { ONBOARDING_QUESTIONS } from '@/services/onboarding/ONBOARDING_QUESTIONS';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

/** Whether the student may take a school's fast track, where it has one: who graduates next year or the year after. */
export function mayFastTrack(profile: OnboardingProfile, today = new Date()): boolean {
  const graduationYear = profile[ONBOARDING_QUESTIONS.GRADUATION_YEAR];
  // A year that is missing or no number counts as 0 years left and so fails the test below. In
  // 2025, the years 2026 and 2027 give 1 and 2 and pass, while 2025 gives 0 and 2028 gives 3.
  const yearsLeft = typeof graduationYear === 'number' ? graduationYear - today.getFullYear() : 0;
  return Boolean(profile[ONBOARDING_QUESTIONS.ZIP_CODE]) && (yearsLeft === 1 || yearsLeft === 2);
}

type Banner = { page: string; title: string; subtitle: string };

/** Leads to where the student stopped. `page` lies under the school's own address. */
export function getFastTrackBanner(
  submission: Pick<FastTrackSubmission, 'status' | 'mailing_address'> | null | undefined,
  hasConsented: boolean,
  schoolName: string,
): Banner {
  // Without a submission the status is undefined, which lands in the default branch together with
  // any status not named here.
  switch (submission?.status) {
    case FastTrackStatus.Accepted:
      // An accepted student without a mailing address, be it null or empty, is sent to the address
      // page first.
      return {
        page: submission.mailing_address ? 'fast-tracked-form/share' : 'fast-tracked-form/address',
        title: 'Fast-tracked Acceptance',
        subtitle: 'Your fast-track was accepted! Review your details',
      };
    case FastTrackStatus.DeferredFollowUp:
    case FastTrackStatus.DeferredDoNotFollowUp:
      return {
        page: 'fast-tracked-form/need-more-time',
        title: 'Fast-Track',
        subtitle: `Contact ${schoolName} for next steps on your deferral`,
      };
    default:
      return {
        page: hasConsented ? 'fast-tracked-form' : 'fast-tracked-form/opt-in',
        title: 'Fast-tracked Acceptance',
        subtitle: `See if you're the student ${schoolName} looks for`,
      };
  }
}

/** The first organisation that helps students of the school. `page` is a whole address. */
export function getReferralBanner(
  partners: readonly ReferralPartner[] | null | undefined,
  { INUN_ID, NAME }: Pick<SchoolRecord, 'INUN_ID' | 'NAME'>,
): (Banner & { page: Extract<Href, string> }) | undefined {
  // The order of `partners` decides between several that fit. One without a list of schools is
  // passed over, as the optional call gives undefined.
  const partner = partners?.find(({ attributes }) =>
    attributes.list_of_schools?.some(({ inun_id }) => inun_id === INUN_ID),
  )?.attributes;
  if (!partner) return undefined;
  const name = NAME ?? '';
  // Encoded because a name may hold characters with a meaning in an address: "A&M" becomes
  // "A%26M", while a bare ampersand would end the name after "A".
  return {
    page: `/institution-referral/${encodeURIComponent(partner.partner_id)}?schoolId=${INUN_ID}&schoolName=${encodeURIComponent(name)}`,
    title: referralPartnerUtils.withSchoolName(partner.button_title, name),
    subtitle: referralPartnerUtils.withSchoolName(partner.button_subtitle, name),
  };
}
