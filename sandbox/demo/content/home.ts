import { icon, picture, pictureFile } from '../media.ts';
import { cohort, entry, none, segments } from './entries.ts';

/** Banners of the explore and schools screens. */
export function buildBanners(today: Date) {
  const nextClass = today.getUTCFullYear() + (today.getUTCMonth() > 6 ? 1 : 0);
  return [
    entry(1, 'banners-explore-top', {
      placement: { id: 1, screen: 'explore', screen_placement: 'top' },
      banner: [
        banner(1, 'How do you like your weather?', 'Find schools by the season you love', {
          background_image: pictureFile(picture('🍂', '#C2410C', '#FDE68A')),
          background: 'image',
          tags: 'New;2 min',
          link: '/search',
        }),
        banner(2, 'Scholarships that fit you', 'Grouped, so that you don’t have to dig', {
          background: 'primary',
          tags: 'Money',
          link: '/explore/scholarships',
        }),
        banner(3, 'Seniors: three things for this week', 'Small steps, big relief', {
          background: 'secondary',
          link: '/my-tasks',
          segments: segments({ logic: 'AND', years: [nextClass] }),
        }),
      ],
    }),
    entry(2, 'banners-schools-top', {
      placement: { id: 2, screen: 'schools', screen_placement: 'top' },
      banner: [
        banner(4, 'Meet a quiz that knows you', 'Which kind of student are you?', {
          background: 'primary',
          tags: 'Game',
          link: '/explore/games',
          sponsored: true,
        }),
      ],
    }),
    {
      ...entry(3, 'banners-schools-middle', {
        placement: { id: 3, screen: 'schools', screen_placement: 'middle' },
        banner: [banner(5, 'Coming soon: visit days', 'We are still writing this one', { background: 'secondary' })],
      }),
      draft: true,
    },
  ];
}

function banner(id: number, title: string, subtitle: string, fields: Record<string, unknown>) {
  return {
    id,
    title,
    subtitle,
    background_image: none,
    tags: null,
    link: null,
    sponsored: false,
    segments: null,
    ...fields,
  };
}

export const buildBulletins = () =>
  [
    {
      title: 'Your list is looking good',
      subtitle: 'Add a note to a school while you still remember why you liked it',
      color: 'purple',
      text: 'white',
      cta: ['Open my list', '/schools/my-list'],
      emoji: '📝',
      mediaTitle: null,
    },
    {
      title: 'Essay season is easier in small bites',
      subtitle: 'Read one prompt today. That’s all',
      color: 'orange',
      text: 'black',
      cta: ['See the prompts', '/schools/application/essay-list'],
      emoji: '✍️',
      mediaTitle: 'One at a time',
    },
    {
      title: 'Thinking about aid?',
      subtitle: 'Three scholarships with short applications',
      color: 'green',
      text: 'white',
      cta: ['Take a look', '/explore/scholarships'],
      emoji: '💰',
      mediaTitle: null,
      cohorts: [
        cohort(1, 'Students who need aid', {
          logic: 'AND',
          financialNeeds: ['IMPORTANT', 'VERY_IMPORTANT', 'NECESSARY'],
        }),
      ],
    },
  ].map((bulletin, index) =>
    entry(index + 1, `bulletin-${index + 1}`, {
      order: index + 1,
      title: bulletin.title,
      subtitle: bulletin.subtitle,
      background_type: index % 2 ? 'plain' : 'bubble',
      background_color: bulletin.color,
      text_color: bulletin.text,
      cta: { id: index + 1, display_text: bulletin.cta[0], url: bulletin.cta[1] },
      media: { id: index + 1, title: bulletin.mediaTitle, image: pictureFile(icon(bulletin.emoji)) },
      cohorts: bulletin.cohorts ?? [],
    }),
  );

type Question = { title: string; emoji: string; hint?: string; optional?: boolean; component: Record<string, unknown> };

const freeText = { __typename: 'ComponentCheckInQuestionFreeTextQuestion' };
const feelings = ['Lost', 'A bit lost', 'Okay', 'Good', 'Great'];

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
        title: 'Who could you talk to about it?',
        emoji: '💬',
        component: multi(false, ['Family', 'A teacher', 'A friend', 'Somebody with that job']),
      },
      { title: 'What is one small step?', emoji: '🌱', optional: true, hint: 'Tiny steps count', component: freeText },
    ],
  },
];

/** One set of questions for every week: this one, open until Sunday, and the seven before it. */
export function buildCheckIns(now: Date) {
  const monday = new Date(now);
  monday.setUTCHours(0, 0, 0, 0);
  monday.setUTCDate(monday.getUTCDate() - ((monday.getUTCDay() + 6) % 7));
  return Array.from({ length: 8 }, (_, age) => {
    const release = new Date(monday.getTime() - age * 7 * 86_400_000);
    const day = release.toISOString().slice(0, 10);
    const number = Math.round(release.getTime() / (7 * 86_400_000));
    const week = weeks[number % weeks.length] as (typeof weeks)[number];
    return entry(number, `check-in-${day}`, {
      name: week.name,
      release_date: release.toISOString(),
      expiration_date: new Date(release.getTime() + 7 * 86_400_000 - 1).toISOString(),
      cohorts: [],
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

function dropdown(type: 'School_List' | 'Liked_Careers' | 'Liked_Interests') {
  return { __typename: 'ComponentCheckInQuestionDropdownQuestion', multiple: false, type };
}
