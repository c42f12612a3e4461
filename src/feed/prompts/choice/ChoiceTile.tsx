/*
 * Makes one option of a question pressable and stacks the layers of ChoiceFaces on it. It keeps no
 * state: a press hands the option's text to the caller, and the tile changes once that text comes
 * back as selectedOption.
 */
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { ChoiceBarAnimation, ChoiceBorderColor, ChoiceMainText, ChoiceOptionGradient } from './ChoiceFaces';

/**
 * Shared by outline and text, so that the padding follows the border's width.
 */
const BORDER = 7;
const RADIUS = lightTheme.radius.mdlg;

/**
 * Options are told apart by their text alone, so two alike would both show as chosen.
 */
export type ChoiceTileProps = {
  option: string;
  /** The student's answer; empty before. */
  selectedOption: string;
  /**
   * Printed as given, on the tile and in its label, so any rounding is up to the caller.
   */
  percentage: number;
  onPress: (option: string) => void;
};

/** One option of a question. Once the question is answered, it tells how many chose it. */
export function ChoiceTile({
  option,
  selectedOption,
  percentage,
  onPress,
  style,
}: ChoiceTileProps & { style?: StyleProp<ViewStyle> }) {
  // Any answer locks the tile, also when another option was chosen; an option with empty text
  // could never count as one.
  const answered = selectedOption !== '';
  const selected = selectedOption === option;
  return (
    <Pressable
      role="button"
      aria-label={answered ? `${option}: ${percentage}%${selected ? ', your answer' : ''}` : option}
      disabled={answered}
      onPress={() => onPress(option)}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed, style]}
    >
      <ChoiceOptionGradient selected={selected} answered={answered} />
      <ChoiceBarAnimation answered={answered} selected={selected} percentage={percentage} borderRadius={RADIUS} />
      <ChoiceBorderColor selected={selected} borderWidth={BORDER} borderRadius={RADIUS} />
      <ChoiceMainText answered={answered} option={option} percentage={percentage} borderWidth={BORDER} />
    </Pressable>
  );
}

/**
 * Clipping keeps the square upper corners of the rising bar inside the rounded tile.
 */
const styles = StyleSheet.create(({ colors, opacity }) => ({
  tile: { flex: 1, overflow: 'hidden', borderRadius: RADIUS, backgroundColor: colors.brand.boldPurple },
  pressed: { opacity: opacity[80] },
}));
