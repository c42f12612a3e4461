import type { ExpoConfig } from 'expo/config';

const channel = process.env.EXPO_PUBLIC_RELEASE_CHANNEL ?? 'develop';
/** One address scheme for each release channel, so that the three builds can live on one phone. */
const scheme = { staging: 'novari-staging', develop: 'novari-develop' }[channel] ?? 'novari';

const config: ExpoConfig = {
  name: 'Novari',
  slug: 'novari',
  version: '2.10.0',
  scheme,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['android', 'web'],
  android: { package: 'app.novari' },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-router'],
  experiments: { typedRoutes: false },
};

export default config;
