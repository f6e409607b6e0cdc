/*
 * Runs the basket's list in a started app against a local service, from filling the basket to
 * deleting lines, adding dishes and sharing it with a group. A test opens the shop, fills the
 * basket and then draws the list; the helpers that drawList returns press its buttons and read its
 * texts. Time moves on through app.pass, which page.wait calls inside act so that React has drawn
 * the result before the next check. Faults set on the service delay, lose or refuse its answers,
 * to show what the list does in between.
 */
import type { BasketAddOn } from '#/AppModules/BasketModule/BasketModels';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { dishNamed, fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { DEMO_EMAIL } from '../../../../../service/data/people';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { basketLoaderAction } from '../../BasketActions';
import { createGroupOrder, setParticipantJoin } from '../../BasketGroupActions';
import { addOnItemButtonTappedAction } from '../../BasketLineActions';

const LINK = 'https://yumvia.test/york/ouse-bridge/ordernow';
const basket = (app: App) => app.store.getState().basketState;
/**
 * A basket without a response reads like one without lines, so tests can compare lists in either
 * case.
 */
const held = (app: App) => basket(app).viewBasketResponse?.item ?? [];
const names = (app: App) => held(app).map(({ name }) => name);

async function openShop() {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  return app;
}

/** Each add-on with its quantity, as the item's sheet sends them. */
async function addOnsOf(app: App, dish: string, chosen: Readonly<Record<string, number>>) {
  const { constructCompleteV3MenuAddOns } = await import(
    '#/AppModules/MenuModule/Utils/AddOns/sectionLists'
  );
  const { filterAddonToRequireFields } = await import(
    '#/AppModules/MenuModule/Utils/AddOns/basketAddOns'
  );
  // Groups are flattened into one list, so a test names an add-on without saying which group it
  // belongs to. If two groups held the same name, the earlier one would be taken.
  const groups = constructCompleteV3MenuAddOns(dishNamed(app, dish).next_moves);
  const addOns = groups.flatMap(({ data }) => data);
  return filterAddonToRequireFields(
    Object.entries(chosen).map(([name, quantity]): BasketAddOn => {
      const addOn = addOns.find((one) => one.name === name);
      // Stops here with the names on offer, so that a misspelt add-on doesn't turn up later as a
      // wrong price.
      if (!addOn) throw new Error(`"${name}" is not in ${addOns.map((one) => one.name)}`);
      return { ...addOn, quantity };
    }),
  );
}

/**
 * Adds helpers to the drawn page. press waits 300 ms by default; remove presses the bin, confirms,
 * and then waits 5000 ms, which covers the 500 ms fade of a row. A test that wants to look in
 * between passes a shorter time.
 */
async function drawList(app: App) {
  const { BasketList } = await import('./BasketList');
  const page = await drawInApp(app, <BasketList />);
  const wait = (ms: number) => page.act(() => app.pass(ms));
  async function press(label: string, ms = 300) {
    page.fireEvent.press(page.getByRole('button', { name: label }));
    await wait(ms);
  }
  return {
    ...page,
    wait,
    press,
    says: () => textsOf(page.toJSON()),
    async remove(name: string, ms = 5000) {
      await press(`Delete item: ${name}`);
      await press('DELETE ITEM', ms);
    },
  };
}

it('says what each line is and costs, and opens it to be changed', async () => {
  const app = await openShop();
  await fillBasket(app, ['Garlic Bread', 'Garlic Bread']);
  const pizza = dishNamed(app, 'Margherita');
  // Ham is taken twice and so reads "2 x Ham" in the line, while add-ons with a quantity of 1 show
  // their name alone.
  const chosen = { '14 inch': 1, 'Cheese stuffed': 1, Ham: 2 };
  const addOns = await addOnsOf(app, 'Margherita', chosen);
  app.store.dispatch(addOnItemButtonTappedAction(pizza.id, 2, 'ADD', pizza, false, addOns));
  await app.pass(3000);
  const page = await drawList(app);
  expect(page.says()).toEqual([
    ...['1x ', 'Garlic Bread', '4.00', 'Buy one, get one free'],
    ...['1x ', 'Garlic Bread', 'Free'],
    ...['2x ', 'Margherita', '36.00', 'Takes 12 mins to prepare'],
    '14 inch, Cheese stuffed, 2 x Ham',
  ]);
  // One Garlic Bread at 4.00, the second one free and two pizzas for 36.00 together make 40.00.
  expect(basket(app).viewBasketResponse?.sub_total?.value).toBe('40.00');

  // On a slow line, the basket may still be on its way.
  page.act(() => app.store.dispatch(basketLoaderAction(true)));
  page.fireEvent.press(page.getByText('Margherita'));
  expect(app.opened()).toBe('new_menu_item_detail_screen_modal');
});

it('lets a line be changed only once another order type has brought its own lines', async () => {
  const app = await openShop();
  await fillBasket(app, ['Fries', 'Cola']);
  const page = await drawList(app);
  // The answer takes 2000 ms. Both presses come within the first 800 ms (500 from the wait, 300
  // from the press), so they fall while the change is under way; the 5000 ms further down let it
  // finish.
  app.service.local.setFault({ path: 'order/change', delayMs: 2000 });
  page.act(() => app.store.dispatch(updateChangeOrdertypeAction('collection')));
  await page.wait(500);
  page.fireEvent.press(page.getByText('Fries'));
  await page.press('Delete item: Cola');
  expect([app.opened(), page.queryByText('DELETE ITEM')]).toEqual(['', null]);
  await page.wait(5000);
  page.fireEvent.press(page.getByText('Fries'));
  expect(app.opened()).toBe('new_menu_item_detail_screen_modal');
  await page.remove('Cola');
  expect(names(app)).toEqual(['Fries']);
});

// Each case gives its title, the fault to set and whether the dishes end up in the basket. With
// times: 1 only one answer is lost, and each dish must still come out exactly once.
it.each([
  ['adds it', {}, true],
  ['adds it, though its answer gets lost', { mode: 'lost', times: 1 }, true],
  ['refuses it', { mode: 'error', status: 400 }, false],
  ['can’t be reached', { mode: 'away' }, false],
] as const)('shows what is added until the service %s', async (_, fault, isAdded) => {
  const app = await openShop();
  await fillBasket(app, ['Cola']);
  const page = await drawList(app);
  const before = page.says();
  // No case sets a delay of its own, so the 5000 ms hold for all of them and leave time to look at
  // the list before an answer.
  app.service.local.setFault({ path: 'consumer/cart', delayMs: 5000, ...fault });
  for (const name of ['Cola', 'Fries']) {
    const dish = dishNamed(app, name);
    const press = addOnItemButtonTappedAction(dish.id, 1, 'ADD', dish, false, []);
    await page.act(async () => void app.store.dispatch(press));
  }
  // No time has been passed since the presses, so both new rows have a quantity and a name but no
  // price yet.
  expect(page.says()).toEqual([...before, '1x ', 'Cola', '1x ', 'Fries']);
  await page.wait(60_000);
  const added = ['1x ', 'Cola', '1.60', '1x ', 'Fries', '3.00'];
  expect(page.says()).toEqual([...before, ...(isAdded ? added : [])]);
  expect(app.banners.length > 0).toBe(!isAdded);
});

it('draws no other line again when one is deleted', async () => {
  const app = await openShop();
  await fillBasket(app, ['Fries', 'Coleslaw', 'Onion Rings', 'Cola', 'Lager']);
  const page = await drawList(app);
  const itemNames = await import('#/AppModules/MenuModule/Utils/itemNames');
  // Relies on a line calling getName when it is drawn: the first arguments of the calls then tell
  // which lines were drawn again.
  const drawn = jest.spyOn(itemNames, 'getName');
  await page.remove('Coleslaw');
  expect(names(app)).toEqual(['Fries', 'Onion Rings', 'Cola', 'Lager']);
  // Compared as sets, because the removed line may be drawn more than once on its way out.
  expect(new Set(drawn.mock.calls.map(([name]) => name))).toEqual(new Set(['Coleslaw']));
});

it('removes two lines in quick succession, and brings one back that the service still has', async () => {
  const app = await openShop();
  await fillBasket(app, ['Fries', 'Coleslaw', 'Cola', 'Lager']);
  const page = await drawList(app);
  // After 10 ms the first row is still fading, so the two removals overlap.
  await page.remove('Fries', 10);
  await page.remove('Cola');
  expect(names(app)).toEqual(['Coleslaw', 'Lager']);

  // The service refuses the removal and keeps the line, so it has to show again, with one banner
  // to tell of the failure.
  app.service.local.setFault({ path: 'consumer/cart', mode: 'error', status: 500 });
  await page.remove('Lager');
  expect(page.says()).toContain('Lager');
  expect(app.banners).toHaveLength(1);
});

it('shows a line whose removal got lost with the last launch', async () => {
  const app = await openShop();
  await fillBasket(app, ['Fries', 'Cola']);
  const page = await drawList(app);
  // The answer would take 60 seconds, but the app is restarted long before, with the removal still
  // open.
  app.service.local.setFault({ path: 'consumer/cart', delayMs: 60_000 });
  await page.remove('Cola', 1000);
  expect(page.says()).not.toContain('Cola');
  page.unmount();
  const next = await app.restart();
  // The mark survives the restart, yet the row shows: useRemovalMotion starts from the value it
  // finds and animates only when that changes.
  expect(held(next).at(-1)).toMatchObject({ name: 'Cola', isDeleting: true });
  expect((await drawList(next)).says()).toContain('Cola');
});

it('asks the creator of a group before its last line goes', async () => {
  const app = await openShop();
  await app.signIn();
  app.store.dispatch(createGroupOrder(LINK, 'Lunch'));
  await app.pass(3000);
  await fillBasket(app, ['Fries']);
  const page = await drawList(app);
  // For the last line of a group, DELETE ITEM leads to a second question. Nothing is removed until
  // that one is answered, here first with CANCEL and then with OK.
  await page.remove('Fries');
  await page.press('CANCEL');
  expect(names(app)).toEqual(['Fries']);

  await page.remove('Fries');
  await page.press('OK', 5000);
  expect(names(app)).toEqual([]);
});

it('lets the member of a group change only his own lines', async () => {
  const app = await openShop();
  await app.signIn();
  app.store.dispatch(createGroupOrder(LINK, 'Lunch'));
  await app.pass(3000);
  await fillBasket(app, ['Fries']);
  // Read before the second person signs in, so that the join further down names the creator's
  // group.
  const groupId = String(basket(app).createBasketResponse?.resource_id);

  const { people } = app.service.backEnd;
  // The new account is given the digest of the demo account, so no password has to be hashed here.
  const { passwordDigest } = people.byEmail(DEMO_EMAIL) ?? {};
  await app.signIn(
    people.add({ first_name: 'Sam', last_name: 'Reed', email: 'sam@yumvia.test', passwordDigest })
      .email,
  );
  app.store.dispatch(setParticipantJoin({ groupId }));
  await app.pass(3000);
  await fillBasket(app, ['Cola']);
  const { getByLabelText } = await drawList(app);
  // Reads the state that the bin reports to assistive technology, so this also checks that a
  // screen reader hears it as disabled.
  const isDead = (name: string) =>
    getByLabelText(`Delete item: ${name}`).props.accessibilityState.disabled;
  expect({ Fries: isDead('Fries'), Cola: isDead('Cola') }).toEqual({ Fries: true, Cola: false });
});
