import Toast from 'react-native-toast-message';

/** A rating belongs to a school or provider of the student's list: without an entry there it has no place. */
export function showRatingFailure(name: string | null | undefined, isSaved: boolean): void {
  Toast.show({
    type: 'error',
    text1: 'Your rating could not be saved',
    text2: isSaved ? 'Please try again in a moment.' : `Save ${name ?? 'it'} to your list first, then rate it.`,
  });
}
