import { appInfo } from './appInfo.web';
import type { AppUpdates, UseUpdateStatus } from './appUpdates.types';

/** A page is always the newest: there is nothing to fetch. */
export const appUpdates: AppUpdates = {
  runtimeVersion: appInfo.nativeVersion,
  channel: null,
  checkForUpdate: async () => undefined,
  fetchUpdate: async () => undefined,
  reload: async () => window.location.reload(),
};

const status = { isUpdateAvailable: false, isUpdatePending: false };

export const useUpdateStatus: UseUpdateStatus = () => status;
