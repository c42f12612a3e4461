/*
 * Draws the full task list, split by completedAt into a folding group of done tasks and the open
 * ones below it. Both parts use the same card, whose check box hands the whole task to the
 * caller's onTaskChanged. Nothing here changes a task: a card moves to the other part once the
 * caller passes the tasks in again with a new completedAt. The only state kept here is whether the
 * group is unfolded.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { EffortMarks, MyTasksCheckBox } from '@/applications/tasks/MyTasksTask';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { Collapsible } from '@/design/surfaces/Collapsible';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { InstitutionalTask } from '@/services/applications/PortalTask';
import { getDueText } from './getDueText';

type Props = { tasks: readonly InstitutionalTask[]; onTaskChanged: (task: InstitutionalTask) => void };

const { neutrals } = lightTheme.colors;

/** What is done in a group that opens, what is open below it. */
export function ExpandedTaskList({ tasks, onTaskChanged }: Props) {
  // This filter and the next test the same field in opposite ways, so a task lands in exactly one
  // part, and both keep the given order. With A done, B open and C done, the group holds A and C,
  // and B stands below.
  const completed = tasks.filter(({ completedAt }) => completedAt !== null);
  const open = tasks.filter(({ completedAt }) => completedAt === null);
  // Without a done task the group is left out, so its title never counts 0. The keys are task ids,
  // which lets an open card glide to its new place when another one leaves the list.
  return (
    <View style={styles.list}>
      {completed.length > 0 && (
        <Animated.View entering={FadeIn.duration(300)} exiting={FadeOut.duration(200)} layout={LinearTransition}>
          <CompletedTasks tasks={completed} onTaskChanged={onTaskChanged} />
        </Animated.View>
      )}
      {open.map((task) => (
        <Animated.View key={task.taskId} layout={LinearTransition.duration(350)}>
          <ExpandedTaskListItem task={task} onTaskChanged={onTaskChanged} />
        </Animated.View>
      ))}
    </View>
  );
}

function CompletedTasks({ tasks, onTaskChanged }: Props) {
  // Starts folded. The group unmounts when its last task is reopened, so it is folded again when
  // the next one is ticked.
  const [isOpen, setIsOpen] = useState(false);
  const title = `${tasks.length} Completed Tasks`;
  // The title is also the button's label, and aria-expanded tells a screen reader what the turned
  // arrow shows.
  return (
    <View style={styles.group}>
      <Pressable
        role="button"
        aria-label={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.groupHeader}
      >
        <NovariText type="body" size="md" weight="medium" color={neutrals[600]}>
          {title}
        </NovariText>
        <Animated.View
          style={cssTransition('transform', { transform: [{ rotate: isOpen ? '180deg' : '0deg' }] }, { duration: 300 })}
        >
          <IconIndex.ArrowDown color={neutrals[400]} />
        </Animated.View>
      </Pressable>
      <Collapsible isOpen={isOpen}>
        <View style={styles.groupList}>
          {tasks.map((task) => (
            <ExpandedTaskListItem key={task.taskId} task={task} onTaskChanged={onTaskChanged} />
          ))}
        </View>
      </Collapsible>
    </View>
  );
}

function ExpandedTaskListItem({
  task,
  onTaskChanged,
}: {
  task: InstitutionalTask;
  onTaskChanged: Props['onTaskChanged'];
}) {
  // Undefined for a task without a date; the footer then has nothing on its right. No time is
  // passed, so the date is compared with the current one.
  const due = getDueText(task.dueDate);
  // The !! keeps an empty tag from being rendered as a bare string, which React Native allows only
  // inside a text. A missing effortLevel counts as 0.
  return (
    <View style={styles.card}>
      <MyTasksCheckBox
        label={task.taskName}
        completed={task.completedAt !== null}
        onPress={() => onTaskChanged(task)}
      />
      <View style={styles.content}>
        <NovariText type="body" size="md" weight="regular" numberOfLines={3} adjustsFontSizeToFit>
          {task.taskName}
        </NovariText>
        <View style={styles.footer}>
          <View style={styles.details}>
            {!!task.tag && <BadgeV2 size="md" color="gray" label={task.tag} containerStyle={styles.tag} />}
            <EffortMarks effort={task.effortLevel ?? 0} />
          </View>
          {due && (
            <NovariText type="body" size="sm" weight="medium" color={due.color} numberOfLines={1} style={styles.due}>
              {due.text}
            </NovariText>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * Shared by the group and the cards, so both seem to lie at the same height.
 */
const softShadow = '1px 1px 15px 0px rgba(56, 39, 187, 0.10)';

/**
 * The content of a card takes the width that the check box leaves, and flexBasis 0 lets a long
 * name wrap instead of widening the row. In the footer the due text keeps its width and the tag
 * gives way.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  // room for the shadows, which the block around the list would cut off
  list: { gap: spacing.xs, padding: spacing.xs },
  group: {
    paddingHorizontal: spacing.xs,
    borderRadius: radius.lg,
    backgroundColor: colors.brand.white,
    boxShadow: softShadow,
  },
  groupHeader: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingHorizontal: spacing.xs,
  },
  groupList: { gap: spacing.sm, padding: spacing.xs, paddingBottom: spacing.sm },
  card: {
    flexDirection: 'row',
    gap: spacing.xs,
    minHeight: 120,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
    boxShadow: softShadow,
  },
  content: { flexGrow: 1, flexShrink: 1, flexBasis: 0, justifyContent: 'space-between' },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flexShrink: 1, gap: spacing.xs },
  tag: { flexShrink: 1 },
  due: { flexShrink: 0 },
}));
