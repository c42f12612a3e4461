/*
 * Reads the student's profile from UserService through React Query and treats it as fresh for five
 * minutes. Key and reading function hang on the hook itself, so that useUpdateUserMutation can
 * reach the same cache entry. A caller's options come last and override these defaults.
 */
import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { getKey } from '@/core/queryCache/rqUtils';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import type { UserRecord } from './UserRecord';
import type { UserService } from './UserService';

const FIVE_MINUTES = 5 * 60 * 1000;

/** The signed-in student's own record; null until it has arrived on this device. */
export function useGetUserQuery<Data = UserRecord | null>(
  options?: Partial<UseQueryOptions<UserRecord | null, Error, Data>>,
) {
  const { userService } = useNovariPowerSync();
  return useQuery({
    queryKey: useGetUserQuery.getKey(),
    queryFn: () => useGetUserQuery.queryFn(userService),
    staleTime: FIVE_MINUTES,
    ...options,
  });
}

useGetUserQuery.getKey = () => getKey(['user']);
useGetUserQuery.queryFn = (userService: UserService) => userService.getUser();
