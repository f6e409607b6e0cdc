import {
  type LatLngExpression,
  type LatLngTuple,
  type Map as LeafletMap,
  latLngBounds,
  point,
} from 'leaflet';
import { prefersReducedMotion } from '../../reducedMotion';
import { fitMargins } from '../fitMargins';
import type { Coordinate, MapViewProps, Margins, Region } from '../types';

export const pointOf = ({ latitude, longitude }: Coordinate): LatLngTuple => [latitude, longitude];

function regionOf(map: LeafletMap): Region {
  const { lat, lng } = map.getCenter();
  const seen = map.getBounds();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: seen.getNorth() - seen.getSouth(),
    longitudeDelta: seen.getEast() - seen.getWest(),
  };
}

interface View {
  readonly centre: LatLngExpression;
  readonly zoom: number;
}

/** Worked out when the map moves, since its zoom depends on the map's size. */
type Aim = (map: LeafletMap) => View;

const atRegion =
  ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Aim =>
  (map) => {
    const corner = (side: number): LatLngTuple => [
      latitude + (side * latitudeDelta) / 2,
      longitude + (side * longitudeDelta) / 2,
    ];
    const zoom = map.getBoundsZoom(latLngBounds(corner(-1), corner(1)));
    return { centre: [latitude, longitude], zoom };
  };

/** Two people at one door are shown with their street. */
const NEAREST = 17;

const onPoints =
  (points: readonly Coordinate[], margins: Margins, padding: Margins): Aim =>
  (map) => {
    const bounds = latLngBounds(points.map(pointOf));
    const { x: width, y: height } = map.getSize();
    const { top, right, bottom, left } = fitMargins({ width, height }, margins, padding);
    const around = point(left + right, top + bottom);
    const zoom = Math.min(NEAREST, map.getBoundsZoom(bounds, false, around));
    const middle = map
      .project(bounds.getSouthWest(), zoom)
      .add(map.project(bounds.getNorthEast(), zoom))
      .add([right - left, bottom - top])
      .divideBy(2);
    return { centre: map.unproject(middle, zoom), zoom };
  };

const FIT_TIME = 500;

/** Moves the map, and tells where it comes to rest and whether a person moved it. */
export function createCamera(
  map: LeafletMap,
  onSettled: NonNullable<MapViewProps['onRegionChangeComplete']>,
) {
  let mover: 'person' | 'app' | 'layout' = 'person';
  /** A map in a hidden screen has no size, so its zoom can't be worked out yet. */
  let waiting: Aim | undefined;
  /** While it zooms, the map ignores where it is sent. */
  let isZooming = false;
  let afterZoom: (() => void) | undefined;

  map.on('zoomanim', () => {
    isZooming = true;
  });
  map.on('autopanstart', () => {
    mover = 'app';
  });
  map.on('dragstart', () => {
    mover = 'person';
  });
  map.on('zoomend', () => {
    isZooming = false;
  });
  map.on('moveend', () => {
    // A new size in the middle of a zoom ends no zoom.
    if (isZooming) return;
    const next = afterZoom;
    afterZoom = undefined;
    if (next) return next();
    if (mover === 'layout') return;
    const isGesture = mover === 'person';
    mover = 'person';
    onSettled(regionOf(map), { isGesture });
  });

  const hasSize = () => map.getContainer().clientHeight > 0;

  /** Keeps the exact centre: one read back from pixels would count as a moved pin. */
  function fitContainer() {
    if (!hasSize()) return;
    const held = { centre: map.getCenter(), zoom: map.getZoom() };
    mover = 'layout';
    map.invalidateSize({ pan: false });
    const { centre, zoom } = waiting?.(map) ?? held;
    map.setView(centre, zoom, { reset: true } as object);
    mover = 'person';
    waiting = undefined;
  }

  function move(aim: Aim, milliseconds: number) {
    if (waiting || !hasSize()) {
      waiting = aim;
    } else if (isZooming) {
      afterZoom = () => move(aim, milliseconds);
    } else {
      // A glide that is cut short ends too, and is not told.
      mover = 'layout';
      map.stop();
      mover = 'app';
      const { centre, zoom } = aim(map);
      map.setView(centre, zoom, {
        ...(prefersReducedMotion() && { animate: false }),
        duration: milliseconds / 1000,
      });
    }
  }

  return {
    fitContainer,
    start(region: Region) {
      mover = 'layout';
      map.setView(pointOf(region), map.getMaxZoom());
      waiting = atRegion(region);
      fitContainer();
    },
    moveTo: (region: Region, milliseconds: number) => move(atRegion(region), milliseconds),
    fitTo: (points: readonly Coordinate[], margins: Margins, padding: Margins) =>
      points.length > 0 && move(onPoints(points, margins, padding), FIT_TIME),
    /** A zoom that is under way ends first: on a removed map it would fail. */
    removeMap() {
      if (isZooming) afterZoom = () => void map.remove();
      else map.remove();
    },
  };
}

export type Camera = ReturnType<typeof createCamera>;
