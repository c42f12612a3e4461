/*
 * Holds one list of marketing cards, made once for a single school, and answers for a student with
 * that list as she has left it. Her changes lie apart from the cards, in memory only, under
 * student and card together. Reading lays them over the cards, so the cards themselves stay as
 * they were built.
 */
import { picture, website } from '../demo/media.ts';
import type { School } from '../demo/schools.ts';

/** What colleges send through the marketing service, as it delivers them. */
const buildCards = (school: School) => [
  {
    id: 'card-open-day',
    type: 'Captioned',
    title: 'Walk the campus from your sofa',
    cardDescription: 'Students take you along for an hour: dorms, labs and the best table in the library.',
    image: picture('🏫', '#7A5AF8', '#F79009'),
    imageAspectRatio: 1.5,
    url: `novari://school/${school.inunId}`,
    domain: 'See when',
    extras: { school: `novari://school/${school.inunId}`, deeplink: 'novari://explore/swipes' },
    viewed: false,
  },
  {
    id: 'card-scholarship',
    type: 'Classic',
    title: '$1,000 for your first essay draft',
    cardDescription:
      'Write 300 words about something that you changed your mind about. Ends on the last day of the month.',
    image: picture('🎓', '#12B76A', '#7A5AF8'),
    imageAspectRatio: 1,
    url: 'novari://explore/scholarships',
    domain: 'Read more',
    extras: { type: 'scholarship' },
    viewed: false,
  },
  {
    id: 'card-fair',
    type: 'Classic',
    title: 'Forty colleges, one evening',
    cardDescription: 'Ask everything you like, and keep your camera off if you want to.',
    url: website('Forty Colleges Fair'),
    extras: { deeplink: 'novari://schools/collections' },
    viewed: false,
  },
  {
    id: 'card-gap-year',
    type: 'ImageOnly',
    image: picture('🌍', '#2E90FA', '#12B76A'),
    imageAspectRatio: 1.5,
    url: 'novari://schools',
    extras: { deeplink: 'novari://schools' },
    viewed: true,
  },
  // of a kind that came after this version of the app
  { id: 'card-poll', type: 'Poll', title: 'Dorm or flat?', extras: {}, viewed: true },
];

type Change = { student: string; id: string; viewed?: boolean; dismissed?: boolean };

/** The service knows what each student has seen and put away. */
export class ContentCards {
  private readonly cards: ReturnType<typeof buildCards>;
  private readonly changes = new Map<string, Change>();

  constructor(school: School) {
    this.cards = buildCards(school);
  }

  note(change: Change): void {
    // read() has to build the very same key, or it finds nothing of what was noted here.
    const key = `${change.student} ${change.id}`;
    // A later change replaces just the fields it carries: dismissing a card after viewing it keeps
    // the noted viewed.
    this.changes.set(key, { ...this.changes.get(key), ...change });
  }

  read(student: string | null) {
    return this.cards.flatMap((card) => {
      // The card's own viewed counts only where none was noted, so a noted false also beats the
      // true of card-gap-year.
      const { dismissed, viewed = card.viewed } = this.changes.get(`${student} ${card.id}`) ?? {};
      return dismissed ? [] : [{ ...card, viewed }];
    });
  }
}
