/*
 * Lets the student tick deadlines in a sheet and hands the result to savedListDeadlineUtils. The
 * deadlines and their entry arrive through the sheet's handle when it is presented, and the
 * content copies the deadlines into its own state. Presses change that copy alone; the reminders
 * are touched by the two foot buttons. Both buttons go through finish, which closes the sheet
 * after success and leaves it open after a failure.
 */
import dayjs from 'dayjs';
import { type Ref, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { Sheet, SheetFoot, type SheetHandle } from '@/design/sheets/Sheet';
import { SheetButtons } from '@/design/sheets/SheetButtons';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { type DeadlineReminder, savedListDeadlineUtils } from '@/services/reminders/savedListDeadlineUtils';
import { tellRemindersFailed } from '@/services/reminders/tellRemindersFailed';
import type { SavedEntry } from './savedList';

const { black, neutrals } = lightTheme.colors;

type Data = { deadlines: DeadlineReminder[]; item: SavedEntry };
/**
 * The caller must present both the deadlines and the entry: the entry's id and name are needed
 * again when saving.
 */
export type ManageDeadlinesHandle = SheetHandle<Data>;

/** Which deadlines of a school the device reminds of. */
export function ManageDeadlinesBottomSheet({ ref }: { ref?: Ref<ManageDeadlinesHandle> }) {
  return <Sheet<Data> ref={ref}>{(data, close) => <ManageDeadlinesContent {...data} onClose={close} />}</Sheet>;
}

function ManageDeadlinesContent({ deadlines, item, onClose }: Data & { onClose: () => void }) {
  // Taken once, when the content mounts; a later change of the prop would not reach these rows.
  // The type serves as a row's identity, both as React key and when toggling, so two rows of one
  // type would flip together.
  const [rows, setRows] = useState(deadlines);
  // The reminder functions are given a number, while an entry carries its id as entityId;
  // MySchoolListScreen converts it in the same way before it reads the reminders.
  const inunId = Number(item.entityId);

  // The work has already begun when its promise arrives here. Closing waits for it, because a
  // sheet closed at once would have no choice left to show if saving failed.
  const finish = async (change: Promise<void>) => {
    try {
      await change;
      onClose();
    } catch (error) {
      // the sheet stays, with the student's choice in it
      tellRemindersFailed(error);
    }
  };

  return (
    <View style={styles.content}>
      <NovariText type="body" size="lg" weight="bold" role="heading">
        Manage Deadline Applications
      </NovariText>
      <View>
        {rows.map((row) => (
          <DeadlineRow
            key={row.type}
            deadline={row}
            onPress={() =>
              setRows(rows.map((other) => (other.type === row.type ? { ...other, enabled: !other.enabled } : other)))
            }
          />
        ))}
      </View>
      <SheetFoot>
        <SheetButtons
          left={{ title: 'Clear All', onPress: () => finish(savedListDeadlineUtils.clearAllDeadlines(inunId)) }}
          right={{
            title: 'Save',
            // The whole list goes along, unticked rows included, so the receiver can tell from
            // each row's enabled flag what was switched off.
            onPress: () => finish(savedListDeadlineUtils.saveAllDeadlines(inunId, item.name, rows)),
          }}
        />
      </SheetFoot>
    </View>
  );
}

/**
 * Holds no state of its own: the tick comes from the deadline, and a press asks the parent to
 * replace the rows.
 */
function DeadlineRow({ deadline, onPress }: { deadline: DeadlineReminder; onPress: () => void }) {
  const { type, date, enabled } = deadline;
  const color = enabled ? black : neutrals[400];
  const ink = cssTransition('color', { color }, { duration: 300 });
  // Needs its capital letter, since JSX would take a lower-case name for a built-in element and
  // not for this variable.
  const Box = enabled ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  // The day has two digits, so the fifth of January 2026 reads "Jan 05, 2026". The same text goes
  // into the spoken label.
  const day = dayjs(date).format('MMM DD, YYYY');
  return (
    <Pressable
      role="checkbox"
      aria-checked={enabled}
      aria-label={`${type}, ${day}`}
      onPress={onPress}
      style={styles.row}
    >
      <View style={styles.texts}>
        <NovariAnimatedText type="body" size="md" weight="medium" style={ink}>
          {type}
        </NovariAnimatedText>
        <NovariAnimatedText type="body" size="sm" weight="regular" style={ink}>
          {day}
        </NovariAnimatedText>
      </View>
      <Box color={color} />
    </Pressable>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  content: { gap: spacing.sm, paddingHorizontal: spacing.sm },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    minHeight: 56,
  },
  texts: { flexShrink: 1, gap: spacing.xxs },
}));
