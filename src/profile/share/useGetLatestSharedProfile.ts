/*
 * Reads the student's latest shared profile through React Query. The cache key and the fetch
 * function hang on the hook itself, so code outside a component can reach the same cache entry
 * without calling the hook.
 */
import { useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { UserService } from '@/services/user/UserService';

/** The last document that was made of the student's profile. */
export function useGetLatestSharedProfile() {
  const { userService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetLatestSharedProfile.getKey(),
    queryFn: () => useGetLatestSharedProfile.queryFn(userService),
  });
}

useGetLatestSharedProfile.getKey = () => getKey(['latest_shared_profile']);
useGetLatestSharedProfile.queryFn = (userService: UserService) => userService.getLatestSharedProfile();
