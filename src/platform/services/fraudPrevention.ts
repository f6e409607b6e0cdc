import { buildKeys } from '../build/buildKeys';
import { record, UNAVAILABLE } from './recorder';

const start = async (service: string, isProduction: boolean) =>
  buildKeys.PLATFORM_WORD === 'android' ? record(service, 'initialize', isProduction) : UNAVAILABLE;

/** Services that collect data on an Android device against card fraud; their SDKs are attached here. */
export const fraudPrevention = {
  startPaymentRisk: (isProduction: boolean) => start('payment risk', isProduction),
  startDeviceData: (isProduction: boolean) => start('device data', isProduction),
};
