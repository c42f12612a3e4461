import { zipToState } from '@/core/targeting/zipToState';
import { ONBOARDING_QUESTIONS } from '@/services/onboarding/ONBOARDING_QUESTIONS';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';
import type { UserRecord } from '@/services/user/UserRecord';
import type { FastTrackForm } from '../useFastTrackFormStore';

const { ZIP_CODE, UNWEIGHTED_GPA, HIGHSCHOOL_ATTENDED } = ONBOARDING_QUESTIONS;

/** What the app knows of the student already. What it doesn't know is left out, or empty. */
export function readPrefill(
  user: Partial<UserRecord> | null | undefined,
  profile: OnboardingProfile | null | undefined,
): Partial<FastTrackForm> {
  const zipCode: string = profile?.[ZIP_CODE] || '';
  const { numerator, denominator } = profile?.[UNWEIGHTED_GPA] ?? {};
  const highSchool = profile?.[HIGHSCHOOL_ATTENDED];
  return {
    firstName: user?.first_name || '',
    lastName: user?.last_name || '',
    phone: user?.phone || '',
    email: user?.email || '',
    zipCode,
    state: zipToState(zipCode)?.[1] ?? '',
    ...(numerator && { gpa: Number(numerator) }),
    ...(denominator && { outOf: Number(denominator) }),
    ...(highSchool && {
      highSchool: {
        ceeb: highSchool.ceeb,
        name: highSchool.full_name,
        city: highSchool.city,
        state: highSchool.state,
      },
    }),
  };
}
