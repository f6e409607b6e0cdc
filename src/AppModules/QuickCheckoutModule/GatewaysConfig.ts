import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { settings } from '#/platform/build/settings';

interface Gateway {
  readonly key: string;
  /** How the device's own wallet knows the merchant. */
  readonly merchantId: string;
  readonly sandbox_merchantId: string;
  readonly web_merchantId?: string;
  readonly web_sandbox_merchantId?: string;
  /** The gateway's publishable keys. */
  readonly gatewayMerchantId: string;
  readonly gatewaySandboxMerchantId: string;
}

/** Moves every gateway to its test accounts. */
const isSandBox: boolean = false;

export const gatewaysConfig = settings.paymentGateways;

const gatewayOf = (name: string): Gateway | undefined =>
  new Map<string, Gateway>(Object.entries(gatewaysConfig)).get(name.toLowerCase());

export function getGatewayMerchantId(name: string): string | undefined {
  const gateway = gatewayOf(name);
  return isSandBox ? gateway?.gatewaySandboxMerchantId : gateway?.gatewayMerchantId;
}

export function getMerchantIdentifier(name: string, given?: string): string | undefined {
  if (isValidString(given)) return given;
  const gateway = gatewayOf(name);
  if (isWeb()) return isSandBox ? gateway?.web_sandbox_merchantId : gateway?.web_merchantId;
  return isSandBox ? gateway?.sandbox_merchantId : gateway?.merchantId;
}
