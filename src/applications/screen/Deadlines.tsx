/*
 * Shows a school's deadlines on a card, earliest first, with a single switch that sets or cancels
 * the reminders for them. The row becomes dated entries with a notification identifier each; those
 * identifiers go to useDeadlineReminders, and the reminders it hands back decide how the switch
 * stands. No switch state is kept here, so a press shows only once that hook reports the change.
 * Passed dates stay in the list, struck through, but count neither for the switch nor for new
 * reminders.
 */
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { Switch } from '@/design/buttons/Switch';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { getDeadlines, isPast } from '@/services/applications/deadlines';
import { applicationDeadlineUtils } from '@/services/reminders/applicationDeadlineUtils';
import { scheduledReminders } from '@/services/reminders/scheduledReminders';
import { tellRemindersFailed } from '@/services/reminders/tellRemindersFailed';
import { useDeadlineReminders } from '@/services/reminders/useDeadlineReminders';
import { RequirementCard } from './RequirementCard';

const { brand, neutrals } = lightTheme.colors;
/**
 * Called without their object from here on, so none of the three may rely on `this`.
 */
const { getDeadlineNotificationIdentifier, getDeadlineColor, scheduleDeadlineNotification } = applicationDeadlineUtils;

type Props = {
  row?: ApplicationRequirementsRow;
  /**
   * Without it, Learn More stays visible but can't be pressed.
   */
  onLearnMore?: () => void;
  /** Whether reminders may be set; where not, it shows the student why. */
  checkPushPermissions: () => Promise<boolean>;
};

/** When a school wants its application, and one switch for all reminders of it. */
export function Deadlines({ row, onLearnMore, checkPushPermissions }: Props) {
  const deadlines = useMemo(() => {
    // The identifier is built from school and deadline type, and the type alone is the React key
    // below, so a school may have only one deadline of each type.
    const all = (row ? getDeadlines(row) : []).map((deadline) => ({
      ...deadline,
      identifier: getDeadlineNotificationIdentifier(row?.inun_id ?? '', deadline.type),
    }));
    // sort works in place, but on the new array that map made, so whatever getDeadlines returned
    // keeps its order.
    return all.sort((first, second) => first.date.getTime() - second.date.getTime());
  }, [row]);
  // Memoized so that the hook gets the same array until the row changes, not a new one on every
  // render.
  const identifiers = useMemo(() => deadlines.map(({ identifier }) => identifier), [deadlines]);
  const { reminders } = useDeadlineReminders({ identifiers });
  const coming = deadlines.filter((deadline) => !isPast(deadline));
  // With two coming deadlines and a reminder for one, the switch is off, and turning it on
  // schedules both. The length check is needed because every() is true for an empty list: a school
  // whose dates have all passed would show the switch as on.
  const areAllOn = coming.length > 0 && coming.every(({ identifier }) => reminders.includes(identifier));

  // Nothing is caught in here: a rejection from either path reaches the switch's handler, which
  // answers with tellRemindersFailed.
  const change = async (isOn: boolean) => {
    // Stands before the permission check, so reminders can be cancelled even where new ones aren't
    // allowed.
    if (!isOn) return scheduledReminders.cancel(reminders);
    if (!row || !(await checkPushPermissions())) return;
    // One after the other: with three deadlines and no reminders yet, a failure at the second
    // leaves the first scheduled, the third untried and the switch off.
    for (const { identifier, date, type } of coming) {
      await scheduleDeadlineNotification(identifier, row.inun_id, date, row.NAME ?? '', type);
    }
  };

  return (
    <RequirementCard>
      <View style={styles.header}>
        <NovariText type="body" size="md" weight="regular" role="heading" color={neutrals[900]} style={styles.fill}>
          Dates and deadlines
        </NovariText>
        <Pressable role="button" disabled={!onLearnMore} hitSlop={10} onPress={onLearnMore} style={styles.row}>
          <NovariText type="body" size="sm" weight="regular" color={brand.lightPurple}>
            Learn More
          </NovariText>
          <IconIndex.v2.Info width={15} height={15} color={brand.lightPurple} />
        </Pressable>
      </View>
      <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
        *Dates & deadlines for international students can vary sometimes
      </NovariText>
      {deadlines.length === 0 ? (
        <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
          Rolling Admissions
        </NovariText>
      ) : (
        <View style={styles.row}>
          <IconIndex.v2.Bell width={20} height={20} color={neutrals[500]} />
          <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} style={styles.fill}>
            Turn on all reminders
          </NovariText>
          <Switch
            aria-label="Turn on all reminders"
            value={areAllOn}
            onValueChange={(isOn) => change(isOn).catch(tellRemindersFailed)}
            // white on the white card couldn't be seen
            trackColor={{ false: neutrals[300], true: brand.boldPurple }}
            thumbColor={brand.white}
            style={styles.switch}
          />
        </View>
      )}
      {deadlines.map(({ type, date }) => (
        <Deadline key={type} decision={type} date={date} />
      ))}
    </RequirementCard>
  );
}

function Deadline({ decision, date }: { decision: string; date: Date }) {
  const isOver = isPast({ date });
  // diff cuts off part days: 36 hours ahead counts as 1, 12 hours as 0. A passed date gets its
  // colour without asking getDeadlineColor, so no negative count from here reaches it.
  const color = isOver ? neutrals[900] : getDeadlineColor(dayjs(date).diff(dayjs(), 'day'), lightTheme);
  return (
    <View style={[styles.deadline, isOver && styles.past]}>
      <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} style={isOver && styles.struck}>
        {decision}
      </NovariText>
      <NovariText type="body" size="sm" weight="regular" color={color} style={isOver && styles.struck}>
        {dayjs(date).format('MMMM DD')}
      </NovariText>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  fill: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  switch: { transform: [{ scale: 0.85 }] },
  deadline: {
    gap: spacing.xxs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.neutrals[50],
  },
  past: { opacity: opacity[50] },
  struck: { textDecorationLine: 'line-through' },
}));
