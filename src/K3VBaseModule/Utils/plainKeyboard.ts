import { isAndroid } from './Platform';

/** Suggests and corrects nothing, which only Android needs a keyboard of its own for. */
export const plainKeyboard = () => (isAndroid() ? 'visible-password' : 'default');
