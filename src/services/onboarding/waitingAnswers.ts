import { keepIfPossible } from '@/core/storage/keepIfPossible';
import { kvStore } from '@/core/storage/kvStore';
import { resettableStores } from '@/core/storage/resettableStores';
import type { OnboardingProfile } from './OnboardingProfile';
import { readAnswerJson } from './readAnswerJson';

const inMemory = new Map<string, OnboardingProfile>();
resettableStores.register(() => inMemory.clear());

const keyFor = (userId: string) => `@novari_waiting_answers_${userId}`;

/**
 * A student's answers that count although they couldn't be stored: the database is still loading or has refused, or the
 * question's id is still on its way. They are tried again, also when the app is closed until then.
 */
export const waitingAnswers = {
  /** The same record until the next `set`. */
  get(userId: string): OnboardingProfile {
    const answers = inMemory.get(userId) ?? readAnswerJson(kvStore.getString(keyFor(userId))) ?? {};
    inMemory.set(userId, answers);
    return answers;
  },
  set(userId: string, answers: OnboardingProfile): void {
    inMemory.set(userId, answers);
    if (Object.keys(answers).length > 0) keepIfPossible(keyFor(userId), JSON.stringify(answers));
    else kvStore.delete(keyFor(userId));
  },
};
