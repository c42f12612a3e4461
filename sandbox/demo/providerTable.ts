/**
 * Keeps a fixed list of training providers and, apart from it, the values that providers of one
 * kind have in common. The two tables meet through `kind`: `buildProvider` in `providers.ts` takes
 * an entry, looks its kind up in `providerKinds` and joins both into one payload. Text, place,
 * colors and tuition therefore belong to a single provider, while terms, housing and payment
 * change for a whole kind at once. The order of the list matters too, because numeric ids are
 * counted from the position of an entry.
 */
type ProviderKind = 'gap' | 'trade' | 'coding' | 'service';

/**
 * One row of the table, in a short form that `buildProvider` expands. Links, pictures, coordinates
 * and numeric ids are left out here because they are derived from these fields, so a new provider
 * needs nothing beyond them.
 */
export type ProviderEntry = {
  /**
   * Becomes `provider_id` and is also what the provider's `Random` is created from. It must be
   * unique. The numeric `id` of the payload does not come from here but from the position in the
   * list.
   */
  id: string;
  name: string;
  /**
   * Handed to `website`, whose result is the base of every link of the provider, so changing this
   * text can move all of them together. It is also shown as a subtitle in the media gallery.
   */
  short: string;
  /**
   * Selects the row of `providerKinds`. The value 'trade' has one more effect: its programs count
   * as paid even when tuition is 0.
   */
  kind: ProviderKind;
  /**
   * A pair means a real town, a plain string means there is none. `['Umberfield', 'OH']` gives the
   * type 'In person' with a street address and coordinates; 'Online' is used as the type itself
   * and leaves the address undefined. The state should be a key of `stateCenters`, or the
   * coordinates fall back to 0, 0.
   */
  place: [city: string, state: string] | 'Online' | 'Several countries';
  /**
   * Drawn into the logo, the cover and the picture of each program, so one change here shows in
   * all three.
   */
  emoji: string;
  /**
   * Order counts: the first is the primary brand color, the second the secondary one. Program
   * pictures alternate between them, so with three programs the third has the first color again.
   */
  colors: [string, string];
  description: string;
  alumni: string;
  /**
   * Tuition 0 reads differently by kind: for a 'trade' it is a paid program with tuition 0, for a
   * 'service' it is not paid. Ids leave room for ten programs per provider; an eleventh would get
   * the same id as the first program of the next provider.
   */
  programs: [name: string, description: string, tuition: number][];
};

// Made up, like every school.
export const providerTable: ProviderEntry[] = [
  {
    id: 'wayfinder-year',
    name: 'Wayfinder Gap Year',
    short: 'Wayfinder',
    kind: 'gap',
    place: 'Several countries',
    emoji: '🧭',
    colors: ['#0F766E', '#FDE68A'],
    description:
      'Nine months, three countries and one small group. You work with local hosts, learn a language and write home once a week.',
    alumni: 'Most students start college the year after, and say they finally knew what to study.',
    programs: [
      ['Three Coasts', 'Ocean conservation with fishing towns on three coasts.', 14800],
      ['Mountain Term', 'Trail building, first aid and a lot of stars.', 7200],
    ],
  },
  {
    id: 'brightwrench-trades',
    name: 'Brightwrench Trades Academy',
    short: 'Brightwrench',
    kind: 'trade',
    place: ['Umberfield', 'OH'],
    emoji: '🔧',
    colors: ['#1E3A8A', '#F97316'],
    description: 'Learn a trade from people who still love theirs. You earn a wage from the first day.',
    alumni: 'Nine out of ten apprentices stay with the company that trained them.',
    programs: [
      ['Electrician Apprenticeship', 'From your first outlet to a whole house.', 0],
      ['Welding and Fabrication', 'Steel, sparks and a certificate that travels.', 0],
      ['Heating and Cooling', 'Keep hospitals warm and server rooms cold.', 900],
    ],
  },
  {
    id: 'loopcamp',
    name: 'Loopcamp School of Code',
    short: 'Loopcamp',
    kind: 'coding',
    place: 'Online',
    emoji: '💻',
    colors: ['#4C1D95', '#A78BFA'],
    description: 'A friendly way into software. Build one real app a month, together with a mentor.',
    alumni: 'Graduates work in hospitals, game studios and city halls.',
    programs: [
      ['Web Apps from Zero', 'No experience needed. Bring curiosity and snacks.', 4900],
      ['Data for Good', 'Answer real questions for food banks and libraries.', 5200],
    ],
  },
  {
    id: 'greenhands-corps',
    name: 'Greenhands Service Corps',
    short: 'Greenhands',
    kind: 'service',
    place: ['Kestrel Valley', 'OR'],
    emoji: '🌱',
    colors: ['#166534', '#BBF7D0'],
    description:
      'Ten months of restoring forests and parks. Housing and meals are covered, and you earn an education award.',
    alumni: 'Alumni become rangers, teachers and, quite often, best friends.',
    programs: [
      ['Forest Crew', 'Plant, prune and protect a thousand acres.', 0],
      ['City Gardens', 'Turn empty lots into places where neighbors meet.', 0],
    ],
  },
  {
    id: 'lanternlight-film',
    name: 'Lanternlight Film Lab',
    short: 'Lanternlight',
    kind: 'gap',
    place: ['Mistral Bay', 'CA'],
    emoji: '🎬',
    colors: ['#111827', '#F59E0B'],
    description: 'One semester, one short film. You write it, shoot it and show it on a very big screen.',
    alumni: 'Last year two student films traveled to festivals.',
    programs: [['First Film Semester', 'Writing, camera, sound and a premiere.', 6800]],
  },
  {
    id: 'steadycare-health',
    name: 'Steadycare Health Careers',
    short: 'Steadycare',
    kind: 'trade',
    place: ['Yarrowdale', 'TN'],
    emoji: '🩺',
    colors: ['#BE123C', '#FFE4E6'],
    description: 'Start helping people within a few months. Classes in the morning, a real clinic in the afternoon.',
    alumni: 'Half of our graduates later continue to a nursing degree, with credits in hand.',
    programs: [
      ['Nursing Assistant', 'Twelve weeks to your first shift.', 1100],
      ['Medical Laboratory Helper', 'Small samples, big answers.', 1600],
    ],
  },
  {
    id: 'open-harbor-service',
    name: 'Open Harbor Service Year',
    short: 'Open Harbor',
    kind: 'service',
    place: ['Pebblestrand', 'NJ'],
    emoji: '⚓',
    colors: ['#0C4A6E', '#BAE6FD'],
    description: 'Tutor younger students, run after-school clubs and find out whether teaching is for you.',
    alumni: 'Four in ten go on to study education.',
    programs: [['After-School Mentor', 'Homework help, dodgeball and big plans.', 0]],
  },
  {
    id: 'skyframe-drones',
    name: 'Skyframe Drone Academy',
    short: 'Skyframe',
    kind: 'coding',
    place: ['Copperwell', 'AZ'],
    emoji: '🚁',
    colors: ['#0369A1', '#FDBA74'],
    description: 'Learn to fly, repair and program the machines that map farms and find lost hikers.',
    alumni: 'Graduates fly for farms, film crews and rescue teams.',
    programs: [
      ['Pilot Certificate', 'Six weeks to your license.', 2400],
      ['Mapping from Above', 'Turn pictures into maps that matter.', 3100],
    ],
  },
  {
    id: 'hearthstone-kitchen',
    name: 'Hearthstone Culinary Apprenticeship',
    short: 'Hearthstone',
    kind: 'trade',
    place: ['Ravenmoor', 'LA'],
    emoji: '🍳',
    colors: ['#9A3412', '#FED7AA'],
    description: 'Cook next to great chefs in neighborhood restaurants, and get paid for it.',
    alumni: 'Three alumni have opened places of their own. The gumbo is excellent.',
    programs: [['Line Cook to Chef', 'Eighteen months, four kitchens.', 0]],
  },
  {
    id: 'trailhead-semester',
    name: 'Trailhead Outdoor Semester',
    short: 'Trailhead',
    kind: 'gap',
    place: ['Cloudbarrow', 'MT'],
    emoji: '🏔️',
    colors: ['#1E40AF', '#D9F99D'],
    description: 'Eighty days outside. Students hike, paddle and learn to lead without raising their voice.',
    alumni: 'Colleges give up to twelve credits for the semester.',
    programs: [['Eighty Days', 'Backpacking, rivers and leadership.', 9900]],
  },
  {
    id: 'pixel-orchard',
    name: 'Pixel Orchard Game Studio School',
    short: 'Pixel Orchard',
    kind: 'coding',
    place: 'Online',
    emoji: '🎮',
    colors: ['#7E22CE', '#F0ABFC'],
    description: 'Make games in small teams, with artists and coders around one table (or one call).',
    alumni: 'Every graduate leaves with three finished games.',
    programs: [
      ['Game Design Basics', 'Rules first, pixels second.', 3900],
      ['Studio Year', 'One team, one game, one launch day.', 8200],
    ],
  },
  {
    id: 'sunwire-energy',
    name: 'Sunwire Clean Energy Training',
    short: 'Sunwire',
    kind: 'trade',
    place: ['Indigo Mesa', 'NM'],
    emoji: '☀️',
    colors: ['#B45309', '#FEF08A'],
    description: 'Put solar panels on roofs and batteries into basements. Paid training in a field that keeps growing.',
    alumni: 'Most graduates have two job offers before the last exam.',
    programs: [
      ['Solar Installer', 'Rooftop safety, wiring and a great view.', 0],
      ['Wind Technician', 'For people who like ladders.', 1800],
    ],
  },
];

/**
 * Needs a key for each `ProviderKind`, since `buildProvider` looks kinds up without a fallback.
 * `duration` is a choice of which each program gets one, and two are asked for from `focus`, so
 * keep at least two there. The other lists are passed on whole and by reference: programs of every
 * provider of a kind share the same arrays, and changing one in place would change them all.
 */
export const providerKinds = {
  gap: {
    type: 'Gap year',
    terms: ['Fall', 'Spring'],
    duration: ['1 semester', '9 months'],
    focus: ['Travel', 'Leadership', 'Language learning'],
    housing: ['Host families', 'Shared cabins'],
    finance: ['Need-based scholarships'],
    payment: ['Monthly payments', 'Fundraising help'],
  },
  trade: {
    type: 'Apprenticeship',
    terms: ['Rolling start'],
    duration: ['12 weeks', '18 months', '2 years'],
    focus: ['Hands-on learning', 'Industry certificate'],
    housing: ['Live at home'],
    finance: ['Paid training'],
    payment: ['Tools included'],
  },
  coding: {
    type: 'Career accelerator',
    terms: ['Winter', 'Summer'],
    duration: ['12 weeks', '6 months'],
    focus: ['Technology', 'Portfolio projects'],
    housing: ['No housing needed'],
    finance: ['Scholarships'],
    payment: ['Pay after you are hired', 'Monthly payments'],
  },
  service: {
    type: 'Service year',
    terms: ['Fall'],
    duration: ['10 months'],
    focus: ['Community service', 'Teamwork'],
    housing: ['Housing included'],
    finance: ['Education award', 'Living allowance'],
    payment: ['Free to join'],
  },
};
