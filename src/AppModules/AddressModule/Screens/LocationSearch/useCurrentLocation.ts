/*
 * Gets the device's position on phones and turns it into an address, coordinates for the text
 * search and, where enabled, nearby places. A check on opening, or when the app becomes active,
 * fetches silently, while a press may bring up dialogs. Permission comes first, then a position
 * listener, then the address lookup with a time limit. The address itself arrives through the
 * store, and the local state tracks how far the search has come.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { isNearbySuggestionsEnable } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGoogleSessionToken } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { onAppStateChange } from '#/platform/device/appState';
import type { Position } from '#/platform/device/position/types';
import { addressFormaterSelector } from '../../AddressConfigSelectors';
import type { PlaceSearch } from '../../AddressModels';
import { LOCATION_SEARCH_SCREEN_STATE as STATE } from '../../Location/LocationConstants';
import { isGPSLocationEnabled, isMasterLocationEnable } from '../../Location/locationAccess';
import {
  checkIfLocationFailure,
  goToAppSettings,
  showLocationFailure,
  showMasterLocationDisableAlertForIOS,
} from '../../Location/locationFailures';
import { AdvanceLocationManager, type LocationListener } from '../../Location/locationManagers';
import {
  cancelGetAddressFromLatLong,
  getAddressFromLatLong,
  getNearByPlaces,
} from '../../PlaceActions';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import { extractAddress } from '../../Utils/extractAddress';
import { type SearchView, screenName, selectSearchStoreId } from './searchView';

const LONGEST_LOOKUP = 5000;

/**
 * An address needs both its components and its formatted text. With either missing the place
 * counts as unknown and the result is null.
 */
function selectCurrentLocationText(state: RootState) {
  const place = state.takeawayListReducer.addressCurrentLocation;
  if (!place?.address_components || !place.formatted_address) return null;
  const address = extractAddress(place, selectS3Response(state));
  return getFormattedFullAddress(address, addressFormaterSelector(state));
}

/** Finds where the device is: silently when the search opens or the app returns, or on a press. */
export function useCurrentLocation(view: SearchView) {
  const store = useAppStore();
  const currentLocation = useAppSelector(selectCurrentLocationText);
  const [locationSearchState, setState] = useState<keyof typeof STATE>(STATE.ENABLE_LOCATION);
  const [showSettingsModal, setShowSettingsModal] = useState(false);
  // A ref, because the text search needs the newest coordinates when it asks but nothing on screen
  // depends on them.
  const currentCoordinates = useRef<PlaceSearch['coordinates']>({});
  const isOpen = useRef(false);
  const request = useRef<LocationListener>(undefined);
  const lookupTimer = useRef<ReturnType<typeof setTimeout>>(undefined);

  // Read from the store at the time of the call, since timers and listeners run long after the
  // render that created them.
  const hasText = () => Boolean(selectCurrentLocationText(store.getState()));

  // A failure matters only with nothing to show. An address known from before stays usable, so the
  // state is left alone.
  function failWithoutText() {
    if (!hasText()) setState(STATE.FETCH_LOCATION_FAILURE);
  }

  // Ends both stages of a request, the listener and the time limit. It is called before each new
  // request as well as on closing, so an old limit can't cancel a newer lookup.
  function stopRequest() {
    request.current?.cancel();
    clearTimeout(lookupTimer.current);
  }

  function lookUp({ coords: { latitude, longitude } }: Position) {
    store.dispatch(
      getAddressFromLatLong({ latitude, longitude, screenName, updateCurrentLocation: true }),
    );
    currentCoordinates.current = { latitude, longitude };
    // The limit isn't cleared when the address arrives. It still fires after 5000 ms, but by then
    // hasText is true and no failure is set.
    lookupTimer.current = setTimeout(() => {
      store.dispatch(cancelGetAddressFromLatLong());
      failWithoutText();
    }, LONGEST_LOOKUP);

    const state = store.getState();
    if (!isNearbySuggestionsEnable(state)) return;
    const sessiontoken = selectGoogleSessionToken(state);
    const store_id = selectSearchStoreId(state, view) ?? null;
    store.dispatch(getNearByPlaces({ sessiontoken, store_id, latitude, longitude }));
  }

  // The silent flag only holds back the failure dialog. The state changes to a failure in either
  // case if no address is known.
  function handleCurrentLocation(silent: boolean) {
    stopRequest();
    setState(STATE.FETCHING_YOUR_LOCATION);
    request.current = AdvanceLocationManager.addLocationListener(lookUp, (failure) => {
      if (!silent && checkIfLocationFailure(failure)) showLocationFailure(fetchOnPress);
      failWithoutText();
    });
  }

  // A press checks the master switch first and sends the user to turn it on. A silent call skips
  // that, and a refused permission then ends it without any dialog.
  async function fetchCurrentLocation(silent: boolean) {
    if (!silent && !(await isMasterLocationEnable())) {
      return isIOS() ? showMasterLocationDisableAlertForIOS() : goToAppSettings();
    }
    const isGranted = await isGPSLocationEnabled(silent);
    // The screen may have closed while the permission was awaited. Without this check a listener
    // would start after the cleanup had run, with nothing left to cancel it.
    if (!isOpen.current) return;
    if (isGranted) handleCurrentLocation(silent);
    else if (!silent) setShowSettingsModal(true);
  }

  function fetchOnPress() {
    fetchCurrentLocation(false).catch(reportUnexpected);
  }

  // A known address counts as available even when location access is off. The silent fetch that
  // follows checks the permission again for itself, so it does no harm in that case.
  async function checkLocation() {
    const answers = await Promise.all([isMasterLocationEnable(), isGPSLocationEnabled(true)]);
    const isAvailable = hasText() || answers.every(Boolean);
    setState(isAvailable ? STATE.FETCH_LOCATION_SUCCESS : STATE.ENABLE_LOCATION);
    if (isAvailable) await fetchCurrentLocation(true);
  }

  // Effect events let the mount effect run once and still call the functions of the latest render.
  const check = useEffectEvent(() => void checkLocation().catch(reportUnexpected));
  const stop = useEffectEvent(stopRequest);
  useEffect(() => {
    if (isWeb()) return;
    isOpen.current = true;
    // Access can be changed in the device settings while the app is in the background, so each
    // return to it checks anew.
    const stopListening = onAppStateChange((appState) => appState === 'active' && check());
    check();
    return () => {
      // Set first, so a permission answer that comes during or after the cleanup finds the search
      // closed.
      isOpen.current = false;
      stopListening();
      stop();
    };
  }, []);

  return {
    currentLocation,
    locationSearchState,
    currentCoordinates,
    fetchOnPress,
    showSettingsModal,
    closeSettingsModal: () => setShowSettingsModal(false),
  };
}

export type CurrentLocation = ReturnType<typeof useCurrentLocation>;
