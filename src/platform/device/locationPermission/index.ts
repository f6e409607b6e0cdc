/*
 * Reads or asks for access to the location while the app is in use, and boils expo-location's
 * answer down to one word.
 */
import {
  getForegroundPermissionsAsync,
  type LocationPermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import type { LocationPermission, PermissionStatus } from './types';

const statusOf = ({ granted, canAskAgain }: LocationPermissionResponse): PermissionStatus => {
  if (granted) return 'granted';
  // After `denied` the system may still show its question; after `blocked` it won't.
  return canAskAgain ? 'denied' : 'blocked';
};

export const locationPermission: LocationPermission = {
  read: async () => statusOf(await getForegroundPermissionsAsync()),
  ask: async () => statusOf(await requestForegroundPermissionsAsync()),
};
