/*
 * Shows a picture that doubles in size under the pointer and slides so that the part pointed at
 * stays visible. Pointer moves go through a small hook, which ignores tiny ones, turns the rest
 * into shifts and drives three animated values for scale and position. These values feed the
 * picture's transform directly, so moving the pointer causes no React render. When the pointer
 * leaves, all three spring back.
 */
import { memo, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { spring } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { getMenuImageResolutionChange } from '#/K3VBaseModule/Utils/Menus';
import { pointerEvents } from '#/platform/page/pointerEvents';
import type { PointerInView } from '#/platform/page/pointerEvents/types';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';

interface HoverZoomImageProps {
  readonly imageUrl: string;
  readonly width: number;
  readonly height: number;
  /** Whether a press shows the whole picture. */
  readonly showFullImage?: boolean;
  /**
   * Gets `imageUrl` as it was passed in, not the address with the changed resolution that is
   * displayed.
   */
  readonly handleSelectedItem?: (imageUrl: string) => void;
  readonly 'aria-label'?: string;
}

const ZOOMED = 2;
/** A smaller move of the pointer, on both axes, counts as none. */
const SMALLEST_MOVE = 5;

/**
 * Returns an animation that has not started; the caller starts it alone or as part of a parallel
 * group.
 */
const springTo = (value: Animated.Value, toValue: number) =>
  spring(value, toValue, { friction: 8, tension: 40 });

/** How far to move the picture along one axis, so that what is under the pointer stays in sight. */
export function shiftFor(pointer: number, size: number, scale: number): number {
  // What the enlarged picture overhangs on each side. With size 300 and scale 2 that is 150. A
  // pointer at 300 gives a shift of -75, one in the middle gives 0, and one far outside at 700
  // gives -275, which is cut to -150 so that no empty edge appears.
  const limit = (size * (scale - 1)) / 2;
  const shift = (-(pointer - size / 2) * (scale - 1)) / scale;
  return Math.max(-limit, Math.min(limit, shift));
}

function startZoom() {
  const scale = new Animated.Value(1);
  const zoom = { scale, x: new Animated.Value(0), y: new Animated.Value(0), reached: 1 };
  // Copies the running scale into a plain field, as an animated value offers no public way to read
  // it at once.
  scale.addListener(({ value }) => {
    zoom.reached = value;
  });
  return zoom;
}

function useZoom() {
  // Passes the function itself, so React calls it for the first render; calling it here would
  // build new values on every render.
  const [zoom] = useState(startZoom);
  const { scale, x, y } = zoom;
  // A ref, since nothing drawn depends on it directly.
  const last = useRef({ isZoomed: false, x: 0, y: 0 });

  function onMove(pointer: PointerInView) {
    const { isZoomed, ...old } = last.current;
    // Measured from the last move that counted, not from the last event, so a slow drift adds up:
    // three steps of 2 make 6 and pass. One axis is enough.
    const isStill =
      Math.abs(pointer.x - old.x) < SMALLEST_MOVE && Math.abs(pointer.y - old.y) < SMALLEST_MOVE;
    if (isStill) return;
    last.current = { isZoomed: true, x: pointer.x, y: pointer.y };
    // Uses the scale reached so far, not the final one. At scale 1 the shift is 0, and it grows
    // with the picture over the following moves.
    Animated.parallel([
      springTo(x, shiftFor(pointer.x, pointer.width, zoom.reached)),
      springTo(y, shiftFor(pointer.y, pointer.height, zoom.reached)),
    ]).start();
    // Started on the first counted move after entering; later moves leave the running spring
    // alone.
    if (!isZoomed) springTo(scale, ZOOMED).start();
  }
  function onLeave() {
    last.current = { ...last.current, isZoomed: false };
    Animated.parallel([springTo(scale, 1), springTo(x, 0), springTo(y, 0)]).start();
  }
  return {
    events: pointerEvents(onMove, onLeave),
    style: { transform: [{ translateX: x }, { translateY: y }, { scale }] },
  };
}

/** The item's picture in the wide layout, which grows under the pointer. */
export const HoverZoomImage = memo(function HoverZoomImage({
  imageUrl,
  width,
  height,
  showFullImage = false,
  handleSelectedItem,
  'aria-label': label,
}: HoverZoomImageProps) {
  const styles = useItemDetailStyle();
  const texts = useTexts();
  const zoom = useZoom();
  return (
    <K3VView
      style={[styles.itemImageContainerStyle, { width, height: height + 10 }]}
      {...zoom.events}
    >
      <K3VTouchableOpacity
        webID={VIEW_ID.ITEM_HEADER_IMAGE}
        role={showFullImage ? 'button' : 'img'}
        aria-label={
          showFullImage ? texts.formatString(texts.LABELLED, texts.ZOOM_IN, label) : label
        }
        disabled={!showFullImage}
        style={{ borderRadius: 10, outlineOffset: -2 }}
        onPress={() => handleSelectedItem?.(imageUrl)}
      >
        <Animated.View style={zoom.style}>
          <K3VFastImage
            source={{ uri: getMenuImageResolutionChange(imageUrl) }}
            resizeMode="cover"
            style={{ width, height, borderRadius: 10 }}
          />
        </Animated.View>
      </K3VTouchableOpacity>
    </K3VView>
  );
});
