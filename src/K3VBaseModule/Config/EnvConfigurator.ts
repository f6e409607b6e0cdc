/*
 * Supplies the starting values of the configurator record in three layers, each spreading the one
 * before it and then overriding a few fields. The platform word and the build keys are read once,
 * while the module loads, so the records are fixed from then on.
 */
import { buildKeys } from '#/platform/build/buildKeys';
import type { EnvConfigRecord } from '../AppState/EnvConfigReducer';
import { AppConfig } from './AppConfig';
import { BASE_ENV_TYPE, BASE_URL } from './Environments';

export const CONFIG_KEYS = {
  config_base_url: 'config_base_url',
  config_store_id: 'config_store_id',
  config_franchise_store_id: 'config_franchise_store_id',
  config_api_version: 'config_api_version',
  config_franchise_host: 'config_franchise_host',
  config_franchise_id: 'config_franchise_id',
  config_env_type: 'config_env_type',
  basket_store_id: 'basket_store_id',
} as const;

/** As the state holds it: the record, its JSON text, or nothing for the flavour's default. */
export type EnvConfigData = EnvConfigRecord | string | null | undefined;

const onWeb = buildKeys.PLATFORM_WORD === 'web';

export const DEFAULT_CONFIGURATOR: EnvConfigRecord = {
  config_base_url: BASE_URL,
  config_store_id: AppConfig.STORE_ID,
  config_franchise_host: null,
  config_api_version: AppConfig.API_VERSION,
  config_env_type: BASE_ENV_TYPE,
};

/**
 * On the web the null replaces the inherited AppConfig.STORE_ID as well, so no store id is set
 * there.
 */
export const YUMVIA_DEFAULT_CONFIGURATOR: EnvConfigRecord = {
  ...DEFAULT_CONFIGURATOR,
  config_store_id: onWeb ? null : buildKeys.STORE_ID,
};

/**
 * The host comes from the build on the web too, while the store and franchise ids both stay null
 * there.
 */
export const FRANCHISE_DEFAULT_CONFIGURATOR: EnvConfigRecord = {
  ...YUMVIA_DEFAULT_CONFIGURATOR,
  config_franchise_host: buildKeys.FRANCHISE_HOST,
  config_franchise_id: onWeb ? null : buildKeys.FRANCHISE_ID,
};

/** The site's configuration until the real one has come. */
export const WEB_DEFAULT_CONFIGURATOR = {
  appUrl: {},
  features: {},
  pages: {},
  seo: {},
  socialMedia: {},
} as const;
