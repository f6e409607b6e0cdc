/** Whose points have moved to the newer scheme. */
export function createLoyalty() {
  const moved = new Set<string>();
  return {
    hasMoved: (customerId: string) => moved.has(customerId),
    move: (customerId: string) => moved.add(customerId),
  };
}
