import { useRef } from 'react';

/** Runs the first of several quick presses. Each that is dropped makes the next one wait anew. */
export function useLeadingPress<Arguments extends unknown[]>(
  handler: (...given: Arguments) => void,
  wait: number,
) {
  const lastPress = useRef(Number.NEGATIVE_INFINITY);
  return (...given: Arguments) => {
    const now = performance.now();
    const isFirst = now - lastPress.current >= wait;
    lastPress.current = now;
    if (isFirst) handler(...given);
  };
}
