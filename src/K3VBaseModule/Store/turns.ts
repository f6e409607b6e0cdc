/** True until a later turn has begun. */
export type IsNewest = () => boolean;

/**
 * "The latest wins" for work that has several entries, or that other workers call directly: a
 * policy sees only its own action. Each entry begins a turn, and goes no further after a wait once
 * its turn is no longer the newest.
 */
export function createTurns() {
  let newest = 0;
  return function beginTurn(): IsNewest {
    const own = ++newest;
    return () => own === newest;
  };
}
