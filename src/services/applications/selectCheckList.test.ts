/*
 * Runs `selectCheckList` over a table of cases, using three small checklists: a complete one, one
 * with an open task and one without tasks.
 */
import { expect, test } from 'vitest';
import { selectCheckList } from './selectCheckList';
import type { UserChecklist } from './UserChecklist';

/**
 * Tasks are keyed by position: `toCheckList('open', true, null)` has task 0 done and task 1 open.
 * The cast stands in for the fields that are left out.
 */
const toCheckList = (checklist_id: string, ...done: (boolean | null)[]) =>
  ({
    checklist_id,
    task_status: Object.fromEntries(done.map((completed, index) => [index, { completed }])),
  }) as unknown as UserChecklist;

const done = toCheckList('done', true);
const open = toCheckList('open', true, null);
/**
 * Without tasks there is nothing open either, so the second case passes over this one and expects
 * `open`.
 */
const empty = toCheckList('empty');
const isDone = (item: UserChecklist) => item === done;
const none = () => false;

test.each([
  { when: 'there are no checklists', all: [], choice: { checkListFindFn: isDone, exact: true }, shown: undefined },
  { when: 'nothing is asked for', all: [done, empty, open], choice: {}, shown: open },
  { when: 'all are complete', all: [empty, done], choice: {}, shown: empty },
  { when: 'the wanted one is complete', all: [open, done], choice: { checkListFindFn: isDone }, shown: open },
  {
    when: 'exactly that one is wanted',
    all: [open, done],
    choice: { checkListFindFn: isDone, exact: true },
    shown: done,
  },
  { when: 'none fits exactly', all: [open], choice: { checkListFindFn: none, exact: true }, shown: null },
])('which checklist a card shows when $when', ({ all, choice, shown }) => {
  // `toBe` tells undefined from null, which are different answers here: no checklists at all, or
  // none that fits.
  expect(selectCheckList(all, choice)).toBe(shown);
});
