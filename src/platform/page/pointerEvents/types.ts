/** Where the pointer is over a view, from its top left, and how large the view is on the page. */
export interface PointerInView {
  readonly x: number;
  readonly y: number;
  readonly width: number;
  readonly height: number;
}

/** Spread the answer on a view: it tells of a mouse or pen that moves over it, and leaves it. */
export type PointerEvents = (
  onMove: (pointer: PointerInView) => void,
  onLeave: () => void,
) => object;
