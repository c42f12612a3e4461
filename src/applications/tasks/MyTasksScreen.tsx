/*
 * Shows the student's tasks, open ones in a list and completed ones in a card above it, with
 * filters by school and checklist. The query's tasks pass through the filters first, and
 * everything on screen is derived from that result: the checklists on offer, the open list and the
 * completed card. Ticking a task sends a mutation, while adding and editing both go through one
 * sheet that is opened by its ref. A freshly created task is followed by useNewTask, which can
 * have the filters cleared so that the task shows.
 */
import { useCanGoBack, useLocalSearchParams, useRouter } from 'expo-router';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { hasFailed } from '@/core/queryCache/hasFailed';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { useSlide } from '@/design/motion/useSlide';
import { LoadFailure } from '@/design/surfaces/LoadFailure';
import { Skeleton } from '@/design/surfaces/Skeleton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { PortalTask } from '@/services/applications/PortalTask';
import { useGetTasksQuery, useUpdateTasksMutation } from '@/services/applications/taskQueries';
import { MyTasksActionsTask } from './MyTasksActionsTask';
import { MyTasksCompletedTasks } from './MyTasksCompletedTasks';
import { MyTasksFilter } from './MyTasksFilter';
import { MyTasksTask } from './MyTasksTask';
import { MyTasksTaskSheet, type MyTasksTaskSheetHandle } from './MyTasksTaskSheet';
import { findChecklists, findSchools, showTasks, type TaskFilters } from './taskFilters';
import { tellTaskFailed } from './tellTaskFailed';
import { useNewTask } from './useNewTask';

const { neutrals } = lightTheme.colors;
/**
 * One shared empty array. A new one on each render would count as changed input and make the memos
 * below run again while there is no data.
 */
const none: PortalTask[] = [];

/** Everything that the student has to do, and has done. */
export function MyTasksScreen() {
  // Kept whole, since hasFailed and the retry need more of it than the data.
  const query = useGetTasksQuery();
  const { data } = query;
  const { mutate: updateTasks } = useUpdateTasksMutation({ onError: tellTaskFailed });
  const { filterChecklistId } = useLocalSearchParams<{ filterChecklistId?: string }>();
  // The route's parameter only seeds the first state. A later change of it doesn't touch filters
  // that are already in use.
  const [filters, setFilters] = useState<TaskFilters>({ checklistId: filterChecklistId });
  const sheet = useRef<MyTasksTaskSheetHandle>(null);

  const tasks = data?.tasks ?? none;
  // Only the checklist filter counts here, so choosing a school doesn't empty the row of chips.
  // The check that follows sets state while rendering: React then renders this component again at
  // once, and it ends there because the school is undefined the second time.
  const schools = useMemo(() => findSchools(tasks, filters), [tasks, filters]);
  // with a school's last task its chip goes, and nobody could take the filter away any more
  if (filters.school && !schools.includes(filters.school)) setFilters({ ...filters, school: undefined });
  const shown = useMemo(() => showTasks(tasks, filters), [tasks, filters]);
  // Taken from the filtered tasks, so once a checklist is chosen the map holds that one at most.
  // If the chosen id isn't in it, the title passed on is still a string and not undefined, which
  // tells a choice without a title from no choice.
  const checkLists = useMemo(() => findChecklists(shown), [shown]);
  // Together with the next line this splits the shown tasks in two: each lands in exactly one of
  // the lists, in its former order.
  const done = useMemo(() => shown.filter(({ completed }) => completed), [shown]);
  const open = useMemo(() => shown.filter(({ completed }) => !completed), [shown]);
  const itemLayoutAnimation = useSlide(open);
  const { bottom } = useSafeAreaInsets();
  // The callback tests the one task against the current filters and clears both if it wouldn't
  // pass. With a school chosen, a task without a school would otherwise stay out of sight. The
  // remaining props are spread first on the list, so those written out there win over them.
  const { awaitTask, ...listProps } = useNewTask(tasks, open, (task) => {
    if (showTasks([task], filters).length === 0) setFilters({});
  });

  // Serves both lists and turns the state around: a completed task is activated, an open one
  // completed. Failures are reported by the mutation's onError.
  const tick = ({ task_id, completed }: PortalTask) =>
    updateTasks({ taskIds: [task_id], action: completed ? 'activate' : 'complete' });
  // With a task the sheet edits it; the add button passes an empty object instead, which gives a
  // blank form.
  const edit = (task: PortalTask) => sheet.current?.present({ task });

  // The skeleton shows only while there is neither data nor a failure. A failure without data goes
  // to the empty list, which offers a retry, and one with data leaves the tasks in view. The sheet
  // stands outside this choice, so it stays mounted when the skeleton gives way to the list.
  return (
    <View style={styles.page}>
      <MyTasksHeader />
      {!data && !hasFailed(query) ? (
        <MyTasksSkeleton />
      ) : (
        <>
          {shown.length > 0 && (
            <MyTasksFilter
              schools={schools}
              chosen={filters.school}
              onChange={(next) => setFilters({ ...filters, school: next })}
            />
          )}
          <MyTasksActionsTask
            checkLists={checkLists}
            chosenTitle={filters.checklistId && (checkLists.get(filters.checklistId) ?? '')}
            onChange={(checklistId) => setFilters({ ...filters, checklistId })}
            onAddPress={() => sheet.current?.present({})}
          />
          <Animated.FlatList
            {...listProps}
            data={open}
            keyExtractor={getId}
            renderItem={({ item }) => <MyTasksTask task={item} onPress={tick} onMorePress={edit} />}
            ListHeaderComponent={
              done.length > 0 ? (
                <MyTasksCompletedTasks tasks={done} onTaskPress={tick} onShowMorePress={edit} />
              ) : undefined
            }
            ListEmptyComponent={
              <MyTasksEmptyState>
                {data ? (
                  <NovariText type="body" size="sm" weight="regular" color={neutrals[600]} style={styles.centered}>
                    Press "Add Task" for whatever you want to remember.
                  </NovariText>
                ) : (
                  <LoadFailure
                    text="We couldn't load your tasks. Check your connection, then try again."
                    onRetry={query.refetch}
                  />
                )}
              </MyTasksEmptyState>
            }
            itemLayoutAnimation={itemLayoutAnimation}
            windowSize={5}
            showsVerticalScrollIndicator={false}
            style={fill}
            contentContainerStyle={[rows, { paddingBottom: bottom + spacing.lg }]}
          />
        </>
      )}
      <MyTasksTaskSheet ref={sheet} onCreate={awaitTask} />
    </View>
  );
}

/**
 * The back button is left out when there is no screen to return to, as when the app was opened
 * right here.
 */
function MyTasksHeader() {
  const router = useRouter();
  const canGoBack = useCanGoBack();
  return (
    <View style={styles.header}>
      {canGoBack && (
        <PressToScale aria-label="Go back" hitSlop={10} style={back} onPress={() => router.back()}>
          <IconIndex.v2.ChevronLeft width={28} height={28} color={neutrals[500]} />
        </PressToScale>
      )}
      <NovariText type="body" size="xl" weight="bold" role="heading">
        Your Tasks
      </NovariText>
      <NovariText type="body" size="md" weight="regular">
        Stay on top of your application process!
      </NovariText>
    </View>
  );
}

/**
 * The heading is fixed and the caller puts in what follows: a hint when the tasks have loaded, or
 * the failure with its retry.
 */
function MyTasksEmptyState({ children }: { children: ReactNode }) {
  return (
    <View style={styles.empty}>
      <NovariText type="body" size="xl" weight="bold">
        You have no tasks
      </NovariText>
      {children}
    </View>
  );
}

/**
 * Stands in for the filter row and the cards. The shares add up to 100, so after the gaps the
 * three blocks take 40, 25 and 35 percent of the width; they are also the keys and must differ.
 */
function MyTasksSkeleton() {
  return (
    <View role="progressbar" aria-label="Loading" style={styles.skeleton}>
      <Skeleton.Group show>
        <View style={styles.skeletonRow}>
          {[40, 25, 35].map((share) => (
            <View key={share} style={{ flex: share }}>
              <Skeleton height={30} />
            </View>
          ))}
        </View>
        {[1, 2, 3, 4, 5, 6].map((card) => (
          <Skeleton key={card} width="100%" height={70} />
        ))}
      </Skeleton.Group>
    </View>
  );
}

const back = { alignSelf: 'flex-start', marginLeft: -8 } as const;
/**
 * Kept outside the component so that the list gets the same function on every render.
 */
const getId = ({ task_id }: PortalTask) => task_id;
/**
 * The components above use this too. That works because they run only after the whole module has
 * been evaluated.
 */
const { spacing } = lightTheme;
// the cards' shadows need some room too
const rows = plainStyle({ gap: spacing.sm, paddingHorizontal: spacing.sm, paddingTop: spacing.xxs });
const fill = plainStyle({ flex: 1 });
/**
 * The top inset is part of the header's own padding, so the page's background reaches up behind
 * the status bar.
 */
const styles = StyleSheet.create(({ colors }, rt) => ({
  page: { flex: 1, gap: spacing.sm, backgroundColor: colors.brand.white },
  header: { gap: spacing.xxs, paddingTop: rt.insets.top + spacing.sm, paddingHorizontal: spacing.sm },
  empty: { alignItems: 'center', gap: spacing.xxs, paddingVertical: spacing.lg },
  centered: { textAlign: 'center' },
  skeleton: { gap: spacing.sm, paddingHorizontal: spacing.sm },
  skeletonRow: { flexDirection: 'row', gap: spacing.xs },
}));
