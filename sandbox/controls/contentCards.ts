import { picture } from '../demo/media.ts';

/** What colleges send through the marketing service, as it delivers them. */
export const contentCards = [
  {
    id: 'card-open-day',
    type: 'Captioned',
    title: 'Walk the campus from your sofa',
    cardDescription: 'Students take you along for an hour: dorms, labs and the best table in the library.',
    image: picture('🏫', '#7A5AF8', '#F79009'),
    imageAspectRatio: 1.5,
    url: 'novari://explore/swipes',
    domain: 'See when',
    extras: { deeplink: 'novari://explore/swipes' },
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
    id: 'card-gap-year',
    type: 'ImageOnly',
    image: picture('🌍', '#2E90FA', '#12B76A'),
    imageAspectRatio: 1.5,
    url: 'novari://schools',
    extras: { deeplink: 'novari://schools' },
    viewed: true,
  },
];
