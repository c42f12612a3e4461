/** Secrets of the signed-in student, such as the session's tokens: encrypted on a phone. Any text can be a key. */
export type SecureStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
