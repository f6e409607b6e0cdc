import type { RootState } from '#/App/rootReducer';
import { getHostValue } from '#/AppModules/OrderManagementModule/Utils/getHostValue';
import { multipleStoreId } from '#/K3VBaseModule/Navigation/StoreIdUrls';
import { apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectEnvConfig, selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getHostBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isSameString, isValidString, textOrNothing } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { PassedOn } from '#/platform/build/passedOn';

const HELP_PAGE = '/order-tracking/{store}/{order}/orderHelp' satisfies PassedOn;

/** Where the page of help for an order is: the country's own host, or the one that the site names. */
export function selectOrderHelpHost(state: RootState): string | undefined {
  const ofCountry = getHostBasedOnURL(selectCountryId(state), selectEnvConfig(state));
  const ofSite = selectInitialConfigWeb(state)?.pages?.cxHostURL;
  return textOrNothing(isWeb() ? ofSite : getHostValue(ofCountry));
}

/** A link can name any host, and the page is given the user's credentials. */
export const isOrderHelpHost = (state: RootState, host: Text): boolean =>
  isValidString(host) && isSameString(host, selectOrderHelpHost(state));

/** The page of help for an order. It holds the user's credentials: never log or store it. */
export function getOrderTrackingURL(
  storeHost: Text,
  storeId: LooseNumber | Missing,
  orderId: LooseNumber | Missing,
  api_token: Text,
  authorization: Text,
): string | null {
  if (!isOrderHelpHost(getStore().getState(), storeHost)) return null;
  if (!isValidString(storeId) || !isValidString(orderId)) return null;
  return apiUrl(`https://${storeHost}${HELP_PAGE}`, {
    store: multipleStoreId(storeId),
    order: orderId,
    api_token,
    authorization,
  });
}
