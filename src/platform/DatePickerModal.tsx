/*
 * Turns `visible` into calls that open and dismiss Android's date dialog, and hands the outcome to
 * `onConfirm` or `onCancel`. The callbacks read `latest`, so they reach the newest props even if
 * the parent rendered again meanwhile.
 */
import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useRef } from 'react';
import type { DatePickerModalProps } from './DatePickerModal.types';

/** The system's own calendar. It is opened and closed, not drawn. */
export function DatePickerModal(props: DatePickerModalProps) {
  const latest = useRef(props);
  // Stands before the opening effect, because effects run in order and that one reads `latest`.
  useEffect(() => {
    latest.current = props;
  });

  useEffect(() => {
    if (!props.visible) return;
    const { value, minimumDate, maximumDate } = latest.current;
    let isOpen = true;
    DateTimePickerAndroid.open({
      mode: 'date',
      value: value ?? new Date(),
      minimumDate,
      maximumDate,
      onValueChange: (_event, date) => {
        isOpen = false;
        latest.current.onConfirm(date);
      },
      onDismiss: () => {
        // closing it below counts as dismissed too
        if (isOpen) latest.current.onCancel();
        isOpen = false;
      },
    });
    return () => {
      if (isOpen) void DateTimePickerAndroid.dismiss('date');
      isOpen = false;
    };
  }, [props.visible]);

  return null;
}
