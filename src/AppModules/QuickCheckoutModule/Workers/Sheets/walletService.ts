/*
 * Asks a signing service to prove this site to Google Pay and Apple Pay. Both questions go through
 * ask, which picks the test or live address and sends the request. The Google token is fetched
 * ahead of the sheet and may be null, while Apple's proof is a function handed to the session,
 * which calls it with the address that it is given.
 */
import { call } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import type { RequestHeaders } from '#/K3VBaseModule/Network/NetworkModels';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { getAccessTokenWithTokenType } from '#/K3VBaseModule/Session/SessionSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { getWebHost, isLowerEnvironment, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { sendHttp } from '#/platform/network/http';
import { gatewayFromLookup } from '../../GatewaySelectors';
import {
  appendQuidoraIfAdyenForUK,
  commonConfig,
  getMerchantIdentifier,
} from '../../GatewaysConfig';
import { PAYMENT_TYPE } from '../../QuickCheckoutConstants';
import type { PaidOrder } from '../../QuickCheckoutModels';

/**
 * Caps each of the two questions; the Google one delays the opening of the sheet.
 */
const LONGEST_WAIT = 10_000;

/**
 * What differs between the two questions; the rest of the request is the same and added in ask.
 */
interface Question {
  readonly address: { readonly QA: string; readonly LIVE: string };
  readonly data: object;
  readonly headers: RequestHeaders;
}

/** The service that vouches for a site towards the wallets. */
async function ask({ address, data, headers }: Question): Promise<unknown> {
  // Chosen by the site's host at the moment of the call, so a site on a lower environment doesn't
  // reach the live service.
  const url = isLowerEnvironment(getWebHost()) ? address.QA : address.LIVE;
  // The caller's headers come last and replace a default of the same name.
  const sent = { passport: 1, 'Content-Type': 'application/json', ...headers };
  return (await sendHttp({ method: 'POST', url, data, headers: sent, timeout: LONGEST_WAIT })).data;
}

const getGooglePayToken = (authorization: string | null) =>
  ask({
    address: AppConfig.googleJWTBaseUrl,
    data: { merchantID: commonConfig.gpayWebMerchantId, domain: getWebHost() },
    headers: { Authorization: authorization },
  });

/** Proves a site to Google; its sheet may open without it. */
export function* getGpayJwtToken(paymentMode: string): Generator<unknown, string | null> {
  // Phones and other payment types leave here without a request.
  if (!isWeb() || paymentMode !== PAYMENT_TYPE.GOOGLE_PAY) return null;
  try {
    const authorization = yield* select(getAccessTokenWithTokenType);
    const token = valueAt(yield* call(getGooglePayToken, authorization), ['token']);
    // An answer without a string token counts as no token, though it isn't reported as a failure.
    return typeof token === 'string' ? token : null;
  } catch (failure) {
    reportUnexpected(failure);
    return null;
  }
}

/** Answers how a site is proved to Apple, for the address that its sheet names. */
export function merchantValidation(state: RootState, { storeId: store }: PaidOrder) {
  // State is read once, when the sheet is prepared. The function below keeps these values, and the
  // access token comes from the same state even if the store has changed since.
  const gateway = appendQuidoraIfAdyenForUK(gatewayFromLookup(state), selectCountryId(state));
  const own = state.appConfiguratorState.apple_pay_merchant_id_web;
  const host = getWebHost();
  return async (appleUrl: string) => {
    // No catch here, unlike for Google: a failed request rejects towards the session that asked.
    const answer = await ask({
      address: AppConfig.appleSessionBaseUrl,
      data: {
        appleUrl,
        merchantIdentifier: getMerchantIdentifier(gateway, own),
        domainName: host,
        displayName: AppConfig.APP_NAME,
        provider: own === commonConfig.customerMerchantIdWeb ? 'customer' : gateway,
        sandbox: commonConfig.isSandBox,
      },
      headers: {
        Authorization: getAccessTokenWithTokenType(state),
        store,
        franchise: host,
      },
    });
    // Hands on just the inner data; the rest of the answer is dropped.
    return valueAt(answer, ['data']);
  };
}
