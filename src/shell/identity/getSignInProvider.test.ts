/*
 * Checks which name for the sign-in goes out, given what the device and the back end each say.
 */
import { expect, test } from 'vitest';
import { createTestSession } from '@/core/http/testBackend';
import { getSignInProvider } from './getSignInProvider';

// 'phone' passes when the device names it, but the table for the back end's names has no such
// entry.
test.each([
  { authProvider: undefined, backEnd: 'google', sent: 'google' },
  { authProvider: undefined, backEnd: 'azure', sent: 'microsoft' },
  { authProvider: 'phone', backEnd: 'google', sent: 'phone' },
  { authProvider: undefined, backEnd: 'phone', sent: undefined },
  { authProvider: undefined, backEnd: undefined, sent: undefined },
])('$authProvider on the device and $backEnd at the back end are sent as $sent', ({ authProvider, backEnd, sent }) => {
  const session = createTestSession('ada');
  session.user.app_metadata = { provider: backEnd };
  expect(getSignInProvider({ session, authProvider, onboarding_completed: true })).toBe(sent);
});
