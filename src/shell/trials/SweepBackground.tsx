/*
 * Fills the given size with a blurred sweep of light greys around its centre, positioned
 * absolutely so that it takes no room from its siblings.
 */
import { Blur, Canvas, Fill, SweepGradient, vec } from '@shopify/react-native-skia';

const COLORS = ['#eaeaea', '#e9ebec', '#dddddd', '#e0e0e0'];

export default function SweepBackground({ width, height }: { width: number; height: number }) {
  return (
    <Canvas style={{ position: 'absolute', width, height }}>
      <Fill>
        <SweepGradient c={vec(width / 2, height / 2)} colors={COLORS} />
        <Blur blur={50} />
      </Fill>
    </Canvas>
  );
}
