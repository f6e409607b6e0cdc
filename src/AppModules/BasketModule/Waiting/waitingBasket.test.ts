import { getAddressAction } from '#/AppModules/AddressModule/AddressActions';
import { onLogoutAction, sessionTimeoutAction } from '#/AppModules/AuthModule/AuthActions';
import { getGiftCardCode } from '#/AppModules/GiftCardModule/GiftCardActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { changePasswordAction } from '#/AppModules/ProfileModule/ProfileActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import {
  act,
  atCheckout,
  attempts,
  cartOf,
  orderMeal,
  payPress,
  replaceBasket,
} from '#/testing/checkout';
import { joinGroup } from '#/testing/groups';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu, plainDish } from '#/testing/menus';
import { signInByForm } from '#/testing/signInByForm';
import { type App, startApp } from '#/testing/startApp';
import { storedTexts } from '#/testing/storedTexts';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../../service/data/people';
import { V3_5_STORE_ID, V3_STORE_ID } from '../../../../service/data/storesAllNight';
import { knownStore } from '../../../../service/requestedStore';
import { updateBasketAction, viewBasketAction } from '../BasketActions';
import { answerItemQuestionAction } from '../BasketChangeActions';
import { lookupCouponAction, pblPaymentLoadingAction } from '../BasketCheckoutActions';
import { createGroupOrder } from '../BasketGroupActions';
import { addOnItemButtonTappedAction } from '../BasketLineActions';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** A takeaway without rules on its dishes: nothing asks the service before the update. */
const STORE_WITHOUT_RULES = 810105;
const NEW_PASSWORD = 'Supper4Two!';
const TAKEAWAY = knownStore(V3_STORE_ID).name;
const REPLACED = `Your basket from ${TAKEAWAY} was replaced`;
const stateOf = ({ store }: App) => store.getState();
const dishesIn = (app: App) => stateOf(app).basketState.viewBasketResponse?.item?.length ?? 0;

const endSession = (app: App) =>
  app.service.backEnd.sessions.end(stateOf(app).userSessionState.access_token ?? '');

/** The service has ended the session, which the next look into the basket finds out. */
async function loseSession(app: App) {
  endSession(app);
  await act(app, viewBasketAction());
  expect([cartOf(app), app.banners.splice(0)]).toEqual(['undefined', [enGb.INVALID_SESSION_MSG]]);
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const MEANWHILE: Record<string, (app: App) => Promise<App>> = {
  'the app runs on': async (app) => app,
  'the app starts anew': (app) => app.restart(),
  'he looks at another takeaway': async (app) => {
    await openMenu(app, V3_5_STORE_ID);
    return app;
  },
};

it.each(
  Object.entries(MEANWHILE).flatMap(([what, goOn]) =>
    (['phone', 'site'] as const).map((kind) => [what, kind, goOn] as const),
  ),
)('a basket outlives its session when %s, on a %s', async (_, kind, goOn) => {
  const first = await atCheckout({}, { kind });
  const cart = cartOf(first);
  await loseSession(first);
  const app = await goOn(first);
  const shown = stateOf(app).appState.storeConfigResponse?.id;
  await signInByForm(app);
  expect([cartOf(app), dishesIn(app), app.banners]).toEqual([cart, 2, []]);
  expect(stateOf(app).appState.storeConfigResponse?.id).toBe(shown);
  // The basket’s page opens its takeaway, too.
  if (shown !== V3_STORE_ID) await openMenu(app, V3_STORE_ID);
  await act(app, payPress());
  expect(attempts(app)).toEqual(['CASH 460 paid']);
  expect(stateOf(app).waitingBasketState.basket).toBeNull();
});

it('whoever pays as his session ends isn’t told that his basket is empty', async () => {
  const app = await atCheckout({ storeId: STORE_WITHOUT_RULES });
  endSession(app);
  // An update is still on its way.
  await act(app, updateBasketAction('view'), payPress('GOOGLE_PAY'));
  expect(app.banners).toEqual([enGb.INVALID_SESSION_MSG]);
});

it('a basket outlives a new password, with which its customer has to sign in anew', async () => {
  const app = await atCheckout();
  const cart = cartOf(app);
  const token = stateOf(app).profileState.profileResponse?.api_token;
  await act(app, changePasswordAction(DEMO_PASSWORD, NEW_PASSWORD, NEW_PASSWORD, token));
  expect(stateOf(app).userSessionState.isUserLoginSuccess).toBe(false);
  await signInByForm(app, DEMO_EMAIL, NEW_PASSWORD);
  expect([cartOf(app), dishesIn(app)]).toEqual([cart, 2]);
});

const OVER: Record<string, [news: readonly string[], happens: (app: App) => Promise<unknown>]> = {
  'another customer signs in first': [
    [],
    async (app) => {
      await signInByForm(app, 'regular@yumvia.test');
      expect(dishesIn(app)).toBe(0);
      await act(app, onLogoutAction());
    },
  ],
  'its customer signs out for good': [[], (app) => act(app, onLogoutAction())],
  'a day has gone by': [[enGb.BASKET_IS_OVER], (app) => app.pass(DAY + 1000)],
  'he has begun another one': [
    [REPLACED],
    async (app) => {
      await openMenu(app, V3_5_STORE_ID);
      await fillBasket(app, [await plainDish(app)]);
    },
  ],
};

it.each(Object.entries(OVER))('a basket doesn’t come back when %s', async (_, [news, happens]) => {
  const app = await atCheckout();
  const cart = cartOf(app);
  await loseSession(app);
  await happens(app);
  const held = cartOf(app);
  app.banners.length = 0;
  await signInByForm(app);
  expect([cartOf(app), app.banners]).toEqual([held, news]);
  expect(held).not.toBe(cart);
  expect(stateOf(app).waitingBasketState.basket).toBeNull();
});

it.each([
  ['says so', false, [enGb.BASKET_IS_OVER]],
  ['says nothing to whoever has filled another one', true, []],
])('a launch ends a basket that has waited for a day, and %s', async (_, isOtherFilled, news) => {
  const first = await atCheckout();
  await loseSession(first);
  await first.pass(DAY - HOUR);
  if (isOtherFilled) {
    await openMenu(first, V3_5_STORE_ID);
    await fillBasket(first, [await plainDish(first)]);
  }
  const app = await first.restart({ afterMs: 2 * HOUR });
  await act(app, appInitialSetupAction());
  expect(app.banners).toEqual(news);
  expect(stateOf(app).waitingBasketState.basket).toBeNull();
});

it('whoever signs out leaves no basket stored that another tab had set aside', async () => {
  const first = inTheUK(await startApp({ kind: 'site' }));
  await first.signIn();
  const second = inTheUK(await first.openTab());
  const isStored = async () => JSON.stringify(await storedTexts(first)).includes('ownerId');
  await orderMeal(first);
  await loseSession(first);
  await act(second, getAddressAction());
  await signInByForm(second);
  expect(await isStored()).toBe(true);
  await act(second, onLogoutAction());
  expect(await isStored()).toBe(false);
});

it('a group comes back as somebody else’s to whoever has joined it', async () => {
  const first = await atCheckout();
  const groupId = await joinGroup(first);
  await fillBasket(first, ['Fries']);
  // A phone’s next launch finds the end of the session before it gives up the group.
  const app = await first.restart();
  await loseSession(app);
  await signInByForm(app);
  expect(cartOf(app)).toBe(groupId);
  expect(stateOf(app).basketState).toMatchObject({ groupOrdering: true, groupParticipant: true });
});

it('a group that waits is closed when its creator has begun another basket', async () => {
  const app = await atCheckout();
  await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
  const groupId = cartOf(app);
  app.banners.length = 0;
  await loseSession(app);
  await openMenu(app, V3_5_STORE_ID);
  await fillBasket(app, [await plainDish(app)]);
  await signInByForm(app);
  expect(app.service.backEnd.carts.get(groupId).group?.status).toBe('LOCKED');
  expect(app.banners).toEqual([`Your group order from ${TAKEAWAY} is closed now`]);
});

it('a basket whose payment was answered to nobody comes back as the order that it is', async () => {
  const app = await atCheckout();
  const { fetch } = app.service;
  app.service.fetch = async (request) => {
    const answer = await fetch(request);
    if (request.url.includes('/confirm')) app.store.dispatch(sessionTimeoutAction());
    return answer;
  };
  await act(app, payPress());
  expect(app.banners.splice(0)).toEqual([enGb.ORDER_MAY_BE_PLACED]);
  expect(stateOf(app).waitingBasketState.basket).not.toBeNull();
  await signInByForm(app);
  expect([cartOf(app), app.banners]).toEqual([
    'undefined',
    [enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED],
  ]);
  expect(app.opened()).toMatch(/order_tracking\]$/);
  expect(attempts(app)).toEqual(['CASH 460 paid']);
});

it('a payment link that was open as the session ended is looked at anew by the next page', async () => {
  const app = await atCheckout();
  app.store.dispatch(pblPaymentLoadingAction(true, 'NATIVE'));
  await loseSession(app);
  await signInByForm(app);
  expect(dishesIn(app)).toBe(2);
  const isOpen = { isPblPaymentLoading: false, showWebViewForPBL: null };
  expect(stateOf(app).basketState).toMatchObject(isOpen);
});

it('a dish that was pressed as the session ended is named when the basket comes back', async () => {
  const app = await atCheckout();
  const dish = dishNamed(app, 'Garlic Bread');
  endSession(app);
  await act(app, addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  expect(app.banners.splice(0)).toEqual([enGb.INVALID_SESSION_MSG]);
  await signInByForm(app);
  expect([dishesIn(app), app.banners]).toEqual([2, [expect.stringContaining('Garlic Bread')]]);
});

it.each([
  ['by the press on it', false],
  ['while it asked about a dish', true],
])('another order type holds though the session’s end was found out %s', async (_, asks) => {
  const dishes = asks ? ['Fries', 'Coleslaw'] : ['Fries'];
  const app = await atCheckout({ orderType: 'delivery', dishes });
  if (asks) await act(app, updateChangeOrdertypeAction('collection'));
  endSession(app);
  await act(app, asks ? getAddressAction() : updateChangeOrdertypeAction('collection'));
  expect(cartOf(app)).toBe('undefined');
  await signInByForm(app);
  if (asks) await act(app, answerItemQuestionAction('orderType', 'yes'));
  expect(app.service.backEnd.carts.get(cartOf(app)).service).toBe('collection');
  await act(app, payPress());
  expect(attempts(app)).toEqual(['CASH 300 paid']);
});

it('a coupon that was pressed as the session ended is told of once', async () => {
  const first = await atCheckout();
  endSession(first);
  await act(first, lookupCouponAction('TASTY10'));
  expect(first.banners.splice(0)).toEqual([enGb.INVALID_SESSION_MSG]);
  await signInByForm(first);
  expect([dishesIn(first), first.banners]).toEqual([2, [enGb.SOMETHING_WENT_WRONG_TRY_AGAIN]]);
  const app = await first.restart();
  await act(app, appInitialSetupAction());
  expect([dishesIn(app), app.banners]).toEqual([2, []]);
});

it('the basket that comes back is the one that another tab had begun last', async () => {
  const first = await atCheckout({}, { kind: 'site' });
  const second = await first.openTab();
  await openMenu(second, V3_5_STORE_ID);
  const cart = await replaceBasket(second, await plainDish(second));
  await second.pass(2000);
  endSession(first);
  await first.pass(2 * HOUR);
  await act(first, getAddressAction());
  expect(first.banners.splice(0)).toEqual([enGb.INVALID_SESSION_MSG]);
  await signInByForm(first);
  expect(cartOf(first)).toBe(cart);
});

it('a gift card waits with the basket, but on a phone only in its key store', async () => {
  const first = await atCheckout();
  first.store.dispatch(getGiftCardCode('YV-SECRET'));
  await loseSession(first);
  await first.pass(2000);
  const readable = JSON.stringify(await storedTexts(first));
  expect(readable).toContain('ownerId');
  expect(readable).not.toContain('YV-SECRET');
  const app = await first.restart();
  const { basket } = stateOf(app).waitingBasketState;
  expect(basket?.slices.giftCardstate.giftCardCode).toBe('YV-SECRET');
});
