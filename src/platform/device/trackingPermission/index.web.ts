import { record } from '../../services/recorder';

/** A browser has no such prompt. */
export async function askTrackingPermission(): Promise<void> {
  record('tracking permission', 'request');
}
