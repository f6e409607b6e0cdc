import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';
import type { DimensionMode } from '#/K3VBaseModule/Constants/Constants';

export const SCREEN_NAME = { DINE_IN: 'dinein' } as const;

export const DINE_IN_TABLE_COLUMN: Readonly<Record<DimensionMode, number>> = {
  isLargeScreenMode: 4,
  isTabletLandscapeMode: 4,
  isTabletPortraitMode: 4,
  isSmallScreenMode: 3,
};

interface ExpiryRule {
  /** The slice whose `loadedAt` decides. */
  readonly key: string;
  readonly expireStates: readonly string[];
  readonly duration: number;
  readonly type: 'hours';
}

/** Stored choices that grow old, by the action on which their age is looked at. */
export const EXPIRE_PERSISTED_CONFIG: Readonly<Record<string, ExpiryRule | undefined>> = {
  [TYPES_CONFIG.SET_APP_CONFIGURATOR]: {
    key: 'dineInState',
    expireStates: ['dineInState', 'selectedDineInTableId', 'selectedDineInTableDetails'],
    duration: 24,
    type: 'hours',
  },
};
