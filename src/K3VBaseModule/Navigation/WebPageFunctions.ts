import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import {
  HOME_PAGE_STYLE_ID,
  PUPPETEER_SCRIPT_ID,
  PUPPETEER_STYLE_ID,
  WEB_CONSTANTS,
} from '#/K3VBaseModule/Constants/AppConstants';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getInitialConfigWeb } from '#/K3VBaseModule/Utils/WebPage';
import { browserPage } from '#/platform/page/browserPage';

/** Whether this is a search engine's cached copy of a page. */
export const isCachedCopy = () =>
  isWeb() && browserPage.address().includes(WEB_CONSTANTS.CACHE_URL);

export const hasPreview = () => isWeb() && /[?&]preview=yes(&|$)/.test(browserPage.query());

let opensOnHome: boolean | undefined;

/**
 * Whether the site opens on its home page, so that its menu has an address of its own. The same on
 * every page, or an address would mean something else after a reload; and the same for as long as the
 * page is open, though the start may bring a new configuration, or the routes would change places.
 */
export function isLandingHome(configuration: WebConfiguration | null | undefined): boolean {
  if (!isWeb()) return false;
  if (opensOnHome !== undefined) return opensOnHome;
  const site = getInitialConfigWeb() ?? configuration;
  const answer = site?.landing_page === '/' || hasPreview();
  if (site) opensOnHome = answer;
  return answer;
}

/** Takes away what the server drew before the app was there. */
export function removePrerenderStyles(alsoHomePage = false) {
  if (!isWeb()) return;
  browserPage.removeElements(PUPPETEER_STYLE_ID);
  browserPage.removeElements(PUPPETEER_SCRIPT_ID);
  if (alsoHomePage) browserPage.removeElements(HOME_PAGE_STYLE_ID);
}

export function handleReload<Argument>(handler: (argument: Argument) => void, argument: Argument) {
  if (isWeb()) browserPage.setBeforeUnload(() => handler(argument));
}

export function removeHandleReload() {
  if (isWeb()) browserPage.setBeforeUnload(null);
}

export function openLinkInNewTab(address: string) {
  if (isWeb()) browserPage.openTab(address);
}

export const setItemLocalStorage = (key: string, text: string) => browserPage.writeLocal(key, text);
export const getItemLocalStorage = (key: string) => browserPage.readLocal(key);
