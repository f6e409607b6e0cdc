// By its full name, under which tests put another in its place.
import { messaging } from '#/platform/services/push/messaging';
import type { PushService } from './types';

let service = messaging;

/** For a test that plays the messaging service. */
export function setPushService(next: PushService) {
  service = next;
}

export const pushService = () => service;

export const clearDeliveredNotifications = () => service.clearDelivered();
