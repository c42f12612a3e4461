// The classes that Expo's modules are made of: on a phone they are there before anything else, and some modules below
// need them to load. The library brings them in plain JavaScript too.

Object.assign(globalThis, {
  expo: {
    ...require('expo-modules-core/src/polyfill/CoreModule'),
    modules: {},
    cacheDir: '/cache',
    documentsDir: '/documents',
    reloadAppAsync: async () => undefined,
    // the names of a view's own props: what isn't named here doesn't reach it
    getViewConfig: () => ({ validAttributes: { player: true }, directEventTypes: {} }),
  },
});
