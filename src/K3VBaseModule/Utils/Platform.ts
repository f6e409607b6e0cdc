import { Dimensions } from 'react-native';
import { buildKeys } from '#/platform/build/buildKeys';
import { NAME_ONLY, withQuery } from '#/platform/network/query';
import { browserPage } from '#/platform/page/browserPage';
import { AppConfig, getMd5Hash } from '../Config/AppConfig';
import {
  URL as API_ADDRESSES,
  FRANCHISE_NAME,
  LOWER_ENV_DOMAIN,
  LOWER_ENV_SUB_DOMAINS,
  S3_ENV_PATH,
  S3_PUBLIC_URL,
  YUMVIA_DOMAINS,
} from '../Config/Environments';
import { APP_TYPE_CONSTANTS, PLATFORM, WEB_CONSTANTS } from '../Constants/AppConstants';
import { isValidObject, isValidString } from './Guards';
import { isLandscapeMode, type ScreenModes } from './ScreenModes';

export { isLandscapeDevice } from './ScreenModes';

/** The platform that the app was built as; the phone app in a browser is no web site. */
export const isWeb = (): boolean => buildKeys.PLATFORM_WORD === 'web';
export const isAndroid = (): boolean => buildKeys.PLATFORM_WORD === 'android';
export const isIOS = (): boolean => buildKeys.PLATFORM_WORD === 'ios';

export const getPlatform = () => (isWeb() ? PLATFORM.WEB : PLATFORM.MOBILE);
export const getAppTag = () => (isWeb() ? PLATFORM.WEB : PLATFORM.APP);

/** The site's host without "www."; on a phone the given host as it is. */
export function getWebHost(host = ''): string {
  if (!isWeb()) return host;
  let site = browserPage.host();
  if (site.includes(WEB_CONSTANTS.CACHE_URL)) site = browserPage.baseHost() || site;
  if (site.includes('localhost')) site = API_ADDRESSES.LOCAL_HOST;
  return site.replace('www.', '');
}

const testPrefix = new RegExp(`^(${LOWER_ENV_SUB_DOMAINS.join('|')})-`);
const testDomain = new RegExp(`(?:^|\\.)(${LOWER_ENV_DOMAIN.join('|')})\\.com$`);

function testWordOf(host: string): string | undefined {
  if (LOWER_ENV_SUB_DOMAINS.some((word) => word === host)) return host;
  return (testPrefix.exec(host) ?? testDomain.exec(host))?.[1];
}

/** A test host's environment word, or the file store's folder for it; null for a live host. */
export function getLowerEnvironment(host?: string | null, asFolder = true): string | null {
  const word = testWordOf(host ?? '');
  if (word === undefined) return null;
  return asFolder ? (S3_ENV_PATH[word.toUpperCase()] ?? null) : word;
}

export const isLowerEnvironment = (host?: string | null): boolean =>
  getLowerEnvironment(host, false) !== null;

function directApi(): string {
  if (!isWeb()) return '';
  return isLowerEnvironment(getWebHost()) ? API_ADDRESSES.API_SIT_URL : API_ADDRESSES.LIVE_ONLINE;
}

/** Empty on phones, where such a path stays relative to the API base. */
export const directAPI = directApi();

export const getSlashAPI = (): string =>
  WEB_CONSTANTS.PROTOCOL + getWebHost() + WEB_CONSTANTS.LEGACY_SLASH_API;

/** The time in an address keeps caches from answering. */
const uncached = (address: string) => withQuery(address, { [Date.now()]: NAME_ONLY });

/** Where the site's own files lie. */
function configurationFolder(): string {
  const host = getWebHost();
  return isLowerEnvironment(host)
    ? `${S3_PUBLIC_URL.SIT}/init/config/${getLowerEnvironment(host)}`
    : `${S3_PUBLIC_URL.LIVE}/init/config/${S3_ENV_PATH.LIVE}`;
}

export function getWebInitialConfigUrl(): string {
  const folder = buildKeys.APP_TYPE === APP_TYPE_CONSTANTS.CUSTOMER ? '' : '/franchise';
  return uncached(`${configurationFolder()}${folder}/${getMd5Hash(getWebHost())}.json`);
}

export const getFooterUsefulLinksUrl = (): string =>
  withQuery(`${configurationFolder()}/franchise/footerLinks/${getMd5Hash(getWebHost())}.json`, {
    v: Date.now(),
  });

export const getCategoryJsonUrl = (): string =>
  withQuery(
    `${S3_PUBLIC_URL.LIVE}/init/config/${S3_ENV_PATH.LIVE}/franchise/categoryMetaTags.json`,
    { v: Date.now() },
  );

export function getCSSTemplateUrl(host?: string | null, ofPage = false): string {
  const site = !ofPage && isValidString(host) ? host : getWebHost();
  const store = isLowerEnvironment(site) ? S3_PUBLIC_URL.SIT : S3_PUBLIC_URL.LIVE;
  const folder = getMd5Hash(site + AppConfig.GLOBAL_HASH_KEY);
  return uncached(`${store}/live/${folder}/css/responsive.css`);
}

export function isYumviaDomain(): boolean {
  const [label = ''] = getWebHost().split('.');
  return YUMVIA_DOMAINS.some((word) => label.includes(word));
}

/** Whether this is the flower shop's app or site. */
export function isPetalvex(): boolean {
  const { APP_TYPE } = buildKeys;
  if (APP_TYPE === APP_TYPE_CONSTANTS.CUSTOMER) return false;
  if (getWebHost().includes(FRANCHISE_NAME.PETALVEX)) return true;
  return (
    !isWeb() &&
    APP_TYPE === APP_TYPE_CONSTANTS.FRANCHISE &&
    Boolean(AppConfig.FRANCHISE_HOST?.includes(FRANCHISE_NAME.PETALVEX))
  );
}

/** Width of an offer's card, fixed when the app starts. */
export const offerWidth = Math.min(320, Dimensions.get('window').width * 0.8);

type Modes = Partial<ScreenModes> | null | undefined;

export const isLandscapeScreen = (modes: Modes): boolean => isLandscapeMode(modes);

export const isWebLargeScreenMode = (modes: Modes): boolean =>
  isWeb() && Boolean(modes?.isLargeScreenMode);

export const isWebHeader = (modes: Modes): boolean =>
  isWeb() && Boolean(modes?.isLargeScreenMode || modes?.isTabletLandscapeMode);

type Styles = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is Styles =>
  isValidObject(value) && Object.getPrototypeOf(value) === Object.prototype;

function mergeDeep(base: Styles, over: Styles): Styles {
  const laidOver = Object.entries(over).map(([name, value]) => {
    const below = base[name];
    return [name, isRecord(below) && isRecord(value) ? mergeDeep(below, value) : value];
  });
  return { ...base, ...Object.fromEntries(laidOver) };
}

/** On the site the web styles laid over the base ones, property by property. */
export const mergeWebStyle = <Base extends object, Web extends object>(
  base: Base,
  web?: Web,
): Base & Partial<Web> =>
  (isWeb() ? mergeDeep(base as Styles, (web ?? {}) as Styles) : base) as Base & Partial<Web>;
