import type { ExpoConfig } from 'expo/config';
import { BRANDS } from './src/K3VBaseModule/Images/Logo/brands.ts';
import { readNativeSettings } from './src/platform/build/nativeSettings.ts';
import { keysOfBuild, refuseLocalKeys } from './src/platform/build/pageKeys.ts';
import { phoneQuestions } from './src/platform/build/phoneQuestions.ts';
import { readSettings } from './src/platform/build/readSettings.ts';
import { signInReturnsOf } from './src/platform/build/signInReturns.ts';
import { warnOfTestHosts } from './src/platform/build/testHosts.ts';
import { withReleaseKey } from './src/platform/build/withReleaseKey.ts';
import { ORDERS_CHANNEL } from './src/platform/services/push/types.ts';

// A web build gets its keys with the page; a phone build must not start without them.
const keys = process.env.KEYS_COME_WITH_PAGE ? undefined : keysOfBuild(process.env, 'android');
// Expo says so for every bundle but those for development, whichever tool asks for it.
if (keys && process.env.NODE_ENV === 'production') {
  refuseLocalKeys(keys);
  warnOfTestHosts(keys.SETTINGS);
}
// A wrong name among the settings would stop the app at its start.
const { signIn } = readSettings(keys?.SETTINGS);
const { id, scheme, linkHosts, updates, isUpdateMandatory, ...native } = keys
  ? readNativeSettings(keys, process.env)
  : readNativeSettings({ APP_TYPE: 'YUMVIA' }, {});

const signInReturns = signInReturnsOf(signIn, keys ?? {}, id);
const schemeOf = (address: string) => address.split(':')[0] ?? address;

const flavour = keys?.APP_TYPE ?? 'YUMVIA';
const name = keys?.APP_NAME ?? 'Yumvia';
const color = native.color ?? BRANDS[flavour].color;
const questions = phoneQuestions(name);
const asked = questions.en.ios;
const pictures = `./assets/${flavour.toLowerCase()}`;

// It writes only into the iPhone's project, and only that knows a client id.
const googleSignIn: ExpoConfig['plugins'] = signInReturns.google
  ? [
      [
        '@react-native-google-signin/google-signin',
        { iosUrlScheme: schemeOf(signInReturns.google) },
      ],
    ]
  : [];

const config: ExpoConfig = {
  name,
  slug: 'yumvia',
  // Sign-in pages lead back by the others.
  scheme: [scheme, schemeOf(signInReturns.microsoft), schemeOf(signInReturns.facebook)],
  // Without one it is that of package.json.
  version: keys?.APP_VERSION,
  // An update reaches only the apps of its own version, whose native code it knows.
  runtimeVersion: { policy: 'appVersion' },
  updates,
  extra: { mandatory: isUpdateMandatory },
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  icon: `${pictures}/icon.png`,
  locales: questions,
  web: { bundler: 'metro', output: 'single' },
  android: {
    package: id,
    versionCode: Number(native.buildNumber),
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
    buildNumber: native.buildNumber,
    appleTeamId: native.appleTeam,
    supportsTablet: true,
    usesAppleSignIn: true,
    associatedDomains: linkHosts.map((host) => `applinks:${host}`),
  },
  plugins: [
    'expo-image',
    'expo-apple-authentication',
    'expo-web-browser',
    ...googleSignIn,
    [
      'expo-location',
      {
        locationWhenInUsePermission: asked.NSLocationWhenInUseUsageDescription,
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
        calendarPermission: asked.NSCalendarsUsageDescription,
        writeOnlyCalendarPermission: asked.NSCalendarsWriteOnlyAccessUsageDescription,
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
      { userTrackingPermission: asked.NSUserTrackingUsageDescription },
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
  // The compiler only makes the code faster, and takes almost half the time of a bundle.
  experiments: { reactCompiler: !process.env.IS_TRIAL, chunking: { mode: 'granular' } },
};

export default withReleaseKey(config);
