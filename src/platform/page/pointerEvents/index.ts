import type { PointerEvents } from './types';

/** A finger doesn't hover. */
export const pointerEvents: PointerEvents = () => ({});
