import { type ComponentRef, useEffect, useImperativeHandle, useRef } from 'react';
import NativeMap, { Callout, Circle, Marker } from 'react-native-maps';
import { MarkerPicture } from './MarkerPicture';
import type { MapCircleProps, MapMarkerProps, MapViewProps } from './types';

export function MapView({
  ref,
  region,
  provider,
  darkStyle = [],
  zoomControl: _onlyInBrowsers,
  showsMyLocationButton = false,
  labels,
  onRegionChangeComplete,
  ...rest
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  useImperativeHandle(ref, () => ({
    animateToRegion: (to, milliseconds) => map.current?.animateToRegion(to, milliseconds),
  }));
  return (
    <NativeMap
      {...rest}
      ref={map}
      aria-label={labels.map}
      region={region ?? undefined}
      provider={provider?.toLowerCase() === 'google' ? 'google' : undefined}
      customMapStyle={darkStyle.map((rule) => ({ ...rule, stylers: [...rule.stylers] }))}
      userInterfaceStyle={darkStyle.length > 0 ? 'dark' : 'light'}
      showsMyLocationButton={showsMyLocationButton}
      showsBuildings
      showsScale={false}
      onRegionChangeComplete={(settled, { isGesture = false }) =>
        onRegionChangeComplete?.(settled, { isGesture })
      }
    />
  );
}

export function MapMarker({ coordinate, title, icon, onPress, callout }: MapMarkerProps) {
  const marker = useRef<ComponentRef<typeof Marker>>(null);
  const hasCallout = Boolean(callout);
  useEffect(() => {
    if (hasCallout) marker.current?.showCallout();
    else marker.current?.hideCallout();
  }, [hasCallout]);
  return (
    <Marker ref={marker} coordinate={coordinate} title={title} onPress={onPress}>
      <MarkerPicture {...icon} />
      {hasCallout && <Callout>{callout}</Callout>}
    </Marker>
  );
}

export const MapCircle = (props: MapCircleProps) => <Circle {...props} fillColor="transparent" />;
