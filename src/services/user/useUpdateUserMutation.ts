import { type UseMutationOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { toStoredFields } from './toStoredFields';
import type { UserFields, UserRecord } from './UserRecord';
import { useGetUserQuery } from './useGetUserQuery';

type Options = UseMutationOptions<UserRecord, Error, UserFields, UserRecord | undefined>;

/**
 * Changes the student's own record; fails while that is still on its way to this device. Screens show the new values at
 * once, and the earlier ones after a failure.
 */
export function useUpdateUserMutation(options?: Omit<Options, 'onMutate' | 'onError' | 'onSettled'>) {
  const { userService } = useNovariPowerSync();
  const queryClient = useQueryClient();
  const queryKey = useGetUserQuery.getKey();
  return useMutation({
    mutationFn: async (fields: UserFields) => {
      const user = await userService.updateUser(fields);
      if (!user) throw new Error('The profile has not arrived yet');
      return user;
    },
    ...options,
    onMutate: async (fields) => {
      // a reading that began before would bring the old values back
      await queryClient.cancelQueries({ queryKey, exact: true });
      const earlier = queryClient.getQueryData<UserRecord | null>(queryKey) ?? undefined;
      if (earlier) queryClient.setQueryData<UserRecord>(queryKey, { ...earlier, ...toStoredFields(fields) });
      return earlier;
    },
    onError: (_error, _fields, earlier) => {
      // only while something is shown: after a sign-out, the next student would find it
      queryClient.setQueryData<UserRecord>(queryKey, (shown) => shown && earlier);
    },
    onSettled: () => queryClient.invalidateQueries({ queryKey, exact: true }),
  });
}
