/*
 * Draws a map with the customer's address and the driver's marker, or an error text when the
 * tracking details fail their check. LiveTrackingMap makes that check and hands the delivery and
 * the driver on to DriverMap, which owns the map. useDriverMarker feeds each new list of locations
 * to one follower made by followDriver, whose timers change the marker between polls. Each new
 * marker coordinate makes a new fit callback, and the effect on it frames address and driver
 * again. Touches are passed up to the parent, with a last release when the map goes away.
 */
import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MapContainerComponent } from '#/AppModules/TakeawayDetailsModule/Components/MapContainerComponent';
import { MAP_PICTURES } from '#/K3VBaseModule/Images/MapPictures';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { MapVehicle } from '#/platform/ui/map';
import type { MapHandle } from '#/platform/ui/map/types';
import { MapViewContainer } from '#/YumviaApp/TakeawayListModule/Components/Map/MapViewContainer';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import {
  checkDetailsAreValid,
  type getDeliveryDetails,
  type getDriverDetails,
  type getTakeAwayDetails,
} from '../../Utils/liveTracking';
import { DriverInfo } from './DriverInfo';
import { type DriverMarker, followDriver } from './followDriver';
import { TrackingMapConstants } from './TrackingMapConstants';

const screenName = SCREEN_NAME.ORDER_STATUS_SCREEN;

export interface LiveTrackingMapProps {
  /**
   * Without it, or without delivery details in it, the error text stands in for the map.
   */
  readonly trackingData?: {
    readonly takeAwayDetails?: ReturnType<typeof getTakeAwayDetails>;
    readonly deliveryDetails?: ReturnType<typeof getDeliveryDetails>;
    readonly driverDetails?: ReturnType<typeof getDriverDetails>;
  };
  /** Told whether a finger is on the map. */
  readonly updateMapInteraction?: (isTouched: boolean) => void;
}

/** Of the window's height. */
const LEAST_SHARE = 0.5;

/**
 * LiveTrackingMap has ruled out a missing delivery before a value of this type is passed on.
 */
type Delivery = NonNullable<ReturnType<typeof getDeliveryDetails>>;

/** Shows the driver on his way to the customer. */
export function LiveTrackingMap({ trackingData, updateMapInteraction }: LiveTrackingMapProps) {
  const styles = useOrderStatusStyles();
  const { LOAD_MAP_ERROR_MESSAGE } = useTexts();
  const { takeAwayDetails, deliveryDetails, driverDetails } = trackingData ?? {};
  // A missing driver is no error here: the map then opens with the address alone.
  if (!deliveryDetails || !checkDetailsAreValid(takeAwayDetails, deliveryDetails)) {
    return (
      <K3VText
        screenName={screenName}
        id={VIEW_ID.MAP_LOADING_ERROR_MESSAGE}
        style={styles.loadMapErrorMessage}
      >
        {LOAD_MAP_ERROR_MESSAGE}
      </K3VText>
    );
  }
  // The map's hooks live in a component of their own, because they could not stand behind the
  // early return above without changing the order of hooks between renders.
  return (
    <DriverMap
      delivery={deliveryDetails}
      driver={driverDetails}
      updateMapInteraction={updateMapInteraction}
    />
  );
}

interface DriverMapProps extends Pick<LiveTrackingMapProps, 'updateMapInteraction'> {
  readonly delivery: Delivery;
  readonly driver: ReturnType<typeof getDriverDetails> | undefined;
}

function DriverMap({ delivery, driver, updateMapInteraction }: DriverMapProps) {
  const styles = useOrderStatusStyles();
  const colors = useColors();
  const texts = useTexts();
  const { height: windowHeight } = useWindowDimensions();
  const isWide = useIsWide();
  // Null until the map is mounted, so fit reaches it with ?. and is called once more from onReady.
  const map = useRef<MapHandle>(null);
  const marker = useDriverMarker(driver?.locations);
  // Set by a drag and cleared by the button that it brings up.
  const [isPanned, setIsPanned] = useState(false);
  const { LATITUDE_DELTA, LONGITUDE_DELTA, MARKER_ANIMATION_TIME } = TrackingMapConstants;
  const { ANDROID_EDGE_PADDING, IOS_EDGE_PADDING } = TrackingMapConstants;
  // Both margins are constants made once at load, so they never give fit a new identity.
  const margins = isAndroid() ? ANDROID_EDGE_PADDING : IOS_EDGE_PADDING;
  // Taken apart into numbers, which fit's dependencies compare by value: a poll that brings a new
  // latLng object with the same numbers does not move the camera.
  const { latitude, longitude } = delivery.latLng;
  // The follower builds a new coordinate object for each step, so this changes identity with each
  // step, and fit with it.
  const place = marker?.coordinate;

  // Frames address and driver together within the margins, or the address alone while there is no
  // marker.
  const fit = useCallback(() => {
    const home = { latitude, longitude };
    map.current?.fitTo(place ? [home, place] : [home], margins);
  }, [latitude, longitude, place, margins]);
  useEffect(fit, [fit]);

  // Reads the newest updateMapInteraction when it runs, so the cleanup below can keep an empty
  // dependency list and still not call a callback from the first render.
  const letGo = useEffectEvent(() => updateMapInteraction?.(false));
  // If the map is unmounted under a finger, onTouchEnd may never come, and the parent would go on
  // believing that the map is touched.
  useEffect(() => () => letGo(), []);

  return (
    <View
      {...setTestId(screenName, VIEW_ID.LIVE_TRACKING_MAP_VIEW)}
      // A narrow page that scrolls leaves it no height of its own.
      style={[styles.liveTrackingMap, !isWide && { minHeight: windowHeight * LEAST_SHARE }]}
    >
      <MapViewContainer
        setMapRef={map}
        style={StyleSheet.absoluteFill}
        initialRegion={{
          latitude,
          longitude,
          latitudeDelta: LATITUDE_DELTA,
          longitudeDelta: LONGITUDE_DELTA,
        }}
        mapPadding={margins}
        scrollEnabled
        zoomTapEnabled={false}
        leavesWheel
        moveOnMarkerPress={false}
        onReady={fit}
        onPanDrag={() => setIsPanned(true)}
        onTouchStart={() => updateMapInteraction?.(true)}
        onTouchEnd={() => updateMapInteraction?.(false)}
      >
        <MapContainerComponent
          identifier="home_marker"
          latitude={latitude}
          longitude={longitude}
          title={texts.DELIVERY_ADDRESS}
          filePath={MAP_PICTURES.HOME_MARKER}
        />
        {marker && (
          <MapVehicle
            testID={setTestId(screenName, VIEW_ID.DRIVER_MARKER_IMAGE).testID}
            coordinate={marker.coordinate}
            glideTime={MARKER_ANIMATION_TIME}
            rotation={marker.rotation}
            title={driver?.name || texts.DRIVER_TEXT}
            icon={{
              svg: MAP_PICTURES.DRIVER_MARKER,
              width: 40,
              height: 40,
              color: colors.primaryColor,
            }}
          />
        )}
      </MapViewContainer>
      {isPanned && (
        <K3VTouchableOpacity
          aria-label={texts.SHOW_DRIVER_ON_MAP}
          style={styles.resetLocationView}
          onPress={() => {
            // Hiding the button does not change fit, so the effect would not run; the camera has
            // to be moved by hand.
            setIsPanned(false);
            fit();
          }}
        >
          <K3VIcon
            screenName={screenName}
            id={VIEW_ID.RESET_LOCATION_ICON}
            icon={FONT_ICON.GPS}
            size={24}
          />
        </K3VTouchableOpacity>
      )}
      {safeIntValue(delivery.deliverySequence) > 0 && (
        <DriverInfo driver={driver} deliverySequence={delivery.deliverySequence} />
      )}
    </View>
  );
}

/** Where the driver is drawn; nowhere until he has told a place. */
function useDriverMarker(locations: Parameters<ReturnType<typeof followDriver>['takeIn']>[0]) {
  const [marker, setMarker] = useState<DriverMarker | null>(null);
  // Made once per mount by the lazy initializer. The follower keeps the newest place and the
  // pending timer in its closure, and a new one per render would lose both. setMarker suits it
  // because each change is a function of the latest marker.
  const [following] = useState(() => followDriver(setMarker));
  // takeIn returns nothing, so React gets no cleanup here and the running path goes on. A list
  // whose newest place is already known is ignored.
  useEffect(() => following.takeIn(locations), [following, locations]);
  // Returns stop as the cleanup instead of calling it, so the pending step is cancelled on
  // unmount.
  useEffect(() => following.stop, [following]);
  return marker;
}
