import type { RootState } from '#/App/rootReducer';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectHost,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getHostBasedOnURL } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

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
