/*
 * A gallery entry with a button inside a particle burst: each press calls `start` through the ref,
 * and dots fly out of the button's edges.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { lightTheme } from '@/design/theme/lightTheme';
import { ParticleBurst, type ParticleBurstHandle } from './ParticleBurst';

function Gallery() {
  const burst = useRef<ParticleBurstHandle>(null);
  return (
    <View style={styles.box}>
      <ParticleBurst ref={burst} color={lightTheme.colors.brand.boldPurple}>
        <NovariButton type="secondary" size="lg" color="gray" title="Burst" onPress={() => burst.current?.start()} />
      </ParticleBurst>
    </View>
  );
}

/**
 * Centring keeps the wrapper as narrow as the button; stretched, it would send dots from the edges
 * of the whole row. The padding leaves room for flights of up to 40 pixels.
 */
const styles = StyleSheet.create({ box: { alignItems: 'center', paddingVertical: 40 } });

export default { title: 'Particle burst', Gallery };
