/*
 * Stands in for the attribution SDK in a browser, with the opened page's query as its source.
 * `init` answers success and then delivers one report to the listeners in each set; a listener
 * added after that delivery hears nothing. The other calls are passed to `report`.
 */
import type { Attribution, DeepLinkResult, InstallConversionData } from './attribution.types';
import { browserStore } from './browserStore.web';
import { report } from './report.web';

const store = browserStore('attribution');
const conversionListeners = new Set<(report: InstallConversionData) => void>();
const deepLinkListeners = new Set<(result: DeepLinkResult) => void>();

/** Read while the app loads: the router soon puts its own address in the place of the one that was opened. */
const opened = typeof location === 'undefined' ? '' : location.search;

/** A page opened with "?deep_link_value=…" or "?path=…" counts as opened through an invitation's or campaign's link. */
function deliver() {
  const parameters = Object.fromEntries(new URLSearchParams(opened));
  const isLink = 'deep_link_value' in parameters || 'path' in parameters;
  // Has to be read before the next line writes the mark, or no launch would ever count as the
  // first.
  const isFirstLaunch = store.get('launched') === null;
  store.set('launched', 'true');

  // "?path=home" gives "Non-organic" here and a "FOUND" link with `path` "home" below; a page
  // without either parameter gives "Organic" and "NOT_FOUND".
  const status = isLink ? 'Non-organic' : 'Organic';
  for (const listener of conversionListeners) {
    // The two computed fields come after the spread, so parameters of the same name in the address
    // can't replace them.
    listener({ status: 'success', data: { ...parameters, af_status: status, is_first_launch: isFirstLaunch } });
  }
  for (const listener of deepLinkListeners) {
    listener(isLink ? { deepLinkStatus: 'FOUND', data: parameters } : { deepLinkStatus: 'NOT_FOUND', data: {} });
  }
}

const tell = (name: string, data?: unknown) => report('attribution', name, data);

export const attribution: Attribution = {
  init: ({ storeId }, onSuccess) => {
    tell('init', { storeId });
    // Waits until the calling code has finished, so listeners added right after `init` are still
    // served.
    setTimeout(() => {
      onSuccess('Success');
      deliver();
    }, 0);
  },
  onInstallConversionData: (callback) => {
    conversionListeners.add(callback);
    return () => conversionListeners.delete(callback);
  },
  onDeepLink: (callback) => {
    deepLinkListeners.add(callback);
    return () => deepLinkListeners.delete(callback);
  },
  setInviteLinkTemplate: (id) => tell('setInviteLinkTemplate', { id }),
  setCustomerUserId: (id) => tell('setCustomerUserId', { id }),
  logEvent: (name, values, onSuccess) => {
    tell('logEvent', { name, values });
    onSuccess?.('Success');
  },
};
