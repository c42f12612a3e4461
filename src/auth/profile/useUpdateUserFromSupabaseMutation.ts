import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { anonymouseService, type UserRow } from '../session/anonymouseService';

/** Writes the row of someone who isn't signed in yet. */
export function useUpdateUserFromSupabaseMutation(options?: UseMutationOptions<UserRow, Error, UserRow>) {
  return useMutation({ mutationFn: anonymouseService.registerUserInSupabase, ...options });
}
