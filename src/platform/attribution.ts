/*
 * Hands the app's attribution calls to the AppsFlyer SDK, translating option names and filling in
 * callbacks that the caller leaves out. Listeners are registered with the SDK directly, so nothing
 * is stored here.
 */
import appsFlyer from 'react-native-appsflyer';
import type { Attribution, AttributionAnswer, DeepLinkResult } from './attribution.types';

/** The SDK prints a warning for each callback that is missing. */
const silent: AttributionAnswer = () => undefined;

export const attribution: Attribution = {
  init: ({ accountKey, storeId, isDebug, trackingAnswerSeconds }, onSuccess, onError) =>
    appsFlyer.initSdk(
      {
        devKey: accountKey,
        appId: storeId,
        isDebug,
        onInstallConversionDataListener: true,
        onDeepLinkListener: true,
        timeToWaitForATTUserAuthorization: trackingAnswerSeconds,
      },
      onSuccess,
      onError,
    ),
  onInstallConversionData: (callback) => appsFlyer.onInstallConversionData(callback),
  // The cast changes only the type; the SDK's result reaches the callback as it came.
  onDeepLink: (callback) => appsFlyer.onDeepLink((result) => callback(result as DeepLinkResult)),
  setInviteLinkTemplate: (id) => appsFlyer.setAppInviteOneLinkID(id, silent),
  setCustomerUserId: (id) => appsFlyer.setCustomerUserId(id, silent),
  // Both defaults are needed because callers may leave out either callback.
  logEvent: (name, values, onSuccess = silent, onError = silent) =>
    appsFlyer.logEvent(name, values, onSuccess, onError),
};
