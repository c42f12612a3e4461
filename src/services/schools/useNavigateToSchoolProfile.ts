import { useRouter } from 'expo-router';
import { useCallback } from 'react';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import type { Entity } from '@/services/entities/Entity';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';

type Target = Pick<Entity, 'name' | 'entityId' | 'entityType'>;

/** Opens the page of a school or a provider from a card, and counts the visit. */
export function useNavigateToSchoolProfile() {
  const router = useRouter();
  const { globalProgressService } = useNovariPowerSync();
  const { data: user } = useGetUserQuery();

  const navigateToSchoolProfile = useCallback(
    ({ name, entityId, entityType }: Target): void => {
      void globalProgressService.incrementProgressValue?.('saved_school_viewed', 1);
      BrazeCustomEvents.schoolOpened(name, entityId, user?.id ?? '');
      // the whole address, not the route's pattern: the pages below would take "[id]" for another school
      const id = encodeURIComponent(entityId);
      router.navigate(entityType === 'school' ? `/school/${id}` : `/institution/${id}`);
    },
    [router, globalProgressService, user?.id],
  );
  return { navigateToSchoolProfile };
}
