/*
 * Puts a dot for the user on the surrounding Leaflet map and renders nothing itself. The position
 * is asked for once, when the component mounts, so the dot doesn't follow later movement. A second
 * effect adds the marker as soon as both map and position are there.
 */
import { divIcon, marker } from 'leaflet';
import { use, useEffect, useState } from 'react';
import { locationPermission } from '../../../device/locationPermission';
import { devicePosition } from '../../../device/position';
import type { Coordinate } from '../types';
import { pointOf } from './camera';
import { MapContext } from './layers';

/** Asks the user nothing: without the permission or a fix there is no dot. */
async function knownPosition() {
  if ((await locationPermission.read()) !== 'granted') return undefined;
  const { coords } = await devicePosition.fix({
    isHighAccuracy: false,
    showsOwnDialog: false,
    triesWhenOff: false,
    timeoutMs: 10_000,
    maximumAgeMs: 60_000,
  });
  return coords;
}

export function UserDot() {
  const map = use(MapContext);
  const [position, setPosition] = useState<Coordinate>();
  useEffect(() => {
    // A failed fix ends here unheard, and a missing permission sets undefined: the effect below
    // then adds nothing.
    knownPosition().then(setPosition, () => {});
  }, []);

  useEffect(() => {
    if (!map || !position) return;
    const icon = divIcon({ className: 'map-dot', iconSize: [18, 18] });
    const layer = marker(pointOf(position), { icon, interactive: false, keyboard: false });
    layer.addTo(map);
    return () => void layer.remove();
  }, [map, position]);
  return null;
}
