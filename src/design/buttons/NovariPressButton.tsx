/*
 * Draws a button whose background, border, label and icons blend between a resting and a pressed
 * colour. One shared value, progress, ties it together: it is created here and handed to
 * PressToScale, and the animated styles read it, with 0 for rest and 1 for pressed. The resolvers
 * turn type, colour and custom styling into colours on each render, and these are joined into
 * pairs that the animated styles blend without rendering again.
 */
import { type StyleProp, type TextStyle, View } from 'react-native';
import Animated, {
  type AnimatedStyle,
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';
import { GradientOverlay } from './GradientOverlay';
import type { ButtonIcon } from './NovariButton.types';
import { novariButtonStyles } from './novariButtonStyles';
import { PressToScale, type PressToScaleProps } from './PressToScale';
import { type PressButtonColors, resolvers } from './pressButtonColors';

/**
 * The omitted props are those the button fills in itself. Passing progress from outside in
 * particular would cut the colours off from the press.
 */
type Props = Omit<PressToScaleProps, 'style' | 'children' | 'progress'> & {
  type?: 'primary' | 'secondary';
  color?: 'color' | 'gray' | 'transparent' | 'brand-gradient';
  size?: 'sm' | 'lg' | 'xl';
  /** "normal" spreads icons and label, any other value packs them together with even insets. */
  variant?: 'normal' | 'icon' | (string & {});
  title?: string;
  IconLeading?: ButtonIcon;
  IconTrailing?: ButtonIcon;
  /**
   * Goes to the resolvers together with type and colour, so it can supply colours for either end
   * of the blend.
   */
  customStyling?: PressButtonColors;
  textStyle?: StyleProp<AnimatedStyle<TextStyle>>;
  fullWidth?: boolean;
};

/** A button whose colours and size follow the press, from first touch to release. */
export function NovariPressButton({
  type,
  color,
  size,
  variant = 'normal',
  title,
  IconLeading,
  IconTrailing,
  customStyling,
  textStyle,
  disabled = false,
  fullWidth: hasFullWidth = false,
  ...pressProps
}: Props) {
  // A shared value rather than state: it can change on each frame without a React render.
  const progress = useSharedValue(0);
  const styles = novariButtonStyles(size);
  const iconSize = size === 'xl' ? 24 : 20;
  const fullWidth = variant === 'normal' && hasFullWidth;

  // The theme is the light one, whatever theme is active, so the colours don't change with it.
  const look = { theme: lightTheme, type, color, styling: customStyling };
  // A pair exists only if both of its colours do. Without one the background is transparent, the
  // border has no width, and the label and icons are given no colour from here.
  const background = pair(resolvers.getBackgroundColor(look), resolvers.getBackgroundColorActive(look));
  const border = pair(resolvers.getBorderColor(look), resolvers.getBorderColorActive(look));
  const ink = pair(resolvers.getTextColor(look), resolvers.getTextColorActive(look));
  // Worked out before the animated style, which then captures a plain string instead of calling a
  // resolver while animating.
  const disabledBackground = resolvers.getDisabledBackgroundColor(look) ?? 'transparent';
  const disabledOpacity = resolvers.getDisabledOpacity(look);

  // both branches name the same properties: one that is left out would keep its last value on a phone
  const containerStyle = useAnimatedStyle(() =>
    disabled
      ? {
          backgroundColor: disabledBackground,
          // as wide as while it is on, or the button would grow when it is switched off
          borderWidth: border ? 1 : 0,
          borderColor: 'transparent',
          opacity: disabledOpacity,
        }
      : {
          backgroundColor: background ? blend(progress.value, background) : 'transparent',
          borderWidth: border ? 1 : 0,
          borderColor: border ? blend(progress.value, border) : 'transparent',
          opacity: 1,
        },
  );
  // An empty style leaves the label in whatever colour its text component gives it. The caller's
  // textStyle comes after this one and can replace the blended colour.
  const inkStyle = useAnimatedStyle(() => (ink ? { color: blend(progress.value, ink) } : {}));

  // The gradient precedes the row so that it lies behind it. Label and icons receive the same ink
  // pair and the same progress, which keeps them in step during the press.
  return (
    <PressToScale {...pressProps} disabled={disabled} progress={progress} style={[styles.container, containerStyle]}>
      <GradientOverlay color={color} />
      <View
        style={[
          variant === 'normal' ? styles.row : styles.compactRow,
          fullWidth && styles.fullWidth,
          !IconLeading && !IconTrailing && styles.alone,
        ]}
      >
        {IconLeading && <BlendedIcon Icon={IconLeading} size={iconSize} colors={ink} progress={progress} />}
        {!!title && (
          <NovariAnimatedText
            type="body"
            size={size === 'xl' ? 'lg' : 'md'}
            style={[styles.label, fullWidth && styles.fullWidthLabel, inkStyle, textStyle]}
          >
            {title}
          </NovariAnimatedText>
        )}
        {IconTrailing && <BlendedIcon Icon={IconTrailing} size={iconSize} colors={ink} progress={progress} />}
      </View>
    </PressToScale>
  );
}

type ColorPair = [atRest: string, pressed: string];

/**
 * A single colour isn't enough to blend: with nothing at rest and '#FFB68D' for pressed, the
 * result is undefined, just as if both were missing.
 */
const pair = (atRest?: string, pressed?: string): ColorPair | undefined =>
  atRest && pressed ? [atRest, pressed] : undefined;

/**
 * The 'worklet' mark is required because the animated styles call this on the UI thread, where an
 * ordinary function can't be run.
 */
function blend(progress: number, colors: ColorPair) {
  'worklet';
  // A gamma of 1 blends the channel values in a straight line: halfway between a red of 0 and one
  // of 200 lies 100. Another gamma would bend that curve and shift the colours in the middle of a
  // press.
  return interpolateColor(progress, [0, 1], colors, 'RGB', { gamma: 1 });
}

type BlendedIconProps = { Icon: ButtonIcon; size: number; colors?: ColorPair; progress: SharedValue<number> };

/** An icon's colour can't be animated from outside, so the pressed one fades in over the resting one. */
function BlendedIcon({ Icon, size, colors, progress }: BlendedIconProps) {
  // At 0.3 the pressed icon covers the resting one at 30 percent. The resting icon stays opaque
  // underneath, so the shape doesn't thin out halfway.
  const pressedStyle = useAnimatedStyle(() => ({ opacity: progress.value }));
  // Without a pair both colours are undefined and thus equal, so a single icon is drawn.
  const [atRest, pressed] = colors ?? [];

  // The second icon is needed only if its colour differs. It has the same size and fills the same
  // box, so it lies exactly over the first.
  return (
    <View>
      <Icon color={atRest} width={size} height={size} />
      {pressed !== atRest && (
        <Animated.View style={[StyleSheet.absoluteFill, pressedStyle]}>
          <Icon color={pressed} width={size} height={size} />
        </Animated.View>
      )}
    </View>
  );
}
