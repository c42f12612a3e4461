import type { OnboardingProfile } from '@/services/onboarding/OnboardingProfile';
import { type OnboardingFlowStep, QUESTION_FLOW, type QuestionId } from './questionFlow';

const question = (questionId: QuestionId): OnboardingFlowStep => ({ type: 'question', questionId });

/** Stages of the college search up to which nobody has particular schools in mind yet. */
const JUST_LOOKING = 1;

function isJustLooking(answer: unknown): boolean {
  const stage = (answer as { colleges?: unknown } | null)?.colleges;
  return typeof stage === 'number' && stage <= JUST_LOOKING;
}

/** What follows a question, by the answer that was just given. */
export function resolveNextStep(
  questionId: QuestionId,
  answer: unknown,
  _profile: OnboardingProfile,
): OnboardingFlowStep {
  const place = QUESTION_FLOW.indexOf(questionId);
  if (place < 0) {
    console.warn(`[flowResolver] Unknown questionId: ${questionId}`);
    return { type: 'complete' };
  }
  if (questionId === 'searchStage' && isJustLooking(answer)) {
    return { type: 'modal', modalId: 'matchRate', next: question('whatDoYouWantToStudy') };
  }
  if (questionId === 'selectSchools') {
    return { type: 'modal', modalId: 'niceListSoFar', next: question('whatDoYouWantToStudy') };
  }
  const next = QUESTION_FLOW[place + 1];
  return next ? question(next) : { type: 'complete' };
}

/** Every visit begins at the first question; the answers given before are still in place. */
export const getInitialQuestion = (_profile: OnboardingProfile): QuestionId => 'userType';
