/*
 * Takes the version from the Expo config, or null without one.
 */
import Constants from 'expo-constants';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = { nativeVersion: Constants.expoConfig?.version ?? null };
