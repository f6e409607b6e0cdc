import { TYPES_CONFIG } from '#/K3VBaseModule/AppState/AppActions';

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
