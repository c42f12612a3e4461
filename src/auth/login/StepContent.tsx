import { useEffect, useLayoutEffect, useState } from 'react';
import Animated, { interpolate, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { OTPStep } from '../code/OTPStep';
import { ProfileStep } from '../profile/ProfileStep';
import { LoginStep } from './LoginStep';
import type { SignInStep, StepProps } from './SignInStep';

const components = { phone: LoginStep, otp: OTPStep, profile: ProfileStep };
const timing = { duration: 150 };

/** Shows one step, and lets the old one slide out to the left before the new one comes in from the right. */
export function StepContent({ step, ...stepProps }: StepProps & { step: SignInStep }) {
  const [shownStep, setShownStep] = useState(step);
  /** -1 gone to the left, 0 in place, 1 still to come from the right */
  const transition = useSharedValue(0);

  useEffect(() => {
    // back to the step that is still on its way out
    if (step === shownStep) {
      transition.value = withTiming(0, timing);
      return;
    }
    transition.value = withTiming(-1, timing, (isFinished) => {
      if (isFinished) scheduleOnRN(setShownStep, step);
    });
  }, [step, shownStep, transition]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new step starts at the right
  useLayoutEffect(() => {
    if (transition.value === -1) transition.value = 1;
  }, [shownStep]);

  const style = useAnimatedStyle(() => ({
    opacity: interpolate(transition.value, [-1, 0, 1], [0, 1, 0]),
    transform: [{ translateX: 50 * transition.value }],
  }));

  const Step = components[shownStep];
  return (
    <Animated.View style={[{ flex: 1, width: '100%' }, style]}>
      <Step {...stepProps} />
    </Animated.View>
  );
}
