import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getPartnerLoginUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { PartnerCredentials } from './PartnerLoginActions';
import type { PartnerAnswer } from './PartnerLoginModels';

interface OfStore {
  readonly storeId: LooseNumber;
  readonly envType?: EnvConfigData;
}

const OPEN = {
  isAuthRequired: false,
  config: { headers: { 'Content-Type': 'application/json' } },
} as const;

const credentialsOf = ({ storeId, envType }: OfStore) =>
  apiUrl(`${getPartnerLoginUrl(envType)}/customer-tpintegration/credentials/{storeId}`, {
    storeId,
  });

export const PartnerLoginNetwork = {
  makePartnerLoginCall: ({
    email,
    password,
    storeId,
    envType,
  }: OfStore & PartnerCredentials): ApiRequest<PartnerAnswer> => ({
    ...OPEN,
    method: 'POST',
    url: `${getPartnerLoginUrl(envType)}/customer-tpintegration/credentials`,
    data: { username: email, password, storeId },
  }),

  makePartnerLoginUpdateCall: ({
    email,
    password,
    ...store
  }: OfStore & PartnerCredentials): ApiRequest<PartnerAnswer> => ({
    ...OPEN,
    method: 'PATCH',
    url: credentialsOf(store),
    data: { username: email, password },
  }),

  getPartnerLoginStatus: (store: OfStore): ApiRequest<PartnerAnswer> => ({
    ...OPEN,
    method: 'GET',
    url: credentialsOf(store),
  }),
};
