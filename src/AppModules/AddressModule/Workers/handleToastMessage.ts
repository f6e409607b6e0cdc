import {
  FAILED_PRESS_MS,
  forceErrorMessage,
  showFailedPress,
} from '#/K3VBaseModule/Messages/FlashMessages';

/** A change to the address book never fails in silence; a text of ours is shown as it is. */
export function handleToastMessage(failure: unknown): void {
  if (typeof failure !== 'string') showFailedPress(failure);
  else forceErrorMessage(failure, { isRed: true, duration: FAILED_PRESS_MS });
}
