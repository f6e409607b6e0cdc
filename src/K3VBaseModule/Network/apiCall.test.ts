import { createHash } from 'node:crypto';
import type { Task } from 'redux-saga';
import { startApp } from '#/testing/startApp';
import { startFlavour } from '#/testing/startFlavour';
import type { ApiRequest } from './NetworkModels';

const HOUR = 3_600_000;
const PROFILE: ApiRequest = { method: 'GET', url: '/consumer/profile', isAuthRequired: true };
const COUNTRY: ApiRequest = { method: 'GET', url: 'location/initial?app_name=FRANCHISE' };
const TOKENS = 'session_reset_refresh_token_success';

const pause = (milliseconds: number) => new Promise((done) => setTimeout(done, milliseconds));

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

/** How far the service's clock is ahead of the device's. */
const clock = { ahead: 0 };

async function launch(start = () => startApp({ now: () => Date.now() + clock.ahead })) {
  clock.ahead = 0;
  const app = start();
  await app.store.persistor.restored;
  const { runSaga }: typeof import('redux-saga') = require('redux-saga');
  const { apiCall }: typeof import('./apiCall') = require('./apiCall');
  const begin = (request: ApiRequest): Task =>
    runSaga({ ...app.store, onError() {} }, apiCall, () => request);
  const send = (request: ApiRequest): Promise<unknown> => begin(request).toPromise();
  const asked = (path: string) => app.service.local.requests(path).length;
  const session = () => app.store.getState().userSessionState;
  return { ...app, begin, send, asked, session };
}

async function launchSignedIn() {
  const app = await launch();
  const password = createHash('md5').update('Dinner4Two').digest('hex');
  const payload = await app.send({
    method: 'POST',
    url: '/consumer/login',
    data: { email: 'demo@yumvia.test', password },
  });
  app.store.dispatch({ type: 'profile_success_without_consent', payload });
  app.service.local.forgetRequests();
  return app;
}

it('renews a session once when it ends in the middle of ten calls, and every call is answered', async () => {
  const { send, service, asked } = await launchSignedIn();
  clock.ahead = 2 * HOUR;
  // Half of them are refused only after the others have long got the new session.
  service.local.setFault({ path: 'consumer/profile', delayMs: 60, times: 5 });
  const answers = await Promise.all(Array.from({ length: 10 }, () => send(PROFILE)));
  expect(answers.map((answer) => Object(answer).email)).toEqual(Array(10).fill('demo@yumvia.test'));
  expect(asked('oauth')).toBe(1);
});

it('keeps the user signed in when the call that renews his session is given up', async () => {
  const { begin, send, service, asked, until } = await launchSignedIn();
  clock.ahead = 2 * HOUR;
  service.local.setFault({ path: 'oauth', delayMs: 30 });
  const first = begin(PROFILE);
  await until(() => asked('oauth'));
  first.cancel();
  await expect(send(PROFILE)).resolves.toMatchObject({ email: 'demo@yumvia.test' });
  expect(asked('oauth')).toBe(1);
});

it('stays signed out when the user leaves while his session is being renewed', async () => {
  const { store, send, service, asked, session, until } = await launchSignedIn();
  clock.ahead = 2 * HOUR;
  service.local.setFault({ path: 'oauth', delayMs: 30 });
  const call = send(PROFILE);
  await until(() => asked('oauth'));
  store.dispatch({ type: 'initiate_logout_action' });
  await expect(call).rejects.toMatchObject({ name: 'SESSION_SKIPPED' });
  expect(session()).toMatchObject({
    access_token: '',
    refresh_token: '',
    isUserLoginSuccess: false,
  });
});

it('gives up at once when the service refuses the app itself, and works again later', async () => {
  const { send, service, asked } = await launch();
  service.local.setFault({ mode: 'error', path: 'oauth/client', status: 401, code: 4011 });
  await expect(send(COUNTRY)).rejects.toMatchObject({ type: 'API_ERROR', code: 4011 });
  await pause(150);
  expect(asked('oauth/client')).toBe(1);
  const others = service.local.requests().filter(({ path }) => !path.includes('oauth'));
  expect(others).toMatchObject([{ body: { appName: 'co-app', priority: 'HIGH' } }]);

  service.local.setFault({});
  await expect(send(COUNTRY)).resolves.toMatchObject({ country: { iso: 'GB' } });
});

it.each([
  ['an error of the server', { mode: 'error' }, { type: 'API_ERROR', code: 500, status: 500 }],
  ['an unreadable answer', { mode: 'garbled' }, { type: 'API_ERROR' }],
  ['no network', { mode: 'away' }, { type: 'NETWORK_ERROR' }],
  ['no answer in time', { delayMs: 500 }, { type: 'NETWORK_ERROR', code: 'ECONNABORTED' }],
] as const)('tells the caller of %s and keeps the session', async (_, fault, error) => {
  const { send, service, session } = await launchSignedIn();
  const before = session();
  service.local.setFault(fault);
  const request = { ...PROFILE, config: { timeout: 50 } };
  await expect(send(request)).rejects.toMatchObject(error);
  expect(session()).toBe(before);
  service.local.setFault({});
  await expect(send(PROFILE)).resolves.toMatchObject({ email: 'demo@yumvia.test' });
});

it.each([
  ['renewed once, then refused for good', 4012, 1, true],
  ['refused: the user is signed out', 4013, 0, false],
])('never hands a refusal over as an answer: %s', async (_, code, renewals, staysIn) => {
  const { send, service, asked, session } = await launchSignedIn();
  service.local.setFault({ mode: 'error', path: 'consumer/profile', status: 401, code });
  const answer = await send(PROFILE).catch((error) => error.code);
  expect(answer).toBe(staysIn ? code : undefined);
  expect(asked('oauth/token/refresh')).toBe(renewals);
  expect(session().isUserLoginSuccess).toBe(staysIn);
});

it('signs a banned customer out and still tells the caller', async () => {
  const { send, service, session } = await launchSignedIn();
  service.local.setFault({ mode: 'error', path: 'consumer/profile', status: 403, code: 4016 });
  await expect(send(PROFILE)).rejects.toMatchObject({ code: 4016 });
  expect(session().access_token).toBe('');
});

it.each<[string, Partial<ApiRequest>, unknown]>([
  ['a DELETE', { method: 'DELETE', config: { data: { item_ids: [7] } } }, { item_ids: [7] }],
  [
    'a form, without what is absent',
    {
      method: 'POST',
      data: { payment: 'CARD', wallet_x: undefined, redirectUrl: 'https://a.test/?b=c d' },
      config: { headers: { 'Content-Type': 'application/x-www-form-urlencoded' } },
    },
    'payment=CARD&redirectUrl=https%3A%2F%2Fa.test%2F%3Fb%3Dc%20d',
  ],
])('sends the body of %s, and an empty answer counts as none', async (_, request, body) => {
  const { send, service } = await launch();
  service.local.setFault({ mode: 'replaced', path: 'consumer/cart', body: '' });
  await expect(send({ url: '/consumer/cart/7', ...request })).resolves.toBeUndefined();
  expect(service.local.requests('consumer/cart')).toMatchObject([{ body }]);
});

it('sends nothing for a call that needs a user while nobody is signed in', async () => {
  const { send, asked } = await launch();
  await expect(send(PROFILE)).rejects.toMatchObject({ name: 'SESSION_SKIPPED' });
  expect(asked('profile')).toBe(0);
});

it.each([
  ['too short', { access_token: 'x'.repeat(9), access_expires_in: 3600 }, 1],
  ['long enough', { access_token: 'x'.repeat(10), access_expires_in: 3600 }, 0],
  ['about to end', { access_token: 'x'.repeat(10), access_expires_in: 59 }, 1],
  ['good for a while', { access_token: 'x'.repeat(10), access_expires_in: '70' }, 0],
  ['without a lifetime', { access_token: 'x'.repeat(10) }, 1],
])('asks for a new anonymous session when the held token is %s', async (_, payload, fetches) => {
  const { store, begin, service, asked, until } = await launch();
  store.dispatch({ type: TOKENS, payload });
  service.local.setFault({ mode: 'replaced', path: 'location', body: {} });
  begin(COUNTRY);
  await until(() => asked('location/initial'));
  expect(asked('oauth/client')).toBe(fetches);
});

it('takes over the session that a sign-in page left in the cookies of the site', async () => {
  const jar = new Map([
    ['YVA', 'token-of-the-page'],
    ['YVA_EXPIRES', '3600'],
  ]);
  jest.doMock('#/platform/storage/cookies', () => ({
    cookies: { all: () => Object.fromEntries(jar), remove: (name: string) => jar.delete(name) },
  }));
  const { begin, service, until, asked, session } = await launch(() =>
    startFlavour('market', 'site'),
  );
  service.local.setFault({ mode: 'replaced', path: 'location', body: {} });
  begin(COUNTRY);
  await until(() => asked('location/initial'));
  expect(service.local.requests('location/initial')[0]?.headers.authorization).toBe(
    'Bearer token-of-the-page',
  );
  expect(session()).toMatchObject({ isCookieLogin: true, isUserLoginSuccess: true });
  expect(jar.size).toBe(0);
});
