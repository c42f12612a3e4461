import searching from '@assets/animations/tiko-searching.json';
import { useContext, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { scheduleOnRN } from 'react-native-worklets';
import { DOWN } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { lightTheme } from '@/design/theme/lightTheme';
import { dismissKeyboard } from '@/platform/keyboard';
import { LottiePlayer } from '@/platform/LottiePlayer';
import { AnonymousContext } from '../session/AnonymousContext';
import { anonymouseService } from '../session/anonymouseService';
import { isProfileIncomplete } from '../session/isProfileIncomplete';
import { Header } from './Header';
import { LoginContentContainer } from './LoginContentContainer';
import type { SignInStep } from './SignInStep';
import { StepContent } from './StepContent';

const HEADER_HEIGHT = 60;
const BACKGROUND = '#5D57FA';

/** In their order: a step's place is also the phase at which its sheet rests. */
const steps: SignInStep[] = ['phone', 'otp', 'profile'];
const headerModes = { phone: 'none', otp: 'back', profile: 'brand' } as const;

/**
 * Takes a person from a phone number to an account without leaving the screen. It never opens another one: as soon as a
 * step has stored the signed-in student, the app's start leads on.
 */
export function LoginScreen() {
  const [step, setStep] = useState<SignInStep>('phone');
  const [isElevated, setIsElevated] = useState(false);
  const phase = useSharedValue(0);
  const minPhase = useSharedValue(0);

  useAnimatedReaction(
    () => phase.value > 0.5,
    (isRaised, wasRaised) => {
      if (isRaised !== (wasRaised ?? false)) scheduleOnRN(setIsElevated, isRaised);
    },
  );

  const goTo = (next: SignInStep) => {
    const index = steps.indexOf(next);
    minPhase.value = index;
    phase.value = withTiming(index, { duration: 250 });
    // left open by the code's field, it wouldn't raise the sheet for the next one
    if (next !== 'otp') dismissKeyboard();
    setStep(next);
  };
  const goOn = () => {
    const next = steps[steps.indexOf(step) + 1];
    if (next) goTo(next);
  };
  useHeldSession(() => goTo('profile'));

  return (
    <View style={styles.screen}>
      <GradientView
        colors={[BACKGROUND, BACKGROUND, lightTheme.colors.brand.boldPurple]}
        locations={[0, 0.4, 1]}
        {...DOWN}
        style={styles.background}
      />
      <Tiko phase={phase} />
      <View style={styles.header}>
        <Header mode={headerModes[step]} onBack={() => goTo('phone')} />
      </View>
      <LoginContentContainer
        headerHeight={HEADER_HEIGHT}
        phase={phase}
        minPhase={minPhase}
        followsFocus={step === 'profile'}
      >
        <StepContent
          step={step}
          isElevated={isElevated}
          onNext={goOn}
          onSocialAuthNewUser={() => goTo('profile')}
          onNavigateTo={goTo}
        />
      </LoginContentContainer>
    </View>
  );
}

/**
 * Looks for colleges above the sheet. On a small phone his feet would stick out under it once it is raised; then he
 * rests, and a slow phone has its time for the typing.
 */
function Tiko({ phase }: { phase: SharedValue<number> }) {
  const [isShown, setIsShown] = useState(true);
  const hiding = useAnimatedStyle(() => ({ opacity: interpolate(phase.value, [0.5, 1], [1, 0], 'clamp') }));
  useAnimatedReaction(
    () => phase.value < 1,
    (isSeen, wasSeen) => {
      if (isSeen !== (wasSeen ?? true)) scheduleOnRN(setIsShown, isSeen);
    },
  );
  return (
    <Animated.View style={[styles.tiko, hiding]}>
      {isShown && <LottiePlayer source={searching} style={styles.animation} />}
    </Animated.View>
  );
}

/** Someone who signed in earlier but left before the profile step was done goes on there. */
function useHeldSession(onIncomplete: () => void): void {
  const { session, setSession, hasSignInBegun } = useContext(AnonymousContext);
  const hasChecked = useRef(false);
  const id = session?.user.id;

  // back from the page before, the session of the last attempt is an old one too
  useEffect(() => {
    hasSignInBegun.current = false;
  }, [hasSignInBegun]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, for the first session that there is
  useEffect(() => {
    if (!id || hasChecked.current || hasSignInBegun.current) return;
    hasChecked.current = true;
    anonymouseService.getUserFromSupabase(id).then(
      (row) => {
        if (isProfileIncomplete(row) && !hasSignInBegun.current) onIncomplete();
      },
      () => {
        // by now it may be the session of a sign-in that is under way
        if (!hasSignInBegun.current) setSession(undefined);
      },
    );
  }, [id]);
}

const styles = StyleSheet.create((_theme, rt) => ({
  screen: { flex: 1, paddingTop: rt.insets.top, overflow: 'hidden', backgroundColor: BACKGROUND },
  background: { ...StyleSheet.absoluteFill },
  header: { width: '100%', height: HEADER_HEIGHT },
  // he stands on the sheet: its lowest resting height, less a little that hides the edge of the picture
  tiko: {
    position: 'absolute',
    top: rt.insets.top + HEADER_HEIGHT / 2,
    right: 0,
    bottom: 285 + rt.insets.bottom,
    left: 0,
    justifyContent: 'flex-end',
  },
  animation: { width: '100%', height: '100%', maxHeight: 300 },
}));
