/*
 * Shows a moving vehicle on the Leaflet map with a picture drawn by React. One div, kept as long
 * as the component, is both the icon's content and the portal's target, so React redraws inside it
 * while Leaflet moves the icon around it. The marker is made once per map, and later changes are
 * applied to it by separate effects.
 */
import { divIcon, type Marker as LeafletMarker, marker } from 'leaflet';
import { use, useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';
import { prefersReducedMotion } from '../../reducedMotion';
import { glide } from '../glide';
import { MarkerPicture } from '../MarkerPicture';
import type { Coordinate, MapVehicleProps } from '../types';
import { pointOf } from './camera';
import { MapContext } from './layers';

export function Vehicle({ testID, coordinate, glideTime, rotation, title, icon }: MapVehicleProps) {
  const { latitude, longitude } = coordinate;
  const map = use(MapContext);
  const [picture] = useState(() => document.createElement('div'));
  const [layer, setLayer] = useState<LeafletMarker>();
  const start = useEffectEvent(() => pointOf(coordinate));

  useEffect(() => {
    if (!map) return;
    const made = marker(start(), {
      icon: divIcon({ html: picture, className: 'map-vehicle', iconSize: undefined }),
      interactive: false,
      keyboard: false,
      zIndexOffset: 1000,
    }).addTo(map);
    // Kept in state, since the gliding effect must run again once there is a marker.
    setLayer(made);
    return () => void made.remove();
  }, [map, picture]);

  useEffect(() => {
    picture.role = 'img';
    picture.ariaLabel = title;
    // Turns the inner div: Leaflet places the icon's outer element by its own transform.
    picture.style.rotate = `${rotation}deg`;
  }, [picture, title, rotation]);

  useEffect(() => {
    if (!layer) return;
    const to = { latitude, longitude };
    const put = (place: Coordinate) => void layer.setLatLng(pointOf(place));
    if (prefersReducedMotion()) return put(to);
    // Starts from where the marker is now, also in the middle of an earlier glide.
    const { lat, lng } = layer.getLatLng();
    return glide({ latitude: lat, longitude: lng }, to, glideTime, put);
  }, [layer, latitude, longitude, glideTime]);

  const drawn = (
    <View testID={testID}>
      <MarkerPicture {...icon} />
    </View>
  );
  return createPortal(drawn, picture);
}
