import { type LatLngTuple, type Map as LeafletMap, latLngBounds } from 'leaflet';
import { prefersReducedMotion } from '../../reducedMotion';
import type { Coordinate, MapViewProps, Region } from '../types';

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

function zoomFor(map: LeafletMap, { latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  const corner = (side: number): LatLngTuple => [
    latitude + (side * latitudeDelta) / 2,
    longitude + (side * longitudeDelta) / 2,
  ];
  return map.getBoundsZoom(latLngBounds(corner(-1), corner(1)));
}

/** Moves the map, and tells where it comes to rest and whether a person moved it. */
export function createCamera(
  map: LeafletMap,
  onSettled: NonNullable<MapViewProps['onRegionChangeComplete']>,
) {
  let mover: 'person' | 'app' | 'layout' = 'person';
  /** A map in a hidden screen has no size, so its zoom can't be worked out yet. */
  let waiting: Region | undefined;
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
  map.on('moveend', () => {
    const next = afterZoom;
    isZooming = false;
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
    const centre = waiting ? pointOf(waiting) : map.getCenter();
    mover = 'layout';
    map.invalidateSize({ pan: false });
    const zoom = waiting ? zoomFor(map, waiting) : map.getZoom();
    map.setView(centre, zoom, { reset: true } as object);
    mover = 'person';
    waiting = undefined;
  }

  function moveTo(region: Region, milliseconds: number) {
    if (waiting || !hasSize()) {
      waiting = region;
    } else if (isZooming) {
      afterZoom = () => moveTo(region, milliseconds);
    } else {
      // A glide that is cut short ends too, and is not told.
      mover = 'layout';
      map.stop();
      mover = 'app';
      map.setView(pointOf(region), zoomFor(map, region), {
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
      waiting = region;
      fitContainer();
    },
    moveTo,
    /** A zoom that is under way ends first: on a removed map it would fail. */
    removeMap() {
      if (isZooming) afterZoom = () => void map.remove();
      else map.remove();
    },
  };
}

export type Camera = ReturnType<typeof createCamera>;
