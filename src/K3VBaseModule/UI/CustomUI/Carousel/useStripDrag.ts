import { type RefObject, useRef, useState } from 'react';
import { mouseDrag } from '#/platform/ui/mouseDrag';
import type { Strip } from './useStripMotion';

/** How much of a slide a mouse has to pull away before the next one comes. */
const ENOUGH = 0.15;

interface Slides {
  readonly width: number;
  readonly offset: () => number;
  /** The strip is free again, and this slide comes next. */
  readonly letGo: (index: number, offset: number) => void;
}

/** Lets a mouse pull the strip, as a finger does; then it glides on to a slide. */
export function useStripDrag(strip: RefObject<Strip | null>, { width, offset, letGo }: Slides) {
  // A snapping strip would tear itself away, so it snaps again only when it has come to rest.
  const [isLoose, setIsLoose] = useState(false);
  const isHeld = useRef(false);
  const start = useRef(0);

  const handlers = mouseDrag({
    onStart() {
      start.current = offset();
      isHeld.current = true;
      setIsLoose(true);
    },
    onMove: (distance) =>
      strip.current?.scrollToOffset({
        offset: Math.max(0, start.current - distance),
        animated: false,
      }),
    onEnd(distance) {
      isHeld.current = false;
      const place = offset() / width;
      letGo(distance < 0 ? Math.ceil(place - ENOUGH) : Math.floor(place + ENOUGH), offset());
    },
  });
  return { handlers, isHeld, isLoose, fasten: () => setIsLoose(false) };
}
