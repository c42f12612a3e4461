/*
 * Reads the notification permission anew whenever the returned callback runs and answers true for
 * the status 'granted' alone. In the other cases it presents one of two sheets, picked by
 * `canAskAgain`, and answers false. Callback and sheets are joined by two refs, which React fills
 * once the returned element is mounted: before that the callback still answers false, but no sheet
 * appears.
 */
import { useCallback, useRef } from 'react';
import { NovariBottomSheetModal, type NovariBottomSheetModalHandle } from '@/design/sheets/NovariBottomSheetModal';
import {
  PushNotificationsRequestBottomSheet,
  type PushNotificationsRequestHandle,
} from '@/design/sheets/PushNotificationsRequestBottomSheet';
import { notifications } from '@/platform/notifications';
import { openAppSettings } from '@/platform/openAddress';

/**
 * Whether deadline reminders may be set. Where they may not, `checkPushPermissions` gives false and opens the sheet that
 * helps: the app's own question, or the way to the system settings. The screen draws `permissionSheets` somewhere.
 */
export function usePushPermissionCheck() {
  const question = useRef<PushNotificationsRequestHandle>(null);
  const settings = useRef<NovariBottomSheetModalHandle>(null);

  // The refs keep their identity between renders, so the empty dependency list is enough and
  // callers can list this function in their own dependencies.
  const checkPushPermissions = useCallback(async (): Promise<boolean> => {
    const { status, canAskAgain } = await notifications.getPermissions();
    if (status === 'granted') return true;
    if (canAskAgain) {
      // The result stays false whatever comes of the question, so a caller has to check again
      // before it sets a reminder.
      await question.current?.present({
        title: 'Notifications',
        descriptionTitle: 'Allow Novari to send you notifications',
        description: "We'll send you push and SMS notifications about updates regarding this school's deadline",
      });
      return false;
    }
    settings.current?.present({
      title: 'Notifications',
      descriptionTitle: 'Change your notification permissions',
      description:
        'You need to change notification settings on your phone to allow Novari to send you notifications.\n\nSettings > Notifications > Novari, then allow notifications',
      buttonProps: {
        title: 'Open Settings',
        onPress: () => {
          // Closed before the app is left, so that the sheet isn't asked to stay open behind the
          // settings.
          settings.current?.close();
          void openAppSettings();
        },
      },
    });
    return false;
  }, []);

  const permissionSheets = (
    <>
      <PushNotificationsRequestBottomSheet ref={question} />
      <NovariBottomSheetModal ref={settings} />
    </>
  );
  return { checkPushPermissions, permissionSheets };
}
