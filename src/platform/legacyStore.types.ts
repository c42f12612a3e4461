/** The key-value store of the app's earlier versions. It is only read and emptied. */
export type LegacyStore = {
  getAllKeys(): Promise<readonly string[]>;
  multiGet(keys: readonly string[]): Promise<readonly (readonly [key: string, value: string | null])[]>;
  getItem(key: string): Promise<string | null>;
  removeItem(key: string): Promise<void>;
};
