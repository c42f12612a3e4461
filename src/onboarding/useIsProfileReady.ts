import { useProfileSnapshot } from '@/services/onboarding/useProfileSnapshot';
import { useIsLaterThanSignIn } from '@/services/provider/useIsLaterThanSignIn';

/**
 * Whether the student's earlier answers are there, also those from other devices. A question reads them once, when it is
 * shown, and writes over them.
 */
export const useIsProfileReady = (): boolean => useProfileSnapshot(({ hasAllAnswers }) => hasAllAnswers === true);

/**
 * Most who answer the questionnaire are new: they don't wait for earlier answers on a bus. Those that come later still
 * count (ms from the sign-in).
 */
const PATIENCE = 3000;

/** The same for the questionnaire, which after a while goes on without them. */
export function useIsQuestionnaireReady(): boolean {
  const isReady = useIsProfileReady();
  return useIsLaterThanSignIn(PATIENCE) || isReady;
}
