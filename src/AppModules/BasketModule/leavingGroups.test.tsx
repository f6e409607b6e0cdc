/*
 * Checks when a group order is closed, kept or opened again as its creator leaves it, signs out,
 * loses his session or comes back. Most tests start from withGroup, whose groupId is the id of the
 * group's cart, and then compare two sides: the cart that the app holds now, and the status that
 * the back end has for the group. The two can differ for a while, as when a request gets lost or a
 * friend adds a dish that the app has not heard of. Tests that restart the app must go on with the
 * app that the restart returns.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { COUNTRY_DATA } from '#/K3VBaseModule/Config/CountryData';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, cartOf } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { joinGroup } from '#/testing/groups';
import { openDish } from '#/testing/itemSheet';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu, plainDish } from '#/testing/menus';
import { signInByForm } from '#/testing/signInByForm';
import { type App, startApp } from '#/testing/startApp';
import { chooseCountryAction } from '#/YumviaApp/LandingPage/LandingActions';
import { V3_5_STORE_ID, V3_STORE_ID } from '../../../service/data/storesAllNight';
import { updateChangeOrdertypeAction } from '../MenuModule/MenuActions';
import { groupOrderPaymentAction } from '../QuickCheckoutModule/QuickCheckoutActions';
import { resetBasket, updateBasketAction, viewBasketAction } from './BasketActions';
import { answerItemQuestionAction } from './BasketChangeActions';
import { applyRedeemAction } from './BasketCheckoutActions';
import { BASKET_ERROR_MESSAGE, BASKET_UPDATE_TYPE } from './BasketConstants';
import { createGroupOrder, updateGroupOrderStatus } from './BasketGroupActions';
import { addOnItemButtonTappedAction, removeLegalItems } from './BasketLineActions';

const LINK = 'https://yumvia.test/york/ouse-bridge/ordernow';
const basket = (app: App) => app.store.getState().basketState;
/**
 * Asks the back end and not the app, so it shows whether a request really had its effect. A cart
 * without a group gives undefined.
 */
const groupOf = (app: App, id: string) => app.service.backEnd.carts.get(id).group?.status;
const linesOf = (app: App, id: string) => app.service.backEnd.carts.get(id).lines;

/** Somebody has opened a group and filled its basket. */
async function withGroup(dishes: readonly string[] = ['Fries']) {
  const app = inTheUK(await startApp());
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  await act(app, createGroupOrder(LINK, 'Lunch'));
  // With an empty list the group exists but has no lines, which the tests about friends' dishes
  // and empty groups need.
  if (dishes.length > 0) await fillBasket(app, dishes);
  return { app, groupId: cartOf(app) };
}

/**
 * Sends the request straight to the back end without an action, so the app's basket stays as it
 * was. The dish is looked up in the app's menu, so that menu must be open.
 */
async function friendAdds(app: App, groupId: string, dish: string) {
  const url = `/consumer/cart/${groupId}/item/${dishNamed(app, dish).id}`;
  await app.send({ method: 'POST', url, data: { quantity: 1 } });
}

/** Takes the only line off, with the questions that its bin asks. */
async function binOnlyLine(app: App) {
  const { DeleteLine } = await import('./Components/Line/DeleteLine');
  const [line] = basket(app).viewBasketResponse?.item ?? [];
  if (!line) throw new Error('The basket is empty');
  const page = await drawInApp(
    app,
    <DeleteLine line={line} disabled={false} isFromReorder={false} />,
  );
  // The buttons appear one after another: the bin, its confirmation, then the last question. Each
  // press needs time to draw the next one, as getByRole throws if the button is missing.
  for (const button of [/Delete item:/, 'DELETE ITEM', 'OK']) {
    page.fireEvent.press(page.getByRole('button', { name: button }));
    await page.act(() => app.pass(500));
  }
  await page.act(() => app.pass(4000));
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Each way expects a signed-in creator with the menu of the first takeaway open and the group as
 * his basket. Some tests pick a way by its key, so a renamed key has to be changed there too.
 */
const WAYS_OUT: Record<string, (app: App) => Promise<unknown>> = {
  'a second group elsewhere': async (app) => {
    await openMenu(app, V3_5_STORE_ID);
    await act(app, createGroupOrder(LINK, 'Dinner'));
  },
  'another country': async (app) => {
    // Skips the first country of the list and takes the second.
    const [, ireland] = COUNTRY_DATA.data;
    if (!ireland) throw new Error('There is no other country');
    app.store.dispatch({ type: 'get_country_list_success', payload: COUNTRY_DATA });
    await act(app, chooseCountryAction(ireland));
  },
  'a time at which nothing is sold': async (app) => {
    const { showEmptyMenu } = await import('../MenuModule/Workers/basketAgainstMenu');
    await app.run(showEmptyMenu, V3_STORE_ID);
  },
  'the last dish': binOnlyLine,
  'a question about age that is refused': (app) =>
    act(
      app,
      removeLegalItems(basket(app).viewBasketResponse?.item ?? [], cartOf(app), V3_STORE_ID),
    ),
  'a cart of its own for another order type': async (app) => {
    // Builds a real cart for collection with one dish, then has the change of order type answer
    // with that cart. As missing_items is empty, there is nothing to ask about and the app moves
    // over at once.
    const url = `/consumer/cart?storeId=${V3_STORE_ID}`;
    const data = { service_type: 'collection', platform: 'ANDROID' };
    const cart = await app.send<{ resource_id: string }>({ method: 'POST', url, data });
    await friendAdds(app, String(cart?.resource_id), 'Fries');
    const body = { outcome: 'success', ...cart, added_items: [{}], missing_items: [] };
    app.service.local.setFault({ path: 'order/change', mode: 'replaced', body });
    await act(app, updateChangeOrdertypeAction('collection'));
  },
  'a sign-out': (app) => {
    // The request to close takes a second, so the sign-out has begun before its answer is there.
    app.service.local.setFault({ path: 'cart/group', delayMs: 1000 });
    return act(app, onLogoutAction());
  },
};

const NEWS = /^Your group order from .* is closed now$/;

describe('a creator is told that his group is closed, though only a friend has chosen yet,', () => {
  async function withFriendsDish() {
    const { app, groupId } = await withGroup([]);
    await friendAdds(app, groupId, 'Fries');
    // The app hasn’t heard of it yet.
    expect([basket(app).cartItems, linesOf(app, groupId).length]).toEqual([[], 1]);
    return { app, groupId };
  }

  it('when he adds a dish at another takeaway', async () => {
    const { app, groupId } = await withFriendsDish();
    await openMenu(app, V3_5_STORE_ID);
    await (await openDish(app, await plainDish(app))).press();
    // The whole list is compared, so a second banner would fail the test as much as a missing one.
    expect([groupOf(app, groupId), app.banners]).toEqual(['LOCKED', [expect.stringMatching(NEWS)]]);
  });

  it.each(['a second group elsewhere', 'another country'])('%s', async (way) => {
    const { app, groupId } = await withFriendsDish();
    await WAYS_OUT[way]?.(app);
    // Just the last banner is compared here, which leaves room for others that the way out may
    // show before it.
    expect([groupOf(app, groupId), app.banners.at(-1)]).toEqual([
      'LOCKED',
      expect.stringMatching(NEWS),
    ]);
  });
});

it('whoever leaves a group that is still empty is told so', async () => {
  const app = inTheUK(await startApp());
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  await joinGroup(app);
  await openMenu(app, V3_5_STORE_ID);
  await (await openDish(app, await plainDish(app))).press();
  expect(app.banners).toEqual([enGb.GO_LEFT_GROUP]);
});

it.each(Object.entries(WAYS_OUT))('%s closes the group that the basket was', async (_, leave) => {
  const { app, groupId } = await withGroup();
  await leave(app);
  await app.pass(4000);
  // Both halves matter: the app must hold another cart or none, and the back end must have closed
  // the old group.
  expect(cartOf(app)).not.toBe(groupId);
  expect(groupOf(app, groupId)).toBe('LOCKED');
});

it.each(['Fries', 'Garlic Bread'])(
  'a group goes on when its creator takes his only %s off, unaware of a friend’s dish',
  async (dish) => {
    const { app, groupId } = await withGroup([dish]);
    await friendAdds(app, groupId, 'Cola');
    await binOnlyLine(app);
    // The app believes that it takes off the last line, but the back end still has the Cola. The
    // group must survive that, and the Cola must then show up in the app's basket.
    expect([cartOf(app), groupOf(app, groupId)]).toEqual([groupId, 'ACTIVE']);
    const named = linesOf(app, groupId).map(({ item }) => item.name);
    expect(named).toEqual(['Cola']);
    expect(basket(app).viewBasketResponse?.item).toMatchObject([{ name: 'Cola' }]);
  },
);

/**
 * Each entry returns the app to go on with, because a restart gives a new one.
 */
const MEANWHILE: Record<string, (app: App) => Promise<App>> = {
  'the app runs on': async (app) => app,
  'the app is closed': (app) => app.restart(),
  'its creator signs out': async (app) => {
    await act(app, onLogoutAction());
    return app;
  },
};

it.each(Object.entries(MEANWHILE))(
  'a group is closed though the first request to do so gets lost, and %s',
  async (_, goOn) => {
    const { app, groupId } = await withGroup();
    // Just one request is lost, so a second try would succeed. After 1500 ms the group is still
    // open, which proves that the first try failed; the 10 seconds later leave time for another.
    app.service.local.setFault({ path: `cart/group/${groupId}`, mode: 'away', times: 1 });
    await openMenu(app, V3_5_STORE_ID);
    app.store.dispatch(createGroupOrder(LINK, 'Dinner'));
    await app.pass(1500);
    expect(groupOf(app, groupId)).toBe('ACTIVE');
    const next = await goOn(app);
    await next.pass(10_000);
    expect(groupOf(next, groupId)).toBe('LOCKED');
    // Once the group is closed nothing may remain on the list, whether the app ran on, was
    // restarted or was signed out in between.
    expect(next.store.getState().orderManagementState.leftGroups).toEqual([]);
  },
);

it('a group that can’t be closed any more leaves nothing of a user who signs out', async () => {
  const { app } = await withGroup();
  // With a 404 for every try the group can never be closed, yet its entry must not stay behind for
  // the next user.
  app.service.local.setFault({ path: 'cart/group', mode: 'error', status: 404 });
  await act(app, onLogoutAction());
  expect(app.store.getState().orderManagementState.leftGroups).toEqual([]);
});

/**
 * The status is the one expected after the creator has signed in again, not the one while he is
 * away.
 */
const ENDS: Record<string, [becomes: string, go: (app: App) => Promise<App>]> = {
  'goes on: he looks at his basket': [
    'ACTIVE',
    async (app) => {
      await act(app, viewBasketAction());
      return app;
    },
  ],
  'goes on: he looks at it, and closes the app': [
    'ACTIVE',
    async (app) => {
      await act(app, viewBasketAction());
      return app.restart();
    },
  ],
  'is closed: he leaves it': [
    'LOCKED',
    async (app) => {
      await act(app, resetBasket(true));
      return app;
    },
  ],
  'is closed: he leaves it, and another account takes over for a while': [
    'LOCKED',
    async (app) => {
      await act(app, resetBasket(true));
      await app.signIn('regular@yumvia.test');
      return app;
    },
  ],
};

it.each(Object.entries(ENDS))(
  'when he signs in again, the group of a creator whose session had ended %s',
  async (_, [status, findOut]) => {
    const { app, groupId } = await withGroup();
    // The session ends on the back end alone. The app still holds its token and finds out with a
    // later request, which is why each entry of ENDS starts with one.
    app.service.backEnd.sessions.end(app.store.getState().userSessionState.access_token ?? '');
    const next = await findOut(app);
    await next.pass(10_000);
    // While he is signed out the app no longer holds the group's cart, but the group stays open,
    // even if another account is signed in meanwhile.
    expect([cartOf(next) === groupId, groupOf(next, groupId)]).toEqual([false, 'ACTIVE']);
    // Only a sign-in by the form brings a waiting basket back.
    await (status === 'ACTIVE' ? signInByForm(next) : next.signIn());
    await next.pass(4000);
    // He gets the group's cart back just where he had not left it; a group that he had left is
    // closed now that he is back.
    expect([cartOf(next) === groupId, groupOf(next, groupId)]).toEqual([
      status === 'ACTIVE',
      status,
    ]);
    expect(next.store.getState().orderManagementState.leftGroups).toEqual([]);
  },
);

// Coleslaw can't be had for collection. "No" returns to the group with both dishes; "yes" gives up
// the Coleslaw and the group, and leaves the Fries in another cart.
it.each([
  ['no', 'ACTIVE', ['Fries', 'Coleslaw']],
  ['yes', 'LOCKED', ['Fries']],
] as const)(
  'an order type that a group’s dish can’t be had for asks before the group goes: %s',
  async (answer, status, dishes) => {
    const { app, groupId } = await withGroup(['Fries', 'Coleslaw']);
    await act(app, updateBasketAction(BASKET_UPDATE_TYPE.VIEW, null, 'TASTY10'));
    await act(app, updateChangeOrdertypeAction('collection'));
    // While the question is open the app already holds a different cart, but the group must not be
    // closed yet, or "no" would have nothing to return to.
    expect([cartOf(app) === groupId, groupOf(app, groupId)]).toEqual([false, 'ACTIVE']);
    // As every few seconds, for what friends add.
    await act(app, viewBasketAction());
    await act(app, answerItemQuestionAction('orderType', answer));
    // The coupon was set on the group's cart and has to be there after either answer.
    expect(basket(app).viewBasketResponse?.coupon_code).toBe('TASTY10');
    expect([cartOf(app) === groupId, groupOf(app, groupId)]).toEqual([answer === 'no', status]);
    expect(linesOf(app, cartOf(app)).map(({ item }) => item.name)).toEqual(dishes);
  },
);

it('a group outlives a dish that its creator can’t have', async () => {
  const { app, groupId } = await withGroup([]);
  const { INVALID_ITEM: message } = BASKET_ERROR_MESSAGE;
  // The back end refuses the dish, so the basket is as empty as before. An empty basket alone must
  // not count as leaving the group; one banner tells of the refusal.
  app.service.local.setFault({ path: `${groupId}/item`, mode: 'error', status: 422, message });
  const dish = dishNamed(app, 'Fries');
  await act(app, addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  expect([cartOf(app), groupOf(app, groupId)]).toEqual([groupId, 'ACTIVE']);
  expect([basket(app).cartItems, app.banners.length]).toEqual([[], 1]);
});

it('a group that another device has closed opens again with its basket', async () => {
  const { app, groupId } = await withGroup();
  const data = { status: 'LOCKED' };
  // Closes the group behind the app's back, so that the tap on a dish meets a closed group and
  // brings one banner. Drawing the basket is what opens it again.
  await app.send({ method: 'PUT', url: `/cart/group/${groupId}`, data });
  const dish = dishNamed(app, 'Cola');
  await act(app, addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []));
  expect(app.banners).toHaveLength(1);
  const { default: BasketScreen } = await import('./Screens/Basket/BasketScreen');
  const route = { key: 'basket', name: 'basket', params: {} } as const;
  const page = await drawInApp(app, <BasketScreen navigation={inFront} route={route} />);
  await page.act(() => app.pass(3000));
  expect(groupOf(app, groupId)).toBe('ACTIVE');
});

it('a group opens again though the answer to its lock was lost', async () => {
  const { app, groupId } = await withGroup();
  // The back end carries out the lock and only its answer is lost, as the next check shows. The
  // app therefore can't rely on having heard that the group is locked.
  app.service.local.setFault({ path: `cart/group/${groupId}`, mode: 'lost' });
  await act(app, groupOrderPaymentAction(true), updateGroupOrderStatus('LOCKED'));
  expect(groupOf(app, groupId)).toBe('LOCKED');
  // Clears the fault first, as otherwise the answer to the reopening would be lost too.
  app.service.local.setFault({});
  const { swipeBack } = await import('../QuickCheckoutModule/Workers/swipeBack');
  await app.run(swipeBack);
  expect([groupOf(app, groupId), basket(app).groupOrderData?.status]).toEqual(['ACTIVE', 'ACTIVE']);
});

describe('whoever goes on with his group after he has signed in again', () => {
  // Prepares the group, signs out, which locks it, and signs in again. This sign-in is not the one
  // by the form, so the basket does not come back by itself and resumeOwnGroup has to fetch it.
  async function resumed(dishes: readonly string[], prepare?: (app: App) => Promise<unknown>) {
    const { app, groupId } = await withGroup(dishes);
    await prepare?.(app);
    await act(app, onLogoutAction());
    expect(groupOf(app, groupId)).toBe('LOCKED');
    await app.signIn();
    const { resumeOwnGroup } = await import('./Workers/resumeOwnGroup');
    await app.run(resumeOwnGroup, groupId);
    await app.pass(4000);
    return { app, groupId };
  }

  it('keeps its instructions and the points that pay for it', async () => {
    const { app, groupId } = await resumed(['Fries'], (before) =>
      act(
        before,
        updateBasketAction(BASKET_UPDATE_TYPE.VIEW, 'No nuts please'),
        applyRedeemAction(true),
      ),
    );
    expect(basket(app)).toMatchObject({
      orderInstructions: 'No nuts please',
      isRedeemApplied: true,
      viewBasketResponse: { redeem: true },
    });
    // No instructions are passed here, so the text that reaches the back end must come from what
    // the app has kept.
    await act(app, updateBasketAction(BASKET_UPDATE_TYPE.SWIPE_CHECKOUT));
    expect(app.service.backEnd.carts.get(groupId).comments).toBe('No nuts please');
  });

  it('can fill it though it had no dishes yet', async () => {
    const { app, groupId } = await resumed([]);
    // An empty cart must not be taken for a finished group: both the back end and the app have to
    // show it as open.
    expect([cartOf(app), groupOf(app, groupId)]).toEqual([groupId, 'ACTIVE']);
    expect(basket(app).groupOrderData?.status).toBe('ACTIVE');
  });
});
