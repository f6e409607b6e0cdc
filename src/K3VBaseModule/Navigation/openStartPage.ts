import { replaceWindowRoute } from '#/K3VBaseModule/Utils/WebPage';
import { browserPage } from '#/platform/page/browserPage';
import { handleNavigation } from './NavigationService';
import { SCREEN_OPTIONS } from './RouteTable';

/** Leaves of a start page's address nothing but "/". For a page that is just being opened. */
export function cleanStartAddress() {
  // Until the navigator has moved, the history's entry is that of the page which back returns to.
  setTimeout(() => {
    if (browserPage.path() === '/') replaceWindowRoute();
  });
}

/** Opens the site's home page, at the plain address "/" where that is its own. */
export function openStartPage() {
  handleNavigation(SCREEN_OPTIONS.HOME_SCREEN.route_name);
  cleanStartAddress();
}
