import { useContext, useMemo } from 'react';
import { AuthContext } from '@/core/session/AuthContext';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { createOnboardingAnswers } from './createOnboardingAnswers';

/** How screens store a student's answers and read the ones given so far. Nothing here rejects. */
export function useOnboardingAnswer() {
  const { tikoOnboardingService, schoolService } = useNovariPowerSync();
  const userId = useContext(AuthContext).user?.session.user.id;
  return useMemo(
    () => createOnboardingAnswers({ tikoOnboardingService, schoolService, userId }),
    [tikoOnboardingService, schoolService, userId],
  );
}
