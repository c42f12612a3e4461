/*
 * Lets the student change name and date of birth, while email and phone are shown as fixed fields.
 * The user record flows into the form through `toForm`, and a save goes back through the update
 * mutation. Once the record holds the new values, the form counts as unchanged again, and the
 * footer returns from saving to deleting. Until there is a record, a spinner takes the place of
 * the fields.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import dayjs from 'dayjs';
import { useNavigation, useRouter } from 'expo-router';
import { useMemo } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { readStoredDay } from '@/core/utils/calendarDay';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { FixedField } from '@/design/fields/FixedField';
import { NovariDatePickerControlled } from '@/design/fields/NovariDatePickerControlled';
import { NovariInputV2Controlled } from '@/design/fields/NovariInputV2Controlled';
import { SettingsHeader } from '@/design/fields/SettingsHeader';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { toStoredDay } from '@/services/user/birthDay';
import type { UserRecord } from '@/services/user/UserRecord';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useUpdateUserMutation } from '@/services/user/useUpdateUserMutation';
import { AccountDetailsFooter } from './AccountDetailsFooter';
import { type AccountForm, accountSchema } from './accountSchema';

/** After the first sign-in the record may still be on its way; there is nothing to edit before. */
const untilThere = {
  staleTime: 0,
  // Polling ends by itself: a missing or null record asks again after 1000 ms, and one that has
  // arrived gives false.
  refetchInterval: ({ state }: { state: { data?: UserRecord | null } }) => (state.data ? false : 1000),
} as const;

/**
 * Missing values turn into empty strings, since the fields hold strings. The result is also what
 * the form compares with to tell whether something was changed.
 */
const toForm = (user?: UserRecord | null): AccountForm => ({
  firstName: user?.first_name ?? '',
  lastName: user?.last_name ?? '',
  email: user?.email ?? '',
  phone: user?.phone ?? '',
  // without a birth date the form shows today, which it won't save
  dob: readStoredDay(user?.dob) ?? dayjs().startOf('day').toDate(),
});

export function AccountDetailsFormScreen() {
  const router = useRouter();
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const { data: user } = useGetUserQuery(untilThere);
  const { mutate: updateUser } = useUpdateUserMutation();
  // the form follows the record, which has the new values as soon as a save begins
  const values = useMemo(() => toForm(user), [user]);
  // When `values` change, react-hook-form resets to them: the fields show them, and `isDirty` is
  // measured against them from then on.
  const form = useForm<AccountForm>({ values, resolver: zodResolver(accountSchema) });
  // The form state is a proxy that notes which fields are read. Reading these two during render is
  // what makes the screen follow them.
  const { isDirty, isSubmitting } = form.formState;

  // Runs only if the whole form passes the schema, the fixed email included. The values are those
  // the schema returns, so a first name typed as " Ann " is saved as "Ann".
  const save = form.handleSubmit(({ firstName, lastName, dob }) => {
    // Email and phone are left out, so a save from here sends no value for them.
    updateUser(
      { first_name: firstName, last_name: lastName, dob: toStoredDay(dob) },
      {
        // who has gone on meanwhile isn't called back
        onSuccess: () => {
          // A page opened on top leaves this one mounted, so the callback can still run; the focus
          // tells whether the student is still here.
          if (navigation.isFocused()) router.navigate('/account-information/account-details-updated');
        },
        // one that comes at once leaves the record as it was, and the form with what was typed
        onError: () => form.reset(),
      },
    );
  });

  return (
    <KeyboardAwareScrollView
      style={styles.page}
      contentContainerStyle={styles.content(bottom)}
      bounces={false}
      keyboardShouldPersistTaps="handled"
      bottomOffset={24}
    >
      <SettingsHeader imageSrc={ThiingsIndex.jobApplicationForm} title="Account Details" />
      {user ? (
        <FormProvider {...form}>
          <View style={styles.fields}>
            <NovariInputV2Controlled
              name="firstName"
              label="First Name"
              autoCorrect={false}
              autoComplete="given-name"
              autoCapitalize="words"
            />
            <NovariInputV2Controlled
              name="lastName"
              label="Last Name"
              autoCorrect={false}
              autoComplete="family-name"
              autoCapitalize="words"
            />
            <FixedField name="email" label="Email" />
            <FixedField name="phone" label="Phone Number" />
            <NovariDatePickerControlled name="dob" label="Date of Birth" />
          </View>
        </FormProvider>
      ) : (
        <LottieSpinner />
      )}
      <AccountDetailsFooter
        isChanged={isDirty}
        isSaving={isSubmitting}
        onSave={() => void save()}
        onDelete={() => router.navigate('/account-information/delete')}
      />
    </KeyboardAwareScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  // Called with the bottom inset on each render. `flexGrow` fills the screen even with little
  // content, which gives the footer's auto margin the room to push it down. The padding is the
  // larger of inset and spacing, not their sum.
  content: (bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingBottom: Math.max(bottomInset, spacing.sm),
    // the footer's hidden button waits below the page
    overflow: 'hidden',
  }),
  fields: { gap: spacing.sm },
}));
