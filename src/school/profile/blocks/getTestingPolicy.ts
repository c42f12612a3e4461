import type { SchoolRecord } from '@/services/entities/SchoolRecord';

export type TestingPolicy = 'free' | 'required' | 'optional';

/** What a school makes of test scores. "Free" means that it doesn't look at them. */
export function getTestingPolicy({
  TEST_BLIND,
  FAIRTEST_OPTIONAL,
}: Pick<SchoolRecord, 'TEST_BLIND' | 'FAIRTEST_OPTIONAL'>): TestingPolicy {
  if (TEST_BLIND) return 'free';
  return FAIRTEST_OPTIONAL ? 'optional' : 'required';
}
