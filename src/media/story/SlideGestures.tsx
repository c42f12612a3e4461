/*
 * Turns touches, keys and screen reader actions on a slide into calls to the slide show. Each way
 * of input ends in the same `next` and `previous`, and only a long press holds the show and
 * releases it again.
 */
import { type ReactNode, useContext } from 'react';
import { useWindowDimensions, View } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  useLongPressGesture,
  useTapGesture,
} from 'react-native-gesture-handler';
import { StyleSheet } from 'react-native-unistyles';
import { PagerGestureContext } from '../gallery/PagerGestureContext';
import type { SlideShow } from './createSlideShow';

/**
 * Milliseconds. A press this long becomes a hold, and since the two gestures compete, lifting the
 * finger then doesn't turn the slide as well.
 */
const LONG_PRESS_DURATION = 150;

type Props = {
  show: SlideShow;
  /** What a screen reader says of the slide. */
  label: string;
  step: number;
  slideCount: number;
  children: ReactNode;
};

/** Tap the right half for the next slide, the left one for the last, and hold to have time. */
export function SlideGestures({ show, label, step, slideCount, children }: Props) {
  const { width } = useWindowDimensions();
  const pager = useContext(PagerGestureContext);

  // Runs along with the gallery's pager gesture, so that neither has to wait for the other to
  // fail.
  const hold = useLongPressGesture({
    disableReanimated: true,
    minDuration: LONG_PRESS_DURATION,
    simultaneousWith: pager,
    onActivate: () => show.hold('finger'),
    // Also runs after a press too short to activate; releasing a hold that was never taken removes
    // nothing.
    onFinalize: () => show.release('finger'),
  });
  const tap = useTapGesture({
    disableReanimated: true,
    // In a window 400 wide, 200 is already the next slide and 199 the one before.
    onActivate: ({ x }) => (x >= width / 2 ? show.next() : show.previous()),
  });

  return (
    <GestureDetector gesture={useCompetingGestures(hold, tap)}>
      <View
        accessible
        role="slider"
        tabIndex={0}
        aria-label={label}
        aria-valuemin={1}
        aria-valuemax={slideCount}
        aria-valuenow={step + 1}
        aria-valuetext={`Slide ${step + 1} of ${slideCount}`}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) =>
          nativeEvent.actionName === 'increment' ? show.next() : show.previous()
        }
        onKeyDown={({ nativeEvent }) => {
          if (nativeEvent.key === 'ArrowRight') show.next();
          if (nativeEvent.key === 'ArrowLeft') show.previous();
        }}
        style={styles.area}
      >
        {children}
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({ area: { ...StyleSheet.absoluteFill, outlineWidth: 0 } });
