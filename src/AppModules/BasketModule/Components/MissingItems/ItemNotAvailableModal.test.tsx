/*
 * Checks the question that the basket asks when lines can't be had: after a change of order type,
 * at a chosen time, or because dishes have sold out. withQuestion opens the menu, fills the basket
 * and draws the modal before there is anything to ask. A test then dispatches what raises the
 * question, reads it with says and answers it with press. Both act and press let 4000 ms pass, so
 * that the answers of the service are in before a check. Texts, lines, cart and order type are
 * often compared together, as an answer has to change or restore them as one.
 */
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import {
  getOrderVolumeOnPreOrderSlots,
  getPreorderSlotsFormAPISAction,
  updateUserSelectedPreorderSlotAction,
} from '#/AppModules/PreorderModule/PreorderActions';
import { addMissingItemsOnPayAction } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import {
  getStoreAndSyncMenuAction,
  storeConfigResponseAction,
  updateConfigurationAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { timeOf } from '#/testing/timeOf';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { removeCoupon, updateBasketAction } from '../../BasketActions';
import { selectedDriverTipsItem, updateDriverTips } from '../../BasketCheckoutActions';

type Action = Parameters<App['store']['dispatch']>[0];

/**
 * A time at which Chicken Wrap can be had, so that it gets into the basket before a later slot
 * rules it out.
 */
const NOON: Launch = { time: '2026-06-05T12:00:00+01:00' };
const ASK = 'Do you want to continue?';
const collect = updateChangeOrdertypeAction('collection');

/**
 * With above set, another screen is opened over the basket and the navigation handed to the modal
 * says that it isn't in front.
 */
async function withQuestion(
  names: readonly string[],
  launch?: Launch,
  isFromBasket = true,
  above?: 'checkout' | 'basket_location_request_modal',
) {
  const app = inTheUK(await startApp(launch));
  app.store.dispatch(updateConfigurationAction({ basket_store_id: V3_STORE_ID }));
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, names);
  const { ItemNotAvailableModal } = await import('./ItemNotAvailableModal');
  const { NavigationContext } = await import('@react-navigation/native');
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  if (above) handleNavigation(above);
  const navigation = { ...inFront, isFocused: () => !above };
  const page = await drawInApp(
    app,
    <NavigationContext value={navigation as never}>
      <ItemNotAvailableModal isFromBasket={isFromBasket} />
    </NavigationContext>,
  );
  const { selectOrderType } = await import('#/K3VBaseModule/Selectors/OrderTypeSelectors');
  const basket = () => app.store.getState().basketState;
  return {
    app,
    basket,
    // Cuts off the last two texts, the labels of the two buttons. When nothing is asked there are
    // no texts at all, and this gives an empty string.
    says: () => textsOf(page.toJSON()).slice(0, -2).join('\n'),
    lines: () => basket().viewBasketResponse?.item?.map(({ name }) => name) ?? [],
    // Tells carts apart: a new id means that the basket has moved to another cart, the old one
    // that it was kept or brought back.
    cart: () => basket().createBasketResponse?.resource_id,
    orderType: () => selectOrderType(app.store.getState()),
    // Dispatches all its actions before any time passes, so that several given at once overlap as
    // quick presses would.
    act: (...actions: Action[]) =>
      page.act(async () => {
        for (const action of actions) app.store.dispatch(action);
        await app.pass(4000);
      }),
    async press(name: string) {
      page.fireEvent.press(page.getByRole('button', { name }));
      await page.act(() => app.pass(4000));
    },
  };
}

// Silenced in each test here, so a new warning from this code won't show in their output.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

describe('an order type that leaves lines out', () => {
  it('YES goes on without them, with notes, coupon and tip', async () => {
    // Coleslaw is the one of these that can't be collected; the tests below count on that too.
    const test = await withQuestion(['Fries', 'Nuggets', 'Coleslaw']);
    await test.act(updateBasketAction('view', 'No salt', 'TASTY10'));
    await test.act(selectedDriverTipsItem(10, 2), updateDriverTips('10%'));
    // Kept to show further down that YES has put another cart in its place.
    const old = test.cart();
    await test.act(collect);
    expect(test.says()).toBe(
      `Some of the items in your basket aren’t available for collection\n${ASK}`,
    );
    await test.press('YES');
    expect([test.says(), test.lines(), test.orderType()]).toEqual([
      '',
      ['Fries', 'Nuggets'],
      'collection',
    ]);
    expect(test.cart()).not.toBe(old);
    expect(test.basket().viewBasketResponse).toMatchObject({
      comments: 'No salt',
      coupon_code: 'TASTY10',
      driver_tip: { percent: 10 },
    });
    // A dish added afterwards joins the lines that were kept, so later requests go to the new cart
    // as well.
    await fillBasket(test.app, ['Cola']);
    expect(test.lines()).toEqual(['Fries', 'Nuggets', 'Cola']);
  });

  it('NO brings all back, and the next question is a new one', async () => {
    const test = await withQuestion(['Fries', 'Coleslaw'], undefined, false);
    const old = test.cart();
    // Goes round twice, because an answer left over from the first round could settle or hide the
    // second question.
    for (const _ of [1, 2]) {
      await test.act(collect);
      await test.press('NO');
      expect([test.says(), test.cart(), test.orderType()]).toEqual(['', old, 'delivery']);
    }
    // Coleslaw is still there beside the new dish, so NO has brought back the old cart itself and
    // not a copy without it.
    await fillBasket(test.app, ['Cola']);
    expect(test.lines()).toEqual(['Fries', 'Coleslaw', 'Cola']);

    // Missing lines that a payment reports have changed neither cart nor order type.
    const payload = { added_items: [{}], missing_items: [{}] };
    await test.act(addMissingItemsOnPayAction(payload, old));
    expect(test.says()).toBe(`Some items in your basket are no longer available\n${ASK}`);
    await test.press('NO');
    expect([test.says(), test.cart(), test.orderType()]).toEqual(['', old, 'delivery']);
  });

  it.each([
    ['left to the checkout that covers the basket', 'checkout', false],
    ['asked before where to deliver to', 'basket_location_request_modal', true],
  ] as const)('is %s', async (_, above, isAsked) => {
    const test = await withQuestion(['Fries', 'Coleslaw'], undefined, true, above);
    await test.act(collect);
    // The question waits in the store in both cases; what differs is only whether this modal shows
    // it.
    expect([test.says().includes(ASK), test.basket().move.at]).toEqual([isAsked, 'question']);
  });

  it('is asked about at the basket’s own takeaway only', async () => {
    const test = await withQuestion(['Fries', 'Coleslaw']);
    await test.act(collect);
    const question = test.says();
    // Kept so that the basket's own takeaway can be put back below. The question is hidden in the
    // meantime, not dropped, and returns word for word.
    const own = test.app.store.getState().appState.storeConfigResponse;
    // A link opens another one, after a new start.
    await test.act(storeConfigResponseAction({ ...own, id: V2_STORE_ID }));
    expect(test.says()).toBe('');
    await test.act(storeConfigResponseAction(own));
    expect(test.says()).toBe(question);
  });

  it('NO shows the bill without the coupon, which the change has taken off', async () => {
    const test = await withQuestion(['Fries', 'Coleslaw']);
    await test.act(updateBasketAction('view', null, 'TASTY10'));
    expect(test.basket().viewBasketResponse?.coupon_code).toBe('TASTY10');
    // Sent in one go, so the coupon is taken off while the change to collection is still under
    // way. NO must then not bring back the earlier bill with TASTY10 on it.
    await test.act(collect, removeCoupon(), updateBasketAction('coupon', null, ''));
    await test.press('NO');
    expect(test.basket().viewBasketResponse?.coupon_code).toBe('');
  });

  it('that leaves out everything: YES empties the basket, the menu keeps the type', async () => {
    const test = await withQuestion(['Coleslaw']);
    await test.act(collect);
    expect(test.says()).toMatch(/^None of the items .* for collection/);
    await test.press('YES');
    // With no line left there is no cart to go on with, so its id is gone, while the order type
    // stays as chosen.
    expect([test.cart(), test.lines(), test.orderType()]).toEqual([undefined, [], 'collection']);
  });

  it('is asked about again when the new cart can’t be had', async () => {
    const test = await withQuestion(['Fries', 'Coleslaw']);
    const old = test.cart();
    await test.act(collect);
    // Set only once the question is there: the change itself has gone through, and it is the cart
    // wanted after YES that fails.
    test.app.service.local.setFault({ mode: 'away', path: 'consumer/cart' });
    await test.press('YES');
    expect(test.says()).toMatch(/for collection/);
    expect(test.app.banners).toHaveLength(1);
    test.app.service.local.setFault({ mode: 'normal' });
    // The failed YES must leave the old cart usable, so NO still leads back to it and it takes
    // another dish.
    await test.press('NO');
    await fillBasket(test.app, ['Cola']);
    expect([test.cart(), test.lines()]).toEqual([old, ['Fries', 'Coleslaw', 'Cola']]);
  });
});

describe('a time at which lines can’t be had', () => {
  // Six and a half hours after NOON on the same day, when Chicken Wrap can no longer be had.
  const EVENING = '2026-06-05 18:30';
  const choose = updateUserSelectedPreorderSlotAction({ value: EVENING }, null, V3_STORE_ID);

  it('YES takes them out', async () => {
    const test = await withQuestion(['Fries', 'Chicken Wrap'], NOON);
    await test.act(choose);
    expect(test.says()).toBe(
      `Some of the items in your basket aren’t available at the time you chose\n${ASK}`,
    );
    await test.press('YES');
    expect([test.says(), test.lines(), timeOf(test.app)]).toEqual(['', ['Fries'], EVENING]);
  });

  it('YES takes them out of the new cart when another order type’s is on its way', async () => {
    const test = await withQuestion(['Fries', 'Chicken Wrap'], NOON);
    // The cart takes 900 ms and the timer fires after 300, so the time is chosen while the new
    // cart is on its way. The timer has to be set before act, which moves the time on past both.
    test.app.service.local.setFault({ path: 'consumer/cart', delayMs: 900 });
    setTimeout(() => test.app.store.dispatch(choose), 300);
    await test.act(updateChangeOrdertypeAction('collection'));
    await test.press('YES');
    expect([test.says(), test.lines(), test.orderType()]).toEqual(['', ['Fries'], 'collection']);
  });

  it('NO goes back to the time before, and to its menu', async () => {
    const test = await withQuestion(['Chicken Wrap'], NOON);
    await test.act(choose);
    expect(test.says()).toMatch(/^None of the items .* at the time you chose/);
    // dishNamed throws for a dish that isn't on the menu, which shows that the menu has followed
    // the chosen time. After NO the same call finds the dish again.
    expect(() => dishNamed(test.app, 'Chicken Wrap')).toThrow();
    await test.press('NO');
    expect([test.says(), test.lines(), timeOf(test.app)]).toEqual(['', ['Chicken Wrap'], null]);
    expect(dishNamed(test.app, 'Chicken Wrap').name).toBe('Chicken Wrap');
  });

  it('NO goes back there too when it is told only then how busy that day is', async () => {
    const test = await withQuestion(['Chicken Wrap'], NOON);
    await test.act(getPreorderSlotsFormAPISAction({ storeId: V3_STORE_ID }));
    const value = '2026-06-07 20:30';
    await test.act(updateUserSelectedPreorderSlotAction({ value }, null, V3_STORE_ID));
    // Asks with seconds added, "2026-06-07 20:30:00", after the question has come up. What this
    // brings must not pass for the earlier choice, so NO still ends with no time chosen.
    await test.act(getOrderVolumeOnPreOrderSlots(`${value}:00`));
    await test.press('NO');
    expect([test.says(), timeOf(test.app)]).toEqual(['', null]);
  });
});

describe('dishes that sell out', () => {
  // Changes to collection first and marks the dishes as sold out in the back end only then. The
  // app learns of it through the menu sync that follows, and that raises the question. The names
  // must be on the menu at that point, as dishNamed looks up their ids.
  async function sellOut(names: readonly string[], soldOut: readonly string[]) {
    const test = await withQuestion(names);
    await test.act(collect);
    for (const name of soldOut) {
      const { id } = dishNamed(test.app, name);
      test.app.service.backEnd.dishes.change(V3_STORE_ID, Number(id), { soldOut: true });
    }
    await test.act(getStoreAndSyncMenuAction());
    return test;
  }

  it.each([
    ['CONTINUE', 'basket'],
    ['BACK TO MENU', 'basket = menu_screen'],
  ])('are named, and %s takes them out', async (button, opened) => {
    const test = await sellOut(['Fries', 'Cola', 'Nuggets'], ['Cola', 'Nuggets']);
    expect(test.says()).toBe(
      'Some items in your basket are no longer available\nItems: Cola, Nuggets',
    );
    // Records the basket as opened, so that the result shows what a button adds: CONTINUE adds no
    // move, BACK TO MENU one to menu_screen.
    test.app.moves.push({ type: 'NAVIGATE', payload: { name: 'basket' } });
    await test.press(button);
    expect(test.app.opened()).toBe(opened);
    expect([test.says(), test.lines()]).toEqual(['', ['Fries']]);
  });

  it('leave an empty basket when they were all, and its order type to the menu', async () => {
    const test = await sellOut(['Cola'], ['Cola']);
    await test.press('CONTINUE');
    // The order type comes from the change in sellOut and outlasts the cart, which goes with its
    // only line.
    expect([test.says(), test.cart(), test.orderType()]).toEqual(['', undefined, 'collection']);
  });
});
