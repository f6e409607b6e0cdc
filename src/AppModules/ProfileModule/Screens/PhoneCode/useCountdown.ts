import { useEffect, useState } from 'react';

/** Seconds that run down to 0; `restart` begins anew. */
export function useCountdown(seconds: number) {
  const [left, setLeft] = useState(seconds);
  useEffect(() => {
    if (left <= 0) return;
    const timer = setTimeout(() => setLeft(left - 1), 1000);
    return () => clearTimeout(timer);
  }, [left]);
  return { isOver: left <= 0, restart: () => setLeft(seconds) };
}
