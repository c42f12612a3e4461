/*
 * Asks two yes or no questions, about email and about paper mail, and shows a field for the
 * address under each. The form holds the choices and the addresses; choosing yes fills in an
 * address that is already known, and choosing no empties it. Next is enabled once the schema
 * accepts the form. Saving writes both answers and then moves on to the question about push
 * notifications.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useRouter } from 'expo-router';
import { useContext, useRef } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { AuthContext } from '@/core/session/AuthContext';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { EmailInputControlled } from '@/design/fields/EmailInputControlled';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariPlacesSearch } from '@/inputs/address/NovariPlacesSearch';
import type { PlaceSelection } from '@/inputs/address/PlaceSelection';
import { crashReporting } from '@/platform/crashReporting';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { ScrollingQuestion } from '../questions/parts/QuestionPage';
import { useOnboardingAnswer } from '../useOnboardingAnswer';
import { consentSchema } from './consentSchema';
import { type YesNo, YesNoConditional } from './YesNoConditional';

/**
 * Null in the two choices means not answered yet, which is different from 'no'. It is also where
 * both start, so nothing is agreed to in advance.
 */
type ConsentForm = {
  emailEnabled: YesNo | null;
  mailBoxEnabled: YesNo | null;
  email: string;
  mailBox: PlaceSelection | null;
};

/** Asks who may write to the student, and where. */
export function NotificationPreferencesScreen() {
  const router = useRouter();
  const { user: signedIn } = useContext(AuthContext);
  const { data: user } = useGetUserQuery();
  const { saveAnswer, getProfile } = useOnboardingAnswer();
  // A ref rather than state, because it changes at once: a second tap that comes before the next
  // render already sees it.
  const isSaving = useRef(false);
  const form = useForm<ConsentForm>({
    defaultValues: { emailEnabled: null, mailBoxEnabled: null, email: '', mailBox: null },
    // biome-ignore lint/suspicious/noExplicitAny: the schema also reads what isn't chosen yet
    resolver: zodResolver(consentSchema as any),
    mode: 'onChange',
  });
  // Subscribes to the whole form, so the screen is drawn again on each change and the controlled
  // parts get current values.
  const { emailEnabled, mailBoxEnabled, mailBox } = form.watch();
  // Setting a value from code doesn't validate by itself. Without the option the Next button would
  // keep the state it had before the choice.
  const set = <Field extends keyof ConsentForm>(field: Field, value: ConsentForm[Field]) =>
    form.setValue(field, value as never, { shouldValidate: true });

  // Choosing yes writes the known address over what the field holds; if none is known, the field
  // stays as it is.
  const chooseEmail = (choice: YesNo) => {
    set('emailEnabled', choice);
    // The answer given earlier goes first, then the user record, then the session. An empty string
    // counts as missing and falls through to the next source.
    const known: unknown = getProfile().email_address || user?.email || signedIn?.session.user.email;
    if (choice === 'no') set('email', '');
    else if (typeof known === 'string' && known) set('email', known);
  };

  const chooseMail = (choice: YesNo) => {
    set('mailBoxEnabled', choice);
    // Here only an earlier answer can fill the field; there is no second source for a postal
    // address.
    const known: PlaceSelection | null | undefined = getProfile().mailing_address;
    if (choice === 'no') set('mailBox', null);
    else if (known) set('mailBox', known);
  };

  // The callback runs only if the schema accepts the values, so it needs no checks of its own.
  const save = form.handleSubmit(async (consent) => {
    if (isSaving.current) return;
    // It isn't set back, since the screen is left after a success and after a failure alike.
    isSaving.current = true;
    try {
      // The two writes don't depend on each other and run side by side. Saying no stores null for
      // the email, which also replaces an address saved earlier; the mailbox was already set to
      // null when no was chosen.
      await Promise.all([
        saveAnswer('mailing_address', consent.mailBox),
        saveAnswer('email_address', consent.emailEnabled === 'yes' ? consent.email : null),
      ]);
    } catch (error) {
      // without what the student wrote
      crashReporting.captureException(error, { extra: { message: 'Failed to save notification preferences' } });
    }
    // Outside the try block, so a failed save is reported but doesn't hold the student here.
    // Replacing the route keeps this screen out of the way back.
    router.replace('/onboarding/push-notification-preference');
  });

  return (
    <FormProvider {...form}>
      <View style={styles.page}>
        <ScrollingQuestion
          isTapKept
          contentStyle={styles.content}
          footer={
            <NovariButton
              type="primary"
              size="xl"
              title="Next"
              IconTrailing={IconIndex.v2.ArrowRight}
              disabled={!form.formState.isValid}
              onPress={() => void save()}
            />
          }
        >
          <View style={styles.texts}>
            <NovariText
              type="body"
              size="md"
              weight="regular"
              color={lightTheme.colors.neutrals[500]}
              style={styles.text}
            >
              Your opportunities are ready!
            </NovariText>
            <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.text}>
              Make sure you never miss a good recommendation.
            </NovariText>
          </View>
          <YesNoConditional
            icon="email"
            question="Do you want help managing college emails?"
            value={emailEnabled}
            setValue={chooseEmail}
          >
            <EmailInputControlled placeholder="i.e. nia@example.com" />
          </YesNoConditional>
          <YesNoConditional
            icon="mailbox"
            question="Do you want to receive mail from colleges to your address?"
            value={mailBoxEnabled}
            setValue={chooseMail}
          >
            <NovariPlacesSearch
              label="Address"
              value={mailBox}
              onChange={(place) => set('mailBox', place)}
              onClear={() => set('mailBox', null)}
            />
          </YesNoConditional>
        </ScrollingQuestion>
      </View>
    </FormProvider>
  );
}

/**
 * The top inset is added to the content's padding, so the white page reaches under the status bar
 * while the text starts below it.
 */
const styles = StyleSheet.create(({ colors, spacing }, { insets }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  content: { gap: spacing.lg, paddingTop: insets.top + spacing.lg },
  texts: { gap: spacing.xxs },
  text: { textAlign: 'center' },
}));
