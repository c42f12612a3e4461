import { useMemo } from 'react';
import { normalizeProfileDataForBannerSegments } from '@/core/targeting/normalizeProfileDataForBannerSegments';
import type { SegmentProfile } from '@/core/targeting/SegmentProfile';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useProfileSnapshot } from './useProfileSnapshot';

/**
 * The student's answers as content is aimed by them; null until they have been read. It changes with each answer, also
 * with those that arrive from elsewhere.
 */
export function useSegmentProfile(): SegmentProfile | null {
  const { tikoOnboardingService: service } = useNovariPowerSync();
  const revision = useProfileSnapshot(({ profileRevision }) => profileRevision);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the service changes the profile in place and counts it
  return useMemo(() => {
    const profile = service.getProfile?.();
    return profile ? normalizeProfileDataForBannerSegments(profile) : null;
  }, [service, revision]);
}
