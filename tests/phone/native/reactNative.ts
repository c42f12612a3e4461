/*
 * Builds the table of modules that React Native itself asks for, from the device's facts and fixed
 * answers. Deeds that leave the app, such as sharing, opening a link or going back past the first
 * page, end as fields on the `System`, where they can be read afterwards. Some modules answer by
 * promise, others by a callback or an event, as their callers expect.
 */
import { dialogModule } from './dialogs';
import { domModule } from './dom';
import { insets } from './insets';
import { networkingModule, webSocketModule } from './network';
import type { System } from './System';
import { silent } from './silent';

/** React Native's own native modules. A missing one shows itself: who needs it says so. */
export function reactNativeModules(system: System): Record<string, object> {
  const { device } = system;
  const { width, height } = device.window;
  // A window of 400 by 800 is reported as 1200 by 2400 physical pixels. The density fits the
  // scale: Android counts 160 dpi as 1, so 3 is 480.
  const pixels = { width: width * 3, height: height * 3, scale: 3, fontScale: 1, densityDpi: 480 };
  // Expects three plain numbers between dots: '1.2.3' gives 1, 2 and 3. A part with letters in it
  // would become NaN.
  const [major, minor, patch] = device.reactNativeVersion.split('.').map(Number);
  return {
    NativeReactNativeFeatureFlagsCxx: {},
    PlatformConstants: {
      getConstants: () => ({ Version: 34, Release: '14', reactNativeVersion: { major, minor, patch } }),
      getAndroidID: () => 'phone',
    },
    DeviceInfo: {
      getConstants: () => ({
        Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels },
        isEdgeToEdge: true,
      }),
    },
    SourceCode: { getConstants: () => ({ scriptURL: 'file:///app.js' }) },
    I18nManager: { getConstants: () => ({ isRTL: false, doLeftAndRightSwapInRTL: true, localeIdentifier: 'en_US' }) },
    StatusBarManager: silent({ getConstants: () => ({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }) }),
    NativeMicrotasksCxx: { queueMicrotask },
    NativeIdleCallbacksCxx: {
      // Returns the timer's id, which is what lets `clearTimeout` serve as the cancel function
      // below.
      requestIdleCallback: (work: (time: object) => void) =>
        setTimeout(() => work({ didTimeout: false, timeRemaining: () => 10 }), 30),
      cancelIdleCallback: clearTimeout,
    },
    NativePerformanceCxx: silent({
      now: () => device.now(),
      timeOrigin: () => 0,
      getEventCounts: () => [],
      getSupportedPerformanceEntryTypes: () => [],
      createObserver: () => ({}),
      getReactNativeStartupTiming: () => ({}),
      getEntries: () => [],
      getEntriesByName: () => [],
      getEntriesByType: () => [],
    }),
    NativeDOMCxx: domModule(system),
    ExceptionsManager: silent({ reportException: (problem: object) => device.report(problem) }),
    // every animation is over at once
    NativeAnimatedModule: silent({
      // The end is told in a later turn, not within the call, with the target as the final value.
      // An animation without `toValue` ends with undefined.
      startAnimatingNode: (
        _id: number,
        _node: number,
        { toValue }: { toValue?: number },
        end: (result: object) => void,
      ) => setTimeout(() => end({ finished: true, value: toValue })),
    }),
    AppState: silent({
      getConstants: () => ({ initialAppState: 'active' }),
      // Answers through the callback before the call returns, and with a key spelt differently
      // from that of the constants above.
      getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
    }),
    Appearance: silent({ getColorScheme: () => 'light' }),
    AccessibilityInfo: accessibilityModule,
    DeviceEventManager: {
      // Reached when the app leaves a back press to the system; the flag is the whole effect, and
      // nothing is shut down.
      invokeDefaultBackPressHandler: () => {
        system.hasLeftApp = true;
      },
    },
    IntentAndroid: {
      // The same `device.link` that the linking module of Expo gives, so both libraries agree on
      // how the app was opened.
      getInitialURL: async () => device.link,
      canOpenURL: async () => true,
      // The address is kept and no page opens; another call replaces it.
      openURL: async (address: string) => {
        system.leftToAndroid = address;
      },
    },
    DevSettings: silent(),
    DialogManagerAndroid: dialogModule(system),
    ShareModule: {
      // Reports the share as done. `system.shared` also takes the files of Expo's sharing module,
      // so it holds whichever came last.
      share: async ({ message }: { message: string }) => {
        system.shared = message;
        return { action: 'sharedAction' };
      },
    },
    Vibration: silent(),
    BlobModule: silent({ getConstants: () => ({ BLOB_URI_SCHEME: 'content', BLOB_URI_HOST: null }) }),
    ImageLoader: silent({
      // The same size for whatever image is asked about, so layouts that depend on it come out
      // alike on each run.
      getSize: async () => ({ width: 800, height: 600 }),
      prefetchImage: async () => true,
      queryCache: async () => ({}),
    }),
    Networking: networkingModule(system),
    WebSocketModule: webSocketModule(system),
  };
}

const no = (tell: (answer: boolean) => void) => tell(false);
/**
 * Needs nothing from the system, so a single instance is made when the file loads.
 */
const accessibilityModule = silent({
  isReduceMotionEnabled: no,
  isTouchExplorationEnabled: no,
  isAccessibilityServiceEnabled: no,
  isHighTextContrastEnabled: no,
  isInvertColorsEnabled: no,
  isGrayscaleEnabled: no,
  // Hands the app's own time back, as no setting on this phone lengthens it.
  getRecommendedTimeoutMillis: (time: number, tell: (time: number) => void) => tell(time),
});
