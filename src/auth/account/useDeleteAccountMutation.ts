import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { authService } from './authService';

export function useDeleteAccountMutation(options?: UseMutationOptions<void, Error, void>) {
  return useMutation({ mutationFn: authService.deleteAccount, ...options });
}
