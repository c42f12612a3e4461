/**
 * The texts of the deadlines sheet, shown in the order they have here. Titles serve as React keys,
 * and so do the lines within an entry, so a title may not occur twice, nor a line twice under one
 * title. The sheet puts the bullet before each line, so the texts carry none.
 */
export const deadlineExplanations = [
  {
    title: 'Early Decision (ED):',
    lines: [
      'If you are accepted, you must attend that college and withdraw all other applications.',
      'Notification: Applicants usually receive a decision in December.',
    ],
  },
  {
    title: 'Early Decision II (ED II):',
    lines: [
      'Like ED, if you are accepted via ED II, you must attend that college and withdraw all other applications.',
      'Notification: Usually in February.',
    ],
  },
  {
    title: 'Early Action (EA):',
    lines: [
      'You’re not obliged to attend if accepted, but it’s an earlier deadline than regular decision.',
      'Notification: Usually in December or January.',
    ],
  },
  {
    title: 'Regular Decision:',
    lines: ['No obligation to attend if accepted.', 'Notification: Usually in March or April.'],
  },
  {
    title: 'Rolling Admissions:',
    lines: [
      'No obligation to attend if accepted, and no set deadline (note: if a college doesn’t have any deadlines, it might be rolling admissions).',
      'Notification: Typically within a few weeks of application.',
    ],
  },
];
