import type { ExpoConfig } from 'expo/config';
import { readBuildKeys } from './src/platform/build/buildKeyTable.ts';

const BRAND_COLOR = '#ED515B';
const NATIVE_NAMES = {
  YUMVIA: { name: 'Yumvia', id: 'com.yumvia.app' },
  FRANCHISE: { name: 'Franchise', id: 'com.yumvia.franchise' },
  CUSTOMER: { name: 'Takeaway', id: 'com.yumvia.takeaway' },
};

// A web build gets its keys with the page; a phone build must not start without them.
const keys = process.env.KEYS_COME_WITH_PAGE
  ? undefined
  : readBuildKeys({ PLATFORM_WORD: 'android' });
const { name, id } = NATIVE_NAMES[keys?.APP_TYPE ?? 'YUMVIA'];

const config: ExpoConfig = {
  name: keys?.APP_NAME ?? name,
  slug: 'yumvia',
  scheme: 'yumvia',
  version: '11.21.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: './assets/icon.png',
  web: { bundler: 'metro', output: 'single' },
  android: {
    package: process.env.NATIVE_APP_ID ?? id,
    adaptiveIcon: { foregroundImage: './assets/icon-android.png', backgroundColor: BRAND_COLOR },
  },
  ios: { bundleIdentifier: process.env.NATIVE_APP_ID ?? id, supportsTablet: true },
  plugins: [
    'expo-image',
    'expo-location',
    'expo-secure-store',
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 160, dark: {} }],
    ['expo-font', { fonts: ['./assets/fonts'] }],
    'expo-asset',
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default config;
