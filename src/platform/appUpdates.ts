/*
 * Puts expo-updates behind the app's own types: the methods check, download and restart, while the
 * hook tells what came of it.
 */
import * as Expo from 'expo-updates';
import { appInfo } from './appInfo';
import type { AppUpdates, UseUpdateStatus } from './appUpdates.types';

export const appUpdates: AppUpdates = {
  // a build for development has no updates and no version of its own
  runtimeVersion: Expo.runtimeVersion || appInfo.nativeVersion,
  channel: Expo.channel || null,
  checkForUpdate: async () => {
    // The SDK rejects this call where updates are disabled; skipping it lets the caller's promise
    // resolve.
    if (Expo.isEnabled) await Expo.checkForUpdateAsync();
  },
  fetchUpdate: async () => {
    if (Expo.isEnabled) await Expo.fetchUpdateAsync();
  },
  reload: () => Expo.reloadAsync(),
};

export const useUpdateStatus: UseUpdateStatus = () => {
  const { isUpdateAvailable, isUpdatePending } = Expo.useUpdates();
  return { isUpdateAvailable, isUpdatePending };
};
