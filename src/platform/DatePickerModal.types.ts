/** Of every date only the day counts, in the time zone of the device. */
export type DatePickerModalProps = {
  visible: boolean;
  /** The day that is marked when the calendar opens; today when absent. */
  value?: Date | null;
  minimumDate?: Date;
  maximumDate?: Date;
  onConfirm(date: Date): void;
  onCancel(): void;
};
