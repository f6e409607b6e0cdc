import type { RootState } from '#/App/rootReducer';
import { AppConfig } from '../Config/AppConfig';
import { getGiftCardPurchaseUrl } from '../Config/EnvironmentGetters';
import { getFranchiseIdBasedOnURL } from '../Utils/EnvironmentHosts';
import { isCustomerApp, isYumviaApp } from '../Utils/Flavour';
import { seoFriendlyUrl } from '../Utils/Formatting';
import { isWeb } from '../Utils/Platform';
import { selectCountryId, selectS3Response } from './CountrySelectors';
import { selectCustomerStoreConfigResponse } from './StoreConfigSelectors';
import { selectEnvConfig, selectInitialConfigWeb } from './UserSelectors';

export const selectStoreSpecificGiftCardRedemption = (state: RootState) =>
  state.appConfiguratorState.store_specific_gift_card_redemption ?? false;

export function selectIsGiftCardAvailable(state: RootState) {
  const ofSite = isWeb() ? selectInitialConfigWeb(state)?.features?.gift_card : false;
  const offered = state.appConfiguratorState.gift_card ?? ofSite ?? false;
  return offered && isYumviaApp() ? selectStoreSpecificGiftCardRedemption(state) : offered;
}

/** On the web the purchase pages are part of the site, on phones a web view shows them. */
export const selectEnableMfeOnGiftCard = (state: RootState) =>
  (isWeb() && state.appConfiguratorState.enable_mfe_on_gift_card) || false;

export const selectEnableWebviewOnGiftCard = (state: RootState) =>
  isWeb() ? false : (state.appConfiguratorState.enable_webview_on_gift_card ?? false);

export const showGiftCardRedeem = (state: RootState) =>
  selectIsGiftCardAvailable(state) || state.appConfiguratorState.show_gift_card_in_basket;

const pathOf = (kind: 'store' | 'franchise', name: unknown, id: unknown): string | undefined =>
  name && id ? `${kind}/${seoFriendlyUrl(String(name)).toLowerCase()}/${id}` : undefined;

function purchasePath(state: RootState): string | undefined {
  const store = selectCustomerStoreConfigResponse(state);
  if (isCustomerApp()) return pathOf('store', store?.slug_name, store?.id);
  if (isYumviaApp() && !isWeb()) {
    const franchiseId = getFranchiseIdBasedOnURL(selectCountryId(state), selectEnvConfig(state));
    return pathOf('franchise', AppConfig.APP_NAME, franchiseId);
  }
  const franchise = selectS3Response(state)?.config?.franchise;
  return pathOf('franchise', franchise?.name, franchise?.id);
}

/** The page that sells gift cards for this takeaway or brand; the shop's start page without a name. */
export function giftCardUrlBuilder(state: RootState): string | null {
  if (!selectIsGiftCardAvailable(state)) return null;
  const shop = getGiftCardPurchaseUrl(selectEnvConfig(state));
  const path = purchasePath(state);
  return path === undefined ? shop : `${shop}/${path}`;
}
