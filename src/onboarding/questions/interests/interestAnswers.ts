import type { GivenAnswer } from '@/services/onboarding/GivenAnswer';

export type Interests = { identity: string[]; fit: string[] };

/** What to store: each group with a choice, and null for one that has lost its choice. Somebody who never chose says so. */
export function getInterestAnswers(chosen: Interests, before: Interests): GivenAnswer[] {
  const group = (questionKey: string, now: string[], earlier: string[]): GivenAnswer[] => {
    if (now.length > 0) return [{ questionKey, answer: now }];
    return earlier.length > 0 ? [{ questionKey, answer: null }] : [];
  };
  const answers = [
    ...group('identity_classification', chosen.identity, before.identity),
    ...group('fit_classification', chosen.fit, before.fit),
  ];
  if (answers.length > 0) return answers;
  return [
    { questionKey: 'identity_classification', answer: null },
    { questionKey: 'fit_classification', answer: null },
  ];
}
