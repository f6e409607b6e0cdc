/*
 * Plays whole orders through the item sheet and compares what its button offers with what the
 * basket then holds. Each test starts a fresh app, opens a menu before any dish, taps choices by
 * their visible names and presses the button. Prices serve as the main evidence: a choice that is
 * lost, kept too long or counted twice shows up as a different sum. Faults and settings of the
 * test service stand in for failures and for switches, and have to be in place before the step
 * that they are to affect.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import {
  setLegalAgeConsent,
  setPreselectedAddonId,
} from '#/AppModules/BasketModule/BasketLineActions';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { basketOf, openDish, openSheet } from '#/testing/itemSheet';
import { dishNamed, loadMenu, openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import {
  V2_STORE_ID,
  V3_5_STORE_ID,
  V3_STORE_ID,
} from '../../../../../service/data/storesAllNight';

const STORES = [
  ['V2', V2_STORE_ID],
  ['V3', V3_STORE_ID],
  ['V3.5', V3_5_STORE_ID],
] as const;

// The same steps and the same sums have to hold for the three kinds of menu, though their add-ons
// are built and checked by different rules.
describe.each(STORES)('a %s menu', (_, storeId) => {
  it('names a group as customers know it', async () => {
    const app = await startApp();
    await openMenu(app, storeId);
    const sheet = await openDish(app, 'Margherita');
    expect(sheet.getByText('Dips')).toBeTruthy();
    expect(sheet.getByLabelText(/^Dips, /)).toBeTruthy();
    expect(sheet.queryByText(/DIP POTS/)).toBeNull();
  });

  it('sells a pizza as it was put together, once, for the price on the button', async () => {
    const app = await startApp();
    await openMenu(app, storeId);
    const sheet = await openDish(app, 'Margherita');
    await sheet.press();
    // No size is chosen yet, so the press names the one choice that is lacking and leaves the
    // basket empty. The sheet stays usable for the taps that follow.
    expect([app.banners, basketOf(app)]).toEqual([['Please make 1 more choice'], null]);

    // "No" and "Less" each apply to the add-on tapped right after them and then lapse: Ham, tapped
    // after "Less" and "Cheese", is sent with NONE.
    await sheet.tap('14 inch', 'Cheese stuffed', 'No', 'Onion', 'Less', 'Cheese', 'Ham');
    await sheet.tap('Jalapeños', 'Jalapeños: Left Half', 'Add Margherita');
    // As when the window of a site turns wide.
    await sheet.act(() => loadMenu(app));
    // Two pizzas at 16.98 each. The sum also shows that loading the menu again has kept the
    // choices and the quantity.
    expect(sheet.offer()).toBe('ADD 33.96');
    await sheet.press(2);
    // Lists are matched by length too, so there must be exactly one line, of two pizzas, at the
    // price that the button named.
    expect(basketOf(app)).toMatchObject({ sub_total: { value: '33.96' }, item: [{ quantity: 2 }] });
    const sent = basketOf(app)?.item?.[0]?.addons?.map(({ name, modifier }) => [name, modifier]);
    // The order isn't that of the taps: Onion was tapped before Cheese but is sent after it.
    expect(sent).toEqual([
      ['14 inch', 'NONE'],
      ['Cheese stuffed', 'NONE'],
      ['Cheese', 'LESS'],
      ['Onion', 'NO'],
      ['Ham', 'NONE'],
      ['Jalapeños (Left Half)', 'NONE'],
    ]);
  });

  it('stops a meal until the choices under its choices are made', async () => {
    const app = await startApp();
    await openMenu(app, storeId);
    const sheet = await openDish(app, 'Cheeseburger');
    await sheet.tap('As a meal');
    // Refused for the first time, since the meal has choices of its own. With Fries chosen
    // something is still lacking, so the next press is refused as well.
    await sheet.press();
    await sheet.tap('Fries');
    await sheet.press();
    await sheet.tap('Peri salt', 'Vanilla shake');
    // Two banners for two refused presses. The basket is still empty here, which shows that
    // completing the choices doesn't add the dish by itself.
    expect([app.banners.length, basketOf(app)]).toEqual([2, null]);
    expect(sheet.offer()).toBe('ADD 12.30');
    await sheet.press();
    expect(basketOf(app)?.sub_total?.value).toBe('12.30');
  });
});

it('leaves out what it was told to, whichever way a V2 chain takes', async () => {
  const app = await startApp();
  await openMenu(app, V2_STORE_ID);
  const sheet = await openDish(app, 'Margherita');
  await sheet.tap('14 inch', 'No', 'Onion', 'Less', 'Cheese', 'Jalapeños: Left Half');
  await sheet.tap('Garlic mayo', 'Add Garlic mayo');
  expect(sheet.offer()).toBe('ADD 14.18');
  // The stuffed crust and its cheese add 3.00 together: 14.18 becomes 17.18. The thin crust takes
  // both off again, although Blue cheese itself was never tapped a second time.
  await sheet.tap('Cheese stuffed', 'Blue cheese');
  expect(sheet.offer()).toBe('ADD 17.18');
  await sheet.tap('Thin and crispy');
  expect(sheet.offer()).toBe('ADD 14.18');
  // The group that had gone is back as it was, too.
  await sheet.tap('Cheese stuffed');
  expect(sheet.offer()).toBe('ADD 17.18');
  await sheet.press();
  const line = basketOf(app)?.item?.[0];
  expect(line?.addons?.map(({ quantity, modifier, name }) => [quantity, modifier, name])).toEqual([
    [1, 'NONE', '14 inch'],
    [1, 'NONE', 'Cheese stuffed'],
    [1, 'NONE', 'Blue cheese'],
    [1, 'LESS', 'Cheese'],
    [1, 'NO', 'Onion'],
    [1, 'NONE', 'Jalapeños (Left Half)'],
    [2, 'NONE', 'Garlic mayo'],
  ]);
  expect(basketOf(app)?.sub_total?.value).toBe('17.18');
});

it('takes nothing along to the next sheet, however the last one was left', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const first = await openDish(app, 'Cheeseburger');
  await first.tap('As a meal', 'Fries');
  first.leave();
  // Leaving must clear the choices held in the store, since the next sheet reads from the same
  // state.
  expect(app.store.getState().menuState.nestedAddons).toEqual([]);

  // Even when its screen is still there.
  await first.tap('Onion rings');
  // The late tap on the sheet that was left must not reach this one, which has to open at the bare
  // price of 7.50.
  const next = await openDish(app, 'Cheeseburger');
  expect(next.offer()).toBe('ADD 7.50');
  await next.tap('As a meal', 'Fries', 'Truffle salt');
  expect(next.offer()).toBe('ADD 11.30');
  // What lies under a choice goes with it.
  await next.tap('On its own');
  expect(next.offer()).toBe('ADD 7.50');
  await next.tap('As a meal');
  // The meal alone adds 3.00 to 7.50. The 0.80 that came with Fries and Truffle salt is gone, so
  // choosing the meal again doesn't bring them back.
  expect(next.offer()).toBe('ADD 10.50');
});

it('offers the choices again for a dish that could not be added', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const first = await openDish(app, 'Cheeseburger');
  await first.tap('As a meal', 'Fries', 'Truffle salt', 'Vanilla shake');
  const offer = first.offer();
  // Only the basket's requests fail, so the choices are complete and the press gets as far as the
  // add. That is the case in which they are kept for another try.
  app.service.local.setFault({ path: 'cart', mode: 'error', status: 500 });
  await first.press();
  first.leave();
  expect([app.banners.length, basketOf(app)]).toEqual([1, null]);

  app.service.local.setFault({ mode: 'normal' });
  // Another dish is opened in between: it must show its own bare price, and must not use up what
  // is kept for the Cheeseburger.
  expect((await openDish(app, 'Fries')).offer()).toBe('ADD 3.00');
  const again = await openDish(app, 'Cheeseburger');
  expect(again.offer()).toBe(offer);
  await again.press();
  again.leave();
  expect(`ADD ${basketOf(app)?.sub_total?.value}`).toBe(offer);
  // Once the dish is in the basket, the kept choices have served their purpose and the next sheet
  // starts bare.
  expect((await openDish(app, 'Cheeseburger')).offer()).toBe('ADD 7.50');
});

it('offers nobody the choices of the user before him', async () => {
  const app = await startApp();
  await app.signIn();
  await openMenu(app, V3_STORE_ID);
  const sheet = await openDish(app, 'Cheeseburger');
  await sheet.tap('As a meal', 'Fries', 'Truffle salt', 'Vanilla shake');
  app.service.local.setFault({ path: 'cart', mode: 'error', status: 500 });
  await sheet.press();
  sheet.leave();
  // The failed add has left choices waiting for a second try. Logging out has to drop them, so the
  // next Cheeseburger costs a plain 7.50.
  app.store.dispatch(onLogoutAction());
  await app.pass(3000);
  expect((await openDish(app, 'Cheeseburger')).offer()).toBe('ADD 7.50');
});

it('a coupon’s dish keeps its add-on to itself', async () => {
  const app = await startApp();
  const { menuAddOnGroupResponse: groups } = await openMenu(app, V3_STORE_ID);
  const addOns = Object.values(groups ?? {}).flatMap(({ addon }) => addon ?? []);
  const large = addOns.find(({ name }) => name === '14 inch')?.id ?? null;
  // Set before the sheet opens, because the sheet takes its first choice from it. Margherita then
  // opens at 12.50 without a tap.
  app.store.dispatch(setPreselectedAddonId(large));
  const gift = await openDish(app, 'Margherita');
  expect(gift.offer()).toBe('ADD 12.50');
  // The gift is left without being added, and even so the add-on must not turn up on the
  // Pepperoni.
  gift.leave();
  expect((await openDish(app, 'Pepperoni')).offer()).toBe('ADD 10.00');
});

it('adds no dish whose choices could not be loaded, but loads them again', async () => {
  const app = await startApp();
  // Has to come before the menu is opened, so that the choices are missing when the sheet appears.
  app.service.local.setFault({ mode: 'error', status: 400, message: 'No.', path: 'addons' });
  await openMenu(app, V3_5_STORE_ID);
  const sheet = await openDish(app, 'Margherita');
  await sheet.press();
  expect(app.banners).toEqual([expect.stringContaining('connect'), 'No.']);

  app.service.local.setFault({ mode: 'normal' });
  // This press only fetches the choices. The basket stays empty until a size has been tapped and
  // the button pressed once more.
  await sheet.press();
  expect(basketOf(app)).toBeNull();
  await sheet.tap('10 inch');
  await sheet.press();
  expect(basketOf(app)?.sub_total?.value).toBe('8.50');
});

it('says that the takeaway is closed, and adds nothing', async () => {
  const closed = { show_delivery: 0, show_collection: 0 };
  const app = await startApp({
    settings: Object.fromEntries(
      Object.entries(closed).map(([name, value]) => [`takeaways.night-owl-pizza.${name}`, value]),
    ),
  });
  await openMenu(app, V2_STORE_ID);
  const sheet = await openDish(app, 'Fries');
  expect(sheet.getByText('Sorry, we’re closed right now')).toBeTruthy();
  await sheet.tap('Add Fries');
  await sheet.press();
  // The tap on Add has no effect, or the button would say 6.00, and the press gives one banner
  // instead of a line.
  expect([app.banners.length, sheet.offer(), basketOf(app)]).toEqual([1, 'ADD 3.00', null]);
});

it('makes room for another takeaway’s dish in one press', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const first = await openDish(app, 'Fries');
  await first.press();
  first.unmount();
  await openMenu(app, V3_5_STORE_ID);
  const sheet = await openDish(app, 'Nuggets');
  // The basket still belongs to the first takeaway. The one press has to empty it, hand it to the
  // new one and add the dish, so Nuggets must be the only item.
  await sheet.press();
  const { basketState, appState } = app.store.getState();
  expect(basketState).toMatchObject({
    storeID: V3_5_STORE_ID,
    viewBasketResponse: { item: [{ name: 'Nuggets' }] },
  });
  expect(appState.prevStoreConfigResponse?.id).toBe(V3_5_STORE_ID);
});

it.each([
  ['before the first drink only', false],
  ['again when the basket was another takeaway’s', true],
])('asks for the buyer’s age %s', async (_, hasOtherBasket) => {
  const app = await startApp();
  const names = () => basketOf(app)?.item?.map(({ name }) => name) ?? [];
  if (hasOtherBasket) {
    await openMenu(app, V2_STORE_ID);
    await (await openDish(app, 'Coleslaw')).press();
    // This consent is given for the first takeaway's basket. It must not carry over when that
    // basket makes way for the Lager.
    app.store.dispatch(setLegalAgeConsent(true));
  }
  await openMenu(app, V3_STORE_ID);
  const sheet = await openDish(app, 'Lager');
  await sheet.press();
  // The basket isn't compared with an empty one, since the other takeaway's Coleslaw may still be
  // in it while the question is open.
  expect(names()).not.toContain('Lager');
  const question = app.moves.at(-1)?.payload;
  expect(question).toMatchObject({ name: 'confirm_modal_modal' });
  const { params } = question as { params: ParamsOf<'confirm_modal_modal'> };
  // The test answers in place of the dialog: it accepts and records the consent. The add that was
  // waiting then goes on without another press on the sheet.
  params.onAccept();
  app.store.dispatch(setLegalAgeConsent(true));
  await sheet.wait(3000);
  expect(names()).toEqual(['Lager']);

  await (await openDish(app, 'Lager')).press();
  // The consent now belongs to this basket, so the second Lager goes in without a question.
  expect(names()).toEqual(['Lager', 'Lager']);
});

it('changes a line of the basket, and its note at once', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  const dish = await openDish(app, 'Buffalo Wings');
  await dish.tap('10 wings', 'Add Buffalo Wings');
  await dish.press();
  const line = () => basketOf(app)?.item?.[0];
  // Reads the line anew at each call, so the last sheet opens with the quantity that the one
  // before it has saved.
  const openLine = () => openSheet(app, { itemDetail: line(), isFromBasketScreen: true });

  const sheet = await openLine();
  expect(sheet.offer()).toBe('OK 17.00');
  await sheet.tap('Add a note');
  await sheet.wait(500);
  sheet.fireEvent.changeText(sheet.getByTestId(/instruction_text_input/), 'No celery');
  sheet.fireEvent.press(sheet.getByTestId(/add_instruction_button/));
  await sheet.wait(3000);
  // The note is saved without pressing the sheet's button. Such a save sends the quantity that the
  // basket holds, so the line stays at 2 and the button still says OK.
  expect([line()?.comments, line()?.quantity, sheet.offer()]).toEqual(['No celery', 2, 'OK 17.00']);

  await sheet.tap('Add Buffalo Wings');
  expect(sheet.offer()).toBe('UPDATE 25.50');
  await sheet.press();
  expect([line()?.quantity, basketOf(app)?.sub_total?.value]).toEqual([3, '25.50']);

  const last = await openLine();
  // Three taps take the line from 3 to none, where the button offers to remove it. Pressing it
  // leaves no basket at all.
  await last.tap('Remove Buffalo Wings', 'Remove Buffalo Wings', 'Remove Buffalo Wings');
  expect(last.offer()).toContain('REMOVE');
  await last.press();
  expect(basketOf(app)).toBeNull();
});

it('prices offers as the basket does', async () => {
  const app = await startApp();
  await openMenu(app, V3_STORE_ID);
  let total = 0;
  // Each row holds the button's text for two and the price of a third. Garlic Bread costs 4.00 and
  // its partner nothing; Onion Rings cost 3.50 and the partner half, which makes 5.25 instead of
  // 7.00.
  for (const [name, offer, third] of [
    ['Garlic Bread', 'ADD 4.00  8.00', 4],
    ['Onion Rings', 'ADD 5.25  7.00', 3.5],
  ] as const) {
    const sheet = await openDish(app, name);
    await sheet.tap(`Add ${name}`);
    expect(sheet.offer()).toBe(offer);
    await sheet.press();
    // The first number is what is charged, the second the price without the offer. The running
    // total goes 4.00, 8.00, 13.25, 16.75.
    total += Number(offer.split(' ')[1]);
    expect(basketOf(app)?.sub_total?.value).toBe(total.toFixed(2));

    // The line has its partner, so one more is a first one.
    const line = basketOf(app)?.item?.find((one) => one.name === name && !one.bogoFree);
    const edited = await openSheet(app, { itemDetail: line, isFromBasketScreen: true });
    await edited.tap(`Add ${name}`);
    // The edited line goes from one to two, both at full price, so Garlic Bread shows 8.00 while
    // the basket grows by only 4.00.
    expect(edited.offer()).toBe(`UPDATE ${(2 * third).toFixed(2)}`);
    await edited.press();
    total += third;
    expect(basketOf(app)?.sub_total?.value).toBe(total.toFixed(2));
  }
});

it.each([V3_STORE_ID, V3_5_STORE_ID])('what goes into a crust has no halves, at %s', async (id) => {
  const app = await startApp();
  await openMenu(app, id);
  const sheet = await openDish(app, 'Margherita');
  const halves = () => sheet.getAllByText('Left Half').length;
  const ofToppings = halves();
  await sheet.tap('Cheese stuffed', 'Mozzarella');
  // Makes sure that Mozzarella is really chosen. Otherwise an unchanged count of halves would
  // prove nothing.
  expect(sheet.getByRole('checkbox', { name: /^Mozzarella/, checked: true })).toBeTruthy();
  expect(halves()).toBe(ofToppings);
  const stuffing = sheet.within(sheet.getByLabelText(/^Stuffed with, /));
  expect(stuffing.getByText('£0.50')).toBeTruthy();
});

it('opens with the pair of an offer only where two more fit', async () => {
  const app = await startApp({
    settings: { 'switches.should_add_multiple_bogo_items_by_default': true },
  });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  await openMenu(app, V3_STORE_ID);
  const itemDetail = { ...dishNamed(app, 'Garlic Bread'), maximum: 3 };
  // With a maximum of 3, the first sheet finds none in the basket and opens with 2. The second
  // finds 2, and as 2 + 2 exceeds 3 it opens with 1.
  for (const offer of ['ADD 4.00  8.00', 'ADD 4.00']) {
    const sheet = await openSheet(app, { itemDetail });
    expect(sheet.offer()).toBe(offer);
    await sheet.press();
  }
  expect(basketOf(app)?.item?.reduce((sum, line) => sum + Number(line.quantity), 0)).toBe(3);
});

it('keeps to the limits of an item, and to those of its kind', async () => {
  const app = await startApp({ settings: { 'switches.item_min_max_qty_enable': true } });
  await openMenu(app, V3_STORE_ID);
  const count = () => basketOf(app)?.item?.reduce((sum, line) => sum + Number(line.quantity), 0);

  const four = await openDish(app, 'Dough Balls');
  await four.tap('Remove Dough Balls');
  // Four at 0.60 is the least that can be ordered, so Remove changes nothing. Nine taps on Add
  // would lead to 13 but stop at 12, which is 7.20.
  expect(four.offer()).toBe('ADD 2.40');
  await four.tap(...Array(9).fill('Add Dough Balls'));
  expect(four.offer()).toBe('ADD 7.20');
  expect(four.getByText('You’ve reached the most you can order of this item')).toBeTruthy();
  await four.press();
  const none = await openDish(app, 'Dough Balls');
  // The basket already holds the maximum of 12, so the button only leads on and the count stays as
  // it was.
  expect(none.offer()).toContain('CONTINUE');
  await none.press();
  expect(count()).toBe(12);

  const line = await openSheet(app, {
    itemDetail: basketOf(app)?.item?.[0],
    isFromBasketScreen: true,
  });
  await line.tap('Add Dough Balls');
  expect(line.offer()).toBe('OK 7.20');
  await line.tap(...Array(9).fill('Remove Dough Balls'));
  // Nine taps down from 12 stop at the minimum of 4. The change is never pressed, so the basket
  // keeps its 12.
  expect(line.offer()).toBe('UPDATE 2.40');

  const drinks = await openDish(app, 'Energy Drink');
  await drinks.tap(...Array(4).fill('Add Energy Drink'));
  expect(drinks.getByText('You can order up to 3: Energy drinks')).toBeTruthy();
  await drinks.press();
  await (await openDish(app, 'Energy Drink')).press();
  // The 12 Dough Balls and 3 drinks. The limit of 3 counts what is already in the basket, so the
  // second Energy Drink sheet adds none.
  expect(count()).toBe(15);
});
