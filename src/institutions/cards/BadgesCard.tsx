/*
 * Draws a title and a row of badges on a white card with a shadow. The items come from the caller,
 * each with its own icon, and keep their order; the badges wrap onto further lines when they don't
 * fit.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { Icon } from '@/design/assets/IconIndex';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';

export type BadgeItem = { Icon: Icon; text: string };

/** A titled card of badges. Without any it doesn't exist. */
export function EmergingPathwayBadgesCard({ title, data = [] }: { title: string; data?: readonly BadgeItem[] }) {
  // Missing and empty data both end here, so a caller may draw the card without checking first,
  // and no title stands alone.
  if (data.length === 0) return null;
  return (
    <View style={styles.card}>
      <NovariText type="body" size="md" weight="medium">
        {title}
      </NovariText>
      <View style={styles.badges}>
        {data.map(({ Icon, text }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a program may say the same twice
          <BadgeV2 key={`${text}-${index}`} label={text} color="gray" size="smmd" IconLeading={Icon} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    ...shadowStyle,
    width: '100%',
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));
