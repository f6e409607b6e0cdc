import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isNonEmptyString, isValidString, safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { settings } from '#/platform/build/settings';

export interface Gateway {
  readonly key: string;
  /** How Google Pay knows it. */
  readonly gateway?: string;
  /** How the device's own wallet knows the merchant. */
  readonly merchantId: string;
  readonly sandbox_merchantId: string;
  readonly web_merchantId?: string;
  readonly web_sandbox_merchantId?: string;
  /** The gateway's publishable keys. */
  readonly gatewayMerchantId: string;
  readonly gatewaySandboxMerchantId: string;
  /** Of the service that collects device data against fraud. */
  readonly kountMerchantId?: string;
}

const { common, ...gateways } = settings.paymentGateways;

export const commonConfig = { ...common, type: 'PAYMENT_GATEWAY' } as const;
export const gatewaysConfig = gateways;

const { isSandBox } = common;
const byName = new Map<string, Gateway>(Object.entries(gateways));

/** The service may send anything as a gateway's name. */
const nameOf = (name: unknown) => safeStringValue(name).toLowerCase();

export const isCheckout = (name: unknown): boolean => nameOf(name) === gateways.checkout.key;
export const isAdyen = (name: unknown): boolean => nameOf(name) === gateways.adyen.key;
export const isStripe = (name: unknown): boolean => nameOf(name) === gateways.stripe.key;

/** In the UK another firm of the maker's group takes the payments of this gateway. */
export const isAdyenForUK = (name: Text, countryId: LooseNumber | Missing): boolean =>
  isUKApp(countryId) && isAdyen(name);

/** The name under which the gateway's settings stand. */
export const appendQuidoraIfAdyenForUK = (name: Text, countryId: LooseNumber | Missing): string =>
  isAdyenForUK(name, countryId) ? `${nameOf(name)}_quidora` : nameOf(name);

export function getGatewayConfig(name: Text) {
  const gateway = isNonEmptyString(name) ? byName.get(nameOf(name)) : undefined;
  return gateway ? { ...commonConfig, ...gateway } : null;
}

export function getGatewayMerchantId(name: Text): string | undefined {
  const gateway = getGatewayConfig(name);
  return isSandBox ? gateway?.gatewaySandboxMerchantId : gateway?.gatewayMerchantId;
}

export function getMerchantIdentifier(name: Text, given?: Text): string | undefined {
  if (isValidString(given)) return given;
  const gateway = getGatewayConfig(name);
  if (isWeb()) return isSandBox ? gateway?.web_sandbox_merchantId : gateway?.web_merchantId;
  return isSandBox ? gateway?.sandbox_merchantId : gateway?.merchantId;
}

export const getGpayEnvironment = () => (isSandBox ? 'TEST' : 'PRODUCTION');
