/*
 * Draws a picture and a one-line label as a rounded badge, pressable when there is an `onPress`.
 * Both forms share the same content and base style, and `styleWhile` resolves the caller's styles
 * for the current pressed state.
 */
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex, type ThiingsKey } from '@/design/assets/ThiingsIndex';
import { styleWhile } from '@/design/buttons/buttonProps';
import type { PressedStyle } from '@/design/buttons/NovariButton.types';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';

type ThiingsBadgeProps = {
  icon: ThiingsKey;
  label: string;
  /**
   * May be a function of the pressed state, and is laid over the badge's own style, so it wins.
   */
  containerStyle?: PressedStyle<ViewStyle>;
  textStyle?: PressedStyle<TextStyle>;
  /** Without it the badge is only something to read. */
  onPress?: () => void;
  /**
   * Has no effect without `onPress`.
   */
  disabled?: boolean;
};

/** A small illustration with a word or two beside it. */
export function ThiingsBadge({ icon, label, containerStyle, textStyle, onPress, disabled }: ThiingsBadgeProps) {
  // A function, because the label's style depends on a pressed state that is known only inside the
  // `Pressable`.
  const content = (labelStyle: StyleProp<TextStyle>) => (
    <>
      <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
      <NovariText
        type="body"
        size="sm"
        weight="medium"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={[styles.label, labelStyle]}
      >
        {label}
      </NovariText>
    </>
  );

  // A plain `View` is never pressed, so both styles are resolved with `false`.
  if (!onPress) {
    return (
      <View style={[styles.badge, styleWhile(false, containerStyle)]}>{content(styleWhile(false, textStyle))}</View>
    );
  }
  // With 8 points of `hitSlop` above and below, the smallest badge of 28 points takes touches over
  // 44.
  return (
    <Pressable
      role="button"
      disabled={disabled}
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.badge, styleWhile(pressed, containerStyle)]}
    >
      {({ pressed }) => content(styleWhile(pressed, textStyle))}
    </Pressable>
  );
}

/**
 * `flex-start` keeps the badge from stretching across a column. `maxWidth` and the label's
 * `flexShrink` together hold a long label inside the parent, where it shrinks to fit its line.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xxs,
    maxWidth: '100%',
    minHeight: 28,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.xxs,
    borderRadius: radius.smmd,
    backgroundColor: colors.neutrals[50],
  },
  picture: { width: 20, height: 20 },
  label: { flexShrink: 1 },
}));
