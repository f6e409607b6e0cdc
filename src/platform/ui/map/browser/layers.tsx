/*
 * Turns React components into Leaflet layers: each takes the map from `MapContext`, adds its layer
 * in an effect and removes it in the cleanup. A layer isn't altered in place; when a value it was
 * built from changes, it is replaced by a new one. Markers and callouts give Leaflet a div that
 * React fills through a portal, so their content outlives such a replacement and is redrawn
 * without one.
 */
import {
  circle,
  divIcon,
  type LatLngTuple,
  type Map as LeafletMap,
  marker,
  polyline,
  popup,
} from 'leaflet';
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { View } from 'react-native';
import { MarkerPicture } from '../MarkerPicture';
import type { MapCircleProps, MapLineProps, MapMarkerProps } from '../types';
import { pointOf } from './camera';

export const MapContext = createContext<LeafletMap | null>(null);

const newElement = () => document.createElement('div');

export function Marker(props: MapMarkerProps) {
  const { testID, coordinate, title, icon, callout, calloutColor, children } = props;
  const { latitude, longitude } = coordinate;
  // Only whether there is a handler decides how the layer is built. A new function at each drawing
  // leaves the marker in place, and `newest` finds it.
  const isPressable = Boolean(props.onPress);
  const map = use(MapContext);
  const [picture] = useState(newElement);
  const newest = useEffectEvent(() => props);

  useEffect(() => {
    if (!map) return;
    // An undefined `iconSize` replaces Leaflet's default of 12 by 12, so no size is written on the
    // icon and the picture can set it.
    const layer = marker([latitude, longitude], {
      icon: divIcon({ html: picture, className: 'map-marker', iconSize: undefined }),
      title,
      interactive: isPressable,
      keyboard: isPressable,
      riseOnHover: isPressable,
    }).addTo(map);
    if (!isPressable) layer.getElement()?.setAttribute('role', 'img');
    layer.on('click', () => newest().onPress?.());
    layer.on('mouseover', () => newest().onPointerEnter?.());
    layer.on('keypress', ({ originalEvent: { key } }) => {
      if (key === 'Enter' || key === ' ') newest().onPress?.();
    });
    return () => void layer.remove();
  }, [map, picture, latitude, longitude, title, isPressable]);

  return (
    <>
      {createPortal(
        <View testID={testID}>{children ?? <MarkerPicture {...icon} />}</View>,
        picture,
      )}
      {callout && (
        <Callout latitude={latitude} longitude={longitude} above={icon.height} color={calloutColor}>
          {callout}
        </Callout>
      )}
    </>
  );
}

interface CalloutProps {
  readonly latitude: number;
  readonly longitude: number;
  readonly above: number;
  readonly color?: string;
  readonly children: ReactNode;
}

function Callout({ latitude, longitude, above, color, children }: CalloutProps) {
  const map = use(MapContext);
  const [content] = useState(newElement);
  useEffect(() => {
    if (!map) return;
    // An icon 40 high gives the offset [0, -40], which lifts the callout 40 pixels.
    const layer = popup({
      offset: [0, -above],
      autoPanPadding: [16, 16],
      closeButton: false,
      closeOnEscapeKey: false,
    })
      .setLatLng([latitude, longitude])
      .setContent(content);
    // May run again at each change of size: adding a layer that is already on the map does
    // nothing.
    const open = () => {
      if (map.getContainer().clientHeight === 0) return;
      layer.addTo(map);
      // The popup has no element before it is first added, so the colour has to come after
      // `addTo`.
      if (color) layer.getElement()?.style.setProperty('--paper', color);
    };
    open();
    // It is measured as it opens, which in a hidden screen would give it no width.
    const sizes = new ResizeObserver(open);
    sizes.observe(map.getContainer());
    return () => {
      sizes.disconnect();
      layer.remove();
    };
  }, [map, content, latitude, longitude, above, color]);
  // React fills the div before the effect above runs, so the popup is measured with its content.
  return createPortal(children, content);
}

export function Circle({ center, radius, strokeColor, strokeWidth }: MapCircleProps) {
  const { latitude, longitude } = center;
  const map = use(MapContext);
  useEffect(() => {
    if (!map) return;
    const look = { color: strokeColor, weight: strokeWidth, fill: false, interactive: false };
    const layer = circle([latitude, longitude], { radius, ...look }).addTo(map);
    return () => void layer.remove();
  }, [map, latitude, longitude, radius, strokeColor, strokeWidth]);
  return null;
}

export function Line({ points, color, width, dashes }: MapLineProps) {
  const map = use(MapContext);
  // As text, equal points in a new array compare as the same and the line isn't drawn anew. A
  // point at latitude 1 and longitude 2 gives "[[1,2]]".
  const path = JSON.stringify(points.map(pointOf));
  // Dashes of [4, 6] become "4 6", again compared by value.
  const dashArray = dashes?.join(' ');
  useEffect(() => {
    if (!map) return;
    // Leaflet's round caps would lengthen each dash by the line's width and eat into the gaps.
    const look = { color, weight: width, dashArray, lineCap: 'butt', interactive: false } as const;
    const layer = polyline(JSON.parse(path) as LatLngTuple[], look).addTo(map);
    return () => void layer.remove();
  }, [map, path, color, width, dashArray]);
  return null;
}
