import { createContext, type ReactNode, useContext, useState } from 'react';
import { Dimensions, type ScaledSize, useWindowDimensions } from 'react-native';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  getDeviceMode,
  getDimensionModeOfScreen,
  INITIAL_MODES,
  isLandscapeMode,
  nextPageMode,
  type PageMode,
  type ScreenModes,
} from '#/K3VBaseModule/Utils/ScreenModes';
import type { DimensionMode } from '../../Constants/Constants';

export const MyResponsiveContext = createContext<ScreenModes>(INITIAL_MODES);

/** Which layout fits the window. */
export const useScreenModes = (): ScreenModes => useContext(MyResponsiveContext);

/** The layout for wide windows, and on phones for a device that started on its side. */
export const useIsWide = (): boolean => isLandscapeMode(useScreenModes());

// One record a mode: whoever keeps styles by record builds them once.
const records = new Map<DimensionMode, ScreenModes>();

function recordOf(mode: DimensionMode): ScreenModes {
  const held = records.get(mode) ?? { ...INITIAL_MODES, [mode]: true };
  records.set(mode, held);
  return held;
}

const pageModeAfter = (held: PageMode, size: ScaledSize) =>
  nextPageMode(held, size, Dimensions.get('screen').width);

function usePageMode(): DimensionMode {
  const size = useWindowDimensions();
  const [held, setHeld] = useState(() => ({
    mode: getDimensionModeOfScreen(size),
    width: size.width,
  }));
  const current = pageModeAfter(held, size);
  if (current !== held) setHeld(current);
  return current.mode;
}

/** Phones keep the mode of their start; a page follows its window. */
export function ResponsiveProvider({ children }: { children?: ReactNode }) {
  const pageMode = usePageMode();
  const mode = isWeb() ? pageMode : getDeviceMode();
  return <MyResponsiveContext value={recordOf(mode)}>{children}</MyResponsiveContext>;
}
