/*
 * Shows a question with a picture and two pills, and below them the children for as long as the
 * answer is "yes". The answer belongs to the parent: a pill calls `setValue`, and the new `value`
 * comes back to colour the pills and to mount or unmount the children. Changing to "No" therefore
 * drops state kept inside the children, but nothing that the parent holds for them.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, { FadeInUp, FadeOutUp, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

export type YesNo = 'yes' | 'no';

type Props = {
  icon: keyof typeof ThiingsIndex;
  question: string;
  /**
   * Null means not answered yet: neither pill is selected and the children stay hidden.
   */
  value: YesNo | null;
  setValue: (value: YesNo) => void;
  /** What a "Yes" asks for. */
  children: ReactNode;
};

const { brand, neutrals } = lightTheme.colors;

const PICTURE = 96;
/** In a lower window the pictures give way, so that the answers of two questions can be seen. */
const TALL_ENOUGH = 740;

/** A question whose "Yes" leads to another field. */
export function YesNoConditional({ icon, question, value, setValue, children }: Props) {
  // Negative in a window taller than the threshold, hence the inner `Math.max` below.
  const missing = TALL_ENOUGH - useWindowDimensions().height;
  // The picture loses half of the missing height, down to half its size. A height of 700 lacks 40
  // and gives 96 - 20 = 76; 640 lacks 100 and would give 46, so it stops at 48.
  const size = Math.max(PICTURE / 2, PICTURE - Math.max(0, missing) / 2);
  return (
    <Animated.View layout={LinearTransition} style={block}>
      <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={{ width: size, height: size }} />
      <NovariText type="body" size="md" weight="regular" style={styles.question}>
        {question}
      </NovariText>
      <View role="radiogroup" aria-label={question} style={styles.pills}>
        <Pill label="Yes" isSelected={value === 'yes'} onPress={() => setValue('yes')} />
        <Pill label="No" isSelected={value === 'no'} onPress={() => setValue('no')} />
      </View>
      {value === 'yes' && (
        <Animated.View entering={FadeInUp} exiting={FadeOutUp} style={{ width: '100%' }}>
          {children}
        </Animated.View>
      )}
    </Animated.View>
  );
}

/**
 * The selected pill is disabled, so an answer can be switched but not cleared, and a second tap
 * doesn't call `setValue` again.
 */
function Pill({ label, isSelected, onPress }: { label: string; isSelected: boolean; onPress: () => void }) {
  const [isPressed, setIsPressed] = useState(false);
  const look = {
    backgroundColor: isSelected ? brand.boldPurple : neutrals[50],
    transform: [{ scale: isPressed ? 0.9 : 1 }],
  };
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      aria-label={label}
      disabled={isSelected}
      onPress={onPress}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
    >
      <Animated.View style={[pill, cssTransition(['backgroundColor', 'transform'], look, { duration: 250 })]}>
        <NovariAnimatedText
          type="body"
          size="md"
          weight="bold"
          style={cssTransition('color', { color: isSelected ? brand.white : brand.boldPurple }, { duration: 250 })}
        >
          {label}
        </NovariAnimatedText>
      </Animated.View>
    </Pressable>
  );
}

/**
 * Plain objects for the animated views, taken from the light theme; unlike `styles` below they
 * don't follow the active theme.
 */
const { radius, spacing } = lightTheme;
const block = { alignItems: 'center', gap: spacing.sm } as const;
const pill = {
  minWidth: 88,
  alignItems: 'center',
  paddingVertical: spacing.xs + 4,
  paddingHorizontal: spacing.md,
  borderRadius: radius.full,
} as const;

const styles = StyleSheet.create((theme) => ({
  question: { textAlign: 'center' },
  pills: { flexDirection: 'row', gap: theme.spacing.sm },
}));
