/*
 * Checks the total in the header for both ways to pay, with and without a discount for cash.
 */
import { updateUserPaymentMode } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { viewBasketSuccessAction } from '#/AppModules/BasketModule/BasketResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

// The discount is taken from the sub total of 10.00, not from the total: 0.1 of it is 1.00. So
// 12.50 in cash is 13.50 by card, and 12.50 by card is 11.50 in cash. A total of 0.40 by card
// would fall below zero and stops at 0.00.
test.each([
  ['12.50', 'CASH', 0.1, 'Total: 12.50 / 13.50'],
  ['12.50', 'CARD_FROM_LIST', 0.1, 'Total: 11.50 / 12.50'],
  ['0.40', 'CARD_FROM_LIST', 0.1, 'Total: 0.00 / 0.40'],
  ['12.50', 'CARD_FROM_LIST', 0, 'Total: 12.50'],
])('%s paid by %s, with %d off for cash: %s', async (total, mode, dualPricePercentage, text) => {
  const app = await startApp({ flavour: 'customer' });
  const { PriceAmountComponent } = await import('./PriceAmountComponent');
  app.store.dispatch(viewBasketSuccessAction({ sub_total: { value: '10.00' } }));
  app.store.dispatch(updateUserPaymentMode(mode));
  const props = { screenName: 'checkout', total, dualPricePercentage };
  const { getByText } = await drawInApp(app, <PriceAmountComponent {...props} />);
  expect(getByText(text)).toBeTruthy();
});
