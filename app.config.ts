import type { ExpoConfig } from 'expo/config';
import {
  AndroidConfig,
  CodeGenerator,
  type ConfigPlugin,
  withAndroidManifest,
  withMainApplication,
  withStringsXml,
} from 'expo/config-plugins';

const channel = process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? 'develop';
/** One address scheme for each release channel, so that the three builds can live on one phone. */
const scheme = { staging: 'novari-staging', develop: 'novari-develop' }[channel] ?? 'novari';

const updatesUrl = process.env.EXPO_PUBLIC_UPDATES_URL;
const purple = '#503EF1';

/**
 * The marketing SDK gets its key from the app's code: until then it must wait. It learns from the activities when a
 * session begins and over what it may lay a message.
 */
const withMarketingSdk: ConfigPlugin = (plain) =>
  withStringsXml(
    withMainApplication(plain, (application) => {
      const { contents } = application.modResults;
      application.modResults.contents = CodeGenerator.mergeContents({
        src: contents,
        newSrc: '    registerActivityLifecycleCallbacks(com.braze.BrazeActivityLifecycleCallbackListener())',
        tag: 'marketing-sdk',
        anchor: /super\.onCreate\(\)/,
        offset: 1,
        comment: '//',
      }).contents;
      return application;
    }),
    (strings) => {
      const waits = { $: { name: 'com_braze_enable_delayed_initialization' }, _: 'true' };
      Object.assign(strings.modResults.resources, { bool: [waits] });
      return strings;
    },
  );

/** The attribution SDK's manifest allows backups: without a word on whose setting holds, nothing can be built. */
const withOwnBackupSetting: ConfigPlugin = (plain) =>
  withAndroidManifest(plain, (manifest) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest.modResults);
    application.$['tools:replace'] = 'android:allowBackup';
    return manifest;
  });

const config: ExpoConfig = {
  name: 'Novari',
  slug: 'novari',
  version: '2.10.0',
  runtimeVersion: { policy: 'appVersion' },
  // without an address the app keeps the code that it was installed with
  ...(updatesUrl && { updates: { url: updatesUrl, requestHeaders: { 'expo-channel-name': channel } } }),
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  icon: './assets/app/icon.png',
  android: {
    package: 'app.novari',
    // everything that matters lies on the server; a copy of the rest would open for whoever restores it
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './assets/app/adaptive-icon.png',
      monochromeImage: './assets/app/adaptive-icon-monochrome.png',
      backgroundColor: purple,
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  // what parts that load later have in common would be loaded at the start
  experiments: { chunking: { mode: 'granular' } },
  plugins: [
    // one file for all pages: page by page, each first visit showed white while its part was fetched
    ['expo-router', { asyncRoutes: false }],
    // its backup rules would clash with those of the attribution SDK in the Android manifest
    ['expo-secure-store', { configureAndroidBackup: false }],
    // it uploads what makes crash reports readable, and for that it needs a token
    ...(process.env.SENTRY_AUTH_TOKEN ? ['@sentry/react-native'] : []),
    // the system's own white signs would be lost on the app's white pages
    ['expo-status-bar', { style: 'dark' }],
    ['expo-splash-screen', { image: './assets/app/splash.png', backgroundColor: purple, imageWidth: 200 }],
    ['expo-notifications', { icon: './assets/app/notification-icon.png', color: purple }],
  ],
};

export default withOwnBackupSetting(withMarketingSdk(config));
