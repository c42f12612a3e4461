import type { ComponentProps } from 'react';
import { type LayoutRectangle, StyleSheet, useWindowDimensions, View } from 'react-native';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';

type Props = {
  setSchoolNameDimensions: (dimensions: LayoutRectangle) => void;
  animatedSchoolNameTextStyle: ComponentProps<typeof NovariAnimatedText>['style'];
  currentSchoolName: string;
  /** Only while the name stands there. */
  maxWidthInHeader?: number;
};

/** Lies over everything else: at first on the photos, then in the header. */
export function AnimatedSchoolName({
  setSchoolNameDimensions,
  animatedSchoolNameTextStyle,
  currentSchoolName,
  maxWidthInHeader,
}: Props) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.holder}>
      <NovariAnimatedText
        type="body"
        size="md"
        weight="bold"
        role="heading"
        onLayout={({ nativeEvent }) => {
          // over the photos it is the school's full name
          if (!maxWidthInHeader) setSchoolNameDimensions(nativeEvent.layout);
        }}
        style={[{ maxWidth: maxWidthInHeader ?? 0.9 * width }, animatedSchoolNameTextStyle]}
      >
        {currentSchoolName}
      </NovariAnimatedText>
    </View>
  );
}

const styles = StyleSheet.create({
  holder: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 3, pointerEvents: 'none' },
});
