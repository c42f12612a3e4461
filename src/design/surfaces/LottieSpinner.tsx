/*
 * Builds one centred, looping animation and either returns it in place or lifts it through a
 * portal onto a tinted layer that fades in. The flags change just the layout around it.
 */
import spinner from '@assets/animations/spinner.json';
import { Portal } from '@gorhom/portal';
import { View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { LottiePlayer } from '@/platform/LottiePlayer';

type Props = {
  /** Covers the whole screen instead of filling the container. */
  overlayMode?: boolean;
  /**
   * Has an effect with `overlayMode` alone.
   */
  overlayColor?: string;
  renderAtTopOfContainer?: boolean;
  removeFlex?: boolean;
};

/** What screens show while their data is on its way. */
export function LottieSpinner({
  overlayMode = false,
  overlayColor = 'rgba(0,0,0,.3)',
  renderAtTopOfContainer = false,
  removeFlex = false,
}: Props) {
  // Without `fill` the block is as tall as its animation in a column, which leaves `middle` no
  // spare height to centre in.
  const animation = (
    <View
      role="progressbar"
      aria-label="Loading"
      style={[styles.container, !removeFlex && styles.fill, !renderAtTopOfContainer && styles.middle]}
    >
      <LottiePlayer source={spinner} autoPlay loop style={styles.animation} />
    </View>
  );

  if (!overlayMode) return animation;
  // Through the portal the layer fills the portal's host, not the container that asked for the
  // spinner. It needs a `PortalProvider` above it.
  return (
    <Portal>
      <Animated.View entering={FadeIn.duration(500)} style={[styles.overlay, { backgroundColor: overlayColor }]}>
        {animation}
      </Animated.View>
    </Portal>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center' },
  fill: { flex: 1 },
  middle: { justifyContent: 'center' },
  animation: { width: 80, height: 80 },
  overlay: { ...StyleSheet.absoluteFill },
});
