/*
 * Tests the dialogs that come up when an order is placed again, against a started app with a real
 * store. placeAgain builds the state in which such a question arises, with one cart from before
 * and one for the new order, and draws the modal. Each test then raises a flag through act,
 * presses a button and looks at the texts, the cart, the navigation mocks or the recorded actions.
 * Since a press is made twice, the counts also prove that an answer takes effect once.
 */
import { ADDRESS_TYPE } from '#/AppModules/AddressModule/AddressActions';
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import {
  disableReorderButtonAction,
  showBasketReplaceModelAction,
  showSwitchOrderTypeModalAction,
  showTakeawayClosedModal,
  updateNoItemPopUpStatusAction,
} from '#/AppModules/OrderManagementModule/ReOrderActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { BASKET_TYPE, fetchingBasketResponse } from '../../BasketActions';
import type { OrderChangeAnswer } from '../../BasketModels';

type Action = Parameters<App['store']['dispatch']>[0];

const SOME = updateNoItemPopUpStatusAction({ showOneOfItemMissingModal: true });
const ALL = updateNoItemPopUpStatusAction({ showAllItemsMissingModal: true });

/** The basket's screen after an order was placed again, of which the service has found `names`. */
async function placeAgain({ held = ['Fries'], found = ['Cola'], sending = 'collection' } = {}) {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  // Coleslaw is the dish that the change to collection leaves out, so it ends up in the answer's
  // missing_items while the `found` dishes stay in the new cart.
  await fillBasket(app, [...found, 'Coleslaw']);
  const { selectBasketID } = await import('#/K3VBaseModule/Selectors/SliceSelectors');
  const cart = () => selectBasketID(app.store.getState());
  // As a cart of its own, without the dish that can't be collected.
  const answer = await app.send<OrderChangeAnswer>({
    method: 'POST',
    url: `consumer/order/change/${cart()}`,
    data: { service_type: 'collection' },
  });
  // Empties the basket so that the `held` dishes go into a cart of their own. With `held` empty
  // nothing is filled in, and no basket from before exists.
  app.store.dispatch({ type: BASKET_TYPE.RESET_BASKET, isManual: false });
  if (held.length > 0) await fillBasket(app, held);
  const old = cart();
  const payload = { ...answer, missing_items: answer?.missing_items?.map(belowMinimum) };
  const takeaway = app.store.getState().appState.storeConfigResponse;
  const { keepBasket } = await import('#/AppModules/OrderManagementModule/Utils/earlierBasket');
  // Has to run while the store still holds the cart of `old`, before the actions below announce
  // the new order: this is the basket that tests expect back after a refusal.
  keepBasket(app.store);
  // The last two actions put the app in the middle of placing an order again. Without them isFree
  // would hold from the start and prove nothing.
  for (const action of [
    { type: ORDER_MANAGEMENT_TYPE.UPDATE_REORDER_STORE_CONFIG, payload: takeaway },
    { type: ORDER_MANAGEMENT_TYPE.RE_ORDER_SUCCESS, payload },
    disableReorderButtonAction(true),
    fetchingBasketResponse(true),
  ] as const)
    app.store.dispatch(action);

  const { ReOrderMissingItemModal } = await import('./ReOrderMissingItemModal');
  const { NavigationContext } = await import('@react-navigation/native');
  const goBack = jest.fn();
  const openMenuPage = jest.fn();
  // The context is that of a screen in front, with goBack replaced by a mock. The modal takes its
  // navigation from there, so a step back can be counted.
  const page = await drawInApp(
    app,
    <NavigationContext value={{ ...inFront, goBack } as never}>
      <ReOrderMissingItemModal
        reOrder={{ orderId: 7, storeID: V3_STORE_ID, sending }}
        notes=""
        goToOrderNowpage={openMenuPage}
      />
    </NavigationContext>,
  );
  // Dispatches the actions in the order given and lets 3000 pass, well beyond the 700 that the
  // modal waits before a retry. Without actions it only lets time go by, as press does.
  const act = (...actions: Action[]) =>
    page.act(async () => {
      for (const action of actions) app.store.dispatch(action);
      await app.pass(3000);
    });
  return {
    ...page,
    app,
    act,
    old,
    cart,
    reOrdered: answer?.resource_id,
    goBack,
    openMenuPage,
    says: () => textsOf(page.toJSON()),
    lines: () =>
      app.store.getState().basketState.viewBasketResponse?.item?.map(({ name }) => name) ?? [],
    /** Pressed twice, as the dialog takes a moment to leave. */
    async press(name: string) {
      // The button is looked up once and both presses go to that same element, so the second one
      // reaches a handler drawn before the answer.
      const button = page.getByRole('button', { name });
      page.fireEvent.press(button);
      page.fireEvent.press(button);
      await act();
    },
    /** Whether the next order can be placed again. */
    isFree: () => {
      const { basketState, orderManagementState } = app.store.getState();
      return !basketState.isCartFetching && !orderManagementState.reOrderButtonStatus;
    },
  };
}

/**
 * Marks a missing dish so that the modal lists it by name. placeAgain may use this constant
 * although it stands further down, as it is called only when the tests run.
 */
const belowMinimum = (item: object) => ({ ...item, warning: 4002 });

it('goes on with a part of the order', async () => {
  const test = await placeAgain();
  await test.act(SOME);
  expect(test.says().slice(0, 3)).toEqual([
    'HEY THERE!',
    'Some items can’t be ordered in the same quantity any more. Continue without them?',
    '1. Coleslaw',
  ]);
  await test.press('YES');
  // No dialog is left, the cart is the one the service made for the new order, and Coleslaw is
  // gone from it. The Fries from before don't come back.
  expect([test.says(), test.cart(), test.lines()]).toEqual([[], test.reOrdered, ['Cola']]);
  expect(test.goBack).not.toHaveBeenCalled();
});

// Both refusals must end alike: the old cart with its Fries, the app free for another order, and
// one step back despite two presses.
it.each([
  ['a part of the order is declined', SOME, 'NO'],
  ['nothing of the order can be had', ALL, 'OK'],
])('the basket from before comes back when %s', async (_, question, button) => {
  const test = await placeAgain();
  await test.act(question);
  await test.press(button);
  expect([test.says(), test.cart(), test.lines()]).toEqual([[], test.old, ['Fries']]);
  expect([test.isFree(), test.goBack.mock.calls.length]).toEqual([true, 1]);
});

it('without a basket from before none is left', async () => {
  const test = await placeAgain({ held: [] });
  await test.act(ALL);
  await test.press('OK');
  // There was no cart to restore, so the id is null; the new order's cart must not stay behind
  // either.
  expect([test.cart(), test.lines(), test.isFree()]).toEqual([null, [], true]);
});

it('a closed takeaway leads back', async () => {
  const test = await placeAgain();
  await test.act(showTakeawayClosedModal(true));
  expect(test.says()[0]).toBe('The takeaway is closed right now');
  await test.press('OK');
  expect([test.says(), test.isFree(), test.goBack.mock.calls.length]).toEqual([[], true, 1]);
});

describe('an order type that isn’t offered any more', () => {
  // Collects the order type of each retry in the order they were sent; other actions give an empty
  // array and vanish. One retry for delivery gives ['delivery'].
  const retries = ({ actions }: App) =>
    actions.flatMap((action) =>
      action.type === ORDER_MANAGEMENT_TYPE.PREPARE_REORDER ? action.sending : [],
    );

  it('OK tries the other one', async () => {
    const test = await placeAgain();
    await test.act(showSwitchOrderTypeModalAction(true));
    expect(test.says()[0]).toBe(
      'This takeaway doesn’t offer collection right now\nWould you like to switch?',
    );
    await test.press('OK');
    // The order was sent as collection, so the retry asks for delivery. A single entry shows that
    // the second press started no second retry.
    expect(retries(test.app)).toEqual(['delivery']);
    const payload = expect.objectContaining({ selectedOrderType: 'delivery' });
    const type = ADDRESS_TYPE.UPDATE_SELECTED_ORDER_TYPE;
    // The retry alone isn't enough: the order type selected in the app has to change as well.
    expect(test.app.actions).toContainEqual(expect.objectContaining({ type, payload }));
  });

  it('CANCEL opens the menu', async () => {
    const test = await placeAgain({ sending: 'delivery' });
    await test.act(showSwitchOrderTypeModalAction(true));
    await test.press('CANCEL');
    // Opening the menu gives the order up, so no retry is sent, and another order can be placed.
    expect([retries(test.app), test.isFree()]).toEqual([[], true]);
    expect(test.openMenuPage).toHaveBeenCalledTimes(1);
  });
});

it('makes room for the order once, but not while the user is asked where to deliver', async () => {
  const test = await placeAgain();
  const goTo = (name: string) => test.app.moves.push({ type: 'NAVIGATE', payload: { name } });
  goTo('basket_location_request_modal');
  const deletions = () =>
    test.app.actions.filter(({ type }) => type === BASKET_TYPE.DELETE_CART).length;
  // Both flags are raised while the page that asks for the place is current: the dialog for SOME
  // must stay hidden and the cart must not be deleted.
  await test.act(showBasketReplaceModelAction(true), SOME);
  expect([test.says(), deletions()]).toEqual([[], 0]);
  goTo('basket');
  // A move by itself doesn't draw the modal again here, as the focus in the context is fixed.
  // These two actions change the store, and with the redraw the modal reads the current page anew.
  await test.act(fetchingBasketResponse(false), disableReorderButtonAction(false));
  expect(deletions()).toBe(1);
});
