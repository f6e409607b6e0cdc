import { useEffect, useEffectEvent, useRef } from 'react';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';

/** Calls `turn` every `interval` milliseconds, but not while somebody is at what turns, or asked for less movement. */
export function useAutoPlay(interval: number | undefined, turn: () => void) {
  const isHeld = useRef(false);
  const onTurn = useEffectEvent(() => {
    if (!isHeld.current && !prefersReducedMotion()) turn();
  });
  useEffect(() => {
    if (!interval) return;
    const timer = setInterval(() => onTurn(), interval);
    return () => clearInterval(timer);
  }, [interval]);

  const hold = () => {
    isHeld.current = true;
  };
  const release = () => {
    isHeld.current = false;
  };
  return {
    onPointerEnter: hold,
    onPointerLeave: release,
    onTouchStart: hold,
    onTouchEnd: release,
    onTouchCancel: release,
    onFocus: hold,
    onBlur: release,
  };
}
