import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import { isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { sendHttp } from '#/platform/network/http';
import { reportUnexpected } from './reportUnexpected';

/** The device's address as the internet sees it; nothing when it can't be learned. */
export async function getDeviceIpAddress(): Promise<string | undefined> {
  try {
    const { data } = await sendHttp({ method: 'GET', url: AppConfig.IP_ADDRESS_URL });
    return isValidObject(data) && 'ip' in data && typeof data.ip === 'string' ? data.ip : undefined;
  } catch (failure) {
    reportUnexpected(failure);
    return undefined;
  }
}
