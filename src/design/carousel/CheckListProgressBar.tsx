import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { cssTransition } from '@/design/motion/cssTransition';

type Props = {
  steps: number;
  /** Counted from 1. */
  currentStep: number;
  containerStyle?: StyleProp<ViewStyle>;
};

/** One segment for each step, of which the current one is lit. */
export function CheckListProgressBar({ steps, currentStep, containerStyle }: Props) {
  return (
    <View
      role="progressbar"
      aria-label={`Step ${currentStep} of ${steps}`}
      aria-valuemin={1}
      aria-valuemax={steps}
      aria-valuenow={currentStep}
      style={[styles.row, containerStyle]}
    >
      {Array.from({ length: steps }, (_, index) => index + 1).map((step) => (
        // two views: appearing runs to full opacity and must not light a segment that isn't the current one
        <Animated.View key={step} entering={FadeIn} exiting={FadeOut} layout={LinearTransition} style={styles.share}>
          <Animated.View
            style={[
              styles.segment,
              cssTransition('opacity', { opacity: step === currentStep ? 1 : 0.1 }, { duration: 500 }),
            ]}
          />
        </Animated.View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  row: { flexDirection: 'row', height: 8, gap: spacing.xxs },
  share: { flex: 1 },
  segment: { flex: 1, borderRadius: spacing.xxs, backgroundColor: colors.brand.lightPurple },
}));
