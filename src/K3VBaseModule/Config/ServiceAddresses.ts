/*
 * Joins the hosts from the build settings with fixed paths into one table of test and live
 * addresses. The joining happens once, when the module loads, so later changes to the settings
 * don't show.
 */
import { settings } from '#/platform/build/settings';

/**
 * Must be set before the table below, which reads it at once.
 */
const hosts = settings.serviceHosts;

interface Pair {
  readonly QA: string;
  readonly PROD: string;
}

/**
 * Plain joining: the path brings its own leading slash, so a host that ends in one would double
 * it.
 */
const under = (host: Pair, path: string): Pair => ({
  QA: host.QA + path,
  PROD: host.PROD + path,
});

/**
 * The live address comes from the PROD host but is stored under LIVE, so reading PROD from these
 * entries gives undefined.
 */
const webPayment = (path: string) => ({
  QA: hosts.microServices.QA + path,
  LIVE: hosts.microServices.PROD + path,
});

/** Each side service's test and live address; `EnvironmentGetters` chooses. */
export const SERVICE_ADDRESSES = {
  vantorConfig: hosts.vantor,
  loyaltyPointsVantorURL: under(hosts.vantor, '/loyalty/v1/loyalty_schemes'),
  loyaltyPointsNewVantorURL: under(hosts.vantor, '/yumvia/loyalty/v1'),
  vantorMCSConfig: hosts.microServices,
  recommendationUrl: {
    QA: hosts.recommendations.QA,
    PROD: `${hosts.recommendations.PROD}/v2`,
  },
  stripePaymentUrl: under(hosts.vantor, '/payment-provider/paylorn-payment'),
  giftCardConfig: under(hosts.giftCards, '/giftcard'),
  partnerLogin: hosts.partnerLogin,
  giftCardPurchase: hosts.giftCardShop,
  // The caller adds the host at the end.
  socialFBLoginUrl: under(hosts.social, '/social/facebook/3.0/fb_login.php?host='),
  socialGoogleLoginUrl: under(
    hosts.social,
    '/social/assets/plugins/google-api/1.0/login.php?version=4&host=',
  ),
  socialMicrosoftLoginUrl: under(hosts.vantor, '/guest/consumer/microsoft?host='),
  socialAppleLoginURL: under(hosts.social, '/social/apple?host='),
  yvErrorLogURL: { QA: `${hosts.errorLog.QA}/yv`, PROD: hosts.errorLog.PROD },
  googleJWTBaseUrl: webPayment('/payments/consumer/v1/generate-google-pay-jwt'),
  appleSessionBaseUrl: webPayment('/payments/apple-pay/v1/generate-apple-session'),
} as const;
