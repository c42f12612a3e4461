/*
 * Mirrors the system's notification permission in a switch that never sets it directly. Each
 * mount, return to the foreground and press reads the permission anew, and from a press the
 * student gets either the request sheet or the way to the system's settings.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import {
  PushNotificationsRequestBottomSheet,
  type PushNotificationsRequestHandle,
} from '@/design/sheets/PushNotificationsRequestBottomSheet';
import { alert } from '@/platform/confirm';
import { notifications } from '@/platform/notifications';
import { openAppSettings } from '@/platform/openAddress';
import { SettingsItemRadioButton } from './settingsItems';

/** Shows the system's permission. Only the system can change it, so a press leads there. */
export function NotificationsSettingsItem() {
  const question = useRef<PushNotificationsRequestHandle>(null);
  const [isGranted, setIsGranted] = useState(false);
  const [isBusy, setIsBusy] = useState(false);

  const readPermission = useCallback(async () => {
    const permissions = await notifications.getPermissions();
    setIsGranted(permissions.status === 'granted');
    return permissions;
  }, []);

  // it may have been changed in the system's settings meanwhile
  useEffect(() => {
    // A failed read is swallowed here, and the switch keeps the last state that was read.
    const read = () => void readPermission().catch(() => {});
    read();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && read());
    return () => subscription.remove();
  }, [readPermission]);

  const toggle = async () => {
    setIsBusy(true);
    try {
      // Reads again instead of relying on `isGranted`, which may be stale and doesn't tell whether
      // the system can still be asked.
      const { status, canAskAgain } = await readPermission();
      if (status !== 'granted' && canAskAgain) {
        await question.current?.present();
        return;
      }
      // Reached when granted, or when refused for good: `granted` gives "disable", `denied`
      // without `canAskAgain` gives "enable".
      const change = status === 'granted' ? 'disable' : 'enable';
      const isWanted = await alert({
        title: `${change === 'disable' ? 'Disable' : 'Enable'} Notifications`,
        message: `To ${change} notifications, go to Settings > Novari > Notifications`,
        buttonText: 'Open Settings',
      });
      // No read is needed afterwards, because coming back makes the app active and the listener
      // above reads.
      if (isWanted) await openAppSettings();
    } catch (error) {
      console.error('Error toggling notifications:', error);
    } finally {
      // Runs after the early return too, so the switch is freed however the press ends.
      setIsBusy(false);
    }
  };

  return (
    <>
      <SettingsItemRadioButton
        title="Notifications"
        subtitle="Turn push notifications on to make the most of your college seach."
        selected={isGranted}
        loading={isBusy}
        onChange={() => void toggle()}
      />
      <PushNotificationsRequestBottomSheet ref={question} onPermissionUpdated={() => void readPermission()} />
    </>
  );
}
