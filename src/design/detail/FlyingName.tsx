import { type ComponentProps, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';

/** From here on the header's room counts: the name moves sideways only after it. */
const IN_HEADER_FROM = 0.7;

const { white, boldPurple } = lightTheme.colors.brand;

type Props = {
  children: string;
  /** Where it flies. */
  style: ComponentProps<typeof Animated.View>['style'];
  /** From 0 on the pictures to 1 in the header. */
  progress: SharedValue<number>;
  /** What header buttons leave free. */
  widthInHeader: number;
  /** Gets the first measurement, on the pictures. */
  onMeasured: (size: LayoutRectangle) => void;
};

/** The name of a detail page, over everything else: white on the dark panel of the pictures, then purple in the header. */
export function FlyingName({ children, style, progress, widthInHeader, onMeasured }: Props) {
  const { width } = useWindowDimensions();
  const [isInHeader, setIsInHeader] = useState(false);
  // changes quickly and not with the scrolling: halfway, the name could be read on nothing
  const look = useSharedValue(0);
  useAnimatedReaction(
    () => progress.value > IN_HEADER_FROM,
    (next, before) => {
      if (next === (before ?? false)) return;
      look.value = withTiming(next ? 1 : 0, { duration: 150 });
      scheduleOnRN(setIsInHeader, next);
    },
  );
  const plateStyle = useAnimatedStyle(() => ({ opacity: look.value }));
  const textStyle = useAnimatedStyle(() => ({ color: interpolateColor(look.value, [0, 1], [white, boldPurple]) }));
  const isMeasured = useRef(false);

  return (
    <View style={styles.holder}>
      <Animated.View style={style}>
        <Animated.View style={[styles.plate, plateStyle]} />
        <NovariAnimatedText
          type="body"
          size="md"
          weight="bold"
          role="heading"
          numberOfLines={isInHeader ? 1 : 2}
          onLayout={({ nativeEvent }) => {
            if (!isMeasured.current) onMeasured(nativeEvent.layout);
            isMeasured.current = true;
          }}
          style={[{ maxWidth: isInHeader ? widthInHeader : 0.85 * width }, textStyle]}
        >
          {children}
        </NovariAnimatedText>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3, pointerEvents: 'none' },
  /** The pictures pass below the header, and so do the texts on them. */
  plate: { position: 'absolute', top: -8, bottom: -8, left: -6, right: -6, borderRadius: 12, backgroundColor: white },
});
