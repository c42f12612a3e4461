import { useEffect, useRef, useState } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { lightTheme } from '@/design/theme/lightTheme';
import { checkListUtils } from '@/services/applications/checkListUtils';
import type { CheckListCardProps } from './CheckListCardProps';
import { CheckListCheckbox } from './CheckListCheckbox';
import { CheckListTitle } from './CheckListTitle';

/** The tick can be seen for a moment before the next task takes its place (ms). */
const PAUSE = 400;
const TURN = 200;

/** A checklist with nothing but its next task. */
export function SmallestCheckList({ checkList, onTaskChanged, onViewTasksPress }: CheckListCardProps) {
  const { checklist_id, title, sortedTaskStatus } = checkList;
  const isComplete = !checkListUtils.hasNotCompletedTasks(checkList);
  const next = sortedTaskStatus.find(({ completed }) => !completed) ?? sortedTaskStatus[0];
  const { shownId, turnStyle } = useTurn(next?.taskId);
  const task = sortedTaskStatus.find(({ taskId }) => taskId === shownId) ?? next;
  const { tickedId, tick } = useTick((taskId) => onTaskChanged(checklist_id, taskId, true));

  return (
    <CloudGradient style={styles.card}>
      <CheckListTitle
        title={title ?? ''}
        color={lightTheme.colors.brand.boldPurple}
        checkListCompleted={isComplete}
        onCtaPress={() => onViewTasksPress(checkList)}
      />
      {task && (
        <Animated.View style={turnStyle}>
          <CheckListCheckbox
            size="small"
            checked={task.completed || tickedId === task.taskId}
            disabled={isComplete || tickedId !== undefined}
            label={checkListUtils.findTaskNameByTaskId(checkList, task.taskId)}
            onPress={() => (task.completed ? void onTaskChanged(checklist_id, task.taskId, false) : tick(task.taskId))}
          />
        </Animated.View>
      )}
    </CloudGradient>
  );
}

/** When another task takes the row, the old one turns away before the new one turns in. */
function useTurn(nextId: string | undefined) {
  const [shownId, setShownId] = useState(nextId);
  const angle = useSharedValue(0);
  const isFirst = useRef(true);

  useEffect(() => {
    if (nextId === shownId) return;
    angle.value = withTiming(90, { duration: TURN });
    const timer = setTimeout(() => setShownId(nextId), TURN);
    return () => clearTimeout(timer);
  }, [nextId, shownId, angle]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new task turns in, but for the first one
  useEffect(() => {
    if (!isFirst.current)
      angle.value = withSequence(withTiming(-90, { duration: 0 }), withTiming(0, { duration: TURN }));
    isFirst.current = false;
  }, [shownId]);

  const turnStyle = useAnimatedStyle(() => ({
    opacity: 1 - Math.abs(angle.value) / 90,
    transform: [{ perspective: 1000 }, { rotateX: `${angle.value}deg` }],
    backfaceVisibility: 'hidden',
  }));
  return { shownId, turnStyle };
}

/** Ticks a task at once, and writes it after the pause, or right away when the student leaves before. */
function useTick(write: (taskId: string) => Promise<void>) {
  const [tickedId, setTickedId] = useState<string>();
  const waiting = useRef<() => void>(undefined);
  useEffect(() => () => waiting.current?.(), []);

  const tick = (taskId: string) => {
    setTickedId(taskId);
    const timer = setTimeout(() => waiting.current?.(), PAUSE);
    waiting.current = () => {
      clearTimeout(timer);
      waiting.current = undefined;
      void write(taskId).finally(() => setTickedId(undefined));
    };
  };
  return { tickedId, tick };
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  card: { gap: spacing.xs, padding: spacing.sm, borderRadius: radius.mdlg, overflow: 'hidden' },
}));
