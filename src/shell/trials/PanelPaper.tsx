/*
 * Draws the paper of one panel as a filled Skia box with a soft shadow beneath it.
 */
import { Box, BoxShadow, Canvas, rect } from '@shopify/react-native-skia';

/** Room around the paper for its shadow. */
const MARGIN = 16;

type Props = { width: number; height: number; color: string };

/**
 * A canvas cuts off what lies outside it, so a 300 by 120 paper gets one of 332 by 152, moved back
 * by 16 to keep the paper in place.
 */
export default function PanelPaper({ width, height, color }: Props) {
  return (
    <Canvas
      style={{
        position: 'absolute',
        left: -MARGIN,
        top: -MARGIN,
        width: width + 2 * MARGIN,
        height: height + 2 * MARGIN,
      }}
    >
      <Box box={rect(MARGIN, MARGIN, width, height)} color={color}>
        <BoxShadow dy={4} blur={8} color="rgba(0, 0, 0, 0.15)" />
      </Box>
    </Canvas>
  );
}
