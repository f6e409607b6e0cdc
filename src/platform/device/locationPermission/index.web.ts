import type { LocationPermission, PermissionStatus } from './types';

const STATUS: Record<PermissionState, PermissionStatus> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

export const locationPermission: LocationPermission = {
  read: async () => STATUS[(await navigator.permissions.query({ name: 'geolocation' })).state],
  // A browser asks when the position is first read.
  ask: () =>
    new Promise((resolve) => {
      navigator.geolocation.getCurrentPosition(
        () => resolve('granted'),
        ({ code, PERMISSION_DENIED }) =>
          resolve(code === PERMISSION_DENIED ? 'blocked' : 'granted'),
      );
    }),
};
