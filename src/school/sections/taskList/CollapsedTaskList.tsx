/*
 * Draws the short task list as rows that can be ticked. It changes no task itself: a press hands
 * the whole task to the caller's onTaskChanged, and the row looks different once the caller passes
 * a changed task back in. The only state kept here is whether a row is being pressed, which
 * shrinks its box for that time.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { InstitutionalTask } from '@/services/applications/PortalTask';

type Props = { tasks: readonly InstitutionalTask[]; onTaskChanged: (task: InstitutionalTask) => void };

/** The first two tasks, done or not. */
export function CollapsedTaskList({ tasks, onTaskChanged }: Props) {
  // Done tasks aren't skipped, so of A, B and C the rows are A and B whatever their state, and a
  // ticked row keeps its place as long as the caller keeps the order.
  return (
    <View style={styles.list}>
      {tasks.slice(0, 2).map((task) => (
        <Animated.View key={task.taskId} layout={LinearTransition.duration(350)}>
          <CollapsedTaskListItem task={task} onPress={() => onTaskChanged(task)} />
        </Animated.View>
      ))}
    </View>
  );
}

function CollapsedTaskListItem({ task, onPress }: { task: InstitutionalTask; onPress: () => void }) {
  // Kept by each row for itself, so a press scales only its own box, to 0.9 and back.
  const [isPressed, setIsPressed] = useState(false);
  // Only null means open; which date it holds makes no difference.
  const isCompleted = task.completedAt !== null;
  const Box = isCompleted ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  return (
    <Pressable
      role="checkbox"
      aria-checked={isCompleted}
      aria-label={task.taskName}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={styles.row}
    >
      <Animated.View
        style={cssTransition('transform', { transform: [{ scale: isPressed ? 0.9 : 1 }] }, { duration: 200 })}
      >
        <Box width={24} height={24} color={lightTheme.colors.neutrals[400]} />
      </Animated.View>
      <NovariText
        type="body"
        size="sm"
        weight="medium"
        numberOfLines={2}
        adjustsFontSizeToFit
        style={[styles.name, isCompleted && styles.done]}
      >
        {task.taskName}
      </NovariText>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 32 },
  name: { flexShrink: 1 },
  done: { opacity: 0.4, textDecorationLine: 'line-through' },
}));
