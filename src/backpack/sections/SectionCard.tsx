import type { ReactNode } from 'react';
import { PressToScale } from '@/design/buttons/PressToScale';
import { darkBackgroundInsetStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

const { colors, radius, spacing } = lightTheme;

type Props = { 'aria-label': string; onPress: () => void; children: ReactNode };

/** A white card on the backpack's purple that leads somewhere. */
export function SectionCard(props: Props) {
  return <PressToScale role="link" minScale={0.97} {...props} style={[sectionCard, row]} />;
}

/** What a screen reader says of a title with a number, which may still be on its way. */
export const countLabel = (title: string, count: number | undefined) =>
  count === undefined ? title : `${title}: ${count}`;

export const sectionCard = plainStyle({
  ...darkBackgroundInsetStyle,
  padding: spacing.sm,
  borderRadius: radius.lg,
  backgroundColor: colors.brand.white,
});
const row = plainStyle({ flexDirection: 'row', alignItems: 'center', gap: spacing.xs });
