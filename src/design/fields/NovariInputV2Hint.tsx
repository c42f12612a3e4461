/*
 * Draws the small text under a field, for text and date fields alike; the owner chooses its
 * colour.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';

type Props = { id?: string; hint?: string; color?: string; style?: StyleProp<TextStyle> };

/** The line under a field: help, or what is wrong. */
export function NovariInputV2Hint({ id, hint, color, style }: Props) {
  // An empty hint counts as none. Without an element, the field's `gap` adds no space below the
  // box.
  if (!hint) return null;
  return (
    <NovariText
      id={id}
      type="body"
      size="sm"
      weight="regular"
      color={color}
      style={[styles.hint, style]}
      aria-live="polite"
    >
      {hint}
    </NovariText>
  );
}

const styles = StyleSheet.create((theme) => ({ hint: { marginLeft: theme.spacing.xs } }));
