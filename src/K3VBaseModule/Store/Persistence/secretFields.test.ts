/*
 * Checks on a started app what becomes of a user's secrets and records over restarts: where they
 * are stored, and what a launch does when the key store or the records can't be read. Each test
 * changes storage or makes its reads fail between two launches, then compares the state after the
 * next one.
 */
import { createBasketSuccessAction } from '#/AppModules/BasketModule/BasketActions';
import { startApp } from '#/testing/startApp';
import { restartWith, storedTexts } from '#/testing/storedTexts';

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
});

/**
 * Both end in 'of-ann', so a single search finds either of them in the stored texts.
 */
const TOKENS = { access_token: 'access-of-ann', refresh_token: 'refresh-of-ann' };
const ANY_CALL = { method: 'GET', url: 'location/initial?app_name=FRANCHISE' } as const;
const cart = (resource_id: string) => createBasketSuccessAction({ payload: { resource_id } });

async function signedInWithBasket() {
  const app = await startApp();
  await app.signIn();
  app.store.dispatch(cart('B7'));
  // Longer than the second that a write waits, so user and basket are stored before a test goes
  // on.
  await app.pass(2000);
  const { secrets } = await import('#/platform/storage/secrets');
  if (!secrets) throw new Error('A phone has a key store');
  return { app, secrets };
}

it('secrets lie in the key store, also those that an old record kept in clear', async () => {
  const app = await restartWith(await startApp(), {
    'root:userSessionState': { ...TOKENS, isUserLoginSuccess: true },
    'root:authState': { profileResponseWithoutConsent: TOKENS },
  });
  expect(app.store.getState().userSessionState).toMatchObject(TOKENS);
  app.store.dispatch(cart('B7'));
  await app.pass(2000);
  const readable = JSON.stringify(await storedTexts(app));
  // Proves that the session was written at all; otherwise the next line would pass on empty
  // storage.
  expect(readable).toContain('isUserLoginSuccess');
  expect(readable).not.toContain('of-ann');
  expect((await app.restart()).store.getState()).toMatchObject({
    authState: { profileResponseWithoutConsent: TOKENS },
    userSessionState: TOKENS,
  });
});

it('they stay behind when the records move to another phone: nobody is signed in there', async () => {
  const { app, secrets } = await signedInWithBasket();
  // The session's record stays but comes back without an access token, which makes `readRecords`
  // delete what is stored of the user.
  await secrets.remove('userSessionState');
  const moved = await app.restart();
  await moved.send(ANY_CALL);
  const { userSessionState } = moved.store.getState();
  expect(userSessionState.isUserLoginSuccess).toBe(false);
  expect((await moved.restart()).store.getState()).toMatchObject({
    userSessionState,
    profileState: { profileResponse: null },
  });
});

it.each(['the key store', 'the records'])(
  'one failed read of %s costs nothing, and a lasting failure only that launch',
  async (what) => {
    const { app, secrets } = await signedInWithBasket();
    const { userSessionState, profileState, basketState } = app.store.getState();
    const { storage } = await import('#/platform/storage/records');
    const read = what === 'the records' ? jest.spyOn(storage, 'read') : jest.spyOn(secrets, 'get');

    // Only the first read fails, and the second try gets through.
    read.mockRejectedValueOnce(new Error('Busy'));
    const second = await app.restart();
    expect(second.store.getState()).toMatchObject({ userSessionState });

    // Now the second try fails as well, until the mock is restored after the launch.
    read.mockRejectedValue(new Error('Locked'));
    const locked = await second.restart();
    read.mockRestore();
    expect(locked.store.getState().userSessionState.isUserLoginSuccess).toBe(false);
    // Two failed tries make one report, as the first is swallowed.
    expect(locked.takeFailures()).toHaveLength(1);
    await locked.send(ANY_CALL);
    locked.store.dispatch(cart('B8'));
    // 'B8' is gone and 'B7' is back: while the user's records are unread, nothing is written over
    // them.
    expect((await locked.restart()).store.getState()).toMatchObject({
      userSessionState,
      profileState: { profileResponse: { id: profileState.profileResponse?.id } },
      basketState: { createBasketResponse: basketState.createBasketResponse },
    });
  },
);

it('whoever signs in during such a launch stays signed in, and inherits nothing', async () => {
  const { app, secrets } = await signedInWithBasket();
  const read = jest.spyOn(secrets, 'get').mockRejectedValue(new Error('Locked'));
  const locked = await app.restart();
  read.mockRestore();
  expect(locked.takeFailures()).toHaveLength(1);
  await locked.signIn();
  const { userSessionState } = locked.store.getState();
  // The sign-in allows writing again, and the user's slices are then replaced whole, so the basket
  // 'B7' doesn't come back.
  expect((await locked.restart()).store.getState()).toMatchObject({
    userSessionState,
    basketState: { createBasketResponse: null },
  });
});
