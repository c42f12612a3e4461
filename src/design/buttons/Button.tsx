/*
 * Draws a pressable button from a single colour and white, in a filled or an outlined form. The
 * colour is resolved once per render into a fill and an ink, and the pressed state handed over by
 * Pressable decides which of them goes to the background and which to the label and icon. Being
 * disabled overrides both with white on grey, while loading keeps the colours but blocks presses
 * and lays a spinner over the hidden label.
 */
import { ActivityIndicator, Pressable, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ColorIndex, getColorByName } from '@/design/assets/ColorIndex';
import { NovariText } from '@/design/text/NovariText';
import type { ButtonIcon } from './NovariButton.types';

type Props = {
  /** A colour, or one of the names that `getColorByName` knows. */
  type: string;
  title: string;
  /**
   * The odd string type keeps 'sm' as an editor suggestion while accepting any string. Whatever
   * isn't 'sm', including nothing, gives the large button: 56 high instead of 34.
   */
  size?: 'sm' | (string & {});
  Icon?: ButtonIcon;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  onPress?: () => void;
  onPressIn?: () => void;
  /**
   * Setting it also lets the text shrink to fit that many lines; without it the label wraps at its
   * full size.
   */
  numberOfLines?: number;
  disabled?: boolean;
  outline?: boolean;
  /**
   * Blocks presses just as disabled does, but leaves the background and border in their normal
   * colours.
   */
  loading?: boolean;
  testID?: string;
};

/** The button of some older screens: one colour, which changes places with its ink while pressed. */
export function Button(props: Props) {
  const { type, title, size, Icon, style, textStyle, onPress, onPressIn, numberOfLines, testID } = props;
  const { disabled = false, outline = false, loading = false } = props;
  const isSmall = size === 'sm';
  const color = getColorByName(type);
  // With a green colour, a plain button rests as white on green and turns to green on white while
  // pressed. With outline the two start out swapped, so it rests as green on white and fills with
  // green under the finger. The border keeps the colour in both states, which holds the shape
  // visible when the background is white.
  const fill = outline ? ColorIndex.white : color;
  const ink = outline ? color : ColorIndex.white;

  // Must stay the mirror image of the background chosen in the container style: the background is
  // ink while pressed, so the content has to be fill, or the label would vanish into it. Disabled
  // comes first because the grey background ignores the pressed state.
  const contentColor = (pressed: boolean) => {
    if (disabled) return ColorIndex.white;
    return pressed ? fill : ink;
  };

  // The style list runs from general to specific, so the icon paddings replace those of the size,
  // and the caller's style wins over everything before it. While loading, the label row is made
  // transparent rather than removed: it still takes up its room, so the button keeps its width
  // under the spinner.
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      testID={testID}
      onPress={onPress}
      onPressIn={onPressIn}
      disabled={loading || disabled}
      style={({ pressed }) => [
        styles.container,
        isSmall ? styles.small : styles.large,
        !!Icon && (isSmall ? styles.smallWithIcon : styles.largeWithIcon),
        disabled ? styles.disabled : { backgroundColor: pressed ? ink : fill, borderColor: color },
        style,
      ]}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.row, !!Icon && styles.rowWithIcon, loading && styles.hidden]}>
            <NovariText
              type="body"
              size="md"
              weight="bold"
              color={contentColor(pressed)}
              numberOfLines={numberOfLines}
              adjustsFontSizeToFit={numberOfLines !== undefined}
              style={[styles.label, textStyle]}
            >
              {title}
            </NovariText>
            {Icon && (
              <View style={isSmall ? styles.smallIcon : styles.largeIcon}>
                <Icon color={contentColor(pressed)} />
              </View>
            )}
          </View>
          {loading && (
            <View style={styles.spinner}>
              <ActivityIndicator color={disabled ? ColorIndex.white : ink} />
            </View>
          )}
        </>
      )}
    </Pressable>
  );
}

/**
 * The border is part of the shared container, so enabled and disabled buttons measure the same. An
 * icon narrows the side padding, from 22 to 10 on a small button and from 32.5 to 18.5 on a large
 * one, and pushes label and icon to opposite ends. The spinner fills the button absolutely and so
 * adds nothing to its size.
 */
const styles = StyleSheet.create({
  container: { alignSelf: 'flex-start', maxWidth: '100%', justifyContent: 'center', borderWidth: 1 },
  small: { height: 34, borderRadius: 8, paddingHorizontal: 22 },
  large: { height: 56, borderRadius: 16, paddingHorizontal: 32.5 },
  smallWithIcon: { paddingHorizontal: 10 },
  largeWithIcon: { paddingHorizontal: 18.5 },
  disabled: { backgroundColor: 'rgba(0, 0, 0, 0.1)', borderColor: ColorIndex.grey5 },
  row: { width: '100%', flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  rowWithIcon: { justifyContent: 'space-between' },
  hidden: { opacity: 0 },
  label: { lineHeight: 24, flexShrink: 1, textAlign: 'center' },
  smallIcon: { marginRight: 5 },
  largeIcon: { marginRight: 8 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
