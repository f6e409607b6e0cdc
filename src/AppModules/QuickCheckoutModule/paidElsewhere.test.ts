/*
 * Covers what happens when the basket at the service is no longer the one on the page. The first
 * group changes the cart behind the app's back and checks that the press either stops with a
 * message or pays what was shown. The second group has the order paid already, or its outcome
 * unknown, and checks that it is opened, not paid again. Changes from elsewhere go through onCart
 * or app.send or are made in the service's own data, so the store knows nothing of them until the
 * app asks.
 */
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, addElsewhere, atCheckout, attempts, cartOf, payPress } from '#/testing/checkout';
import { dishNamed } from '#/testing/menus';
import type { App } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { addOnsNamed } from '../../../service/testCart';
import { updateBasketAction, viewBasketAction } from '../BasketModule/BasketActions';
import { setOrderInstructionsAction } from '../BasketModule/BasketCheckoutActions';
import { proceedToGOPaymentAction } from '../BasketModule/BasketGroupActions';
import { addOnItemButtonTappedAction } from '../BasketModule/BasketLineActions';
import { setUserSelelctedPreorderSlot } from '../PreorderModule/PreorderActions';

const TRACKING = expect.stringContaining('order_tracking');
const basket = (app: App) => app.store.getState().basketState;

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/**
 * Sends the request directly, not through an action, so the page goes on showing the old basket.
 */
const onCart = (app: App, path: string, data: object) =>
  app.send({ method: 'PUT', url: `/consumer/cart/${cartOf(app)}${path}`, data });

/** Pays the same cart in another tab. */
const payElsewhere = (app: App) => onCart(app, '/confirm', { payment: 'CASH' });

function addFries(app: App) {
  const fries = dishNamed(app, 'Fries');
  return addOnItemButtonTappedAction(fries.id, 1, 'ADD', fries, false, []);
}

describe('nothing is paid but what the page showed', () => {
  interface Change {
    readonly orderType?: 'delivery';
    /**
     * May return a promise or nothing, since a case can start something and leave it unfinished on
     * purpose; the test awaits either.
     */
    readonly begin: (app: App) => Promise<void> | void;
  }
  const CHANGES: Readonly<Record<string, Change>> = {
    'another device adds a dish': { begin: addElsewhere },
    'a dish is on its way to the basket': {
      begin(app) {
        // The answer takes three seconds and the action is dispatched without waiting for it, so
        // the press comes while the dish is still under way.
        app.service.local.setFault({ path: '/item/', delayMs: 3000 });
        app.store.dispatch(addFries(app));
      },
    },
    'the order becomes one for collection': {
      orderType: 'delivery',
      begin(app) {
        app.service.local.setFault({ path: 'order/change', delayMs: 3000 });
        app.store.dispatch(updateChangeOrdertypeAction('collection'));
      },
    },
  };

  it.each(Object.entries(CHANGES))('when %s', async (_, { orderType, begin }) => {
    const app = await atCheckout({ dishes: ['Fries', 'Fries', 'Fries', 'Cola'], orderType });
    await begin(app);
    await act(app, payPress());
    // The first press only brings the new total to the page. No attempt may reach the service for
    // a price the user hasn't seen.
    expect([attempts(app), app.banners]).toEqual([[], [enGb.PAYMENT_TOTAL_CHANGED]]);
    // Rounding is needed because 4.6 * 100 gives 459.99999999999994 in floating point, where the
    // attempts say 460.
    const pence = Math.round(Number(basket(app).viewBasketResponse?.total?.value) * 100);
    await act(app, payPress());
    expect(attempts(app)).toEqual([`CASH ${pence} paid`]);
  });

  it('when another device has changed a dish, and the price is the same', async () => {
    const app = await atCheckout();
    // The confirmation fails at both presses, as the fault isn't lifted, so the basket is still
    // there to be compared at the end.
    app.service.local.setFault({ mode: 'error', path: 'confirm' });
    await act(app, payPress());
    const { carts } = app.service.backEnd;
    const cart = carts.get(String(cartOf(app)));
    // Puts new lines in place of the old ones for the same dishes. The total stays equal, so only
    // the line ids can give the change away.
    const lines = cart.lines.map(carts.newLine);
    carts.keep({ ...cart, lines });
    await act(app, payPress());
    // The page has to have taken over the service's lines, which shows in the ids.
    const shown = basket(app).viewBasketResponse?.item ?? [];
    expect(shown.map(({ id }) => Number(id))).toEqual(lines.map(({ id }) => id));
  });

  it('when another tab has told the service its own, empty notes', async () => {
    const app = await atCheckout();
    const comments = 'No nuts, I am allergic';
    await act(app, setOrderInstructionsAction(comments), updateBasketAction('view'));
    // The other tab wipes the notes at the service after this page has told them. The press has to
    // tell them again, or an allergy would go unmentioned in the order.
    await onCart(app, '', { comments: '' });
    const id = Number(cartOf(app));
    await act(app, payPress());
    expect(app.service.backEnd.orders.placed(id)?.cart).toMatchObject({ comments });
  });

  it('when another tab has taken a dish out', async () => {
    const app = await atCheckout();
    const [line] = basket(app).viewBasketResponse?.item ?? [];
    const url = `/consumer/cart/${cartOf(app)}/item/${line?.id}`;
    await app.send({ method: 'DELETE', url });
    await act(app, payPress());
    // The message is about the order, not its total, as a dish is missing. The second press
    // accepts what the page now shows.
    expect([attempts(app), app.banners]).toEqual([[], [enGb.ORDER_HAS_CHANGED]]);
    await act(app, payPress());
    expect(attempts(app)).toEqual([expect.stringMatching(/ paid$/)]);
  });

  it('when another tab wants the onions after all', async () => {
    const app = await atCheckout();
    const { carts, menus } = app.service.backEnd;
    const cart = () => carts.get(cartOf(app));
    // The third name is the onion, at index 2, and it alone gets the modifier; size and base stay
    // as they are.
    const choose = (modifier: string) =>
      addOnsNamed(menus.of(cart().store), '10 inch', 'Classic', 'Onion').map((one, at) =>
        at === 2 ? { ...one, modifier } : one,
      );
    const order = (modifier: string) =>
      app.send({
        method: 'POST',
        url: `/consumer/cart/${cartOf(app)}/item/${dishNamed(app, 'Margherita').id}`,
        data: { quantity: 1, addons: choose(modifier) },
      });
    // The page is shown a pizza without onion. Then that line is replaced by the same pizza with
    // the modifier NONE, so the two baskets differ in a single modifier and the line's id.
    await order('NO');
    await act(app, updateBasketAction('view'));
    const [without] = cart().lines.slice(-1);
    await app.send({ method: 'DELETE', url: `/consumer/cart/${cartOf(app)}/item/${without?.id}` });
    await order('NONE');
    await act(app, payPress());
    expect([attempts(app), app.banners]).toEqual([[], [enGb.ORDER_HAS_CHANGED]]);
  });

  it('when another tab has chosen a time', async () => {
    const app = await atCheckout();
    await onCart(app, '', { pre_order_time: '2026-06-05 21:00:00' });
    await act(app, payPress());
    // This page showed no time, so the order is paid without one, whatever the other tab had set.
    expect(app.service.backEnd.ledger.all()).toMatchObject([{ outcome: 'paid', slot: null }]);
  });

  it('when the cart hasn’t been told of its time', async () => {
    const app = await atCheckout();
    // The time is put in the store alone. The press has to pass it on to the cart first, and the
    // ledger shows it with seconds added: 21:00 becomes 21:00:00.
    app.store.dispatch(setUserSelelctedPreorderSlot('2026-06-05 21:00', V3_STORE_ID));
    await act(app, payPress());
    const slot = '2026-06-05 21:00:00';
    expect(app.service.backEnd.ledger.all()).toMatchObject([{ outcome: 'paid', slot }]);
  });
});

describe('an order that is paid already opens', () => {
  // Different ways of running into the paid order. They share one set of expectations, so each has
  // to end in the same place.
  const FINDS: Readonly<Record<string, (app: App) => Promise<unknown>>> = {
    'at the next press': (app) => act(app, payPress()),
    'when a dish is added': (app) => act(app, addFries(app)),
    'when the basket is loaded': (app) => act(app, updateBasketAction('view')),
    'when the basket is loaded again before the order is found': async (app) => {
      // The look-up takes a second and the basket is loaded again after half of it, so two
      // findings overlap. Just one banner may come of them.
      app.service.local.setFault({ path: 'consumer/orders', delayMs: 1000 });
      app.store.dispatch(viewBasketAction());
      await app.pass(500);
      await act(app, viewBasketAction());
    },
    'when its group is to be locked': (app) =>
      act(app, proceedToGOPaymentAction({ paymentType: 'CASH' })),
  };
  it.each(Object.entries(FINDS))('%s', async (_, find) => {
    const app = await atCheckout();
    await payElsewhere(app);
    await find(app);
    // The single attempt is the one made in the other tab; finding the order must not add a
    // second.
    expect([attempts(app), app.opened()]).toEqual([['CASH 460 paid'], TRACKING]);
    expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
    expect(basket(app)).toMatchObject({
      createBasketResponse: null,
      showOrderProcessingLoader: false,
    });
  });

  it('or is spoken of, when nobody can look it up', async () => {
    const app = await atCheckout();
    await payElsewhere(app);
    app.service.local.setFault({ path: 'consumer/orders', mode: 'away' });
    await act(app, viewBasketAction());
    // The order can't be opened without the look-up, so the app says only that it might have been
    // processed.
    expect(app.banners).toEqual(['Order might have been processed. Please check and retry.']);
  });

  it('after a launch that ended in the middle of the payment', async () => {
    const first = await atCheckout();
    first.service.local.setFault({ path: 'confirm', mode: 'lost' });
    // With the answer to the payment lost and the look-up slow, the launch ends before the app
    // knows the outcome. The next launch has to find out from the service.
    first.service.local.setFault({ path: 'consumer/orders', delayMs: 5000 });
    first.store.dispatch(payPress());
    const app = await first.restart();
    app.service.local.setFault({});
    await act(app, updateBasketAction('view'));
    expect([attempts(app), app.opened()]).toEqual([['CASH 460 paid'], TRACKING]);
  });

  it('at the press after one of which nobody could say what became', async () => {
    const app = await atCheckout();
    app.service.local.setFault({ path: 'confirm', mode: 'lost' });
    app.service.local.setFault({ path: 'consumer/orders', mode: 'away' });
    await act(app, payPress());
    expect(app.banners).toEqual(['Order might have been processed. Please check and retry.']);
    // As long as the outcome is unknown, both dishes stay in the basket and nothing opens;
    // emptying it could lose an order that wasn't placed.
    expect([app.opened(), basket(app).viewBasketResponse?.item]).toMatchObject(['', [{}, {}]]);
    app.service.local.setFault({});
    // The next press looks for the earlier order before it pays, so there is still one attempt in
    // all.
    await act(app, payPress());
    expect([attempts(app), app.opened()]).toEqual([['CASH 460 paid'], TRACKING]);
  });
});

it('leaves the basket to the payment that runs, also when it is looked at meanwhile', async () => {
  const app = await atCheckout();
  app.service.local.setFault({ path: 'confirm', mode: 'lost' });
  app.service.local.setFault({ path: 'consumer/orders', delayMs: 2000 });
  app.store.dispatch(payPress());
  // The look-up takes two seconds. The basket is viewed at 1000 ms and checked at 1500 ms, when
  // the payment is still running and both dishes have to be there.
  await app.pass(1000);
  app.store.dispatch(viewBasketAction());
  await app.pass(500);
  expect(basket(app).viewBasketResponse?.item).toHaveLength(2);
  await app.pass(5000);
  expect([attempts(app), app.opened()]).toEqual([['CASH 460 paid'], TRACKING]);
  // One banner, although both the payment and the view could have announced the order.
  expect(app.banners).toEqual([enGb.YOUR_ORDER_HAS_ALREADY_BEEN_PROCESSED]);
});
