import Toast from 'react-native-toast-message';

/** The phone has refused to set or to take back a reminder: what the student sees is still as it was. */
export function tellRemindersFailed(error: unknown): void {
  console.error('[Reminders] could not be changed', error);
  Toast.show({
    type: 'error',
    text1: 'Your reminders could not be changed',
    text2: 'Please try again in a moment.',
  });
}
