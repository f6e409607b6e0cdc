import {
  FAILED_PRESS_MS,
  showErrorMessage,
  showFailedPress,
} from '#/K3VBaseModule/Messages/FlashMessages';

/** A change to the address book never fails in silence; a text of ours is shown as it is. */
export function handleToastMessage(failure: unknown): void {
  if (typeof failure !== 'string') showFailedPress(failure);
  else showErrorMessage(failure, null, true, undefined, undefined, true, FAILED_PRESS_MS);
}
