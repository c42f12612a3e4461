/*
 * Draws one row of the history from a completed set and hands that whole set back when pressed, so
 * the parent can show its answers without looking it up.
 */
import dayjs from 'dayjs';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import type { CompletedCheckInSet } from '../sets/CheckInSet';

/**
 * Read once from the light theme, so the row's colours don't follow a change of theme.
 */
const { colors, radius, spacing } = lightTheme;

type Props = { item: CompletedCheckInSet; onPress: (item: CompletedCheckInSet) => void };

/** A week, named by the day on which it was opened. */
export function WeeklyCheckInItem({ item, onPress }: Props) {
  // `Do` gives the day as in '3rd'. It comes from dayjs's advancedFormat plugin, which has to be
  // extended before a row is drawn.
  return (
    <PressToScale minScale={0.95} duration={250} onPress={() => onPress(item)} style={row}>
      <NovariText type="body" size="md" weight="medium" color={colors.brand.solidBlack}>
        {dayjs(item.release_date).format('MMM Do YYYY')}
      </NovariText>
      <IconIndex.v2.ArrowRight color={colors.brand.boldPurple} />
    </PressToScale>
  );
}

const row = plainStyle({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  minHeight: 50,
  paddingHorizontal: spacing.sm,
  borderRadius: radius.mdlg,
  backgroundColor: colors.neutrals[50],
});
