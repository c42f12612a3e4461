/*
 * Draws one requirement as a panel with an optional number, a text and a picture, inside a wrapper
 * that fades and folds with the card. The data comes from getRequirementCards; only the open state
 * is added by the parent.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { RequirementCard } from './applicationDetails';

const { boldPurple } = lightTheme.colors.brand;
/**
 * Used for both the wrapper and the panel: the wrapper goes from 0 to 75 while the panel inside
 * keeps its 75, so its content isn't squeezed on the way.
 */
const HEIGHT = 75;

/** One thing that an application needs. It has no height while the card around it is closed. */
export function ThiingsCard({ number, text, icon, isExpanded }: RequirementCard & { isExpanded: boolean }) {
  // The number is compared with undefined so that a 0 is still shown. While closed, the card stays
  // mounted, so it is hidden from screen readers as well as from sight. Nothing clips the wrapper,
  // which lets the picture rise above it; the fade to 0 is what hides the panel once it has no
  // height.
  return (
    <Animated.View
      aria-hidden={!isExpanded}
      style={cssTransition(
        ['opacity', 'height'],
        { opacity: isExpanded ? 1 : 0, height: isExpanded ? HEIGHT : 0 },
        { duration: 500, delay: isExpanded ? 180 : 150 },
      )}
    >
      <View style={styles.card}>
        <View style={styles.texts}>
          {number !== undefined && (
            <NovariText type="display" size="sm" weight="bold" color={boldPurple}>
              {number}
            </NovariText>
          )}
          <NovariText type="body" size="md" weight="medium" color={boldPurple} style={styles.text}>
            {text}
          </NovariText>
        </View>
        <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
      </View>
    </Animated.View>
  );
}

/**
 * The picture's 90 less the margin of 15 makes 75, the panel's own height, so its foot is flush
 * with the panel and its top stands 15 above.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT,
    paddingLeft: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  text: { flexShrink: 1 },
  // it stands out above the card
  picture: { width: 90, height: 90, marginTop: -15 },
}));
