import { useMemo } from 'react';
import { useScheduledReminders } from './useScheduledReminders';

const none: string[] = [];

/** Which of these reminders are on, in the order given. */
export function useDeadlineReminders({ identifiers }: { identifiers: string[] }) {
  const { data: scheduled = none, refetch } = useScheduledReminders();
  const reminders = useMemo(
    () => identifiers.filter((identifier) => scheduled.includes(identifier)),
    [identifiers, scheduled],
  );
  return { reminders, checkEnabledReminders: refetch };
}
