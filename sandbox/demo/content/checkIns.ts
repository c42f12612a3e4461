/*
 * Makes weekly check-ins from three sets of questions that take turns. Every date is worked out
 * from the Monday of the current week in UTC, and ids and document names follow from the week, so
 * a past week keeps its questions and ids when the sandbox starts on a later day.
 */
import { icon, pictureFile } from '../media.ts';
import { enrollmentYear } from '../requirements.ts';
import { cohort, entry } from './entries.ts';

/**
 * The component is spread into the finished question as it is, so it has to bring its own
 * __typename.
 */
type Question = { title: string; emoji: string; hint?: string; optional?: boolean; component: Record<string, unknown> };

const freeText = { __typename: 'ComponentCheckInQuestionFreeTextQuestion' };
const feelings = ['Lost', 'A bit lost', 'Okay', 'Good', 'Great'];

/**
 * This table calls slide, multi and dropdown while the module loads. That works because they are
 * function declarations; as constants further down they would not exist yet.
 */
const weeks: { name: string; questions: Question[] }[] = [
  {
    name: 'How is the search going?',
    questions: [
      { title: 'How do you feel about your college search this week?', emoji: '🌤️', component: slide(feelings) },
      {
        title: 'What did you work on?',
        emoji: '🧩',
        component: multi(true, ['My list', 'Essays', 'Money', 'Nothing, and that’s fine']),
      },
      {
        title: 'Anything you would like to remember?',
        emoji: '📝',
        optional: true,
        hint: 'Only you can read this',
        component: freeText,
      },
    ],
  },
  {
    name: 'Your favorites',
    questions: [
      { title: 'Which school is on your mind?', emoji: '🎓', component: dropdown('School_List') },
      {
        title: 'Which ones would you like to visit?',
        emoji: '🚌',
        optional: true,
        component: dropdown('School_List', true),
      },
      {
        title: 'How sure are you about it?',
        emoji: '🎯',
        component: slide(['Not at all', 'A little', 'Half', 'Mostly', 'Very']),
      },
    ],
  },
  {
    name: 'Looking ahead',
    questions: [
      { title: 'Which career would you try for a day?', emoji: '🧭', component: dropdown('Liked_Careers') },
      {
        title: 'What have you enjoyed lately?',
        emoji: '✨',
        component: dropdown('Liked_Interests', true),
      },
      {
        title: 'Who could you talk to about it?',
        emoji: '💬',
        component: multi(false, ['Family', 'A teacher', 'A friend', 'Somebody with that job']),
      },
      { title: 'What is one small step?', emoji: '🌱', optional: true, hint: 'Tiny steps count', component: freeText },
    ],
  },
];

/** How many weeks ago the seniors had one to themselves. */
const FOR_SENIORS = 4;

/** One set of questions for every week: this one, open until Sunday, and the seven before it. */
export function buildCheckIns(now: Date) {
  const monday = new Date(now);
  monday.setUTCHours(0, 0, 0, 0);
  // getUTCDay() counts from Sunday as 0. The shift makes it days since Monday: Monday gives 0,
  // Wednesday (3) gives 2 and Sunday gives 6, so Sunday still belongs to the week that began
  // before it.
  monday.setUTCDate(monday.getUTCDate() - ((monday.getUTCDay() + 6) % 7));
  const seniorYear = enrollmentYear(now);
  return Array.from({ length: 8 }, (_, age) => {
    const release = new Date(monday.getTime() - age * 7 * 86_400_000);
    const day = release.toISOString().slice(0, 10);
    // Weeks since 1970, which began on a Thursday. Mondays therefore lie 4/7 past a whole week and
    // always round up: 5 January 1970 gives 1, the next Monday 2.
    const number = Math.round(release.getTime() / (7 * 86_400_000));
    const week = weeks[number % weeks.length] as (typeof weeks)[number];
    // A set expires one millisecond before the next is released. Question ids are the week's
    // number times ten plus the position, which leaves room for ten questions a week.
    return entry(number, `check-in-${day}`, {
      name: week.name,
      release_date: release.toISOString(),
      expiration_date: new Date(release.getTime() + 7 * 86_400_000 - 1).toISOString(),
      cohorts: age === FOR_SENIORS ? [cohort(2, 'Seniors', { logic: 'AND', years: [seniorYear] })] : [],
      questions: week.questions.map((question, index) => ({
        id: number * 10 + index,
        check_in_question: entry(number * 10 + index, `question-${day}-${index + 1}`, {
          title: question.title,
          optional: question.optional ?? false,
          hint: question.hint ?? null,
          icon: pictureFile(icon(question.emoji)),
          question: [{ id: number * 10 + index, ...question.component }],
        }),
      })),
    });
  });
}

/**
 * Values count from 1: of the five feelings, "Lost" is 1 and "Great" is 5.
 */
function slide(labels: string[]) {
  return {
    __typename: 'ComponentCheckInQuestionSlideQuestion',
    slide_item: labels.map((label, index) => ({ id: index + 1, label, value: index + 1 })),
  };
}

function multi(multiple: boolean, labels: string[]) {
  return {
    __typename: 'ComponentCheckInQuestionMultiQuestion',
    multiple,
    multi_item: labels.map((label, index) => ({ id: index + 1, label, media: null })),
  };
}

/**
 * Carries no options, only the name of the list to choose from.
 */
function dropdown(type: 'School_List' | 'Liked_Careers' | 'Liked_Interests', multiple = false) {
  return { __typename: 'ComponentCheckInQuestionDropdownQuestion', multiple, type };
}
