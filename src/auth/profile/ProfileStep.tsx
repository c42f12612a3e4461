/*
 * Collects what a new account still needs and stores it as the user's row. The form starts with
 * what AnonymousContext knows. Continue checks it and then either saves at once or, without
 * consent to sharing, opens the sheet, whose answer is put into the form before it is submitted
 * again. Saving needs a session; once the row is written, the session is handed to AuthContext,
 * and a failure shows a toast and frees the button.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import dayjs from 'dayjs';
import { useContext, useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import Toast from 'react-native-toast-message';
import { StyleSheet } from 'react-native-unistyles';
import { BrazeCustomEvents } from '@/core/analytics/BrazeCustomEvents';
import { AuthContext } from '@/core/session/AuthContext';
import { supabase } from '@/core/session/supabase';
import { config } from '@/core/settings/config';
import { ButtonSpinner } from '@/design/buttons/ButtonSpinner';
import { NovariButton } from '@/design/buttons/NovariButton';
import { EmailInputControlled } from '@/design/fields/EmailInputControlled';
import { FixedField } from '@/design/fields/FixedField';
import { NovariDatePickerControlled } from '@/design/fields/NovariDatePickerControlled';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { NovariCheckboxControlled } from '@/inputs/checkbox/NovariCheckboxControlled';
import { crashReporting } from '@/platform/crashReporting';
import { useHeldFocus } from '@/platform/useHeldFocus';
import { toStoredDay } from '@/services/user/birthDay';
import { PhoneLoginInput } from '../login/PhoneLoginInput';
import { AnonymousContext, type AnonymousContextValue } from '../session/AnonymousContext';
import { readReferralCode } from '../session/readReferralCode';
import { InformationSharingSheet } from './InformationSharingSheet';
import { type Profile, type ProfileInput, profileSchema } from './profileSchema';
import { useUpdateUserFromSupabaseMutation } from './useUpdateUserFromSupabaseMutation';

const TERMS = `I agree to the [terms](${config.terms}) and acknowledge the [privacy policy](${config.privacyPolicy})`;

/**
 * With a session, phone and e-mail both come from its user and the noted ones are ignored, even
 * where the user lacks one of them. There is no value for dob, so the person has to choose a date.
 */
function getKnownValues({ fullName, email, phoneNumber, session }: AnonymousContextValue): Partial<ProfileInput> {
  // the last code may have gone to a number that isn't hers, and then she took another way in
  const known = session?.user ?? { phone: phoneNumber?.fullPhoneNumber, email: email?.email };
  // The user may have no phone, and startsWith below needs a string. A stored "12195550114"
  // becomes "+12195550114", while a number that has its plus sign stays as it is.
  const { phone = '' } = known;
  return {
    firstName: fullName.first,
    lastName: fullName.last ?? '',
    email: known.email ?? '',
    // the back end leaves the plus sign out
    phone: phone.startsWith('+') ? phone : `+${phone}`,
    information_consent: false,
    terms: false,
    sms_consent: false,
  };
}

/** Makes the account of someone who has just signed in for the first time. */
export function ProfileStep() {
  const known = useContext(AnonymousContext);
  const { setUserWithoutProfile } = useContext(AuthContext);
  const { mutateAsync: saveRow } = useUpdateUserFromSupabaseMutation();
  // Kept apart from the form's isSubmitting, which ends with the handler. This one stays true
  // after a success, so the button can't be pressed again while the app moves on.
  const [isSaving, setIsSaving] = useState(false);
  const sharingSheet = useRef<SheetHandle>(null);
  // the code's field is gone: a screen reader goes on with the title instead of anywhere
  const title = useHeldFocus();
  // The default values count on the first render only. What the context learns later doesn't
  // change the fields.
  const form = useForm<ProfileInput, unknown, Profile>({
    defaultValues: getKnownValues(known),
    resolver: zodResolver(profileSchema),
  });
  const { isSubmitted, isSubmitting, isValid } = form.formState;
  const { authProvider } = known;
  // An address that came with the sign-in is locked. With an unknown provider the empty string
  // matches nothing, and the field stays open.
  const isEmailKnown = ['email', 'apple', 'google'].includes(authProvider ?? '');

  async function save(profile: Profile) {
    setIsSaving(true);
    try {
      // The context may hold no session, so the Supabase client is asked next. If it has none
      // either, the error goes to the catch below and no row is written.
      const session = known.session ?? (await supabase.auth.getSession()).data.session;
      if (!session) throw new Error('There is no session to save the profile with');
      const { id, app_metadata } = session.user;
      // The context's provider is read from its own session, so it is missing whenever the session
      // had to come from the client. Then that session's metadata tells it.
      const provider: string | undefined = authProvider ?? app_metadata.provider;

      // Awaited, because the steps after it count on the row being there. For the referral code,
      // || also passes over an empty string, so the device's copy is tried and null is stored if
      // there is none. A Google sign-in is stored with the user_type "email".
      await saveRow({
        id,
        first_name: profile.firstName,
        last_name: profile.lastName,
        email: profile.email,
        phone: profile.phone,
        dob: toStoredDay(profile.dob),
        information_consent: profile.information_consent,
        // who closed the app since the invitation has the code only on the device
        referral_code: known.referralCode || readReferralCode() || null,
        user_type: provider === 'phone' ? 'phone' : 'email',
        sms_verification: profile.sms_consent ? 1 : 0,
      });
      // Reached only after the row is written, so a failed attempt isn't reported as a new
      // account.
      BrazeCustomEvents.accountCreated(id, provider ?? 'phone');
      // from here on the app's start leads the way
      void setUserWithoutProfile({
        session,
        onboarding_completed: false,
        authProvider: provider,
        sms_consent: profile.sms_consent,
      });
    } catch (error) {
      console.error('error', error);
      crashReporting.captureException(error, { tags: { function: 'ProfileStep' } });
      Toast.show({ type: 'error', text1: 'Something went wrong. Please try again.' });
      // Only a failure frees the button; what was typed is still in the form for the next try.
      setIsSaving(false);
    }
  }

  // Returning the promise of save keeps isSubmitting true until it is done. Without consent
  // nothing is saved yet: the handler ends with the open sheet, and the answer there carries on.
  const goOn = form.handleSubmit((profile) => {
    if (profile.information_consent) return save(profile);
    sharingSheet.current?.present();
  });

  // Submits with save and not with goOn, which would open the sheet again after a "no".
  // handleSubmit reads the form when the timer fires, so the profile it passes on holds the answer
  // set here.
  const answerSharing = (isAllowed: boolean) => {
    form.setValue('information_consent', isAllowed);
    // lets the sheet begin to close
    setTimeout(form.handleSubmit(save), 100);
  };

  // Before the first submit the button is open even if fields are wrong, so that a press brings up
  // their messages. After it, the button is blocked until the form is valid. The spinner shows
  // while saving, not while the sheet waits for an answer.
  return (
    <FormProvider {...form}>
      <View style={styles.step}>
        <View style={styles.texts}>
          <NovariText ref={title} type="body" size="xl" weight="bold" role="heading">
            Let's get started by setting up your account.
          </NovariText>
          <NovariText type="body" size="md" weight="regular">
            We ask this so the schools you may be interested in can reach out with relevant information
          </NovariText>
        </View>
        <NovariInputV2Controlled
          name="firstName"
          label="First name"
          placeholder="John"
          autoComplete="given-name"
          autoCapitalize="words"
        />
        <NovariInputV2Controlled
          name="lastName"
          label="Last name"
          placeholder="Doe"
          autoComplete="family-name"
          autoCapitalize="words"
        />
        <EmailInputControlled placeholder="you@example.com" disabled={isEmailKnown} />
        {authProvider === 'phone' ? (
          <FixedField name="phone" label="Phone" placeholder="(219) 555-0114" />
        ) : (
          <PhoneLoginInput name="phone" label="Phone" />
        )}
        <NovariDatePickerControlled
          name="dob"
          label="Date of Birth"
          initialDate={dayjs().subtract(16, 'year').toDate()}
        />
        <View style={styles.agreements}>
          <NovariCheckboxControlled
            name="information_consent"
            label="Share my information with educational institutions"
          />
          <NovariCheckboxControlled name="terms" label={TERMS} />
          <NovariCheckboxControlled
            name="sms_consent"
            label="I agree to receive marketing messages from Novari. I can cancel at any time by replying STOP. Message and data rates may apply."
          />
        </View>
        <NovariButton
          type="primary"
          size="xl"
          title="Continue"
          disabled={isSaving || isSubmitting || (isSubmitted && !isValid)}
          IconTrailing={isSaving ? ButtonSpinner : undefined}
          onPress={() => void goOn()}
        />
      </View>
      <InformationSharingSheet ref={sharingSheet} onSharing={answerSharing} />
    </FormProvider>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  step: { width: '100%', gap: spacing.sm },
  texts: { gap: spacing.xs },
  agreements: { gap: spacing.xs },
}));
