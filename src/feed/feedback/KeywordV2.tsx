/*
 * Draws a gradient chip that acts as a checkbox; it holds no state, so the caller has to pass the
 * new selected back in after onPress.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand } = lightTheme.colors;

/** One of several words to choose from. */
export function KeywordV2({ text, selected, onPress }: { text: string; selected: boolean; onPress: () => void }) {
  return (
    <Pressable
      role="checkbox"
      aria-checked={selected}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      <GradientView colors={[brand.lightBlue, '#fdf3f4']} style={[styles.chip, selected && styles.selected]}>
        <NovariText type="label" size="lg" weight="bold" color={brand.darkPurple}>
          {text}
        </NovariText>
      </GradientView>
    </Pressable>
  );
}

/**
 * The border is there in both states and only its colour changes, from white to lightPurple. A
 * border added on selection would widen the chip and shift its neighbours in a wrapped row.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  chip: {
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.lg,
    borderWidth: 1,
    borderColor: colors.brand.white,
  },
  selected: { borderColor: colors.brand.lightPurple },
  pressed: { opacity: opacity[70] },
}));
