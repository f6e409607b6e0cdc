import type { RootState } from '#/App/rootReducer';
import { PBL_VIEW_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import {
  selectOrderDetailResponse,
  selectPBLReceiptResponse,
} from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHost,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getHostBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';

/** Whether the page of this order's link is open, where the order can be paid. */
export function selectIsLinkOpen(state: RootState, orderId: LooseNumber): boolean {
  const isInApp = state.basketState.showWebViewForPBL === PBL_VIEW_TYPE.NATIVE;
  const inApp = isInApp ? selectOrderDetailResponse(state)?.data?.id : undefined;
  return [selectPBLReceiptResponse(state)?.id, inApp].some((id) => isSameId(id, orderId));
}

/** What a request to pay the order of an in-app link says of it and of its takeaway. */
export function selectLinkedOrderFields(state: RootState, order: OrderRecord | undefined) {
  const { store, houseno, address1, address2 } = order ?? {};
  const { merchant_id, name } = selectStoreConfigResponse(state) ?? {};
  return {
    merchant_id,
    store_id: store?.id,
    takeawayName: name,
    house_number: houseno,
    address_line1: address1,
    address_line2: address2,
  };
}

/** The link as an address: one that is only a path lies on the app's own site. */
export function selectLinkPage(state: RootState, link: Text): string | null {
  if (!link?.startsWith('/')) return link || null;
  const site = getHostBasedOnURL(selectCountryId(state), selectEnvConfig(state)) || null;
  const host = isCustomerApp() ? selectHost(state) : site?.franchise;
  return host ? `https://${host}${link}` : null;
}
