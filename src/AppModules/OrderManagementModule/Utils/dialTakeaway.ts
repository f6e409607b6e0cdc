import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { callDialPad } from '#/K3VBaseModule/Utils/DeviceActions';

/** Opens the dialler, or says that there is none. */
export async function dialTakeaway(number: LooseNumber | Missing) {
  if (!(await callDialPad(number))) showFailedPress();
}
