export type AppInfo = {
  /** The version that the store installed, such as "2.10.0"; null when the device doesn't tell. */
  nativeVersion: string | null;
};
