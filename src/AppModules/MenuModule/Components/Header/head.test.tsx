/*
 * Checks the head of a takeaway's page: the lines for distance and charge, the status banner, the
 * schedule button and the list of offers. The tests start an app first and import the code they
 * look at after that. For the banner and the button, openHead draws the part and hands back
 * askForTimes, so that a test can look at the page, or set a fault, before the times are asked
 * for. The offers are checked as the plain records that listOffers returns, without drawing
 * anything.
 */
import {
  s3ConfigSuccessAction,
  updateStoreConfigResponseForViewSuccessAction,
} from '#/K3VBaseModule/AppState/StartupResultActions';
import type { AdvancedDiscountOffer } from '#/K3VBaseModule/AppState/StoreModels';
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';

test('distance and charge are those of the takeaway that is open, or aren’t told', async () => {
  const app = await startApp();
  const country = { id: 1, iso: 'GB', distance_type: 'miles' };
  app.store.dispatch(s3ConfigSuccessAction({ country, currency: { symbol: '£' } }));
  // The figures are picked for their edge cases: a distance of 0 still counts as known and reads
  // 0.00 mi, 2.50 keeps both decimals, and a minimum of 10.00 is told as £10.
  const listed: TakeawayListItem = {
    id: V3_STORE_ID,
    name: 'Ouse Bridge',
    distanceInMiles: 0,
    show_delivery: 1,
    store_status: { delivery: 'open', collection: 'open' },
    charge: { charge: '2.50', minimum_order: '10.00' },
  };
  app.store.dispatch(updateStoreConfigResponseForViewSuccessAction(listed));
  const { RenderDistance, RenderDeliveryCharge } = await import('./TakeawayLines');
  const lines = (
    <>
      <RenderDistance />
      <RenderDeliveryCharge />
    </>
  );
  const page = await drawInApp(app, lines);
  expect(textsOf(page.toJSON())).toEqual(['0.00 mi', 'Delivery: £2.50', '(min. order £10)']);

  // The details dispatched above carry V3_STORE_ID. With another takeaway open neither line may
  // use them, and toJSON is null only if both draw nothing.
  await page.act(() => showTakeaway(app, V2_STORE_ID));
  expect(page.toJSON()).toBeNull();
});

/**
 * Settings are keyed by a dotted path. The sets below build on each other by spreading, so
 * NO_TIMES is also CLOSED.
 */
const STORE = 'takeaways.ouse-bridge-pizza-grill';
const CLOSED = { [`${STORE}.store_status`]: { delivery: 'closed', collection: 'closed' } };
const NO_TIMES = { ...CLOSED, [`${STORE}.preorder`]: 'DISABLED' };
/**
 * Both messages are set at once, and the banner is expected to show Away! and not Closed.
 */
const OWN_WORDS = {
  [`${STORE}.online_closed_message`]: 'Closed',
  [`${STORE}.online_msg`]: 'Away!',
};
const DELISTED = { [`${STORE}.isStoreAccessible`]: false };

/**
 * Each entry imports its module when it is called, not when this table is made, which lets
 * openHead start the app first.
 */
const PARTS = {
  banner: async () => (await import('./TakeawayStatusBanner')).TakeawayStatusBanner,
  controls: async () => (await import('./ControlRow')).ControlRow,
};

/** Draws a part of the head before the takeaway's times are asked for. */
async function openHead(part: keyof typeof PARTS, settings: Launch['settings']) {
  const app = await startApp({ settings });
  await showTakeaway(app, V3_STORE_ID);
  const { getPreorderSlotFromAPI } = await import(
    '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI'
  );
  const Part = await PARTS[part]();
  const page = await drawInApp(app, <Part />);
  const question = { storeConfigId: { storeId: V3_STORE_ID } };
  // Left to the caller, since some tests check the page or set a fault first. It runs inside act,
  // so once it is awaited the outcome has been drawn.
  const askForTimes = () => page.act(() => app.run(getPreorderSlotFromAPI, question));
  return { ...page, app, askForTimes };
}

test.each([
  ['nothing', 'while it delivers', {}, ''],
  ['that orders are taken for later', 'and leads to a time', CLOSED, 'schedule_order_modal'],
  ['that it is closed', 'and leads nowhere', NO_TIMES, ''],
  ['its own words', 'where it has some', { ...NO_TIMES, ...OWN_WORDS }, ''],
  ['that it is off the list', 'before all else', { ...CLOSED, ...DELISTED }, ''],
])('the banner says %s %s', async (message, _, settings, opened) => {
  const { app, askForTimes, ...page } = await openHead('banner', settings);
  await askForTimes();
  // Picks the expected text by the first column of the row. The null for nothing leads to the
  // early return below, as there is no text to press then.
  const said = {
    nothing: null,
    'that orders are taken for later': /^You can pre-order now\. We’re open again/,
    'that it is closed': /closed right now/,
    'its own words': 'Away!',
    'that it is off the list': /isn’t taking online orders/,
  }[message];
  if (!said) {
    expect(page.toJSON()).toBeNull();
    return;
  }
  // getByText throws if the text isn't there, so this checks the message as well as pressing it. A
  // press that leads nowhere leaves opened() as an empty string.
  page.fireEvent.press(page.getByText(said));
  expect(app.opened()).toBe(opened);
});

test('of a closed takeaway it says nothing until its times have come, or don’t', async () => {
  const known = await openHead('banner', CLOSED);
  expect(textsOf(known.toJSON())).toEqual([]);
  await known.askForTimes();
  expect(known.getByText(/^You can pre-order now\. We’re open again/)).toBeTruthy();

  const failed = await openHead('banner', CLOSED);
  // Set once the banner is drawn, so that starting the app and showing the takeaway aren't
  // disturbed by the fault.
  failed.app.service.local.setFault({ mode: 'error', path: 'lookup/slots' });
  await failed.askForTimes();
  expect(failed.getByText(/closed right now/)).toBeTruthy();

  const late = await openHead('banner', CLOSED);
  // The times are not asked for here at all: the passing of time alone has to end the banner's
  // silence.
  await late.act(() => late.app.pass(20_000));
  expect(late.getByText(/closed right now/)).toBeTruthy();
});

test('the schedule has its place before the times come, and keeps it only with them', async () => {
  const served = await openHead('controls', {});
  // Looks the button up anew at each call. As getByRole throws when nothing matches,
  // schedule(false) fails on a button that is still disabled.
  const schedule = (disabled: boolean) =>
    served.getByRole('button', { name: 'Schedule', disabled });
  expect(schedule(true)).toBeTruthy();
  await served.askForTimes();
  expect(schedule(false)).toBeTruthy();

  const failed = await openHead('controls', {});
  failed.app.service.local.setFault({ mode: 'error', path: 'lookup/slots' });
  await failed.askForTimes();
  expect(failed.queryByText('Schedule')).toBeNull();
});

test('offers: today’s, the highest first, each with what it asks for', async () => {
  await startApp();
  const { listOffers } = await import('./offers');
  const { getTexts } = await import('#/K3VBaseModule/Localization/LocalizationStrings');
  const reader = { currency: '£', isSignedIn: true, texts: getTexts() };
  // All seven days, so that the outcome doesn't hang on the day the test is run.
  const days = '1,2,3,4,5,6,7';
  const plain: AdvancedDiscountOffer = { value: 10, days, service_type: 3, min_order: '0.00' };
  const strict: AdvancedDiscountOffer = {
    ...plain,
    value: '20.00',
    service_type: 1,
    min_order: '10.50',
    maximum_discount_value: '5.00',
    first_time_user: true,
    platform: 'MOBILE',
    end_date: '2030-02-28',
  };
  const none = { ofMenu: [], ofStore: null, menu: null };
  expect(listOffers(none, reader)).toEqual([]);
  // The lower offer goes in first, so the order that comes out can't just be that of the input.
  // The values also differ in kind, the number 10 against the string 20.00.
  const [first, second] = listOffers({ ...none, ofMenu: [plain, strict] }, reader);
  expect(first).toMatchObject({
    title: 'GET 20% OFF',
    description: 'On your order over £10.5',
  });
  // One for each text that discountOffer gathers: service, highest discount, first order, days,
  // platform and end date. The minimum order isn't among them, as it is told in the description.
  expect(first?.conditions).toHaveLength(6);
  expect(second).toMatchObject({ title: 'GET 10% OFF', description: 'On your order' });

  const menu = [{ subcat: [{ item: [{ offer: 'BOGOF' }] }] }];
  // The menu's only discount is for the web and drops out, so the store's plain one serves
  // instead. The BOGOF of the menu's item follows it.
  const elsewhere = { ...none, ofMenu: [{ ...plain, platform: 'WEB' }], ofStore: [plain], menu };
  expect(listOffers(elsewhere, reader).map(({ title }) => title)).toEqual([
    'GET 10% OFF',
    'Buy one, get one free',
  ]);
});
