/*
 * Builds the configuration record for a test environment and, the other way round, finds the
 * environment of a base address. The address and type depend on the environment alone, the store
 * id also on the app's flavour, and the franchise id and host on the app's name.
 */
import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import {
  URL as ADDRESSES,
  AUTOMATION_ENV,
  type AutomationEnvironment,
  CA_STORE_ID,
  ENV_TYPE,
  FRANCHISE_HOST_MN,
  FRANCHISE_HOST_TR,
  FRANCHISE_ID_MN,
  FRANCHISE_ID_TR,
} from '#/K3VBaseModule/Config/AutomationEnvironments';
import { FRANCHISE_NAME } from '#/K3VBaseModule/Config/Environments';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

/** The brands that test runs cover. */
const BRANDS: Readonly<
  Record<string, { id: typeof FRANCHISE_ID_MN; host: typeof FRANCHISE_HOST_MN } | undefined>
> = {
  [FRANCHISE_NAME.MN]: { id: FRANCHISE_ID_MN, host: FRANCHISE_HOST_MN },
  [FRANCHISE_NAME.TR]: { id: FRANCHISE_ID_TR, host: FRANCHISE_HOST_TR },
};

/**
 * Whitespace and case are dropped before the lookup, so "Tarn By" is looked up as "tarnby".
 */
const brandOf = (appName = '') => BRANDS[appName.replace(/\s/g, '').toLowerCase()];

export function automationRecord(
  environment: AutomationEnvironment,
  appName = AppConfig.APP_NAME,
): EnvConfigRecord {
  // An app name outside the table isn't an error: its franchise id and host become null.
  const brand = brandOf(appName);
  return {
    config_base_url: ADDRESSES[environment],
    config_store_id: isCustomerApp() ? CA_STORE_ID[environment] : null,
    config_api_version: AppConfig.API_VERSION,
    config_franchise_id: brand?.id[environment] ?? null,
    config_franchise_host: brand?.host[environment] ?? null,
    config_env_type: ENV_TYPE[environment],
  };
}

/** An address of none of them counts as the live one's. */
export const environmentOf = (baseUrl: string): AutomationEnvironment =>
  Object.values(AUTOMATION_ENV).find((name) => ADDRESSES[name] === baseUrl) ?? AUTOMATION_ENV.LIVE;
