import { useProfileSnapshot } from '@/services/onboarding/useProfileSnapshot';

/**
 * Whether the student's earlier answers are there, also those from other devices. A question reads them once, when it is
 * shown, and writes over them.
 */
export const useIsProfileReady = (): boolean => useProfileSnapshot(({ hasAllAnswers }) => hasAllAnswers === true);
