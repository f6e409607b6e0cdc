/*
 * Holds the state behind the address book and the handlers for its controls. Deletion takes two
 * steps: askToDelete stores the whole record, then keepAddress drops it or deleteAddress takes its
 * id and dispatches the removal. Editing hands the record to openAddressToEdit, while adding goes
 * to the location search.
 */
import { useState } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { deleteAddressAction, getAddressAction } from '../../AddressActions';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import { resetAddressFromLocationAction } from '../../PlaceActions';
import { openAddressToEdit } from '../../Utils/openAddressToEdit';

const SCREEN = ANALYTICS_SCREENS.DELIVERY_ADDRESS;

/** What the address book's controls do. */
export function useAddressBook() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  // Undefined means that no question is pending.
  const [addressToDelete, setAddressToDelete] = useState<AddressRecord>();
  const keepAddress = () => setAddressToDelete(undefined);

  return {
    addressToDelete,
    askToDelete: setAddressToDelete,
    keepAddress,
    deleteAddress() {
      // The id comes from this render's record, so clearing the state next doesn't lose it. The
      // question closes even when the id turns out to be invalid and only an error is shown.
      const id = addressToDelete?.id;
      keepAddress();
      if (!isValidElement(id)) return showErrorMessage(texts.WENT_WRONG);
      logAction(SCREEN, ANALYTICS_EVENTS.DELETE_ADDRESS);
      dispatch(deleteAddressAction(id));
    },
    editAddress(address: AddressRecord) {
      trackEvent(SEGMENT_EVENTS.USER_INITIALIZED_EDIT_ADDRESS, address);
      // Dispatched before the form opens, so the reset can't hit a form already in use.
      dispatch(resetAddressFromLocationAction());
      openAddressToEdit(address, ADDRESS_FORM_TYPE.ADDRESS_BOOK);
    },
    handleAddAddress() {
      logAction(SCREEN, ANALYTICS_EVENTS.ADD_ADDRESS_ACTION);
      // On the web the return route is stored before the search screen opens.
      if (isWeb()) dispatch(redirectRouteAction(SCREEN_OPTIONS.DELIVERY_ADDRESS.route_name));
      handleNavigation(SCREEN_OPTIONS.LOCATION_SEARCH_SCREEN.route_name, {
        viewType: ADDRESS_FORM_TYPE.ADD,
      });
    },
    // The void hides the dispatch result, so callers have nothing to await.
    refresh: () => void dispatch(getAddressAction()),
  };
}
