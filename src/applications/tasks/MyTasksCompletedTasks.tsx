/*
 * Draws a card that counts the completed tasks and unfolds to show them. The rows are not built
 * until the card is first opened, then come in batches on a timer until all are drawn. Folding it
 * again stops the timer but keeps the rows already built, so the next opening goes on from there.
 * Presses on a row go straight to the parent's callbacks, as the card changes no task itself.
 */
import { useEffect, useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { Collapsible } from '@/design/surfaces/Collapsible';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { PortalTask } from '@/services/applications/PortalTask';
import { MyTasksTask } from './MyTasksTask';

const { neutrals } = lightTheme.colors;
/** So many tasks are drawn at a time: a year's in one go would stop the page. */
const BATCH = 8;

type Props = {
  tasks: PortalTask[];
  onTaskPress: (task: PortalTask) => void;
  onShowMorePress: (task: PortalTask) => void;
};

/** What is done, folded away above what is still to do. */
export function MyTasksCompletedTasks({ tasks, onTaskPress, onShowMorePress }: Props) {
  // Folded at first, and forgotten when the card unmounts, for instance when the parent has no
  // completed task left to show.
  const [isOpen, setIsOpen] = useState(false);
  // none before the first look at them
  const [drawn, setDrawn] = useState(0);
  // Each run adds one batch, and the new count starts the next run. With 20 tasks, drawn goes 0,
  // 8, 16, 24 and stops there, since 24 is no less than 20. A count past the end is harmless,
  // because slice stops at the last task.
  useEffect(() => {
    if (!isOpen || drawn >= tasks.length) return;
    const timer = setTimeout(() => setDrawn(drawn + BATCH), 16);
    // Drops the pending batch when the card folds, the number of tasks changes or the card
    // unmounts. Without it, an old timer could still set the count.
    return () => clearTimeout(timer);
  }, [isOpen, drawn, tasks.length]);
  // The arrow makes half a turn when open. Both states name a rotation, so the transition has two
  // angles to move between.
  const turn = { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] };
  return (
    <Animated.View entering={FadeIn.duration(300)} exiting={FadeOut.duration(200)} style={card}>
      <Pressable role="button" aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.header}>
        <NovariText type="body" size="md" weight="medium" color={neutrals[600]}>
          {`${tasks.length} Completed Tasks`}
        </NovariText>
        <Animated.View style={cssTransition('transform', turn, { duration: 300 })}>
          <IconIndex.ArrowDown color={neutrals[400]} />
        </Animated.View>
      </Pressable>
      <Collapsible isOpen={isOpen}>
        <View style={styles.tasks}>
          {tasks.slice(0, drawn).map((task) => (
            <MyTasksTask key={task.task_id} task={task} onPress={onTaskPress} onMorePress={onShowMorePress} />
          ))}
        </View>
      </Collapsible>
    </Animated.View>
  );
}

const card = plainStyle({
  ...shadowStyle,
  borderRadius: lightTheme.radius.mdlg,
  backgroundColor: lightTheme.colors.brand.white,
});
const styles = StyleSheet.create(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: spacing.sm,
  },
  tasks: { gap: spacing.sm, paddingHorizontal: spacing.sm, paddingTop: spacing.xxs, paddingBottom: spacing.sm },
}));
