/*
 * Follows a guest from the form with his details to the screen he goes on to, and then to the
 * payment of an order. The first tests dispatch checkUserBannedAction and look at the store, the
 * requests and the moves. The tests of paying run makeGuestUserCall on a filled basket and look at
 * the token that it brings. The last two tap through the rendered app instead, since they are
 * about the tabs to which a guest returns. Faults set on the local service stand for bans, lost
 * answers and refused details.
 */
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu, plainDish, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { lookAround } from '#/testing/walks/lookAround';
import { MOVES } from '#/testing/walks/moves';
import { giveItAPhone } from '#/testing/walks/phone';
import { createRandom } from '#/testing/walks/random';
import { visitOf } from '#/testing/walks/visits';
import { World } from '#/testing/walks/world';
import { BANNED_GUEST } from '../../../service/data/people';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { checkUserBannedAction } from './ProfileActions';

const CHECK = 'guest/consumer/profile_status';
const PROFILE = 'guest/consumer/profile';
const SIGN_IN = 'social_login_modal';
/**
 * Two messages in one answer, to show below that both reach the user in a single banner.
 */
const REFUSED = { error: { message: [{ message: 'Bad e-mail' }, { message: 'Bad number' }] } };
const DETAILS = { email: 'jo@site.test', firstName: 'Jo', lastName: 'Marsh' };
/**
 * The number has a country code, brackets and a hyphen, so every test that uses this guest also
 * covers a number that isn't typed plainly.
 */
const GUEST = checkUserBannedAction({ ...DETAILS, phone: '+44 (0)7400 123-456' });
const OTHER_STATUS = { customerStatus: 'PAUSED' };

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('lets an active guest go on, and keeps his details', async () => {
  const app = inTheUK(await startApp());
  await showTakeaway(app, V3_STORE_ID);
  app.store.dispatch(checkUserBannedAction({ ...DETAILS, phone: '07400 123456' }));
  await app.until(({ authState }) => authState.guestUser);
  await app.pass(100);
  const { authState, profileState } = app.store.getState();
  expect(authState.socialLoginLoading).toBe(false);
  expect(profileState.showGuestLoader).toBe(false);
  // One typed number is kept in several forms: "07400 123456" loses its space as phone, and also
  // its leading zero as formattedPhoneNumber, with the country beside it.
  expect(profileState.guestUserProfile).toMatchObject({
    email: 'jo@site.test',
    first_name: 'Jo',
    phone: '07400123456',
    phoneCountryCode: 'GB',
    formattedPhoneNumber: '7400123456',
    isValidPhoneNumber: true,
  });
  // toEqual allows no further keys, so this also proves that the guest's name isn't sent with the
  // check.
  expect(app.service.local.requests(CHECK)[0]?.body).toEqual({
    storeId: V3_STORE_ID,
    email: 'jo@site.test',
    mobileNo: '07400123456',
    host: expect.any(String),
  });
  expect(app.opened()).toBe('[takeaway_list_screen]');
});

it('makes no guest of somebody who has signed in before the answer', async () => {
  const app = inTheUK(await startApp());
  // The check takes 5 seconds and the sign-in begins after one, so the answer finds a signed-in
  // user. It must not turn him into a guest, yet it still has to end the loader.
  app.service.local.setFault({ path: CHECK, delayMs: 5000 });
  app.store.dispatch(GUEST);
  await app.pass(1000);
  await app.signIn();
  await app.pass(10_000);
  const { authState, profileState } = app.store.getState();
  expect([authState.guestUser, profileState.guestUserProfile, app.opened()]).toEqual([
    false,
    null,
    '',
  ]);
  expect(profileState.showGuestLoader).toBe(false);
});

// Only the wide market app leads to the basket; the narrow one and the customer app go straight to
// the checkout. With an empty basket there is nothing to check out, so the guest gets back to the
// menu.
it.each([
  ['market', true, 'menu', '< basket'],
  ['market', false, 'menu', '< checkout'],
  ['customer', false, 'menu', '< checkout'],
  ['customer', false, 'nothing', '< menu_screen'],
] as const)('in %s, wide: %s, with %s in the basket, leads to %s', async (...row) => {
  const [flavour, isLandscapeView, basket, route] = row;
  const app = inTheUK(await startApp({ flavour }));
  await openMenu(app, V3_STORE_ID);
  if (basket === 'menu') await fillBasket(app, [await plainDish(app)]);
  // Opening the menu has made moves of its own. They are dropped here, so that the route below is
  // the guest's alone.
  app.moves.length = 0;
  const guest = { ...DETAILS, phone: '07400123456', isLandscapeView, isGuestLogin: true };
  app.store.dispatch(checkUserBannedAction(guest));
  await app.until(({ authState }) => authState.guestUser);
  await app.pass(500);
  expect(app.opened()).toBe(route);
});

it('leads whoever asked for the account to that of a guest', async () => {
  const app = inTheUK(await startApp({ kind: 'site' }));
  // The wish for the account is stored before the guest's details are sent, as the way on depends
  // on it.
  app.store.dispatch(redirectRouteAction('account', {}));
  app.store.dispatch(checkUserBannedAction({ ...DETAILS, phone: '07400123456' }));
  await app.until(({ authState }) => authState.guestUser);
  await app.pass(100);
  expect(app.opened()).toBe('< account');
});

it.each([
  ['a banned guest', BANNED_GUEST, {}, /can’t/],
  ['a status that nobody knows', {}, { mode: 'replaced', body: OTHER_STATUS }, /connect/],
  ['a failed check', {}, { mode: 'lost' }, /connect/],
] as const)('%s is told why, and stays on the form', async (_, guest, fault, message) => {
  const app = inTheUK(await startApp());
  await showTakeaway(app, V3_STORE_ID);
  app.service.local.setFault({ path: CHECK, ...fault });
  // The row's guest is spread last, so a banned guest's details replace those of GUEST while the
  // other rows keep them.
  app.store.dispatch({ ...GUEST, ...guest });
  await app.pass(1000);
  const { authState, profileState } = app.store.getState();
  expect(app.banners).toEqual([expect.stringMatching(message)]);
  // Whatever the reason, no half-made guest may remain and no loader may go on turning.
  expect(authState).toMatchObject({ guestUser: false, socialLoginLoading: false });
  expect(profileState).toMatchObject({ guestUserProfile: null, showGuestLoader: false });
  expect(app.opened()).toBe('');
});

describe('a guest who pays', () => {
  // Brings a guest with a filled basket up to the payment and returns what registering him has led
  // to. Without arguments it is the plain case of cash and a service that works.
  async function pay(
    fault: Parameters<App['service']['local']['setFault']>[0] = {},
    paymentMode = 'CASH',
  ) {
    const app = inTheUK(await startApp());
    await openMenu(app, V3_STORE_ID);
    await fillBasket(app, ['Fries']);
    app.store.dispatch(updateChangeOrdertypeAction('collection'));
    app.store.dispatch(GUEST);
    await app.until(({ authState }) => authState.guestUser);
    await app.pass(4000);
    app.banners.length = 0;
    // The fault comes only now, because the same check has already admitted the guest above. Set
    // earlier, a ban would stop him at the form and never reach the payment.
    app.service.local.setFault(fault);
    const { makeGuestUserCall } = await import('./Workers/makeGuestUserCall');
    const { selectHeldOrder } = await import('#/AppModules/QuickCheckoutModule/Workers/paidOrder');
    const order = selectHeldOrder(app.store.getState());
    if (!order) throw new Error('The basket is empty');
    const isRegistered = await app.run(makeGuestUserCall, { order, paymentMode });
    const { authState, basketState } = app.store.getState();
    expect(basketState.basketLoader).toBe(false);
    const cart = String(basketState.createBasketResponse?.resource_id);
    // Each stored token is paired with whether its order is the one in the basket, so a token kept
    // under another order would show as false.
    const keys = authState.guestOrders.map(({ orderId, token }) => [orderId === cart, token]);
    return { isRegistered, token: authState.guestUserToken, keys, banners: app.banners };
  }

  it('is known to the service, which gives a token for the order', async () => {
    const paid = await pay();
    const token = expect.stringMatching(/./);
    expect(paid).toEqual({ isRegistered: true, token, keys: [[true, paid.token]], banners: [] });
  });

  // The ban is tried with cash and the two faults of the profile request with a card. All three
  // must end with no token and one banner.
  it.each([
    [
      'he was banned meanwhile',
      { path: CHECK, mode: 'replaced', body: { customerStatus: 'BANNED' } },
    ],
    ['no token comes', { path: PROFILE, mode: 'replaced', body: { outcome: 'success' } }],
    ['his details are refused', { path: PROFILE, mode: 'replaced', status: 400, body: REFUSED }],
  ] as const)('is stopped when %s', async (_, fault) => {
    const { isRegistered, token, banners } = await pay(
      fault,
      fault.path === CHECK ? 'CASH' : 'CARD',
    );
    expect([isRegistered, token, banners.length]).toEqual([false, null, 1]);
    // The comparison is by identity, so it holds for the last row alone. Its two messages appear
    // as two lines of one banner.
    if (fault.body === REFUSED) expect(banners).toEqual(['Bad e-mail\nBad number']);
  });
});

it.each(['phone', 'site'] as const)(
  'opens the menu of a takeaway’s own %s app again, where it is a tab',
  async (kind) => {
    // The phone has to be there before the app starts.
    giveItAPhone();
    const app = await startApp({ flavour: 'customer', kind });
    const world = await World.enter(app, visitOf(5));
    await lookAround(world);
    await world.tap(/^View menu$/);
    await world.tap(/^Orders$/);
    // A guest has none, so nobody gets on to them as one.
    expect([world.place(), world.offers(/^Continue as guest$/)]).toEqual([SIGN_IN, false]);
    await world.tap(/^Close$/);
    await world.tap(/^More$/);
    await world.tap(/^Sign in$/);
    await MOVES['goes on as a guest'].go(world, createRandom(1));
    // The guest came by way of the Orders and More tabs, yet he ends on the menu that he had
    // opened first, and without a banner.
    expect([world.place(), app.banners]).toEqual(['menu_screen', []]);
    world.screen.leave();
  },
);

it('leads a phone’s guest back to the tab from which he signed in', async () => {
  giveItAPhone();
  const app = await startApp();
  const world = await World.enter(app, visitOf(0));
  await lookAround(world);
  await world.tap(/^More$/);
  await world.tap(/^Sign in$/);
  await MOVES['goes on as a guest'].go(world, createRandom(1));
  // He signed in from the More tab and gets back to the account. The sign-in modal must not remain
  // among the routes.
  expect([world.place(), world.screen.routes()]).toEqual(['account', ['takeaway_list_screen']]);
  world.screen.leave();
});
