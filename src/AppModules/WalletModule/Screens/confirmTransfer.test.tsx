/*
 * Runs the confirmation popup in a started app against the test service and presses its button
 * twice. It checks both ends: what the app sent and what the back end booked.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

const params = { orderId: 880003, amount: '2.40', transactionType: 'wallet_refund' };

it('moves the money once, however often it is told to, and leads to the wallet', async () => {
  const app = await startApp();
  await app.signIn();
  const { ConfirmTransactionPopupLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(ConfirmTransactionPopupLazyWrapper);
  const { default: Popup } = await import('./ConfirmTransactionPopup');
  const route = { key: 'popup', name: 'confirm_transaction_modal', params } as const;
  const page = await drawInApp(app, <Popup navigation={inFront} route={route} />);
  const proceed = page.getByText(enGb.PROCEED.toUpperCase());
  // Both presses come before any time passes, so the second one meets a transfer still under way.
  await page.act(async () => {
    page.fireEvent.press(proceed);
    // The wallet opens after this press, and must find the money on its way.
    expect(app.store.getState().walletState.transferTriggeredTransaction).toEqual(params);
    page.fireEvent.press(proceed);
    await app.pass(5000);
  });
  expect(app.opened()).toBe('[wallet]');
  // One request alone wouldn't prove one booking, so the ledger is counted too; the single banner
  // shows that success was told once.
  expect(app.service.local.requests('withdrawal')).toHaveLength(1);
  expect(app.service.backEnd.ledger.transfers()).toHaveLength(1);
  expect(app.banners).toEqual([enGb.TRANSFER_SUCCESS_MSG]);
});
