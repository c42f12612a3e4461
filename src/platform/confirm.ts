/*
 * Turns the callbacks of the system's dialog into promises. Each way of closing it resolves with
 * true or false, and none rejects, so a caller only has to look at the answer.
 */
import { Alert as SystemAlert } from 'react-native';
import type { Alert, Confirm } from './confirm.types';

export const confirm: Confirm = ({ title, message, confirmText = 'OK', cancelText = 'Cancel', destructive }) =>
  new Promise((resolve) => {
    SystemAlert.alert(
      title,
      message,
      [
        { text: cancelText, style: 'cancel', onPress: () => resolve(false) },
        { text: confirmText, style: destructive ? 'destructive' : 'default', onPress: () => resolve(true) },
      ],
      { cancelable: true, onDismiss: () => resolve(false) },
    );
  });

export const alert: Alert = ({ title, message, buttonText = 'OK' }) =>
  new Promise((resolve) => {
    SystemAlert.alert(title, message, [{ text: buttonText, onPress: () => resolve(true) }], {
      cancelable: true,
      // Android calls this after a tap beside the dialog or the back button; iOS leaves only the
      // button.
      onDismiss: () => resolve(false),
    });
  });
