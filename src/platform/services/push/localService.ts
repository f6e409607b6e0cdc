import type { PushService } from './types';

/** A phone gets its pushes from the messaging service alone. */
export const localService = (): PushService | undefined => undefined;
