/*
 * Draws a pill from two tables, one for colours and one for sizes, with optional icons around the
 * label. The caller's styles come last and override what the tables give. Only with `onPress` does
 * it become pressable, as a button or, once `isChecked` is given, as a checkbox. It holds no
 * state: switching and removing are up to the owner.
 */
import type { ComponentType } from 'react';
import { Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import { FontIndex } from '@/design/text/FontIndex';
import { NovariText } from '@/design/text/NovariText';
import type { NovariTextVariant } from '@/design/text/NovariText.types';
import { styleColor } from '@/design/text/styleColor';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, neutrals, success, error, warning, orange } = lightTheme.colors;

/**
 * An undefined entry sets nothing: `orange` leaves the label in its default colour, and `none`
 * draws no background.
 */
const COLORS = {
  gray: { background: neutrals[50], ink: brand.darkPurple },
  purple: { background: brand.boldPurple, ink: brand.white },
  lightblue: { background: brand.lightBlue, ink: brand.darkPurple },
  green: { background: success[50], ink: success[700] },
  red: { background: error[50], ink: error[700] },
  yellow: { background: warning[50], ink: warning[700] },
  orange: { background: orange[50], ink: undefined },
  none: { background: undefined, ink: neutrals[500] },
  darkgray: { background: neutrals[700], ink: brand.white },
};

/**
 * `sm` and `smmd` share a text variant; `smmdText` then sets the font size of the latter to 14.
 * `icon` is for the leading and trailing icons, `remove` for the cross, both as width and height.
 */
const SIZES: Record<BadgeV2Props['size'], { text: NovariTextVariant; icon: number; remove: number }> = {
  sm: { text: { type: 'label', size: 'sm' }, icon: 8, remove: 8 },
  smmd: { text: { type: 'label', size: 'sm' }, icon: 14, remove: 8 },
  md: { text: { type: 'label', size: 'md' }, icon: 14, remove: 8 },
  lg: { text: { type: 'body', size: 'md' }, icon: 14, remove: 12 },
};

export type BadgeTextProps = NovariTextVariant & { style: StyleProp<TextStyle> };

export type BadgeV2Props = {
  /** A text, or a component that draws the label itself with the badge's own text settings. */
  label: string | ComponentType<{ novariTextProps: BadgeTextProps }>;
  size: 'sm' | 'smmd' | 'md' | 'lg';
  /** Without one the pill is the label alone, in the default text colour. */
  color?: keyof typeof COLORS;
  /**
   * Without it the badge is a plain view: a cross is still drawn but takes no press, and
   * `isChecked` is not announced.
   */
  onPress?: () => void;
  /** For a badge that is switched on and off. */
  isChecked?: boolean;
  /** Shows a cross at the end: a press takes the badge away. */
  remove?: boolean;
  IconLeading?: Icon;
  IconTrailing?: Icon;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The small pill for tags, counts and filters. */
export function BadgeV2(props: BadgeV2Props) {
  // Renamed with a capital because JSX takes a lowercase tag for a built-in element, and the label
  // may be a component.
  const { label: Label, size, color, onPress, isChecked, remove = false, IconLeading, IconTrailing } = props;
  const { containerStyle, textStyle } = props;
  const { background, ink } = color ? COLORS[color] : {};
  const { text, icon, remove: removeSize } = SIZES[size];
  // A colour found in `textStyle` goes before the table's, so the icons match a recoloured label.
  // The cross keeps `ink`.
  const iconProps = { color: styleColor(textStyle) ?? ink, width: icon, height: icon };
  const novariTextProps = {
    ...text,
    style: [styles.label, size === 'smmd' && styles.smmdText, !!ink && { color: ink }, textStyle],
  };

  const content = (
    <>
      {IconLeading && <IconLeading {...iconProps} />}
      {typeof Label === 'string' ? (
        <NovariText {...novariTextProps}>{Label}</NovariText>
      ) : (
        <Label novariTextProps={novariTextProps} />
      )}
      {IconTrailing && <IconTrailing {...iconProps} />}
      {remove && <IconIndex.v2.Close color={ink} width={removeSize} height={removeSize} />}
    </>
  );
  const style = [styles.badge, styles[size], !!background && { backgroundColor: background }, containerStyle];

  // Below, `isChecked` is compared with undefined and not tested for truth: `false` must still
  // give a checkbox, an unchecked one. The spoken "Remove" label needs a string; a component has
  // no text to read here.
  if (!onPress) return <View style={style}>{content}</View>;
  return (
    <Pressable
      role={isChecked === undefined ? 'button' : 'checkbox'}
      aria-checked={isChecked}
      aria-label={remove && typeof Label === 'string' ? `Remove ${Label}` : undefined}
      hitSlop={10}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

const styles = StyleSheet.create(({ spacing, radius, opacity }) => ({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: spacing.xs,
    // a long label wraps, and the pill grows with it
    maxWidth: '100%',
    borderRadius: radius.sm,
    paddingVertical: 0.5 * spacing.xxs,
  },
  label: { flexShrink: 1, fontFamily: FontIndex.DMSans.Regular_400 },
  sm: { minHeight: 21, paddingHorizontal: spacing.xxs },
  smmd: { minHeight: 22.5, paddingHorizontal: 1.5 * spacing.xxs },
  md: { minHeight: 24, paddingHorizontal: spacing.xs },
  lg: { minHeight: 30, paddingHorizontal: spacing.sm },
  smmdText: { fontSize: 14 },
  pressed: { opacity: opacity[70] },
}));
