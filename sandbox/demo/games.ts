/*
 * Turns verified schools into rows of playable games, two for each school. A builder for each kind
 * of game returns its title, description and content, and one shared function wraps these into a
 * row with ids, branding and dates. The builders draw on common helpers for sponsor, links,
 * pictures and score bands, and the quiz and the day game also share the table of results. Nothing
 * here is random or reads the clock, so the same schools in the same order give the same choice of
 * games.
 */
import { icon, picture, pictureFile } from './media.ts';
import type { School } from './schools.ts';

/**
 * What a builder hands to gameRow. The type is more than a label: it becomes part of the row's id,
 * its source_type, and the key under which the content is stored.
 */
type Game = {
  type: 'zadezud' | 'game_fact_or_fiction' | 'game_crack_the_code' | 'game_ditl' | 'game_matching_mania';
  title: string;
  description: string;
  content: Record<string, unknown>;
};

/**
 * One fixed time for creating, updating and publishing, so that building the games again doesn't
 * change their dates.
 */
const written = '2026-09-01T09:00:00.000Z';

/** Every partner school has a quiz, and one more game of another kind. */
export function buildGames(schools: School[]) {
  // The order matters, since a school's place among the verified ones picks its second game.
  // Adding a builder or moving one gives many schools another game.
  const others = [factOrFiction, crackTheCode, dayInTheLife, matchingMania];
  return schools
    .filter((school) => school.payload.verified)
    .flatMap((school, index) => {
      // The index counts after the filter, so schools that aren't verified take no turn. With four
      // builders the first school gets factOrFiction, the fourth matchingMania, and the fifth (4 %
      // 4 = 0) factOrFiction again.
      const other = others[index % others.length] as (school: School) => Game;
      return [gameRow(school, quiz(school)), gameRow(school, other(school))];
    });
}

/**
 * Title and description are written twice, on the row itself and inside game_content, and both
 * come from the same Game, so they can't drift apart. The builder's content is spread last: a key
 * there that is also set here, such as title, would replace the shared value.
 */
function gameRow({ inunId, entry }: School, { type, title, description, content }: Game) {
  // Type and school make the id: game_ditl for school 12 becomes "game-ditl-12". It stays unique
  // as long as a school has no two games of the same type.
  const documentId = `${type.replaceAll('_', '-')}-${inunId}`;
  return {
    id: documentId,
    source_type: type,
    source_document_id: documentId,
    strapi_document_id: `${documentId}-entry`,
    title,
    subtitle: `By ${entry.short}`,
    display_description: description,
    start_game_cta_text: type === 'zadezud' ? 'Start Quiz' : 'Play',
    branding: {
      id: inunId,
      PRIMARY_HEX_CODE: entry.colors[0],
      SECONDARY_HEX_CODE: entry.colors[1],
      TERTIARY_HEX_COLOR: null,
      font_family: null,
      font_color: '#FFFFFF',
    },
    status: 'PUBLISHED',
    created_at: written,
    updated_at: written,
    entity_id: String(inunId),
    game_sequence_key: 0,
    background_settings: { id: inunId, background_option: 'moving gradient', image: null },
    game_content: {
      [type]: {
        title,
        subtitle: `By ${entry.short}`,
        documentId,
        createdAt: written,
        updatedAt: written,
        publishedAt: written,
        forSchool: entry.name,
        display_description: description,
        ...content,
      },
    },
  };
}

const image = (emoji: string, from = '#503EF1', to = '#987DFF') => pictureFile(picture(emoji, from, to));
/**
 * The id comes after the spread, so the school's own id wins over one that the picture may bring
 * along.
 */
const logo = (school: School) => ({ ...pictureFile(icon('🎓')), id: school.inunId });
/**
 * The full form of a school inside a game. Three of the builders use it twice, as the school and
 * again within the sponsor; the quiz and the word match write shorter sponsors of their own.
 */
const sponsor = (school: School) => ({
  id: school.inunId,
  inun_id: school.inunId,
  name: school.entry.name,
  url: String(school.payload.URL_ADDRESS),
  logo: logo(school),
});
/**
 * A list with a single link. Its id is the school's, so the same id comes back under each result
 * or band of a game and doesn't tell those links apart.
 */
const visit = ({ inunId, payload }: School) => [
  { id: inunId, url: String(payload.URL_ADDRESS), display_text: `Visit ${payload.NOVARI_NAME_SHORT}` },
];

// biome-ignore format: a row of the table stays on its line
const results = [
  { letter: 'A', label: 'The Explorer', emoji: '🧭', text: 'You say yes first and look at the map later. Every club will want you.' },
  { letter: 'B', label: 'The Maker', emoji: '🛠️', text: 'Give you a workshop and a problem, and nobody sees you until it is solved.' },
  { letter: 'C', label: 'The Host', emoji: '🎉', text: 'Your room is where everybody ends up. You remember birthdays and snacks.' },
  { letter: 'D', label: 'The Thinker', emoji: '📚', text: 'You have a favorite library chair and a theory about almost everything.' },
];

// biome-ignore format: a row of the table stays on its line
const questions: [title: string, options: [string, string, string, string]][] = [
  ['It is your first free Saturday. You…', ['take a random bus', 'fix your bike', 'cook for the hallway', 'find the quietest café']],
  ['Group project! You are the one who…', ['finds the wild idea', 'builds the thing', 'keeps everyone happy', 'reads the instructions']],
  ['Pick something for your dorm wall', ['a world map', 'your tools', 'photos of friends', 'a bookshelf']],
  ['What do you order?', ['the thing you can’t pronounce', 'whatever is quick', 'plates to share', 'the usual']],
  ['How will people remember you?', ['for the stories', 'for what you built', 'for being there', 'for your questions']],
];

/**
 * There are no right answers here. Each choice carries a letter from A to D, and each result has
 * one of the same letters, so the options of a question must stand in the order of the results:
 * explorer, maker, host, thinker. Choice ids run on through the whole quiz: the third option of
 * the second question gets 1 * 4 + 2 + 1 = 7. That holds only with four options for each question,
 * which the tuple type ensures. The "Five" in the description is plain text and doesn't follow the
 * table.
 */
function quiz(school: School): Game {
  return {
    type: 'zadezud',
    title: `Which kind of ${school.entry.short} student are you?`,
    description: 'Five quick questions, four possible answers about yourself.',
    content: {
      zadezud_id: `quiz-${school.inunId}`,
      description: 'Find out where you would fit in before you even visit.',
      sponsor: {
        id: school.inunId,
        school: { name: school.entry.name, url: String(school.payload.URL_ADDRESS), logo: logo(school) },
      },
      questions: questions.map(([title, options], index) => ({
        id: index + 1,
        __component: 'prompt.multi4-prompt',
        zadezud_options: { id: index + 1, title, subtitle: `Question ${index + 1} of ${questions.length}` },
        choice_options: options.map((text, choice) => ({
          id: index * 4 + choice + 1,
          choice_letter: 'ABCD'[choice],
          choice_display_text: text,
          choice_media: null,
        })),
      })),
      results: results.map(({ letter, label, emoji, text }, index) => ({
        id: index + 1,
        letter,
        label,
        text,
        image: image(emoji, school.entry.colors[0], '#503EF1'),
        inun_id: school.inunId,
        youtube_video_url: null,
        cta: visit(school),
      })),
    },
  };
}

/**
 * Turns shares of the highest score into whole minimum scores, rounded down. For a most of 4 they
 * are 0, 2 and 3; for 3 they are 0, 1 and 2. The first band starts at 0, so even a player without
 * a point has one. Callers pass the number of their rounds, so the bands move along when a round
 * is added.
 */
const bands = (school: School, most: number) =>
  [
    { share: 0, emoji: '🌱', title: 'A good start', subtitle: 'Now you know more than most visitors.' },
    { share: 0.5, emoji: '⭐', title: 'Well done', subtitle: 'You could give the campus tour.' },
    {
      share: 0.9,
      emoji: '🏆',
      title: 'Perfect',
      subtitle: `Are you sure you aren’t one of the ${school.entry.mascot} already?`,
    },
  ].map(({ share, emoji, title, subtitle }, index) => ({
    id: index + 1,
    min_score: Math.floor(share * most),
    title,
    subtitle,
    media: image(emoji),
    youtube_video_url: null,
    cta: visit(school),
  }));

/**
 * Each answer is used twice, after "Right!" and after "Not quite.", so it has to read well behind
 * both and must not itself say whether the player was right.
 */
function factOrFiction(school: School): Game {
  const { entry, payload } = school;
  const statements: [text: string, isTrue: boolean, answer: string][] = [
    [`Students here are called ${entry.mascot}.`, true, 'True, and they have the scarves to prove it.'],
    [`${entry.short} is on the moon.`, false, `It is in ${payload.CITY}. Parking is easier.`],
    [String(payload.FUNFACT_1), true, 'Every word of it.'],
    ['First-year students are not allowed to eat pancakes.', false, 'Pancakes are for everybody.'],
  ];
  // A statement is worth one point, so the number of statements is also the highest score, and
  // that is what bands gets. Changing score_points would mean changing that argument, too.
  return {
    type: 'game_fact_or_fiction',
    title: `${entry.short}: true or not?`,
    description: 'Four statements. Trust your gut.',
    content: {
      school: sponsor(school),
      sponsor: { school: sponsor(school) },
      scoring: bands(school, statements.length),
      statements: statements.map(([title, isTrue, answer], index) => ({
        id: index + 1,
        title,
        subtitle: null,
        media: image(isTrue ? '🎓' : '🌙', entry.colors[0], '#503EF1'),
        score_points: 1,
        statement_is: isTrue,
        correct_selection_display_text: `Right! ${answer}`,
        incorrect_selection_display_text: `Not quite. ${answer}`,
      })),
    },
  };
}

/**
 * The answer has to repeat one of the options letter for letter: is_correct comes from comparing
 * the two texts, and with a typo no option would be correct. The answer also goes into the
 * feedback text.
 */
function crackTheCode(school: School): Game {
  const challenges: [title: string, question: string, clues: string[], options: string[], answer: string][] = [
    [
      'The mystery room',
      'Where are you?',
      ['It is quiet', 'It smells of paper', 'Somebody says “shh”'],
      ['The library', 'The gym', 'The dining hall'],
      'The library',
    ],
    [
      'The mystery person',
      'Who is it?',
      ['They know your schedule', 'They have an office', 'They help you choose classes'],
      ['Your advisor', 'The mascot', 'Your roommate'],
      'Your advisor',
    ],
    [
      'The mystery paper',
      'What is it?',
      ['You get it on day one', 'It lists every deadline', 'Losing it is a bad idea'],
      ['The syllabus', 'A parking ticket', 'A menu'],
      'The syllabus',
    ],
  ];
  // Clue and option ids count on in steps of three, so each challenge needs at most three of both.
  // A fourth clue in the first challenge would get 0 * 3 + 3 + 1 = 4, the id of the second
  // challenge's first clue.
  return {
    type: 'game_crack_the_code',
    title: 'Crack the campus code',
    description: 'Use as few clues as you can.',
    content: {
      school: sponsor(school),
      sponsor: { school: sponsor(school) },
      scoring: bands(school, challenges.length),
      timing_settings: { id: 1, clue_interval: 5, timer_duration: 30, penalty_seconds: 3 },
      challenges: challenges.map(([title, question, clues, options, answer], index) => ({
        id: index + 1,
        item_title: title,
        question,
        feedback_text: `It is: ${answer}.`,
        feedback_image: null,
        clues: clues.map((text, clue) => ({ id: index * 3 + clue + 1, text })),
        options: options.map((text, option) => ({ id: index * 3 + option + 1, text, is_correct: text === answer })),
      })),
    },
  };
}

/**
 * A story without scoring: no option is marked as right, and there are no bands. Each option
 * brings its own outcome, which fills both the text shown on selection and the output.
 */
function dayInTheLife(school: School): Game {
  const scenarios: [label: string, statement: string, options: [text: string, outcome: string][]][] = [
    [
      '8:00',
      'Your alarm rings. Class starts at nine.',
      [
        ['Get up', 'You find an empty shower. Victory.'],
        ['Five more minutes', 'It was twenty. You run.'],
      ],
    ],
    [
      '12:30',
      'The dining hall is full.',
      [
        ['Sit with strangers', 'One of them is in your chemistry class.'],
        ['Eat on the lawn', 'A squirrel joins you.'],
      ],
    ],
    [
      '20:00',
      'Study group or movie night?',
      [
        ['Study group', 'You finally understand chapter four.'],
        ['Movie night', 'You laugh until you cry.'],
      ],
    ],
  ];
  // The badges are the first two rows of the quiz's results, so reordering that table changes them
  // here as well. Option ids go in steps of two: the second option of the third scenario gets 2 *
  // 2 + 1 + 1 = 6. Letters come from "AB", and a third option would have none.
  return {
    type: 'game_ditl',
    title: `A day at ${school.entry.short}`,
    description: 'Make a few small choices and see where the day takes you.',
    content: {
      school: sponsor(school),
      sponsor: { school: sponsor(school) },
      ditl_type: 'student',
      background_settings: { id: school.inunId, background_option: 'solid primary', image: null },
      badge: results.slice(0, 2).map(({ letter, label, emoji, text }, index) => ({
        id: index + 1,
        letter,
        label,
        text,
        image: image(emoji),
        inun_id: school.inunId,
        youtube_video_url: '',
        cta: visit(school),
      })),
      scenarios: scenarios.map(([label, statement, options], index) => ({
        id: index + 1,
        label,
        statement,
        choice_options: options.map(([text, outcome], option) => ({
          id: index * 2 + option + 1,
          choice_letter: 'AB'[option],
          choice_display_text: text,
          choice_option_selected_display_text: outcome,
          output: outcome,
          media: null,
          url: null,
        })),
      })),
    },
  };
}

/**
 * The tuple type holds each cluster to three words, which the instruction text and the item ids
 * both count on: the second word of the third cluster gets 2 * 3 + 1 + 1 = 8. The description is
 * put together from title and words, so it follows when a word changes.
 */
function matchingMania(school: School): Game {
  const clusters: [title: string, hint: string, words: [string, string, string]][] = [
    ['Places to study', 'Shh!', ['Library', 'Café', 'Study lounge']],
    ['Ways to pay', 'Ask the aid office', ['Grant', 'Scholarship', 'Campus job']],
    ['Things on a syllabus', 'Day one', ['Deadlines', 'Readings', 'Office hours']],
    ['Dorm essentials', 'Pack these', ['Shower shoes', 'Fairy lights', 'Snacks']],
  ];
  return {
    type: 'game_matching_mania',
    title: 'College word match',
    description: 'Find the three words that belong together.',
    content: {
      instruction_text: 'Pick three words that belong together.',
      school: sponsor(school),
      sponsor: { id: school.inunId, name: school.entry.name },
      scoring: bands(school, clusters.length),
      mania_clusters: clusters.map(([title, hint, words], index) => ({
        id: index + 1,
        title,
        hint,
        description: `${title}: ${words.join(', ')}`,
        success_text: 'You got it!',
        items: words.map((word, item) => ({ id: index * 3 + item + 1, word, image: null })),
      })),
    },
  };
}
