/*
 * Supplies the preset values that the choice of an environment stands for, from addresses and
 * environment type to store and franchise ids and hosts. The tables share the same four keys, so
 * one environment picks a matching value from each of them.
 */
import { URL as API_ADDRESSES, type EnvType, WEB_HOST } from './Environments';

/** Presets of the automation screen, one column an environment. */
export const AUTOMATION_ENV = {
  LIVE: 'LIVE',
  PRE_PROD: 'PRE_PROD',
  SIT: 'SIT',
  QA: 'QA',
} as const;
export type AutomationEnvironment = keyof typeof AUTOMATION_ENV;

type Column<Value> = Readonly<Record<AutomationEnvironment, Value>>;

/**
 * Live and test values suffice for two environments each: paired('19', '243') gives '19' to LIVE
 * and PRE_PROD and '243' to SIT and QA.
 */
const paired = <Value>(live: Value, test: Value): Column<Value> => ({
  LIVE: live,
  PRE_PROD: live,
  SIT: test,
  QA: test,
});

/**
 * Written out because each environment has its own entry here, which paired can't express.
 */
export const URL: Column<string> = {
  LIVE: API_ADDRESSES.LIVE,
  PRE_PROD: API_ADDRESSES.PRE_PROD_ONLINE,
  SIT: API_ADDRESSES.API_SIT_URL,
  QA: API_ADDRESSES.QA,
};

export const ENV_TYPE = paired<EnvType>('LIVE', 'QA');
export const CA_STORE_ID = paired('817431', '8051222');
export const FRANCHISE_ID_MN = paired('19', '243');
export const FRANCHISE_ID_TR = paired('26', '2445');
export const FRANCHISE_HOST_MN = paired(WEB_HOST.MUNCHARA_LIVE, WEB_HOST.MUNCHARA_QA);
export const FRANCHISE_HOST_TR = paired(WEB_HOST.TARNBY_LIVE, WEB_HOST.TARNBY_QA);
