/** Updates of the app's code that arrive without the store. */
export type AppUpdates = {
  /** The store version that the running code belongs to, such as "2.10.0". */
  runtimeVersion: string | null;
  channel: string | null;
  /** The answer comes through `useUpdateStatus`. */
  checkForUpdate(): Promise<void>;
  fetchUpdate(): Promise<void>;
  /** Starts the app anew, with the fetched update if there is one. */
  reload(): Promise<void>;
};

export type UseUpdateStatus = () => {
  /** There is one to fetch. */
  isUpdateAvailable: boolean;
  /** One is fetched and waits for a reload. */
  isUpdatePending: boolean;
};
