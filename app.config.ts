import type { ExpoConfig } from 'expo/config';
import { BRANDS } from './src/K3VBaseModule/Images/Logo/brands.ts';
import { readBuildKeys } from './src/platform/build/buildKeyTable.ts';
import { readNativeSettings } from './src/platform/build/nativeSettings.ts';
import { readSettings } from './src/platform/build/readSettings.ts';
import { ORDERS_CHANNEL } from './src/platform/services/push/types.ts';

// A web build gets its keys with the page; a phone build must not start without them.
const keys = process.env.KEYS_COME_WITH_PAGE
  ? undefined
  : readBuildKeys({ PLATFORM_WORD: 'android' });
// A wrong name among the settings would stop the app at its start.
const { signIn } = readSettings(keys?.SETTINGS);
const { name, id, scheme, linkHosts, updates, isUpdateMandatory, ...native } = keys
  ? readNativeSettings(keys, process.env)
  : readNativeSettings({ APP_TYPE: 'YUMVIA' }, {});

const flavour = keys?.APP_TYPE ?? 'YUMVIA';
const { color } = BRANDS[flavour];
const pictures = `./assets/${flavour.toLowerCase()}`;

const config: ExpoConfig = {
  name,
  slug: 'yumvia',
  // The second is where sign-in providers lead back to.
  scheme: [scheme, signIn.redirectUrl.split(':')[0] ?? scheme],
  version: '11.21.0',
  // An update reaches only the apps of its own version, whose native code it knows.
  runtimeVersion: { policy: 'appVersion' },
  updates,
  extra: { mandatory: isUpdateMandatory },
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: `${pictures}/icon.png`,
  web: { bundler: 'metro', output: 'single' },
  android: {
    package: id,
    googleServicesFile: native.pushServicesFile,
    intentFilters: linkHosts.map((host) => ({
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: { scheme: 'https', host },
    })),
    // Libraries and the template ask for these; the app has no use for them.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
    ],
    adaptiveIcon: { foregroundImage: `${pictures}/icon-android.png`, backgroundColor: color },
  },
  ios: {
    bundleIdentifier: id,
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  plugins: [
    'expo-image',
    'expo-apple-authentication',
    'expo-web-browser',
    [
      'expo-location',
      {
        locationWhenInUsePermission: `${name} uses your location to find food near you.`,
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        calendarPermission: `${name} adds the tables that you book to your calendar.`,
        writeOnlyCalendarPermission: `${name} adds the tables that you book to your calendar.`,
        remindersPermission: false,
      },
    ],
    [
      'expo-notifications',
      {
        icon: `${pictures}/notification.png`,
        largeIcon: `${pictures}/icon.png`,
        color,
        defaultChannel: ORDERS_CHANNEL,
      },
    ],
    [
      'expo-tracking-transparency',
      { userTrackingPermission: `This lets ${name} show you offers that suit you.` },
    ],
    [
      'react-native-maps',
      { androidGoogleMapsApiKey: native.mapsKey, iosGoogleMapsApiKey: native.mapsKey },
    ],
    [
      '@stripe/stripe-react-native',
      // The other libraries are linked statically, which its default doesn't allow.
      { merchantIdentifier: native.applePayMerchants, enableGooglePay: true, disableSPM: true },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-splash-screen', { image: `${pictures}/splash.png`, imageWidth: 160, dark: {} }],
    ['expo-font', { fonts: ['./assets/fonts'] }],
    'expo-asset',
  ],
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
};

export default config;
