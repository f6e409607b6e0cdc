/*
 * Runs a Leaflet map inside a React component. An effect makes the map once, together with the
 * camera that moves it, and puts both into state; the tiles, the controlled region, the ref's
 * methods and the children wait for that. Map events read the props through `newest`, so a changed
 * callback needs no new map, while options read at creation, such as `zoomEnabled`, keep their
 * first value.
 */
import { control, map as createMap, type Map as LeafletMap, tileLayer } from 'leaflet';
import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  type WheelEvent,
} from 'react';
import { settings } from '../../../build/settings';
import { reachable } from '../../../network/reachable';
import { prefersReducedMotion } from '../../reducedMotion';
import { NO_MARGINS } from '../fitMargins';
import type { MapViewProps } from '../types';
import { type Camera, createCamera } from './camera';
import { MapContext } from './layers';
import { MAP_STYLES } from './mapStyles';
import { UserDot } from './UserDot';

const ZOOM = { minZoom: 2, maxZoom: 19 };
const FOLLOW_TIME = 300;

function touch({ onTouchStart, onTouchEnd }: Pick<MapViewProps, 'onTouchStart' | 'onTouchEnd'>) {
  onTouchStart?.();
  // Its `signal` makes it usable as listener options: whichever of release and cancel comes first
  // removes both listeners, so a press ends once.
  const isOver = new AbortController();
  const end = () => {
    isOver.abort();
    onTouchEnd?.();
  };
  // A mouse may be let go anywhere.
  window.addEventListener('pointerup', end, isOver);
  window.addEventListener('pointercancel', end, isOver);
}

/** What the map doesn't hear, the page answers by scrolling. */
function leaveToPage(event: WheelEvent) {
  // Stopped while it is still captured, the event never gets down to Leaflet's listener. With Ctrl
  // or Cmd it goes through.
  if (!event.ctrlKey && !event.metaKey) event.stopPropagation();
}

export function TileMap(props: Omit<MapViewProps, 'style'>) {
  const { ref, region, mapType, darkStyle, labels, isStill = false, children } = props;
  const { mapPadding = NO_MARGINS } = props;
  const element = useRef<HTMLDivElement>(null);
  const [made, setMade] = useState<{ map: LeafletMap; camera: Camera }>();
  const newest = useEffectEvent(() => props);

  useEffect(() => {
    if (!element.current) return;
    const { zoomEnabled = true, zoomTapEnabled = zoomEnabled, scrollEnabled = true } = newest();
    const { zoomControl, labels, region, initialRegion } = newest();
    const isAnimated = !prefersReducedMotion();
    const map = createMap(element.current, {
      ...ZOOM,
      dragging: scrollEnabled,
      keyboard: scrollEnabled,
      scrollWheelZoom: zoomEnabled,
      touchZoom: zoomEnabled,
      doubleClickZoom: zoomTapEnabled,
      boxZoom: false,
      zoomControl: false,
      trackResize: false,
      closePopupOnClick: false,
      zoomAnimation: isAnimated,
      inertia: isAnimated,
    });
    map.attributionControl.setPrefix(false);
    if (zoomControl) {
      const titles = { zoomInTitle: labels.zoomIn, zoomOutTitle: labels.zoomOut };
      control.zoom({ position: 'bottomright', ...titles }).addTo(map);
    }
    map.on('click', () => newest().onPress?.());
    map.on('drag', () => newest().onPanDrag?.());
    // Leaflet tells of no drag when the arrow keys move the map, so they are reported as one here.
    map.on('keydown', ({ originalEvent }) => {
      if (originalEvent.key.startsWith('Arrow')) newest().onPanDrag?.();
    });

    const camera = createCamera(map, (...told) => newest().onRegionChangeComplete?.(...told));
    // Must come before the sizes are observed: `fitContainer` reads the map's centre, and Leaflet
    // throws while no view has been set.
    camera.start(region ?? initialRegion);
    // Does the work of `trackResize`, which hears only the window: the container can change its
    // size alone.
    const sizes = new ResizeObserver(camera.fitContainer);
    sizes.observe(element.current);
    setMade({ map, camera });
    return () => {
      sizes.disconnect();
      camera.removeMap();
    };
  }, []);

  const isMade = Boolean(made);
  // Runs after the ref's methods are set and after the effects of children mounted in the same
  // drawing, so `onReady` can already call `fitTo`.
  useEffect(() => {
    if (isMade) newest().onReady?.();
  }, [isMade]);

  // Hybrid wins over the dark style.
  const look = mapType === 'hybrid' ? 'hybrid' : darkStyle ? 'dark' : 'light';
  useEffect(() => {
    if (!made) return;
    const { tiles, attribution } = settings.maps;
    const layer = tileLayer(reachable(tiles[look]), { ...ZOOM, attribution }).addTo(made.map);
    return () => void layer.remove();
  }, [made, look]);

  // Compared as text, so an equal region in a new object doesn't pull the map back after a person
  // has moved it.
  const heldAt = region && JSON.stringify(region);
  useEffect(() => {
    const { region } = newest();
    if (heldAt && region) made?.camera.moveTo(region, FOLLOW_TIME);
  }, [made, heldAt]);

  // Without a dependency list it is renewed at each drawing, and `fitTo` uses the newest padding.
  // Until the map is made, both calls do nothing.
  useImperativeHandle(ref, () => ({
    animateToRegion: (to, milliseconds) => made?.camera.moveTo(to, milliseconds),
    fitTo: (points, margins) => made?.camera.fitTo(points, margins, mapPadding),
  }));

  return (
    <div
      className={darkStyle ? 'map map-dark' : 'map'}
      {...(isStill && { role: 'img', 'aria-label': labels.map })}
      onPointerDown={() => touch(props)}
      onWheelCapture={props.leavesWheel ? leaveToPage : undefined}
    >
      <style href="map" precedence="map">
        {MAP_STYLES}
      </style>
      <section ref={element} aria-label={labels.map} inert={isStill} />
      {made && (
        <MapContext value={made.map}>
          {props.showsUserLocation && <UserDot />}
          {children}
        </MapContext>
      )}
    </div>
  );
}
