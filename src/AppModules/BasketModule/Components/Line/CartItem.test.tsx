/*
 * Checks what a basket line shows in its different uses: on a receipt, while missing items are
 * ticked, and in the basket itself. The props choose the use, and the tests compare the texts in
 * the order they are drawn. Some cases also need the store prepared before drawing, with a
 * takeaway on show or an order placed again.
 */
import { ORDER_MANAGEMENT_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { CUSTOMER_STORE_ID } from '../../../../../service/data/stores';
import type { CartItemProps } from './CartItem';

/**
 * The component is imported here, once the app has been started. The import at the top brings in
 * its type alone.
 */
async function draw(app: App, props: CartItemProps) {
  const { CartItem } = await import('./CartItem');
  const page = await drawInApp(app, <CartItem {...props} />);
  return { ...page, says: () => textsOf(page.toJSON()) };
}

/**
 * The id is that of the line and item_id that of the item. The price is for the whole line, 21.00
 * for 2.
 */
const CURRY = { id: 7, item_id: 70, name: 'Curry', quantity: 2, totalPrice: '21.00' };

// Nothing is known of its takeaway, which the app may not have opened since it was started.
it('tells on a receipt what was noted and what came in place of an item, and lets nothing be changed', async () => {
  const misc = {
    original_details: [{ name: 'Curry', quantity: 1, price: '10.50' }],
    replaced_details: [{ name: 'Korma', quantity: 1, price: '9' }],
    deleted_details: [{ name: 'Naan', quantity: 2 }],
  };
  const data = { ...CURRY, misc, offer: 'BOGOF', coupon_allowed: 0, comments: 'No nuts' };
  const page = await draw(await startApp(), { viewMode: true, data });
  // The offer's code is spelled out, the price "9" gets its two decimals, and the deleted item is
  // told by its quantity without its name.
  expect(page.says()).toEqual([
    ...['2x ', 'Curry', '21.00', 'Buy one, get one free', 'Notes: No nuts'],
    ...['Fulfilled with 1x Curry, ', '10.50', 'Replaced with 1x Korma, ', '9.00'],
    '2x Out of stock',
  ]);
  expect(page.queryAllByRole('button')).toEqual([]);
});

it('lets a line and each of its add-ons be ticked as missing', async () => {
  const rice = { id: 1, name: 'Rice', price: '2.00' };
  const onPress = jest.fn();
  const addonOnPress = jest.fn();
  const page = await draw(await startApp(), {
    ...{ viewMode: true, isMissItems: true, onPress, addonOnPress },
    data: { ...CURRY, isSelected: true, addons: [rice, { ...rice, id: 2, name: 'Naan' }] },
  });
  // The missing 21.00 and 2.00 are part of the check: no prices are shown while items are being
  // ticked.
  expect(page.says()).toEqual(['2x ', 'Curry', 'Rice', 'Naan']);
  const [curry, first] = page.getAllByRole('checkbox');
  // The boxes come in drawing order, the line before its add-ons. Rice has no isSelected and has
  // to report false.
  expect([curry, first].map((box) => box?.props.accessibilityState.checked)).toEqual([true, false]);
  if (curry) page.fireEvent.press(curry);
  if (first) page.fireEvent.press(first);
  expect(onPress).toHaveBeenCalledTimes(1);
  // The handler gets the add-on itself and 7, the line's id, not 70, which is the item's. The
  // single call also shows that pressing the line doesn't tick its add-ons.
  expect(addonOnPress.mock.calls).toEqual([[rice, 7]]);
});

it('names the price in cash beside the other, where the takeaway has two', async () => {
  const settings = { 'takeaways.tavola.DUAL_PRICE': 'ENABLED' };
  const app = await startApp({ flavour: 'customer', settings });
  await showTakeaway(app, CUSTOMER_STORE_ID);
  const addons = [{ id: 1, name: 'Rice', price: '0.50', quantity: 2 }];
  const page = await draw(app, { isFromBasket: true, data: { ...CURRY, addons } });
  // The add-on counts per piece: 0.50 x 2 for each of 2 curries adds 2.00 to 21.00, which makes
  // 23.00. The price in cash is 4 percent lower, 23.00 x 0.96 = 22.08.
  expect(page.says()).toContain('22.08 / 23.00');
});

it('warns in the basket alone that an order placed again has less than before', async () => {
  const app = await startApp();
  // The warning has the string "7" and the line the number 7, so the match mustn't depend on the
  // type.
  const added_items = [{ id: '7', order_quantity_warning: 'Only 2 are left' }];
  app.store.dispatch({ type: ORDER_MANAGEMENT_TYPE.RE_ORDER_SUCCESS, payload: { added_items } });
  const inBasket = await draw(app, { isFromBasket: true, data: CURRY });
  expect(inBasket.says()).toContain('Only 2 are left');
  // The store still holds the warning, so its absence here is due to the props alone.
  const onReceipt = await draw(app, { viewMode: true, data: CURRY });
  expect(onReceipt.says()).not.toContain('Only 2 are left');
});
