import type { TriggerHaptic } from './types';

/** A browser's page doesn't shake the device. */
export const triggerHaptic: TriggerHaptic = async () => {};
