/*
 * Produces the lessons of the demo content from three sources: a few written by hand, one per
 * major and one per career of the prompt table. Each source is first brought into the common shape
 * `Lesson`, and a single mapping at the end turns that shape into content entries, so a change of
 * the output fields is made in one place. Majors borrow their general remarks from a table by
 * academic area, while careers fill sentence templates from their own data. The document id comes
 * from the title through `lessonId`.
 */
import { picture, pictureFile } from '../media.ts';
import type { AcademicArea } from '../programs.ts';
import { lessonId } from '../prompts.ts';
import { careers, majors } from '../promptTable.ts';
import { withArticle } from '../withArticle.ts';
import { entry } from './entries.ts';

/**
 * The working shape between the sources and the entries. Its names are not those of the output:
 * `about` ends up in `lesson_learn_more`, `know` in `lesson_you_should_know`, and `explore` in two
 * fields at once.
 */
type Lesson = {
  title: string;
  subtitle: string;
  emoji: string;
  category: string;
  about: string;
  /**
   * A Markdown list in one string: each item starts with '- ' and items are parted by a line
   * break. The final mapping relies on that marker to make the plain version.
   */
  explore: string;
  /**
   * One sentence per item, without a marker; the items are joined with line breaks at the end.
   */
  maybeYou: string[];
  know: string;
  outcomes: string;
  why: string;
  overheard: string;
};

/**
 * Texts shared by all majors of an area. Being a `Record` over `AcademicArea`, the table has to
 * cover every area: a new one doesn't pass the type check until it has its texts here. `you`
 * becomes `maybeYou` of the lesson, the other three keep their names.
 */
const areas: Record<AcademicArea, { you: string[]; know: string; why: string; overheard: string }> = {
  art: {
    you: ['You notice colors, fonts or sounds that others miss', 'You would rather make something than talk about it'],
    know: 'Many programs ask for a portfolio. Start a folder today, even if it holds only three things.',
    why: 'Somebody designed every song, chair and movie that ever made you feel something.',
    overheard: 'I thought I was bad at school. I was just in the wrong room.',
  },
  business: {
    you: ['You had a snack business in middle school', 'You like to plan things and see whether they work'],
    know: 'You don’t need to love math, but you should get along with spreadsheets.',
    why: 'Good ideas only help people when somebody keeps the lights on.',
    overheard: 'Our first company sold eleven mugs. I learned more than in any test.',
  },
  communications: {
    you: ['Friends ask you to check their messages before they send them', 'You can explain a movie in one minute'],
    know: 'Join the campus paper or radio in your first week. They always need people.',
    why: 'People can only decide well when somebody tells them clearly what is going on.',
    overheard: 'My first interview was with the lunch cook. Best story of the year.',
  },
  computerscience: {
    you: ['You like puzzles, even annoying ones', 'You wonder how your apps work'],
    know: 'Many students start without having written a single line of code.',
    why: 'Software is in hospitals, buses and farms. It matters who writes it.',
    overheard: 'It is ninety percent being confused and ten percent feeling like a wizard.',
  },
  education: {
    you: ['Little cousins follow you around', 'You explain things until they click'],
    know: 'You usually spend time in a real classroom from your first year on.',
    why: 'Almost everybody remembers one teacher who changed their path.',
    overheard: 'A second grader told me my lesson was “not boring”. I framed it.',
  },
  engineering: {
    you: ['You take things apart', 'You get ideas when something is badly made'],
    know: 'The first two years are heavy on math and physics. Study groups make them lighter.',
    why: 'Clean water, safe bridges and quiet trains all start with an engineer’s sketch.',
    overheard: 'Our robot drove into a wall for three weeks. Then it didn’t.',
  },
  health: {
    you: ['You stay calm when others don’t', 'You want to see that your work helps'],
    know: 'Ask schools about their clinical hours: where, when and how early they begin.',
    why: 'Everyone needs a person who knows what to do, and is kind while doing it.',
    overheard: 'A patient thanked me for explaining things. That was the whole day’s reward.',
  },
  humanities: {
    you: ['You read the plaque at the museum', 'You like to talk about what a story means'],
    know: 'Employers like people who can read, write and think. It’s rarer than you would believe.',
    why: 'Old questions keep coming back in new clothes. It helps to recognize them.',
    overheard: 'We argued about one sentence for an hour. I loved it.',
  },
  mathematics: {
    you: ['You enjoy it when everything suddenly fits', 'You check the odds'],
    know: 'Higher math is less about calculating and more about explaining why.',
    why: 'Weather, traffic and medicine run on models that somebody must get right.',
    overheard: 'I stopped being afraid of wrong answers. There are so many of them.',
  },
  naturalsciences: {
    you: ['You pick up rocks, shells or beetles', 'You ask “how do they know that?”'],
    know: 'Look for schools where first-years may join a lab.',
    why: 'The planet has open questions, and some can’t wait.',
    overheard: 'I counted snails for a month. Now I’m in a real paper, next to the snails.',
  },
  socialsciences: {
    you: ['You like to watch people at the airport', 'You get angry when something is unfair'],
    know: 'Statistics will be part of it. You will be surprised how useful that is.',
    why: 'Better rules begin with understanding how people actually live.',
    overheard: 'I came for the psychology and stayed for the people.',
  },
};

/**
 * Lessons that belong to no major or career. They come first in the final list, so they hold ids 1
 * and 2, and adding a third moves the id of every lesson after it by one.
 */
const general: Lesson[] = [
  {
    title: 'Paying for college, step by step',
    subtitle: 'The price on the website is rarely what you pay',
    emoji: '💰',
    category: 'Money',
    about:
      'Schools show a sticker price. After grants and scholarships, most families pay a lot less. That number is called the net price.',
    explore:
      '- Try the price calculator of two schools you like\n- Compare a public and a private one\n- Write down what surprised you',
    maybeYou: ['You think college is too expensive for your family', 'You don’t know which forms to fill in'],
    know: 'Grants and scholarships are gifts. Loans are not: you pay them back.',
    outcomes: 'You can tell the net price from the sticker price, and you know where to look for it.',
    why: 'Nobody should rule out a good school because of a number that isn’t real.',
    overheard: 'The expensive school turned out to be the cheap one.',
  },
  {
    title: 'What do application deadlines mean?',
    subtitle: 'Early, regular, rolling: pick what suits you',
    emoji: '📅',
    category: 'Applications',
    about:
      'Early action means you hear back sooner. Early decision is a promise to attend if you are admitted. Regular decision leaves you the most time.',
    explore: '- Look up the dates of your first saved school\n- Turn on a reminder',
    maybeYou: ['You mix up EA and ED', 'You work best when there is a date'],
    know: 'Only early decision is binding. Talk about money with your family first.',
    outcomes: 'You know which deadline fits each school on your list.',
    why: 'A calm plan beats a long night before the deadline.',
    overheard: 'I applied early and then enjoyed my winter. Ten out of ten.',
  },
];

/** A lesson for every field of study and career in the feed, and a few of general interest. */
export function buildLessons() {
  // The order is general, majors, careers, and it decides the numeric ids. Both mappings declare
  // `Lesson` as their return type, so a field that is missing in a template is caught by the type
  // check here and not later in the entry. Lists inside a career, such as `certificates` and
  // `related`, are strings parted by semicolons: 'A;B' is shown as 'A, B'. A career without
  // certificates gets a sentence of its own instead of an empty list.
  const lessons: Lesson[] = [
    ...general,
    ...majors.map((major): Lesson => {
      // A major without an area takes the humanities texts, so the lookup always finds a row. In
      // the same spirit, a major without careers suggests talking to a 'professional'. The note of
      // a major may hold Markdown bold marks, which are removed because `about` is used as plain
      // text.
      const area = areas[major.area ?? 'humanities'];
      return {
        title: major.text,
        subtitle: `What it is like to study ${major.text.toLowerCase()}`,
        emoji: major.emoji,
        category: major.category,
        about: `${major.note.replaceAll('**', '')} In college you would learn it with people who like it as much as you do.`,
        explore: `- Watch a beginner’s video about ${major.text.toLowerCase()}\n- Talk to somebody who works as ${withArticle(major.careers?.[0] ?? 'professional')}\n- Try one small project this weekend`,
        maybeYou: area.you,
        know: area.know,
        outcomes: `Many graduates work as ${(major.careers ?? []).map(withArticle).join(' or ')}.`,
        why: area.why,
        overheard: area.overheard,
      };
    }),
    ...careers.map(
      (career): Lesson => ({
        title: career.text,
        subtitle: 'A look at the job',
        emoji: career.emoji,
        category: career.category,
        about: `On a normal day you would ${career.does.join(', ').toLowerCase()}.`,
        explore: `- Ask ${withArticle(career.text)} what surprised them\n- Look for a day of job shadowing`,
        maybeYou: career.does.map((task) => `You would like to ${task.toLowerCase()}`),
        know: career.certificates
          ? `You will need: ${career.certificates.replaceAll(';', ', ')}.`
          : 'There is no license to earn. What counts is what you can show.',
        outcomes: `Close relatives of this job: ${career.related.replaceAll(';', ', ')}.`,
        why: 'You will spend a good part of your life at work. It is worth looking around.',
        overheard: 'I found this job by accident. You can find it on purpose.',
      }),
    ),
  ];
  // The numeric id follows the position, but the document id follows the title: reordering leaves
  // it alone, while rewording a title can change it. `lesson_key` is the same id with underscores
  // for hyphens, so 'a-b' would become 'a_b'. `explore` is given out twice, as Markdown unchanged
  // and as plain lines: '- Look up the dates of your first saved school\n- Turn on a reminder'
  // loses both markers but keeps its line break. The marker is removed wherever a hyphen is
  // followed by a space, so a dash written that way inside a sentence would vanish too.
  return lessons.map((lesson, index) =>
    entry(index + 1, lessonId(lesson.title), {
      lesson_key: lessonId(lesson.title).replaceAll('-', '_'),
      title: lesson.title,
      subtitle: lesson.subtitle,
      media: pictureFile(picture(lesson.emoji, '#503EF1', '#FFA37A')),
      prompt_category: { id: index + 1, category: lesson.category },
      lesson_learn_more: lesson.about,
      lesson_impact: lesson.explore.replaceAll('- ', ''),
      lesson_impact_md: lesson.explore,
      lesson_maybe_you: lesson.maybeYou.join('\n'),
      lesson_you_should_know: lesson.know,
      lesson_outcomes: lesson.outcomes,
      lesson_why_it_matters: lesson.why,
      lesson_overheard: lesson.overheard,
    }),
  );
}
