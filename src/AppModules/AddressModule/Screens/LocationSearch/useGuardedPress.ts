import { useRef } from 'react';

const GUARD = 500;

/** Takes a press at once, and ignores those that follow within half a second. */
export function useGuardedPress(press: () => void) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    if (Date.now() - lastPress.current < GUARD) return;
    lastPress.current = Date.now();
    press();
  };
}
