/*
 * Draws a map that serves as one large button for directions, with a pin for the takeaway and, if
 * the customer's place is known, a second pin and a line between them. Framing differs by
 * platform: the web gets a region computed from the points, while phones start close to the
 * takeaway and are fitted to both places after a delay. Weather, when given, plays as a
 * translucent layer on top.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { MapContainerComponent } from '#/AppModules/TakeawayDetailsModule/Components/MapContainerComponent';
import { MAP_PICTURES } from '#/K3VBaseModule/Images/MapPictures';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectMapProvider } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VTouchableWithoutFeedback } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableWithoutFeedback/K3VTouchableWithoutFeedback';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { isAndroid, isIOS, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { onAppStateChange } from '#/platform/device/appState';
import { Animation } from '#/platform/ui/animation';
import type { Coordinate, MapHandle } from '#/platform/ui/map/types';
import { Vector } from '#/platform/ui/vector';
import { MapViewContainer } from '#/YumviaApp/TakeawayListModule/Components/Map/MapViewContainer';
import { getRegion } from '#/YumviaApp/TakeawayListModule/Utils/getRegion';
import { useOrderStatusStyles } from '../../Styles/OrderStatusStyles';
import { TrackingMapConstants } from '../LiveMap/TrackingMapConstants';
import { TrackerPolyline } from './TrackerPolyline';

/**
 * In degrees: 0.005 of latitude is roughly 550 m, the height of the first view around the
 * takeaway.
 */
const SPAN = { latitudeDelta: 0.005, longitudeDelta: 0.005 };
/**
 * Room left around the two places when a phone's map is fitted to them.
 */
const MARGINS = { top: 45, right: 50, bottom: 40, left: 50 };
/** In milliseconds: until the map, or a marker's picture, has settled. */
const SETTLING_TIME = 1000;

/** Leaves the places below in sight. */
const CLOUDINESS = 0.7;

interface StillMapProps {
  readonly takeaway: Coordinate;
  /**
   * Undefined leaves out the second pin and the line, and phones then stay with the first view.
   */
  readonly customer: Coordinate | undefined;
  readonly weather: object | null;
  readonly style: ViewStyle;
  readonly onPress: () => void;
}

/** A picture of the way; a press on it opens the directions. */
export function StillMap({ takeaway, customer, weather, style, onPress }: StillMapProps) {
  const styles = useOrderStatusStyles();
  const { DIRECTIONS } = useTexts();
  const map = useFittedMap(takeaway, customer);
  const points = customer ? [takeaway, customer] : [takeaway];
  // Left undefined on phones, where useFittedMap moves the view instead.
  const region = isWeb()
    ? getRegion(points.map(({ latitude, longitude }) => ({ lat: latitude, lng: longitude })))
    : undefined;
  return (
    <K3VTouchableWithoutFeedback
      role="button"
      aria-label={DIRECTIONS}
      style={[styles.mapViewStyle, style]}
      onPress={onPress}
    >
      <MapViewContainer
        setMapRef={map}
        style={StyleSheet.absoluteFill}
        initialRegion={{ ...takeaway, ...SPAN }}
        region={region}
        isStill
      >
        <Pin identifier="mk1" place={takeaway} picture={MAP_PICTURES.TAKEAWAY_MARKER} />
        {customer && <Pin identifier="mk2" place={customer} picture={MAP_PICTURES.HOME_MARKER} />}
        {customer && <Way points={points} />}
      </MapViewContainer>
      {weather && <Weather animation={weather} />}
    </K3VTouchableWithoutFeedback>
  );
}

/** Phones bring both places into view once the map stands. */
function useFittedMap(takeaway: Coordinate, customer: Coordinate | undefined) {
  const map = useRef<MapHandle>(null);
  // The text stands in for the coordinates as the effect's dependency: a render that brings new
  // objects with equal numbers gives the same string, so the timer isn't restarted. Without a
  // customer it is undefined and no fitting takes place.
  const both = customer && JSON.stringify([takeaway, customer]);
  useEffect(() => {
    if (!both || isWeb()) return;
    // The map may not be mounted when the timer fires, in which case the ref is null and nothing
    // happens.
    const fit = () => map.current?.fitTo(JSON.parse(both) as Coordinate[], MARGINS);
    const timer = setTimeout(fit, SETTLING_TIME);
    return () => clearTimeout(timer);
  }, [both]);
  return map;
}

interface PinProps {
  readonly identifier: string;
  readonly place: Coordinate;
  readonly picture: string;
}

function Pin({ identifier, place, picture }: PinProps) {
  const { mapMarkerStyle } = useOrderStatusStyles();
  // The marker follows changes of its view for the first second, so that the picture has time to
  // be drawn, and then stops, which spares needless redrawing.
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSettled(true), SETTLING_TIME);
    return () => clearTimeout(timer);
  }, []);
  return (
    <MapContainerComponent
      {...place}
      identifier={identifier}
      filePath={picture}
      tracksViewChanges={!isSettled}
    >
      <Vector svg={picture} {...mapMarkerStyle} />
    </MapContainerComponent>
  );
}

/** Apple's own map dashes it finely; Google's there can't. */
function Way({ points }: { readonly points: readonly Coordinate[] }) {
  // Read ahead of the web branch because hooks must run in the same order on every render, though
  // only the phones use the answer.
  const isGoogle = isSameString(useAppSelector(selectMapProvider), 'google');
  const { color, width, dashes } = TrackingMapConstants.POLYLINE_WEB_STROKE_CONFIG;
  if (isWeb()) {
    return (
      <TrackerPolyline
        coordinates={points}
        strokeColor={color}
        strokeWidth={width}
        lineDashPattern={dashes}
      />
    );
  }
  // Reaches only iOS: Android takes its own pattern of 15 on and 15 off below. With Google's map
  // the value is undefined, so no pattern is passed.
  const applePattern = isGoogle ? undefined : [5.1];
  return (
    <TrackerPolyline
      coordinates={points}
      strokeColor="#000"
      strokeWidth={isIOS() ? 1 : 3}
      lineDashPattern={isAndroid() ? [15, 15] : applePattern}
    />
  );
}

function Weather({ animation }: { readonly animation: object }) {
  const styles = useOrderStatusStyles();
  // Used as the animation's key: each return to the app raises it, for instance from 0 to 1, and
  // the new key remounts the animation so that it plays from the start. Other app states leave the
  // count alone.
  const [plays, setPlays] = useState(0);
  useEffect(() => {
    if (isWeb()) return;
    // Phones stop it while the app is away.
    return onAppStateChange((state) => state === 'active' && setPlays((count) => count + 1));
  }, []);
  return (
    <View style={styles.animationContainer}>
      <Animation
        key={plays}
        source={animation}
        style={[styles.weatherAnimationLottie, { opacity: CLOUDINESS }]}
      />
    </View>
  );
}
