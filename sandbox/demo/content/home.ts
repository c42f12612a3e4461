/*
 * Turns fixed texts into the banners and bulletins of the demo content, each wrapped by `entry` so
 * that it carries an id, a document id and the shared dates. Banners are grouped by screen and
 * position, while bulletins are written in a short form first and mapped to the full shape
 * afterwards. `today` matters only where a text is meant for one graduation year, which
 * `enrollmentYear` works out; everything else is the same on any day. Targeting goes through
 * `segments` for a banner and through `cohort` for a bulletin.
 */
import { icon, picture, pictureFile } from '../media.ts';
import { enrollmentYear } from '../requirements.ts';
import { cohort, entry, none, segments } from './entries.ts';

/** Banners of the explore and schools screens. */
export function buildBanners(today: Date) {
  // Ids are written by hand and don't follow the order of the list: entries run 1, 4, 5, 2, 3, and
  // banners count from 1 to 7 across all placements. A new one needs the next free number, not its
  // position. The last entry adds `draft` so that only those who ask for drafts see it.
  return [
    entry(1, 'banners-explore-top', {
      placement: { id: 1, screen: 'explore', screen_placement: 'top' },
      banner: [
        banner(1, 'How do you like your weather?', 'Find schools by the season you love', {
          background_image: pictureFile(picture('🍂', '#C2410C', '#FDE68A')),
          background: 'image',
          tags: 'New;2 min',
          link: '/schools/collections',
        }),
        banner(2, 'Scholarships that fit you', 'Grouped, so that you don’t have to dig', {
          background: 'primary',
          tags: 'Money',
          link: '/explore/scholarships',
        }),
        banner(3, 'Seniors: three things for this week', 'Small steps, big relief', {
          background: 'secondary',
          link: '/my-tasks',
          segments: segments({ logic: 'AND', years: [enrollmentYear(today)] }),
        }),
      ],
    }),
    entry(4, 'banners-explore-middle', {
      placement: { id: 4, screen: 'explore', screen_placement: 'middle' },
      banner: [
        banner(6, 'Snow days guaranteed', 'Schools where winter is a real season', {
          background: 'secondary',
          tags: 'Collection',
          link: '/collection/collection-1',
        }),
      ],
    }),
    entry(5, 'banners-explore-bottom', {
      placement: { id: 5, screen: 'explore', screen_placement: 'bottom' },
      banner: [
        banner(7, 'Questions about aid?', 'Write to us, a person answers', {
          background: 'primary',
          link: 'mailto:support@novari.test',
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

/**
 * The defaults come first and `fields` last, so whatever a caller passes wins: the first banner
 * replaces `none` with a picture, the third replaces the null `segments`. There is no default for
 * `background`, so each caller has to name one.
 */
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

/**
 * The id, the document id and `order` all come from the position in the list, so inserting a
 * bulletin in the middle renumbers those after it. Backgrounds alternate from the same index: the
 * first, third and fifth are 'bubble', the second and fourth 'plain'. The fourth has neither `cta`
 * nor `emoji`, and therefore gets `none` for both relations instead of lacking the fields. A
 * bulletin without cohorts gets an empty list.
 */
export const buildBulletins = (today: Date) =>
  [
    {
      title: 'Why did you like that school?',
      subtitle: 'Write it down in its notes while you still remember',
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
    {
      title: 'Early birds hear sooner',
      subtitle: 'Some colleges have a second, earlier deadline. Look for it on their pages',
      color: 'yellow',
      text: 'black',
      cohorts: [
        cohort(2, 'New York', { logic: 'AND', states: ['NY'] }),
        cohort(3, 'Next class', { logic: 'OR', years: [enrollmentYear(today)] }),
      ],
    },
    {
      title: 'Studying in California?',
      subtitle: 'What changes when you come from another state',
      color: 'blue',
      text: 'purple',
      cta: ['Find schools', '/collection/collection-3'],
      emoji: '🌴',
      mediaTitle: null,
      cohorts: [cohort(4, 'Not from California', { logic: 'NOT_ANY', states: ['CA'] })],
    },
  ].map((bulletin, index) =>
    entry(index + 1, `bulletin-${index + 1}`, {
      order: index + 1,
      title: bulletin.title,
      subtitle: bulletin.subtitle,
      background_type: index % 2 ? 'plain' : 'bubble',
      background_color: bulletin.color,
      text_color: bulletin.text,
      cta: bulletin.cta ? { id: index + 1, display_text: bulletin.cta[0], url: bulletin.cta[1] } : none,
      media: bulletin.emoji
        ? { id: index + 1, title: bulletin.mediaTitle, image: pictureFile(icon(bulletin.emoji)) }
        : none,
      cohorts: bulletin.cohorts ?? [],
    }),
  );
