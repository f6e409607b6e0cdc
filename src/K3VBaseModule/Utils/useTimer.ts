import { useEffect, useState } from 'react';

function createTimer() {
  let pending: ReturnType<typeof setTimeout> | undefined;
  const stop = () => clearTimeout(pending);
  return {
    stop,
    /** Takes the place of a wait that isn't over. */
    start(milliseconds: number, then: () => void) {
      stop();
      pending = setTimeout(then, milliseconds);
    },
  };
}

/** For what happens a moment later, unless its component is gone by then. */
export function useTimer() {
  const [timer] = useState(createTimer);
  useEffect(() => timer.stop, [timer]);
  return timer;
}
