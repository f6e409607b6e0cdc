import type { Slices } from './Persistence/PersistedSlices';

export const STORE_TYPE = {
  RESTORED: 'state_restored',
  TAKE_BACK: 'take_back',
  OTHER_TABS_BASKET: 'other_tabs_basket',
} as const;

/** Once a launch, with the slices as the last run left them. */
export const stateRestoredAction = (slices: Slices) => ({ type: STORE_TYPE.RESTORED, slices });

/**
 * The user goes on here with the basket of another tab, or of the session before, and with what it goes
 * by in other slices.
 */
export const otherTabsBasketAction = (slices: Readonly<Record<string, object>>) => ({
  type: STORE_TYPE.OTHER_TABS_BASKET,
  slices,
});

/** Makes the state what it would be had these actions never come. */
export const takeBackAction = (actions: readonly object[]) => ({
  type: STORE_TYPE.TAKE_BACK,
  actions,
});
