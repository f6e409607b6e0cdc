import { record } from '../recorder';
import { localService } from './localService';
import type { PushService } from './types';

const SERVICE = 'push messaging';

/** A device that no messaging service reaches. */
const nobody: PushService = {
  requestPermission: async () => true,
  hasPermission: async () => true,
  token: async () => null,
  opening: async () => null,
  listen: () => record(SERVICE, 'listen'),
  show: (notification) => record(SERVICE, 'show', notification),
  clearDelivered: () => record(SERVICE, 'clearDelivered'),
};

let service = localService() ?? nobody;

/** The messaging service's SDK is attached here, before the app is drawn. */
export function setPushService(next: PushService) {
  service = next;
}

export const pushService = () => service;

export const clearDeliveredNotifications = () => service.clearDelivered();
