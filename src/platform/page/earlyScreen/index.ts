import type { EarlyScreen } from './types';

/** Phones show their splash screen. */
export const earlyScreen: EarlyScreen = { handOver: () => {}, keep: () => {} };
