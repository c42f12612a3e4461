/*
 * Asks once more, then deletes the account and signs the student out, in this order. The page is
 * busy until both have ended, which keeps its buttons from starting a second run.
 */
import { useContext, useState } from 'react';
import Toast from 'react-native-toast-message';
import { AuthContext } from '@/core/session/AuthContext';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { crashReporting } from '@/platform/crashReporting';
import { AreYouSurePage } from './AreYouSurePage';
import { useDeleteAccountMutation } from './useDeleteAccountMutation';

const TEXT = 'Deleting your account means we’ll wipe everything. You’ll need to create a new account and start over.';

export function AccountDetailsDeleteScreen() {
  const { logout } = useContext(AuthContext);
  // `mutateAsync` rejects when the request fails, where `mutate` would return at once. So
  // `proceed` can wait for the deletion, and a failed one skips the logout and lands in the catch
  // block.
  const { mutateAsync: deleteAccount } = useDeleteAccountMutation();
  const [isBusy, setIsBusy] = useState(false);

  async function proceed() {
    setIsBusy(true);
    try {
      await deleteAccount();
      // takes everything off this device and opens the sign-in page, whatever fails on the way
      await logout();
    } catch (error) {
      crashReporting.captureException(error, { tags: { context: 'delete-account' } });
      Toast.show({ type: 'error', text1: 'Your account could not be deleted', text2: 'Please try again in a moment.' });
    } finally {
      setIsBusy(false);
    }
  }

  return (
    <AreYouSurePage picture={ThiingsIndex.lifebuoy} text={TEXT} isBusy={isBusy} onProceed={() => void proceed()} />
  );
}
