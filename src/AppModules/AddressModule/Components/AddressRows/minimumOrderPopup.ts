import type { RootState } from '#/App/rootReducer';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../../AddressModels';

/** What the popup must know, when the basket is short for an address that it doesn't go to yet. */
export function minimumOrderPopupFor(state: RootState, selectedAddress: AddressRecord | Missing) {
  const { minOrderErrorIdForSelectedAddress, minOrderCheckoutValue, deliveryAddress } =
    state.addressState;
  const id = selectedAddress?.id;
  const isShort = isSameId(id, minOrderErrorIdForSelectedAddress);
  if (!isShort || !minOrderCheckoutValue || isSameId(id, deliveryAddress?.id)) return undefined;
  const { town, slug_name } = selectStoreConfigResponse(state) ?? {};
  return {
    orderMoreValue: minOrderCheckoutValue,
    selectedAddress,
    town: seoFriendlyUrl(town),
    slug_name: seoFriendlyUrl(slug_name),
  };
}
