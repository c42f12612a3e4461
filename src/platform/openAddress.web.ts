/*
 * Opens web pages in a new tab and leads mail and telephone addresses through this page's own
 * location; what `outsideAddress` turns down opens nothing.
 */
import { alert } from './confirm.web';
import type { OpenAddress, OpenAppSettings, OpenInAppBrowser } from './openAddress.types';
import { outsideAddress } from './outsideAddress';
import { report } from './report.web';

export const openAddress: OpenAddress = async (address) => {
  const safe = outsideAddress(address);
  if (!safe) return false;
  report('openAddress', 'open', { address: safe });
  if (!/^https?:/i.test(safe)) {
    window.location.href = safe;
    return true;
  }
  // Nothing is awaited before this, since browsers tend to block a tab that isn't opened directly
  // by a press. A blocked one gives null, and so false.
  const tab = window.open(safe, '_blank');
  // the opened page must not be able to lead this one elsewhere
  if (tab) tab.opener = null;
  return tab !== null;
};

export const openInAppBrowser: OpenInAppBrowser = openAddress;

export const openAppSettings: OpenAppSettings = async () => {
  report('openAddress', 'openAppSettings');
  await alert({ title: 'App settings', message: 'On a phone, this opens the settings of the app.' });
};
