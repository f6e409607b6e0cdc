import { BASE_API_CONFIG, BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { device } from '#/platform/device/info';

interface Consent {
  readonly customer_id: LooseNumber;
  readonly store_id: LooseNumber | undefined;
  readonly policy_id: LooseNumber;
  readonly action: 'OPT-IN' | 'OPT-OUT';
}

const { applicationName } = BASE_API_CONFIG;
const { product_id, platform_id, consent_by, consent_type } = BASE_PRODUCT_CONFIG;
const DEVICE = JSON.stringify({ os: device.model, version: device.version });

export const AuthNetwork = {
  makeUpdateNotificationCall: ({
    customer_id,
    store_id,
    policy_id,
    action,
  }: Consent): ApiRequest<{ readonly outcome?: string }> => ({
    method: 'POST',
    url: `/user/consent?app_name=${applicationName}`,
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
    url: '/consumer/logout',
    isAuthRequired: false,
    isAccessTokenRequired: false,
    config: { headers: { Authorization: authorization, passport: '1' } },
  }),
};
