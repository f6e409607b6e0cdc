/*
 * Opens and renews the sessions of the apps, and checks the `api_token` that an address may carry.
 * Both session endpoints check the `api-token` header first, then the body, and then let
 * `sessions` make the token data. `checkApiToken` works as a middleware apart from them: it either
 * passes the call on or throws.
 */
import type { Next } from 'hono';
import * as v from 'valibot';
import type { TokenResponse } from '#/K3VBaseModule/Session/SessionModels';
import { badRequest, CODE, type FieldErrors, json, Refusal } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { APP_TOKEN, OPEN_TOKEN } from '../data/keys.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, text } from '../input.ts';

const DeviceBody = v.object({ platform_id: text, product_id: text, auth_type: text, uuid: text });
const RefreshBody = v.object({ refresh_token: text });

function checkApp(call: Call) {
  if (call.req.header('api-token') !== APP_TOKEN) {
    throw new Refusal(401, CODE.UNKNOWN_CLIENT, 'The application is not known.');
  }
}

export const CUSTOMERS_TOKEN_PATH = '/consumer/password/change';
/** These name the customer's own token, and look at it themselves. */
const CUSTOMERS_TOKEN = [CUSTOMERS_TOKEN_PATH, '/orderHelp'];

/** An address needs no `api_token`, but one that it has must be right. */
export function checkApiToken(call: Call, next: Next) {
  const token = call.req.query('api_token');
  // Compares the end of the path, so whatever prefix the service is mounted under doesn't matter.
  // These endpoints get the call with its token unchecked and must refuse a wrong one themselves.
  const isCustomers = CUSTOMERS_TOKEN.some((path) => call.req.path.endsWith(path));
  if (token === undefined || isCustomers || [OPEN_TOKEN, APP_TOKEN].includes(token)) return next();
  throw badRequest('The selected api token is invalid.');
}

/** Here a wrong field refuses the session, which signs the app out. */
const missing = (errors: FieldErrors) =>
  new Refusal(401, CODE.PARAMETER_MISSING, `Missing: ${Object.keys(errors).join(', ')}.`);

export function addSessionEndpoints(api: Api, { sessions }: BackEnd) {
  api.post('/oauth/client', async (call) => {
    // Comes before the body is read, so an unknown app learns nothing of which fields are missing.
    checkApp(call);
    await bodyOf(call, DeviceBody, missing);
    return json<TokenResponse>({ outcome: 'success', data: sessions.openPublic() });
  });

  api.post('/oauth/token/refresh', async (call) => {
    checkApp(call);
    const { refresh_token } = await bodyOf(call, RefreshBody, missing);
    return json<TokenResponse>({ outcome: 'success', data: sessions.renew(refresh_token) });
  });
}
