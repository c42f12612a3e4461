/** Small values that stay on the device. Every call is finished when it returns. */
export type KeyValueStore = {
  /** Undefined when nothing, or a boolean, is stored. */
  getString(key: string): string | undefined;
  /** Undefined when nothing, or a text, is stored. */
  getBoolean(key: string): boolean | undefined;
  set(key: string, value: string | boolean): void;
  delete(key: string): void;
  getAllKeys(): string[];
};
