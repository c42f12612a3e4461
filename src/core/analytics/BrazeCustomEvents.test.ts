/*
 * Checks that a failure in one service stays contained and that a visit without a student isn't
 * attributed, with both services replaced by mocks.
 */
import { expect, test, vi } from 'vitest';

/**
 * Vitest moves `vi.mock` calls to the top of the file, so the mocks they use must be hoisted as
 * well.
 */
const { logCustomEvent, logEvent } = vi.hoisted(() => ({ logCustomEvent: vi.fn(), logEvent: vi.fn() }));
vi.mock('@/platform/marketing', () => ({ marketing: { logCustomEvent } }));
vi.mock('@/platform/attribution', () => ({ attribution: { logEvent } }));

const { BrazeCustomEvents } = await import('./BrazeCustomEvents');

test('a marketing service that is down neither disturbs the screen nor holds back the other service', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  logCustomEvent.mockImplementationOnce(() => {
    throw new Error('no network');
  });
  BrazeCustomEvents.schoolOpened('Lakeside', 12, 'student-1');
  expect(warn).toHaveBeenCalledOnce();
  // The remaining arguments are callbacks and are left out of the comparison.
  expect(logEvent.mock.calls[0]?.slice(0, 2)).toEqual(['SchoolOpened', { user_id: 'student-1' }]);
});

test('a school opened before the student is known is nobody’s visit', () => {
  // Drops the call that the test above has left behind.
  logEvent.mockClear();
  BrazeCustomEvents.schoolOpened('Lakeside', 12, '');
  expect(logCustomEvent).toHaveBeenLastCalledWith('SchoolOpened', { inun_ID: 12, institution: 'Lakeside' });
  expect(logEvent).not.toHaveBeenCalled();
});
