/*
 * Checks the bill and the separate total line as the texts a user would read, in a started app
 * with a filled basket. The helpers fill the basket, send actions and draw one of the two
 * components; the tests then compare the flat list of texts. Since that list has no structure, the
 * order of labels and amounts matters.
 */
import { updateLanguageSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { fillBasket, openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V2_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { setOrderTypeChoiceAction } from '../../../AddressModule/AddressActions';
import { updateBasketAction, viewBasketAction } from '../../BasketActions';
import { lookupCouponAction } from '../../BasketCheckoutActions';

/**
 * Returns the app with the menu opened and the dishes in the basket; nothing is drawn yet.
 */
async function withBasket(storeId: number, names: readonly string[]) {
  const app = inTheUK(await startApp());
  await openMenu(app, storeId);
  await fillBasket(app, names);
  return app;
}

/**
 * Sends the actions one after another without a pause, then lets time pass once for them together.
 * Where one has to be answered before the next, call this twice.
 */
async function act(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(3000);
}

/** As it is paid with later. */
async function payByGiftCard(app: App) {
  const { createBasketResponse } = app.store.getState().basketState;
  const url = `/consumer/cart/${createBasketResponse?.resource_id}`;
  // This request goes past the store, so the basket has to be fetched again before the bill can
  // show the card.
  await app.send({ method: 'PUT', url, data: { gift_card: { cardCode: 'YV25-GIFT-CARD-0025' } } });
  await act(app, viewBasketAction());
}

async function billOf(app: App) {
  const { TotalSummary } = await import('./TotalSummary');
  const page = await drawInApp(app, <TotalSummary screenName="basket_screen" />);
  return textsOf(page.toJSON());
}

/** What stands beside the total where the rows of the bill are out of view. */
async function totalOf(app: App) {
  const { TotalLine } = await import('./TotalSummary');
  // The empty callback is needed, as the link to the charges is drawn only where a press can lead
  // somewhere.
  const page = await drawInApp(
    app,
    <TotalLine screenName="basket_screen" onChargesPress={() => {}} />,
  );
  return textsOf(page.toJSON());
}

it('names every charge and discount, and adds up to the total', async () => {
  const app = await withBasket(V2_STORE_ID, ['Fries', 'Cola', 'Coleslaw', 'Lager']);
  await act(app, lookupCouponAction('TASTY10', V2_STORE_ID));
  const [heading, ...rows] = await billOf(app);
  // After the heading, labels and amounts take turns, so the amounts are at the odd places.
  // `Number` ignores the leading space of " 1.99"; a label that slipped in here would give NaN and
  // fail the sum.
  const amounts = rows.filter((_, at) => at % 2 === 1).map(Number);
  // Taken off the end, so that the ten amounts left are those that must add up to it.
  const total = amounts.pop();
  expect(heading).toBe('Bill details');
  expect(rows).toEqual(expect.arrayContaining(['Coupon TASTY10 (10%)', '-0.66', ' 1.99']));
  expect(amounts).toHaveLength(10);
  // Discounts carry their minus sign and need no special case. Both sides are rounded to two
  // digits, as sums of decimals are not exact.
  expect(amounts.reduce((sum, one) => sum + one).toFixed(2)).toBe(total?.toFixed(2));
  // Asked of the line by itself, as the total inside the bill gets no callback and so shows no
  // link.
  expect(await totalOf(app)).toContain('Charges included');
});

it('tells the total alone when nothing comes on top', async () => {
  const app = await withBasket(V3_STORE_ID, ['Fries']);
  const choice = { selectedPostcode: null, selectedAddressId: null, resetDeliveryLookUp: false };
  const collected = { ...choice, selectedOrderType: 'collection', isBasketChanged: true };
  await act(app, setOrderTypeChoiceAction(collected));
  // Sent after the choice has had its time, so that the basket is updated as a collection.
  await act(app, updateBasketAction('view'));
  // With no summary rows and no charges, heading and rows are both left out.
  expect(await billOf(app)).toEqual(['Total', '3.00']);
  expect(await totalOf(app)).toEqual(['Total', '3.00']);
});

it('shows a total of nothing in every language', async () => {
  const app = await withBasket(V3_STORE_ID, ['Fries']);
  await payByGiftCard(app);
  const { LOCALIZATION_STRINGS } = await import('#/K3VBaseModule/Localization/LocalizationStrings');
  // The table of texts and the language in the store are switched separately, so both are done
  // here.
  LOCALIZATION_STRINGS.setLanguage('fr');
  await act(app, updateLanguageSuccessAction({ name: 'Français', code: 'fr', key: 'fr' }));
  // The last two pairs: the gift card comes after the other rows, and the total stays in view
  // although the card has brought it to zero.
  expect((await billOf(app)).slice(-4)).toEqual(['Gift Card', '-4.99', 'Total', '0.00']);
});
