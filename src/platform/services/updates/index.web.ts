import { record } from '../recorder';
import type { UpdateService } from './types';

const SERVICE = 'updates';

/** A page gets new scripts by being loaded again. */
export const updates: UpdateService = {
  notifyReady: () => record(SERVICE, 'notifyReady'),
  check: async () => record(SERVICE, 'check') ?? null,
  sync: async ({ installMode }) => record(SERVICE, 'sync', installMode),
};
