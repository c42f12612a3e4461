/*
 * Draws one saved entry as a card that slides aside to show its actions. For a school it looks up
 * the deadlines and checks whether a reminder is scheduled for one of them; this decides how wide
 * the strip of actions is and which bell it shows. The application status sets the colours of the
 * whole card and the label of its lower row. Presses are handed to the parent together with the
 * entry, and nothing is stored here.
 */
import { memo, useCallback } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { SwipeableRow } from '@/design/surfaces/SwipeableRow';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { DeadlineDays } from '@/services/applications/deadlines';
import { useGetAllDeadlinesQuery } from '@/services/applications/useGetAllDeadlinesQuery';
import { applicationDeadlineUtils } from '@/services/reminders/applicationDeadlineUtils';
import { type DeadlineReminder, savedListDeadlineUtils } from '@/services/reminders/savedListDeadlineUtils';
import { useScheduledReminders } from '@/services/reminders/useScheduledReminders';
import { InstitutionCardContent } from './InstitutionCardContent';
import type { SavedEntry } from './savedList';
import { getStageLook } from './stageLooks';

/**
 * Each callback receives the entry, so a list can give the same functions to all its cards. New
 * functions at each render would defeat the `memo` on the card.
 */
export type CardActions = {
  onPress: (entry: SavedEntry) => void;
  onApplicationPress: (entry: SavedEntry) => void;
  onDeadlinePress: (deadlines: DeadlineReminder[], entry: SavedEntry) => void;
  onRemoveSchoolPress: (entry: SavedEntry) => void;
};

/**
 * The util expects a requirements result, so the rows of this one school are wrapped in that
 * shape.
 */
const findDeadlines = (all: DeadlineDays[], inunId: number) =>
  savedListDeadlineUtils.getDeadlines({ ApplicationRequirementsData: all.filter((row) => row.inun_id === inunId) });
/**
 * One shared array, so the default for missing deadlines keeps its identity between renders.
 */
const none: DeadlineReminder[] = [];
/**
 * Used both for the width of a button and for how far the card slides: 70 with the trash can
 * alone, 140 with the bell beside it. A third action needs the sum in `actionsWidth` changed too.
 */
const ACTION_WIDTH = 70;
const { brand } = lightTheme.colors;

/** One entry of the student's list. To the left it slides away from the bell and the trash can. */
export const InstitutionCard = memo(function InstitutionCard({
  item,
  onPress,
  onApplicationPress,
  onDeadlinePress,
  onRemoveSchoolPress,
}: CardActions & { item: SavedEntry }) {
  const isSchool = item.entityType === 'school';
  // Entries carry their id as a string while deadline rows have a number, and `findDeadlines`
  // compares strictly.
  const inunId = Number(item.entityId);
  // Only schools start this query. The memoised `select` keeps its identity until the id changes,
  // so the rows of all schools aren't filtered again at each render of each card.
  const { data: deadlines = none } = useGetAllDeadlinesQuery({
    enabled: isSchool,
    select: useCallback((all: DeadlineDays[]) => findDeadlines(all, inunId), [inunId]),
  });
  // Without deadlines there is nothing to look up. Until the answer is there, the bell shows as
  // having no reminder.
  const { data: hasReminder = false } = useScheduledReminders({
    enabled: deadlines.length > 0,
    // One scheduled deadline is enough: with two deadlines and a reminder for just one, the bell
    // counts as on. The function is made anew at each render and so sees the current deadlines.
    select: (scheduled) =>
      deadlines.some(({ type }) =>
        scheduled.includes(applicationDeadlineUtils.getDeadlineNotificationIdentifier(inunId, type)),
      ),
  });
  // The lower row takes the ink as it is, while the content above takes white only if the ink is
  // white, and black for any other colour.
  const look = getStageLook(item.applicationStatus);

  return (
    <SwipeableRow
      style={styles.card}
      actionsWidth={deadlines.length > 0 ? 2 * ACTION_WIDTH : ACTION_WIDTH}
      renderActions={() => (
        <InstitutionCardRightContent
          name={item.name}
          hasDeadlines={deadlines.length > 0}
          hasNotificationsEnabled={hasReminder}
          onDeadlinePress={() => onDeadlinePress(deadlines, item)}
          onRemoveSchoolPress={() => onRemoveSchoolPress(item)}
        />
      )}
    >
      <View style={[styles.face, { backgroundColor: look.background }]}>
        <Pressable role="link" aria-label={item.name} onPress={() => onPress(item)}>
          <InstitutionCardContent item={item} textColor={look.ink === brand.white ? brand.white : brand.solidBlack} />
        </Pressable>
        {isSchool && (
          <ApplicationStatus
            textColor={look.ink}
            label={look.label}
            schoolName={item.name}
            onApplicationPress={() => onApplicationPress(item)}
          />
        )}
      </View>
    </SwipeableRow>
  );
});

type RightProps = {
  name: string;
  hasDeadlines: boolean;
  hasNotificationsEnabled: boolean;
  onDeadlinePress: () => void;
  onRemoveSchoolPress: () => void;
};

/** The bell and the trash can behind the card. */
function InstitutionCardRightContent({ name, hasDeadlines, hasNotificationsEnabled, ...actions }: RightProps) {
  // The bell is left out without deadlines, by the same condition that sets the strip's width; the
  // two must agree or a gap opens beside the trash can. The label adds ", on" because the
  // difference between the bells is otherwise only visible.
  return (
    <>
      {hasDeadlines && (
        <Pressable
          role="button"
          aria-label={`Deadline reminders for ${name}${hasNotificationsEnabled ? ', on' : ''}`}
          onPress={actions.onDeadlinePress}
          style={styles.action}
        >
          {hasNotificationsEnabled ? (
            <IconIndex.v2.BellMinus color={brand.orange} />
          ) : (
            <IconIndex.v2.BellPlus color={brand.boldPurple} />
          )}
        </Pressable>
      )}
      <Pressable
        role="button"
        aria-label={`Remove ${name}`}
        onPress={actions.onRemoveSchoolPress}
        style={styles.action}
      >
        <IconIndex.v2.Trash color={lightTheme.colors.error[500]} />
      </Pressable>
    </>
  );
}

type StatusProps = { textColor: string; label: string; schoolName: string; onApplicationPress: () => void };

function ApplicationStatus({ textColor, label, schoolName, onApplicationPress }: StatusProps) {
  // A sibling of the pressable card content, not nested in it, so a press here opens the
  // application and not the entry. The school's name in the label tells apart rows that share a
  // status.
  return (
    <Pressable
      role="button"
      aria-label={`${label}, ${schoolName}`}
      onPress={onApplicationPress}
      style={({ pressed }) => [styles.status, pressed && styles.pressed]}
    >
      <NovariText type="body" size="sm" weight="bold" color={textColor} style={styles.label}>
        {label}
      </NovariText>
      <IconIndex.v2.ArrowRight width={16} height={16} color={textColor} />
    </Pressable>
  );
}

/**
 * `overflow: 'hidden'` on the face clips the status row, including its pressed state, to the
 * rounded corners. The label may shrink so that a long one leaves room for the arrow.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  card: { borderRadius: radius.xl, backgroundColor: colors.brand.lightBlue },
  face: { borderRadius: radius.xl, overflow: 'hidden' },
  action: { width: ACTION_WIDTH, alignItems: 'center', justifyContent: 'center' },
  status: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.xs,
    minHeight: 30,
    paddingHorizontal: spacing.sm,
  },
  pressed: { opacity: opacity[50] },
  label: { flexShrink: 1 },
}));
