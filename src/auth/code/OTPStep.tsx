/*
 * Takes the typed code through two requests: verify checks it, then signIn logs in with the
 * session that came back. A refused code empties the field and shows an error there, while a
 * request that threw leaves an interruption whose retry repeats just that request. One pending
 * flag, made of both mutations and the sign-in, closes the field, holds back a second check and
 * disables the resend button. A successful resend starts the countdown anew and empties the field.
 */
import { useContext, useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, type TextInputInstance, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { StepProps } from '../login/SignInStep';
import { AnonymousContext } from '../session/AnonymousContext';
import { useLogin } from '../session/useLogin';
import { useOtpAuth } from '../session/useOtpAuth';
import { CodeField } from './CodeField';
import { Countdown, type CountdownHandle, type Remaining } from './Countdown';
import { maskTarget } from './maskTarget';

/**
 * Sets the number of cells as well as the length that starts the check. The sentence above the
 * field names 6 on its own and has to change along with it.
 */
const CELL_COUNT = 6;
const RESEND_WAIT = 30_000;
const grey = lightTheme.colors.neutrals[500];

/** A step that got no answer: nothing is wrong with the code, so it can simply be run again. */
type Interruption = { message: string; retry: () => void };

/** The code is checked as soon as it is complete: there is nothing to press. */
export function OTPStep({ onSocialAuthNewUser }: Partial<StepProps>) {
  const { phoneNumber, email } = useContext(AnonymousContext);
  const { verifyOtpMutation, resendOtpMutation } = useOtpAuth();
  const { performLogin } = useLogin({ onNewUser: () => onSocialAuthNewUser?.() });
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const [interruption, setInterruption] = useState<Interruption>();
  // Goes to true with the first sign-in and is not set back, even after a failure. That is why the
  // spinner also asks whether there is an interruption: otherwise it would keep turning beside the
  // retry button.
  const [isSigningIn, setIsSigningIn] = useState(false);
  const field = useRef<TextInputInstance>(null);
  const countdown = useRef<CountdownHandle>(null);
  const isPending = verifyOtpMutation.isPending || resendOtpMutation.isPending || isSigningIn;

  // The field isn't editable while a request runs, so the focus waits for the render that opens it
  // again. The step may be gone by then, hence the optional call.
  const focusSoon = (delay: number) => setTimeout(() => field.current?.focus(), delay);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 1000);
    return () => clearTimeout(timer);
  }, []);

  const clear = () => {
    setCode('');
    setError(undefined);
    setInterruption(undefined);
    focusSoon(200);
  };

  // Catches its own failures, so verify can start it without waiting. The retry holds the same
  // session and never goes back to the code.
  async function signIn(session: Parameters<typeof performLogin>[0]) {
    setInterruption(undefined);
    setIsSigningIn(true);
    try {
      await performLogin(session);
    } catch (failure) {
      const message = failure instanceof Error ? failure.message : '';
      // the field stays closed: its code is used up, and this session is all that is needed
      setInterruption({ message, retry: () => signIn(session) });
    }
  }

  async function verify(entered: string) {
    setInterruption(undefined);
    try {
      const result = await verifyOtpMutation.mutateAsync(entered);
      if (result.success && result.data) void signIn(result.data);
      else if (result.success) setError('There was a trouble with the session');
      else {
        // Has to come before setError, because clear also removes the error.
        clear();
        setError(result.error);
      }
    } catch {
      // The entered code is kept in the closure and stays in the field, so a retry sends the same
      // digits.
      setInterruption({ message: 'Verification failed. Please try again.', retry: () => verify(entered) });
    }
  }

  const type = (text: string) => {
    setCode(text);
    setError(undefined);
    setInterruption(undefined);
    // Five digits stop here, the sixth goes on to the check. A change that arrives during a
    // request is stored but starts no second one.
    if (text.length < CELL_COUNT || isPending) return;
    field.current?.blur();
    void verify(text);
  };

  async function resend() {
    const result = await resendOtpMutation.mutateAsync();
    // Without success the typed code and the finished countdown stay as they are, so the button
    // can be pressed again.
    if (!result.success) return;
    countdown.current?.restart();
    clear();
  }

  return (
    <View style={styles.step}>
      <NovariText type="body" size="xl" weight="bold" role="heading" style={styles.centred}>
        Verify your account
      </NovariText>
      <NovariText type="body" size="md" weight="regular" color={grey} style={styles.centred}>
        {'Enter the 6 digit code sent to you at:\n'}
        <NovariText type="body" size="md" weight="bold" selectable>
          {maskTarget({ phoneNumber, email })}
        </NovariText>
      </NovariText>
      <CodeField
        ref={field}
        length={CELL_COUNT}
        value={code}
        onType={type}
        onCut={setCode}
        error={error}
        disabled={isPending}
      />
      <View style={styles.progress}>
        {isPending && !interruption && <ActivityIndicator color={grey} aria-label="Checking the code" />}
      </View>
      {interruption && <InterruptionMessage {...interruption} />}
      <Countdown
        ref={countdown}
        time={RESEND_WAIT}
        render={(remaining) => <ResendButton {...remaining} disabled={isPending} onPress={resend} />}
      />
    </View>
  );
}

const InterruptionMessage = ({ message, retry }: Interruption) => (
  <View style={styles.interruption}>
    <NovariText type="body" size="sm" color={lightTheme.colors.error[700]} role="alert" style={styles.centred}>
      {message}
    </NovariText>
    <Pressable role="button" hitSlop={12} onPress={retry}>
      <NovariText type="body" size="md" weight="bold" color={lightTheme.colors.brand.boldPurple}>
        Try again
      </NovariText>
    </Pressable>
  </View>
);

type ResendProps = Remaining & { disabled: boolean; onPress: () => void };

/** Until the time is over it tells how long that will be. */
const ResendButton = ({ completed, minutes, seconds, disabled, onPress }: ResendProps) =>
  completed ? (
    <Pressable role="button" hitSlop={12} disabled={disabled} onPress={onPress} style={disabled && styles.dimmed}>
      <NovariText type="body" size="sm" weight="bold" color={grey}>
        Request new code
      </NovariText>
    </Pressable>
  ) : (
    <NovariText type="body" size="sm" weight="regular" color={grey}>
      {'Request new code in '}
      <NovariText type="body" size="sm" weight="bold">
        {`${String(minutes).padStart(2, '0')}:${String(seconds).padStart(2, '0')}`}
      </NovariText>
    </NovariText>
  );

const styles = StyleSheet.create(({ spacing }) => ({
  step: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', gap: spacing.md },
  centred: { textAlign: 'center' },
  /** Keeps its place, or everything would move when the check begins. */
  progress: { height: 20 },
  interruption: { alignItems: 'center', gap: spacing.xs },
  dimmed: { opacity: 0.5 },
}));
