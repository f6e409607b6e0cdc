import type { PlatformPay as Sdk } from '@stripe/stripe-react-native';
import { isLocalRun } from '../../build/buildKeys';
import { byStandIn } from './byStandIn';
import type { PaymentSdk } from './types';

type CartItem = Sdk.ImmediateCartSummaryItem;

/** The SDK itself, which wakes up only when somebody pays by it. */
const bySdk: PaymentSdk = {
  async confirmPlatformPayPayment({ clientSecret, request, account }) {
    const { confirmPlatformPayPayment, initStripe, PlatformPay } = await import(
      '@stripe/stripe-react-native'
    );
    const { publishableKey = '', merchantIdentifier } = account;
    // Must come before the confirmation, and runs for each payment because the account is handed
    // in with it.
    await initStripe({ publishableKey, merchantIdentifier });
    const { applePay, googlePay } = request;
    const { Immediate } = PlatformPay.PaymentType;
    // Swaps the request's plain "Immediate" for the SDK's own value, known only after the import.
    // Without applePay this stays undefined.
    const cartItems = applePay?.cartItems.map(
      (item): CartItem => ({ ...item, paymentType: Immediate }),
    );
    return confirmPlatformPayPayment(clientSecret, {
      googlePay,
      applePay: applePay && { ...applePay, cartItems: cartItems ?? [] },
    });
  },
};

export const paymentSdk = isLocalRun ? byStandIn : bySdk;
