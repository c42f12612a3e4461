import { fetchModule } from './network';
import type { System } from './System';

const nothing = () => undefined;
const resolved = async () => undefined;

/** The native modules of Expo's packages. Two packages bring a stand-in for tests themselves. */
export function installExpo(system: System): void {
  const { modules, NativeModule } = globalThis.expo;
  globalThis.expo.uuidv4 = () => system.device.makeId();
  for (const [name, members] of Object.entries(createModules(system))) {
    modules[name] = Object.assign(new NativeModule(), members);
  }
}

function createModules(system: System): Record<string, object> {
  const { device, reminders } = system;
  return {
    ExpoFetchModule: fetchModule(system),
    ExponentConstants: { manifest: device.manifest, executionEnvironment: 'bare', statusBarHeight: 24 },
    ExpoApplication: { applicationName: 'Novari', applicationId: 'app.novari', nativeApplicationVersion: '2.10.0' },
    ExpoUpdates: { isEnabled: false, isEmbeddedLaunch: true, channel: '', checkAutomatically: 'NEVER' },
    ExpoLinking: { getLinkingURL: () => device.link },
    ExpoAsset: { downloadAsync: async (address: string) => address },
    ExpoFontLoader: { getLoadedFonts: () => [], loadAsync: resolved },
    ExpoSplashScreen: { preventAutoHideAsync: resolved, hide: nothing, setOptions: nothing },
    ExpoStatusBar: { getVerticalBarEdge: () => null },
    ExpoHaptics: { impactAsync: resolved, notificationAsync: resolved, selectionAsync: resolved },
    ExpoSystemUI: { setBackgroundColorAsync: resolved },
    ExpoImage: {
      Image: globalThis.expo.SharedRef,
      prefetch: async () => true,
      getCachePathAsync: async () => null,
      clearMemoryCache: resolved,
      clearDiskCache: resolved,
    },
    ExpoVideo: require('expo-video/mocks/ExpoVideo'),
    ExpoVideoThumbnails: { getThumbnail: async () => ({ uri: '', width: 0, height: 0 }) },
    FileSystem: require('expo-file-system/mocks/FileSystem'),
    ExpoSharing: { isAvailableAsync: async () => true, shareAsync: resolved },
    ExpoStoreReview: { isAvailableAsync: async () => false },
    ExpoWebBrowser: {
      openBrowserAsync: async (address: string) => {
        system.browserPage = address;
        return { type: 'opened' };
      },
    },
    ExpoSecureStore: secureStore(system.storeOf('secure')),
    ...notifications(reminders),
  };
}

function secureStore(data: Record<string, unknown>): object {
  return {
    getValueWithKeyAsync: async (key: string) => data[key] ?? null,
    setValueWithKeyAsync: async (value: string, key: string) => {
      data[key] = value;
    },
    deleteValueWithKeyAsync: async (key: string) => {
      delete data[key];
    },
  };
}

/** The student allows them when she is asked. */
function notifications(reminders: System['reminders']): Record<string, object> {
  let granted = false;
  const permissions = () => ({ granted, status: granted ? 'granted' : 'undetermined', canAskAgain: true });
  return {
    ExpoNotificationsHandlerModule: {},
    ExpoNotificationsEmitter: { getLastNotificationResponse: () => null },
    ExpoNotificationPresenter: {},
    ExpoBadgeModule: {},
    ExpoNotificationCategoriesModule: {},
    ExpoNotificationChannelGroupManager: {},
    ExpoBackgroundNotificationTasksModule: {},
    ExpoPushTokenManager: {},
    NotificationsServerRegistrationModule: { getRegistrationInfoAsync: async () => null },
    ExpoNotificationPermissionsModule: {
      getPermissionsAsync: async () => permissions(),
      requestPermissionsAsync: async () => {
        granted = true;
        return permissions();
      },
    },
    ExpoNotificationChannelManager: {
      setNotificationChannelAsync: async (id: string, channel: object) => ({ id, ...channel }),
    },
    ExpoNotificationScheduler: {
      getAllScheduledNotificationsAsync: async () =>
        [...reminders].map(([identifier, { content, moment }]) => ({
          identifier,
          content,
          trigger: { type: 'date', value: moment.getTime() },
        })),
      scheduleNotificationAsync: async (identifier: string, content: object, trigger: { timestamp: number }) => {
        reminders.set(identifier, { content, moment: new Date(trigger.timestamp) });
        return identifier;
      },
      cancelScheduledNotificationAsync: async (identifier: string) => void reminders.delete(identifier),
    },
  };
}
