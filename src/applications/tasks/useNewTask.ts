import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { isBeingCreated } from '@/services/applications/editTaskList';
import type { PortalTask } from '@/services/applications/PortalTask';

/** Brings into sight what the student has just written. `onArrival` comes first, when the list has the task. */
export function useNewTask(tasks: PortalTask[], open: PortalTask[], onArrival: (task: PortalTask) => void) {
  const list = useRef<FlatList<PortalTask>>(null);
  const earlierIds = useRef<Set<string>>(undefined);
  const [newId, setNewId] = useState<string>();

  const greet = useEffectEvent((task: PortalTask) => {
    earlierIds.current = undefined;
    onArrival(task);
    setNewId(task.task_id);
  });
  useEffect(() => {
    const { current: earlier } = earlierIds;
    const found = earlier && tasks.find((task) => !earlier.has(task.task_id) && !isBeingCreated(task));
    if (found) greet(found);
  }, [tasks]);

  const bringIntoSight = useEffectEvent(() => {
    const index = open.findIndex(({ task_id }) => task_id === newId);
    if (index >= 0) list.current?.scrollToIndex({ index, viewPosition: 0.5 });
  });
  useEffect(() => {
    if (newId === undefined) return;
    // the list knows only the heights of what it has drawn, and grows on its way there
    const steps = [0, 300, 600].map((wait) => setTimeout(bringIntoSight, wait));
    return () => steps.forEach(clearTimeout);
  }, [newId]);

  return {
    ref: list,
    awaitTask: (saving: Promise<unknown>) => {
      earlierIds.current = new Set(tasks.map(({ task_id }) => task_id));
      saving.catch(() => {
        earlierIds.current = undefined;
      });
    },
    onScrollToIndexFailed: ({ index, averageItemLength }: { index: number; averageItemLength: number }) =>
      list.current?.scrollToOffset({ offset: index * averageItemLength }),
  };
}
