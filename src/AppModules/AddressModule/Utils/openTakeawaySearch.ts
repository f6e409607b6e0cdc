import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { ADDRESS_FORM_TYPE } from '../AddressConstants';

/** Asks for the place whose takeaways are to be listed. */
export const openTakeawaySearch = () =>
  handleNavigation(SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name, {
    viewType: ADDRESS_FORM_TYPE.SEARCH_TAKEAWAY,
  });
