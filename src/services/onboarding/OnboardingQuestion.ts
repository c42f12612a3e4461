/** One question as the back end knows it: a row of `onboarding_questions`. */
export type OnboardingQuestion = {
  id: string;
  question_key: string;
  question_text: string;
  /** The kind of input that it takes. */
  question_type: string;
  sort_order: number;
  is_active: number | null;
  created_at: string | null;
  updated_at: string | null;
  /** What follows when the answer leads nowhere else. */
  default_next_question_id: string | null;
  why_asking: string | null;
  /** JSON of `QuestionGroups`. */
  group_code_json: string;
};

/** What follows an answer ("parent") or, within a group of questions, the question ("application_requirements"). */
export type QuestionGroups = Record<string, { next_question_key?: string | null; additional_messages?: string[] }>;
