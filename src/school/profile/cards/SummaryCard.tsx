/*
 * Lays out a pressable card: a heading, then the figure passed as children beside a column with
 * the title, an optional badge and a "Learn More" line. DetailCard and DetailCardWithDonut supply
 * the figure and pass the other props through. The card holds no state; what a press does is up to
 * handlePress.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { getBadgeByCode } from './badgeIcons';
import { ElevatedWrapper } from './ElevatedWrapper';

const { darkPurple, boldPurple } = lightTheme.colors.brand;

/**
 * The children are left out here and added in SummaryCard's own signature, so that cards which
 * build their figure themselves don't ask their callers for one.
 */
export type SummaryCardProps = {
  wrapperTitle: string;
  title: string;
  badgeLabel?: string;
  /**
   * A code for getBadgeByCode. It has no effect without a badgeLabel, and a code without an entry
   * gives a badge with no icon.
   */
  badgeIcon?: string;
  /**
   * The whole card takes the press; "Learn More" and its arrow have no handler of their own.
   */
  handlePress: () => void;
};

/** One figure of a school with what it means. A press anywhere tells more. */
export function SummaryCard({
  wrapperTitle,
  title,
  badgeLabel,
  badgeIcon,
  handlePress,
  children,
}: SummaryCardProps & { children: ReactNode }) {
  return (
    <PressToScale minScale={0.97} duration={120} onPress={handlePress} style={fullWidth}>
      <ElevatedWrapper containerStyle={styles.card}>
        <NovariText type="body" size="md" weight="medium">
          {wrapperTitle}
        </NovariText>
        <View style={styles.row}>
          {children}
          <View style={styles.texts}>
            {/* larger, "Intercollegiate" would break in two on a narrow phone */}
            <NovariText type="body" size="md" weight="bold" color={darkPurple} maxFontSizeMultiplier={1.3}>
              {title}
            </NovariText>
            {!!badgeLabel && (
              <BadgeV2
                size="md"
                color="lightblue"
                label={badgeLabel}
                IconLeading={badgeIcon ? getBadgeByCode(badgeIcon) : undefined}
              />
            )}
            <View style={styles.more}>
              <NovariText type="body" size="sm" weight="medium" color={boldPurple}>
                Learn More
              </NovariText>
              <IconIndex.v2.ArrowRight color={boldPurple} width={20} height={20} />
            </View>
          </View>
        </View>
      </ElevatedWrapper>
    </PressToScale>
  );
}

const fullWidth = plainStyle({ width: '100%' });

/**
 * The texts take the width that the figure leaves. Their minimum height of 89 equals the figure's
 * in both detail cards, so short texts spread evenly over its full height.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  card: { width: '100%', minHeight: 167, gap: 15 },
  row: { flexDirection: 'row', gap: 12 },
  texts: { flex: 1, minHeight: 89, gap: spacing.xxs, justifyContent: 'space-evenly' },
  more: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
}));
