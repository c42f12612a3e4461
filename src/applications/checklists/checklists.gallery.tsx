/*
 * Puts the small, the half-size and the full-screen checklist on one page, all fed with the same
 * invented tasks. The task states live in Gallery; each render builds the checklist from them,
 * hands it to the two cards as a prop and writes it to a query client of its own for the
 * full-screen view, which gets no list by props.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { lightTheme } from '@/design/theme/lightTheme';
import { useGetCheckListByUserQuery } from '@/services/applications/checkListQueries';
import { sortTasks } from '@/services/applications/sortTasks';
import type { TaskStatusEntry, UserChecklist } from '@/services/applications/UserChecklist';
import { FullScreenCheckList, type FullScreenCheckListHandle } from './FullScreenCheckList';
import { HalfSizeCheckList } from './HalfSizeCheckList';
import { SmallestCheckList } from './SmallestCheckList';

const letters = ['Choose two teachers', 'Ask them in person', 'Send them your deadlines', 'Say thank you'];
/**
 * Task ids are the positions in letters as strings, "0" to "3", and task_status is keyed by the
 * same ids.
 */
const toCheckList = (id: string, title: string, task_status: Record<string, TaskStatusEntry>): UserChecklist => {
  const tasks = letters.map((task, index) => ({ task_id: String(index), task }));
  const description = 'Teachers like to help';
  const sortedTaskStatus = sortTasks(tasks, task_status);
  return {
    checklist_id: id,
    title,
    description,
    segment: null,
    app_portal: null,
    tasks,
    task_status,
    sortedTaskStatus,
  };
};
/**
 * Only the task at index 0 starts completed, so the gallery opens with one task done and three
 * open.
 */
const start = Object.fromEntries(letters.map((_, index) => [index, { completed: index === 0, order: index }]));

/** Changes stay in this window: a student's own lists are left alone. */
function Gallery() {
  const [statuses, setStatuses] = useState<Record<string, TaskStatusEntry>>(start);
  // Made in the state initializer, so that one client lasts as long as the gallery. With an
  // endless staleTime the seeded lists don't go stale by age.
  const [client] = useState(
    () => new QueryClient({ defaultOptions: { queries: { staleTime: Number.POSITIVE_INFINITY } } }),
  );
  const pages = useRef<FullScreenCheckListHandle>(null);
  const checkList = toCheckList('letters', 'Recommendation letters', statuses);
  client.setQueryData(useGetCheckListByUserQuery.getKey(), [checkList, toCheckList('more', 'Second list', start)]);

  // Async because SmallestCheckList calls finally on what it returns. Spreading the old entry
  // keeps its order and title.
  const change = async (_list: string, task: string, completed: boolean) =>
    setStatuses((old) => ({ ...old, [task]: { ...old[task], completed } }));
  // The title doubles as the task's id, so adding the same title twice leaves one entry.
  const add = (_list: string, custom_title: string) =>
    setStatuses((old) => ({ ...old, [custom_title]: { completed: false, custom_title } }));
  const card = { checkList, onTaskChanged: change, onViewTasksPress: () => {} };
  return (
    <QueryClientProvider client={client}>
      <View style={{ gap: lightTheme.spacing.sm }}>
        <SmallestCheckList {...card} />
        <HalfSizeCheckList {...card} />
        <NovariButton type="primary" size="lg" title="All checklists" onPress={() => pages.current?.show('letters')} />
        <FullScreenCheckList ref={pages} onTaskChanged={change} onTaskAdded={add} />
      </View>
    </QueryClientProvider>
  );
}

export default { title: 'Checklists', Gallery };
