/**
 * Lays down, as plain data, the ladder of levels a student climbs and the tasks that make up each
 * level. A task names one counter from this union and the total it must reach; nothing here counts
 * or compares, so whoever reads the table has to bring the current totals. The same counter comes
 * back at later levels with another target: prompts_swiped asks for 5 at level 0, 15 at level 2
 * and 100 at level 11. Because rules are keyed by this union, a misspelled counter doesn't
 * compile, and a new kind of task needs its counter added here first.
 */
export type ProgressCounter =
  | 'prompts_swiped'
  | 'recs_reactioned'
  | 'lessons_opened'
  | 'interests_viewed'
  | 'account_settings_viewed'
  | 'saved_school_viewed'
  | 'quiz_taken'
  | 'referral_seen'
  | 'highlights_clicked'
  | 'list_customized'
  | 'deadline_set'
  | 'schools_saved';

/**
 * One step within a level. The target in its rule is a total and not an addition: a student who
 * has met level 0 with 5 swipes needs ten more for the 15 of level 2, and "Take another ZadEzud"
 * at level 4 asks for quiz_taken 2 after the 1 of level 2. The type would also let through a rule
 * that is empty or has several counters, so keeping to exactly one, as each task in the table
 * does, is up to whoever edits it.
 */
type ProgressTask = {
  /**
   * Starts again at 1 in each level, so it points to a task only together with the level: number 1
   * is "Swipe on 15 prompts" at level 2 and "Swipe on 25 prompts" at level 3. It isn't the
   * position in the array either, as level 4 holds the numbers 1 and 3; look a task up by this
   * field and not by its index.
   */
  number: number;
  /**
   * Written out by hand and not built from the rule, so a target that is also named here has to be
   * changed in both places: "React to 3 school recs" goes with recs_reactioned 3, and "Save 8
   * schools" with schools_saved 8. Where the text names a particular quiz, the rule still holds no
   * more than a number for quiz_taken, and doesn't say which quiz is meant.
   */
  text: string;
  /**
   * Not unique, so it can't serve as a key: each swipe task from level 2 to level 10 carries the
   * same sentence, and both tasks for 3 and 5 school recs share another.
   */
  subtext: string;
  /** Where in the app the task is done. */
  redirect: string;
  /** One counter, and what it must reach. */
  rule: Partial<Record<ProgressCounter, number>>;
};

/**
 * One rung of the ladder. In the table the levels run from 0 to 11 without a gap and in order, so
 * a level is also its index in the array; a rung put in between means renumbering those after it,
 * along with the "Level N" titles, which are typed by hand. The name differs from level to level,
 * but the title doesn't: levels 0 and 1 are both "Getting Started". A level has one to three
 * tasks, with a single one at level 8, so don't count on a fixed number.
 */
type ProgressRule = { level: number; name: string; title: string; sublevels: ProgressTask[] };

/** The student's way from pup to retriever. */
export const GlobalProgressRules: ProgressRule[] = [
  {
    level: 0,
    name: 'Baby Pup',
    title: 'Getting Started',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 5 prompts',
        subtext: 'Learn about college and help us personalize your matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 5 },
      },
      {
        number: 2,
        text: 'React to 1 school rec',
        subtext: "Save it to your list - or remove it if it's meh",
        redirect: 'recs',
        rule: { recs_reactioned: 1 },
      },
      {
        number: 3,
        text: 'Open a lesson',
        subtext: 'Hit the arrow on a prompt to read more about it',
        redirect: 'swipes',
        rule: { lessons_opened: 1 },
      },
    ],
  },
  {
    level: 1,
    name: 'Pup in Training School',
    title: 'Getting Started',
    sublevels: [
      {
        number: 1,
        text: 'View Saved Interests',
        subtext: 'If you change your mind, you can change responses to swipes here',
        redirect: 'myInterests',
        rule: { interests_viewed: 1 },
      },
      {
        number: 2,
        text: 'View Account Settings',
        subtext: 'Clicking the dog icon takes you to account sharing + account info',
        redirect: 'settings',
        rule: { account_settings_viewed: 1 },
      },
      {
        number: 3,
        text: 'View a saved school',
        subtext: 'Fall in love with all the little details',
        redirect: 'myList',
        rule: { saved_school_viewed: 1 },
      },
    ],
  },
  {
    level: 2,
    name: 'Trained Pup',
    title: 'Level 2',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 15 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 15 },
      },
      {
        number: 2,
        text: 'Take a ZadEzud',
        subtext: 'Learning about colleges is allowed to be fun',
        redirect: 'quizzes',
        rule: { quiz_taken: 1 },
      },
    ],
  },
  {
    level: 3,
    name: 'Advanced Pup',
    title: 'Level 3',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 25 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 25 },
      },
      {
        number: 2,
        text: 'Refer a friend',
        subtext: "Spread the love and win prizes while you're at it",
        redirect: 'referral',
        rule: { referral_seen: 1 },
      },
      {
        number: 3,
        text: 'React to 3 school recs',
        subtext: 'To save or dismiss, that is the question',
        redirect: 'recs',
        rule: { recs_reactioned: 3 },
      },
    ],
  },
  {
    level: 4,
    name: 'Super Pup',
    title: 'Level 4',
    sublevels: [
      {
        number: 1,
        text: 'Take another ZadEzud',
        subtext: 'What badge will you get this time?',
        redirect: 'quizzes',
        rule: { quiz_taken: 2 },
      },
      {
        number: 3,
        text: 'Click a highlight',
        subtext: "Highlights spotlight schools in Novari's curated partner network with content made for you",
        redirect: 'highlights',
        rule: { highlights_clicked: 1 },
      },
    ],
  },
  {
    level: 5,
    name: 'Shih Tzu',
    title: 'Level 5',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 35 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 35 },
      },
      {
        number: 2,
        text: 'Customize your list',
        subtext: "Add a note to a school on your list - there's so much more you can do from a school's profile",
        redirect: 'myList',
        rule: { list_customized: 1 },
      },
      {
        number: 3,
        text: 'Set an app deadline reminder',
        subtext: "Novari reminds you when you have key deadlines approaching - it's never too early to plan in advance",
        redirect: 'schoolDeadlines',
        rule: { deadline_set: 1 },
      },
    ],
  },
  {
    level: 6,
    name: 'Chihuahua',
    title: 'Level 6',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 45 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 45 },
      },
      {
        number: 2,
        text: 'Find your Saxon Aura',
        subtext: "Take Alfred University's featured quiz!",
        redirect: 'quizzes',
        rule: { quiz_taken: 3 },
      },
    ],
  },
  {
    level: 7,
    name: 'Poodle',
    title: 'Level 7',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 55 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 55 },
      },
      {
        number: 2,
        text: 'Featured Quiz: Making the most of college',
        subtext: "Take University of Lynchburg's featured quiz to learn how to maximize your college experience!",
        redirect: 'quizzes',
        rule: { quiz_taken: 4 },
      },
      {
        number: 3,
        text: 'React to 5 school recs',
        subtext: 'To save or dismiss, that is the question',
        redirect: 'recs',
        rule: { recs_reactioned: 5 },
      },
    ],
  },
  {
    level: 8,
    name: 'Corgi',
    title: 'Level 8',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 65 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 65 },
      },
    ],
  },
  {
    level: 9,
    name: 'Beagle',
    title: 'Level 9',
    sublevels: [
      {
        number: 1,
        text: 'Learn about the Laker Life',
        subtext: "Take Grand Valley State's featured quiz to learn about life on Lake Michigan",
        redirect: 'quizzes',
        rule: { quiz_taken: 5 },
      },
      {
        number: 2,
        text: 'Save 5 schools',
        subtext: 'Add schools to your list to prepare for apps szn',
        redirect: 'recs',
        rule: { schools_saved: 5 },
      },
      {
        number: 3,
        text: 'Turn on push notifications!',
        subtext: 'Stay up to date with your search :)',
        redirect: 'settings',
        rule: { account_settings_viewed: 2 },
      },
    ],
  },
  {
    level: 10,
    name: 'Dachsund',
    title: 'Level 10',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 75 prompts',
        subtext: 'Keep swiping to explore more and get better matches',
        redirect: 'swipes',
        rule: { prompts_swiped: 75 },
      },
      {
        number: 2,
        text: 'Featured Quiz: Mental Health',
        subtext: "Take Oakland University's quiz to learn how to keep your mental on the up and up in college",
        redirect: 'quizzes',
        rule: { quiz_taken: 6 },
      },
    ],
  },
  {
    level: 11,
    name: 'Retriever',
    title: 'Level 11',
    sublevels: [
      {
        number: 1,
        text: 'Swipe on 100 prompts',
        subtext: 'Hit the century! Then recs get REALLY good',
        redirect: 'swipes',
        rule: { prompts_swiped: 100 },
      },
      {
        number: 2,
        text: 'Learn about the Boilermaker Life',
        subtext: "There's so many types of Boilermakers... learn which one fits you!",
        redirect: 'quizzes',
        rule: { quiz_taken: 4 },
      },
      {
        number: 3,
        text: 'Save 8 schools',
        subtext: 'That list is looking soooo close to perfect...',
        redirect: 'recs',
        rule: { schools_saved: 8 },
      },
    ],
  },
];
