/** The questionnaire as the back end knows it. Answers refer to a question by its id, so the ids never change. */
// biome-ignore format: a row of the table stays on its line
const questions: [key: string, id: string, type: string, order: number, next: string | null, text: string][] = [
  ['user_type_selection', '6f67fe07-4a93-4184-8a96-4f3192812bb8', 'SingleSelectVerticalRadioButtonGroup', 0, null, 'I am a...'],
  ['currently_in_high_school', 'fd37cc54-7a66-4dfc-be60-1e3948cdfe5f', 'YesNoHorizontalButtonGroup', 0, 'graduation_year', 'Are you currently in high school?'],
  ['graduation_year', '6070eb79-e5a7-408d-92fb-06f40faa394c', 'NumberInput', 2, 'know_if_colleges_applying_to', 'What year will you graduate?'],
  ['exploring_currently', 'ad4b9c96-7443-42b7-b59b-7a72c07135e7', 'MultiSelectPrompt', 10, null, 'What are you exploring?'],
  ['non_student_identification', 'a76a90fa-1e43-4577-9d40-6687a73596eb', 'SingleSelectVerticalRadioButtonGroup', 10, 'graduation_year', 'Okay! We will ask you questions as if you were a high school student. How would you describe yourself?'],
  ['exploring_progress', '8578dd33-4085-479c-b31d-ca3b6cb2d41f', 'SliderSelect', 15, null, 'How far along are you'],
  ['know_if_colleges_applying_to', '29fc2d5f-b202-4fcd-b584-dfb4dd3e88f3', 'YesNoHorizontalButtonGroup', 30, 'size_of_school_range', 'Do you want to add schools to your Novari list right now?'],
  ['onboarding_majors', 'a7741467-4bfc-42c1-a4bb-c874f69e616a', 'MultiSelect', 31, null, 'Majors'],
  ['academic_interests', 'b6460a80-d826-4517-9eeb-73820b79489a', 'MultiTagToggle', 40, 'criteria_interests', 'What types of academics interest you?'],
  ['known_colleges_to_apply_to', '3bc4d064-aad3-4d8e-8eed-abe4b9d6a1f4', 'feature/SelectKnownColleges', 50, 'size_of_school_range', ''],
  ['unweighted_gpa', '7db75d51-d261-4dcc-8de9-2fe49daf00db', 'UnweightedGPAInput', 51, 'highschool_attended', "What's your Unweighted GPA?"],
  ['weighted_gpa', 'cf6188eb-d766-4c67-9d0f-074a60017e4a', 'GPAInput', 52, null, 'Great, now enter your weighted GPA. This accounts for AP and honor’s classes. If you aren’t sure, just enter the same GPA as your unweighted GPA.'],
  ['sat_score', 'c03cbb6d-cc3b-426f-886f-64718e7cbb32', 'TestScoreInput', 53, null, "Have you taken the SAT? If so, what's your best score?"],
  ['act_score', 'bbd96786-baad-4fc5-b2d3-b4028eebb42a', 'TestScoreInput', 54, null, "Have you taken the ACT? If so, what's your best score?"],
  ['classes_ap', '21a4b59e-25ad-4719-8b93-878c654f5039', 'MultiInput', 55, null, 'AP classes'],
  ['classes_ib', '0fb0632c-082a-49ff-ac34-ffbde00b2137', 'DualAttribute', 56, null, 'IB Classes'],
  ['classes_dual_credit', 'd9f7c00f-f566-4e03-a672-881c286ec5bb', 'DualAttribute', 57, null, 'I have taken Dual Credit courses'],
  ['zip_code', '20f5a3f6-d66c-4a3e-91bd-5962a9009bfa', 'ZipCodeInput', 60, 'mailing_address', "What's your zip code?"],
  ['which_country_are_you_based_in', 'bf5644f7-847f-43b8-9658-9d9838ae68c7', 'CountrySelection', 61, 'unweighted_gpa', 'Which country are you based in?'],
  ['international_program', 'ce95b275-d017-4f00-ace8-a2fe0e21bd83', 'YesNoHorizontalButtonGroup', 62, 'fit_classification', 'Are you open to international programs?'],
  ['school_proximity', '5c24bdb2-4a99-4e1a-ae0f-cfaa2567734c', 'SingleSelectVerticalRadioButtonGroup', 65, 'international_program', 'Where do you want to study?'],
  ['campus_setting', '1a3484d8-bbb5-49db-b2ec-c7b4ae06cc58', 'MultiSelectPrompt', 70, 'school_proximity', 'Do you have campus settings you like? Press skip if not'],
  ['size_of_school_range', '3d506fe1-7d8a-4b5e-bc56-0b8b2ae5d712', 'SliderRange', 80, 'campus_setting', 'What size of institutions are you interested in?'],
  ['criteria_interests', 'a264aed5-058f-4236-b29e-c630d2b913cb', 'MultiTagToggle', 90, 'identity_classification', 'If you were to pick, what do you care most about for your future program?'],
  ['identity_classification', '7c51e1c8-2ea7-4e59-873e-959598b90e45', 'MultiTagToggle', 100, 'are_you_a_us_resident', 'Do any of the following apply to you? Press skip if not'],
  ['fit_classification', 'a2014f7d-1d05-4396-9afc-7f7256dbd82f', 'MultiTagToggle', 100, 'academic_interests', 'Are you interested in specific types of institutions? Press skip if not'],
  ['onboarding_financial_need', 'b4f3be66-d5f9-4233-a148-6d5c9875dd54', 'prompt', 110, 'push_notifications', 'Do you need support through financial aid to pay for college?'],
  ['onboarding_financial_sai', '62ecfee5-5702-4263-8e75-335768ca61d6', 'NumberInput', 111, null, 'Student Aid Index'],
  ['onboarding_financial_parental_income_range', '77da4787-f28a-4492-afba-6cec57f24b89', 'GroupRangeSelect', 112, null, 'Parental Income'],
  ['are_you_a_us_resident', '733212e6-d30b-437a-9b9e-74595d607a77', 'YesNoHorizontalButtonGroup', 120, 'zip_code', 'Are you a US resident?'],
  ['mailing_address', '8d7e149a-4015-4170-a40d-1f16e6d76821', 'AddressAutoCompleteInput', 150, 'unweighted_gpa', "What's your mailing address? Skip if you'd prefer"],
  ['email_address', 'd5c16b29-27dd-4a07-a1a8-02b4bb9e3ec1', 'TextInput', 150, null, 'What is your email address'],
  ['app_center_get_started', '40ee7268-32b1-44ca-824a-0f6aaf5a710b', 'GroupStartingPoint', 159, 'unweighted_gpa', "Let's get started"],
  ['major_declaration', '72fc0c60-70cd-4b8b-8751-bcd66c7c09be', 'MajorDeclarationMultiInput', 164, null, 'Do you know what major you plan to study?'],
  ['highschool_attended', '9ca2233d-bda3-4bdf-a0da-fd5fde4a8ca7', 'HighSchoolAutoCompleteInput', 170, 'self_selectivity_rating', "What's the name of your high school? Skip if you'd prefer"],
  ['self_selectivity_rating', '0ccd9d71-a5c3-41e9-be64-07045101a8ed', 'SliderSingleValue', 180, 'onboarding_financial_need', 'Self-Assessment Time: How strong of an applicant are you for highly selective schools?'],
  ['how_do_you_identify', 'df0daf07-847e-4b90-8b1a-ff21425e6099', 'SelfIdentificationSelection', 190, null, 'What is your gender, race, and ethnicity?'],
  ['finish_onboarding', 'bf61a93f-26c2-43a2-85a3-5dad33af195a', 'Signal', 200, null, 'Welcome to Novari'],
  ['push_notifications', 'e5406b13-1dd9-4bf3-952c-7c6a5686cf2b', 'YesNoHorizontalButtonGroup', 200, 'how_do_you_identify', 'Allow push notifications to learn about your best-fit programs?'],
  ['onboarding_proximity', '78d4e8fc-2402-4466-8fb2-3ba99b12f01f', 'prompt', 999, null, 'Being within 1 hour from home'],
];

const reasons: Record<string, string> = {
  zip_code:
    'We need your zip code to provide accurate cost estimates and deliver you more relevant, localized content.',
  mailing_address:
    'We use your mailing address to personalize recommendations, to provide accurate cost estimates, and with your consent, to allow our partners to send you informational materials. Novari will never share your address without your explicit permission.',
};

/** What to say, and where to go on, after an answer or within a group of questions. */
const groups: Record<string, Record<string, { next_question_key?: string | null; additional_messages?: string[] }>> = {
  non_student_identification: {
    returning_student: {
      additional_messages: [
        "Great! Please answer the following questions based on your current preferences. You can skip GPA or test score questions if you don't remember or they don't apply.",
      ],
    },
    transfer_student: {
      additional_messages: [
        "Great! Please answer the questions based on your current preferences. You can skip GPA or test score questions if you don't remember or they don't apply.",
      ],
    },
    parent: {
      additional_messages: [
        "Great! Our app is designed for students, so answer the following questions as if you were your child to better understand how they'll use it.",
      ],
    },
    counselor: {
      additional_messages: [
        'Great! The app is built for students, so answer the following questions from their perspective to see how it works.',
      ],
    },
    none: {
      additional_messages: [
        'Great! The app is built for people exploring post-secondary options, so answer the following questions from that perspective to see how it works.',
      ],
    },
  },
  app_center_get_started: { application_requirements: { next_question_key: 'unweighted_gpa' } },
  unweighted_gpa: { application_requirements: { next_question_key: 'weighted_gpa' } },
  weighted_gpa: { application_requirements: { next_question_key: 'sat_score' } },
  sat_score: {
    application_requirements: {
      next_question_key: 'act_score',
      additional_messages: [
        "Nice. Now we're going to ask about any standardized tests you have taken.",
        "Remember, many schools are test-optional, so don't worry if you haven't taken them or don't plan to!",
      ],
    },
  },
  act_score: { application_requirements: { next_question_key: 'know_if_colleges_applying_to' } },
  know_if_colleges_applying_to: {
    application_requirements: {
      next_question_key: 'major_declaration',
      additional_messages: [
        'Do you want to add any schools to your list?',
        'These will be schools we help you track for applications and your personal plan.',
      ],
    },
  },
  major_declaration: {
    application_requirements: {
      next_question_key: null,
      additional_messages: [
        'Alright one more question.',
        'Do you know what major you plan to study?',
        "You can select multiple if you're considering more than one major",
      ],
    },
  },
};

/** Answers that lead elsewhere than to the question's usual successor. */
const transitions: [from: string, answer: string, to: string][] = [
  ['currently_in_high_school', 'true', 'graduation_year'],
  ['currently_in_high_school', 'false', 'non_student_identification'],
  ['know_if_colleges_applying_to', 'true', 'known_colleges_to_apply_to'],
  ['know_if_colleges_applying_to', 'false', 'size_of_school_range'],
];

const ids = new Map(questions.map(([key, id]) => [key, id]));

/** The id under which answers to a question are stored. */
export function questionId(key: string): string {
  const id = ids.get(key);
  if (!id) throw new Error(`There is no question "${key}"`);
  return id;
}

export const buildQuestions = () =>
  questions.map(([question_key, id, question_type, sort_order, next, question_text]) => ({
    id,
    question_key,
    question_text,
    question_type,
    sort_order,
    is_active: true,
    default_next_question_id: next && questionId(next),
    why_asking: reasons[question_key] ?? null,
    group_code_json: groups[question_key] ?? {},
  }));

export const buildTransitions = () =>
  transitions.map(([from, answer_value, to], index) => ({
    id: `7a000000-0000-4000-8000-${String(index + 1).padStart(12, '0')}`,
    from_question_id: questionId(from),
    answer_value,
    to_question_id: questionId(to),
  }));
