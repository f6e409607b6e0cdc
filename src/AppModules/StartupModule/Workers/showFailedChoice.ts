import { showErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';

/** Forced: general texts are held back elsewhere, but a choice without effect must not go by in silence. */
export const showFailedChoice = (failure: unknown) =>
  showErrorMessage(failure, undefined, undefined, undefined, undefined, true);
