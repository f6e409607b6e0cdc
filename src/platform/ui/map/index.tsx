/*
 * Draws the map and what lies on it through `react-native-maps`, turning the shared props into the
 * ones that library takes. The map notes its size at each layout, and `fitTo` reads that size to
 * limit the margins before it moves the map. Callers move it through `ref`, while markers, lines
 * and circles are drawn as its children.
 */
import { type ComponentRef, useEffect, useImperativeHandle, useRef } from 'react';
import NativeMap, { Callout, Circle, Marker, Polyline } from 'react-native-maps';
import { fitMargins, NO_MARGINS } from './fitMargins';
import { MarkerPicture } from './MarkerPicture';
import type {
  Coordinate,
  MapCircleProps,
  MapLineProps,
  MapMarkerProps,
  MapViewProps,
} from './types';

export { MapVehicle } from './MapVehicle';

/**
 * Spread after the caller's props, so these values win over a `scrollEnabled` or `zoomEnabled`
 * that came with them.
 */
const STILL = {
  pointerEvents: 'none',
  scrollEnabled: false,
  zoomEnabled: false,
  rotateEnabled: false,
  pitchEnabled: false,
  toolbarEnabled: false,
  showsCompass: false,
} as const;

/** Two people at one door are shown with their street; in degrees. */
const NEARBY = 0.001;

/**
 * Gives two opposite corners of a small box: 53, -1 becomes 52.999, -1.001 and 53.001, -0.999. So
 * even a single point spans an area, and fitting to it can't zoom in without end.
 */
const around = ({ latitude, longitude }: Coordinate): readonly Coordinate[] =>
  [-NEARBY, NEARBY].map((away) => ({ latitude: latitude + away, longitude: longitude + away }));

export function MapView({
  ref,
  region,
  provider,
  darkStyle = [],
  isStill = false,
  leavesWheel: _onlyInBrowsers,
  zoomControl: _alsoOnlyThere,
  showsMyLocationButton = false,
  labels,
  onReady,
  onTouchEnd,
  onRegionChangeComplete,
  mapPadding,
  ...rest
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  // Infinite until the first layout, which makes every scale in `fitMargins` 1: a fit asked for
  // that early uses its margins unshrunk. A ref, because a new size needs no new render.
  const size = useRef({ width: Infinity, height: Infinity });
  // Without a list of dependencies the handle is made anew at each render, so `fitTo` works with
  // the latest `mapPadding`.
  useImperativeHandle(ref, () => ({
    animateToRegion: (to, milliseconds) => map.current?.animateToRegion(to, milliseconds),
    fitTo(points, margins) {
      const padding = mapPadding ?? NO_MARGINS;
      const { top, right, bottom, left } = fitMargins(size.current, margins, padding);
      // The map adds its padding by itself, and Android's fails when that leaves no room.
      const edgePadding = {
        top: top - padding.top,
        right: right - padding.right,
        bottom: bottom - padding.bottom,
        left: left - padding.left,
      };
      map.current?.fitToCoordinates(points.flatMap(around), { edgePadding, animated: true });
    },
  }));
  return (
    <NativeMap
      {...rest}
      {...(isStill && STILL)}
      ref={map}
      onLayout={({ nativeEvent }) => {
        size.current = nativeEvent.layout;
      }}
      mapPadding={mapPadding}
      aria-label={labels.map}
      region={region ?? undefined}
      provider={provider?.toLowerCase() === 'google' ? 'google' : undefined}
      customMapStyle={darkStyle.map((rule) => ({ ...rule, stylers: [...rule.stylers] }))}
      userInterfaceStyle={darkStyle.length > 0 ? 'dark' : 'light'}
      showsMyLocationButton={showsMyLocationButton}
      showsBuildings
      showsScale={false}
      onMapReady={onReady}
      onTouchEnd={onTouchEnd}
      // What lies around the map, as a list that scrolls, may take the finger over.
      onTouchCancel={onTouchEnd}
      onRegionChangeComplete={(settled, { isGesture = false }) =>
        onRegionChangeComplete?.(settled, { isGesture })
      }
    />
  );
}

export function MapMarker({
  testID,
  coordinate,
  title,
  icon,
  onPress,
  callout,
  tracksViewChanges,
  children = <MarkerPicture {...icon} />,
}: MapMarkerProps) {
  const marker = useRef<ComponentRef<typeof Marker>>(null);
  // A callout is usually a new element at each render. As a boolean it runs the effect only when
  // the callout comes or goes.
  const hasCallout = Boolean(callout);
  useEffect(() => {
    if (hasCallout) marker.current?.showCallout();
    else marker.current?.hideCallout();
  }, [hasCallout]);
  return (
    <Marker
      ref={marker}
      testID={testID}
      coordinate={coordinate}
      title={title}
      tracksViewChanges={tracksViewChanges}
      // Apple's maps put a marker's middle on its place, the others its foot.
      centerOffset={{ x: 0, y: -icon.height / 2 }}
      onPress={onPress}
    >
      {children}
      {hasCallout && <Callout>{callout}</Callout>}
    </Marker>
  );
}

/**
 * The fill stands after the props, so only the outline shows.
 */
export const MapCircle = (props: MapCircleProps) => <Circle {...props} fillColor="transparent" />;

export const MapLine = ({ points, color, width, dashes }: MapLineProps) => (
  <Polyline
    coordinates={[...points]}
    strokeColor={color}
    strokeWidth={width}
    lineDashPattern={dashes && [...dashes]}
  />
);
