import type { CmsSchoolRecord } from '@/core/cms/CmsSchoolRecord';
import { getFastTrackBanner } from '@/school/android/prepare/prepareBanners';
import type { FastTrackSubmission } from '@/services/fasttrack/FastTrackSubmission';
import { type ClassStanding, getClassStanding } from '@/services/fasttrack/getClassStanding';
import { ONBOARDING_QUESTIONS } from '@/services/onboarding/ONBOARDING_QUESTIONS';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';

const usualGrades: ClassStanding[] = ['junior', 'senior'];

type Situation = {
  profile: OnboardingProfile;
  content: Pick<CmsSchoolRecord, 'fast_track'> | null;
  /** Undefined while it isn't known whether there is one. */
  submission: Pick<FastTrackSubmission, 'status' | 'mailing_address'> | null | undefined;
  hasConsented: boolean;
  today?: Date;
};

/** Whether the school's first card offers the fast track, and the page where the student goes on with it. */
export function getFastTrack({ profile, content, submission, hasConsented, today }: Situation) {
  const standing = getClassStanding(Number(profile[ONBOARDING_QUESTIONS.GRADUATION_YEAR] ?? 0), today);
  const grades = content?.fast_track?.eligible_grades;
  const eligible: string[] = grades?.length ? grades : usualGrades;
  // who lives outside the US has answered with nothing
  const hasZipCode = (profile[ONBOARDING_QUESTIONS.ZIP_CODE] ?? null) !== null;
  return {
    showFastTrackData:
      submission !== undefined &&
      hasZipCode &&
      Boolean(content?.fast_track) &&
      standing !== undefined &&
      eligible.includes(standing),
    fastTrackURL: getFastTrackBanner(submission, hasConsented, '').page,
  };
}

export type FastTrack = ReturnType<typeof getFastTrack>;
