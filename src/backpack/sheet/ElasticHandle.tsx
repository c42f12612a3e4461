/*
 * Draws the handle as one thick curved line whose middle moves with bendAmount, while its ends
 * stay where they are.
 */
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { lightTheme } from '@/design/theme/lightTheme';
import { ELASTIC_CANVAS_HEIGHT, HANDLE_MAX_BEND } from '../backpackConstants';

const { cloud } = lightTheme.colors.brand;
/** Room for the round ends. */
const INSET = 5;

type Props = {
  width?: number;
  height?: number;
  /** Downwards. */
  bendAmount?: number;
};

/** The bar that a finger pulls at; it gives before the sheet does. */
export function ElasticHandle({ width = 128, height = 8, bendAmount = 0 }: Props) {
  // Half the canvas lies above the line and half below, so it can bend both ways; the margin
  // centres the canvas on the handle's own height.
  const middle = ELASTIC_CANVAS_HEIGHT / 2;
  // The control point of a quadratic curve lies off the line: a bend of 30 moves the middle by 15.
  const bend = Math.min(Math.max(bendAmount, -HANDLE_MAX_BEND), HANDLE_MAX_BEND);
  return (
    <View aria-hidden pointerEvents="none" style={{ width, height, overflow: 'visible' }}>
      <Svg
        width={width}
        height={ELASTIC_CANVAS_HEIGHT}
        style={[canvas, { marginTop: (height - ELASTIC_CANVAS_HEIGHT) / 2 }]}
      >
        <Path
          d={`M${INSET} ${middle}Q${width / 2} ${middle + bend} ${width - INSET} ${middle}`}
          fill="none"
          stroke={cloud}
          strokeWidth={height}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
    </View>
  );
}

const canvas = { overflow: 'visible', opacity: 0.5 } as const;
