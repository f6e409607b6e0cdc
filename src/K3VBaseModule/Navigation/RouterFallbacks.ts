import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { handleNavigation, LOCATION_SEARCH, navigateReset } from './NavigationService';
import type { CommonParams } from './RouteParams';
import { becomePartnerUrl, isRedirectUrlCheck, redirectURL } from './RouterConstants';
import type { NameOf } from './RouteTable';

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

export type TermsPage =
  'TERMS_OF_USE' | 'TERMS_AND_CONDITIONS' | 'COOKIES' | 'PRIVACY_POLICY' | 'ALLERGY_INFORMATION';

/** Opens a page from a link so that on phones back leads to the location search. */
export function setBackLocationSearchScreen(
  routeName: NameOf<TermsPage>,
  _countryId?: unknown,
  params: CommonParams = {},
) {
  if (isWeb()) handleNavigation(routeName, params);
  else navigateReset(1, [LOCATION_SEARCH, { name: routeName, params }]);
}
