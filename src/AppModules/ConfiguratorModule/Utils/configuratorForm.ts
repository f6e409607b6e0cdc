import type { EnvConfigRecord } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import {
  getBaseURL,
  getFranchiseHost,
  getFranchiseId,
  getFranchiseStoreId,
  getStoreId,
} from '#/K3VBaseModule/Config/Configuration';
import { CONFIGURATOR_KEY, type ConfiguratorKey } from '#/K3VBaseModule/Config/ConfiguratorTables';
import { getEnvType } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';

const {
  ENVIRONMENT,
  ENVIRONMENT_TYPE,
  STORE_ID,
  FRANCHISE_STORE_ID,
  FRANCHISE_ID,
  FRANCHISE_HOST,
  API_VERSION,
  DEVICE_TOKEN,
} = CONFIGURATOR_KEY;

/** What the fields show, each by its label. */
export type ConfiguratorForm = Readonly<Record<ConfiguratorKey, string>>;

const textOf = (value: unknown) => (isValidString(value) ? String(value) : '');

export const formOf = (
  record: EnvConfigRecord,
  deviceToken: string | null | undefined,
): ConfiguratorForm => ({
  [ENVIRONMENT]: getBaseURL(record),
  [ENVIRONMENT_TYPE]: getEnvType(record),
  [STORE_ID]: textOf(getStoreId(record)),
  [FRANCHISE_STORE_ID]: textOf(getFranchiseStoreId(record)),
  [FRANCHISE_ID]: textOf(getFranchiseId(record)),
  [FRANCHISE_HOST]: textOf(getFranchiseHost(record)),
  [API_VERSION]: textOf(AppConfig.API_VERSION),
  [DEVICE_TOKEN]: textOf(deviceToken),
});

/** With another address the app could not even sign in again to mend it. */
export const isUsableAddress = (text: string): boolean => /^https?:\/\/[^\s/?#]+/i.test(text);

export const canSave = (form: ConfiguratorForm): boolean =>
  isUsableAddress(form[ENVIRONMENT]) && form[isCustomerApp() ? STORE_ID : API_VERSION] !== '';

/** An empty field names nothing: as a text it would be sent in a header. */
const idOf = (text: string) => text || null;

/** A whole new record: what belonged to the old back end is gone. */
export const recordOf = (form: ConfiguratorForm): EnvConfigRecord => ({
  config_base_url: form[ENVIRONMENT],
  config_store_id: isCustomerApp() ? form[STORE_ID] : AppConfig.STORE_ID,
  config_franchise_store_id: idOf(form[FRANCHISE_STORE_ID]),
  config_api_version: form[API_VERSION],
  config_franchise_id: idOf(form[FRANCHISE_ID]),
  config_franchise_host: idOf(form[FRANCHISE_HOST]),
  config_env_type: form[ENVIRONMENT_TYPE],
});
