/*
 * Lets a person in with Google, or takes a phone number or e-mail address and has a code sent
 * there. The form keeps both fields and the chosen method; its schema turns them into one target,
 * which sendCode hands to sendOtp. A success leads on through onNext, while a failure comes back
 * as an error on the chosen field. Changing the method resets the form with the same values, which
 * drops the old errors and the submitted state.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { FormProvider, useForm } from 'react-hook-form';
import { Platform, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import type { z } from 'zod';
import { ButtonSpinner } from '@/design/buttons/ButtonSpinner';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { type CodeTarget, useOtpAuth } from '../session/useOtpAuth';
import { useSocialAuth } from '../session/useSocialAuth';
import { contactSchema } from './contactSchema';
import { LoginInput } from './LoginInput';
import type { StepProps } from './SignInStep';
import { SocialLoginButton } from './SocialLoginButton';

/** The value is in order, so the same press may succeed the next time. */
const NOT_SENT = 'notSent';

/** Otherwise a press would close the keyboard, and the sheet would sink while the code is requested. */
const keepKeyboard =
  Platform.OS === 'web'
    ? { onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault() }
    : { onStartShouldSetResponder: () => true };

/** By Google, or by a code to a phone number or an e-mail address. */
export function LoginStep({ isElevated, onNext, onSocialAuthNewUser }: Partial<StepProps>) {
  const { sendOtp } = useOtpAuth();
  const { signInWithGoogle, loading, error } = useSocialAuth({ onNewUser: () => onSocialAuthNewUser?.() });
  const form = useForm<z.input<typeof contactSchema>, unknown, CodeTarget>({
    defaultValues: { phone: '', email: '', selectedMethod: 'phone' },
    resolver: zodResolver(contactSchema),
  });
  const { errors, isSubmitted, isSubmitting, isSubmitSuccessful, isValid } = form.formState;
  const selectedMethod = form.watch('selectedMethod');
  // True when the last check found the value itself wrong, which blocks the button until the value
  // passes. A failed sending makes the form invalid too, but its error has the type NOT_SENT and
  // is left out here, so that the button stays open for another try.
  const isRefused = isSubmitted && !isValid && errors[selectedMethod]?.type !== NOT_SENT;
  // the step is still sliding out when the code is on its way
  const isBusy = loading || isSubmitting || isSubmitSuccessful;
  const isDisabled = isBusy || isRefused;

  // handleSubmit checks the form first and calls this with the schema's result, a method and its
  // value. Setting an error inside the handler keeps isSubmitSuccessful false, so isBusy ends
  // after a failure; after a success it stays true while the step leaves.
  const sendCode = form.handleSubmit(async (target) => {
    const result = await sendOtp(target);
    if (result.success) onNext?.();
    else form.setError(target.method, { type: NOT_SENT, message: result.error }, { shouldFocus: true });
  });

  // Without isElevated there is no Continue button, and the input's onSubmit is the way to send.
  // It looks at isBusy but not at isRefused, so a refused value is simply checked again.
  return (
    <View style={styles.step}>
      <View style={styles.group}>
        <NovariText type="body" size="xl" weight="bold" role="heading">
          Sign up or Log in
        </NovariText>
        <View style={styles.providers}>
          <SocialLoginButton type="google" onPress={signInWithGoogle} disabled={isBusy} />
        </View>
        {error && (
          <NovariText type="body" size="sm" weight="regular" color={lightTheme.colors.error[500]} role="alert">
            {error}
          </NovariText>
        )}
        <NovariText type="body" size="md" weight="regular" color={lightTheme.colors.neutrals[500]}>
          or continue with:
        </NovariText>
      </View>
      <View style={styles.group}>
        <FormProvider {...form}>
          <LoginInput
            selectedMethod={selectedMethod}
            onMethodChange={(method) => form.reset({ ...form.getValues(), selectedMethod: method })}
            onSubmit={() => !isBusy && void sendCode()}
          />
        </FormProvider>
        {isElevated && (
          <View style={styles.button} {...keepKeyboard}>
            <NovariButton
              type="primary"
              size="xl"
              title="Continue"
              disabled={isDisabled}
              IconTrailing={isBusy ? ButtonSpinner : undefined}
              onPress={() => void sendCode()}
            />
            {/* a disabled button takes no presses: a second tap would go to the page behind, and close the keyboard */}
            {isDisabled && <View style={styles.cover} />}
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  step: { flex: 1, justifyContent: 'space-between', gap: spacing.sm },
  group: { width: '100%', alignItems: 'center', gap: spacing.sm },
  providers: { width: '100%', gap: 1.5 * spacing.xs },
  button: { width: '100%' },
  cover: { ...StyleSheet.absoluteFill },
}));
