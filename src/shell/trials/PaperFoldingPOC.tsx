/*
 * Runs the whole fold from one shared value, `progress`, which a press sends to 0 or 1 with a
 * spring. Each `Fold` derives its shift, turn, colour and the visibility of its content from that
 * value in animated styles, so the folds keep in step without a render. The layout beneath stays
 * that of the open card, and folding is a transform on top of it.
 */
import { Pressable, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';
import { withSkia } from '@/platform/skia';
import { SampleCard, type SamplePart } from './SampleCard';

const SweepBackground = withSkia(() => import('./SweepBackground'));

const CARD_HEIGHT = 480;
/**
 * 'reasons' stands here three times, so a part can't serve as a key in the list below. There must
 * be at least two folds, because `LAST` is a divisor: five give folds 96 high and a pivot step of
 * 96 / 4 = 24.
 */
const folds: SamplePart[] = ['header', 'reasons', 'reasons', 'reasons', 'footer'];
const FOLD_HEIGHT = CARD_HEIGHT / folds.length;
const LAST = folds.length - 1;
/** Each fold turns about a line this much higher than the one before. */
const PIVOT_STEP = FOLD_HEIGHT / LAST;

/** A trial: a card of five folds that follows one animated value, with a spring. */
export function PaperFoldingPOC() {
  const { width, height } = useWindowDimensions();
  // 0 is folded, 1 is open
  const progress = useSharedValue(0);
  const toggle = () => {
    // The target depends on which half the value is in, not on the last press: pressed again at
    // 0.3 on its way up, the card still opens. A damping ratio above 1 keeps a spring that starts
    // from rest from swinging past its end.
    progress.value = withSpring(progress.value > 0.5 ? 0 : 1, { duration: 1000, dampingRatio: 1.5 });
  };

  return (
    <Pressable role="button" aria-label="Fold or unfold the card" style={styles.page} onPress={toggle}>
      <SweepBackground width={width} height={height} />
      <View style={styles.container}>
        <View style={styles.card}>
          {folds.map((part, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the folds never change places
            <Fold key={index} part={part} index={index} progress={progress} />
          ))}
        </View>
      </View>
    </Pressable>
  );
}

function Fold({ part, index, progress }: { part: SamplePart; index: number; progress: SharedValue<number> }) {
  const isFirst = index === 0;
  const paperStyle = useAnimatedStyle(() => {
    if (isFirst) {
      // This is 480 / 5 - 96 / 5 = 76.8, so the first fold starts that far down and slides up to 0
      // as the card opens, without turning.
      const folded = CARD_HEIGHT / folds.length - FOLD_HEIGHT / folds.length;
      return { backgroundColor: '#ffffff', transform: [{ translateY: folded * (1 - progress.value) }] };
    }
    // The two shifts around the rotation move its axis from the paper's centre to `pivot` above
    // it, 24 for the second fold and 96 for the last. The angle runs from -180 degrees to 0, and
    // at a progress of 0.5 the paper stands edge-on, which is when the content is switched.
    const pivot = index * PIVOT_STEP;
    return {
      backgroundColor: interpolateColor(progress.value, [0, 1], ['#b1b1b1', '#ffffff']),
      transform: [{ translateY: -pivot }, { rotateX: `${-Math.PI * (1 - progress.value)}rad` }, { translateY: pivot }],
    };
  });
  // past the upright, the back of the paper shows
  const contentStyle = useAnimatedStyle(() => ({ opacity: isFirst || progress.value > 0.5 ? 1 : 0 }));

  // The outer view keeps the fold's open place, 0, 96, 192 and so on, and only the paper inside it
  // moves. Earlier folds lie on top, from 5 down to 1.
  return (
    <View style={[styles.fold, { top: index * FOLD_HEIGHT, zIndex: folds.length - index }, styles.depth(index)]}>
      <Animated.View style={[paper, { boxShadow: `${isFirst ? '' : 'inset '}0px 12px 25px #efefef` }, paperStyle]}>
        <Animated.View style={contentStyle}>
          <SampleCard part={part} />
        </Animated.View>
        {isFirst && (
          <View style={styles.frame}>
            <View style={styles.tab}>
              <NovariAnimatedText type="body" size="sm" weight="bold" color={lightTheme.colors.brand.white}>
                Open
              </NovariAnimatedText>
            </View>
          </View>
        )}
      </Animated.View>
    </View>
  );
}

const paper = { flex: 1, justifyContent: 'center', padding: 16 } as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1 },
  container: {
    position: 'absolute',
    left: spacing.sm,
    right: spacing.sm,
    bottom: spacing['2xl'],
    borderWidth: 1,
    borderColor: 'pink',
  },
  card: { height: CARD_HEIGHT, outlineWidth: 1, outlineStyle: 'solid', outlineColor: 'green' },
  fold: { position: 'absolute', left: 0, right: 0, height: FOLD_HEIGHT },
  // The origin's depth falls from 400px at the first fold to 0 at the last. Against a perspective
  // of 1,000,000 that is 0.04% at most, so the folds practically keep their size.
  depth: (index: number) => ({
    transformOrigin: `50% 50% ${(LAST - index) * 100}px`,
    transform: [{ perspective: 1_000_000 }],
  }),
  frame: { ...StyleSheet.absoluteFill, paddingHorizontal: spacing.sm, borderWidth: StyleSheet.hairlineWidth },
  tab: {
    width: 60,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.error[500],
    boxShadow: '0px 4px 8px rgba(0, 0, 0, 0.25)',
  },
}));
