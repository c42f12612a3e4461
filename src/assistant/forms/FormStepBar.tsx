import Animated from 'react-native-reanimated';
import { cssTransition } from '@/design/motion/cssTransition';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';

export const STEP_BAR_HEIGHT = 8;

type Props = {
  /** How many are done; none on a page that has no bar. */
  step: number | undefined;
  steps: number;
};

/** Along the lower edge of a form: how far the student has come. */
export function FormStepBar({ step, steps }: Props) {
  const width = `${((step ?? 0) / steps) * 100}%` as const;
  return (
    <Animated.View
      role="progressbar"
      aria-label="Progress"
      aria-valuemin={0}
      aria-valuemax={steps}
      aria-valuenow={step}
      aria-hidden={step === undefined}
      style={[track, cssTransition('opacity', { opacity: step === undefined ? 0 : 1 }, MOVE)]}
    >
      <Animated.View style={[bar, cssTransition('width', { width }, MOVE)]} />
    </Animated.View>
  );
}

const MOVE = { duration: 300 };
const { lightPurple } = lightTheme.colors.brand;

const track = plainStyle({
  position: 'absolute',
  bottom: 0,
  left: 0,
  right: 0,
  height: STEP_BAR_HEIGHT,
  pointerEvents: 'none',
  backgroundColor: `${lightPurple}1A`,
});
const bar = plainStyle({ height: '100%', borderRadius: 4, backgroundColor: lightPurple });
