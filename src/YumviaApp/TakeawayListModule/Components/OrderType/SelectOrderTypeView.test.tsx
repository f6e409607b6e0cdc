import type { ComponentProps } from 'react';
import {
  setGroupOrderCreationAction,
  updateStoreIdIntoBasket,
} from '#/AppModules/BasketModule/BasketActions';
import { updatePersistOrderType } from '#/AppModules/BasketModule/BasketChangeActions';
import { drawInApp } from '#/testing/drawInApp';
import { fillBasket, openMenu, plainDish, showTakeaway } from '#/testing/menus';
import { noteEvents } from '#/testing/places';
import { type App, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID as STORE_ID } from '../../../../../service/data/stores';
import { COLLECTION_MENU_STORE_ID } from '../../../../../service/data/storesAllNight';
import { INACCESSIBLE_STORE_ID } from '../../../../../service/data/storesAroundYork';
import type { SelectOrderTypeView } from './SelectOrderTypeView';

type Props = Partial<ComponentProps<typeof SelectOrderTypeView>>;

const LIST = { screenName: 'takeaway_list_screen', isFromTAList: true };

async function drawToggle(app: App, props: Props) {
  const { SelectOrderTypeView: Toggle } = await import('./SelectOrderTypeView');
  const steps: string[] = [];
  const onPress = (orderType: string) =>
    steps.push(orderType, ...app.actions.map(({ type }) => type));
  app.actions.length = 0;
  const page = await drawInApp(
    app,
    <Toggle screenName="menu_screen" orderType="delivery" onPress={onPress} {...props} />,
  );
  return {
    sides: () => page.getAllByRole('radio').map(({ props }) => props.accessibilityLabel),
    /** What the press set off, in its order. */
    press(name: RegExp) {
      page.fireEvent.press(page.getByRole('radio', { name }));
      return [...steps.splice(0), ...app.actions.splice(0).map(({ type }) => type)];
    },
  };
}

async function withBasket(storeId = STORE_ID) {
  const app = await startApp();
  await openMenu(app, STORE_ID);
  await fillBasket(app, [await plainDish(app)]);
  app.store.dispatch(updateStoreIdIntoBasket(storeId));
  app.actions.length = 0;
  return app;
}

const REMEMBERED = [
  'collection',
  'persist_order_type_action',
  'persist_order_type',
  'set_order_type_update',
];

it.each([
  [{ screenName: 'menu_screen', couponText: 'TEN' }, REMEMBERED],
  [{ screenName: 'grocery', isFromTAList: true }, REMEMBERED],
  [{ screenName: 'basket_screen' }, REMEMBERED],
  [
    { screenName: 'basket_screen', couponText: 'TEN' },
    [...REMEMBERED, 'remove_coupon', 'update_basket', 'basket_loader'],
  ],
  [LIST, ['collection']],
])('with %j a change runs %j', async (props, steps) => {
  const app = await withBasket();
  const events = await noteEvents();
  const toggle = await drawToggle(app, props);
  expect(toggle.press(/Delivery/)).toEqual([]);
  expect(toggle.press(/Collection/)).toEqual(steps);
  const event = { order_type: 'collection', source: props.screenName };
  expect(events.order_type).toEqual(props === LIST ? undefined : event);
});

it('tells the waiting times, and leaves the basket of another takeaway alone', async () => {
  const app = await withBasket(1);
  const toggle = await drawToggle(app, {});
  expect(toggle.sides().join(' ')).toMatch(/^Delivery, \d+ mins Collection, \d+ mins$/);
  expect(toggle.press(/Collection/)).toEqual(['collection', 'set_order_type_update']);
  const { orderTypeUpdate } = app.store.getState().menuState;
  expect(orderTypeUpdate).toEqual({ isOrderTypeUpdated: true, storeId: STORE_ID });
});

it.each([
  ['a takeaway that is not accessible', (app: App) => showTakeaway(app, INACCESSIBLE_STORE_ID)],
  [
    'a group order',
    async (app: App) => {
      await showTakeaway(app, STORE_ID);
      const data = { storeId: STORE_ID };
      app.store.dispatch(setGroupOrderCreationAction({ value: true, name: 'Lunch', data }));
    },
  ],
])('%s locks the menu’s toggle, and not the list’s', async (_, prepare) => {
  const app = await startApp();
  await prepare(app);
  expect((await drawToggle(app, {})).press(/Collection/)).toEqual([]);
  const ofList = await drawToggle(app, LIST);
  expect(ofList.sides()).toEqual(['Delivery', 'Collection']);
  expect(ofList.press(/Collection/)).toEqual(['collection']);
});

it('closes the side for which the menu has nothing', async () => {
  const app = await startApp();
  await openMenu(app, COLLECTION_MENU_STORE_ID);
  const toggle = await drawToggle(app, { orderType: 'collection' });
  expect(toggle.sides()[0]).toBe('Delivery, Closed');
  expect(toggle.press(/Delivery/)).toEqual([]);
});

it('offers no choice at a table, and forgets a dine-in that has ended', async () => {
  const app = await startApp();
  app.store.dispatch({ type: 'persist_order_type', orderType: 'restaurant' });
  const toggle = await drawToggle(app, { orderType: 'restaurant' });
  expect(toggle.sides()).toEqual(['Dine in']);
  expect(app.actions).toEqual([updatePersistOrderType('delivery')]);
});
