import type { FeatureGate, FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { COUNTRY_ID } from '../CountryConfig';

/** A country that the app has built-in gates for. */
export type GateCountry = (typeof COUNTRY_ID)[keyof typeof COUNTRY_ID];

/** Country id to its gates. */
export type FeatureGateTable = Readonly<Record<string, FeatureGateSet | undefined>>;

export interface GateFile {
  readonly data?: FeatureGateTable | null;
}

/** Gates that the table's author wrote out: each is there. */
export type BuiltInGates = Readonly<Record<string, FeatureGate>>;
