import type { KeepRingInSight } from './types';

/** Phones draw the ring themselves. */
export const keepRingInSight: KeepRingInSight = () => () => {};
