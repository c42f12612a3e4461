import type { ExpoConfig } from 'expo/config';

const channel = process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? 'develop';
/** One address scheme for each release channel, so that the three builds can live on one phone. */
const scheme = { staging: 'novari-staging', develop: 'novari-develop' }[channel] ?? 'novari';

const purple = '#503EF1';

const config: ExpoConfig = {
  name: 'Novari',
  slug: 'novari',
  version: '2.10.0',
  runtimeVersion: { policy: 'appVersion' },
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  icon: './assets/app/icon.png',
  android: {
    package: 'app.novari',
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
    'expo-secure-store',
    '@sentry/react-native',
    ['expo-splash-screen', { image: './assets/app/splash.png', backgroundColor: purple, imageWidth: 200 }],
    ['expo-notifications', { icon: './assets/app/notification-icon.png', color: purple }],
  ],
};

export default config;
