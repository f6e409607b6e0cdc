/*
 * Runs the app against a local service whose faults can be set, and checks what the wallet shows
 * for balance, loading and paging. Each test dispatches actions, lets time pass and then reads the
 * store or the selectors.
 */
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { startApp } from '#/testing/startApp';
import { loadNextPage, loadWallet } from './Utils/loadWallet';
import {
  getWalletBalanceAction,
  getWalletDetailsAction,
  startWalletRefresh,
} from './WalletActions';
import { WALLET_CONSTANTS } from './WalletConstants';
import { selectShownBalance, selectWalletEnd, selectWalletLook } from './WalletSelectors';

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
  // Words after the known sentence show that the suspension is found inside a longer message.
  const message = `${WALLET_CONSTANTS.BAN_CUSTOMER}. Please call us.`;
  app.service.local.setFault({ path: 'balance', mode: 'error', status: 422, message });
  expect(await ask()).toEqual(['0.00', true]);
  expect(app.banners).toEqual([enGb.BAN_CUSTOMER_DESCRIPTION]);
  app.service.local.setFault({ path: 'balance', mode: 'away' });
  // No answer at all proves nothing, so the suspension from the step before stands.
  expect(await ask()).toEqual(['0.00', true]);
  app.service.local.setFault({});
  expect(await ask()).toEqual(['6.50', false]);
  expect(app.service.local.requests('balance').at(-1)).toMatchObject({
    method: 'POST',
    headers: { store: expect.any(String) },
  });
});

it('never calls a wallet empty that could not be loaded, also while it is pulled down', async () => {
  const app = await startApp();
  await app.signIn();
  const shown = () => {
    const state = app.store.getState();
    return [selectWalletLook(state), selectShownBalance(state)];
  };
  app.service.local.setFault({ path: 'wallet/history', mode: 'error' });
  loadWallet(app.store);
  await app.pass(5000);
  // The balance is false and not '0.00', because nothing has been loaded that would make it known.
  expect(shown()).toEqual(['failed', false]);

  app.service.local.setFault({ path: 'wallet/history', delayMs: 2000 });
  app.store.dispatch(startWalletRefresh());
  app.store.dispatch(getWalletDetailsAction());
  // Half of the 2000 delay: the refresh is still on its way, and the earlier failure has to stand.
  await app.pass(1000);
  expect(shown()).toEqual(['failed', false]);
  await app.pass(5000);
  expect(shown()).toEqual(['filled', '6.50']);
});

it('offers to load the next page again, but not while the first one is on its way', async () => {
  const app = await startApp();
  await app.signIn();
  loadWallet(app.store);
  await app.pass(5000);
  app.service.local.setFault({ path: 'wallet/history', mode: 'error' });
  loadNextPage(app.store);
  await app.pass(5000);
  const end = () => selectWalletEnd(app.store.getState());
  expect(end()).toBe('failed');
  // Page 1 is now on its way. selectWalletEnd says 'loading' only for pages above 1, and the
  // failure is hidden while any page is loading.
  app.store.dispatch(getWalletDetailsAction());
  // It would do nothing.
  expect(end()).toBe('more');
  await app.pass(5000);
  // The fault is still set, so page 1 fails as well. has_more survives a failure, which is why the
  // end reads 'failed' and not 'last'.
  expect(end()).toBe('failed');
});
