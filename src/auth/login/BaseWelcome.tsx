import { Redirect } from 'expo-router';
import { BlankPage } from '@/shell/routing/BlankPage';

/** Where the app's start leads whoever isn't signed in. */
export function BaseWelcome() {
  return (
    <>
      <Redirect href="/login/login" />
      <BlankPage />
    </>
  );
}
