import type { AppAction } from '#/App/allActions';
import { setUserCurrentLocation } from '#/K3VBaseModule/AppState/StartupActions';
import type { Position } from '#/platform/device/position/types';
import { resetTakeawayListByFilterSimple } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { getAddressFromLatLong } from '../PlaceActions';
import { isGPSLocationEnabled } from './locationAccess';
import { AdvanceLocationManager, type LocationListener } from './locationManagers';

/** Takes one fix, by which the list is sorted anew; returns how to stop. */
export function locateForListing(dispatch: (action: AppAction) => void) {
  let listener: LocationListener | undefined;
  let isStopped = false;

  function storeFix({ coords }: Position) {
    const { latitude, longitude } = coords;
    dispatch(setUserCurrentLocation(coords));
    dispatch(resetTakeawayListByFilterSimple());
    if (Number.isFinite(latitude) && Number.isFinite(longitude)) {
      dispatch(getAddressFromLatLong({ latitude, longitude, updateCurrentLocation: true }));
    }
  }

  void isGPSLocationEnabled()
    // Without an answer the list stays in the order that it has.
    .catch(() => false)
    .then((isAllowed) => {
      if (isAllowed !== true || isStopped) return;
      listener = AdvanceLocationManager.addLocationListener(storeFix);
    });

  return () => {
    isStopped = true;
    listener?.cancel();
  };
}
