import { locationPermission } from '#/platform/device/locationPermission';
import type { PermissionStatus } from '#/platform/device/locationPermission/types';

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
