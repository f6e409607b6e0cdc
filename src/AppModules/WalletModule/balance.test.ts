import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { startApp } from '#/testing/startApp';
import { getWalletBalanceAction } from './WalletActions';
import { WALLET_CONSTANTS } from './WalletConstants';

it('brings the balance, and tells whether the customer may order', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const app = await startApp();
  await app.signIn();
  const ask = async () => {
    app.store.dispatch(getWalletBalanceAction());
    await app.pass(5000);
    const { walletBalance, bannedCustomer } = app.store.getState().walletState;
    return [walletBalance, bannedCustomer];
  };
  const message = `${WALLET_CONSTANTS.BAN_CUSTOMER}. Please call us.`;
  app.service.local.setFault({ path: 'balance', mode: 'error', status: 422, message });
  expect(await ask()).toEqual(['0.00', true]);
  expect(app.banners).toEqual([enGb.BAN_CUSTOMER_DESCRIPTION]);
  app.service.local.setFault({ path: 'balance', mode: 'away' });
  expect(await ask()).toEqual(['0.00', true]);
  app.service.local.setFault({});
  expect(await ask()).toEqual(['6.50', false]);
  expect(app.service.local.requests('balance').at(-1)).toMatchObject({
    method: 'POST',
    headers: { store: expect.any(String) },
  });
});
