/*
 * Brings a customer to the checkout with notes, a time, a tip, a saved card and often points or a
 * coupon, then makes the app replace his cart and checks what the new one holds. The replacement
 * follows from a change of order type, or from a yes to the question about dishes that can't be
 * had. Results are read on two sides, the cart in the back end and basketState in the app, because
 * either could be right while the other is not. Banners are compared as well, so that a loss is
 * told of once and a success not at all. Orders that are placed again and group orders follow the
 * same pattern.
 */
import type { AppAction } from '#/App/allActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { reOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { setUserSelelctedPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { getCardDetailsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import { handlePaymentOptionClick } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { act, atCheckout, attempts, type Customer, cartOf, payPress } from '#/testing/checkout';
import { dishNamed, fillBasket } from '#/testing/menus';
import { closeOrder, placeOrder } from '#/testing/orders';
import type { App } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import { knownStore } from '../../../service/requestedStore';
import { updateBasketAction, viewBasketAction } from './BasketActions';
import { answerItemQuestionAction } from './BasketChangeActions';
import {
  applyRedeemAction,
  isRedeemAppliedStatus,
  lookupCouponAction,
  selectedDriverTipsItem,
  setOrderInstructionsAction,
  updateCustomFields,
  updateDriverTips,
  updateUserPaymentMode,
} from './BasketCheckoutActions';
import { createGroupOrder } from './BasketGroupActions';

const CARD = 'CARD_FROM_LIST';
const collect = updateChangeOrdertypeAction('collection');
const basket = (app: App) => app.store.getState().basketState;
const cart = (app: App) => app.service.backEnd.carts.get(cartOf(app));
/**
 * Ticking or unticking the points takes both actions, so they are kept as a pair and spread into
 * act.
 */
const press = (isOn: boolean) => [applyRedeemAction(isOn), isRedeemAppliedStatus(isOn)];

/** Every bill that was shown since the list was emptied. */
const billsOf = (app: App) =>
  app.actions.flatMap((action) =>
    action.type === 'view_basket_success' ? (action.payload ?? []) : [],
  );

// The void drops the spy, because Jest accepts nothing but a promise or undefined from a hook.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** Somebody has added to his order all that goes with it, and pays by a saved card. */
async function withChoices(
  help: readonly AppAction[],
  { isBare = true, ...customer }: Customer & { readonly isBare?: boolean },
) {
  const app = await atCheckout(customer, { settings: { 'habits.begins_carts_bare': isBare } });
  // The saved cards are fetched first, since the next step picks one of them by its id, 7001.
  await act(app, getCardDetailsAction('checkout', SAVED_CARD_FROM_SCREEN.CART));
  await act(app, handlePaymentOptionClick({ paymentType: CARD, cardId: 7001 }));
  const customerResponse = [{ label: 'Hall', value: 'North Hall' }];
  await act(app, updateCustomFields({ actualData: null, customerResponse }, true));
  await act(app, setUserSelelctedPreorderSlot('2026-06-05 20:00', V3_STORE_ID));
  await act(app, setOrderInstructionsAction('Ring twice'), updateBasketAction('view'));
  await act(app, ...help, updateDriverTips('10%'), selectedDriverTipsItem(10, 1));
  // Emptied last, so that a banner found later belongs to the step under test and not to these
  // preparations.
  app.banners.length = 0;
  return app;
}

const answerYes = (cause: 'orderType' | 'payment') => answerItemQuestionAction(cause, 'yes');

/** Each makes a new cart at its last step. */
const WAYS: Record<
  string,
  [
    orderType: 'delivery' | 'collection',
    third: string,
    first: (app: App) => AppAction[],
    last: AppAction,
  ]
> = {
  'another order type': ['delivery', 'Cola', () => [], collect],
  'a dish that isn’t served so': ['delivery', 'Coleslaw', () => [collect], answerYes('orderType')],
  'a dish that a payment finds sold out': [
    'collection',
    'Cola',
    (app) => {
      // The dish is sold out in the back end alone. The menu in the app has not been read again,
      // so it is the payment that finds out and leads to the question.
      const { id } = dishNamed(app, 'Cola');
      app.service.backEnd.dishes.change(V3_STORE_ID, Number(id), { soldOut: true });
      return [payPress(CARD, '123')];
    },
    answerYes('payment'),
  ],
};

describe.each(Object.entries(WAYS))(
  'the new cart after %s',
  (_, [orderType, third, first, last]) => {
    const dishes = ['Nuggets', 'Onion Rings', third];

    it.each([true, false])('has all that was chosen, begin it bare or not: %s', async (isBare) => {
      const app = await withChoices(press(true), { orderType, dishes, isBare });
      const old = cartOf(app);
      await act(app, ...first(app));
      // Emptied after the preparing steps, so that billsOf sees just the bills of the last one.
      // The set of their totals must have size 1, which fails for two different totals and also
      // when no bill came at all.
      app.actions.length = 0;
      await act(app, last);
      // The old cart has all the choices anyway, so the checks below would prove nothing if it
      // were still in use.
      expect(cartOf(app)).not.toBe(old);
      expect(cart(app)).toMatchObject({
        usesPoints: true,
        comments: 'Ring twice',
        tip: { percent: 10 },
        slot: '2026-06-05 20:00:00',
        answers: [{ value: 'North Hall' }],
      });
      expect(basket(app)).toMatchObject({ isRedeemApplied: true, orderInstructions: 'Ring twice' });
      // Nobody reads a total that isn’t the one to pay.
      expect(new Set(billsOf(app).map(({ total }) => total?.value)).size).toBe(1);
      expect(app.banners).toEqual([]);
    });
  },
);

it('keeps its coupon, and nobody is told otherwise', async () => {
  // Coleslaw isn't served for collection, so the change stops at a question and the new cart comes
  // with the answer.
  const dishes = ['Nuggets', 'Onion Rings', 'Coleslaw'];
  const coupon = lookupCouponAction('FIVER', V3_STORE_ID);
  const app = await withChoices([coupon], { orderType: 'delivery', dishes });
  await act(app, collect);
  await act(app, answerYes('orderType'));
  expect([cart(app).couponCode, basket(app).couponApplied, app.banners]).toEqual([
    'FIVER',
    'FIVER',
    [],
  ]);
});

it('keeps its notes though points were ticked before it was told', async () => {
  const dishes = ['Nuggets', 'Onion Rings', 'Coleslaw'];
  const app = await withChoices([], { orderType: 'delivery', dishes });
  // The points are ticked while the question is still open, so this change to the basket falls
  // between the choice of the notes and the making of the new cart.
  await act(app, collect, ...press(true));
  await act(app, answerYes('orderType'));
  expect(cart(app)).toMatchObject({ comments: 'Ring twice', usesPoints: true });
});

describe('points for a new cart', () => {
  const dishes = ['Nuggets', 'Onion Rings'];

  it('stay off when their customer takes them off meanwhile', async () => {
    const app = await withChoices(press(true), { orderType: 'delivery', dishes });
    // The delay keeps the filling of the new cart open for a second. The points are taken off 300
    // ms after it began, when the cart may already have been told of them.
    app.service.local.setFault({ path: 'consumer/cart', delayMs: 1000 });
    app.store.dispatch(collect);
    await app.until(({ basketState }) => basketState.move.at === 'filling');
    await app.pass(300);
    await act(app, ...press(false));
    expect([cart(app).usesPoints, basket(app).isRedeemApplied]).toEqual([false, false]);
  });

  it('stay on when it is told of the order only at the second try', async () => {
    const app = await withChoices(press(true), { orderType: 'delivery', dishes });
    const { service } = app;
    const { fetch } = service;
    service.fetch = async (request) => {
      // A request body can be read just once, so the text is taken from a clone and the request
      // itself stays fit to send.
      if (!(await request.clone().text()).includes('"sending":"collection"')) return fetch(request);
      // The real fetch is put back before the throw, so a single request fails and the next try
      // goes through.
      service.fetch = fetch;
      throw new TypeError('fetch failed');
    };
    await act(app, collect);
    await app.pass(5000);
    expect([cart(app).usesPoints, basket(app).isRedeemApplied]).toEqual([true, true]);
  });

  const REFUSALS: Record<string, (app: App) => void> = {
    'there are too few': ({ service }) =>
      void jest.spyOn(service.backEnd.purses, 'points').mockReturnValue(1),
    'their request fails': ({ service }) => {
      const { fetch } = service;
      // This wrapper stays in place, so a repeated request for the points fails like the first,
      // while requests without 'redeem' in their body pass.
      service.fetch = async (request) => {
        if ((await request.clone().text()).includes('redeem')) throw new TypeError('fetch failed');
        return fetch(request);
      };
    },
  };

  it.each(Object.entries(REFUSALS))('are told of when %s', async (_, refuse) => {
    const app = await withChoices(press(true), { orderType: 'delivery', dishes });
    refuse(app);
    await act(app, collect);
    // Losing the points costs one banner, but the change of order type itself still goes through
    // and the move comes to rest.
    expect([basket(app).isRedeemApplied, app.banners.length]).toEqual([false, 1]);
    expect(basket(app)).toMatchObject({ orderType: 'collection', move: { at: 'rest' } });
  });
});

describe.each([false, true])(
  'with a service that keeps notes when it is told none: %s',
  (isKept) => {
    const NEW = 770_002;
    const TO_COLLECT = 880_013;

    /** An order with notes is placed again, which brings them along. */
    async function orderAgain() {
      const app = await atCheckout({}, { settings: { 'habits.repeats_notes': true } });
      const { service } = app;
      const { fetch } = service;
      // Empty notes are cut out of the request, so the service isn't told that they were deleted
      // and keeps those it has. Notes with text in them don't match and pass unchanged.
      if (isKept)
        service.fetch = async (request) => {
          const body = (await request.clone().text()).replace('"comments":"",', '');
          // A request without a body goes on as it is, because a GET can't be rebuilt with one.
          return fetch(body ? new Request(request, { body }) : request);
        };
      placeOrder(app, NEW, TO_COLLECT, () => ({ comments: 'No nuts' }));
      closeOrder(app, NEW);
      const { reOrderWorkers } = await import('../OrderManagementModule/OrderManagementSaga');
      // The workers must be running before the action is dispatched, as a saga doesn't hear what
      // was sent before it began.
      await app.load(reOrderWorkers);
      await act(app, reOrderAction(NEW, V3_STORE_ID, 'collection'));
      await act(app, updateBasketAction('view'));
      return app;
    }

    async function paidNotes(app: App) {
      // Read before the payment, so that the placed order can be found by its cart whatever
      // becomes of the basket.
      const id = cartOf(app);
      await act(app, updateUserPaymentMode('CASH'));
      await act(app, payPress());
      expect(attempts(app)).toHaveLength(1);
      return app.service.backEnd.orders.placed(id)?.cart.comments;
    }

    it('an order that is placed again shows its notes', async () => {
      const app = await orderAgain();
      expect(basket(app).orderInstructions).toBe('No nuts');
      expect(await paidNotes(app)).toBe('No nuts');
    });

    it('the kitchen reads none that were deleted', async () => {
      const app = await orderAgain();
      await act(app, setOrderInstructionsAction(''), updateBasketAction('view', ''));
      // Reading the basket again gives a service that kept the old notes the chance to bring them
      // back, and the update after it would then send them on.
      await act(app, viewBasketAction(), updateBasketAction('view'));
      expect(basket(app).orderInstructions).toBe('');
      // An empty text or a single hyphen both count as no notes.
      expect(await paidNotes(app)).toMatch(/^-?$/);
    });
  },
);

it.each([
  ['some of its dishes', ['Nuggets', 'Coleslaw']],
  ['all of them', ['Coleslaw']],
])('a group that ends with %s is told of once', async (_, dishes) => {
  // Both rows contain Coleslaw, which can't be collected. In the second it is the only dish, so
  // nothing remains for a new cart, and the group must still be closed and told of.
  const app = await atCheckout({ orderType: 'delivery' });
  await act(app, createGroupOrder('https://yumvia.test/york/ouse-bridge/ordernow', 'Lunch'));
  await fillBasket(app, dishes);
  const groupId = cartOf(app);
  app.banners.length = 0;
  await act(app, collect);
  // While the question is open the group has not ended, so nothing may be said yet.
  expect(app.banners).toEqual([]);
  await act(app, answerYes('orderType'));
  expect(app.service.backEnd.carts.get(groupId).group?.status).toBe('LOCKED');
  expect(app.banners).toEqual([
    `Your group order from ${knownStore(V3_STORE_ID).name} is closed now`,
  ]);
});
