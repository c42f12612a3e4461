/*
 * Builds two lists of onboarding questions, one per back end, from a single table. The table holds
 * the staging values, and a row notes only where production departs from them. Groups, and the
 * reasons for asking, are kept apart under the question's key and joined in when the lists are
 * built. Successors are written as keys and become ids only after the production values are
 * applied, because the same question can have different ids in the two back ends. Everything is
 * computed once, when the module loads.
 */
import type { OnboardingQuestion, QuestionGroups } from './OnboardingQuestion';

/**
 * A field that is left out keeps the staging value. For next, null is therefore not the same as
 * leaving it out: it removes the successor, as in app_center_get_started. Key and type are not
 * here, so they are the same in both lists.
 */
type Differences = { id?: string; order?: number; next?: string | null; text?: string };
/**
 * Describes the question as staging has it. A row without production is the same in both back
 * ends.
 */
type Row = {
  /**
   * Must be unique, since it is how next, the groups and the reasons refer to a question. A second
   * row with the same key would take over the id that successors resolve to.
   */
  key: string;
  /**
   * Stored answers point to this id, so it has to equal the one in the staging back end. A changed
   * id would separate the copy from answers that are already stored.
   */
  id: string;
  /**
   * Copied unchanged into question_type, in both lists.
   */
  type: string;
  /**
   * Not unique: both fit_classification and identity_classification have 100 in staging. It is
   * also independent of next, which leads from size_of_school_range at 80 back to campus_setting
   * at 70.
   */
  order: number;
  /** Key of the question that follows. */
  next?: string;
  /**
   * Staging's wording. Production can replace it alone, as it does for how_do_you_identify,
   * without touching the id or the order.
   */
  text: string;
  /** Where the production back end has another value; null where it lacks the question. */
  production?: Differences | null;
};

// biome-ignore format: a question stays on its line
const rows: Row[] = [
  { key: 'user_type_selection', id: '6f67fe07-4a93-4184-8a96-4f3192812bb8', type: 'SingleSelectVerticalRadioButtonGroup', order: 0, text: 'I am a...' },
  { key: 'currently_in_high_school', id: 'fd37cc54-7a66-4dfc-be60-1e3948cdfe5f', type: 'YesNoHorizontalButtonGroup', order: 0, next: 'graduation_year', text: 'Are you currently in high school?' },
  { key: 'graduation_year', id: '6070eb79-e5a7-408d-92fb-06f40faa394c', type: 'NumberInput', order: 2, next: 'know_if_colleges_applying_to', text: 'What year will you graduate?', production: { order: 20 } },
  { key: 'exploring_currently', id: 'ad4b9c96-7443-42b7-b59b-7a72c07135e7', type: 'MultiSelectPrompt', order: 10, text: 'What are you exploring?' },
  { key: 'non_student_identification', id: 'a76a90fa-1e43-4577-9d40-6687a73596eb', type: 'SingleSelectVerticalRadioButtonGroup', order: 10, next: 'graduation_year', text: 'Okay! We will ask you questions as if you were a high school student. How would you describe yourself?' },
  { key: 'exploring_progress', id: '8578dd33-4085-479c-b31d-ca3b6cb2d41f', type: 'SliderSelect', order: 15, text: 'How far along are you' },
  { key: 'know_if_colleges_applying_to', id: '29fc2d5f-b202-4fcd-b584-dfb4dd3e88f3', type: 'YesNoHorizontalButtonGroup', order: 30, next: 'size_of_school_range', text: 'Do you want to add schools to your Novari list right now?' },
  { key: 'onboarding_majors', id: 'a7741467-4bfc-42c1-a4bb-c874f69e616a', type: 'MultiSelect', order: 31, text: 'Majors', production: null },
  { key: 'academic_interests', id: 'b6460a80-d826-4517-9eeb-73820b79489a', type: 'MultiTagToggle', order: 40, next: 'criteria_interests', text: 'What types of academics interest you?', production: { order: 101 } },
  { key: 'known_colleges_to_apply_to', id: '3bc4d064-aad3-4d8e-8eed-abe4b9d6a1f4', type: 'feature/SelectKnownColleges', order: 50, next: 'size_of_school_range', text: "''" },
  { key: 'unweighted_gpa', id: '7db75d51-d261-4dcc-8de9-2fe49daf00db', type: 'UnweightedGPAInput', order: 51, next: 'highschool_attended', text: "What's your Unweighted GPA?", production: { order: 160, text: "What's your GPA?" } },
  { key: 'weighted_gpa', id: 'cf6188eb-d766-4c67-9d0f-074a60017e4a', type: 'GPAInput', order: 52, text: 'Great, now enter your weighted GPA. This accounts for AP and honor’s classes. If you aren’t sure, just enter the same GPA as your unweighted GPA.', production: { id: '46722889-fc53-4834-b8ad-02f857121a21', order: 161 } },
  { key: 'sat_score', id: 'c03cbb6d-cc3b-426f-886f-64718e7cbb32', type: 'TestScoreInput', order: 53, text: "Have you taken the SAT? If so, what's your best score?", production: { id: 'c8e44c4f-6dac-45e3-ad00-2e3c800009ae', order: 162 } },
  { key: 'act_score', id: 'bbd96786-baad-4fc5-b2d3-b4028eebb42a', type: 'TestScoreInput', order: 54, text: "Have you taken the ACT? If so, what's your best score?", production: { id: '7a58a882-a75e-4074-bf17-642c981e30c8', order: 163 } },
  { key: 'classes_ap', id: '21a4b59e-25ad-4719-8b93-878c654f5039', type: 'MultiInput', order: 55, text: 'AP classes', production: null },
  { key: 'classes_ib', id: '0fb0632c-082a-49ff-ac34-ffbde00b2137', type: 'DualAttribute', order: 56, text: 'IB Classes', production: null },
  { key: 'classes_dual_credit', id: 'd9f7c00f-f566-4e03-a672-881c286ec5bb', type: 'DualAttribute', order: 57, text: 'I have taken Dual Credit courses', production: null },
  { key: 'zip_code', id: '20f5a3f6-d66c-4a3e-91bd-5962a9009bfa', type: 'ZipCodeInput', order: 60, next: 'mailing_address', text: "What's your zip code?", production: { order: 140, text: "What's your zip code, so we can predict your price?" } },
  { key: 'which_country_are_you_based_in', id: 'bf5644f7-847f-43b8-9658-9d9838ae68c7', type: 'CountrySelection', order: 61, next: 'unweighted_gpa', text: 'Which country are you based in?', production: { order: 130 } },
  { key: 'international_program', id: 'ce95b275-d017-4f00-ace8-a2fe0e21bd83', type: 'YesNoHorizontalButtonGroup', order: 62, next: 'fit_classification', text: 'Are you open to international programs?', production: { id: '2300c619-0f3b-4635-bb29-9a353ffb1f98', order: 1 } },
  { key: 'school_proximity', id: '5c24bdb2-4a99-4e1a-ae0f-cfaa2567734c', type: 'SingleSelectVerticalRadioButtonGroup', order: 65, next: 'international_program', text: 'Where do you want to study?', production: { order: 80 } },
  { key: 'campus_setting', id: '1a3484d8-bbb5-49db-b2ec-c7b4ae06cc58', type: 'MultiSelectPrompt', order: 70, next: 'school_proximity', text: 'Do you have campus settings you like? Press skip if not' },
  { key: 'size_of_school_range', id: '3d506fe1-7d8a-4b5e-bc56-0b8b2ae5d712', type: 'SliderRange', order: 80, next: 'campus_setting', text: 'What size of institutions are you interested in?', production: { order: 60 } },
  { key: 'criteria_interests', id: 'a264aed5-058f-4236-b29e-c630d2b913cb', type: 'MultiTagToggle', order: 90, next: 'identity_classification', text: 'If you were to pick, what do you care most about for your future program?', production: { order: 102 } },
  { key: 'identity_classification', id: '7c51e1c8-2ea7-4e59-873e-959598b90e45', type: 'MultiTagToggle', order: 100, next: 'are_you_a_us_resident', text: 'Do any of the following apply to you? Press skip if not', production: { order: 110 } },
  { key: 'fit_classification', id: 'a2014f7d-1d05-4396-9afc-7f7256dbd82f', type: 'MultiTagToggle', order: 100, next: 'academic_interests', text: 'Are you interested in specific types of institutions? Press skip if not' },
  { key: 'onboarding_financial_need', id: 'b4f3be66-d5f9-4233-a148-6d5c9875dd54', type: 'prompt', order: 110, next: 'push_notifications', text: 'Do you need support through financial aid to pay for college?', production: { order: 185, text: 'My family needs support through financial aid to pay for college' } },
  { key: 'onboarding_financial_sai', id: '62ecfee5-5702-4263-8e75-335768ca61d6', type: 'NumberInput', order: 111, text: 'Student Aid Index', production: null },
  { key: 'onboarding_financial_parental_income_range', id: '77da4787-f28a-4492-afba-6cec57f24b89', type: 'GroupRangeSelect', order: 112, text: 'Parental Income', production: null },
  { key: 'are_you_a_us_resident', id: '733212e6-d30b-437a-9b9e-74595d607a77', type: 'YesNoHorizontalButtonGroup', order: 120, next: 'zip_code', text: 'Are you a US resident?' },
  { key: 'mailing_address', id: '8d7e149a-4015-4170-a40d-1f16e6d76821', type: 'AddressAutoCompleteInput', order: 150, next: 'unweighted_gpa', text: "What's your mailing address? Skip if you'd prefer" },
  { key: 'email_address', id: 'd5c16b29-27dd-4a07-a1a8-02b4bb9e3ec1', type: 'TextInput', order: 150, text: 'What is your email address', production: null },
  { key: 'app_center_get_started', id: '40ee7268-32b1-44ca-824a-0f6aaf5a710b', type: 'GroupStartingPoint', order: 159, next: 'unweighted_gpa', text: "Let's get started", production: { id: 'd0004f41-e617-43f1-8a26-1f91d32e5448', next: null } },
  { key: 'major_declaration', id: '72fc0c60-70cd-4b8b-8751-bcd66c7c09be', type: 'MajorDeclarationMultiInput', order: 164, text: 'Do you know what major you plan to study?', production: { id: 'd8c1a8ab-1951-4d22-abd8-5cd814090ae0' } },
  { key: 'highschool_attended', id: '9ca2233d-bda3-4bdf-a0da-fd5fde4a8ca7', type: 'HighSchoolAutoCompleteInput', order: 170, next: 'self_selectivity_rating', text: "What's the name of your high school? Skip if you'd prefer" },
  { key: 'self_selectivity_rating', id: '0ccd9d71-a5c3-41e9-be64-07045101a8ed', type: 'SliderSingleValue', order: 180, next: 'onboarding_financial_need', text: 'Self-Assessment Time: How strong of an applicant are you for highly selective schools?' },
  { key: 'how_do_you_identify', id: 'df0daf07-847e-4b90-8b1a-ff21425e6099', type: 'SelfIdentificationSelection', order: 190, text: 'What is your gender, race, and ethnicity?', production: { text: 'Last one - how do you identify?' } },
  { key: 'finish_onboarding', id: 'bf61a93f-26c2-43a2-85a3-5dad33af195a', type: 'Signal', order: 200, text: 'Welcome to Novari', production: null },
  { key: 'push_notifications', id: 'e5406b13-1dd9-4bf3-952c-7c6a5686cf2b', type: 'YesNoHorizontalButtonGroup', order: 200, next: 'how_do_you_identify', text: 'Allow push notifications to learn about your best-fit programs?', production: { id: 'cf08677f-ebe9-43e3-8d36-cc523d4449de', order: 189 } },
  { key: 'onboarding_proximity', id: '78d4e8fc-2402-4466-8fb2-3ba99b12f01f', type: 'prompt', order: 999, text: 'Being within 1 hour from home' },
];

/**
 * The outer key is the question. The inner key is either the text of an answer, such as parent,
 * whose messages are shown after that answer, or the code of a group of questions, such as
 * application_requirements, which brings its own successor. That successor is a key and not an id,
 * so the same table serves both back ends. The group's path runs from app_center_get_started by
 * way of the grades and test scores to major_declaration, where null ends it.
 */
const groups: Record<string, QuestionGroups> = {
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

/**
 * Questions without an entry get null in why_asking.
 */
const reasons: Record<string, string> = {
  zip_code:
    'We need your zip code to provide accurate cost estimates and deliver you more relevant, localized content.',
  mailing_address:
    'We use your mailng address to personalize recommendations, to provide accurate cost estimates, and with your consent, to allow our partners to send you informational materials. Novari will never share your address without your explicit permission.',
};
/**
 * The spread comes first, so the entry below it replaces the shared one, while zip_code is taken
 * over as it is. A new reason above therefore reaches production too, unless it is overridden
 * here.
 */
const productionReasons: Record<string, string> = {
  ...reasons,
  mailing_address:
    'We use your mailing address to personalize recommendations, to provide accurate cost estimates, and with your consent, to allow our partners to send you informational materials. Novari will never share your address without your explicit permission.',
};

/** All were entered at once. */
const ENTERED_AT = '2024-11-25 04:23:29.898932+00';

/**
 * Returns rows in the shape of the synced questions, in the order of the table and not by
 * sort_order.
 */
function buildQuestions(channel: 'staging' | 'production'): OnboardingQuestion[] {
  // Yields no row or one row for each entry, so leaving out and overriding happen in one pass.
  // Taking production out of the row here keeps it from being carried along.
  const present = rows.flatMap(({ production, ...row }) => {
    // Staging drops nothing, so it also has the questions that production lacks, such as
    // classes_ap.
    if (channel === 'staging') return [row];
    // Null means that the question is absent, while undefined spreads to nothing and leaves the
    // row as it is. The overrides must come last to win: graduation_year gets order 20 instead of
    // 2 and keeps its id, text and successor.
    return production === null ? [] : [{ ...row, ...production }];
  });
  // Built from the rows after the overrides, so that successors get the ids of the same back end.
  // The successor of school_proximity is international_program, which resolves to the id starting
  // with ce95b275 in staging and with 2300c619 in production.
  const ids = new Map(present.map(({ key, id }) => [key, id]));
  const why = channel === 'staging' ? reasons : productionReasons;
  // A missing next, a null one and a key that this back end lacks all end as a null successor, so
  // no id can point outside the list. The groups are stored as JSON text, and a question without
  // any gets "{}", which can be parsed like the others.
  return present.map(({ key, id, type, order, next, text }) => ({
    id,
    question_key: key,
    question_text: text,
    question_type: type,
    sort_order: order,
    is_active: 1,
    created_at: ENTERED_AT,
    updated_at: ENTERED_AT,
    default_next_question_id: (next && ids.get(next)) ?? null,
    why_asking: why[key] ?? null,
    group_code_json: JSON.stringify(groups[key] ?? {}),
  }));
}

/** Copies of the back ends' questions, with their ids: an answer can be stored before the questions have synced. */
export const CONST_STAGING_ONBOARDING_QUESTIONS = buildQuestions('staging');
/**
 * Not interchangeable with the staging list: sat_score, for example, has another id in each, so an
 * answer stored under the wrong one would not meet its question after the sync.
 */
export const CONST_PROD_ONBOARDING_QUESTIONS = buildQuestions('production');
