/*
 * Builds scholarships, the collections that group schools, programs and scholarships, the referral
 * partners and the resource library. Scholarships have to be built first, because collections take
 * them as input and find theirs by group name or by id. Most ids and document names come from
 * positions in the tables, so the order of a table is part of the data. Amounts, states and
 * deadlines are drawn from a seeded generator, so only the calendar dates change with the day.
 */
import { icon, mediaAddress, picture, pictureFile, website } from '../media.ts';
import type { ProviderPayload } from '../providers.ts';
import { Random } from '../Random.ts';
import type { School } from '../schools.ts';
import { entry, none } from './entries.ts';

/**
 * Handed out in turn: the sixth scholarship has the first sponsor again.
 */
const sponsors = [
  'Lantern Foundation',
  'Maple & Main Credit Union',
  'The Otter Trust',
  'Neighbors Together',
  'Brightside Fund',
];

/**
 * A state's position, counted from 1, is the id of its entry, so CA is 1 and WA is 8. A new state
 * belongs at the end, though even there it changes what is drawn.
 */
const states = ['CA', 'FL', 'GA', 'MI', 'NY', 'OH', 'TX', 'WA'];

/**
 * The group name links two builders: scholarships carry it, and the collection of the same name
 * finds them by it. It has to be unique here and must not appear among moreThemes either.
 */
const scholarshipGroups: [group: string, emoji: string, featured: boolean, names: [name: string, about: string][]][] = [
  [
    'Arts and Music',
    '🎭',
    false,
    [
      ['The Paper Lantern Award', 'For students who draw, sing, film or dance. Send one work you are proud of.'],
      ['Backstage Grant', 'For those who build sets, run lights and never get the applause.'],
    ],
  ],
  [
    'Climate and Nature',
    '🌱',
    true,
    [
      ['Green Thumb Scholarship', 'For students who planted, cleaned or protected something in their town.'],
      ['River Keepers Award', 'Tell us about the water closest to your home.'],
      ['Small Footprint Grant', 'A clever idea that saves energy at your school.'],
    ],
  ],
  [
    'Community Helpers',
    '🤝',
    false,
    [
      ['Good Neighbor Scholarship', 'Fifty hours of volunteering, and one story about it.'],
      ['Kitchen Table Award', 'For students who care for brothers, sisters or grandparents.'],
    ],
  ],
  [
    'Easy to Apply',
    '⚡',
    true,
    [
      ['Five Minute Scholarship', 'Your name, your school and one sentence. That’s it.'],
      ['No Essay Award', 'Really, no essay.'],
      ['The Sock Drawer Grant', 'Send a photo of your most unusual pair of socks.'],
    ],
  ],
  [
    'First in the Family',
    '🎓',
    true,
    [
      ['Trailblazer Scholarship', 'For the first person in a family to go to college.'],
      ['New Chapter Award', 'Renewable for four years, with a mentor.'],
    ],
  ],
  [
    'Skilled Trades',
    '🔧',
    false,
    [
      ['Hands On Scholarship', 'For future electricians, welders, bakers and carpenters.'],
      ['Toolbox Grant', 'Pays for the tools of your first year.'],
    ],
  ],
  [
    'Women in Technology',
    '💻',
    false,
    [
      ['Ada’s Desk Scholarship', 'For young women who code, or would like to start.'],
      ['Launchpad Award', 'Show a project, finished or not.'],
    ],
  ],
];

export function buildScholarships(today: Date) {
  // A new generator for each call, so that a second call draws the same values as the first.
  const random = new Random('scholarships');
  // Two steps, because the position inside a group starts again at 0 with each group, while ids,
  // sponsors and missing deadlines need one that runs through all 16 scholarships. Positions 6 and
  // 13 get no deadline: these are the Kitchen Table Award and the Toolbox Grant.
  return scholarshipGroups
    .flatMap(([group, , , names]) =>
      names.map(([name, about]) => {
        // The draws below depend on their order. One more draw, or two swapped, changes every
        // value that comes after it, in later scholarships too.
        const least = random.pick([500, 1000, 1500, 2500, 5000]);
        // About three in ten are limited to two different states. An empty list means national,
        // which is_national is derived from.
        const chosen = random.chance(0.3) ? random.some(states, 2) : [];
        // The upper amount is either twice the lower one, such as 3000 for 1500, or null when
        // there is just one amount. With at least 10 days to go, a deadline never lies in the past
        // on the day it is built.
        return {
          group,
          name,
          about,
          least,
          most: random.chance(0.4) ? least * 2 : null,
          chosen,
          days: random.between(10, 150),
        };
      }),
    )
    .map(({ group, name, about, least, most, chosen, days }, index) => ({
      group,
      ...entry(index + 1, `scholarship-${index + 1}`, {
        name,
        organization_sponsor: sponsors[index % sponsors.length],
        amount_min: least,
        amount_max: most,
        deadline: index % 7 === 6 ? null : new Date(today.getTime() + days * 86_400_000).toISOString().slice(0, 10),
        is_national: chosen.length === 0,
        states: chosen.map((code) => entry(states.indexOf(code) + 1, `state-${code}`, { state_code: code })),
        eligibility_description: about,
        link: website(name),
      }),
    }));
}

/** The same scholarships by other themes, so many that the list has a second page. The last one lacks an icon. */
const moreThemes: [group: string, emoji: string][] = [
  ['Animals and Vets', '🐾'],
  ['Athletes', '🏃'],
  ['Bakers and Cooks', '🧁'],
  ['Builders', '🏗️'],
  ['Caregivers', '🫶'],
  ['Chess and Puzzles', '♟️'],
  ['Debate', '🎙️'],
  ['Designers', '🎨'],
  ['Engineers', '⚙️'],
  ['Farm Families', '🚜'],
  ['Future Teachers', '🍎'],
  ['Health Care', '🩺'],
  ['Immigrant Students', '🌍'],
  ['Journalists', '📰'],
  ['Left-Handed Students', '✋'],
  ['Marching Band', '🥁'],
  ['Military Families', '🎖️'],
  ['Night Owls', '🦉'],
  ['Ocean Lovers', '🌊'],
  ['Photographers', '📷'],
  ['Rural Towns', '🌾'],
  ['Space Fans', '🚀'],
  ['Tall People', '🦒'],
  ['Writers', '✍️'],
  ['Yearbook Editors', ''],
];

/** Sets of schools, of programs and of scholarships. */
export function buildCollections(
  schools: School[],
  providers: ProviderPayload[],
  scholarships: ReturnType<typeof buildScholarships>,
) {
  // Takes the first eight matches in the order of the schools. Nothing is used up, so a school in
  // California is a candidate for the beach collection and for the Californian one.
  const pick = (test: (school: School) => boolean) => schools.filter(test).slice(0, 8);
  const colleges: [string, string, School[]][] = [
    ['Snow days guaranteed', '❄️', pick(({ entry }) => ['ME', 'VT', 'NH', 'MN', 'ND', 'MT'].includes(entry.state))],
    ['Beach after class', '🏖️', pick(({ entry }) => ['CA', 'FL', 'HI', 'SC', 'NJ'].includes(entry.state))],
    ['California, here you come', '🌴', pick(({ entry }) => entry.state === 'CA')],
    ['Small and friendly', '🫶', pick(({ entry }) => entry.students < 2000)],
    ['Kind to your wallet', '💰', pick(({ payload }) => Number(payload.NET_PRICE) < 14000)],
  ];
  // Unlike the colleges, these are not cut to eight. The types are compared letter for letter, so
  // a renamed institution_type would leave a collection empty.
  const programs: [string, string, ProviderPayload[]][] = [
    ['Take a year to look around', '🧭', providers.filter((provider) => provider.institution_type === 'Gap year')],
    ['Earn while you learn', '🔧', providers.filter((provider) => provider.institution_type === 'Apprenticeship')],
  ];

  // The order fixes the ids: colleges take positions 0 to 4, programs 5 and 6, scholarship groups
  // 7 to 13 and the further themes 14 to 38. The themes also choose their scholarships by
  // position.
  const drafts = [
    ...colleges.map(([name, emoji, members]) => ({ name, emoji, category: 'Colleges', members, featured: false })),
    ...programs.map(([name, emoji, offered]) => ({ name, emoji, category: 'Gap Years', offered, featured: false })),
    ...scholarshipGroups.map(([name, emoji, featured]) => ({ name, emoji, category: 'Scholarships', featured })),
    ...moreThemes.map(([name, emoji]) => ({ name, emoji, category: 'Scholarships', featured: false })),
  ] as {
    name: string;
    emoji: string;
    category: string;
    featured: boolean;
    /**
     * Only colleges have members and only programs have offered; the empty defaults below turn the
     * missing ones into empty lists.
     */
    members?: School[];
    offered?: ProviderPayload[];
  }[];

  return drafts.map(({ name, emoji, category, featured, members = [], offered = [] }, index) =>
    entry(index + 1, `collection-${index + 1}`, {
      name,
      category,
      featured,
      icon: emoji ? pictureFile(icon(emoji)) : none,
      schools: members.map(({ inunId }, number) => ({ id: number + 1, inun_id: inunId })),
      providers: offered.map(({ provider_id }, number) => ({ id: number + 1, provider_id })),
      scholarships: scholarships
        .filter(({ group, id }) => {
          // Without this, a college or program collection would still be compared by name with the
          // scholarship groups.
          if (category !== 'Scholarships') return false;
          // A group takes its own scholarships, a theme every fifth one. "Athletes" is at position
          // 15, with remainder 0, and gets the ids 5, 10 and 15; "Animals and Vets" at 14 gets 4,
          // 9 and 14.
          return group === name || (moreThemes.some(([theme]) => theme === name) && id % 5 === index % 5);
        })
        .map((scholarship, number) => ({ id: number + 1, scholarship })),
    }),
  );
}

/**
 * Each partner picks its schools by position: the first takes 1, 5, 9 and so on, the second 1 and
 * 2, the third 3 and 4. Ids in the lists start at 1, 100 and 200, so they stay apart while the
 * first partner has fewer than 100 schools. {School Name} is left in the texts as it stands;
 * nothing here fills it in.
 */
export const buildReferralPartners = (schools: School[]) => [
  entry(1, 'partner-campus-buddies', {
    partner_id: 'campus-buddies',
    name: 'Campus Buddies',
    media: pictureFile(icon('🙌')),
    background_color: '#503EF1',
    screen_title: 'Talk to a student at {School Name}',
    screen_subtitle: 'Ask everything you wouldn’t ask on a tour',
    bullets:
      '- **Free** and about 15 minutes long\n- With a student who was new not long ago\n- No question is too small',
    cta_text: 'Find a buddy',
    button_title: 'Talk to a student',
    button_subtitle: 'Somebody at {School Name} has time for you',
    list_of_schools: schools
      .filter((_, index) => index % 4 === 1)
      .map(({ inunId }, index) => ({
        id: index + 1,
        inun_id: inunId,
        cta_link: `${website('Campus Buddies')}/schools/${inunId}`,
      })),
  }),
  // has a school in common with the first one
  entry(2, 'partner-move-in-crew', {
    partner_id: 'move-in-crew',
    name: 'Move-in Crew',
    media: pictureFile(icon('📦')),
    background_color: '#0F766E',
    screen_title: 'Move to {School Name} with a crew',
    screen_subtitle: 'Boxes are lighter with friends',
    bullets: '- **Free** on move-in day\n- Four strong people and a van\n- They know where the elevator is',
    cta_text: 'Book your crew',
    button_title: 'Get help on move-in day',
    button_subtitle: 'Your crew at {School Name} is ready',
    list_of_schools: schools.slice(1, 3).map(({ inunId }, index) => ({
      id: 100 + index,
      inun_id: inunId,
      cta_link: `${website('Move-in Crew')}/schools/${inunId}`,
    })),
  }),
  // no picture, no color, and nothing yet to open for its second school
  entry(3, 'partner-quiet-hours', {
    partner_id: 'quiet-hours',
    name: 'Quiet Hours',
    media: null,
    background_color: null,
    screen_title: 'Study with others from {School Name}',
    screen_subtitle: 'Cameras on, microphones off',
    bullets: '- Every evening at seven\n- Nobody asks how far you are',
    cta_text: 'Join {School Name} tonight',
    button_title: 'Study together',
    button_subtitle: 'Quiet company for {School Name}',
    list_of_schools: schools.slice(3, 5).map(({ inunId }, index) => ({
      id: 200 + index,
      inun_id: inunId,
      cta_link: index === 0 ? `${website('Quiet Hours')}/schools/${inunId}` : null,
    })),
  }),
];

/**
 * An empty emoji marks a resource that has no file yet.
 */
const resources: [title: string, tag: string, emoji: string, about: string][] = [
  ['Essay starter kit', 'Essays', '✍️', 'Twelve first sentences that aren’t “Ever since I was little”.'],
  [
    'Activity list template',
    'Applications',
    '📋',
    'Babysitting, farm work and gaming clubs count. Here is how to write them down.',
  ],
  ['Email to a teacher', 'Letters', '✉️', 'Ask for a recommendation letter without feeling weird.'],
  ['Aid letter decoder', 'Money', '🔎', 'What is a gift, what is a loan, and what is left to pay.'],
  ['Campus visit questions', 'Visits', '🗺️', 'Twenty questions. Your guide will remember you.'],
  ['Interview warm-up', 'Interviews', '🎤', 'Practice with a friend, a mirror or a dog.'],
  ['Gap year planner', 'Gap years', '', 'Coming soon: twelve months on one page.'],
];

export const buildResources = () =>
  resources.map(([title, tag, emoji, description], index) => {
    // the editors are still at work on one: it has neither picture nor file
    const file = emoji ? pictureFile(picture(emoji, '#312E81', '#987DFF')) : null;
    // The document's record copies that of the picture and replaces only the url, which is
    // numbered by position: the first resource opens documents/1.html. Without a file, thumbnail
    // and resource are both null.
    return entry(index + 1, `resource-${index + 1}`, {
      title,
      tag,
      description,
      platform: 'Novari',
      thumbnail: file,
      resource: file && { ...file, url: `${mediaAddress}/documents/${index + 1}.html` },
    });
  });
