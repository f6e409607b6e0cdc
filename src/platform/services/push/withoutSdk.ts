import { record } from '../recorder';
import type { PushService } from './types';

const SERVICE = 'push messaging';

/** A device that no messaging service reaches: the deployed site, and an app under test. */
export const messaging: PushService = {
  requestPermission: async () => record(SERVICE, 'requestPermission') ?? true,
  hasPermission: async () => record(SERVICE, 'hasPermission') ?? true,
  token: async () => record(SERVICE, 'token') ?? null,
  opening: async () => null,
  listen: () => record(SERVICE, 'listen'),
  show: (notification) => record(SERVICE, 'show', notification),
  clearDelivered: () => record(SERVICE, 'clearDelivered'),
};
