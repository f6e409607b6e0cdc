import type { EnvConfigRecord } from '../AppState/EnvConfigReducer';
import { getWebHost, isLowerEnvironment, isWeb } from '../Utils/Platform';
import { AppConfig } from './AppConfig';
import type { EnvConfigData } from './EnvConfigurator';
import { BASE_ENV_TYPE, ENV_TYPE, LOWER_PREPROD_DOMAINS, URL } from './Environments';

/** The record itself, also where it is held as JSON text; nothing for broken text. */
export function readEnvConfig(data: EnvConfigData): EnvConfigRecord | null {
  if (typeof data !== 'string') return data ?? null;
  try {
    return JSON.parse(data);
  } catch {
    return null;
  }
}

export const getEnvType = (data?: EnvConfigData): string =>
  readEnvConfig(data)?.config_env_type ?? BASE_ENV_TYPE;

/** Which field of a country's row holds its host in this environment. */
export function getEnvHost(data?: EnvConfigData): 'host' | 'preprod_host' {
  const address = readEnvConfig(data)?.config_base_url ?? URL.LIVE;
  return address === URL.PRE_PROD_ONLINE ? 'preprod_host' : 'host';
}

/** The gift-card shop that belongs to the page's host; null for the live one. */
export function getEnvPath(preProdCounts = false): 'QA' | 'PREPROD' | null {
  const host = getWebHost();
  // The whole host: one on a test domain may have a hyphen of its own.
  if (isLowerEnvironment(host)) return 'QA';
  const [label = ''] = host.split('-');
  return preProdCounts && LOWER_PREPROD_DOMAINS.includes(label) ? 'PREPROD' : null;
}

export const isNonProdEnvironment = (preProdCounts = false): boolean =>
  getEnvPath(preProdCounts) !== null;

export const isTestType = (data?: EnvConfigData) => getEnvType(data) === ENV_TYPE.QA;

/** On the web the page's host decides, on phones the configurator record. */
export const isNonProd = (data?: EnvConfigData, preProdCounts = false): boolean =>
  isWeb() ? isNonProdEnvironment(preProdCounts) : isTestType(data);

interface Pair {
  readonly QA: string;
  readonly PROD: string;
}

const byEnvironment = (service: Pair) => (data?: EnvConfigData) =>
  isNonProd(data) ? service.QA : service.PROD;

export const getVantorConfigURL = byEnvironment(AppConfig.vantorConfig);
export const getGroupOrderHost = byEnvironment(AppConfig.vantorMCSConfig);
export const getLoyaltyPointsVantorURL = byEnvironment(AppConfig.loyaltyPointsVantorURL);
export const getLoyaltyPointsNewVantorURL = byEnvironment(AppConfig.loyaltyPointsNewVantorURL);
export const getTARecommendationURL = byEnvironment(AppConfig.recommendationUrl);
export const getStripePaymentUrl = byEnvironment(AppConfig.stripePaymentUrl);
export const getGiftCardUrl = byEnvironment(AppConfig.giftCardConfig);
export const getPartnerLoginUrl = byEnvironment(AppConfig.partnerLogin);

// The sign-in pages follow the record on every platform.
const byType = (service: Pair) => (data?: EnvConfigData) =>
  isTestType(data) ? service.QA : service.PROD;

export const getSocialFBLoginURL = byType(AppConfig.socialFBLoginUrl);
export const getSocialLoginGoogleURL = byType(AppConfig.socialGoogleLoginUrl);
export const getMicrosoftLoginURL = byType(AppConfig.socialMicrosoftLoginUrl);
export const getSocialAppleLoginURL = byType(AppConfig.socialAppleLoginURL);

export function getGiftCardPurchaseUrl(data?: EnvConfigData): string {
  const member = isWeb() ? getEnvPath(true) : isTestType(data) ? 'QA' : null;
  return AppConfig.giftCardPurchase[member ?? 'PROD'];
}
