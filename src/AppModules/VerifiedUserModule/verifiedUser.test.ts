/*
 * Drives the verified-user sign-in through a started app with a faked service. Each test starts
 * its own app; three issue a token for a known customer and set a fault before paying in, the last
 * sends a token that was never issued. The outcome is then read from the store, from the count of
 * requests to the verified-user path, or from what was recorded.
 */
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_ID } from '../../../service/data/people';
import { getVerifyUserAction } from './VerifiedUserActions';

const exchanges = (app: App) => app.service.local.requests('verified/user');

function payIn(app: App, token: string) {
  app.store.dispatch(getVerifyUserAction({ token, storeID: 6170, orderId: '1', userData: null }));
}

it('signs a payer in where he is, also when the first tries fail', async () => {
  const app = await startApp({ flavour: 'market' });
  const token = app.service.backEnd.verifiedUsers.issue({ customerId: DEMO_ID });
  // Has to be set before the token is sent. Two failures and one success make the three exchanges
  // expected below.
  app.service.local.setFault({ mode: 'error', path: 'verified/user', times: 2 });
  payIn(app, token);
  await app.until((state) => state.authState.isAuthenticated && state.authState.consentId);
  expect(selectHasUserLoggedIn(app.store.getState())).toBe(true);
  expect(exchanges(app)).toHaveLength(3);
  expect(app.opened()).toBe('');
});

it('opens no session for a payer whose account can’t be read: his next order would go to it', async () => {
  const app = await startApp({ flavour: 'market' });
  const token = app.service.backEnd.verifiedUsers.issue({ customerId: DEMO_ID });
  app.service.local.setFault({ mode: 'lost', path: 'consumer/profile' });
  payIn(app, token);
  await app.pass(60_000);
  // Still one after a minute: a profile that can't be read doesn't cause the token to be exchanged
  // again.
  expect(exchanges(app)).toHaveLength(1);
  expect(app.store.getState().userSessionState.refresh_token).toBeFalsy();
});

it('leaves a payer alone who signs in himself meanwhile', async () => {
  const app = await startApp({ flavour: 'market' });
  const token = app.service.backEnd.verifiedUsers.issue({ customerId: DEMO_ID });
  app.service.local.setFault({ path: 'verified/user', delayMs: 3000 });
  payIn(app, token);
  // The exchange must be under way before he signs in, or the two would not overlap; its answer is
  // held back for 3000 ms.
  await app.until(() => exchanges(app).length);
  await app.signIn('saver@yumvia.test');
  await app.pass(20_000);
  const profile = await app.send({ method: 'GET', url: '/consumer/profile', isAuthRequired: true });
  expect(profile).toMatchObject({ email: 'saver@yumvia.test' });
});

it('gives up after three tries, and reports no token', async () => {
  const app = await startApp({ flavour: 'market' });
  const { recordedCalls } = await import('#/platform/services/recorder');
  payIn(app, 'a-token-of-nobody');
  await app.until(() => exchanges(app).length === 3);
  // Leaves time for a fourth try, which must not come.
  await app.pass(20_000);
  expect(exchanges(app)).toHaveLength(3);
  const reported = JSON.stringify(recordedCalls());
  expect(reported).toContain('verified_user_failed');
  expect(reported).not.toContain('a-token-of-nobody');
  expect(app.banners).toEqual([]);
});
