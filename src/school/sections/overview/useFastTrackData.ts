/*
 * Gathers the profile, the school's content, the student's submission and the consent, and lets
 * getFastTrack decide on them.
 */
import { useReactiveProfile } from '@/onboarding/useReactiveProfile';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { getFastTrack } from './fastTrack';

export function useFastTrackData() {
  const { schoolCMSData, userFastTrackData } = useSchoolData({ schoolDataGuaranteed: true });
  const { data: user } = useGetUserQuery();
  // While the user is still loading, Number(undefined) is NaN, which counts as no consent.
  return getFastTrack({
    profile: useReactiveProfile(),
    content: schoolCMSData,
    submission: userFastTrackData,
    hasConsented: Number(user?.information_consent) === 1,
  });
}
