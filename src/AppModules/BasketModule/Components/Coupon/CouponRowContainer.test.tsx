/*
 * Drives the coupon row and its dialog against the local service, from typing a code to the bill
 * that results. The helpers read three sides of the same step: the basket's state, the lookups
 * that reached the service and the coupon events that were tracked. openEntry has to come first in
 * each test, as it starts the app, fills the basket and draws the row.
 */
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

const basket = (app: App) => app.store.getState().basketState;
const codeOnBill = (app: App) => basket(app).viewBasketResponse?.coupon_code;
/**
 * Lists the codes in the order they were sent, repeats included, so a test can tell a second
 * lookup from none.
 */
const lookups = (app: App) =>
  app.service.local
    .requests('lookup/coupon')
    .map(({ body }) => (body as { coupon: string }).coupon);

async function openEntry() {
  const app = inTheUK(await startApp());
  const events = jest.spyOn(require('#/K3VBaseModule/Analytics/AnalyticsHub'), 'trackEvent');
  await openMenu(app, V3_STORE_ID);
  await fillBasket(app, ['Fries', 'Fries']);
  const { CouponRow } = await import('../../Screens/Basket/PaymentRows');
  const page = await drawInApp(app, <CouponRow />);
  const isOpen = () => page.queryByText('Enter coupon code') !== null;
  const type = (code: string) =>
    page.fireEvent.changeText(page.getByTestId(/coupon_code_text_input/), code);
  // Passes time inside act, so that the service's answer and the renders it causes are done before
  // the test goes on.
  async function press(label: string) {
    page.fireEvent.press(page.getByText(label));
    await page.act(() => app.pass(2000));
    // The dialog leaves once it has been drawn closed.
    await page.act(() => app.pass(500));
  }
  return {
    ...page,
    app,
    isOpen,
    press,
    type,
    /** Types a code into the dialog, opened if need be, and applies it. */
    async apply(code: string) {
      // The row's label opens the dialog, so it is pressed only while the dialog is closed. After
      // a refusal the dialog is still open and the code is typed straight into it.
      if (!isOpen()) await press('Coupon code');
      type(code);
      await press('APPLY');
    },
    // Keeps the calls whose name starts with "coupon", each as a pair of name and code. Object()
    // lets an event without details through with an undefined code.
    events: () =>
      events.mock.calls.flatMap(([name, details]) =>
        String(name).startsWith('coupon') ? [[name, Object(details).coupon_code]] : [],
      ),
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('applies a code, shows it in the row, and takes it off again', async () => {
  const { app, ...entry } = await openEntry();
  // Nothing is left of ". -" once it is filtered, so it counts as no code and mustn't reach the
  // service.
  await entry.apply('. -');
  entry.getByText('Please enter a valid coupon code');
  expect(lookups(app)).toEqual([]);

  await entry.apply('tasty-10');
  // The hyphen is dropped and the letters are raised before the lookup, so "tasty-10" goes out as
  // TASTY10.
  expect([entry.isOpen(), codeOnBill(app), lookups(app)]).toEqual([false, 'TASTY10', ['TASTY10']]);
  entry.getByText('TASTY10');

  await entry.press('Coupon code');
  await entry.press('REMOVE');
  expect([entry.isOpen(), codeOnBill(app)]).toEqual([false, '']);
  expect(entry.queryByText('TASTY10')).toBeNull();
  expect(entry.events().at(-1)).toEqual(['coupon_removed', 'TASTY10']);
});

it('says why a code is refused until it is changed, and looks it up again when asked to', async () => {
  const { app, ...entry } = await openEntry();
  await entry.apply('LASTYEAR');
  entry.getByText(/expired/);
  await entry.press('APPLY');
  // The same code is listed twice because the second press has to ask the service again.
  expect(lookups(app)).toEqual(['LASTYEAR', 'LASTYEAR']);
  entry.type('FIVE');
  expect(entry.queryByText(/expired/)).toBeNull();

  // The fault holds for one request: the first lookup is lost and leaves the dialog open with a
  // banner, and the next press gets through.
  app.service.local.setFault({ path: 'lookup/coupon', mode: 'lost', times: 1 });
  await entry.apply('FIVER');
  expect([entry.isOpen(), app.banners.length]).toEqual([true, 1]);
  await entry.press('APPLY');
  expect([entry.isOpen(), codeOnBill(app)]).toEqual([false, 'FIVER']);
  expect(entry.events().map(([name]) => name)).not.toContain('coupon_removed');
});

it('keeps the applied code when another one asks to sign in', async () => {
  const { app, ...entry } = await openEntry();
  await entry.apply('FIVER');
  // MEMBERS is refused until the customer signs in, which turns the dialog's buttons into CLOSE
  // and SIGN IN. FIVER is still on the basket meanwhile.
  await entry.apply('MEMBERS');
  await entry.press('CLOSE');
  expect([entry.isOpen(), codeOnBill(app), basket(app).couponApplied]).toEqual([
    false,
    'FIVER',
    'FIVER',
  ]);
  await entry.apply('MEMBERS');
  await entry.press('SIGN IN');
  expect([entry.isOpen(), app.opened()]).toEqual([false, 'social_login_modal']);
});
