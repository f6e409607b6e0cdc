/*
 * Gathers the identity, account keys, outside links and service addresses of one build into
 * `AppConfig`, and adds helpers for languages, hashing and query strings. The values are worked
 * out once, when the module loads, from the build keys, settings and device data. `AppConfig`
 * itself can be changed afterwards, so read its fields at the time of use instead of copying them
 * early. The service addresses are spread in last and win over an earlier key of the same name.
 */
import { buildKeys } from '#/platform/build/buildKeys';
import { settings } from '#/platform/build/settings';
import { device } from '#/platform/device/info';
import { queryOf } from '#/platform/network/query';
import { APP_TYPE_CONSTANTS, type AppType, OUTSIDE_LINKS } from '../Constants/AppConstants';
import { md5 } from '../Utils/md5';
import { SERVICE_ADDRESSES } from './ServiceAddresses';

const { accounts } = settings;

const onWeb = buildKeys.PLATFORM_WORD === 'web';
/**
 * Tested against the build key, not `AppConfig.APP_TYPE`, so a later override of that field
 * doesn't alter what `constructUrlForCustomFields` returns.
 */
const inCustomerApp = buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.CUSTOMER;

/**
 * Native builds pass their keys through unchanged. On the web there are only two outcomes: a
 * customer build keeps its store id and has no franchise id, and any other type becomes FRANCHISE
 * with both ids null, so a site of that kind must learn its ids elsewhere.
 */
function identity(): { APP_TYPE: AppType; STORE_ID?: string | null; FRANCHISE_ID?: string | null } {
  const { APP_TYPE, STORE_ID, FRANCHISE_ID } = buildKeys;
  if (!onWeb) return { APP_TYPE, STORE_ID, FRANCHISE_ID };
  return inCustomerApp
    ? { APP_TYPE: 'CUSTOMER', STORE_ID, FRANCHISE_ID: null }
    : { APP_TYPE: 'FRANCHISE', STORE_ID: null, FRANCHISE_ID: null };
}

const buildConfig: { readonly buildType: string; readonly automationBuildType: boolean } = {
  buildType: 'release',
  automationBuildType: false,
};

/** What one build of the app is and uses; the environment configurator may override parts of it. */
export const AppConfig = {
  ...identity(),
  FRANCHISE_HOST: buildKeys.FRANCHISE_HOST,
  POWERED_BY_BRANDING: buildKeys.POWERED_BY_BRANDING,
  ANDROID_PLAY_STORE_URL: buildKeys.ANDROID_PLAY_STORE_URL,
  IOS_APP_STORE_URL: buildKeys.IOS_APP_STORE_URL,
  ANDROID_JOIN_BETA_URL: buildKeys.ANDROID_BETA_LINK,
  IOS_JOIN_BETA_URL: buildKeys.IOS_BETA_LINK,
  YUMVIA_TRUST_PILOT_URL_UK: buildKeys.YUMVIA_APP_TRUST_PILOT_URL_UK,
  APP_NAME: device.applicationName,

  API_VERSION: 'v2022_05_05',
  API_TOKEN: accounts.API_TOKEN,
  GLOBAL_HASH_KEY: accounts.GLOBAL_HASH_KEY,
  reCaptchaToken: accounts.reCaptchaToken,
  nativeReCaptchaToken: accounts.nativeReCaptchaToken,
  zohoSupport: accounts.zohoSupport,
  MOENGAGE_KEY: accounts.MOENGAGE_KEY,
  CHAT_WEB_VIEW_URL: OUTSIDE_LINKS.chat,
  HELP_CENTER_WEB_VIEW_URL: OUTSIDE_LINKS.helpCentre,
  PRIVACY_POLICY: OUTSIDE_LINKS.privacyPolicy,
  IP_ADDRESS_URL: OUTSIDE_LINKS.publicIp,
  RISK_KOUNT_DEFAULT_IPV4: '10.0.0.1',
  TRACKIER_APP_DOWNLOAD_LINK: OUTSIDE_LINKS.appDownload,
  COUNTRY_LIST_CG_ENABLE: false as boolean,
  SHOW_CART_ICON_IN_APP_HEADER: false as boolean,
  buildConfig,
  ...SERVICE_ADDRESSES,
};

/** Label of the over-the-air release; empty for a build as it came from the store. */
export const CP_VERSION: string = '';

/** As "11.21 (3)": what a site shows, and sends with its errors. */
export const FRANCHISE_WEB_VERSION = `${device.version.split('.', 2).join('.')} (${device.buildNumber})`;

export const CO_FIREBASE_CONFIG_LIVE = accounts.firebase;
export const CO_FIREBASE_CONFIG_DEBUG = accounts.firebase;

/** Stands in the address of anonymous calls. */
export const OPEN_API_TOKEN = accounts.OPEN_API_TOKEN;

export const CHATBOT_KEY = accounts.CHATBOT_KEY;

export const DISABLE_IP_ADDRESS_FOR_RECAPTCHA = accounts.testNetworks;

export interface Language {
  readonly name: string;
  readonly code: string;
  readonly title?: string;
}

/** The languages offered where the country names none. */
export const LANGUAGE = (): { default: Language; options: Language[] } => ({
  default: { name: 'English (UK)', code: 'en-gb' },
  options: [
    { name: 'English (US)', code: 'en-us' },
    { name: '普通话 (Mandarin)', code: 'zh' },
    { name: '繁體中文 (Traditional Chinese)', code: 'zh-hant' },
    { name: 'Espanol (Spanish)', code: 'es' },
  ],
});

/**
 * The country's default language decides: with it, the result is that language followed by the
 * options, if there are any. Without it the options are ignored too, so `getLanguage(null, [x])`
 * gives the five built-in languages and not `x`. The array is new on each call, so a caller may
 * change it.
 */
export function getLanguage(
  first?: Language | null,
  options?: readonly Language[] | null,
): Language[] {
  if (first) return [first, ...(options ?? [])];
  const builtIn = LANGUAGE();
  return [builtIn.default, ...builtIn.options];
}

export const getMd5Hash = (text: string): string => md5(text);

/**
 * A customer build asks by store and leaves `franchiseId` out. Other builds ask by franchise,
 * where a missing id is sent as the text "null" while 0 is kept, and `storeId` goes along as it
 * was given.
 */
export function constructUrlForCustomFields({
  storeId,
  franchiseId,
}: {
  storeId?: string | number | null;
  franchiseId?: string | number | null;
}): string {
  return queryOf(
    inCustomerApp
      ? { type: 'store', storeId }
      : { type: 'franchise', franchiseId: franchiseId ?? 'null', storeId },
  );
}
