/*
 * Draws a tick box beside a Markdown label, with a hint beneath. The owner holds the ticked state
 * and gets the opposite value on a press; just the pressed look is kept here. One set of press
 * handlers serves both the row and the box, so a press on either does the same. The label is also
 * reduced to plain text, which names the box for a screen reader.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariInputV2Hint } from '@/design/fields/NovariInputV2Hint';
import { NovariMarkdown } from '@/design/text/NovariMarkdown';
import { lightTheme } from '@/design/theme/lightTheme';

const { black, brand, neutrals, error: errorColors } = lightTheme.colors;

type Props = {
  /** Markdown: bold words and links. */
  label: string;
  selected: boolean;
  onChange: (selected: boolean) => void;
  error?: boolean;
  hint?: string;
  disabled?: boolean;
};

/** A tick box with a label that may hold links. */
export function NovariCheckbox({ label, selected, onChange, error = false, hint, disabled = false }: Props) {
  const [isPressed, setIsPressed] = useState(false);
  // Spread on two nested pressables. The inner one takes a touch on the box and the outer one a
  // touch beside it, so one press calls `onChange` once.
  const press = {
    disabled,
    onPress: () => onChange(!selected),
    onPressIn: () => setIsPressed(true),
    onPressOut: () => setIsPressed(false),
  };
  const Box = selected ? IconIndex.v2.CheckboxChecked : IconIndex.v2.CheckboxEmpty;
  // An error outranks the disabled state when both are set.
  const hintColor = error ? errorColors[700] : disabled ? neutrals[300] : brand.solidBlack;

  return (
    <View style={styles.field}>
      {/* a larger target for the finger: to keyboard and screen reader the box alone is the control */}
      <Pressable {...press} accessible={false} tabIndex={-1} style={[styles.row, disabled && styles.disabled]}>
        <Pressable
          {...press}
          role="checkbox"
          aria-checked={selected}
          aria-disabled={disabled}
          aria-label={plainText(label)}
          hitSlop={12}
        >
          <Animated.View style={[boxMotion, { transform: [{ scale: isPressed ? 0.9 : 1 }] }]}>
            <Box width={22} height={22} color={error ? errorColors[700] : neutrals[600]} />
          </Animated.View>
        </Pressable>
        <View style={styles.label} aria-hidden={!hasLink(label)}>
          <NovariMarkdown
            text={label}
            size="sm"
            weight="regular"
            color={error ? errorColors[700] : black}
            partStyles={{
              body: { flexShrink: 1 },
              link: { color: error ? errorColors[500] : brand.boldPurple, textDecorationLine: 'underline' },
            }}
          />
        </View>
      </Pressable>
      <NovariInputV2Hint hint={hint} color={hintColor} />
    </View>
  );
}

/**
 * Reanimated runs this as a CSS transition between scale 1 and 0.9, so no shared value is needed.
 */
const boxMotion = {
  transitionProperty: 'transform',
  transitionDuration: 300,
  transitionTimingFunction: 'ease-in-out',
} as const;

const links = /\[([^\]]*)\]\([^)]*\)/g;
/**
 * Without a link the label is hidden from a screen reader, since the name of the box already says
 * it. `search` ignores `lastIndex`, whereas `test` on this shared global expression would carry it
 * from one call to the next.
 */
const hasLink = (markdown: string) => markdown.search(links) >= 0;
/**
 * Links shrink to their text first, then paired asterisks and underscores go: "A **bold**
 * [word](x)" becomes "A bold word".
 */
const plainText = (markdown: string) => markdown.replace(links, '$1').replace(/[*_]{2}/g, '');

const styles = StyleSheet.create((theme) => ({
  field: { gap: theme.spacing.xxs },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.spacing.xs, minHeight: 32 },
  disabled: { opacity: 0.4 },
  label: { flexShrink: 1 },
}));
