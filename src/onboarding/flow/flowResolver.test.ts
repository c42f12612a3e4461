/*
 * Tests the order of the onboarding questions by walking the resolver from the first question to
 * the end. The walk feeds each step's question back into the resolver and notes what it passes, so
 * one list shows both the questions and the pages between them. Only the answer to searchStage
 * makes the road branch.
 */
import { expect, test, vi } from 'vitest';
import { resolveNextStep } from './flowResolver';
import type { OnboardingFlowStep, QuestionId } from './questionFlow';

/** The road as a student sees it, with the pages between the questions in brackets. */
function walk(answers: Partial<Record<QuestionId, unknown>>): string[] {
  const road: string[] = ['userType'];
  const follow = (step: OnboardingFlowStep): void => {
    if (step.type === 'complete') return;
    if (step.type === 'modal') {
      road.push(`(${step.modalId})`);
      follow(step.next);
    } else {
      road.push(step.questionId);
      // A question without a given answer gets null, so a case needs to name only the answers that
      // matter to it.
      follow(resolveNextStep(step.questionId, answers[step.questionId] ?? null, {}));
    }
  };
  follow(resolveNextStep('userType', 'hs_student', {}));
  return road;
}

const begin = ['userType', 'graduate', 'zipCode', 'primaryInterest', 'searchStage'];
const rest = [
  ...['whatDoYouWantToStudy', 'gpa', 'whereYouWantToStudy', 'campusSettings', 'sizeOfSchool'],
  ...['criteriaInterests', 'interests', 'financialNeed', 'identification'],
];
/**
 * The answer to selectSchools plays no part: its page follows in any case.
 */
const bySchools = ['selectSchools', '(niceListSoFar)'];

// The cases sit on both sides of the limit: 1 still skips selectSchools, 2 leads to it. A bare
// string has no colleges and null has no properties at all, and both count as not just looking.
test.each([
  { is: "hasn't started", searchStage: { colleges: 0 }, between: ['(matchRate)'] },
  { is: 'is just looking', searchStage: { colleges: 1 }, between: ['(matchRate)'] },
  { is: 'is researching', searchStage: { colleges: 2 }, between: bySchools },
  { is: 'has an answer without a stage', searchStage: 'jobs', between: bySchools },
  { is: 'has an empty answer', searchStage: null, between: bySchools },
])('a student who $is goes on by $between', ({ searchStage, between }) => {
  expect(walk({ searchStage })).toEqual([...begin, ...between, ...rest]);
});

// onboardingComplete has a page but no place in QUESTION_FLOW, so the resolver finds index -1,
// warns and completes.
test('a question beside the road ends it', () => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  expect(resolveNextStep('onboardingComplete', null, {})).toEqual({ type: 'complete' });
  expect(warn).toHaveBeenCalledWith('[flowResolver] Unknown questionId: onboardingComplete');
});
