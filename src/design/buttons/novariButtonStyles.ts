/*
 * Builds the styles of a button from the theme, its size, its type and whether it is pressed or
 * disabled. The sheet holds the parts, with paddings, gaps and corner radii as variants of the
 * size. `buttonContainerStyle` fetches the parts for one size and stacks those that apply, so that
 * a later part overrides an earlier one.
 */
import { StyleSheet } from 'react-native-unistyles';
import { rememberVariants } from '@/design/theme/rememberVariants';
import type { NovariAnimatedButtonProps } from './NovariButton.types';

/**
 * The container has a transparent border of 1 from the start. A pressed secondary button then only
 * changes the border's colour, and its content doesn't shift by the border's width.
 */
const sheet = StyleSheet.create(({ colors, radius, spacing, opacity }) => ({
  container: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: 'transparent',
    variants: {
      size: { sm: { borderRadius: radius.md }, lg: { borderRadius: radius.lg }, xl: { borderRadius: radius.xl } },
    },
  },
  primary: { backgroundColor: colors.brand.boldPurple },
  primaryPressed: { backgroundColor: colors.brand.darkPurple },
  primaryDisabled: { backgroundColor: colors.neutrals[400] },
  secondary: { backgroundColor: 'transparent' },
  secondaryGray: { backgroundColor: colors.neutrals[50] },
  secondaryPressed: { borderColor: colors.brand.darkPurple },
  disabled: { opacity: opacity[30] },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    variants: {
      size: {
        sm: { gap: spacing.xs, paddingVertical: spacing.xs, paddingHorizontal: spacing.sm },
        lg: { gap: spacing.xs, paddingVertical: spacing.xs, paddingHorizontal: spacing.md },
        xl: { gap: spacing.sm, paddingVertical: spacing.sm, paddingHorizontal: spacing.md },
      },
    },
  },
  fullWidth: { width: '100%' },
  /** A label without icons has no other end to be spread to. */
  alone: { justifyContent: 'center' },
  compactRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    variants: {
      size: {
        sm: { gap: spacing.xs, padding: spacing.xs },
        lg: { gap: spacing.xs, padding: spacing.sm },
        xl: { gap: spacing.sm, padding: spacing.xl },
      },
    },
  },
  /** On the row, so that label and icons fade with it. */
  red: { backgroundColor: colors.error[500], opacity: 0.6 },
  /** A long title wraps inside the button, beside its icons. */
  label: { flexShrink: 1, textAlign: 'center' },
  fullWidthLabel: { textAlign: 'left' },
}));

type Look = Pick<NovariAnimatedButtonProps, 'type' | 'size' | 'color' | 'disabled'>;

const stylesOf = rememberVariants(sheet);

export const novariButtonStyles = (size: Look['size']) => stylesOf({ size });

/**
 * A type that is neither primary nor secondary gets the bare container, which fades when disabled.
 */
export function buttonContainerStyle({ type, size, color, disabled }: Look, pressed: boolean) {
  const styles = novariButtonStyles(size);
  const isPrimary = type === 'primary';
  const isSecondary = type === 'secondary';
  // The order decides, and entries that are false are skipped. A primary button that is both
  // pressed and disabled gets darkPurple first and then neutrals[400], so it shows the grey. A
  // disabled secondary one keeps its background and border and only loses opacity, which is why
  // `disabled` sets no colour.
  return [
    styles.container,
    isPrimary && (pressed ? styles.primaryPressed : styles.primary),
    isSecondary && (color === 'gray' ? styles.secondaryGray : styles.secondary),
    isSecondary && pressed && styles.secondaryPressed,
    disabled && (isPrimary ? styles.primaryDisabled : styles.disabled),
  ];
}
