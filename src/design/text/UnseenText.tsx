import { Text } from 'react-native';

/** A piece of the text around it that takes its place and is read aloud, but isn't to be seen yet. */
export function UnseenText({ children }: { children: string }) {
  return <Text style={{ color: 'transparent' }}>{children}</Text>;
}
