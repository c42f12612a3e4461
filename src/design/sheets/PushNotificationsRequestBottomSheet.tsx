import { type Ref, useImperativeHandle, useRef } from 'react';
import { notifications } from '@/platform/notifications';
import { NovariBottomSheetModal, type NovariBottomSheetModalHandle, type SheetMessage } from './NovariBottomSheetModal';

export type PushNotificationsRequestHandle = {
  /** Asks for the permission, or reports it at once when there is nothing to ask. */
  present: (texts?: SheetMessage) => Promise<void>;
};

type Props = {
  ref?: Ref<PushNotificationsRequestHandle>;
  /** The permission as it is when the sheet has closed, such as "granted". */
  onPermissionUpdated?: (status: string) => void;
};

/** Explains what notifications are good for before the system asks: its own question comes only once. */
export function PushNotificationsRequestBottomSheet({ ref, onPermissionUpdated }: Props) {
  const sheet = useRef<NovariBottomSheetModalHandle>(null);

  const report = async () => onPermissionUpdated?.((await notifications.getPermissions()).status);

  useImperativeHandle(ref, () => ({
    async present({ title, descriptionTitle, description, buttonProps } = {}) {
      const { status, canAskAgain } = await notifications.getPermissions();
      if (status === 'granted' || !canAskAgain) {
        onPermissionUpdated?.(status);
        return;
      }
      sheet.current?.present({
        title: title || 'Notifications',
        descriptionTitle: descriptionTitle || 'Allow Novari to send you notifications',
        description:
          description ||
          "We'll send you push notifications to help you learn more about schools and remind you about applications!",
        buttonProps: {
          title: 'Allow notifications',
          ...buttonProps,
          onPress: async () => {
            await notifications.requestPermissions();
            sheet.current?.close();
          },
        },
      });
    },
  }));

  return <NovariBottomSheetModal ref={sheet} onClose={report} />;
}
