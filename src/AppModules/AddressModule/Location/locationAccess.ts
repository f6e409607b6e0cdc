import { isAndroid } from '#/K3VBaseModule/Utils/Platform';
import { locationPermission } from '#/platform/device/locationPermission';
import type { PermissionStatus } from '#/platform/device/locationPermission/types';
import { devicePosition } from '#/platform/device/position';
import { systemSettings } from '#/platform/device/systemSettings';

const ANDROID_THAT_ASKS = 23;

/** True, false, or with `returnStatus` the word for why not. Asks the user only while he can still say yes. */
export async function permissionStatus(
  status: PermissionStatus,
  checkOnly = false,
  returnStatus = false,
): Promise<boolean | PermissionStatus> {
  const isFinal = checkOnly || status !== 'denied';
  const current = isFinal ? status : await locationPermission.ask();
  if (current === 'granted') return true;
  return returnStatus ? current : false;
}

export const isGPSLocationEnabled = async (checkOnly = false, returnStatus = false) =>
  permissionStatus(await locationPermission.read(), checkOnly, returnStatus);

/** Never asks the user. Older Android grants everything at the install. */
export const hasLocationPermission = async (): Promise<boolean> =>
  (isAndroid() && systemSettings.version < ANDROID_THAT_ASKS) ||
  (await locationPermission.read()) === 'granted';

/** Whether the device's own location switch is on. */
export const isMasterLocationEnable = (): Promise<boolean> => devicePosition.isSwitchedOn();
