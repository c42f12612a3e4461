/*
 * Puts floating badges and, if there is one, the match rate around a picture of Tiko. The parts
 * are placed against a square box that is scaled as a whole, which keeps their arrangement the
 * same at any scale. Each part floats in a view of its own, with its own range of movement.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { AnimatedFloatingView } from './AnimatedFloatingView';
import { ModalTikoBadge } from './ModalTikoBadge';
import { useSlideScale } from './useSlideScale';

/**
 * The unscaled side of the box; badge positions in percent refer to it.
 */
const SIZE = 260;

/** Tiko with what he wants to know, and the match rate so far. */
export function ModalMatchRateTikoImage({ matchRate }: { matchRate?: number | null }) {
  const scale = useSlideScale();
  // A transform doesn't change the room a view takes, so the margins make up for it: at a scale of
  // 0.8 they are -26 above and below, and the box takes 208 instead of 260. A rate of 0 is still
  // shown, since only null and undefined hide it.
  return (
    <View style={[styles.box, { transform: [{ scale }], marginVertical: (SIZE * (scale - 1)) / 2 }]}>
      <NovariImage source={ImageIndex.onboarding2026.tikoModal} contentFit="contain" style={styles.tiko} />
      <AnimatedFloatingView
        baseRotation={8}
        animationConfig={{ floatY: 8, floatX: 5, rotationDeg: 4 }}
        style={{ position: 'absolute', right: '-20%', top: '55%' }}
      >
        <ModalTikoBadge label="Interests" />
      </AnimatedFloatingView>
      <AnimatedFloatingView
        baseRotation={-20}
        animationConfig={{ floatY: 10, floatX: 6, rotationDeg: 5 }}
        style={{ position: 'absolute', left: '5%', bottom: '10%' }}
      >
        <ModalTikoBadge label="Goals" />
      </AnimatedFloatingView>
      {matchRate !== undefined && matchRate !== null && (
        <AnimatedFloatingView
          animationConfig={{ floatY: 6, floatX: 4, rotationDeg: 3, scaleFactor: 1.03 }}
          style={{ position: 'absolute', top: '3%', right: '8%' }}
        >
          <View style={styles.rate}>
            <NovariText
              type="body"
              size="md"
              weight="bold"
              color={lightTheme.colors.brand.boldPurple}
              numberOfLines={1}
              adjustsFontSizeToFit
              maxFontSizeMultiplier={1}
            >{`${matchRate}%`}</NovariText>
          </View>
          <NovariImage source={ThiingsIndex.flame} contentFit="contain" style={styles.flame} />
        </AnimatedFloatingView>
      )}
    </View>
  );
}

/**
 * The small flame sticks out 10 beyond the top right corner of the circle, and floats with it
 * because both are in the same view.
 */
const styles = StyleSheet.create(({ colors }) => ({
  box: { width: SIZE, height: SIZE, alignSelf: 'center' },
  tiko: { width: '100%', height: '100%' },
  rate: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.brand.white,
  },
  flame: { position: 'absolute', top: -10, right: -10, width: 28, height: 28 },
}));
