/*
 * Checks what the shared storage holds after two tabs of the site have changed it in turn. Each
 * tab is a store of its own over the same storage, and the result is read after a restart, so it
 * shows what was written and not what either tab remembers. The first test runs a table of steps
 * through both tabs; the second lets a tab with an outdated session renew it against the back end.
 */
import type { AppAction } from '#/App/allActions';
import { updateSelectedOrderType } from '#/AppModules/AddressModule/AddressActions';
import { setLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { createBasketSuccessAction, resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { setLegalAgeConsent } from '#/AppModules/BasketModule/BasketLineActions';
import {
  updateCartItemsAction,
  viewBasketSuccessAction,
} from '#/AppModules/BasketModule/BasketResultActions';
import { getGiftCardCode as applyCard } from '#/AppModules/GiftCardModule/GiftCardActions';
import {
  getProfileSuccessAction,
  updateReferralCodeAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { policyLookupAction } from '#/K3VBaseModule/AppState/StartupActions';
import {
  sessionResetRefreshTokenSuccessAction,
  setUserProfileAction,
} from '#/K3VBaseModule/Session/SessionActions';
import { startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../../service/data/people';

/**
 * The actions of one step are dispatched without a pause between them; time passes only after the
 * last.
 */
type Step = readonly [tab: 1 | 2, ...actions: AppAction[]];

/**
 * `resource_id` is what tells baskets apart: a tab that holds B7 and finds B8 stored knows that
 * another has begun since.
 */
const cart = (resource_id: string, storeResponse?: { id: number }) =>
  createBasketSuccessAction({ payload: { resource_id }, storeResponse });
const chooseType = (selectedOrderType: string) =>
  updateSelectedOrderType({ selectedOrderType, isBasketChanged: true });
/**
 * Cart and takeaway share a number, so a row can show that the takeaway's details were written, or
 * left alone, with their basket.
 */
const basketAt = (id: number) => [cart(`B${id}`, { id })];
/**
 * A changed access token writes all the account slices whole, which is how tab 2's renewal wipes
 * out the referral code that tab 1 had stored.
 */
const renew = (access_token: string) => sessionResetRefreshTokenSuccessAction({ access_token });
/**
 * It takes both: the first action marks the session as a user's, the second gives the id by which
 * users are compared.
 */
const signIn = (id: number) => [
  setUserProfileAction({ access_token: `token-of-${id}` }),
  getProfileSuccessAction({ id }),
];
const SIGN_OUT = setLogoutAction();
/**
 * The consent isn't among the fields that write a basket whole, so on its own it is laid over the
 * stored basket.
 */
const OF_AGE = setLegalAgeConsent(true);
const REFERRED = updateReferralCodeAction('FRIEND');

// A row holds its title, what happens before the second tab opens, the steps and the expected
// rest. Take tab 1 with B7 after tab 2 has stored B8: merely looking at B7 changes no lines, so
// its basket is held back and B8 stays. A new dish changes `cartItems`, so B7 is written whole,
// with takeaway 7.
it.each<[string, AppAction[], Step[], object]>([
  [
    'what each changed is kept',
    [],
    [
      [1, cart('B7')],
      [2, OF_AGE, renew('guest')],
    ],
    { cart: 'B7', isOfAge: true, token: 'guest' },
  ],
  [
    'a new cart replaces the whole basket',
    [],
    [
      [1, cart('B7'), OF_AGE],
      [2, cart('B8')],
    ],
    { cart: 'B8', isOfAge: false },
  ],
  [
    'a basket that is looked at and paid leaves the newer one of the other',
    basketAt(7),
    [
      [2, ...basketAt(8)],
      [1, viewBasketSuccessAction({ coupon_code: 'TASTY10' })],
      [1, resetBasket()],
    ],
    { cart: 'B8', takeaway: 8 },
  ],
  [
    'a dish brings its whole basket back',
    basketAt(7),
    [
      [2, ...basketAt(8)],
      [1, updateCartItemsAction([{ id: 1, item_id: 1, quantity: 1 }])],
    ],
    { cart: 'B7', takeaway: 7 },
  ],
  [
    'a gift card pays only for its own basket',
    basketAt(7),
    [
      [1, applyCard('YV05')],
      [2, ...basketAt(8)],
    ],
    { cart: 'B8', card: '' },
  ],
  [
    'a basket that is paid takes no gift card from the newer one of the other',
    [...basketAt(7), applyCard('YV05')],
    [
      [2, resetBasket(), ...basketAt(8), applyCard('YV25')],
      [1, resetBasket()],
    ],
    { cart: 'B8', card: 'YV25' },
  ],
  [
    'a new token comes with its whole profile',
    signIn(1),
    [
      [1, REFERRED],
      [2, renew('new')],
    ],
    { token: 'new', user: 1, referral: null },
  ],
  [
    'a sign-out clears the basket of the other',
    signIn(1),
    [
      [2, cart('B7')],
      [1, SIGN_OUT],
    ],
    { token: '', cart: undefined },
  ],
  [
    'a sign-out is not undone',
    signIn(1),
    [
      [1, SIGN_OUT],
      [2, renew('new'), cart('B7')],
      [2, REFERRED],
    ],
    { token: '', user: undefined, cart: undefined, referral: null },
  ],
  [
    'who signs in next is left alone',
    signIn(1),
    [
      [1, SIGN_OUT],
      [1, ...signIn(2), cart('B8')],
      [2, renew('new')],
      [2, SIGN_OUT],
    ],
    { token: 'token-of-2', user: 2, cart: 'B8' },
  ],
  [
    'the other can sign in anew',
    signIn(1),
    [
      [1, SIGN_OUT],
      [2, SIGN_OUT],
      [2, ...signIn(2)],
    ],
    { token: 'token-of-2', user: 2 },
  ],
  [
    "a guest's token signs nobody out",
    [],
    [
      [1, ...signIn(1)],
      [2, renew('guest'), cart('B7')],
    ],
    { token: 'token-of-1', user: 1, cart: 'B7' },
  ],
  [
    'a guest who ends his visit leaves the basket of who has signed in',
    [...basketAt(7), chooseType('collection')],
    [
      [1, ...signIn(1)],
      [2, SIGN_OUT, chooseType('delivery')],
    ],
    { token: 'token-of-1', user: 1, cart: 'B7', takeaway: 7, type: 'collection' },
  ],
])('in two tabs, %s', async (_, before, steps, expected) => {
  // The guest's token is stored first because, with no stored session to compare with, no change
  // would be held back as outdated.
  const app = await startApp({ kind: 'site' });
  for (const action of [renew('first'), ...before]) app.store.dispatch(action);
  await app.pass(2000);
  // The second tab opens only now, so both start from the same stored state.
  const tabs = { 1: app.store, 2: (await import('#/App/createAppStore')).createAppStore() };
  await tabs[2].persistor.restored;

  for (const [tab, ...actions] of steps) {
    for (const action of actions) tabs[tab].dispatch(action);
    // Lets the step reach the storage before the next one is weighed against it.
    await app.pass(2000);
  }
  const next = (await app.restart()).store.getState();
  const { userSessionState, profileState, basketState } = next;
  // Only the fields that a row names are compared; one named as undefined must really be gone.
  expect({
    token: userSessionState.access_token,
    user: profileState.profileResponse?.id,
    referral: profileState.referralCode,
    cart: basketState.createBasketResponse?.resource_id,
    isOfAge: basketState.legalAgeConsent,
    takeaway: next.appState.prevStoreConfigResponse?.id,
    type: next.addressState.selectedOrderType,
    card: next.giftCardstate.giftCardCode,
  }).toMatchObject(expected);
});

it.each([
  ['the same user, it goes on with that', DEMO_EMAIL, true],
  ['another user, it is signed out and leaves that alone', 'ann@yumvia.test', false],
])('when a tab renews a session that was replaced by one of %s', async (_, email, staysIn) => {
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await startApp({ kind: 'site' });
  const { people } = app.service.backEnd;
  people.add({
    ...people.byEmail(DEMO_EMAIL),
    first_name: 'Ann',
    last_name: 'Reed',
    email: 'ann@yumvia.test',
  });
  await app.signIn();
  await app.pass(2000);
  // This tab restores the first session and isn't told of the sign-out that follows.
  const stale = (await import('#/App/createAppStore')).createAppStore();
  await stale.persistor.restored;

  // The token must be read before the sign-out, which takes it out of the store.
  app.service.backEnd.sessions.end(app.store.getState().userSessionState.access_token ?? '');
  app.store.dispatch(SIGN_OUT);
  await app.pass(2000);
  await app.signIn(email);
  await app.pass(2000);
  stale.dispatch(policyLookupAction());
  // Waits for the refresh to be answered, not just sent.
  await app.until(() => app.service.local.requests('oauth/token/refresh')[0]?.status);

  await app.pass(2000);
  // The stored session is taken over only if its profile id is that of the tab's own user.
  expect(stale.getState().userSessionState.isUserLoginSuccess).toBe(staysIn);
  const next = await app.restart();
  // With access expired, the profile request depends on the stored refresh token, and the email
  // shows whose it is.
  next.service.backEnd.sessions.expireAccess();
  await expect(next.send({ method: 'GET', url: '/consumer/profile' })).resolves.toMatchObject({
    email,
  });
});
