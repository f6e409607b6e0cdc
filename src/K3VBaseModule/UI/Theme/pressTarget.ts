/** The points that a finger needs, each way. */
export const SMALLEST_TARGET = 44;

/** The `hitSlop` that a control of this size needs. */
export const slopAround = (size: number) => Math.max(0, (SMALLEST_TARGET - size) / 2);
