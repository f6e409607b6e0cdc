import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { device } from '#/platform/device/info';

interface Consent {
  readonly customer_id: LooseNumber;
  readonly store_id: LooseNumber | undefined;
  readonly policy_id: LooseNumber;
  readonly action: 'OPT-IN' | 'OPT-OUT';
}

const { product_id, platform_id, consent_by, consent_type } = BASE_PRODUCT_CONFIG;
const DEVICE = JSON.stringify({ os: device.model, version: device.version });

export const AuthNetwork = {
  makeUpdateNotificationCall: ({
    customer_id,
    store_id,
    policy_id,
    action,
  }: Consent): ApiRequest<Outcome> => ({
    method: 'POST',
    url: apiUrl('/user/consent', APP),
    data: {
      customer_id,
      ...(isCustomerApp() && { store_id }),
      policy_id,
      action,
      product_id,
      platform_id,
      consent_by,
      type: consent_type,
      device: DEVICE,
    },
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  /** The session is gone from the device by then, so its token comes with the call. */
  makePostLogoutCall: (authorization: string): ApiRequest => ({
    method: 'POST',
    url: apiUrl('/consumer/logout', APP),
    isAuthRequired: false,
    isAccessTokenRequired: false,
    excludeStoreId: true,
    config: { headers: { Authorization: authorization, passport: '1' } },
  }),
};
