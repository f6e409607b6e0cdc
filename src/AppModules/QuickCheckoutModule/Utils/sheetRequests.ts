/*
 * Builds the request objects for the wallet sheets and the payment SDK; nothing is sent from here.
 * Google Pay and Apple Pay each have one shape for a site and one for an app. Both Google shapes
 * take their gateway from tokenTarget, and the app's Apple shape takes its merchant from
 * getApplePayMerchantIdForApp. Gateway settings are looked up by the key from
 * appendQuidoraIfAdyenForUK, which depends on the country too, and not by the bare gateway name.
 * The Stripe builders stand apart and get their country and currency ready-made.
 */
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';
import type { PlatformPayRequest } from '#/platform/services/paymentSdk/types';
import {
  appendQuidoraIfAdyenForUK,
  commonConfig,
  getGatewayConfig,
  getGatewayMerchantId,
  getMerchantIdentifier,
} from '../GatewaysConfig';
import type { MissingProfileData } from './missingProfileData';

/**
 * PAN_ONLY admits cards kept with the Google account, CRYPTOGRAM_3DS those held as tokens on a
 * device; without one of them, such cards could not be offered.
 */
export const allowedAuthMethods = ['PAN_ONLY', 'CRYPTOGRAM_3DS'] as const;

interface Order {
  readonly totalAmount: string;
  readonly s3ConfigResponse: CountryRecord | Missing;
  readonly supportedCards: readonly string[];
  readonly paymentGateway: Text;
}

interface GoogleOrder extends Order {
  readonly profileRequestData: MissingProfileData;
}

/** The gateway for which the wallet seals its token. */
function tokenTarget({ paymentGateway, s3ConfigResponse }: Order) {
  // One key serves both lookups, so that the gateway and its merchant id belong together. A
  // gateway without settings leaves type and name undefined instead of throwing.
  const key = appendQuidoraIfAdyenForUK(paymentGateway, s3ConfigResponse?.country?.id);
  const gateway = getGatewayConfig(key);
  return {
    type: gateway?.type,
    gateway: gateway?.gateway,
    gatewayMerchantId: getGatewayMerchantId(key),
  };
}

/**
 * The app's form carries the payer's data as JSON text, while the site's form below passes the
 * object itself.
 */
export const generateGooglePayRequest = (order: GoogleOrder) => ({
  cardPaymentMethod: {
    tokenizationSpecification: tokenTarget(order),
    allowedCardNetworks: order.supportedCards,
    allowedCardAuthMethods: allowedAuthMethods,
  },
  transaction: {
    totalPrice: order.totalAmount,
    totalPriceStatus: 'FINAL',
    currencyCode: order.s3ConfigResponse?.currency?.iso,
  },
  merchantName: AppConfig.APP_NAME,
  additionalInfo: JSON.stringify(order.profileRequestData),
});

export function generateWebGooglePayRequest(
  order: GoogleOrder & { readonly webAppName?: string; readonly googlePayToken: string | null },
) {
  // Google's web form wants the type beside the parameters and not among them. Whatever else
  // tokenTarget returns goes out as a parameter, so a field added there reaches Google as well.
  const { type, ...parameters } = tokenTarget(order);
  return {
    apiVersion: 2,
    apiVersionMinor: 0,
    allowedPaymentMethods: [
      {
        type: 'CARD',
        parameters: { allowedAuthMethods, allowedCardNetworks: order.supportedCards },
        tokenizationSpecification: { type, parameters },
      },
    ],
    merchantInfo: {
      merchantId: commonConfig.gpayWebMerchantId,
      merchantName: order.webAppName,
      merchantOrigin: getWebHost(),
      authJwt: order.googlePayToken ?? undefined,
    },
    transactionInfo: {
      totalPriceStatus: 'FINAL',
      totalPriceLabel: 'Total',
      totalPrice: order.totalAmount,
      currencyCode: order.s3ConfigResponse?.currency?.iso,
    },
    additionalInfo: order.profileRequestData,
  };
}

interface PhoneMerchant {
  readonly paymentGateway: Text;
  /** The deployment's own, which wins over all others. */
  readonly applePayMerchantId: Text;
  readonly countryId: LooseNumber | Missing;
}

/**
 * Tries the sources in order of precedence: the deployment's id, then for the isYumviaApp flavour
 * the one listed for the gateway, and last a name composed from the bundle id.
 */
export function getApplePayMerchantIdForApp({
  paymentGateway,
  applePayMerchantId,
  countryId,
}: PhoneMerchant): string | undefined {
  if (isValidString(applePayMerchantId)) return applePayMerchantId;
  const key = appendQuidoraIfAdyenForUK(paymentGateway, countryId);
  if (isYumviaApp()) return getMerchantIdentifier(key);
  // In the sandbox all gateways share one suffix, so a bundle id of a.b gives
  // "merchant.a.b.sandbox"; elsewhere the gateway's own key ends the name.
  const suffix = commonConfig.isSandBox ? 'sandbox' : getGatewayConfig(key)?.key;
  return `merchant.${device.bundleId}.${suffix}`;
}

export function generateApplePayRequestData({
  additionalInfo = {},
  appName,
  applePayMerchantId,
  ...order
}: Order & {
  readonly additionalInfo?: MissingProfileData;
  /** Whom the payer pays, as a site says it. */
  readonly appName?: string;
  /**
   * Used by the app's request only; the site's carries no merchant identifier.
   */
  readonly applePayMerchantId?: Text;
}) {
  const { totalAmount: amount, s3ConfigResponse, supportedCards, paymentGateway } = order;
  // Without a country's settings the codes stay undefined instead of throwing.
  const { country, currency } = s3ConfigResponse ?? {};
  const terms = {
    supportedNetworks: supportedCards,
    countryCode: country?.iso,
    currencyCode: currency?.iso,
  };
  // A site sends just the names of the wanted fields, so the keys of additionalInfo must be
  // contact fields that Apple Pay knows; their values are dropped. The app sends the whole object.
  if (isWeb())
    return {
      ...terms,
      total: { label: appName, amount },
      merchantCapabilities: ['supports3DS'],
      // A browser hands over no others.
      requiredShippingContactFields: Object.keys(additionalInfo),
    };
  return {
    ...terms,
    paymentSummaryItems: [{ label: AppConfig.APP_NAME, amount }],
    additionalInfo,
    merchantIdentifier: getApplePayMerchantIdForApp({
      paymentGateway,
      applePayMerchantId,
      countryId: country?.id,
    }),
  };
}

// Of the payment SDK

export const generateStripeApplePayRequest = (
  amount: string,
  merchantCountryCode: string,
  currencyCode: string,
): PlatformPayRequest => ({
  applePay: {
    cartItems: [{ label: LOCALIZATION_STRINGS.TOTAL, amount, paymentType: 'Immediate' }],
    merchantCountryCode,
    currencyCode,
  },
});

/** The amount is that of the payment behind the secret. */
export const generateStripeGooglePayRequest = (
  merchantCountryCode: string,
  currencyCode: string,
): PlatformPayRequest => ({
  googlePay: {
    testEnv: commonConfig.isSandBox,
    merchantName: AppConfig.APP_NAME,
    merchantCountryCode,
    currencyCode,
  },
});
