/*
 * Draws one task as a checkbox with its text, and below it a smaller row with the checklist's
 * title and the due date. It keeps no state: whether the task is done or still being saved comes
 * in through props, and a press only calls back. TaskSection also uses it without a callback, as a
 * plain line that says there are no tasks.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { BackpackTask } from '../BackpackCounts';
import { dueColors, dueLabel } from './dueLabel';

const { brand, neutrals } = lightTheme.colors;

type Props = {
  taskText: string;
  isCompleted?: boolean;
  /** The last change is on its way. */
  isPending?: boolean;
  dueDate?: string | null;
  /**
   * Picks the colour of the due label and nothing else; its words come from dueDate alone.
   */
  priority?: BackpackTask['priority'];
  checklist_title?: string;
  /** Without it the box can't be ticked. */
  onToggleComplete?: () => void;
};

/**
 * While isPending is true the box takes no press, so a second change of the same task can't start
 * before the first has been answered.
 */
export function TaskItem({
  taskText,
  isCompleted = false,
  isPending = false,
  dueDate,
  priority = 'none',
  checklist_title,
  onToggleComplete,
}: Props) {
  // The capital letter matters: JSX takes a lower-case name for a built-in element and not for
  // this variable.
  const Box = isCompleted ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  // Null for a missing or empty date, and also for one that dueLabel can't read. Without a
  // checklist title either, the whole row of details is left out.
  const due = dueDate ? dueLabel(dueDate) : null;
  return (
    <View style={styles.task}>
      <View style={styles.line}>
        <Pressable
          role="checkbox"
          aria-label={taskText}
          aria-checked={isCompleted}
          disabled={!onToggleComplete || isPending}
          onPress={onToggleComplete}
          style={styles.box}
        >
          <Box color={isCompleted ? brand.lightPurple : neutrals[400]} />
        </Pressable>
        <NovariText type="body" size="md" weight="medium" style={[styles.text, isCompleted && styles.doneText]}>
          {taskText}
        </NovariText>
      </View>
      {checklist_title || due ? (
        <View style={[styles.details, isCompleted && styles.doneDetails]}>
          <NovariText type="label" size="sm" weight="medium" style={[styles.checklist, isCompleted && styles.struck]}>
            {checklist_title}
          </NovariText>
          {due && (
            <NovariText
              type="label"
              size="sm"
              weight="bold"
              color={dueColors[priority]}
              style={isCompleted && styles.struck}
            >
              {due}
            </NovariText>
          )}
        </View>
      ) : null}
    </View>
  );
}

const BOX = 24;
/** The box takes a press this far around it. */
const AROUND = 8;

/**
 * The negative margin takes back the box's padding on three sides, so the icon keeps to the edge
 * while the press area reaches 8 further. On the right the padding stays, so the text starts at 24
 * + 8 + spacing.xxs, and the details are indented by the same sum. Change one and the other has to
 * follow.
 */
const styles = StyleSheet.create(({ colors, spacing }) => ({
  task: { gap: spacing.xxs },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  box: { margin: -AROUND, marginRight: 0, padding: AROUND },
  text: { flex: 1, color: colors.brand.solidBlack },
  doneText: { textDecorationLine: 'line-through', color: colors.brand.lightPurple },
  details: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingLeft: BOX + AROUND + spacing.xxs,
  },
  doneDetails: { opacity: 0.6 },
  checklist: { flex: 1, fontStyle: 'italic', color: colors.neutrals[500] },
  struck: { textDecorationLine: 'line-through' },
}));
