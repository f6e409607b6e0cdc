/*
 * Picks the marketplace's host name and franchise id by one shared key, so the two belong to the
 * same environment. Every environment type but QA gets the LIVE pair.
 */
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getEnvType } from '#/K3VBaseModule/Config/EnvironmentGetters';
import {
  ENV_TYPE,
  YUMVIA_FRANCHISE_ID,
  YUMVIA_HOST_NAME,
} from '#/K3VBaseModule/Config/Environments';

/** The marketplace's own, in an environment. */
export function getHostAndFranchise(data?: EnvConfigData) {
  const environment = getEnvType(data) === ENV_TYPE.QA ? 'QA' : 'LIVE';
  return { host: YUMVIA_HOST_NAME[environment], franchise: YUMVIA_FRANCHISE_ID[environment] };
}

export const getFranchiseId = (data?: EnvConfigData) => getHostAndFranchise(data).franchise;
