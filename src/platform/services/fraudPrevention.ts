import { NativeModules } from 'react-native';
import { buildKeys } from '../build/buildKeys';
import { record, UNAVAILABLE } from './recorder';

/** The app's own native modules, which a build may lack. */
interface Modules {
  readonly CheckoutRiskSDK?: {
    initialize(merchantKey: string, isProduction: boolean): Promise<unknown>;
    getRiskDeviceSessionId(): Promise<string>;
  };
  readonly KountSDK?: {
    initializeKount(merchantId: string, isProduction: boolean): Promise<unknown>;
    collect(): Promise<string>;
  };
}

const { CheckoutRiskSDK, KountSDK }: Modules = NativeModules;

/** Nothing here may stop a payment. */
async function onAndroid<Answer>(work: () => Promise<Answer>): Promise<Answer | null> {
  if (buildKeys.PLATFORM_WORD !== 'android') return null;
  try {
    return await work();
  } catch (failure) {
    console.warn(failure);
    return null;
  }
}

/** A local run without the modules has sessions all the same, so that they can be seen on their way. */
const playedSession = (service: string) =>
  record(service, 'session') === UNAVAILABLE ? null : `${service} of a local run`;

/** Services that collect data on an Android device against card fraud. */
export const fraudPrevention = {
  initializeRiskSDK: (merchantKey = '', isProduction = true) =>
    onAndroid<unknown>(async () =>
      CheckoutRiskSDK
        ? CheckoutRiskSDK.initialize(merchantKey, isProduction)
        : record('payment risk', 'initialize', isProduction),
    ),
  initializeKountSDK: (merchantId = '', isProduction = true) =>
    onAndroid<unknown>(async () =>
      KountSDK
        ? KountSDK.initializeKount(merchantId, isProduction)
        : record('device data', 'initialize', isProduction),
    ),
  getRiskDeviceSessionId: () =>
    onAndroid(
      async () => CheckoutRiskSDK?.getRiskDeviceSessionId() ?? playedSession('payment risk'),
    ),
  getKountDeviceSessionId: () =>
    onAndroid(async () => KountSDK?.collect() ?? playedSession('device data')),
};
