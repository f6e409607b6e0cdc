import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { getHostBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import type { PaidOrder } from '../QuickCheckoutModels';

/** Where the bank's page leads whoever doesn't pay: on a phone, its frame knows this address. */
export function* returnAddress() {
  if (isWeb()) return browserPage.address();
  const host = getHostBasedOnURL(yield* select(selectCountryId), yield* select(selectEnvConfig));
  return `https://${host ? host.franchise : ''}/do=cancel`;
}

/** What the frame around a bank's page has to know of the order that is paid there. */
export const framedOrder = ({ id, storeId, origin }: PaidOrder) => ({
  storeID: storeId,
  cartId: id,
  isFromPBL: origin !== 'basket',
});

/** The payment goes on there; a site's own page ends with it. */
export function openBankPage(url: string, order: PaidOrder) {
  if (isWeb()) browserPage.load(url);
  else handleNavigation('webview_payment', { url, ...framedOrder(order) });
}
