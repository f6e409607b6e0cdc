import { seoFriendlyRouteName } from '#/K3VBaseModule/Navigation/RouterConstants';
import { isCachedCopy } from '#/K3VBaseModule/Navigation/WebPageFunctions';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { browserPage } from '#/platform/page/browserPage';
import { type Page, seoKeyOf } from './documentTitle';

const UNFRIENDLY = /&|--|[^a-zA-Z0-9\-/&:.#]/;

/** The path under which search engines should know a page; the path itself where it may stay. */
export function friendlyPath(path: string, page: Page) {
  const isListed = seoFriendlyRouteName.includes(seoKeyOf(page));
  return isListed && UNFRIENDLY.test(path) ? seoFriendlyUrl(path, true, page.params.town) : path;
}

/** A page that was opened at an odd address is loaded anew at its proper one. */
export function leaveOddAddress(openedAt: string, page: Page) {
  const [path = ''] = openedAt.split('?');
  const friendly = friendlyPath(path, page);
  if (friendly === path || isCachedCopy()) return;
  // As a part of the whole address: a path that begins with "//" would name another site.
  browserPage.replace(browserPage.address().replace(path, () => friendly));
}
