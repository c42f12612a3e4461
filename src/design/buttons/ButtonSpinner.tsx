import { ActivityIndicator } from 'react-native';

/** In place of a button's icon while its press is still being worked on. */
export function ButtonSpinner({ color }: { color?: string }) {
  return <ActivityIndicator size="small" color={color} aria-label="Working on it" />;
}
