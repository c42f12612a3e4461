import Toast from 'react-native-toast-message';

/** The task shows again as it was: without a word, the student would take that for a tick of her own. */
export const tellTaskFailed = () =>
  Toast.show({ type: 'error', text1: "We couldn't change your task. Please try again." });
