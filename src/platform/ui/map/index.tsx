import { type ComponentRef, useEffect, useImperativeHandle, useRef } from 'react';
import NativeMap, { Callout, Circle, Marker, Polyline } from 'react-native-maps';
import { MarkerPicture } from './MarkerPicture';
import type { MapCircleProps, MapLineProps, MapMarkerProps, MapViewProps } from './types';

export { MapVehicle } from './MapVehicle';

const STILL = {
  pointerEvents: 'none',
  scrollEnabled: false,
  zoomEnabled: false,
  rotateEnabled: false,
  pitchEnabled: false,
  toolbarEnabled: false,
  showsCompass: false,
} as const;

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
  ...rest
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (to, milliseconds) => map.current?.animateToRegion(to, milliseconds),
    fitTo: (points, edgePadding) =>
      map.current?.fitToCoordinates([...points], { edgePadding, animated: true }),
  }));
  return (
    <NativeMap
      {...rest}
      {...(isStill && STILL)}
      ref={map}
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

export const MapCircle = (props: MapCircleProps) => <Circle {...props} fillColor="transparent" />;

export const MapLine = ({ points, color, width, dashes }: MapLineProps) => (
  <Polyline
    coordinates={[...points]}
    strokeColor={color}
    strokeWidth={width}
    lineDashPattern={dashes && [...dashes]}
  />
);
