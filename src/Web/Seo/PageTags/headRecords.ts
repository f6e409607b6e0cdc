import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { settings } from '#/platform/build/settings';
import { browserPage } from '#/platform/page/browserPage';
import type { HeadTag } from '#/platform/page/pageHead/types';

/** Where the app of this site is to be had; empty without one. */
export function getAppLinks(
  store: StoreConfiguration | Missing,
  site: WebConfiguration | Missing,
  isCustomer: boolean,
) {
  return isCustomer
    ? { iosAppUrl: store?.ios_link ?? '', playStoreAppUrl: store?.android_link ?? '' }
    : {
        iosAppUrl: site?.appUrl?.iosStoreUrl ?? '',
        playStoreAppUrl: site?.appUrl?.androidStoreUrl ?? '',
      };
}

const record = (name: string, content: string): HeadTag => ({
  name: `smartbanner:${name}`,
  content,
});

const ifGiven = (name: string, content: Text) =>
  isValidString(content) ? [record(name, content)] : [];

/** What a phone's browser needs to offer the site's app. */
export const getMetaTags = (title: Text, appStore: Text, playStore: Text): readonly HeadTag[] => [
  { property: 'og:type', content: 'website' },
  { name: 'googletag' },
  ...ifGiven('title', title),
  record('author', 'Order Your Food Online'),
  record('price', 'FREE'),
  record('price-suffix-apple', ' - On the App Store'),
  record('price-suffix-google', ' - In Google Play'),
  record('icon-apple', settings.links.productLogo),
  record('icon-google', 'img/logo-app.png'),
  record('button', 'View'),
  ...ifGiven('button-url-apple', appStore),
  ...ifGiven('button-url-google', playStore),
  record('enabled-platforms', 'android'),
  record('enabled-platforms', 'ios'),
];

export const overRideRouteName = (routeName: string, override: Text): string =>
  isValidString(override) ? override : routeName;

/** The page's whole address; or that of a path on this site, without what a visitor came with. */
export function getCurrentUrl(path?: Text): string {
  const address = browserPage.address();
  if (!address || !isValidString(path)) return address;
  const { origin } = new URL(address);
  // As a part of the whole address: a path that begins with "//" would name another site.
  return origin + new URL(origin + path).pathname;
}
