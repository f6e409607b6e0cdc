import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { getEnvType } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { ENV_TYPE } from '#/K3VBaseModule/Config/Environments';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import { getWebHost, isLowerEnvironment, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { ErrorLogRecord } from './ErrorLogRecord';

type Configuration = Parameters<typeof getEnvType>[0];

export function getErrorLogURL({ configType }: { readonly configType: Configuration }) {
  const isTest = isWeb()
    ? isLowerEnvironment(getWebHost())
    : getEnvType(configType) === ENV_TYPE.QA;
  return AppConfig.yvErrorLogURL[isTest ? 'QA' : 'PROD'];
}

export const ErrorModuleNetwork = {
  postErrorLog: (data: ErrorLogRecord, configType: Configuration): ApiRequest => ({
    method: 'POST',
    url: getErrorLogURL({ configType }),
    data,
  }),
};
