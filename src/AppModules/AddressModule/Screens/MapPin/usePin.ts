import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isSamePoint } from '#/K3VBaseModule/Utils/distance';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { MapHandle, Region } from '#/platform/ui/map/types';
import { resetManualAddress, setIsMapOpen } from '../../AddressActions';
import { defaultCoordinateSelector, selectMapCircleRadius } from '../../AddressConfigSelectors';
import { type LocationListener, LocationManager } from '../../Location/locationManagers';
import { resetAutoCompletePlaces } from '../../PlaceActions';
import { extractStateInfoFromRouteParam } from '../../Utils/formState';
import { calculateZoomLevel } from '../../Utils/placeLocation';
import {
  firstPin,
  isOnMap,
  isPlacedByHand,
  type PinParams,
  pinAt,
  pointOf,
  type Surroundings,
  toldStart,
} from './pin';

function surroundingsOf(state: RootState, { type }: PinParams, isSmall: boolean): Surroundings {
  const prefersTakeaway = type || isCustomerApp();
  const { lat, lng } = state.appState.storeConfigResponse ?? {};
  return {
    addressFromLocation: state.addressState.addressFromLocation,
    selectedPostcode: state.takeawayListReducer.selectedPostcode,
    countryCentre: state.appState.s3ConfigResponse?.map,
    defaultCentre: defaultCoordinateSelector(state, prefersTakeaway),
    isAtTakeaway: prefersTakeaway && pointOf({ latitude: lat, longitude: lng }) !== undefined,
    circleRadius: selectMapCircleRadius(state),
    streetSpan: calculateZoomLevel(isSmall),
  };
}

/** The pin, and all that moves it. */
export function usePin(params: PinParams) {
  const store = useAppStore();
  const { isSmallScreenMode } = useScreenModes();
  const around = () => surroundingsOf(store.getState(), params, isSmallScreenMode);
  const [pin, setPin] = useState(() => firstPin(params, around()));
  const [isTypedChosen, setIsTypedChosen] = useState(false);
  /** A new start makes a new map. */
  const [starts, setStarts] = useState(0);
  const map = useRef<MapHandle>(null);
  const wasDragged = useRef(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  const locating = useRef<LocationListener>(undefined);

  function goToDevice(movesStart = false) {
    locating.current?.cancel();
    locating.current = LocationManager.addLocationListener(({ coords }) => {
      const point = pointOf(coords);
      if (!point) return;
      const span = around().streetSpan;
      map.current?.animateToRegion({ ...point, ...span }, 200);
      setPin((held) => ({
        ...held,
        point,
        span,
        ...(movesStart && { start: point, isStartKnown: true }),
      }));
    });
  }

  function settle({ latitude, longitude, ...span }: Region, isGesture: boolean) {
    const point = { latitude, longitude };
    // A phone's map also settles as it is laid out, a little beside where it was told to.
    if (!(wasDragged.current || isWeb()) || !isOnMap(point)) return;
    setPin((held) => ({ ...held, point, ...(!isWeb() && { span }) }));
    if (!isGesture && (!isWeb() || isSamePoint(point, pin.point))) return;
    const address = around().addressFromLocation ?? extractStateInfoFromRouteParam(params.data);
    trackEvent(SEGMENT_EVENTS.ADRESS_UPDATED_BY_PIN_MOVEMENT, { ...address, ...point });
  }

  const open = useEffectEvent(() => {
    logScreen(ANALYTICS_SCREENS.ADDRESS_AUTO_COMPLETE_SCREEN);
    if (!toldStart(params, around())) store.dispatch(resetManualAddress());
    store.dispatch(setIsMapOpen(true));
    store.dispatch(resetAutoCompletePlaces());
    if (isPlacedByHand(params) && !isWeb()) goToDevice(true);
  });
  useEffect(() => {
    open();
    return () => {
      store.dispatch(resetManualAddress());
      locating.current?.cancel();
      clearTimeout(settling.current);
      store.dispatch(setIsMapOpen(false));
    };
  }, [store]);

  return {
    pin,
    starts,
    isTypedChosen,
    map,
    goToDevice: () => goToDevice(),
    onPanDrag() {
      wasDragged.current = true;
    },
    onSettled(region: Region, { isGesture }: { readonly isGesture: boolean }) {
      clearTimeout(settling.current);
      settling.current = setTimeout(() => settle(region, isGesture));
    },
    chooseAddress(isTyped: boolean) {
      const { orginalAddress, reverseLookupAddress } = params.revesreLookupAddressObj ?? {};
      wasDragged.current = false;
      setPin(pinAt(isTyped ? orginalAddress : reverseLookupAddress, around()));
      setIsTypedChosen(isTyped);
      setStarts(starts + 1);
    },
  };
}
