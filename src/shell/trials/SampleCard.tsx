/*
 * Draws a card about a matching school in separate pieces, one per render, chosen by `part`. Two
 * of the values return early with their own piece and the header is what remains. The texts are
 * fixed and the component keeps no state, so `part` alone decides what appears.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

export type SamplePart = 'header' | 'reasons' | 'footer';

/** One piece of a card about a school that matches, to fold along its edges. */
export function SampleCard({ part }: { part: SamplePart }) {
  if (part === 'reasons') {
    return (
      <View style={styles.reasons}>
        <NovariText type="label" size="xs" weight="bold" style={styles.subject}>
          Academics
        </NovariText>
        <NovariText type="body" size="sm" weight="regular">
          Strong programs in Computer Science and Engineering match your interests.
        </NovariText>
      </View>
    );
  }
  if (part === 'footer') {
    return <NovariButton type="primary" size="xl" title="Explore School" IconTrailing={IconIndex.v2.ArrowRight} />;
  }
  // A value added to `SamplePart` without its own branch above would end up here and draw the
  // header, with no type error to tell of it.
  return (
    <View style={styles.header}>
      <View>
        <NovariImage source={ThiingsIndex.university} style={styles.picture} />
        <View style={styles.badge}>
          <IconIndex.v2.Lightning width={20} height={20} color={lightTheme.colors.brand.white} />
        </View>
      </View>
      <NovariText type="body" size="lg" weight="bold" style={styles.title}>
        You match this school because...
      </NovariText>
    </View>
  );
}

const PURPLE = '#7C3AED';

/**
 * The badge's offsets count from the view that wraps picture and badge. The header centres its
 * children, so that view is as wide as the picture: with 56 points and `right: -8` the badge runs
 * from 38 to 64 and hangs over the corner.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  header: { alignItems: 'center', gap: spacing.xxs },
  picture: { width: 56, height: 56 },
  badge: {
    position: 'absolute',
    right: -8,
    bottom: -4,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: PURPLE,
  },
  title: { textAlign: 'center', lineHeight: 24 },
  reasons: { gap: spacing.xxs },
  subject: { color: PURPLE, textTransform: 'uppercase' },
}));
