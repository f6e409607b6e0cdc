import type { MouseDrag } from './types';

/** A phone scrolls by itself. */
export const mouseDrag: MouseDrag = () => ({});
