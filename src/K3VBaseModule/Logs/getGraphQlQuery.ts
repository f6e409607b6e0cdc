import { CP_VERSION } from '#/K3VBaseModule/Config/AppConfig';
import { GRAPH_QL_QUERY } from '#/K3VBaseModule/Constants/AppConstants';
import { BASE_API_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { getDeviceInfo } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { FailedRequest } from './constructErrorObject';
import { ERROR_SOURCE, YV_LOG_WEB } from './LogConstants';

function productName() {
  const { applicationName } = BASE_API_CONFIG;
  if (!isWeb()) return applicationName;
  const { initialConfigWeb } = getStore().getState().appState;
  const site = isCustomerApp() ? applicationName : initialConfigWeb?.franchise?.clientType;
  return `${site}${YV_LOG_WEB.WEB}`;
}

export function getGraphQlQuery(
  actionType: string,
  errorObject: FailedRequest,
  errorCode: string,
  errorSource: string = ERROR_SOURCE.APP,
) {
  if (!isValidString(actionType)) return undefined;
  const version = isValidString(CP_VERSION) ? { cp_version: CP_VERSION } : {};
  const input = {
    actionType,
    customerId: errorObject.customerId,
    deviceInfo: JSON.stringify({ ...getDeviceInfo(), ...version }),
    errorCode,
    errorObject: JSON.stringify(errorObject),
    errorSource,
    product: productName(),
    token: '',
  };
  return { query: GRAPH_QL_QUERY, variables: { input } };
}
