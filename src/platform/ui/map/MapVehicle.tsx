/*
 * Draws a moving vehicle on the native map while React keeps rendering the marker at its first
 * coordinate; later places reach it through calls on its ref. On Android one call starts the
 * marker's own animation. Elsewhere `glide` reports place after place, and the picture inside is
 * turned by a style instead of the marker.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import { Platform, View } from 'react-native';
import { Marker } from 'react-native-maps';
import { glide } from './glide';
import { MarkerPicture } from './MarkerPicture';
import type { MapVehicleProps } from './types';

/** Android's markers glide and turn by themselves; Apple's do neither. */
export function MapVehicle({
  testID,
  coordinate,
  glideTime,
  rotation,
  title,
  icon,
}: MapVehicleProps) {
  const isAndroid = Platform.OS === 'android';
  const { latitude, longitude } = coordinate;
  const marker = useRef<ComponentRef<typeof Marker>>(null);
  const [start] = useState(coordinate);
  // The last place drawn: a glide that a newer coordinate cuts short goes on from here, without a
  // jump.
  const shown = useRef(start);

  useEffect(() => {
    const to = { latitude, longitude };
    if (isAndroid) {
      marker.current?.animateMarkerToCoordinate(to, glideTime);
      return;
    }
    return glide(shown.current, to, glideTime, (place) => {
      shown.current = place;
      marker.current?.setCoordinates(place);
    });
  }, [isAndroid, latitude, longitude, glideTime]);

  return (
    <Marker
      ref={marker}
      testID={testID}
      coordinate={start}
      anchor={{ x: 0.5, y: 0.5 }}
      flat
      zIndex={2}
      rotation={isAndroid ? rotation : 0}
      title={title}
    >
      <View style={!isAndroid && { transform: [{ rotate: `${rotation}deg` }] }}>
        <MarkerPicture {...icon} />
      </View>
    </Marker>
  );
}
