export type Question = {
  title: string;
  message?: string;
  /** "OK" when absent */
  confirmText?: string;
  /** "Cancel" when absent */
  cancelText?: string;
  /** What is asked can't be taken back. */
  destructive?: boolean;
};

/** True when the student agrees; closing the dialog counts as no. */
export type Confirm = (question: Question) => Promise<boolean>;

/** Done when the student has closed it: true when by its button, false when beside it. */
export type Alert = (text: { title: string; message?: string; buttonText?: string }) => Promise<boolean>;
