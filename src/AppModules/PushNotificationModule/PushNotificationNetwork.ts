/*
 * Describes the request that makes a device and its push token known to the service; sending it is
 * left to the caller.
 */
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { device } from '#/platform/device/info';

interface Registration {
  readonly token: string | null;
  /**
   * May be undefined in the Yumvia app, whose request leaves it out.
   */
  readonly host: string | undefined;
  /**
   * Undefined after a sign-out, which ties the device to nobody.
   */
  readonly customer_id: LooseNumber | undefined;
}

/**
 * Asks for no sign-in, since the device is registered again after signing out.
 */
export const deviceRegistration = {
  makePostDeviceRegistrationCall: ({
    token,
    host,
    customer_id,
  }: Registration): ApiRequest<Outcome> => ({
    method: NETWORK_METHOD.POST,
    url: apiUrl('/consumer/customer_device_registration', APP),
    data: {
      token,
      ...(!isYumviaApp() && { host }),
      device: BASE_PRODUCT_CONFIG.platform.toUpperCase(),
      device_model: device.model,
      customer_id,
    },
    isAuthRequired: false,
    excludeStoreId: true,
  }),
};
