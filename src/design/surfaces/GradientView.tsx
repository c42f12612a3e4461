/*
 * Draws the gradient with Expo's native view and fills in the diagonal when no direction is given.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { withUnistyles } from 'react-native-unistyles';
import { BOTTOM_RIGHT, type GradientViewProps, TOP_LEFT } from './GradientView.types';

const StyledGradient = withUnistyles(LinearGradient);

export function GradientView({
  colors,
  locations,
  start = TOP_LEFT,
  end = BOTTOM_RIGHT,
  ...viewProps
}: GradientViewProps) {
  // The casts check nothing: callers must bring at least two colours, and one location per colour.
  return (
    <StyledGradient
      {...viewProps}
      colors={colors as [string, string]}
      locations={locations as [number, number] | undefined}
      start={start}
      end={end}
    />
  );
}
