/*
 * Draws a pressable pill with a label and, if given, something in front of it. Whether it is
 * chosen comes from the owner through selected; the chip itself only remembers that a finger is on
 * it. The press drives the scale and the choice drives the colours, each in a view of its own.
 */
import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  label: string;
  selected: boolean;
  onPress: () => void;
  /** Of several chips one can be chosen, or any number. */
  role: 'checkbox' | 'radio';
  disabled?: boolean;
  children?: ReactNode;
};

const { brand, neutrals } = lightTheme.colors;
/**
 * Shared by fill, border and label, so that the text doesn't turn white before the pill behind it
 * has turned purple.
 */
const change = { duration: 300, easing: 'ease-in-out' } as const;

/** A pill that turns purple when it is chosen. */
export function ChoiceChip({ label, selected, onPress, role, disabled, children }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  // A chosen pill keeps its border in the colour of the fill. The width of the border stays the
  // same, so neighbouring chips don't move.
  const colors = selected
    ? { backgroundColor: brand.boldPurple, borderColor: brand.boldPurple }
    : { backgroundColor: brand.white, borderColor: neutrals[200] };

  // The scale sits on a view inside the Pressable, so the area that takes the touch keeps its size
  // while the pill shrinks to 95 percent.
  return (
    <Pressable
      role={role}
      aria-checked={selected}
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={place}
    >
      <Animated.View
        style={cssTransition(
          'transform',
          { transform: [{ scale: isPressed ? 0.95 : 1 }] },
          { duration: 200, easing: 'ease-in-out' },
        )}
      >
        <Animated.View style={[pill, cssTransition(['backgroundColor', 'borderColor'], colors, change)]}>
          {children}
          <NovariAnimatedText
            type="body"
            size="md"
            weight="medium"
            maxFontSizeMultiplier={1.2}
            style={[
              { flexShrink: 1 },
              cssTransition('color', { color: selected ? brand.white : brand.solidBlack }, change),
            ]}
          >
            {label}
          </NovariAnimatedText>
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

/** A long label wraps inside the pill. */
const place = { maxWidth: '100%' } as const;

/**
 * A least height instead of a fixed one lets the pill grow when its label wraps.
 */
const pill = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: lightTheme.spacing.xs,
  minHeight: 44,
  paddingVertical: lightTheme.spacing.xs,
  paddingHorizontal: lightTheme.spacing.sm,
  borderWidth: 1.5,
  borderRadius: lightTheme.radius.full,
} as const;
