/*
 * Shows, against a test back end and with only the date faked, that a session's end is counted by
 * the phone's own clock.
 */
import { expect, test, vi } from 'vitest';
import { createTestSession, startTestBackend } from '@/core/http/testBackend';

const backend = await startTestBackend();
/**
 * Imported only now, because loading the module already creates the client from its settings.
 */
const { supabase } = await import('./supabase');

test('on a phone whose clock is two hours late, a session is renewed when it ends all the same', async () => {
  const now = Date.now();
  const session = createTestSession('ada');
  backend.answer = () => ({ body: session });
  vi.useFakeTimers({ toFake: ['Date'], now: now - 2 * 3_600_000 });
  await supabase.auth.verifyOtp({ phone: '+12195550101', token: '123456', type: 'sms' });
  await supabase.auth.getSession();
  expect(backend.calls).toHaveLength(1);

  // One hour further by the phone, yet still an hour behind `now`: a moment of the end taken from
  // the back end would be judged too late.
  vi.setSystemTime(now - 3_600_000);
  await supabase.auth.getSession();
  expect(backend.calls.map(({ path }) => path)).toEqual(['/auth/v1/verify', '/auth/v1/token?grant_type=refresh_token']);
  vi.useRealTimers();
});
