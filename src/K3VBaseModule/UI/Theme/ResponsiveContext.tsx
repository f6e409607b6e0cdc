import { createContext, type ReactNode, useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  getDeviceMode,
  getDimensionModeOfScreen,
  INITIAL_MODES,
  type ScreenModes,
} from '#/K3VBaseModule/Utils/ScreenModes';
import type { DimensionMode } from '../../Constants/Constants';

export const MyResponsiveContext = createContext<ScreenModes>(INITIAL_MODES);

/** Which layout fits the window. */
export const useScreenModes = (): ScreenModes => useContext(MyResponsiveContext);

// One record a mode: whoever keeps styles by record builds them once.
const records = new Map<DimensionMode, ScreenModes>();

function recordOf(mode: DimensionMode): ScreenModes {
  const held = records.get(mode) ?? { ...INITIAL_MODES, [mode]: true };
  records.set(mode, held);
  return held;
}

/** Phones keep the mode of their start; a page follows its window. */
export function ResponsiveProvider({ children }: { children?: ReactNode }) {
  const size = useWindowDimensions();
  const mode = isWeb() ? getDimensionModeOfScreen(size) : getDeviceMode();
  return <MyResponsiveContext value={recordOf(mode)}>{children}</MyResponsiveContext>;
}
