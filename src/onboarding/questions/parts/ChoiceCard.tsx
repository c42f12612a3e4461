import { type ReactNode, useState } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  /** Of several cards one can be chosen, or any number. */
  role: 'checkbox' | 'radio';
  label: string;
  selected: boolean;
  /** What a press does is still up to the owner. */
  locked?: boolean;
  onPress: () => void;
  children: ReactNode;
};

/** A white card that gives way under the finger, with a purple border when it is chosen. */
export function ChoiceCard({ role, label, selected, locked, onPress, children }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  return (
    <Pressable
      role={role}
      aria-checked={selected}
      aria-disabled={locked}
      aria-label={label}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View
        style={cssTransition(
          'transform',
          { transform: [{ scale: isPressed ? 0.98 : 1 }] },
          { duration: 250, easing: 'ease-in-out' },
        )}
      >
        <Animated.View
          style={[
            card,
            cssTransition(
              'borderColor',
              { borderColor: selected ? brand.boldPurple : 'transparent' },
              { duration: 150, easing: 'ease-in-out' },
            ),
          ]}
        >
          {children}
        </Animated.View>
      </Animated.View>
    </Pressable>
  );
}

const { colors, radius, spacing } = lightTheme;
const { brand } = colors;
const card = {
  ...shadowStyle,
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.sm,
  width: '100%',
  padding: spacing.sm,
  borderWidth: 1.5,
  borderRadius: radius.lg,
  backgroundColor: brand.white,
} as const;
