/*
 * Gives the home two ways to the choice of an order type: choose opens the modal or says that the
 * takeaway is closed, and press does the same but also looks up where the device is. Both read the
 * store at the moment of the press. A position found is turned into an address by an action, and a
 * failure resets the current location. The hook holds one location request at a time and cancels
 * it when it unmounts.
 */
import { useEffect, useRef } from 'react';
import type { RootState } from '#/App/rootReducer';
import { isGPSLocationEnabled } from '#/AppModules/AddressModule/Location/locationAccess';
import {
  type LocationListener,
  LocationManager,
} from '#/AppModules/AddressModule/Location/locationManagers';
import {
  getAddressFromLatLong,
  resetCurrentLocationAction,
} from '#/AppModules/AddressModule/PlaceActions';
import { skipStoreOpenStatus } from '#/AppModules/BasketModule/Utils/storeStatus';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logAction } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import {
  selectCollectionStatus,
  selectDeliveryStatus,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isTakeawayOpen } from '#/YumviaApp/TakeawayListModule/Utils/takeawayStatus';

/** Now or for later. */
function selectTakesOrders(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  // One reason is enough: the feature gates skip the check, delivery or collection is open, or
  // pre-orders are taken. With both types closed, a takeaway that takes pre-orders can still be
  // ordered from.
  return (
    skipStoreOpenStatus(selectCountryBaseFeatureGateResponse(state)) ||
    isTakeawayOpen(
      store?.show_delivery,
      selectDeliveryStatus(state),
      store?.show_collection,
      selectCollectionStatus(state),
    ) ||
    isPreOrderEnabled(store?.preorder)
  );
}

/** A refusal, and a check that fails, only mean that the device isn't located. */
const mayLocate = () =>
  isGPSLocationEnabled().then(
    (answer) => answer === true,
    (failure) => {
      // The failure is reported but answered with false, so awaiting mayLocate doesn't throw and
      // press still goes on to choose.
      reportUnexpected(failure);
      return false;
    },
  );

/** The choice of the order type, from the home's header and from its other layout. */
export function useOrderTypeControl() {
  const { dispatch, getState } = useAppStore();
  const request = useRef<LocationListener>(undefined);
  // Without this, a position that arrives after the home is gone would still set off an address
  // lookup.
  useEffect(() => () => request.current?.cancel(), []);

  function choose() {
    if (!selectTakesOrders(getState())) {
      showErrorMessage(LOCALIZATION_STRINGS.TAKEAWAY_CLOSED_MESSAGE);
      return;
    }
    logAction(ANALYTICS_SCREENS.HOME, ANALYTICS_EVENTS.ORDER_TYPE);
    handleNavigation('order_type_selection_modal');
  }

  function locate() {
    // Drops the request of an earlier press, so that two quick presses don't leave two listeners
    // that both dispatch.
    request.current?.cancel();
    request.current = LocationManager.addLocationListener(
      ({ coords: { latitude, longitude } }) =>
        dispatch(getAddressFromLatLong({ latitude, longitude, updateCurrentLocation: true })),
      () => dispatch(resetCurrentLocationAction()),
    );
  }

  async function press() {
    const isGranted = await mayLocate();
    // Doesn't depend on the permission: a device that may not be located gets the same choice. The
    // location is started afterwards and not awaited, so the modal doesn't wait for a position.
    choose();
    if (isGranted) locate();
  }
  return { choose, press };
}
