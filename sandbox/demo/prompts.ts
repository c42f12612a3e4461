/*
 * Turns the prompt tables and the given schools into the rows of prompts that a feed can show. A
 * small builder for each kind returns a draft with only the fields that matter to it; buildPrompts
 * sorts the drafts into piles, deals them out in turn, adds those that stay outside the mix, and
 * finally fills in the defaults and numbers everything. Ids therefore depend on position, while
 * keys depend on a text or a school's id. Only verified schools appear, as sponsors and with
 * quizzes.
 */
import { careerWithoutLesson, lateInterests, majorWithoutLesson } from './interestTable.ts';
import { picture, pictureFile, video, videoFile } from './media.ts';
import {
  type CareerEntry,
  careers,
  experiences,
  fourChoices,
  type ImageEntry,
  majors,
  twoChoices,
  videos,
  wordPairs,
} from './promptTable.ts';
import { Random } from './Random.ts';
import type { School } from './schools.ts';

type PromptRow = {
  id: number;
  prompt_id: number;
  prompt_key: string;
  prompt_type: string;
  prompt_text: string;
  tiko_hint: string | null;
  lesson_strapi_document_id: string | null;
  sponsored: { sponsored: boolean; entity_id: string; entity_type: string } | null;
  /** None for what is no interest: the backpack counts everything else that a student likes. */
  domain: string | null;
  primary_category: string;
  categories: string[];
  status: 'PUBLISHED' | 'DRAFT';
  prompt_strapi_document_id: string;
  prompt_payload: Record<string, unknown> | null;
  metadata: Record<string, unknown> | null;
};

/**
 * The five fields picked here have no default and must be given. The rest may be left out, but a
 * field set to undefined would still override its default, since the draft is spread last.
 */
type Draft = Pick<PromptRow, 'prompt_key' | 'prompt_type' | 'prompt_text' | 'domain' | 'primary_category'> &
  Partial<PromptRow>;

/**
 * Chosen by index modulo five. Majors start at 0, careers at 1 and experiences at 2, so the three
 * that are dealt in one round have different colors.
 */
const palettes: [string, string][] = [
  ['#503EF1', '#987DFF'],
  ['#FF8A65', '#FFD180'],
  ['#0EA5E9', '#A5F3FC'],
  ['#17B26A', '#D9F99D'],
  ['#EC4899', '#FBCFE8'],
];

/** Every definition that a feed can show, in an order that makes a good first feed: no type twice in a row. */
export function buildPrompts(schools: School[]): PromptRow[] {
  // Shared by both tables of questions, so the order in which the piles are built is also the
  // order of the draws.
  const random = new Random('prompts');
  const partners = schools.filter((school) => school.payload.verified);
  // The order of the piles is the order within each round.
  const piles: Draft[][] = [
    majors.map((entry, index) => imageOf(entry, index, 'Academic')),
    twoChoices.map(([text, category, ...options]) => choiceOf('multi2-1', text, category, options, random)),
    careers.map(careerOf),
    experiences.map((entry, index) => imageOf(entry, index + 2, 'Experiential')),
    fourChoices.map(([text, category, options]) => choiceOf('multi4-1', text, category, options, random)),
    videos.map(([text, category, clip, note], index) => ({
      prompt_key: `video_${clip}`,
      prompt_type: 'video',
      prompt_text: text,
      domain: 'Experiential',
      primary_category: category,
      tiko_hint: note,
      sponsored: index === 1 ? sponsorOf(partners[0]) : null,
      prompt_payload: { remote_media_url: video(clip), media: { media_file: videoFile(clip), cta: null } },
    })),
    [...partners.slice(0, 1).map(sponsoredOf), programOf(), ...partners.slice(1).map(sponsoredOf)],
    partners.map(quizOf),
    memoryGames(),
  ];

  const mixed: Draft[] = [];
  // Each round takes the first draft from every pile, and splice takes nothing from an empty one.
  // The four videos are used up after four rounds, and the longer piles go on without them.
  while (piles.some((pile) => pile.length > 0)) {
    for (const pile of piles) mixed.push(...pile.splice(0, 1));
  }
  // These come after everything else, so they get the highest ids and leave the order of the mix
  // alone.
  const late = [
    ...Object.entries(lateInterests).flatMap(([domain, entries]) =>
      entries.map((entry, index) => imageOf(entry, index, domain)),
    ),
    imageOf(majorWithoutLesson, 0, 'Academic'),
    { ...careerOf(careerWithoutLesson, 0), lesson_strapi_document_id: null },
  ];
  // The first row gets id 1 and prompt_id 1001. Another partner adds drafts to the mix and so
  // moves the ids behind them. The draft comes last in the object so that its own values win, such
  // as the status of the unpublished one.
  return [...mixed, ...recommendationTemplates, unpublished, ...late].map((draft, index) => ({
    id: index + 1,
    prompt_id: 1001 + index,
    tiko_hint: null,
    lesson_strapi_document_id: null,
    sponsored: null,
    categories: [draft.primary_category],
    status: 'PUBLISHED',
    prompt_strapi_document_id: `prompt-${draft.prompt_key.replaceAll('_', '-')}`,
    prompt_payload: null,
    metadata: null,
    ...draft,
  }));
}

/** What the feed copies for each recommendation; the release channel decides which of the two it looks for. */
const recommendationTemplates: Draft[] = ['rec_prompt', 'dev_poc_rec_prompt'].map((key) => ({
  prompt_key: key,
  prompt_type: 'rec-prompt',
  prompt_text: 'We think you two would get along',
  domain: null,
  primary_category: 'Recommendation',
}));

const unpublished: Draft = {
  prompt_key: 'image_ideas_for_spring',
  prompt_type: 'image',
  prompt_text: 'Ideas for spring',
  domain: 'Experiential',
  primary_category: 'Adventure',
  status: 'DRAFT',
};

export const lessonId = (text: string) => `lesson-${slug(text)}`;
/**
 * Each run of anything but a to z becomes one hyphen, digits included. 'School spirit?' gives
 * school-spirit- with a hyphen at the end, and texts that differ only in digits or punctuation can
 * give the same slug.
 */
const slug = (text: string) => text.toLowerCase().replace(/[^a-z]+/g, '-');
const keyOf = (type: string, text: string) => `${type}_${slug(text).replaceAll('-', '_')}`;

function imageOf(entry: ImageEntry, index: number, domain: string): Draft {
  const file = pictureFile(picture(entry.emoji, ...(palettes[index % palettes.length] as [string, string])));
  return {
    prompt_key: keyOf('image', entry.text),
    prompt_type: 'image',
    prompt_text: entry.text,
    domain,
    primary_category: entry.category,
    categories: entry.area ? [entry.category, entry.area] : [entry.category],
    lesson_strapi_document_id: entry.area ? lessonId(entry.text) : null,
    tiko_hint: entry.careers && index % 2 === 1 ? `It can lead to a job as ${entry.careers.join(' or ')}.` : null,
    prompt_payload: {
      remote_media_url: file.url,
      media: { media_file: file, cta: null },
      prompt_markdown: entry.note,
      common_careers: entry.careers ?? [],
    },
  };
}

/** Who teaches it. */
const careerSponsors: Record<string, PromptRow['sponsored']> = {
  Electrician: { sponsored: true, entity_id: 'brightwrench-trades', entity_type: 'institution' },
  'Software Developer': { sponsored: true, entity_id: 'loopcamp', entity_type: 'institution' },
};

/**
 * Colors start one further on than those of the majors, and the hint goes to indexes 1, 4, 7 and
 * so on.
 */
function careerOf(entry: CareerEntry, index: number): Draft {
  const file = pictureFile(picture(entry.emoji, ...(palettes[(index + 1) % palettes.length] as [string, string])));
  return {
    prompt_key: keyOf('career', entry.text),
    prompt_type: 'career',
    prompt_text: entry.text,
    domain: 'Career',
    primary_category: entry.category,
    lesson_strapi_document_id: lessonId(entry.text),
    tiko_hint: index % 3 === 1 ? 'Picture an ordinary Tuesday in this job. Would you enjoy it?' : null,
    sponsored: careerSponsors[entry.text] ?? null,
    prompt_payload: {
      remote_media_url: file.url,
      media: { media_file: file, cta: null },
      responsibilities: entry.does.map((task) => `- ${task}`).join('\n'),
      certifications: entry.certificates,
      related_careers: entry.related,
      wage_score: entry.wage,
      industry_growth: entry.growth,
      wage_growth: entry.wageGrowth,
    },
  };
}

/** Nobody has answered it yet. */
const unansweredQuestion = 'Pick a superpower for finals week';

function choiceOf(type: string, text: string, category: string, options: string[], random: Random): Draft {
  // Drawn even for the question that nobody has answered, so that leaving out its statistics
  // doesn't shift the draws of those after it.
  const counts = options.map((option) => [option, random.between(40, 900)] as const);
  const isNew = text === unansweredQuestion;
  return {
    prompt_key: keyOf(type === 'multi2-1' ? 'pair' : 'four', text),
    prompt_type: type,
    prompt_text: text,
    domain: 'Experiential',
    primary_category: category,
    tiko_hint: options.length === 2 && text.endsWith('?') ? 'Go with your first thought!' : null,
    prompt_payload: {
      choice_options: options.map((option, index) => ({
        id: index + 1,
        choice_letter: 'ABCD'[index],
        choice_display_text: option,
      })),
    },
    metadata: isNew
      ? null
      : {
          response_stats: {
            total_responses: counts.reduce((sum, [, count]) => sum + count, 0),
            choice_counts: Object.fromEntries(counts),
          },
        },
  };
}

/**
 * Carries the school's id twice, as a string for the sponsor and as a number in the payload. The
 * quiz's questions aren't part of it.
 */
function quizOf({ inunId, payload }: School): Draft {
  return {
    prompt_key: `quiz_${inunId}`,
    prompt_type: 'preview-wq',
    prompt_text: `Which kind of ${payload.NOVARI_NAME_SHORT} student are you?`,
    domain: 'Experiential',
    primary_category: 'Quiz',
    sponsored: { sponsored: true, entity_id: String(inunId), entity_type: 'school' },
    tiko_hint: 'Five quick questions. There are no wrong answers!',
    prompt_payload: { school: { inun_id: inunId, name: payload.NAME } },
  };
}

/**
 * Without a verified school there is no first partner, and the video simply has no sponsor.
 */
const sponsorOf = (school: School | undefined) =>
  school ? { sponsored: true, entity_id: String(school.inunId), entity_type: 'school' } : null;

function programOf(): Draft {
  const file = pictureFile(picture('🧭', '#0F766E', '#FDE68A'));
  return {
    prompt_key: 'sponsored_wayfinder',
    prompt_type: 'image',
    prompt_text: 'Take a year to look around',
    domain: 'Experiential',
    primary_category: 'Adventure',
    sponsored: { sponsored: true, entity_id: 'wayfinder-year', entity_type: 'institution' },
    prompt_payload: {
      remote_media_url: file.url,
      media: { media_file: file, cta: null },
      prompt_markdown: 'Three countries, one small group, and **college after that**.',
    },
  };
}

/**
 * Shows the second address in the school's comma-separated list of images; with only one there, it
 * would be undefined.
 */
function sponsoredOf({ inunId, entry, payload }: School): Draft {
  return {
    prompt_key: `sponsored_${inunId}`,
    prompt_type: 'image',
    prompt_text: `Picture yourself in ${payload.CITY}`,
    domain: 'Experiential',
    primary_category: 'Campus Facilities',
    sponsored: { sponsored: true, entity_id: String(inunId), entity_type: 'school' },
    prompt_payload: {
      remote_media_url: String(payload.IMAGE_URLS).split(',')[1],
      media: { media_file: null, cta: { display_text: 'Take a look', url: '' } },
      prompt_markdown: `${payload.NOVARI_NAME_SHORT} is home of the **${entry.mascot}**. Would it feel like home to you?`,
    },
  };
}

function memoryGames(): Draft[] {
  // The type makes the key, so each may occur once. Only 'static' brings its pairs along; the
  // other two leave the options undefined.
  const game = (type: string, text: string, options?: unknown[]): Draft => ({
    prompt_key: `memory_${type}`,
    prompt_type: 'game-memory-side-by-side',
    prompt_text: text,
    domain: 'Experiential',
    primary_category: 'Game',
    tiko_hint: 'Look closely, then match them all before the time is up.',
    prompt_payload: { type, options },
  });
  return [
    game('mascot', 'Match each school with its mascot'),
    game(
      'static',
      'Match each word with its meaning',
      wordPairs.map(([word, meaning, color], index) => ({
        attribute_id: index + 1,
        attribute_to_match: word,
        attribute_value_to_match: meaning,
        primary_color: color,
        secondary_color: '#FFFFFF',
      })),
    ),
    game('city', 'Match each school with its town'),
  ];
}
