/*
 * Supplies the practice cards that the feed shows during the tutorial: a picture, a question with
 * four choices and a school match. Each is built from shared defaults into the shape of a real
 * prompt, so that it can stand where a real one does. The prefix of its uuid is what tells it
 * apart, and the order of the exported list is what the tutorial's steps refer to by index.
 */
import { campusPhotoUrl, tutorialPhotoUrl } from '@/core/settings/config';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import type { SchoolRecord } from '@/services/entities/SchoolRecord';
import type { UserPrompt } from '@/services/prompts/UserPrompt';

/**
 * The check below looks at nothing else, so a practice card whose uuid lacks this prefix would
 * pass for a real prompt.
 */
export const MOCK_UUID_PREFIX = 'tutorial-mock-';

/** Practice cards exist only in the app: nothing that a student does with them is stored. */
export const isTutorialMockPrompt = ({ user_prompt_uuid }: Pick<UserPrompt, 'user_prompt_uuid'>): boolean =>
  user_prompt_uuid.startsWith(MOCK_UUID_PREFIX);

/**
 * Taken once when the module loads, so the cards carry the same time and don't change between
 * renders.
 */
const loadedAt = new Date();

/**
 * What a card has to state for itself. State and metadata may be left out, because the builder has
 * defaults for them.
 */
type PracticeFields = Pick<
  UserPrompt,
  'sort_order' | 'prompt_id' | 'prompt_key' | 'prompt_text' | 'prompt_type' | 'prompt_payload'
> &
  Partial<Pick<UserPrompt, 'prompt_state' | 'metadata'>>;

/**
 * The name goes into the ids: 'image' gives 'tutorial-mock-image-001' for both id and
 * user_prompt_uuid. The fields are spread last, so that a card can replace a default, as the match
 * does with prompt_state.
 */
function practicePrompt(name: string, fields: PracticeFields): UserPrompt {
  const id = `${MOCK_UUID_PREFIX}${name}-001`;
  return {
    id,
    user_prompt_uuid: id,
    user_response: null,
    prompt_telemetry: null,
    prompt_state: {},
    viewed: false,
    reacted: false,
    user_deleted: false,
    created_at: loadedAt.toISOString(),
    updated_at: null,
    sponsored: null,
    tiko_hint: null,
    lesson_strapi_document_id: null,
    domain: 'Tutorial',
    primary_category: 'Tutorial',
    categories: ['Tutorial'],
    status: 'PUBLISHED',
    metadata: null,
    prompt_strapi_document_id: `tutorial-${name}-strapi-001`,
    ...fields,
  };
}

/**
 * The sort orders -3, -2 and -1 follow the order of the exported list; keep the two in step when a
 * card is added or moved.
 */
const mockImagePrompt = practicePrompt('image', {
  sort_order: -3,
  prompt_id: -1,
  prompt_key: 'tutorial-image-prompt',
  prompt_text: 'Making friends on campus',
  prompt_type: 'image',
  prompt_payload: {
    id: -1,
    __component: 'prompt.image-prompt',
    prompt_markdown: [
      '* Meet people who share your interests',
      '* Build your college crew from day one',
      '* Find your community through clubs, classes, and campus life',
    ].join('\n'),
    remote_media_url: tutorialPhotoUrl,
    media: null,
  },
});

/**
 * The keys double as the texts of the choices, so renaming one changes both the answer and its
 * count. The total further down is written by hand and has to be their sum: 3102 + 2845 + 1567 +
 * 2891 = 10405.
 */
const choiceCounts = {
  'Just hanging': 3102,
  'Gaming with friends': 2845,
  'Heading home': 1567,
  'Going with the flow': 2891,
};

/**
 * The choices come out in the order in which the counts are written, with ids from -101 down to
 * -104.
 */
const mockFourChoicePrompt = practicePrompt('four-choice', {
  sort_order: -2,
  prompt_id: -2,
  prompt_key: 'tutorial-four-choice-prompt',
  prompt_text: "What's the better Saturday night?",
  prompt_type: 'multi4-1',
  prompt_payload: {
    id: -2,
    __component: 'prompt.multi4-prompt',
    choice_options: Object.keys(choiceCounts).map((choice_display_text, index) => ({
      id: -101 - index,
      choice_display_text,
    })),
  },
  metadata: {
    response_stats: {
      last_updated: loadedAt.toISOString(),
      choice_counts: choiceCounts,
      total_responses: 10405,
    },
  },
});

/**
 * The id -999 returns as the string '-999' in the match and in the entity_ids of its card; the
 * three have to agree.
 */
const practiceSchool = {
  INUN_ID: -999,
  NAME: 'Novari University',
  NOVARI_NAME: 'Novari University',
  NOVARI_NAME_SHORT: 'Novari U',
  CITY: 'Chicago',
  STATE_CODE: 'IL',
  ABOUT_US: "The world's first college that matches you. No applications, no essays, no stress — just vibes.",
  MASCOT_NAME: 'The Explorers',
  PRIMARY_HEX_CODE: '#6366F1',
  SECONDARY_HEX_CODE: '#EC4899',
  ACCEPTANCE_RATE: 1,
  GRS_BACH_TOT_P: '99',
  EN_TOT_UG_N: 1,
  CINSON: 0,
  COTSOFF: 0,
  CONTROL: '2',
  SCHOOL_IMAGE: campusPhotoUrl,
  CMPS_SETTING: 'Urban',
  REGION: 4,
  LATITUDE: 41.8781,
  LONGITUDE: -87.6298,
  verified: false,
  fast_tracked: false,
};

/**
 * One object that serves both the state and the payload of the card below, so a change made in
 * place would show in both.
 */
const practiceMatch: RecsEntity = {
  entityId: '-999',
  entityType: 'school',
  name: 'Novari University',
  short_name: 'Novari U',
  matchedAt: loadedAt,
  dismissed: false,
  saved: false,
  why_you_matched: [
    {
      category: 'overall',
      reason: 'This is a practice match to show you how it works. Your real matches are coming!',
      score: 95,
    },
  ],
  // only the columns that its card shows
  entityPayload: practiceSchool as unknown as SchoolRecord,
};

/**
 * Saved and dismissed start as false here and in the match itself, so the card opens unanswered.
 */
const mockRecPrompt = practicePrompt('rec', {
  sort_order: -1,
  prompt_id: -3,
  prompt_key: 'tutorial-rec-prompt',
  prompt_text: 'We found a match for you!',
  prompt_type: 'rec-prompt',
  prompt_state: { saved: false, dismissed: false, entity_ids: ['-999'], entity_payload: [practiceMatch] },
  prompt_payload: { entityPayload: practiceMatch },
});

/** What the feed shows during the tutorial; a step names its card by the place in this list. */
export const TUTORIAL_MOCK_PROMPTS: readonly UserPrompt[] = [mockImagePrompt, mockFourChoicePrompt, mockRecPrompt];
