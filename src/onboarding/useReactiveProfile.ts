import { useContext } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';
import type { TikoOnboardingService } from '@/services/onboarding/TikoOnboardingService';
import { useProfileSnapshot } from '@/services/onboarding/useProfileSnapshot';
import { waitingAnswers } from '@/services/onboarding/waitingAnswers';

type Copy = { revision: number; profile: OnboardingProfile };
const nothing: OnboardingProfile = {};
const copies = new WeakMap<TikoOnboardingService, Copy>();

/** The service changes its own map in place. A copy for each revision lets screens memoise what they make of it. */
function readProfile(service: TikoOnboardingService): OnboardingProfile {
  const revision = service.profileRevision;
  const copy = copies.get(service);
  if (copy && copy.revision === revision) return copy.profile;
  const profile = { ...service.getProfile() };
  copies.set(service, { revision, profile });
  return profile;
}

/** The student's answers; the screen is drawn again whenever one changes, here or on another device. */
export function useReactiveProfile(): OnboardingProfile {
  const userId = useContext(AuthContext).user?.session.user.id;
  return useProfileSnapshot((service) => {
    if (service.getProfile?.()) return readProfile(service);
    return userId ? waitingAnswers.getProfile(userId) : nothing;
  });
}
