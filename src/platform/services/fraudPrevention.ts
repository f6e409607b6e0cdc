import { buildKeys } from '../build/buildKeys';
import { record } from './recorder';

const isAndroid = buildKeys.PLATFORM_WORD === 'android';

/** Services that collect data on the device against card fraud; only Android's shell has them. */
export const fraudPrevention = {
  async startPaymentRisk(isProduction: boolean): Promise<void> {
    if (isAndroid) record('payment risk', 'initialize', isProduction);
  },
  async startDeviceData(isProduction: boolean): Promise<void> {
    if (isAndroid) record('device data', 'initialize', isProduction);
  },
};
