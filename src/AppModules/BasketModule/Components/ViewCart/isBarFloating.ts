import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode, type ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';

/** On a wide site the basket's bar lies over the page, elsewhere below it. */
export const isBarFloating = (modes: ScreenModes): boolean => isWeb() && isLandscapeMode(modes);
