/*
 * Lets the student give or withdraw consent to sharing her data. The switch shows what the user
 * query holds, and a press sends the new value through the mutation.
 */
import Toast from 'react-native-toast-message';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { useUpdateUserMutation } from '@/services/user/useUpdateUserMutation';
import { SettingsItemRadioButton } from './settingsItems';

export function DataSharingSettingsItem() {
  const { data: user } = useGetUserQuery();
  const { mutateAsync, isPending } = useUpdateUserMutation();
  // The catch turns a failure into a toast, so the promise that `onChange` drops with `void` can't
  // reject unhandled.
  const change = (information_consent: boolean) =>
    mutateAsync({ information_consent }).catch(() =>
      Toast.show({ type: 'error', text1: "That couldn't be changed", text2: 'Please try again.' }),
    );
  return (
    <SettingsItemRadioButton
      title="Data Sharing"
      subtitle="I Consent to Novari sharing my information with Educational Institutions."
      selected={user ? Number(user.information_consent) === 1 : undefined}
      loading={isPending}
      onChange={(isOn) => void change(isOn)}
    />
  );
}
