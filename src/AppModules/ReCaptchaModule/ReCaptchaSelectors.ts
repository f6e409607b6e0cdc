/*
 * Derives from the store the two values that tie the widget to a site: its key and its address.
 * Both depend on the environment configuration; the key also on the network address kept in this
 * module's state.
 */
import type { RootState } from '#/App/rootReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getConfiguration, getFranchiseHost } from '#/K3VBaseModule/Config/Configuration';
import { getEnvType } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { ENV_TYPE } from '#/K3VBaseModule/Config/Environments';
import { WEB_CONSTANTS } from '#/K3VBaseModule/Constants/AppConstants';
import { selectCustomerStoreHost } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { getReCaptchaKey } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

export const selectReCaptchaKey = (state: RootState) =>
  getReCaptchaKey({
    config: selectEnvConfig(state),
    networkIp: state.reCaptchaState.networkIpAddress,
  });

/**
 * The customer app takes the host of its store. Elsewhere QA reads the franchise host from the
 * configuration, and other environments use the fixed one. Without a host the address is the bare
 * protocol.
 */
function siteHostOf(state: RootState) {
  if (isCustomerApp()) return selectCustomerStoreHost(state);
  const isTest = getEnvType(selectEnvConfig(state)) === ENV_TYPE.QA;
  return isTest ? getFranchiseHost(getConfiguration(state)) : AppConfig.FRANCHISE_HOST;
}

/** The site that the key belongs to. */
export const selectReCaptchaAddress = (state: RootState) =>
  `${WEB_CONSTANTS.PROTOCOL}${siteHostOf(state) ?? ''}`;
