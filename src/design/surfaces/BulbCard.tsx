/*
 * Lays out a tip as a raised card: the title and a small gradient tile with the bulb share the top
 * row, and the text follows beneath. It keeps no state and handles no presses.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { BodyText } from '@/design/text/BodyText';
import { NovariText } from '@/design/text/NovariText';
import { CloudGradient } from './CloudGradient';

/** A tip, with a light bulb in its corner. */
export function BulbCard({ title, text }: { title: string; text: string }) {
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <NovariText type="body" size="md" weight="medium" style={styles.title}>
          {title}
        </NovariText>
        <CloudGradient style={styles.bulb}>
          <NovariImage source={ImageIndex.lightBulbTransparentBG} style={styles.picture} contentFit="contain" />
        </CloudGradient>
      </View>
      <BodyText size="sm">{text}</BodyText>
    </View>
  );
}

/**
 * `minHeight` lets a longer text stretch the card. The title's `flex: 1` gives it the width left
 * beside the 42-point tile, so a long one wraps there. The 25-point picture sits centred in that
 * tile with 8.5 points around it. With no offset the shadow spreads evenly.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    width: '100%',
    minHeight: 150,
    padding: spacing.sm,
    gap: 12,
    borderRadius: radius.xl,
    backgroundColor: colors.brand.white,
    shadowColor: colors.shadow.df,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.1,
    shadowRadius: 5,
    elevation: 5,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  title: { flex: 1 },
  bulb: { width: 42, height: 42, borderRadius: radius.mdlg, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 25, height: 25 },
}));
