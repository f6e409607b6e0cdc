import { bodyOf, CODE, json, Refusal, textOf } from '../answers.ts';
import type { Api, BackEnd, Call } from '../backEnd.ts';
import { APP_TOKEN, OPEN_TOKEN } from '../data/keys.ts';

function checkApp(call: Call) {
  if (call.req.header('api-token') !== APP_TOKEN) {
    throw new Refusal(401, CODE.UNKNOWN_CLIENT, 'The application is not known.');
  }
}

export function addSessionEndpoints(api: Api, { sessions }: BackEnd) {
  api.use(async (call, next) => {
    const token = call.req.query('api_token');
    if (token === undefined || [OPEN_TOKEN, APP_TOKEN].includes(token)) return next();
    throw new Refusal(400, CODE.BAD_REQUEST, 'The selected api token is invalid.');
  });

  api.post('/oauth/client', async (call) => {
    checkApp(call);
    const body = await bodyOf(call);
    const missing = ['platform_id', 'product_id', 'auth_type', 'uuid'].filter(
      (name) => !textOf(body[name]),
    );
    if (missing.length) {
      throw new Refusal(401, CODE.PARAMETER_MISSING, `Missing: ${missing.join(', ')}.`);
    }
    return json({ outcome: 'success', data: sessions.openPublic() });
  });

  api.post('/oauth/token/refresh', async (call) => {
    checkApp(call);
    const token = textOf((await bodyOf(call)).refresh_token);
    if (!token) throw new Refusal(401, CODE.PARAMETER_MISSING, 'Missing: refresh_token.');
    return json({ outcome: 'success', data: sessions.renew(token) });
  });
}
