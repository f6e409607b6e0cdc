import { generateQuerySessionId } from '#/K3VBaseModule/AppState/querySessionId';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { Fields, Slices } from './PersistedSlices';

export type Migrations<Stored> = Readonly<Record<number, (stored: Stored) => Stored>>;

/** Until version 3, the chosen time and its place in the controls lay apart from its takeaway. */
function withChosenTime(preorderState: Fields = {}): Fields {
  const { userSelectedPreorderSlot: slot, uiPreorderSlot: shown, ...others } = preorderState;
  if (!isNonEmptyString(slot) && !isNonEmptyString(shown)) return others;
  const { storeId = null } = others;
  const chosen = isNonEmptyString(slot) ? slot : null;
  return { ...others, chosenTime: { storeId, slot: chosen, isShown: isNonEmptyString(shown) } };
}

export const migrations: Migrations<Slices> = {
  1: (stored) => {
    const held = getConfiguration({
      envConfigState: { envConfigData: null, ...stored.envConfigState },
    });
    const envConfigData = {
      ...held,
      basket_store_id: held.config_store_id,
      config_store_id: isNonCustomerApp() ? null : held.config_store_id,
    };
    return { ...stored, envConfigState: { envConfigData } };
  },
  2: (stored) => ({
    ...stored,
    appState: { ...stored.appState, userSessionId: generateQuerySessionId() },
  }),
  3: (stored) => ({ ...stored, preorderState: withChosenTime(stored.preorderState) }),
};

export const takeawayListReducerMigrations: Migrations<Fields> = {
  1: (stored) => ({ ...stored, initialLocationFetch: true }),
};

/** Runs every migration above the stored version, in ascending order. */
export function migrate<Stored>(
  stored: Stored,
  version: number,
  steps: Migrations<Stored>,
): Stored {
  return Object.keys(steps)
    .map(Number)
    .filter((step) => step > version)
    .sort((one, other) => one - other)
    .reduce((record, step) => steps[step]?.(record) ?? record, stored);
}
