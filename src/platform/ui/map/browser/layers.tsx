import { circle, divIcon, type Map as LeafletMap, marker, popup } from 'leaflet';
import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';
import { createPortal } from 'react-dom';
import { MarkerPicture } from '../MarkerPicture';
import type { MapCircleProps, MapMarkerProps } from '../types';

export const MapContext = createContext<LeafletMap | null>(null);

const newElement = () => document.createElement('div');

export function Marker(props: MapMarkerProps) {
  const { coordinate, title, icon, callout, calloutColor } = props;
  const { latitude, longitude } = coordinate;
  const map = use(MapContext);
  const [picture] = useState(newElement);
  const newest = useEffectEvent(() => props);

  useEffect(() => {
    if (!map) return;
    const layer = marker([latitude, longitude], {
      icon: divIcon({ html: picture, className: 'map-marker', iconSize: undefined }),
      title,
      riseOnHover: true,
    }).addTo(map);
    layer.on('click', () => newest().onPress?.());
    layer.on('mouseover', () => newest().onPointerEnter?.());
    layer.on('keypress', ({ originalEvent: { key } }) => {
      if (key === 'Enter' || key === ' ') newest().onPress?.();
    });
    return () => void layer.remove();
  }, [map, picture, latitude, longitude, title]);

  return (
    <>
      {createPortal(<MarkerPicture {...icon} />, picture)}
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
    const layer = popup({
      offset: [0, -above],
      autoPanPadding: [16, 16],
      closeButton: false,
      closeOnEscapeKey: false,
    })
      .setLatLng([latitude, longitude])
      .setContent(content)
      .addTo(map);
    if (color) layer.getElement()?.style.setProperty('--paper', color);
    return () => void layer.remove();
  }, [map, content, latitude, longitude, above, color]);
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
