/** What the phone keeps for itself at its edges. */
export { useSafeAreaInsets as usePhoneInsets } from 'react-native-safe-area-context';
