/*
 * Drives the tips section of a started app from the outside: it presses chips, types amounts and
 * compares the basket in the store with what is drawn. Each test goes through `openTips`, which
 * sets the country, opens a menu, fills the basket and only then draws. The assertions mostly pair
 * the basket's tip with the position of the checked chip, since the two are stored apart and have
 * to agree.
 */
import { s3ConfigSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { countryOf } from '../../../../../service/data/countries';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { toggleDriverTipIsMandotryAnimate } from '../../BasketCheckoutActions';

const basket = (app: App) => app.store.getState().basketState;
const tip = (app: App) => basket(app).viewBasketResponse?.driver_tip?.value;

async function drawTips(app: App) {
  const { DriverTips } = await import('./DriverTips');
  const page = await drawInApp(app, <DriverTips />);
  const wait = (ms = 2000) => page.act(() => app.pass(ms));
  return {
    ...page,
    app,
    wait,
    says: () => textsOf(page.toJSON()),
    // Counts from "No tip" at 0, so with 5, 10 and 15 on offer "Other" is 4. It is -1 when no chip
    // is checked.
    chosen: () =>
      page.getAllByRole('radio').findIndex((chip) => chip.props.accessibilityState?.checked),
    async press(name: string) {
      page.fireEvent.press(page.getByText(name));
      await wait();
    },
  };
}

async function openTips(country = countryOf(1)) {
  const app = await startApp();
  // The country has to be in the store before the section is drawn, because the chips read their
  // percentages once, when they mount.
  app.store.dispatch(s3ConfigSuccessAction(country));
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries', 'Fries']);
  return drawTips(app);
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('puts the chosen tip on the bill, and takes it off', async () => {
  const { app, ...tips } = await openTips();
  expect(tips.says().slice(0, 6)).toEqual(['Add tip', 'No tip', '5%', '10%', '15%', 'Other']);
  await tips.press('10%');
  // The percentages count from 6.00 here: 10% is 0.60, and further down 5% is 0.30 and 15% is
  // 0.90.
  expect([tip(app), tips.chosen()]).toEqual(['0.60', 2]);

  const sent = () => app.service.local.requests('consumer/cart').length;
  const before = sent();
  // A second press on the chosen chip returns early while the basket holds its tip, so the number
  // of cart requests stays the same.
  await tips.press('10%');
  expect(sent()).toBe(before);

  await tips.press('Other');
  tips.fireEvent.changeText(tips.getByLabelText('Enter amount'), '7,50');
  tips.getByText('Your order is £15.49');
  await tips.press('ADD TIP');
  expect([tip(app), tips.chosen()]).toEqual(['7.50', 4]);
  expect(tips.says()).toContain('£7.50');

  tips.fireEvent.press(tips.getByRole('button', { name: 'Remove: 7.50' }));
  await tips.wait();
  expect([tip(app), tips.chosen()]).toEqual([undefined, -1]);
});

it('goes back to the tip that is on the bill when a change fails', async () => {
  const { app, ...tips } = await openTips();
  await tips.press('5%');
  for (const chip of ['15%', 'No tip']) {
    app.service.local.setFault({ path: 'consumer/cart', mode: 'lost', times: 1 });
    await tips.press(chip);
    expect([tip(app), tips.chosen()]).toEqual(['0.30', 1]);
  }
  expect(app.banners).toHaveLength(2);
  await tips.press('15%');
  expect([tip(app), tips.chosen()]).toEqual(['0.90', 3]);
});

it('knows the chosen chip when the country has added a percentage since', async () => {
  const { app, ...before } = await openTips({ ...countryOf(1), driver_tip: [5, 10] });
  await before.press('Other');
  before.fireEvent.changeText(before.getByLabelText('Enter amount'), '2.00');
  await before.press('ADD TIP');
  expect([tip(app), before.chosen()]).toEqual(['2.00', 3]);

  // The section that is already open keeps its old chips, so it is drawn again to get the new
  // percentage.
  before.act(() => void app.store.dispatch(s3ConfigSuccessAction(countryOf(1))));
  const tips = await drawTips(app);
  // "Other" was saved at position 3, where 15% is now. It has to be recognised by more than its
  // position.
  expect([tip(app), tips.chosen()]).toEqual(['2.00', 4]);
  expect(tips.says()).toContain('£2.00');
  await tips.press('15%');
  expect([tip(app), tips.chosen()]).toEqual(['0.90', 3]);
});

it('complains when the checkout lacked a tip, until one is chosen', async () => {
  const { app, ...tips } = await openTips();
  const complaint = () => tips.queryByText(/^Please choose a tip/) !== null;
  tips.act(() => void app.store.dispatch(toggleDriverTipIsMandotryAnimate(true)));
  // Longer than the 4000 ms of the signal: the flag in the store is off again, while the complaint
  // stays until a chip is pressed.
  await tips.wait(4500);
  expect([complaint(), basket(app).driverTipIsMandatoryAnimate]).toEqual([true, false]);
  await tips.press('No tip');
  expect([complaint(), basket(app).selectedDriverTips?.itemIndex]).toEqual([false, 0]);
});
