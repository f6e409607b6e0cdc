/*
 * Passes each wallet call to the app's native module for that wallet and parses its JSON answer; a
 * missing module means not ready, or a null result.
 */
import { NativeModules } from 'react-native';
import type { SheetResult, WalletSheets } from './types';

/** The app's own native modules, which a build may lack. */
interface Modules {
  readonly RnGpay?: {
    setEnvironment(environment: string): Promise<void> | void;
    isReadyToPay(networks: readonly string[], authMethods: readonly string[]): Promise<boolean>;
    /** Answers the result as JSON. */
    requestPayment(request: object): Promise<string>;
  };
  readonly ApplePay?: { requestPayment(request: object): Promise<string> };
}

const { RnGpay, ApplePay }: Modules = NativeModules;

export const byPhone: WalletSheets = {
  async isReady({ wallet, environment, networks, authMethods }) {
    if (wallet === 'applepay') return ApplePay !== undefined;
    if (!RnGpay) return false;
    // Set first, as the readiness question carries no environment of its own.
    await RnGpay.setEnvironment(environment);
    return RnGpay.isReadyToPay(networks, authMethods);
  },
  async open({ wallet, details }) {
    // A missing module ends the chain with undefined, which, like an empty answer, becomes null
    // below.
    const answer = await (wallet === 'applepay' ? ApplePay : RnGpay)?.requestPayment(details);
    return answer ? (JSON.parse(answer) as SheetResult) : null;
  },
  makeApplePaySheet: () => undefined,
};
