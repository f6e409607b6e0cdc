interface MouseDragEvents {
  readonly onStart: () => void;
  /** How far the mouse has come since it was pressed, to the right. */
  readonly onMove: (distance: number) => void;
  readonly onEnd: (distance: number) => void;
}

/** Spread the answer on a view: it tells of a mouse that drags it sideways. */
export type MouseDrag = (events: MouseDragEvents) => object;
