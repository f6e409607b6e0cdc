/*
 * Takes free dishes from the list in a running shop and watches the basket and the navigation. The
 * first test follows a coupon: adding, giving back, opening a sheet, and leaving when all is used
 * up. The second follows the takeaway's own gift, which goes through a sheet. Both start with
 * Fries in the basket and wait for the basket's reply before they draw, since the list gets its
 * dishes from that state.
 */
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { updateBasketAction } from '../../BasketActions';
import { addOnItemButtonTappedAction } from '../../BasketLineActions';

/**
 * Looks the basket up at each call, so it shows the state after the last press.
 */
const basket = ({ store }: App) => store.getState().basketState.viewBasketResponse;
/**
 * Lines read like '1 Fries'; without a basket the list is empty.
 */
const linesOf = (app: App) =>
  basket(app)?.item?.map(({ name, quantity }) => `${quantity} ${name}`) ?? [];

async function openShop() {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries']);
  return app;
}

async function draw(app: App, params: ParamsOf<'free_gift_items_modal'>) {
  const { default: FreeItemsList } = await import('./FreeItemsList');
  const route = { key: 'gifts', name: 'free_gift_items_modal', params } as const;
  const page = await drawInApp(app, <FreeItemsList navigation={inFront} route={route} />);
  app.moves.length = 0;
  return {
    ...page,
    says: () => textsOf(page.toJSON()),
    // False for a disabled button and also for one that isn't drawn.
    canPress: (name: string) => page.queryByRole('button', { name, disabled: false }) !== null,
    // The 3000 ms afterwards outlast the list's pause of 1000 ms between presses, so the next call
    // counts again.
    async press(name: string, times = 1) {
      const button = page.getByRole('button', { name });
      for (let press = 0; press < times; press++) page.fireEvent.press(button);
      await page.act(() => app.pass(3000));
    },
  };
}

test('what a coupon gives away is added, given back, and the list ends with the last of it', async () => {
  const app = await openShop();
  app.store.dispatch(updateBasketAction('coupon', undefined, 'THIRSTY'));
  // A missing or empty list is falsy, so this waits until the coupon's dishes have arrived.
  await app.until(() => basket(app)?.free_items?.length);
  const { constructFreeCouponItems } = await import('../../Utils/coupons');
  const freeItems = constructFreeCouponItems(basket(app)?.free_items);
  // This dish isn't on the menu, so its row can't be taken. Its count stays at 1, which also keeps
  // the first list from ending.
  const sold = { id: 1, item_id: 1, name: 'Rhubarb Soda', quantity: 1 };
  const page = await draw(app, { freeItems: [...freeItems, sold], isFromCouponFreeItem: true });
  expect(page.says()).toEqual(
    expect.arrayContaining([
      'You can choose 2 more free items',
      'You can choose 1 more free item',
      'Not available right now',
    ]),
  );

  // The second press falls within the pause and must not add another.
  await page.press('Add Still Water', 2);
  expect(linesOf(app)).toEqual(['1 Fries', '1 Still Water']);
  expect(page.canPress('Add Still Water')).toBe(false);
  await page.press('Remove Still Water');
  expect(linesOf(app)).toEqual(['1 Fries']);

  // Two Colas are given, so the press opens the sheet instead of adding one directly.
  await page.press('Add Cola');
  expect(app.opened()).toBe('new_menu_item_detail_screen_modal');
  // The sheet isn't drawn here, so the dishes are put into the basket directly; they count against
  // the coupon all the same.
  await page.act(() => fillBasket(app, ['Cola', 'Still Water']));
  expect(page.says()).toContain('You can choose 1 more free item');

  // Drawn without the dish that can't be sold, so the second Cola brings every count to 0 and the
  // list leaves.
  const rest = await draw(app, { freeItems, isFromCouponFreeItem: true });
  const cola = dishNamed(app, 'Cola');
  app.store.dispatch(addOnItemButtonTappedAction(cola.id, 1, 'ADD', cola, false, []));
  await rest.act(() => app.pass(3000));
  expect(app.opened()).toBe('basket');
});

test('the takeaway’s gift is taken from its sheet, once', async () => {
  const app = await openShop();
  const fries = dishNamed(app, 'Fries');
  app.store.dispatch(addOnItemButtonTappedAction(fries.id, 6, 'ADD', fries, false, []));
  await app.until(() => basket(app)?.free_gift);
  const freeItems = app.store.getState().menuState.filterredFreeItems ?? [];
  const page = await draw(app, { freeItems });
  // Gifts aren't counted, so no row offers to give one back.
  expect(page.queryByRole('button', { name: /Remove/ })).toBeNull();
  await page.press('Add Free Cookie', 2);
  expect(app.opened()).toBe('new_menu_item_detail_screen_modal');
  const [gift] = freeItems;
  expect(app.moves[0]?.payload?.params).toEqual({ itemDetail: gift, isFromFreeItem: true });

  // Does what the opened sheet would lead to, as only the list is drawn.
  const add = addOnItemButtonTappedAction(gift?.id, 1, 'ADD', gift ?? {}, false, [], null, true);
  app.store.dispatch(add);
  await page.act(() => app.pass(3000));
  expect(linesOf(app)).toContain('1 Free Cookie');
  // Both moves since drawing: the sheet from the press, then the basket once a free line exists.
  expect(app.opened()).toBe('new_menu_item_detail_screen_modal basket');
});
