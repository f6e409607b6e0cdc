import type { SheetTexts } from '../walletSheets/types';

/** Who is paid through the SDK. */
export interface PaymentAccount {
  readonly publishableKey?: string;
  /** Names the merchant to the device's own wallet. */
  readonly merchantIdentifier?: string;
}

interface Merchant {
  readonly merchantCountryCode: string;
  readonly currencyCode: string;
}

/** For the wallet of the device: only one of the two. */
export interface PlatformPayRequest {
  readonly applePay?: Merchant & {
    readonly cartItems: readonly {
      readonly label: string;
      readonly amount: string;
      readonly paymentType: 'Immediate';
    }[];
  };
  readonly googlePay?: Merchant & { readonly testEnv: boolean; readonly merchantName?: string };
}

export interface Confirmation {
  /** "Succeeded" when it is paid. */
  readonly paymentIntent?: { readonly status: string };
  readonly error?: {
    /** "Canceled" by the payer. */
    readonly code?: string;
    readonly message?: string;
    /** "api_connection_error" when nobody knows whether it was paid. */
    readonly type?: string;
  };
}

export interface PaymentSdk {
  /** Opens the device's wallet and charges what the payment behind the secret names. */
  confirmPlatformPayPayment(payment: {
    readonly clientSecret: string;
    readonly request: PlatformPayRequest;
    readonly account: PaymentAccount;
    /** What a local run's sheet shows. */
    readonly sheet: SheetTexts;
  }): Promise<Confirmation>;
}
