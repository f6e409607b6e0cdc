import type { Coordinate } from './types';

/** Puts a thing at each frame a little further on; answers how to stop it where it is. */
export function glide(
  from: Coordinate,
  to: Coordinate,
  milliseconds: number,
  put: (coordinate: Coordinate) => void,
): () => void {
  const begun = performance.now();
  let frame = requestAnimationFrame(step);
  function step() {
    const part = Math.min(1, (performance.now() - begun) / milliseconds);
    put({
      latitude: from.latitude + part * (to.latitude - from.latitude),
      longitude: from.longitude + part * (to.longitude - from.longitude),
    });
    if (part < 1) frame = requestAnimationFrame(step);
  }
  return () => cancelAnimationFrame(frame);
}
