import { getFormattedFullAddress } from '#/AppModules/AddressModule/Utils/addressLines';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { deleteCookies, getCookies } from '#/K3VBaseModule/Utils/cookies';
import { LandingNetwork, SHORT_URL_COOKIE } from '#/YumviaApp/LandingPage/LandingNetwork';
import type { OrderReceipt } from '../OrderManagementModels';

/** Tells once which order the visit by a short link led to. */
export function* reportShortLinkOrder(order_id: LooseNumber, { customer, total }: OrderReceipt) {
  if (!getCookies(SHORT_URL_COOKIE)) return;
  try {
    const answer = yield* apiCall(LandingNetwork.shortUrlApiStats, {
      order_id,
      customer_id: customer?.id,
      order_value: total?.value,
      customer_address: getFormattedFullAddress({ ...customer }),
      conversion: true,
    });
    if (answer?.outcome === 'success') deleteCookies(SHORT_URL_COOKIE);
  } catch (failure) {
    // The next receipt tries again.
    reportUnexpected(failure);
  }
}
