import { useState } from 'react';
import { useUpdateChecklistTaskMutation } from '@/services/applications/checkListQueries';
import type { BackpackTask } from '../BackpackCounts';

/** What the student has just ticked or unticked, until the counted tasks say the same. */
type Tick = { taskId: string; optimisticCompleted: boolean; isPending: boolean };

/** By then the change has come back from the database (ms). */
const HOLD = 600;

export function useTaskTicks() {
  const [ticks, setTicks] = useState<Record<string, Tick>>({});
  const { mutateAsync: update } = useUpdateChecklistTaskMutation();

  const put = (tick: Tick) => setTicks((all) => ({ ...all, [tick.taskId]: tick }));
  /** Only this one: the student may have changed their mind since. */
  const remove = (tick: Tick) =>
    setTicks((all) => {
      if (all[tick.taskId] !== tick) return all;
      const { [tick.taskId]: _, ...others } = all;
      return others;
    });

  const toggle = async ({ taskId, checklist_id }: BackpackTask, isCompleted: boolean) => {
    const sent: Tick = { taskId, optimisticCompleted: !isCompleted, isPending: true };
    put(sent);
    try {
      await update({ checklist_id, task_id: taskId, completed: !isCompleted });
      const done = { ...sent, isPending: false };
      put(done);
      setTimeout(() => remove(done), HOLD);
    } catch (error) {
      console.error('[TaskSection] Task update failed:', error);
      remove(sent);
    }
  };

  return { ticks, toggle };
}
