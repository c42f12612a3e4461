/*
 * Lists the upcoming tasks under a heading with a link to all of them. The stored tasks are one
 * source and the ticks of useTaskTicks the other: for each row a tick, if there is one, wins over
 * the stored state. A press on a box goes to toggle, which changes the ticks and so draws the row
 * anew before the update has been answered.
 */
import { router } from 'expo-router';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useAreTasksCounted } from '../useAreTasksCounted';
import { useBackpackUpcomingTasks } from '../useBackpackDataStore';
import { TaskItem } from './TaskItem';
import { useTaskTicks } from './useTaskTicks';

/** The next tasks, to tick right here. */
export function TaskSection() {
  const { tasks } = useBackpackUpcomingTasks();
  // An empty list says nothing before the counting is done, so "No upcoming tasks" waits for this.
  const isCounted = useAreTasksCounted();
  // Held here once for all rows, keyed by taskId. The update needs the checklist's id as well, and
  // tasks without one are filtered out below.
  const { ticks, toggle } = useTaskTicks();
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <NovariText type="body" size="md" weight="bold" role="heading" style={styles.title}>
          Upcoming Tasks
        </NovariText>
        <PressToScale
          role="link"
          aria-label="View all tasks"
          hitSlop={12}
          onPress={() => router.navigate('/my-tasks')}
          style={viewAll}
        >
          <NovariText type="body" size="sm" weight="medium" color={lightTheme.colors.brand.boldPurple}>
            view all
          </NovariText>
        </PressToScale>
      </View>
      {isCounted && tasks.length === 0 && <TaskItem taskText="No upcoming tasks" />}
      {tasks
        .filter(({ checklist_id }) => checklist_id)
        .map((task) => {
          const tick = ticks[task.taskId];
          // With ?? a tick of false still counts: a stored task that is done and has just been
          // unticked shows as open at once. Without a tick, only a stored true is done; null and
          // undefined are not.
          const isCompleted = tick?.optimisticCompleted ?? task.completed === true;
          return (
            <TaskItem
              key={task.taskId}
              taskText={task.task}
              isCompleted={isCompleted}
              isPending={tick?.isPending}
              dueDate={task.due_date}
              priority={task.priority}
              checklist_title={task.checklist_title}
              onToggleComplete={() => toggle(task, isCompleted)}
            />
          );
        })}
    </View>
  );
}

const viewAll = { minHeight: 32, justifyContent: 'center' } as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  section: { gap: spacing.sm },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.sm },
  title: { flexShrink: 1, color: colors.brand.solidBlack },
}));
