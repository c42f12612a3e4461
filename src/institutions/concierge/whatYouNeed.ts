/*
 * Defines the topics of the help form, the rules a filled form must meet and the step that turns
 * it into questions for the provider. `helpCategories` ties each tick to its text field by key,
 * and both the cross-field check and `toQuestions` walk that list, so its order shows in the
 * errors and in the result.
 */
import { z } from 'zod';
import type { ProviderQuestion } from './useProviderContactStore';

/** What a student can ask for, in the order in which the provider reads it. `label` stands in the form's messages. */
export const helpCategories = [
  {
    key: 'financial',
    question: 'financialQuestion',
    name: 'Financial aid and scholarships',
    label: 'Financial Aid',
  },
  {
    key: 'datesAndDeadlines',
    question: 'datesAndDeadlinesQuestion',
    name: 'Dates and deadlines',
    label: 'Dates & Deadlines',
  },
  { key: 'studentHousing', question: 'studentHousingQuestion', name: 'Student housing', label: 'Student Housing' },
  { key: 'other', question: 'otherQuestion', name: 'Other', label: 'Other' },
] as const;

export const MAX_QUESTION_LENGTH = 300;
/**
 * Optional for the type's sake: a missing text gets past this rule, and the check below reports it
 * if its topic is ticked.
 */
const question = z.string().max(MAX_QUESTION_LENGTH).optional();

export const whatYouNeedFormSchema = z
  .object({
    financial: z.boolean(),
    datesAndDeadlines: z.boolean(),
    studentHousing: z.boolean(),
    other: z.boolean(),
    financialQuestion: question,
    datesAndDeadlinesQuestion: question,
    studentHousingQuestion: question,
    otherQuestion: question,
  })
  .superRefine((form, context) => {
    // `root` is no field of the form, so this error cannot appear beside an input; the screen
    // reads it and shows a toast.
    if (!helpCategories.some(({ key }) => form[key])) {
      context.addIssue({ code: 'custom', path: ['root'], message: 'At least one must be selected' });
    }
    for (const category of helpCategories) {
      // Skips topics that are off and those with text. An empty string and `undefined` both count
      // as no question, while a single blank counts as one.
      if (!form[category.key] || form[category.question]) continue;
      context.addIssue({
        code: 'custom',
        path: [category.question],
        message: `${category.label} question is required`,
      });
    }
  });

export type WhatYouNeedForm = z.infer<typeof whatYouNeedFormSchema>;

export const emptyForm: WhatYouNeedForm = {
  financial: false,
  datesAndDeadlines: false,
  studentHousing: false,
  other: false,
  financialQuestion: '',
  datesAndDeadlinesQuestion: '',
  studentHousingQuestion: '',
  otherQuestion: '',
};

/** What is sent: only the ticked topics. */
export const toQuestions = (form: WhatYouNeedForm): ProviderQuestion[] =>
  helpCategories
    .filter(({ key }) => form[key])
    .map((category) => ({ category: category.name, question: form[category.question] ?? '' }));
