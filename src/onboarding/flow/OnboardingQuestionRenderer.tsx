/*
 * Connects each question id with the component that draws it, and draws the one asked for. Apart
 * from the id, the props go through untouched, so a question reports its answer and its header
 * straight to whoever renders it. Which question comes next is not decided here.
 */
import type { ComponentType } from 'react';
import { OqFinancialNeed } from '../questions/financial/OqFinancialNeed';
import { OqGpa } from '../questions/gpa/OqGpa';
import { OqGraduate } from '../questions/graduate/OqGraduate';
import { OqIdentification } from '../questions/identification/OqIdentification';
import { OqCriteriaInterests } from '../questions/interests/OqCriteriaInterests';
import { OqInterests } from '../questions/interests/OqInterests';
import { OqPrimaryInterest } from '../questions/interests/OqPrimaryInterest';
import { OqWhatDoYouWantToStudy } from '../questions/interests/OqWhatDoYouWantToStudy';
import { OqZipCode } from '../questions/location/OqZipCode';
import type { OnboardingQuestionProps } from '../questions/OnboardingQuestionProps';
import { OqCampusSettings } from '../questions/OqCampusSettings';
import { OqOnboardingComplete } from '../questions/OqOnboardingComplete';
import { OqSearchStage } from '../questions/OqSearchStage';
import { OqUserType } from '../questions/OqUserType';
import { OqWhereYouWantToStudy } from '../questions/proximity/OqWhereYouWantToStudy';
import { OqSelectSchools } from '../questions/schools/OqSelectSchools';
import { OqSizeOfSchool } from '../questions/size/OqSizeOfSchool';
import type { QuestionId } from './questionFlow';

/**
 * A new id in QUESTION_KEY_MAP widens QuestionId, and this Record then fails to compile until it
 * has a component. That holds for onboardingComplete too, although QUESTION_FLOW leaves it out.
 */
export const QUESTION_MAP: Record<QuestionId, ComponentType<OnboardingQuestionProps>> = {
  userType: OqUserType,
  graduate: OqGraduate,
  zipCode: OqZipCode,
  primaryInterest: OqPrimaryInterest,
  searchStage: OqSearchStage,
  selectSchools: OqSelectSchools,
  whatDoYouWantToStudy: OqWhatDoYouWantToStudy,
  gpa: OqGpa,
  whereYouWantToStudy: OqWhereYouWantToStudy,
  campusSettings: OqCampusSettings,
  sizeOfSchool: OqSizeOfSchool,
  criteriaInterests: OqCriteriaInterests,
  interests: OqInterests,
  financialNeed: OqFinancialNeed,
  identification: OqIdentification,
  onboardingComplete: OqOnboardingComplete,
};

/** The page of one question, in the questionnaire and where a student changes a single answer. */
export function OnboardingQuestionRenderer({
  questionId,
  ...props
}: OnboardingQuestionProps & { questionId: QuestionId }) {
  const Question = QUESTION_MAP[questionId];
  // The types rule this out, but an id from an unchecked cast can still get here. The error then
  // names the id, where React would only complain about an undefined element type.
  if (!Question) throw new Error(`Question ${questionId} not found`);
  return <Question {...props} />;
}
