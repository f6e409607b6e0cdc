import { INSTANT_PAY } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { PaidOrder } from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import type { GatewayAnswer } from '#/AppModules/QuickCheckoutModule/Utils/paymentAnswers';
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getStripePaymentUrl } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest } from '#/K3VBaseModule/Network/NetworkModels';
import type { LooseNumber, Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { isEmptyObject } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import type { PayByLinkAnswer, PayByLinkTarget, PaymentAnswer } from './BasketPaymentModels';

const { GET, POST, PUT } = NETWORK_METHOD;

interface Payment {
  readonly order: PaidOrder;
}

interface Consent {
  readonly legalAgeConsent?: boolean;
}

interface Validation {
  /** The order is checked again, since its type or address has changed. */
  readonly cartValidation?: boolean;
}

interface Wallet {
  readonly walletOption?: boolean;
}

/** Where the bank's page leads back to, and what it wants to know of the device. */
interface CardPage {
  readonly redirectUrl?: string;
  readonly deviceScreenResolution?: string;
  readonly deviceAcceptLanguage?: string;
}

/** A payment by the device's own wallet sheet. */
interface SheetPayment extends Payment, Consent, Wallet {
  readonly type: 'googlepay' | 'applepay';
  readonly token_data: unknown;
  readonly paymentGateway?: string | null;
  readonly billingAddress?: ServerRecord | null;
  readonly riskData?: ServerRecord | null;
  readonly gatewayAmount?: LooseNumber;
  readonly userParams?: ServerRecord;
  readonly isInstantCheckout?: boolean;
  readonly is_dine_in?: boolean;
}

const ofCart = ({ order }: Payment) => ({ cartId: order.id, ...APP });
/** A site places its baskets in its own name. */
const hostOf = ({ order }: Payment) =>
  isWeb() && order.origin === 'basket' ? getWebHost() : order.host;
const ofSite = (payment: Payment) => ({ ...ofCart(payment), host: hostOf(payment) });
/** The takeaway on screen may be another one by now. */
const storeOf = ({ order }: Payment) => ({ headers: { store: order.storeId } });
const consentOf = ({ legalAgeConsent }: Consent) => ({
  consent_required: legalAgeConsent ? 'YES' : 'NO',
});
const validationOf = ({ cartValidation }: Validation) => ({
  is_change_order_validation_required: cartValidation,
});
const walletOf = ({ walletOption }: Wallet) => ({ wallet_x: walletOption || undefined });
const returnTo = ({ redirectUrl }: CardPage) => ({ redirectUrl, backUrl: redirectUrl });
const cardConfigOf = (payment: Payment & CardPage) => ({
  headers: {
    ...storeOf(payment).headers,
    deviceScreenResolution: payment.deviceScreenResolution,
    deviceAcceptLanguage: payment.deviceAcceptLanguage,
  },
});

const gatewayOf = ({ paymentGateway }: SheetPayment) => paymentGateway?.toLowerCase();

/** Only one gateway weighs the risk by itself. */
function riskOf(payment: SheetPayment) {
  if (gatewayOf(payment) !== 'checkout') return {};
  const { billingAddress, riskData } = payment;
  return {
    billingAddress: isEmptyObject(billingAddress) ? undefined : JSON.stringify(billingAddress),
    risk: isEmptyObject(riskData) ? undefined : JSON.stringify(riskData),
  };
}

export const paymentRequests = {
  makeConfirmOrderCall: (
    confirmation: Payment & Consent & Validation & { readonly payment: string },
  ): ApiRequest<PaymentAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/cart/{cartId}/confirm', ofSite(confirmation)),
    data: {
      payment: confirmation.payment,
      ...consentOf(confirmation),
      ...validationOf(confirmation),
    },
    config: storeOf(confirmation),
    isAuthRequired: false,
    isPersonal: true,
  }),

  makeDineInConfirmOrderCall: (
    confirmation: Payment & { readonly payment: string },
  ): ApiRequest<PaymentAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/dine/{cartId}/confirm', ofSite(confirmation)),
    data: { payment: confirmation.payment, is_dine_in: true },
    config: storeOf(confirmation),
    isAuthRequired: false,
    isPersonal: true,
  }),

  makeGuestConfirmOrderCall: ({
    order,
    payment,
    is_guest_checkout,
    recaptchaToken,
  }: Payment & {
    readonly payment: string;
    readonly is_guest_checkout: boolean;
    readonly recaptchaToken?: string | null;
  }): ApiRequest<PaymentAnswer> => ({
    method: PUT,
    url: apiUrl('/consumer/cart/{cartId}/{version}/guest/confirm', {
      ...ofCart({ order }),
      version: recaptchaToken ? 'v2' : 'v1',
      host: order.host ?? hostOf({ order }),
    }),
    data: { payment, is_guest_checkout, 'g-recaptcha-response': recaptchaToken },
    config: storeOf({ order }),
    isAuthRequired: false,
  }),

  /** The answer's `url` is the page on which a new card is entered. */
  makePaymentLinkCall: (
    payment: Payment &
      Consent &
      Validation &
      Wallet & { readonly redirectUrl?: string; readonly is_dine_in?: boolean },
  ): ApiRequest<PaymentAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/v1/cart/{cartId}/payment', ofSite(payment)),
    data: {
      payment: 'CARD',
      redirectUrl: payment.redirectUrl,
      ...consentOf(payment),
      ...walletOf(payment),
      ...validationOf(payment),
      is_dine_in: payment.is_dine_in || undefined,
    },
    config: {
      headers: {
        ...storeOf(payment).headers,
        'Content-Type': 'application/x-www-form-urlencoded',
      },
    },
    isAuthRequired: false,
    isPersonal: true,
  }),

  makePBLNewCardCall: (payment: Payment & Wallet): ApiRequest<PaymentAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/cart/pay_by_link/{cartId}/payment', ofSite(payment)),
    data: { payment: 'CARD', ...walletOf(payment) },
    config: storeOf(payment),
    isAuthRequired: false,
  }),

  makeCardPayment: (
    payment: Payment &
      CardPage &
      Consent &
      Validation &
      Wallet & {
        readonly customer_payment_id: LooseNumber | Missing;
        readonly cvv?: string | null;
      },
  ): ApiRequest<PaymentAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/optomany/order/{cartId}/payment', {
      ...ofCart(payment),
      cvv_challenge: true,
    }),
    data: {
      customer_payment_id: payment.customer_payment_id,
      cvv: payment.cvv,
      source: payment.order.source,
      ...consentOf(payment),
      ...returnTo(payment),
      ...walletOf(payment),
      ...validationOf(payment),
    },
    config: cardConfigOf(payment),
    isAuthRequired: true,
  }),

  makeWalletFullPayment: (
    payment: Payment & Consent & Validation & { readonly totalAmount: LooseNumber },
  ): ApiRequest<PaymentAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/wallet/order/{cartId}/payment', ofCart(payment)),
    data: {
      wallet_amount: payment.totalAmount,
      card_amount: '0.00',
      source: payment.order.source,
      ...consentOf(payment),
      ...validationOf(payment),
    },
    config: storeOf(payment),
    isAuthRequired: true,
  }),

  /** The wallet pays what it holds and a saved card the rest. */
  makeWalletPartialPayment: (
    payment: Payment &
      CardPage &
      Consent & {
        readonly wallet_amount: LooseNumber;
        readonly card_amount: LooseNumber;
        readonly customer_payment_id: LooseNumber | Missing;
        readonly cvv?: string | null;
      },
  ): ApiRequest<PaymentAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/wallet/order/{cartId}/payment', {
      ...ofCart(payment),
      cvv_challenge: true,
    }),
    data: {
      wallet_amount: payment.wallet_amount,
      customer_payment_id: payment.customer_payment_id,
      card_amount: payment.card_amount,
      cvv: payment.cvv,
      source: payment.order.source,
      ...consentOf(payment),
      ...returnTo(payment),
    },
    config: cardConfigOf(payment),
    isAuthRequired: true,
  }),

  /** By the wallet sheet of a signed-in user's device. */
  makeCheckoutGatewayPayment: (
    payment: SheetPayment,
  ): ApiRequest<PaymentAnswer & GatewayAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/checkout/order/{cartId}/payment', ofCart(payment)),
    data: {
      type: payment.type,
      token_data: payment.token_data,
      source: payment.order.source,
      ...consentOf(payment),
      ...walletOf(payment),
      gatewayAmount: payment.gatewayAmount,
      provider: gatewayOf(payment),
      ...riskOf(payment),
    },
    config: { ...storeOf(payment), hasOwnOutcomes: true },
    isAuthRequired: true,
  }),

  /** By the wallet sheet of anybody else's. */
  makePBLCheckoutGatewayPayment: (
    payment: SheetPayment,
  ): ApiRequest<PaymentAnswer & GatewayAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/checkout/order/{cartId}/upi/payment', ofCart(payment)),
    data: {
      type: payment.type,
      token_data: payment.token_data,
      source: payment.order.source,
      provider: gatewayOf(payment),
      ...payment.userParams,
      is_instant_checkout: payment.isInstantCheckout || undefined,
      is_dine_in: payment.is_dine_in || undefined,
      ...riskOf(payment),
    },
    config: { ...storeOf(payment), hasOwnOutcomes: true },
    isAuthRequired: false,
    isAccessTokenRequired: false,
  }),

  makeStripePaymentIntetntCall: ({
    order,
    environment,
  }: Payment & { readonly environment?: EnvConfigData }): ApiRequest<{
    readonly client_secret?: string;
    readonly message?: string;
  }> => ({
    method: POST,
    url: getStripePaymentUrl(environment),
    data: { orderId: order.id },
    config: storeOf({ order }),
    isAuthRequired: true,
  }),

  getPBLOrderDetailsCall: ({
    short_code,
    order_id,
  }: PayByLinkTarget): ApiRequest<PayByLinkAnswer> => ({
    method: POST,
    url: apiUrl('/order/detail', APP),
    data: { short_code, order_id },
    config: { headers: { includes: INSTANT_PAY }, hasOwnOutcomes: true },
    isAuthRequired: false,
    isAccessTokenRequired: false,
    excludeStoreId: true,
  }),

  /** Tells the link's own page that its order is being paid elsewhere. */
  makePayByLinkNewURL: ({ url }: { readonly url: string }): ApiRequest => ({ method: GET, url }),
};
