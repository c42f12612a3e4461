/*
 * Runs the account deletion as a mutation; the caller's options are spread last and win.
 */
import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { authService } from '@/services/user/authService';

export function useDeleteAccountMutation(options?: UseMutationOptions<void, Error, void>) {
  return useMutation({ mutationFn: authService.deleteAccount, ...options });
}
