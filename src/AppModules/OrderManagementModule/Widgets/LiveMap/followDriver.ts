import { isSamePoint } from '#/K3VBaseModule/Utils/distance';
import type { Region } from '#/platform/ui/map/types';
import { MARKER_ANIMATION_TIMEOUT } from '../../OrderScreenConstants';
import {
  bearingBetweenLocations,
  getLatLngInterpolatePos,
  type LatLng,
} from '../../Utils/trackingGeometry';
import { AnimatedRegionCoordinates } from './AnimatedRegionCoordinates';
import { TrackingMapConstants } from './TrackingMapConstants';

export interface DriverMarker {
  readonly coordinate: Region;
  readonly rotation: number;
}

type Show = (change: (marker: DriverMarker | null) => DriverMarker | null) => void;

/** A step goes up to this much of a leg further, so that he seems to drive now faster, now slower. */
const LONGEST_STEP = 0.25;

/**
 * Leads the driver's marker along the places that he tells, the newest first. They come with the
 * polls, so he is shown a little behind, and moves on between them.
 */
export function followDriver(show: Show) {
  let newest: LatLng | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  /** One leg after the other; the path ends with its newest place. */
  function drive(path: readonly LatLng[]) {
    const [from, to] = path.slice(-2).reverse();
    if (!from || !to) return;
    const rotation = bearingBetweenLocations(from, to);
    let fraction: number = TrackingMapConstants.DEFAULT_TIME_FRACTION;

    const step = () => {
      const place = getLatLngInterpolatePos(fraction, from, to);
      show((marker) => marker && { coordinate: { ...marker.coordinate, ...place }, rotation });
      fraction += Math.random() * LONGEST_STEP;
      if (fraction < 1) timer = setTimeout(step, MARKER_ANIMATION_TIMEOUT);
      else drive(path.slice(0, -1));
    };
    step();
  }

  return {
    takeIn(locations: readonly LatLng[] | null | undefined) {
      const [first, ...earlier] = locations ?? [];
      if (!first || (newest && isSamePoint(first, newest))) return;
      const held = newest;
      const since = held ? earlier.findIndex((place) => isSamePoint(place, held)) : -1;
      newest = first;
      clearTimeout(timer);
      if (since >= 0) {
        drive([first, ...earlier.slice(0, since + 1)]);
        return;
      }
      // He has just come into sight, or was out of it for so long that his way is unknown.
      const coordinate = AnimatedRegionCoordinates({ locations: [first] }, TrackingMapConstants);
      const { MARKER_ROTATION_ANGLE } = TrackingMapConstants;
      show((marker) => ({ coordinate, rotation: marker?.rotation ?? MARKER_ROTATION_ANGLE }));
    },
    stop: () => clearTimeout(timer),
  };
}
