import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { authService, type ContactRequest } from './authService';

/** Sends the student's question to Novari, or with a school's id to that school. */
export function useContactMutation(options?: UseMutationOptions<void, Error, ContactRequest>) {
  return useMutation({ mutationFn: authService.contact, ...options });
}
