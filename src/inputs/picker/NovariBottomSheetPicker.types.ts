export type PickerProps<Option> = {
  options: readonly Option[];
  selected?: Option | null;
  onSelect: (option: Option) => void;
  /** Two options with the same key are the same choice. */
  keyExtractor: (option: Option) => string;
  getLabel: (option: Option) => string;
  /** Heading of the sheet. */
  title?: string;
  /** The list has gone again, with a choice or without one. */
  onClose?: () => void;
};
