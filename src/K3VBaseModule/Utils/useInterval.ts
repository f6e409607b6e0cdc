import { useEffect, useEffectEvent } from 'react';

/** Runs `tick` every `period` milliseconds while it is on. */
export function useInterval(isOn: boolean, period: number, tick: () => void) {
  const run = useEffectEvent(tick);
  useEffect(() => {
    if (!isOn) return;
    const timer = setInterval(() => run(), period);
    return () => clearInterval(timer);
  }, [isOn, period]);
}
