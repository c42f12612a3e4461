import { fetchModule } from './network';
import type { System } from './System';

const nothing = () => undefined;
const resolved = async () => undefined;

/** The native modules of Expo's packages. Two packages bring a stand-in for tests themselves. */
export function installExpo(system: System): void {
  const { modules, NativeModule } = globalThis.expo;
  globalThis.expo.uuidv4 = () => system.device.makeId();
  for (const [name, members] of Object.entries(createModules(system))) {
    // The members are laid over an instance of the native module class, so a module has what that
    // class brings, such as its event methods, beside its own functions.
    modules[name] = Object.assign(new NativeModule(), members);
  }
}

function createModules(system: System): Record<string, object> {
  const { device } = system;
  // The same module that `captureRef` of `RNViewShot` writes its picture with, and the one that
  // `shareAsync` below asks whether a file exists. It is loaded inside the function, thus after
  // the Expo classes are in place.
  const files = require('expo-file-system/mocks/FileSystem');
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
    ExpoVideo: videos(system),
    ExpoVideoThumbnails: { getThumbnail: async () => ({ uri: '', width: 0, height: 0 }) },
    FileSystem: files,
    ExpoSharing: {
      isAvailableAsync: async () => true,
      shareAsync: async (file: string) => {
        // A missing file rejects the promise and leaves `system.shared` as it was, so a share is
        // recorded just for a file that exists.
        if (!files.info(file).exists) throw new Error(`There is no file ${file} to be shared`);
        system.shared = file;
      },
    },
    ExpoStoreReview: { isAvailableAsync: async () => false },
    ExpoWebBrowser: {
      openBrowserAsync: async (address: string) => {
        system.browserPage = address;
        return { type: 'opened' };
      },
    },
    ExpoSecureStore: secureStore(system.storeOf('secure')),
    ...notifications(system),
  };
}

function secureStore(data: Record<string, unknown>): object {
  return {
    // An unknown key gives null, while a stored empty string is returned as it is, because `??`
    // replaces nothing but null and undefined.
    getValueWithKeyAsync: async (key: string) => data[key] ?? null,
    // The value comes first and the key second, the reverse of what one expects from a setter. An
    // existing value is replaced.
    setValueWithKeyAsync: async (value: string, key: string) => {
      data[key] = value;
    },
    deleteValueWithKeyAsync: async (key: string) => {
      delete data[key];
    },
  };
}

/** The package's own stand-in, whose players a film's view can't find. */
function videos({ players }: System): object {
  const library = require('expo-video/mocks/ExpoVideo');
  class VideoPlayer extends library.VideoPlayer {
    /**
     * `push` returns the new length, so one less is the player's index: the first player gets 0,
     * the second 1. A view that knows the id can look its player up in `players`, which holds as
     * long as no player is taken out or moved.
     */
    __expo_shared_object_id__ = players.push(this as never) - 1;
  }
  return { ...library, VideoPlayer };
}

/** The student allows them when she is asked. */
function notifications(system: System): Record<string, object> {
  const { device, reminders } = system;
  // Lives as long as this set of modules: a request turns it on, and nothing here turns it off
  // again.
  let granted = false;
  const permissions = () => ({ granted, status: granted ? 'granted' : 'undetermined', canAskAgain: true });
  return {
    ExpoNotificationsHandlerModule: {},
    ExpoNotificationsEmitter: {
      // Without a pressed reminder the device's own empty value is passed on and `answerTo` isn't
      // called.
      getLastNotificationResponse: () => device.pressedReminder && system.answerTo(device.pressedReminder),
    },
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
      // Gives a reminder's moment back as milliseconds. One planned with the timestamp 5000 is
      // kept as a `Date` and listed with the value 5000.
      getAllScheduledNotificationsAsync: async () =>
        Object.entries(reminders).map(([identifier, { content, moment }]) => ({
          identifier,
          content,
          trigger: { type: 'date', value: moment.getTime() },
        })),
      // Planning again under a known identifier replaces the earlier reminder instead of adding a
      // second one.
      scheduleNotificationAsync: async (identifier: string, content: object, trigger: { timestamp: number }) => {
        reminders[identifier] = { content, moment: new Date(trigger.timestamp) };
        return identifier;
      },
      // `void` drops the boolean of `delete`, so the promise gives undefined; an unknown
      // identifier changes nothing.
      cancelScheduledNotificationAsync: async (identifier: string) => void delete reminders[identifier],
    },
  };
}
