/*
 * Shows a form with the user's name and email, filled from the user query, and a message to write.
 * A valid message goes out through the contact mutation; then the confirmation page opens and is
 * handed `returnTo`. A failure is reported and shown in a toast. The route's other params pass
 * through `readContactTexts` and become the header and the placeholder.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { router, useLocalSearchParams, useNavigation } from 'expo-router';
import { useEffect } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { z } from 'zod';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { ButtonSpinner } from '@/design/buttons/ButtonSpinner';
import { NovariButton } from '@/design/buttons/NovariButton';
import { FixedField } from '@/design/fields/FixedField';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { SettingsHeader } from '@/design/fields/SettingsHeader';
import { crashReporting } from '@/platform/crashReporting';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useContactMutation } from '@/services/user/useContactMutation';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { readContactTexts } from './readContactTexts';

/**
 * Name and email are checked although they aren't sent, so the button stays disabled until both
 * are filled.
 */
const schema = z.object({
  name: z.string().min(1, 'Name is required'),
  email: z.email('Email is invalid'),
  message: z.string().min(1, 'Message is required'),
});

/** A message to Novari. Only what the student writes is sent: the back end knows who she is. */
export function ContactScreen() {
  // `returnTo` is taken out here because it is a destination, not one of the form's texts.
  const { returnTo, ...params } = useLocalSearchParams<{ returnTo?: string }>();
  const { title, subtitle, placeholder, thiingsIcon } = readContactTexts(params);
  const { bottom } = useSafeAreaInsets();
  const { data: user } = useGetUserQuery();
  const { mutateAsync } = useContactMutation();
  const navigation = useNavigation();
  // Default values count at the first render only: a user who is already loaded is in the fields
  // at once, a later one comes through the effect below.
  const form = useForm({
    resolver: zodResolver(schema),
    mode: 'onChange',
    defaultValues: { name: user?.full_name ?? '', email: user?.email ?? '', message: '' },
  });
  const { isValid, isSubmitting } = form.formState;

  // after a link into the closed app the record arrives later than the form
  const { setValue } = form;
  // Only these two fields are set, so a record that is loaded again doesn't wipe a message being
  // written. `shouldValidate` checks the new values right away.
  useEffect(() => {
    if (!user) return;
    setValue('name', user.full_name ?? '', { shouldValidate: true });
    setValue('email', user.email ?? '', { shouldValidate: true });
  }, [user, setValue]);

  // Runs only when the schema passes. `isSubmitting` stays true until this promise settles, which
  // keeps the button disabled and prevents a second sending.
  const send = form.handleSubmit(async ({ message }) => {
    try {
      await mutateAsync({ comment: message });
    } catch (error) {
      // The error ends here, so `onPress` can ignore the promise. Returning leaves the form as it
      // is, with its message.
      crashReporting.captureException(error);
      Toast.show({
        type: 'error',
        text1: "Your message couldn't be sent",
        text2: 'It is still here: please try again.',
      });
      return;
    }
    // who has gone on meanwhile isn't called back
    if (navigation.isFocused()) router.navigate({ pathname: '/contact/sent', params: returnTo ? { returnTo } : {} });
  });

  // With "handled", a tap on the button counts at once while the keyboard is open, instead of
  // merely closing it.
  return (
    <KeyboardAwareScrollView
      bottomOffset={120}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={styles.page}
      contentContainerStyle={styles.content(bottom)}
    >
      <SettingsHeader imageSrc={ThiingsIndex[thiingsIcon]} title={title} subtitle={subtitle} />
      <FormProvider {...form}>
        <FixedField name="name" label="Name" />
        <FixedField name="email" label="Email" />
        <NovariInputV2Controlled
          name="message"
          label="Message"
          placeholder={placeholder}
          multiline
          numberOfLines={4}
          containerStyle={grow}
          inputContainerStyle={grow}
        />
      </FormProvider>
      <NovariButton
        type="primary"
        size="xl"
        title="Send Message"
        disabled={!isValid || isSubmitting}
        IconTrailing={isSubmitting ? ButtonSpinner : undefined}
        onPress={() => void send()}
      />
    </KeyboardAwareScrollView>
  );
}

/** The message takes the height that is left. */
const grow = { flexGrow: 1 } as const;

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { backgroundColor: colors.brand.white },
  // `flexGrow` stretches the content to the height of the window; without it the message field
  // would have no spare height to take.
  content: (bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
  }),
}));
