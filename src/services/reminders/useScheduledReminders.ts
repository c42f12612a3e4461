import { type UseQueryOptions, useQuery } from '@tanstack/react-query';
import { scheduledReminders } from './scheduledReminders';

/** The identifiers of all reminders that wait on this device: read once, however many cards ask. */
export const useScheduledReminders = <Data = string[]>(options?: Partial<UseQueryOptions<string[], Error, Data>>) =>
  useQuery({ queryKey: scheduledReminders.getKey(), queryFn: scheduledReminders.read, ...options });
