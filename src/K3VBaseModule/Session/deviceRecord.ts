import { randomText } from '#/K3VBaseModule/AppState/querySessionId';
import { BASE_PRODUCT_CONFIG } from '#/K3VBaseModule/Network/NetworkConstants';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { device } from '#/platform/device/info';

const SESSION_AUTH_TYPE = { CLIENT: 'CLIENT', CONSUMER: 'CONSUMER' } as const;

/** That many letters and digits. */
export const makeid = randomText;

/** Who asks for an anonymous session; every registration has a new `uuid`. */
export function getJWTDeviceDetail(deviceId: string) {
  const named = isValidString(deviceId) ? deviceId : '';
  return {
    name: isValidString(device.model) ? device.model : named,
    platform_id: BASE_PRODUCT_CONFIG.platform_id,
    product_id: BASE_PRODUCT_CONFIG.product_id,
    auth_type: SESSION_AUTH_TYPE.CONSUMER,
    uuid: `${deviceId}${makeid(3)}`,
  };
}

export type DeviceRecord = ReturnType<typeof getJWTDeviceDetail>;
