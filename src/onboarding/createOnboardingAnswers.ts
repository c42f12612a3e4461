import Toast from 'react-native-toast-message';
import { attempt } from '@/core/queryCache/attempt';
import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';
import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';
import { waitingAnswers } from '@/services/onboarding/waitingAnswers';
import type { DataServices } from '@/services/provider/useNovariPowerSync';
import { TriggerTypeEnum } from '@/services/schools/TriggerTypeEnum';
import { useOnboardingStore } from './useOnboardingStore';

type SaveResult = { success: true } | { success: false; error: Error };

export function createOnboardingAnswers({
  tikoOnboardingService: answers,
  schoolService,
  userId,
}: Pick<DataServices, 'tikoOnboardingService' | 'schoolService'> & { userId?: string }) {
  let isCompleting = false;

  async function tryTo(failure: string, write: () => Promise<void>): Promise<SaveResult> {
    const { setIsSaving } = useOnboardingStore.getState();
    setIsSaving(true);
    try {
      await attempt(write);
      return { success: true };
    } catch (thrown) {
      console.error(`[useOnboardingAnswer] Failed to ${failure}:`, thrown);
      Toast.show({ type: 'error', text1: "We couldn't save that. Please try again." });
      return { success: false, error: thrown instanceof Error ? thrown : new Error(String(thrown)) };
    } finally {
      setIsSaving(false);
    }
  }

  /** In order; the first failure ends it. With `goesOn` the student doesn't wait for the result. */
  async function save(what: string, items: readonly GivenAnswer[], goesOn: boolean): Promise<SaveResult> {
    // a browser may load the database for a minute: until then there is no service, and the answers wait for it
    if (userId && !('answerQuestion' in answers)) {
      waitingAnswers.add(userId, items);
      return { success: true };
    }
    const result = await tryTo(`save ${what}`, async () => {
      await answers.storeWaiting();
      await answers.answerQuestions(items);
    });
    if (!result.success && goesOn) for (const given of items) answers.keepAnswer?.(given);
    return result;
  }

  return {
    saveAnswer: (questionKey: string, answer: unknown, { isLeft = false } = {}) =>
      save(questionKey, [{ questionKey, answer, isLeft }], true),

    saveAnswers: (items: readonly GivenAnswer[], { goesOn = false } = {}) => save('answers', items, goesOn),

    /** The service's own map, which later answers change. While there is none, what waits for it. */
    getProfile: (): OnboardingProfile =>
      answers.getProfile?.() ?? (userId ? { ...waitingAnswers.getProfile(userId) } : {}),

    /** Ends the questionnaire: the chosen schools are on the student's list, and matches are asked for. */
    async completeOnboarding(): Promise<SaveResult> {
      if (isCompleting) return { success: true };
      isCompleting = true;
      const result = await tryTo('complete onboarding', async () => {
        await answers.storeWaiting();
        const { schoolIds, error } = await answers.completeOnboarding();
        const areSaved = schoolIds.length === 0 || (await schoolService.saveSchools(schoolIds, 'ONBOARDING'));
        void schoolService.queueTrigger(TriggerTypeEnum.RECS, 'finish_onboarding');
        if (error) throw error;
        if (!areSaved) throw new Error('Not every chosen school could be saved');
      });
      isCompleting = false;
      return result;
    },
  };
}
