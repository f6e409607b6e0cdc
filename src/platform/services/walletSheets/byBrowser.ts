/*
 * Offers Google Pay through Google's own script and leaves Apple Pay's sheet to
 * `makeApplePaySheet`. For Google's wallet, `isReady` and `open` both go through `clientFor`,
 * which waits for the script and makes a client for the wanted environment. `open` widens the
 * app's request so that the payer's address comes back, then flattens the answer into a
 * `SheetResult`. It turns failures into results, while `isReady` lets them reject.
 */
import { settings } from '../../build/settings';
import { loadScript } from '../../page/loadScript';
import { makeApplePaySheet } from './browserApplePay';
import { CANCELLED, failed, type SheetResult, type WalletSheets } from './types';

// What is used here of Google's script.

interface Method {
  readonly type?: string;
  readonly parameters?: object;
  readonly tokenizationSpecification?: object;
}

/** As the app makes it; `additionalInfo` stays here. */
interface GoogleRequest {
  readonly apiVersion: number;
  readonly apiVersionMinor: number;
  readonly allowedPaymentMethods: readonly Method[];
  readonly merchantInfo: object;
  readonly transactionInfo: object;
  readonly additionalInfo?: { readonly email?: boolean };
}

interface Address {
  readonly name?: string;
  readonly phoneNumber?: string;
}

interface PaymentData {
  readonly email?: string;
  readonly paymentMethodData?: {
    readonly info?: { readonly billingAddress?: Address & Readonly<Record<string, unknown>> };
    readonly tokenizationData?: { readonly token?: string };
  };
}

interface Client {
  isReadyToPay(request: object): Promise<{ readonly result?: boolean }>;
  loadPaymentData(request: object): Promise<PaymentData>;
}

interface GoogleScript {
  readonly payments: {
    readonly api: {
      readonly PaymentsClient: new (options: { readonly environment: string }) => Client;
    };
  };
}

async function clientFor(environment: string) {
  await loadScript(settings.links.googlePayScript);
  const { google } = globalThis as { google?: GoogleScript };
  // A script can load and still leave no global; without this the next line would throw a less
  // telling TypeError.
  if (!google) throw new Error('The script of Google Pay has brought nothing');
  return new google.payments.api.PaymentsClient({ environment });
}

function resultOf({ email, paymentMethodData }: PaymentData): SheetResult {
  const billingAddress = paymentMethodData?.info?.billingAddress;
  // Without a name the list is empty and both parts become null; a single word leaves just
  // `lastName` null.
  const [firstName = null, lastName = null] = billingAddress?.name?.trim().split(/\s+/) ?? [];
  return {
    token: paymentMethodData?.tokenizationData?.token ?? null,
    email: email ?? null,
    firstName,
    lastName,
    phoneNumber: billingAddress?.phoneNumber ?? null,
    billingAddress,
  };
}

/**
 * A cancel arrives as a rejection, told from other failures by its `statusCode`. The checks before
 * it are needed because a rejection can carry any value, and `in` throws on a primitive.
 */
const wasCancelled = (failure: unknown) =>
  typeof failure === 'object' &&
  failure !== null &&
  'statusCode' in failure &&
  failure.statusCode === 'CANCELED';

function withAddress(method: Method): Method {
  const billingAddressParameters = { format: 'FULL', phoneNumberRequired: true };
  // The method's own parameters come first, so the address is asked for whatever they say. The
  // result is a copy; the given method stays as it was.
  const parameters = {
    ...method.parameters,
    billingAddressRequired: true,
    billingAddressParameters,
  };
  return { ...method, parameters };
}

/** The browser's own wallets; Google's script comes when it is first needed. */
export const byBrowser: WalletSheets = {
  async isReady({ wallet, environment, networks, authMethods }) {
    // Needs no script. Whether a sheet can be made shows later, when `makeApplePaySheet` answers
    // undefined if not.
    if (wallet === 'applepay') return true;
    const client = await clientFor(environment);
    const parameters = { allowedAuthMethods: authMethods, allowedCardNetworks: networks };
    const allowedPaymentMethods = [{ type: 'CARD', parameters }];
    const terms = { apiVersion: 2, apiVersionMinor: 0, allowedPaymentMethods };
    return (await client.isReadyToPay(terms)).result ?? false;
  },
  async open({ environment, details }) {
    try {
      const client = await clientFor(environment);
      const { additionalInfo, ...request } = details as GoogleRequest;
      const allowedPaymentMethods = request.allowedPaymentMethods.map(withAddress);
      // False and missing both become undefined, so the flag is either true or unset.
      const emailRequired = additionalInfo?.email || undefined;
      // The `await` must stay inside the `try`, or a rejection would pass by the `catch`.
      return resultOf(
        await client.loadPaymentData({ ...request, allowedPaymentMethods, emailRequired }),
      );
    } catch (failure) {
      return wasCancelled(failure) ? CANCELLED : failed('Payment failed due to an error.', failure);
    }
  },
  makeApplePaySheet,
};
