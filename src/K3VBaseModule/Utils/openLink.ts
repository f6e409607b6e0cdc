import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { openAddress } from '#/platform/device/openAddress';

/** For a press that leads out of the app: says so when there is no address, or no app takes it. */
export async function openLink(address: string | null | undefined) {
  if (!address || !(await openAddress(address))) showFailedPress();
}
