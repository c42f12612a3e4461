/*
 * Adds a history to a student who already has prompts and checklists: answers to the weekly
 * check-ins, then changes to rows that are there. The answers are inserted, while super likes and
 * task states are updates that do nothing where no row matches. All times derive from the given
 * now.
 */
import type { PGlite, Transaction } from '@electric-sql/pglite';
import { buildCheckIns } from './content/checkIns.ts';
import { insertRows } from './insertRows.ts';
import { Random } from './Random.ts';

/** The check-in that a busy week took away: two in a row, a gap, and those before it. */
const MISSED_WEEK = 2;
const DAY = 86_400_000;

type Component = {
  __typename: string;
  multiple?: boolean;
  type?: string;
  multi_item?: { label: string }[];
};

/** What a student does besides: looks back every week, gives super likes, and puts off a task. */
export async function addHabits(database: PGlite | Transaction, id: string, now: Date): Promise<void> {
  const random = new Random(`habits of ${id}`);
  // Answers come two days after a check-in's release, but never later than now: one released
  // yesterday counts as answered at this moment.
  const answers = buildCheckIns(now).flatMap(({ release_date, questions }, age) => {
    if (age === MISSED_WEEK) return [];
    const answeredAt = new Date(Math.min(Date.parse(release_date) + 2 * DAY, now.getTime()));
    return questions.map(({ check_in_question: question }) => ({
      id: random.uuid(),
      supabase_id: id,
      strapi_document_id: question.documentId,
      answer_value: { answer: question.optional ? null : answer(question.question[0] as unknown as Component) },
      answered_at: answeredAt,
      created_at: answeredAt,
    }));
  });
  await insertRows(database, { user_checkin_answers: answers });

  // Upgraded likes no longer match the condition, so a second run would turn the next three into
  // super likes.
  await database.query(
    `UPDATE user_prompts SET user_response = user_response || '{"reaction": "EXTRA_IMPORTANT"}'
     WHERE id IN (SELECT id FROM user_prompts WHERE supabase_id = $1 AND user_response->>'reaction' = 'IMPORTANT'
       ORDER BY sort_order LIMIT 3)`,
    [id],
  );
  // one of the next tasks is still open
  await database.query(
    `UPDATE user_checklists SET task_status = jsonb_set(task_status, '{money-1,completed}', 'false')
     WHERE supabase_id = $1 AND task_status ? 'money-1'`,
    [id],
  );
  // The day is cut from the ISO text, so it is yesterday in UTC, not in local time.
  const yesterday = new Date(now.getTime() - DAY).toISOString().slice(0, 10);
  await database.query(
    `UPDATE user_checklists SET task_status = jsonb_set(task_status, '{letters-2,due_date}', to_jsonb($2::text))
     WHERE supabase_id = $1 AND task_status ? 'letters-2'`,
    [id, yesterday],
  );
}

/**
 * Picks the first label, wrapped in a list where several may be chosen, and "None" where there are
 * no items.
 */
function answer({ __typename, multiple, multi_item = [] }: Component): unknown {
  if (__typename === 'ComponentCheckInQuestionSlideQuestion') return 4;
  const label = multi_item[0]?.label ?? 'None';
  return multiple ? [label] : label;
}
