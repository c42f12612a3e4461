import { type ComponentProps, useRef, useState } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';

/** From here on the header's room counts: the name moves sideways only after it. */
const IN_HEADER_FROM = 0.7;

type Props = {
  children: string;
  style: ComponentProps<typeof NovariAnimatedText>['style'];
  /** From 0 on the pictures to 1 in the header. */
  progress: SharedValue<number>;
  /** What header buttons leave free. */
  widthInHeader: number;
  /** Gets the first measurement, on the pictures. */
  onMeasured: (size: LayoutRectangle) => void;
};

/** The name of a detail page, over everything else: at first on the pictures, then in the header. */
export function FlyingName({ children, style, progress, widthInHeader, onMeasured }: Props) {
  const { width } = useWindowDimensions();
  const [isInHeader, setIsInHeader] = useState(false);
  useAnimatedReaction(
    () => progress.value > IN_HEADER_FROM,
    (next, before) => {
      if (next !== (before ?? false)) scheduleOnRN(setIsInHeader, next);
    },
  );
  const isMeasured = useRef(false);

  return (
    <View style={styles.holder}>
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
        style={[{ maxWidth: isInHeader ? widthInHeader : 0.85 * width }, style]}
      >
        {children}
      </NovariAnimatedText>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3, pointerEvents: 'none' },
});
