/*
 * Describes the rows of a settings screen as data: which setting a row stands for, how it is
 * edited and which values a drop-down offers. Small builders make the choices and the text rows,
 * and the app's flavour decides which store and franchise rows stand in the middle. All of it is
 * worked out once, when the module loads.
 */
import { isCustomerApp } from '../Utils/Flavour';
import { ENV_TYPE, URL } from './Environments';

/** The labels of the configurator screen's rows. */
export const CONFIGURATOR_KEY = {
  ENVIRONMENT: 'ENVIRONMENT',
  ENVIRONMENT_TYPE: 'ENVIRONMENT TYPE',
  STORE_ID: 'STORE ID',
  FRANCHISE_STORE_ID: 'FRANCHISE STORE ID',
  FRANCHISE_ID: 'FRANCHISE ID',
  FRANCHISE_HOST: 'FRANCHISE HOST',
  API_VERSION: 'API VERSION',
  DEVICE_TOKEN: 'DEVICE TOKEN',
} as const;
/**
 * Union of the label texts, such as 'STORE ID', and not of the property names, such as STORE_ID.
 */
export type ConfiguratorKey = (typeof CONFIGURATOR_KEY)[keyof typeof CONFIGURATOR_KEY];

export const ITEM_TYPE = {
  DROP_DOWN: 'drop_down',
  TEXT_INPUT: 'text_input',
  TEXT: 'text',
} as const;

export interface ConfiguratorRow {
  readonly key: ConfiguratorKey;
  readonly itemType: (typeof ITEM_TYPE)[keyof typeof ITEM_TYPE];
  /**
   * Given on the drop-down rows only. Key and value of a choice are the same text.
   */
  readonly values?: readonly { readonly key: string; readonly value: string }[];
}

/**
 * The Set drops repeated texts and keeps the first place of each, so ['a', 'b', 'a'] gives the
 * choices a and b. That keeps the keys unique when two names share an address.
 */
const choices = (texts: readonly string[]) =>
  [...new Set(texts)].map((text) => ({ key: text, value: text }));

/**
 * The order here is the order in the drop-down.
 */
const OFFERED_ADDRESSES = [
  URL.LIVE,
  URL.PRE_PROD_ONLINE,
  URL.PRE_PROD_NOCG_ONLINE,
  URL.MUNCHARA_PRE_PROD,
  URL.QA,
  URL.YUMVIA_SIT_URL,
  URL.MUNCHARA,
  URL.API_SIT_STAGE_URL,
  URL.API_SIT_URL,
  URL.CLIENT_PROJECT,
  URL.CUSTOMER_APP,
  URL.API_DEV,
  URL.DEVELOPMENT,
  URL.PRE_PROD,
  URL.ALPHA,
  URL.BETA,
  URL.GAMMA,
  URL.AUS,
  URL.UTC,
  URL.OPTOMANY,
  URL.YV_API,
  URL.MUNCHARA1,
  URL.MUNCHARA2,
  URL.MUNCHARA3,
  URL.MUNCHARA4,
  URL.MUNCHARA5,
];

const textInput = (key: ConfiguratorKey): ConfiguratorRow => ({
  key,
  itemType: ITEM_TYPE.TEXT_INPUT,
});

/**
 * Evaluated on import, so a later change of flavour wouldn't alter the rows. The customer app
 * edits its one store; other flavours edit the store, id and host of a franchise.
 */
const flavourRows = isCustomerApp()
  ? [textInput(CONFIGURATOR_KEY.STORE_ID)]
  : [
      textInput(CONFIGURATOR_KEY.FRANCHISE_STORE_ID),
      textInput(CONFIGURATOR_KEY.FRANCHISE_ID),
      textInput(CONFIGURATOR_KEY.FRANCHISE_HOST),
    ];

/** Rows of the configurator screen. */
export const CONFIGURATOR_DATA: readonly ConfiguratorRow[] = [
  {
    key: CONFIGURATOR_KEY.ENVIRONMENT,
    itemType: ITEM_TYPE.DROP_DOWN,
    values: choices(OFFERED_ADDRESSES),
  },
  {
    key: CONFIGURATOR_KEY.ENVIRONMENT_TYPE,
    itemType: ITEM_TYPE.DROP_DOWN,
    values: choices([ENV_TYPE.LIVE, ENV_TYPE.QA]),
  },
  ...flavourRows,
  textInput(CONFIGURATOR_KEY.API_VERSION),
  { key: CONFIGURATOR_KEY.DEVICE_TOKEN, itemType: ITEM_TYPE.TEXT },
];

export const SCREEN_NAME = { CONFIGURATOR_SCREEN: 'configurator_screen' } as const;

export const VIEW_ID = {
  BACK_BUTTON: 'back_button',
  UPDATE_BUTTON: 'update_button',
  TOGGLE: 'toggle',
} as const;
