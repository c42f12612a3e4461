import { Stack } from 'expo-router';
import { AnonymousProvider } from '../session/AnonymousProvider';

/** All pages before sign-in. They share what is known of the person so far. */
export function LoginSignupLayout() {
  return (
    <AnonymousProvider>
      <Stack screenOptions={{ headerShown: false }}>
        <Stack.Screen name="welcome" options={{ animation: 'none' }} />
        <Stack.Screen name="base-welcome" options={{ animation: 'none' }} />
        <Stack.Screen name="(sign-in)/login" options={{ animation: 'none' }} />
      </Stack>
    </AnonymousProvider>
  );
}
