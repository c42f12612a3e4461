import { useMemo } from 'react';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { createOnboardingAnswers } from './createOnboardingAnswers';

/** How screens store a student's answers and read the ones given so far. Nothing here rejects. */
export function useOnboardingAnswer() {
  const { tikoOnboardingService, schoolService } = useNovariPowerSync();
  return useMemo(
    () => createOnboardingAnswers({ tikoOnboardingService, schoolService }),
    [tikoOnboardingService, schoolService],
  );
}
