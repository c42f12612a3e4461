/*
 * Draws the inside of a button: for a secondary one an optional gradient or blur, and on top of it
 * a row of icon, label and icon. One content colour and one icon size are worked out from the
 * props and shared by the label and both icons, so these match. The text component comes in as a
 * prop, which lets the plain and the animated button share this code.
 */
import { BlurView } from 'expo-blur';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { lightTheme } from '@/design/theme/lightTheme';
import { GradientOverlay } from './GradientOverlay';
import type { NovariAnimatedButtonProps } from './NovariButton.types';
import { novariButtonStyles } from './novariButtonStyles';

const { brand } = lightTheme.colors;
/**
 * Colours whose background calls for white content; the rest get dark purple, unless the button is
 * primary, which is white whatever its colour.
 */
const WHITE_CONTENT = ['brand-gradient', 'blur', 'red'];

type Props = Omit<NovariAnimatedButtonProps, 'containerStyle' | 'textStyle'> & {
  // biome-ignore lint/suspicious/noExplicitAny: `NovariText` or its animated twin, each with its own kind of style
  Label: ComponentType<any>;
  /**
   * Left untyped because the two kinds of label take different styles; it is handed on unread, as
   * the last entry of the label's style, so it overrides the rest.
   */
  labelStyle: unknown;
};

/** What `NovariButton` and its animated twin hold: the layer behind, then icon, label, icon. */
export function NovariButtonContent(props: Props) {
  const { type, size, color = '', title, IconLeading, IconTrailing, variant = 'normal' } = props;
  const { disabled = false, blurIntensity = 15, Label, labelStyle } = props;
  const styles = novariButtonStyles(size);
  // For example, a secondary 'gray' button gets dark purple content and a secondary 'blur' one
  // white, while a primary 'gray' one is white too.
  const contentColor = type === 'primary' || WHITE_CONTENT.includes(color) ? brand.white : brand.darkPurple;
  const iconSize = size === 'xl' ? 24 : 20;
  // Dropped for any other variant, whose row is packed tightly and has no width to spread over.
  const fullWidth = variant === 'normal' && props.fullWidth;

  // The layers come first so that the row is painted over them. Both are tied to type being
  // exactly 'secondary', so a button without a type gets neither. A disabled button fades these
  // layers to half, as they lie over the container's own background. The label is left out when
  // there is no title, which leaves an icon button with its icon alone.
  return (
    <>
      {type === 'secondary' && <GradientOverlay color={color} faded={disabled} />}
      {type === 'secondary' && color === 'blur' && (
        <BlurView intensity={blurIntensity} style={[StyleSheet.absoluteFill, disabled && faded]} />
      )}
      <View
        style={[
          variant === 'normal' ? styles.row : styles.compactRow,
          fullWidth && styles.fullWidth,
          !IconLeading && !IconTrailing && styles.alone,
          color === 'red' && styles.red,
        ]}
      >
        {IconLeading && <IconLeading color={contentColor} width={iconSize} height={iconSize} />}
        {!!title && (
          <Label
            type="body"
            size={size === 'xl' ? 'lg' : 'md'}
            weight="regular"
            color={contentColor}
            style={[styles.label, fullWidth && styles.fullWidthLabel, labelStyle]}
          >
            {title}
          </Label>
        )}
        {IconTrailing && <IconTrailing color={contentColor} width={iconSize} height={iconSize} />}
      </View>
    </>
  );
}

/**
 * Declared below the component, which works because it is read on render, after the whole module
 * has loaded.
 */
const faded = { opacity: 0.5 };
