/*
 * Gathers the native modules of third-party libraries in one table, keyed by the name under which
 * React Native looks them up. Larger ones are built by their own functions around the shared
 * `System`; small ones are answered here. Modules wrapped in `silent` accept calls that aren't
 * listed, while the plain objects have just the members written down.
 */
import { animationModule } from './animations';
import { crashReportingModule } from './crashReporting';
import { databaseModule } from './database';
import { drawingModule } from './drawings';
import { insets } from './insets';
import { keyboardModule } from './keyboard';
import { nitroModule } from './nitro';
import type { System } from './System';
import { silent } from './silent';

/** The native modules that other libraries bring. A missing one shows itself: its library says so. */
export function libraryModules(system: System): Record<string, object> {
  return {
    OPSQLite: databaseModule(system),
    ReanimatedModule: animationModule(system),
    RNSkiaModule: drawingModule(system),
    NitroModules: nitroModule(system),
    KeyboardController: keyboardModule(system),
    RNCSafeAreaContext: {
      getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...system.device.window } } }),
    },
    RNGestureHandlerModule: silent({ install: () => true, installUIRuntimeBindings: () => true }),
    RNCWebViewModule: {},
    // the student takes the day that the calendar offers
    RNCTimePicker: {},
    RNCMaterialDatePicker: {},
    RNCMaterialTimePicker: {},
    RNCDatePicker: {
      // Confirms at once with the day it was opened with, so the date comes back unchanged.
      open: async ({ value }: { value: number }) => ({ action: 'dateSetAction', timestamp: value, utcOffset: 0 }),
      dismiss: async () => true,
    },
    RNViewShot: {
      captureRef: async (tag: number) => {
        // A tag without a view rejects the promise, so a capture of something that isn't mounted
        // shows as an error.
        if (!system.views.find((view) => view.tag === tag)) throw new Error(`There is no view ${tag} to be captured`);
        const { FileSystemFile, cacheDirectory } = require('expo-file-system/mocks/FileSystem');
        const picture = new FileSystemFile(`${cacheDirectory}capture.png`);
        // The file holds this word and no image. Captures share one path, so a later one takes the
        // place of an earlier one.
        picture.write('picture');
        return picture.uri;
      },
    },
    RNGetRandomValues: {
      // `length` counts bytes, not letters of the result. They stay between 0 and 255, as `btoa`
      // throws on a character above that.
      getRandomBase64: (length: number) =>
        btoa(String.fromCharCode(...Array.from({ length }, () => Math.floor(Math.random() * 256)))),
    },
    // the store of older versions of the app, of which this phone had none
    PlatformLocalStorage: {
      getAllKeys: (tell: (error: null, keys: string[]) => void) => tell(null, []),
      multiGet: (_keys: string[], tell: (error: null, pairs: []) => void) => tell(null, []),
      multiRemove: (_keys: string[], tell: (error: null) => void) => tell(null),
    },

    // services that the app reports to
    BrazeReactBridge: silent({ getContentCards: async () => [] }),
    RNAppsFlyer: silent({
      initSdkWithCallBack: (_options: object, onSuccess: (answer: string) => void) => {
        onSuccess('ok');
        const [, query] = system.device.link?.split('?') ?? [];
        if (!query) return;
        const data = Object.fromEntries(query.split('&').map((part) => part.split('=')));
        system.emit('onDeepLinking', JSON.stringify({ status: 'success', deepLinkStatus: 'FOUND', data }));
      },
    }),
    RNSentry: crashReportingModule(system.device),
  };
}
