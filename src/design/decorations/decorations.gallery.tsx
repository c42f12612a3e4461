/*
 * A gallery entry for trying out the floating pictures and the confetti. One button switches the
 * motion of all pictures through shared state, while two others drive the confetti through its
 * ref. Two pictures are set up alike to show that each copy moves in its own way; the third has
 * its rise, tilt and scale fixed.
 */
import { Portal } from '@gorhom/portal';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { AnimatedFloatingNovariImage } from './AnimatedFloatingNovariImage';
import { ConfettiBurst, type ConfettiBurstHandle } from './ConfettiBurst';

function Gallery() {
  // Switching off puts the pictures back to their plain pose at once. Switching on again uses the
  // same drawn values as before, because each picture keeps them for as long as it is mounted.
  const [isFloating, setIsFloating] = useState(true);
  // The burst is rendered through a portal, so it covers the portal's host instead of this list.
  // The ref is empty until it is mounted there, hence the optional calls.
  const confetti = useRef<ConfettiBurstHandle>(null);
  // Counts bursts that played to their end. Stopping one freezes it without an end, so the number
  // stays until a new burst has played through.
  const [ends, setEnds] = useState(0);

  return (
    <View style={styles.list}>
      <View style={styles.row}>
        <AnimatedFloatingNovariImage source={ThiingsIndex.university} animate={isFloating} style={styles.picture} />
        <AnimatedFloatingNovariImage source={ThiingsIndex.university} animate={isFloating} style={styles.picture} />
        <AnimatedFloatingNovariImage
          source={ThiingsIndex.university}
          animate={isFloating}
          animationConfig={{ floatY: 1, rotationDeg: 3, scaleFactor: 0.98 }}
          style={styles.picture}
        />
      </View>
      <View style={styles.row}>
        <NovariButton
          type="secondary"
          size="sm"
          color="gray"
          title={isFloating ? 'Rest' : 'Float'}
          onPress={() => setIsFloating(!isFloating)}
        />
        <NovariButton type="primary" size="sm" title="Celebrate" onPress={() => confetti.current?.start()} />
        <NovariButton type="secondary" size="sm" color="gray" title="Stop" onPress={() => confetti.current?.stop()} />
        <NovariText type="body" size="sm">{`Ended ${ends} times`}</NovariText>
      </View>
      <Portal>
        <ConfettiBurst ref={confetti} autoplay={false} onAnimationEnd={() => setEnds((count) => count + 1)} />
      </Portal>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  list: { gap: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  picture: { width: 90, height: 90 },
}));

export default { title: 'Decorations', Gallery };
