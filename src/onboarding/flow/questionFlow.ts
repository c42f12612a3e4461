import type { OnboardingModalId } from '../useOnboardingStore';

/** Each question's page, with the name under which its main answer is stored. */
export const QUESTION_KEY_MAP = {
  userType: 'user_type_selection',
  graduate: 'graduation_year',
  zipCode: 'zip_code',
  primaryInterest: 'exploring_currently',
  searchStage: 'exploring_progress',
  selectSchools: 'know_if_colleges_applying_to',
  whatDoYouWantToStudy: 'academic_interests',
  gpa: 'unweighted_gpa',
  whereYouWantToStudy: 'school_proximity',
  campusSettings: 'campus_setting',
  sizeOfSchool: 'size_of_school_range',
  criteriaInterests: 'criteria_interests',
  interests: 'identity_classification',
  financialNeed: 'onboarding_financial_need',
  identification: 'how_do_you_identify',
  onboardingComplete: 'finish_onboarding',
} as const;

export type QuestionId = keyof typeof QUESTION_KEY_MAP;

/** The questions in the order in which a new student meets them. */
export const QUESTION_FLOW: readonly QuestionId[] = (Object.keys(QUESTION_KEY_MAP) as QuestionId[]).filter(
  (id) => id !== 'onboardingComplete',
);

export type OnboardingFlowStep =
  | { type: 'question'; questionId: QuestionId }
  | { type: 'modal'; modalId: OnboardingModalId; next: OnboardingFlowStep }
  | { type: 'complete' };
