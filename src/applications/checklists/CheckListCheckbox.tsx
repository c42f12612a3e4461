/*
 * Draws a task as a box with its label, and the whole row takes the press. It keeps no state:
 * `onPress` only tells the parent, and the tick, the colour and the crossed-out text change when a
 * new `checked` comes back.
 */
import { Pressable } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

const { lightPurple, darkPurple } = lightTheme.colors.brand;

type Props = {
  size: 'small' | 'large';
  checked: boolean;
  onPress: () => void;
  label: string;
  disabled?: boolean;
};

/** One task of a checklist. */
export function CheckListCheckbox({ size, checked, onPress, label, disabled = false }: Props) {
  // The name needs its capital letter, or JSX would take it for a built-in element.
  const Box = checked ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  const color = checked ? lightPurple : darkPurple;
  return (
    <Pressable
      role="checkbox"
      aria-checked={checked}
      aria-label={label}
      disabled={disabled}
      hitSlop={4}
      onPress={onPress}
      style={styles.row}
    >
      <Box width={20} height={20} color={color} />
      <NovariText
        type="body"
        size={size === 'small' ? 'sm' : 'md'}
        weight="medium"
        color={color}
        style={[styles.label, checked && styles.struck]}
      >
        {label}
      </NovariText>
    </Pressable>
  );
}

/**
 * `flex-start` holds the box at the first line when a long label wraps within the remaining width.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.xs, paddingVertical: spacing.xxs },
  label: { flex: 1, paddingTop: 2 },
  struck: { textDecorationLine: 'line-through' },
}));
