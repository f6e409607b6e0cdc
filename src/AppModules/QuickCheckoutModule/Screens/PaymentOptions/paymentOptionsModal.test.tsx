/*
 * Draws the payment options for three baskets and checks whether cash is among them. Each case
 * then presses the new card option, to show that the choice closes the modal and opens the card
 * form.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { atCheckout } from '#/testing/checkout';
import { drawInApp, inFront } from '#/testing/drawInApp';

const RULE = 'takeaways.ouse-bridge-pizza-grill.DISABLE_CASH_FOR_ALCOHOL';

it.each([
  ['for food', ['Fries'], 'ENABLED', true],
  ['for alcohol', ['Fries', 'Lager'], 'DISABLED', true],
  ['not for alcohol where the takeaway says so', ['Fries', 'Lager'], 'ENABLED', false],
])('cash is taken %s', async (_, dishes, rule, isTaken) => {
  // The rule is set for every case, but it matters only with lager in the basket: "ENABLED" leaves
  // cash in place for fries alone.
  const app = await atCheckout({ dishes }, { settings: { [RULE]: rule } });
  const { default: PaymentOptionsModal } = await import('./PaymentOptionsModal');
  const goBack = jest.fn();
  const route = { key: 'ways', name: 'get_payment_options_modal', params: undefined } as const;
  const page = await drawInApp(
    app,
    <PaymentOptionsModal navigation={{ ...inFront, goBack }} route={route} />,
  );
  expect(page.queryByRole('radio', { name: enGb.CASH }) !== null).toBe(isTaken);
  await page.act(async () => {
    page.fireEvent.press(page.getByRole('radio', { name: enGb.NEW_CARD }));
    await app.pass(3000);
  });
  expect([goBack.mock.calls.length, app.opened()]).toEqual([1, 'new_card_payment_modal']);
});
