import type { CheckInQuestionComponent } from '@/core/cms/CheckInQuestionSet';
import type { CheckInAnswerValue } from '@/services/checkins/CheckInAnswerValue';
import { CHECK_IN_QUESTION_TYPE_MAP } from './CheckInSet';

type Answer = NonNullable<CheckInAnswerValue['answer']>;
type Result = { success: true; data: Answer } | { success: false; error: string };

const MAX_LENGTH = 500;
const REQUIRED = 'This field is required.';

/** Whether an answer can be saved, or what to tell the student. `optional` questions can be skipped instead. */
export function validateAnswer(component: CheckInQuestionComponent, value: unknown, optional = false): Result {
  const error = findError(component, value, optional);
  return error === undefined ? { success: true, data: value as Answer } : { success: false, error };
}

function findError(component: CheckInQuestionComponent, value: unknown, optional: boolean): string | undefined {
  const isText = typeof value === 'string' && value.length > 0;
  switch (component.__typename) {
    case CHECK_IN_QUESTION_TYPE_MAP.FreeText:
      if (!isText) return optional ? 'Input an answer or hit skip.' : REQUIRED;
      return value.length > MAX_LENGTH ? `This field must be less than ${MAX_LENGTH} characters.` : undefined;
    case CHECK_IN_QUESTION_TYPE_MAP.Dropdown:
    case CHECK_IN_QUESTION_TYPE_MAP.Multi: {
      const isChosen = component.multiple
        ? Array.isArray(value) && value.length > 0 && value.every((item) => typeof item === 'string')
        : isText;
      if (isChosen) return undefined;
      if (!optional) return 'You have to select at least one option.';
      return component.multiple ? 'Select at least one option or hit skip.' : 'Select an option or hit skip.';
    }
    case CHECK_IN_QUESTION_TYPE_MAP.Slide:
      return typeof value === 'number' && value >= 1 && value <= 5 ? undefined : 'This field is required';
    default:
      component satisfies never; // the compiler asks for a new kind here
      // editors may use one that this version of the app can't ask
      return REQUIRED;
  }
}
