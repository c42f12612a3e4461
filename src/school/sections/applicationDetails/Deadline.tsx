/*
 * Shows one deadline with its date and, in the small size, a switch that sets or cancels a
 * reminder. One identifier, made from the school and the kind of deadline, links the stored
 * reminder to its row. Pressing the bell first asks for permission, then schedules or cancels; the
 * bell's look follows the reminders that the hook reports, not a state kept here.
 */
import dayjs from 'dayjs';
import { useMemo } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { type Deadline as DeadlineEntry, isPast } from '@/services/applications/deadlines';
import { applicationDeadlineUtils } from '@/services/reminders/applicationDeadlineUtils';
import { scheduledReminders } from '@/services/reminders/scheduledReminders';
import { useDeadlineReminders } from '@/services/reminders/useDeadlineReminders';

type Props = {
  /** "lg": the one deadline of the closed card, which has no bell. */
  size: 'sm' | 'lg';
  deadline: DeadlineEntry;
  /** Opens the sheet that helps and gives false where reminders aren't allowed. */
  checkPushPermissions?: () => Promise<boolean>;
};

const { brand, neutrals } = lightTheme.colors;
/**
 * Side of the picture's square box for each size. The box is what animates, and the image fills
 * it.
 */
const PICTURE = { sm: 37, lg: 81 };

/** A deadline of the school, with a bell that sets a reminder for it on this device. */
export function Deadline({ size, deadline, checkPushPermissions }: Props) {
  const { INUN_ID, NAME } = useSchoolData({ schoolDataGuaranteed: true }).schoolData;
  // Looking up, cancelling and scheduling must all use this same value, or the bell would lose
  // track of its own reminder. The date isn't passed in, so the identifier names the kind of
  // deadline and not the day.
  const identifier = applicationDeadlineUtils.getDeadlineNotificationIdentifier(INUN_ID, deadline.type);
  // The memo hands the hook the same array on each render until the identifier changes; a fresh
  // array each time would look like new input wherever it is compared by reference.
  const { reminders } = useDeadlineReminders({ identifiers: useMemo(() => [identifier], [identifier]) });
  const isSet = reminders.length > 0;
  // A deadline that is over is faded, struck through and has its bell disabled, so no reminder can
  // be set for it.
  const isOver = isPast(deadline);
  const side = PICTURE[size];

  const toggle = async () => {
    // Without checkPushPermissions the call gives undefined and the press ends here, so a small
    // row has to be given it for its bell to work. Cancelling passes through the same check as
    // setting.
    if (!(await checkPushPermissions?.())) return;
    if (isSet) await scheduledReminders.cancel([identifier]);
    else {
      const { scheduleDeadlineNotification } = applicationDeadlineUtils;
      await scheduleDeadlineNotification(identifier, INUN_ID, deadline.date, NAME ?? '', deadline.type);
    }
  };

  // The "Do" in the date format belongs to dayjs's advancedFormat plugin, which has to be
  // registered before this renders; 2026-11-15 then reads "Nov 15th, 2026".
  return (
    <View style={[styles.row, isOver && styles.over]}>
      <View style={[styles.left, size === 'lg' && styles.close]}>
        <Animated.View style={cssTransition(['width', 'height'], { width: side, height: side }, { duration: 500 })}>
          <NovariImage source={ThiingsIndex.calendar} contentFit="contain" style={styles.picture} />
        </Animated.View>
        <View style={styles.texts}>
          <NovariText type="body" size="md" weight="regular" color={neutrals[500]}>
            {deadline.type}
          </NovariText>
          <NovariText
            type="body"
            size={size === 'lg' ? 'xl' : 'lg'}
            weight="bold"
            color={lightTheme.colors.black}
            style={isOver && styles.struck}
          >
            {dayjs(deadline.date).format('MMM Do, YYYY')}
          </NovariText>
        </View>
      </View>
      {size === 'sm' && (
        <Pressable
          role="switch"
          aria-label={`Remind me of the ${deadline.type}`}
          aria-checked={isSet}
          disabled={isOver}
          hitSlop={12}
          onPress={() => void toggle()}
        >
          {isSet ? <IconIndex.v2.BellMinus color={brand.boldPurple} /> : <IconIndex.v2.BellPlus color={brand.orange} />}
        </Pressable>
      )}
    </View>
  );
}

/**
 * The texts may shrink, so a long name wraps within its own column and doesn't push the bell out
 * of the row.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  over: { opacity: 0.2 },
  left: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  close: { gap: spacing.xs },
  picture: { width: '100%', height: '100%' },
  texts: { flexShrink: 1 },
  struck: { textDecorationLine: 'line-through' },
}));
