/*
 * Turns touches into a scale and an offset for an animated view. During a touch the animated
 * values are set directly; on release the offset is brought within bounds and the view glides
 * there. The plain variables hold the settled state that the next gesture starts from, so each
 * view needs its own instance.
 */
import { Animated, type GestureResponderEvent, PanResponder } from 'react-native';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';

const HIGHEST_ZOOM = 4;
const DOUBLE_TAP_ZOOM = 2.5;
const DOUBLE_TAP_TIME = 300;
const CLOSING_SWIPE = 230;
const STILL = 6;

interface Size {
  readonly width: number;
  readonly height: number;
}

/**
 * The distance between the first two touches, or undefined with fewer than two.
 */
const fingersApart = ({ nativeEvent }: GestureResponderEvent): number | undefined => {
  const [first, second] = nativeEvent.touches ?? [];
  return first && second && Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
};

/** Keeps a zoomed picture from leaving its window. */
export const withinReach = (offset: number, zoom: number, extent: number): number => {
  // Scaling about the centre adds half of the growth on each side: 400 wide at zoom 2.5 can move
  // 400 × 1.5 / 2 = 300 either way, and at zoom 1 not at all.
  const reach = (extent * (zoom - 1)) / 2;
  return Math.max(-reach, Math.min(reach, offset));
};

/** Moves and zooms a picture by touch; a long swipe down on the whole picture closes it. */
export function createPanZoom(getSize: () => Size, onSwipeDown: () => void) {
  const scale = new Animated.Value(1);
  const place = new Animated.ValueXY({ x: 0, y: 0 });
  let zoom = 1;
  let at = { x: 0, y: 0 };
  let pinch: { readonly apart: number; readonly zoom: number } | undefined;
  let lastTap = 0;

  function settle(nextZoom: number, x: number, y: number) {
    const { width, height } = getSize();
    // The zoom is limited first, as the bounds of the offset depend on it.
    zoom = Math.max(1, Math.min(HIGHEST_ZOOM, nextZoom));
    at = { x: withinReach(x, zoom, width), y: withinReach(y, zoom, height) };
    Animated.parallel([
      glide(scale, zoom, 180),
      glide(place.x, at.x, 180),
      glide(place.y, at.y, 180),
    ]).start();
  }

  function follow(event: GestureResponderEvent, dx: number, dy: number) {
    const apart = fingersApart(event);
    if (apart === undefined) {
      // An unzoomed picture follows the finger up and down but not sideways, which is enough for
      // the closing swipe.
      place.setValue({ x: at.x + (zoom > 1 ? dx : 0), y: at.y + dy });
      return;
    }
    // The first move with two fingers fixes the start: from zoom 2, fingers going from 100 to 150
    // apart give 2 × 150 / 100 = 3.
    pinch ??= { apart, zoom };
    zoom = Math.max(1, Math.min(HIGHEST_ZOOM, (pinch.zoom * apart) / pinch.apart));
    scale.setValue(zoom);
  }

  function release(dx: number, dy: number) {
    const wasPinch = pinch !== undefined;
    pinch = undefined;
    // Zoomed in, a long drag down moves the picture and doesn't close it. A shorter one at zoom 1
    // falls through to `settle`, which brings it back to the middle.
    if (!wasPinch && zoom === 1 && dy > CLOSING_SWIPE) {
      onSwipeDown();
      return;
    }
    if (!wasPinch && Math.hypot(dx, dy) < STILL) {
      const now = Date.now();
      const isSecond = now - lastTap < DOUBLE_TAP_TIME;
      // Cleared after a double tap, so that a third quick tap counts as a first one.
      lastTap = isSecond ? 0 : now;
      if (isSecond) settle(zoom > 1 ? 1 : DOUBLE_TAP_ZOOM, 0, 0);
      return;
    }
    // After a pinch the finger's travel is left out, and the old offset is fitted to the new zoom.
    settle(zoom, at.x + (wasPinch ? 0 : dx), at.y + (wasPinch ? 0 : dy));
  }

  const responder = PanResponder.create({
    onStartShouldSetPanResponder: () => true,
    onMoveShouldSetPanResponder: () => true,
    onPanResponderMove: (event, { dx, dy }) => follow(event, dx, dy),
    onPanResponderRelease: (_, { dx, dy }) => release(dx, dy),
    onPanResponderTerminate: () => release(0, 0),
  });
  return {
    handlers: responder.panHandlers,
    style: { transform: [{ translateX: place.x }, { translateY: place.y }, { scale }] },
  };
}
