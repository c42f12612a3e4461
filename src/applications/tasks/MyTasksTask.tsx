/*
 * Draws one task as a card with a checkbox, its title, school, tag, effort and due date. It holds
 * no state: presses hand the whole task to the parent, and the card changes only when a new task
 * comes in. The checkbox and the effort marks are exported, so they can be used without the card.
 */
import dayjs from 'dayjs';
import { memo } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { readStoredDay } from '@/core/utils/calendarDay';
import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { isBeingCreated } from '@/services/applications/editTaskList';
import type { PortalTask } from '@/services/applications/PortalTask';
import { EFFORT_EMOJI, effortLevels } from './effortLevels';
import { getDueDateColor } from './taskFilters';

const { brand, neutrals } = lightTheme.colors;

type Props = {
  task: PortalTask;
  onPress: (task: PortalTask) => void;
  onMorePress: (task: PortalTask) => void;
};

/**
 * memo compares the props by identity. A changed task must therefore arrive as a new object, as
 * one altered in place would leave the old card on screen.
 */
export const MyTasksTask = memo(function MyTasksTask({ task, onPress, onMorePress }: Props) {
  // Without a day, the date is left out altogether. Its colour depends on the calendar days left:
  // a day past gives error 700, today up to 7 days error 500, 8 to 30 orange, and 31 or more
  // success. The screen shows the short month, while the label spells it out for a screen reader.
  const due = readStoredDay(task.due_date);
  // While the task is being created, both the checkbox and the edit button are off, so the parent
  // gets no tick or edit for it from here.
  const isDisabled = isBeingCreated(task);
  return (
    <View style={styles.card}>
      <MyTasksCheckBox
        label={task.task}
        completed={task.completed}
        disabled={isDisabled}
        onPress={() => onPress(task)}
      />
      <View style={styles.content}>
        <View style={styles.line}>
          <View style={styles.fill}>
            <NovariText type="body" size="md" weight="regular" numberOfLines={3} adjustsFontSizeToFit>
              {task.task}
            </NovariText>
            {!!task.school_name && (
              <NovariText type="body" size="sm" weight="medium" color={brand.lightPurple}>
                {task.school_name}
              </NovariText>
            )}
          </View>
          <Pressable
            role="button"
            aria-label={`Edit ${task.task}`}
            disabled={isDisabled}
            hitSlop={12}
            onPress={() => onMorePress(task)}
          >
            <IconIndex.v2.VerticalDots color={neutrals[500]} />
          </Pressable>
        </View>
        <View style={styles.line}>
          <View style={styles.details}>
            <BadgeV2 size="md" color="gray" label={task.tag ?? ''} containerStyle={styles.tag} />
            <EffortMarks effort={task.expected_effort ?? 0} />
          </View>
          {due && (
            <NovariText
              type="body"
              size="sm"
              weight="medium"
              color={getDueDateColor(due, lightTheme)}
              numberOfLines={1}
              aria-label={`Due ${dayjs(due).format('MMMM Do')}`}
              style={styles.due}
            >
              {dayjs(due).format('MMM Do')}
            </NovariText>
          )}
        </View>
      </View>
    </View>
  );
});

/**
 * The label is not drawn. It is there for screen readers, which would otherwise announce a
 * checkbox without saying of what.
 */
type CheckBoxProps = { label: string; completed: boolean; onPress: () => void; disabled?: boolean };

/**
 * The tick follows the completed prop alone. A press only calls onPress, so nothing changes on
 * screen until the owner passes the new value. The slop of 12 on each side makes the small icon
 * easier to hit.
 */
export function MyTasksCheckBox({ label, completed, onPress, disabled = false }: CheckBoxProps) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={completed}
      aria-label={label}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
    >
      {completed ? (
        <IconIndex.v2.CheckboxChecked color={brand.lightPurple} />
      ) : (
        <IconIndex.v2.CheckboxEmpty color={neutrals[400]} />
      )}
    </Pressable>
  );
}

/**
 * Draws the emoji once per level and fades those above the effort. For 2, levels 1 and 2 are full
 * and 3 is faint; for 0, which the card also passes when the effort is missing, all three are
 * faint. The row counts as one image with a single label, so a screen reader doesn't read out
 * three emojis.
 */
export function EffortMarks({ effort }: { effort: number }) {
  return (
    <View role="img" aria-label={`Expected effort: ${effort} of 3`} style={styles.marks}>
      {effortLevels.map((level) => (
        <NovariText key={level} type="body" size="sm" weight="regular" style={effort < level && styles.faint}>
          {EFFORT_EMOJI}
        </NovariText>
      ))}
    </View>
  );
}

/**
 * The content takes the width that the checkbox leaves. Within the lower line the details may
 * shrink and wrap, which keeps a long tag from pushing the date out of the card.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  fill: { flex: 1 },
  card: {
    ...shadowStyle,
    flexDirection: 'row',
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  content: { flex: 1, gap: spacing.xs },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  details: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flexShrink: 1, gap: spacing.xs },
  tag: { flexShrink: 1 },
  // a browser would cut the date before it breaks the tag's line
  due: { flexShrink: 0 },
  marks: { flexDirection: 'row' },
  faint: { opacity: opacity[50] },
}));
