/**
 * Turns a fixed table of checklists into database rows whose due dates are counted from a given
 * day. The table holds each date as a number of days, so one table serves any starting day, and
 * the catalogue calls the builder again for later classes. Ids come from the position in the table
 * and from the names in it, so they are the same on every call.
 */
type Checklist = {
  /**
   * Becomes the checklist_id and the beginning of each task_id, so it has to be unique in the
   * table.
   */
  id: string;
  title: string;
  description: string;
  /**
   * Without one, app_portal is null instead of an object with an empty portal.
   */
  portal?: string;
  /** For some students only: those who are about to apply. */
  segment?: { exploring_progress: string };
  /** What kind of work its tasks are. */
  tag: string;
  /** Days from the first day on which the student should be done with a task. */
  tasks: [task: string, days: number | null][];
};

/**
 * The order matters: a checklist's numeric id is its position, counted from 1, and a task is
 * numbered by its place in its list. Putting something in between renumbers what follows.
 */
const table: Checklist[] = [
  {
    id: 'common-app',
    title: 'Common App Application Checklist',
    description: 'One form for many schools. Do these once and you are set.',
    portal: 'Common App',
    tag: 'Application',
    tasks: [
      ['Create your Common App account', 3],
      ['Fill in your family and school details', 6],
      ['List your activities (babysitting counts!)', 12],
      ['Choose an essay prompt', 18],
      ['Write a first draft. It may be terrible', 25],
      ['Ask someone you trust to read it', 32],
    ],
  },
  {
    id: 'state-apply',
    title: 'State Apply Application Checklist',
    description: 'The shared application of many public universities.',
    portal: 'State Apply',
    tag: 'Application',
    tasks: [
      ['Create your State Apply account', 5],
      ['Enter your courses and grades', 14],
      ['Answer two short questions', 24],
    ],
  },
  {
    id: 'first-steps',
    title: 'Application Checklist',
    description: 'What every senior does first, whatever the school.',
    segment: { exploring_progress: 'applying' },
    tag: 'Research & List Building',
    tasks: [
      ['Write down what your college must have', 2],
      ['Visit a campus, or watch a tour', 8],
      ['Cut your list to ten schools', 16],
      ['Talk about money with your family', 21],
    ],
  },
  {
    id: 'letters',
    title: 'Recommendation letters',
    description: 'Teachers like to help, and they like to be asked early.',
    tag: 'Recommendations',
    tasks: [
      ['Choose two teachers who know you well', 4],
      ['Ask them in person', 9],
      ['Send them your deadlines', 10],
      ['Say thank you', null],
    ],
  },
  {
    id: 'money',
    title: 'Paying for college',
    description: 'Most families pay less than the price on the website.',
    tag: 'Financial Aid',
    tasks: [
      ['Try a price calculator', 2],
      ['Collect the tax documents with your family', 15],
      ['Save three scholarships', 20],
      ['Fill in the financial aid form', 28],
    ],
  },
  {
    id: 'my-own',
    title: 'My own tasks',
    description: 'Whatever else you want to remember.',
    tag: 'Other',
    tasks: [],
  },
];

export const buildChecklists = (today: Date) =>
  table.map((checklist, index) => {
    // With 2031-07-01 as the first day, the second task of state-apply becomes state-apply-2, due
    // 14 days later on 2031-07-15. A task with null days has no due date, which is not the same as
    // 0, the first day itself.
    const tasks = checklist.tasks.map(([task, days], number) => ({
      task_id: `${checklist.id}-${number + 1}`,
      task,
      tag: checklist.tag,
      due_date: days === null ? null : new Date(today.getTime() + days * 86_400_000).toISOString().slice(0, 10),
    }));
    // The same tasks stand in a column of their own and again in the payload, so both have to come
    // from one list.
    return {
      id: index + 1,
      checklist_id: checklist.id,
      strapi_document_id: `checklist-${checklist.id}`,
      title: checklist.title,
      description: checklist.description,
      expiration_date: null,
      status: 'PUBLISHED',
      segment: checklist.segment ?? null,
      app_portal: checklist.portal ? { portal: checklist.portal } : null,
      tasks,
      payload: { title: checklist.title, tasks },
    };
  });
