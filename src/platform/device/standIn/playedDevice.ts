import { buildKeys } from '../../build/buildKeys';
import { sendHttp } from '../../network/http';
import type { PermissionStatus } from '../locationPermission/types';

/** The device that the start page's Position control has chosen. */
export interface PlayedDevice {
  readonly isOn: boolean;
  readonly access: PermissionStatus;
  /** The only one that it ever finds; who wants a newer one waits in vain. */
  readonly fix: {
    readonly latitude: number;
    readonly longitude: number;
    readonly accuracy: number;
    readonly ageMs: number;
  } | null;
}

/** What the user can do in the system's dialogs and settings. */
export type DeviceChange = 'switchOn' | 'allow' | 'refuse';

let known: PlayedDevice | null = null;

async function ask(method: string, path: string) {
  if (buildKeys.LOCAL_SERVICE === undefined) return null;
  try {
    const { data } = await sendHttp({ method, url: `${buildKeys.LOCAL_SERVICE}/local/${path}` });
    known = (data as { device: PlayedDevice | null }).device;
  } catch {
    // A device without a connection still knows where it is.
  }
  return known;
}

/** Null where the browser's own position holds, as it always does outside a local run. */
export const playedDevice = () => ask('GET', 'position');

export async function changePlayedDevice(change: DeviceChange) {
  await ask('POST', `position/${change}`);
  // The start page shows the choice.
  globalThis.parent?.postMessage('position', '*');
}
