/*
 * Tells the app's version as the installed native build reports it.
 */
import { nativeApplicationVersion } from 'expo-application';
import type { AppInfo } from './appInfo.types';

export const appInfo: AppInfo = { nativeVersion: nativeApplicationVersion };
