import { generateQuerySessionId } from '#/K3VBaseModule/AppState/querySessionId';
import { getConfiguration } from '#/K3VBaseModule/Config/Configuration';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import type { Fields, Slices } from './PersistedSlices';

export type Migrations<Stored> = Readonly<Record<number, (stored: Stored) => Stored>>;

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
