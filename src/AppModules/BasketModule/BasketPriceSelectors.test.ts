import { updateDefaultLanguage } from '#/K3VBaseModule/AppState/StartupActions';
import { startApp } from '#/testing/startApp';
import { LANGUAGES } from '../../../service/data/languages';
import { CART_DISCOUNTS_FILTER } from './BasketConstants';
import type { BasketRecord } from './BasketModels';
import { viewBasketSuccessAction } from './BasketResultActions';

async function openBasket(basket: BasketRecord, language: 'en-gb' | 'es' = 'en-gb') {
  const { run, store } = await startApp();
  const selectors = await import('./BasketPriceSelectors');
  const { updateAppLanguage } = await import('#/AppModules/StartupModule/Workers/language');
  await run(updateAppLanguage, updateDefaultLanguage(LANGUAGES[language]));
  store.dispatch(viewBasketSuccessAction(basket));
  return { state: store.getState(), ...selectors };
}

test.each([
  ['en-gb', 'Delivery (2 miles)'],
  ['es', 'Gastos de envío'],
] as const)('in %s the delivery charge is called "%s"', async (language, label) => {
  const row = { label: 'Delivery (2 miles)', value: '2.50' };
  const basket = await openBasket({ delivery_charge: row, sub_total: { value: '9.00' } }, language);
  const shown = basket.selectDeliveryCharge(basket.state);
  expect(shown).toEqual({ label, value: '2.50' });
  expect(basket.selectDeliveryCharge(basket.state)).toBe(shown);
  expect(basket.selectBasketSubTotal(basket.state)).toBeUndefined();
});

test('the total names its tax, and the wallet leaves the rest to the card', async () => {
  const { state, ...basket } = await openBasket({ total: { value: '12.50', tax_type: 'Vat 20%' } });
  expect(basket.selectTotal(state)).toMatchObject({
    label: 'Total',
    taxIncluded: expect.stringContaining('VAT 20%'),
  });
  const withWallet = { ...state, walletState: { ...state.walletState, walletBalance: '2.3' } };
  expect(basket.selectCardAmount(withWallet)).toBe(10.2);
});

test.each([
  [true, false, undefined],
  [1, 0, null],
  ['1', '0', ''],
])('discounts of complete (%j), incomplete (%j) and no deals (%j)', async (yes, no, none) => {
  const cart_discounts = [
    { label: 'complete', deal_applied: yes },
    { label: 'incomplete', deal_applied: no },
    { label: 'none', deal_applied: none },
  ];
  const { state, selectCartDiscounts } = await openBasket({ cart_discounts });
  const labels = (filter?: Parameters<typeof selectCartDiscounts>[1]) =>
    selectCartDiscounts(state, filter)?.map(({ label }) => label);
  expect(labels()).toEqual(['complete', 'none']);
  expect(labels(CART_DISCOUNTS_FILTER.COMPLETE)).toEqual(['complete']);
  expect(labels(CART_DISCOUNTS_FILTER.INCOMPLETE)).toEqual(['incomplete']);
  expect(labels(CART_DISCOUNTS_FILTER.NOT_FROM_DEALS)).toEqual(['none']);
});

test('a free gift is offered until it is in the basket', async () => {
  const { state, selectFreeItemAvailable } = await openBasket({
    item: [{ id: 1 }],
    free_gift: true,
  });
  expect(selectFreeItemAvailable(state)).toBe(true);
  const claimed = await openBasket({ item: [{ free: true }, { id: 1 }], free_gift: true });
  expect(claimed.selectFreeItemAvailable(claimed.state)).toBe(false);
});
