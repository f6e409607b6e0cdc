import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { OS_PLATFORM } from '#/K3VBaseModule/Constants/Constants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidNotEmptyString, isValidStringCheck } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';

/** A takeaway names its app as "…_link", the app's own configuration as "…StoreUrl". */
interface AppLinks {
  readonly ios_link?: string;
  readonly android_link?: string;
  readonly iosStoreUrl?: string;
  readonly androidStoreUrl?: string;
}

export const getStoreURL = (
  store: StoreConfiguration | Missing,
  appLinks: AppLinks | Missing,
): AppLinks | Missing => (isCustomerApp() ? store : appLinks);

function appPageOf(links: AppLinks | Missing, isForIOS: boolean) {
  const { ios_link, android_link, iosStoreUrl, androidStoreUrl } = links ?? {};
  if (isCustomerApp() && (isValidNotEmptyString(ios_link) || isValidNotEmptyString(android_link)))
    return isForIOS ? ios_link : android_link;
  if (
    !isCustomerApp() &&
    isValidNotEmptyString(iosStoreUrl) &&
    isValidNotEmptyString(androidStoreUrl)
  )
    return isForIOS ? iosStoreUrl : androidStoreUrl;
  return isForIOS ? AppConfig.IOS_APP_STORE_URL : AppConfig.ANDROID_PLAY_STORE_URL;
}

type OsName = (typeof OS_PLATFORM)[keyof typeof OS_PLATFORM];

/** Opens the app's page in the shop of that system, or of this device. */
export const handleDownloadAppClick = (platform: OsName, links: AppLinks | Missing) =>
  openLink(appPageOf(links, isIOS() || platform === OS_PLATFORM.iOS));

export const handleJoinBetaClick = () =>
  openLink(isIOS() ? AppConfig.IOS_JOIN_BETA_URL : AppConfig.ANDROID_JOIN_BETA_URL);

export const showAppDownloadView = (store: StoreConfiguration | Missing): boolean =>
  isValidStringCheck(store?.android_link) || isValidStringCheck(store?.ios_link);
