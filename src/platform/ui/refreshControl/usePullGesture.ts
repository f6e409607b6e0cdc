import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import type { ViewInstance } from 'react-native';

/** How far the disc has to be pulled, and how far it goes. */
const ENOUGH = 70;
/** A press may tremble. */
const STILL = 10;
const FARTHEST = 90;

const heightOf = (event: MouseEvent | TouchEvent): number | undefined =>
  'touches' in event ? event.touches[0]?.clientY : event.clientY;

/** The press that the pull began with must not count as one. */
function dropClick() {
  const drop = (event: Event) => {
    event.stopPropagation();
    event.preventDefault();
  };
  window.addEventListener('click', drop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', drop, { capture: true }));
}

/** Follows a finger or a mouse that pulls down what the frame holds, from its top. */
export function usePullGesture(
  frame: RefObject<ViewInstance | null>,
  isOn: boolean,
  onPulled: () => void,
): number {
  const [distance, setDistance] = useState(0);
  const finish = useEffectEvent((pulled: number) => {
    if (pulled > 0) dropClick();
    if (pulled >= ENOUGH) onPulled();
  });
  useEffect(() => {
    const element = frame.current as unknown as HTMLElement | null;
    if (!element || !isOn) return;
    let start: number | undefined;
    let pulled = 0;
    const show = (next: number) => {
      pulled = next;
      setDistance(next);
    };
    const begin = (event: MouseEvent | TouchEvent) => {
      const isAtTop = (element.firstElementChild?.scrollTop ?? 0) <= 0;
      start = isAtTop ? heightOf(event) : undefined;
    };
    const move = (event: MouseEvent | TouchEvent) => {
      if (start === undefined) return;
      const way = (heightOf(event) ?? start) - start;
      const isScrolled = (element.firstElementChild?.scrollTop ?? 0) > 0;
      show(isScrolled ? 0 : Math.min(FARTHEST, Math.max(0, (way - STILL) / 2)));
      if (pulled > 0) window.getSelection()?.removeAllRanges();
    };
    const end = () => {
      if (start === undefined) return;
      start = undefined;
      finish(pulled);
      show(0);
    };
    // A browser would carry pictures and links away.
    const keep = (event: DragEvent) => event.preventDefault();

    const listening = new AbortController();
    const { signal } = listening;
    element.addEventListener('mousedown', begin, { signal });
    element.addEventListener('touchstart', begin, { signal, passive: true });
    element.addEventListener('dragstart', keep, { signal });
    window.addEventListener('mousemove', move, { signal });
    window.addEventListener('touchmove', move, { signal, passive: true });
    for (const type of ['mouseup', 'touchend', 'touchcancel'] as const)
      window.addEventListener(type, end, { signal });
    return () => listening.abort();
  }, [frame, isOn]);
  return distance;
}
