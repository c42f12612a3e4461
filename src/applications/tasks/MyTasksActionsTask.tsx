/*
 * The row of actions above a task list: one that filters by checklist and one that adds a task.
 * While no checklist is chosen, the first opens a sheet to pick one; once one is, it shows that
 * title and takes the filter off. The choice belongs to the parent, which hears of it through
 * onChange and answers with chosenTitle.
 */
import { useRef } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { MyTasksChecklistSheet } from './MyTasksChecklistSheet';

const { boldPurple } = lightTheme.colors.brand;

type Props = {
  /** Id and title */
  checkLists: Map<string, string>;
  /** Of the checklist whose tasks alone are shown; empty when none of them tells */
  chosenTitle?: string;
  /**
   * Gets undefined when the filter is taken off.
   */
  onChange: (checklistId?: string) => void;
  onAddPress: () => void;
};

/**
 * The test is against undefined, not for truthiness: an empty title still means that a filter is
 * on, and the student needs the cross to get rid of it. The label then says "this one" in place of
 * the title.
 */
export function MyTasksActionsTask({ checkLists, chosenTitle, onChange, onAddPress }: Props) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <View style={styles.row}>
      {chosenTitle !== undefined ? (
        <Action
          Sign={IconIndex.v2.Close}
          title={chosenTitle}
          label={`Show all checklists, not only ${chosenTitle || 'this one'}`}
          onPress={() => onChange(undefined)}
        />
      ) : (
        <Action Sign={IconIndex.v2.Checklist} title="Filter checklists" onPress={() => sheet.current?.present()} />
      )}
      <Action Sign={IconIndex.v2.Plus} title="Add Task" onPress={onAddPress} />
      <MyTasksChecklistSheet ref={sheet} checkLists={checkLists} onCheckListSelected={onChange} />
    </View>
  );
}

/**
 * Without a label, screen readers fall back on the visible title.
 */
type ActionProps = { Sign: Icon; title: string; label?: string; onPress: () => void };

function Action({ Sign, title, label, onPress }: ActionProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.action, pressed && styles.pressed]}
    >
      <Sign width={15} height={15} color={boldPurple} />
      <NovariText type="body" size="sm" weight="bold" color={boldPurple} style={styles.title}>
        {title}
      </NovariText>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ opacity, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
  },
  action: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: spacing.xxs, minHeight: 28 },
  pressed: { opacity: opacity[50] },
  title: { flexShrink: 1 },
}));
