/*
 * Plays whole purchases with the wallet button on a drawn basket, against a sample service and a
 * clock that the tests move. Each test first opens a takeaway's menu at a fixed time, sets the
 * order type, address or slot it needs, and then draws the basket with its dishes. After that it
 * reads the texts on the page, and where it buys, it checks what the service's ledger has
 * recorded. The order matters: the basket takes its opening steps from the state that stands when
 * it is drawn.
 */
import {
  getAddressAction,
  selectDeliveryAddressAction,
} from '#/AppModules/AddressModule/AddressActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import {
  getOrderVolumeOnPreOrderSlots,
  updateUserSelectedPreorderSlotAction,
} from '#/AppModules/PreorderModule/PreorderActions';
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { pressInSheet } from '#/testing/walletSheet';
import { DEMO_ADDRESSES } from '../../../../../service/data/addresses';
import { DEMO_EMAIL } from '../../../../../service/data/people';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { lookupCouponAction, setOrderInstructionsAction } from '../../BasketCheckoutActions';

// Animations draw nothing here, so the texts and buttons that the tests look for come from the
// page itself.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));
// `void` keeps the spy from becoming the hook's return value.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

const DISHES = ['Fries', 'Garlic Bread', 'Onion Rings'];

/** Somebody looks at a takeaway's menu. */
async function openMenuOf(slug_name: string, time: string) {
  // The clock starts at `time`, which is why each test gives a full date with its offset: words
  // such as "Today" and "Tomorrow" depend on it.
  const app = inTheUK(await startApp({ time }));
  await app.signIn();
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  const params = { town: 'york', slug_name };
  await act(app, fetchTakeawayDetails({ name: 'menu_screen', params }));
  return app;
}

async function openBasket(app: App, dishes: readonly string[]) {
  await fillBasket(app, dishes);
  const { checkoutWorkers } = await import('#/AppModules/QuickCheckoutModule/QuickCheckoutSaga');
  await app.load(checkoutWorkers);
  const { default: BasketScreen } = await import('./BasketScreen');
  const route = { key: 'basket', name: 'basket', params: undefined } as const;
  const page = await drawInApp(app, <BasketScreen navigation={inFront} route={route} />);
  // Eight seconds on the app's clock let the opening requests finish before a test looks at the
  // page.
  await page.act(() => app.pass(8000));
  // Emptied in place, so that later checks see only the moves made after the basket has opened.
  app.moves.length = 0;
  return {
    ...page,
    says: () => textsOf(page.toJSON()),
    async buy() {
      // `getByRole` throws when there is no such button, so a purchase can't pass unnoticed
      // without one.
      page.fireEvent.press(page.getByRole('button', { name: /^buy with/i }));
      await page.act(() => app.pass(8000));
      // The whole ledger is returned as pairs of slot and outcome. An empty list therefore means
      // that no payment was recorded at all.
      return app.service.backEnd.ledger.all().map(({ slot, outcome }) => [slot, outcome]);
    },
  };
}

test('the first time of a closed takeaway stands above the button that pays for it', async () => {
  const app = await openMenuOf('tavola', '2026-06-04T23:40:00+01:00');
  await act(app, updateChangeOrdertypeAction('collection'));
  const page = await openBasket(app, ['Marinated Olives']);
  expect(page.says()).toEqual(
    expect.arrayContaining(['Tomorrow, 11:15 AM', 'Collect from Tavola']),
  );
  // Half an hour from 23:40 leads past midnight to 00:10 on 5 June. The slot stays the same, 11:15
  // on that day, but its label has to change from "Tomorrow" to "Today" while the page stays open.
  await page.act(() => app.pass(30 * 60 * 1000));
  expect(page.says()).toContain('Today, 11:15 AM');
  // The answer to the payment sheet is arranged before `buy`, since `buy` presses the button and
  // lets the time run before it returns.
  pressInSheet(app, 'Pay');
  expect(await page.buy()).toEqual([['2026-06-05 11:15:00', 'paid']]);
});

test('a chosen time takes the place of the usual wait, and changes when it can’t be had', async () => {
  const app = await openMenuOf('ouse-bridge-pizza-grill', '2026-06-05T12:30:00+01:00');
  const value = '2026-06-06 08:50';
  await act(
    app,
    selectDeliveryAddressAction(DEMO_ADDRESSES.home),
    updateUserSelectedPreorderSlotAction({ value }, null, V3_STORE_ID),
  );
  const page = await openBasket(app, DISHES);
  await page.act(async () => app.store.dispatch(setOrderInstructionsAction('No nuts please')));
  expect(page.getByRole('radio', { name: 'Delivery, Pre-order' })).toBeTruthy();
  for (const text of [
    'Tomorrow, 08:50 AM',
    'Delivering to 14 Southlands Road, York, YO23 1NP',
    'Green door. Please knock, the bell is broken.',
    'No nuts please',
  ])
    expect(page.says()).toContain(text);

  // The service now refuses the chosen 08:50, and the app learns of it only by asking for the
  // slots again in the next step. It then shows a banner and moves on to 09:05, which is also the
  // slot that must be paid for.
  app.service.backEnd.closedSlots.close(V3_STORE_ID, `${value}:00`, 'full');
  await page.act(() => act(app, getOrderVolumeOnPreOrderSlots(`${value}:00`)));
  expect([app.banners, page.says()]).toEqual([
    [enGb.SLOT_UNAVAILABLE],
    expect.arrayContaining(['Tomorrow, 09:05 AM']),
  ]);
  pressInSheet(app, 'Pay');
  expect(await page.buy()).toEqual([['2026-06-06 09:05:00', 'paid']]);
});

test('an address that was corrected on another device is where the order goes', async () => {
  const app = await openMenuOf('ouse-bridge-pizza-grill', '2026-06-05T18:30:00+01:00');
  const { home } = DEMO_ADDRESSES;
  const { addresses, ledger, orders, people } = app.service.backEnd;
  const owner = people.byEmail(DEMO_EMAIL);
  if (!owner) throw new Error('The sample customer is gone');
  const correct = (fields: Partial<typeof home>) =>
    addresses.update(owner, String(home.id), fields);
  // The takeaway didn't deliver to the wrong one, which the basket still asks about as it opens.
  const wrong = { postcode: 'LS6 3AB', latitude: 53.82, longitude: -1.57 };
  correct(wrong);
  // The app fetches and selects the address while the service holds the wrong one, so both agree
  // at this point. The correction that follows reaches the service alone, and the app can learn of
  // number 99 only by asking again as the basket opens.
  await act(app, getAddressAction(), selectDeliveryAddressAction({ ...home, ...wrong }));
  correct({ ...home, house_number: '99' });
  const page = await openBasket(app, DISHES);
  expect(page.says()).toContain('Delivering to 99 Southlands Road, York, YO23 1NP');
  // The site's header says it too.
  expect(app.store.getState().addressState.deliveryAddress?.house_number).toBe('99');
  pressInSheet(app, 'Pay');
  await page.buy();
  // The page and the store may both be right while the order isn't, so the address is also read
  // from the order that the service has placed.
  const paid = orders.placed(ledger.all()[0]?.orderId ?? 0);
  expect(paid?.cart.address?.house_number).toBe('99');
});

test('an order that a coupon pays isn’t bought with the phone', async () => {
  const app = await openMenuOf('ouse-bridge-pizza-grill', '2026-06-05T12:30:00+01:00');
  await act(app, updateChangeOrdertypeAction('collection'));
  const page = await openBasket(app, ['Fries']);
  const buy = { name: /^buy with/i };
  // Seen first without the coupon: otherwise its absence below could have another cause.
  expect(page.queryByRole('button', buy)).not.toBeNull();
  await page.act(() => act(app, lookupCouponAction('FIVER')));
  expect(page.queryByRole('button', buy)).toBeNull();
});

test('without an address the button only asks for one: the payment doesn’t follow by itself', async () => {
  const app = await openMenuOf('ouse-bridge-pizza-grill', '2026-06-05T12:30:00+01:00');
  const page = await openBasket(app, DISHES);
  const amounts = pressInSheet(app, 'Pay');
  // The entries are worked out from left to right, so `amounts` and the opened screen are read
  // after the press. The two empty lists say that nothing was paid and no amount reached the
  // sheet.
  expect([await page.buy(), amounts, app.opened()]).toEqual([[], [], 'location_search_modal']);
  // A `paymentAction` in the last move's params would carry the payment on once an address is
  // chosen.
  expect(app.moves.at(-1)).not.toMatchObject({
    payload: { params: { paymentAction: expect.anything() } },
  });
});
