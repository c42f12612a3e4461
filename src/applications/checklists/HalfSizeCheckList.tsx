/*
 * Draws a card with a checklist's title, up to three of its tasks and a button to see them all. It
 * holds no state: a tick goes to `onTaskChanged` with the opposite value, and the rows move only
 * when the changed checklist comes back in. Keys made from the task ids let a row that stays glide
 * to its new place while others enter or leave.
 */
import { Pressable } from 'react-native';
import Animated, { FadeInUp, FadeOutDown, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { checkListUtils } from '@/services/applications/checkListUtils';
import type { CheckListCardProps } from './CheckListCardProps';
import { CheckListCheckbox } from './CheckListCheckbox';
import { CheckListTitle } from './CheckListTitle';

const { boldPurple } = lightTheme.colors.brand;
const MOST = 3;

// keyframes of one's own would pin the rows to their first place in a browser
const fromAbove = FadeInUp.duration(300);
const toBelow = FadeOutDown.duration(300);

/** A checklist with its next tasks. What is ticked makes room for what is open. */
export function HalfSizeCheckList({ checkList, onTaskChanged, onViewTasksPress }: CheckListCardProps) {
  const { checklist_id, title, sortedTaskStatus } = checkList;
  // Once all is done the boxes are disabled, so a finished checklist can't be reopened from this
  // card.
  const isComplete = !checkListUtils.hasNotCompletedTasks(checkList);
  // Filtering twice keeps the given order within each group. With A done and B, C, D open the
  // result is B, C, D, A, and the first three are shown. If B is then ticked and the given order
  // stays, it becomes C, D, A, B: B leaves and A enters.
  const tasks = [
    ...sortedTaskStatus.filter(({ completed }) => !completed),
    ...sortedTaskStatus.filter(({ completed }) => completed),
  ];
  return (
    <CloudGradient style={styles.card}>
      <CheckListTitle title={title ?? ''} color={boldPurple} checkListCompleted={isComplete} />
      {tasks.slice(0, MOST).map(({ taskId, completed }) => (
        <Animated.View
          key={`${checklist_id}-${taskId}`}
          entering={fromAbove}
          exiting={toBelow}
          layout={LinearTransition}
        >
          <CheckListCheckbox
            size="small"
            checked={completed}
            disabled={isComplete}
            label={checkListUtils.findTaskNameByTaskId(checkList, taskId)}
            onPress={() => onTaskChanged(checklist_id, taskId, !completed)}
          />
        </Animated.View>
      ))}
      <CheckListViewTasksButton tasks={tasks.length} onPress={() => onViewTasksPress(checkList)} />
    </CloudGradient>
  );
}

/**
 * `tasks` is the full count, ticked ones included, and not the number of rows on the card.
 */
function CheckListViewTasksButton({ onPress, tasks }: { onPress: () => void; tasks: number }) {
  return (
    <Pressable role="button" hitSlop={8} onPress={onPress} style={styles.viewTasks}>
      <NovariText type="body" size="sm" weight="bold" color={boldPurple}>
        {`View ${tasks} tasks`}
      </NovariText>
      <IconIndex.v2.ArrowRight width={18} height={18} color={boldPurple} />
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` cuts the background and the moving rows off at the rounded corners.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  card: { gap: spacing.xs, padding: spacing.sm, borderRadius: radius.mdlg, overflow: 'hidden' },
  viewTasks: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-end', gap: spacing.xxs },
}));
