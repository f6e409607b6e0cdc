import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { ADDRESS_FORM_TYPE } from '../AddressConstants';
import type { AddressRecord } from '../AddressModels';

const { ADD_ADDRESS_FORM_SCREEN, GET_ADDRESS_MAP } = SCREEN_OPTIONS;

/** An address without a building type is from before the pin, so it is placed on the map first. */
export function openAddressToEdit(data: AddressRecord, source: string) {
  const params = { viewType: ADDRESS_FORM_TYPE.EDIT, data, source };
  if (data.building_type) handleNavigation(ADD_ADDRESS_FORM_SCREEN.route_name, params);
  else handleNavigation(GET_ADDRESS_MAP.route_name, { ...params, popBack: true });
}
