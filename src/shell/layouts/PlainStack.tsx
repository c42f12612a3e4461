import { Stack } from 'expo-router';

/** A stack without headers: its screens are the files of its folder. */
export function PlainStack() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
