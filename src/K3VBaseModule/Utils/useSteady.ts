import { useCallback, useLayoutEffect, useRef } from 'react';

/** One function for good, which runs the newest `handler`: a memoised row needn't draw for it. */
export function useSteady<Arguments extends unknown[], Result>(
  handler: (...given: Arguments) => Result,
) {
  const newest = useRef(handler);
  useLayoutEffect(() => {
    newest.current = handler;
  });
  return useCallback((...given: Arguments) => newest.current(...given), []);
}
