import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { handleNavigation, LOCATION_SEARCH, navigateReset } from './NavigationService';
import { becomePartnerUrl, isRedirectUrlCheck, redirectURL } from './RouterConstants';
import type { RouteParams } from './RouteTable';

/** Older menu addresses of the web site lead on to today's. */
export function redirectUrlFallback() {
  if (isWeb() && isRedirectUrlCheck(browserPage.path())) browserPage.replace(redirectURL.ORDER_NOW);
}

/** Leads on to the site's own partner page, else to the country's. */
export function becomePartnerUrlFallback(
  configuration: WebConfiguration | null | undefined,
  countryIso: string | undefined,
) {
  const address = configuration?.pages?.becomeAPartnerLink || becomePartnerUrl[countryIso ?? ''];
  if (isWeb() && address) browserPage.replace(address);
}

/** Opens a page from a link so that on phones back leads to the location search. */
export function setBackLocationSearchScreen(
  routeName: string,
  _countryId?: unknown,
  params: RouteParams = {},
) {
  if (isWeb()) handleNavigation(routeName, params);
  else navigateReset(1, [LOCATION_SEARCH, { name: routeName, params }]);
}
