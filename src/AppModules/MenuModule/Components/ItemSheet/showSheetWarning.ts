import { forceErrorMessage } from '#/K3VBaseModule/Messages/FlashMessages';

/** Why the item sheet refused a press. Held back as a repeat, the press would stay without an answer. */
export const showSheetWarning = (text: unknown) => forceErrorMessage(text);
