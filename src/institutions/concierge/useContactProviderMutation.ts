import { type UseMutationOptions, useMutation } from '@tanstack/react-query';
import { schoolService } from '@/services/schools/api/schoolService';

type Contact = { id: string; payload: Parameters<typeof schoolService.contactProvider>[1] };

/** Has a letter to the provider written for the student, and answers with it. */
export function useContactProviderMutation(options?: UseMutationOptions<{ response: string }, Error, Contact>) {
  return useMutation({ ...options, mutationFn: ({ id, payload }) => schoolService.contactProvider(id, payload) });
}
