/*
 * Finds the device's position once after mounting and hands it to an address lookup in the store.
 * The steps run in order: a short delay, a check of the permission, a wait for a fix, then the
 * lookup. Where there is no permission or no fix, fallBack uses an address that is already in the
 * store or opens the search. The ref stop holds the way to end the current step, and each step
 * replaces it; unmounting and manual entry both go through it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { handleReplace, LOCATION_SEARCH } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import type { Position } from '#/platform/device/position/types';
import {
  cancelGetUserAddressFormBackground,
  getUserAddressFormBackground,
} from '#/YumviaApp/HomeModule/YumviaHomeActions';
import { selectedAddressState } from '../../AddressSelectors';
import {
  ADDRESS_FETCH_TIMEOUT,
  LOCATION_FETCH_SCREEN_STATE as STATE,
} from '../../Location/LocationConstants';
import { isGPSLocationEnabled } from '../../Location/locationAccess';
import { AdvanceLocationManager, LocationManager } from '../../Location/locationManagers';
import { logManualEntry } from './manualEntry';

export type FetchState = keyof typeof STATE;

const UNTIL_START = 200;

const openSearch = () => handleReplace(LOCATION_SEARCH.name, LOCATION_SEARCH.params);

/** Takes a precise fix if one comes in time, else a coarse one, and tells once. Returns how to stop. */
function waitForFix(onFix: (position: Position) => void, onNone: () => void) {
  // Only remembered, and overwritten by later ones. It is used when the time runs out without a
  // precise fix.
  let coarseFix: Position | undefined;
  const precise = AdvanceLocationManager.addLocationListener(
    (position) => {
      // Everything is cancelled before the callback runs, so the timer or a second fix can't
      // report again. This relies on the managers calling back later, not while they are being
      // registered, since the three constants must be set by then.
      cancelLocationListener();
      onFix(position);
    },
    () => {
      cancelLocationListener();
      onNone();
    },
  );
  const coarse = LocationManager.addLocationListener((position) => {
    coarseFix = position;
  });
  const timer = setTimeout(() => {
    cancelLocationListener();
    if (coarseFix) {
      const { latitude, longitude, accuracy } = coarseFix.coords;
      trackEvent('delivering_to_coarse_location', { latitude, longitude, accuracy });
      onFix(coarseFix);
    } else {
      trackEvent('delivering_to_screen_timout_fallback');
      onNone();
    }
  }, ADDRESS_FETCH_TIMEOUT);

  function cancelLocationListener() {
    precise.cancel();
    coarse.cancel();
    clearTimeout(timer);
  }
  return cancelLocationListener;
}

/** From the start of the app to the takeaways where the device is, without asking anything. */
export function useFirstFix() {
  const { dispatch, getState } = useAppStore();
  const [state, setState] = useState<FetchState>(STATE.INITIALIZE_LOCATION_SEARCH);
  const [fixText, setFixText] = useState('');
  /** Ends whichever step is waiting. */
  const stop = useRef(() => {});

  // Null for both coordinates starts the lookup without a position.
  function resolve(latitude: number | null, longitude: number | null) {
    setState(STATE.SEARCHING_POSTCODE_FROM_LAT_LNG);
    dispatch(getUserAddressFormBackground(latitude, longitude, true, true));
  }

  function takeFix({ coords: { latitude, longitude } }: Position) {
    // For display only: 53.95763 and -1.08271 become "53.9576 ,-1.0827", while the lookup gets the
    // full numbers.
    setFixText(`${latitude.toFixed(4)} ,${longitude.toFixed(4)}`);
    trackEvent('location_manager_fetched_current_location', { latitude, longitude });
    resolve(latitude, longitude);
  }

  // Reads the store at the moment of the failure, so an address that has arrived in the meantime
  // counts.
  function fallBack() {
    if (selectedAddressState(getState())) {
      trackEvent('user_comes_wo_location_permission_prev_session_address');
      resolve(null, null);
    } else {
      trackEvent('location_manager_failed_to_fetch');
      openSearch();
    }
  }

  const runLocationSearchOnce = useEffectEvent(async () => {
    trackEvent('location_fetch_screen');
    let isStopped = false;
    // A pending permission check can't be cancelled, so stopping just sets a flag that is looked
    // at afterwards.
    stop.current = () => {
      isStopped = true;
    };
    // A check that fails is treated like a missing permission.
    const isGranted = await isGPSLocationEnabled(true).catch(() => false);
    // Without this, leaving during the check would start listeners that nobody ends.
    if (isStopped) return;
    if (!isGranted) return fallBack();
    setState(STATE.FINDING_CURRENT_LOCATION);
    stop.current = waitForFix(takeFix, fallBack);
  });
  useEffect(() => {
    const timer = setTimeout(() => runLocationSearchOnce(), UNTIL_START);
    stop.current = () => clearTimeout(timer);
    // Looks up stop.current on unmounting. Returning stop.current itself would keep the first
    // function, which only clears the start timer.
    return () => stop.current();
  }, []);

  function enterManually() {
    // Comes first, so that a late fix can't start a new lookup after the cancelling below.
    stop.current();
    // An address that is still being looked up would pull the user out of the search.
    dispatch(cancelGetUserAddressFormBackground());
    openSearch();
    logManualEntry();
  }

  return { state, fixText, enterManually };
}
