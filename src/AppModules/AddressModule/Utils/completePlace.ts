import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { ADDRESS_FORM_TYPE } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';
import { setAddressFromLocationAction } from '../PlaceActions';

/**
 * Opens the form, so that the place that was searched becomes an address to deliver to. The form would
 * else be filled from whichever place was looked up last.
 */
export function completePlace(
  place: AddressRecord,
  params: Pick<ParamsOf<'add_address_form_modal'>, 'paymentAction'> = {},
) {
  getStore().dispatch(setAddressFromLocationAction(place));
  const viewType = ADDRESS_FORM_TYPE.QC;
  handleNavigation('add_address_form_modal', { viewType, data: place, ...params });
}
