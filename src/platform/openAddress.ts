import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import type { OpenAddress, OpenAppSettings, OpenInAppBrowser } from './openAddress.types';
import { outsideAddress } from './outsideAddress';

async function attempt(address: string | null | undefined, open: (address: string) => Promise<unknown>) {
  const safe = outsideAddress(address);
  if (!safe) return false;
  try {
    await open(safe);
    return true;
  } catch {
    return false;
  }
}

export const openAddress: OpenAddress = (address) => attempt(address, (safe) => Linking.openURL(safe));

/** The page over the app shows web pages only: mail and telephone go to their own apps. */
export const openInAppBrowser: OpenInAppBrowser = (address) =>
  attempt(address, (safe) => (/^https?:/i.test(safe) ? openBrowserAsync(safe) : Linking.openURL(safe)));

export const openAppSettings: OpenAppSettings = () => Linking.openSettings();
