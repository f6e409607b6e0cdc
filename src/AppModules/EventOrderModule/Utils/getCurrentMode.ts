import { DIMENSION_MODES, type DimensionMode } from '#/K3VBaseModule/Constants/Constants';
import type { ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';

/** Of a window there is one. */
export const getCurrentMode = (modes: ScreenModes): readonly DimensionMode[] =>
  Object.values(DIMENSION_MODES).filter((mode) => modes[mode]);
