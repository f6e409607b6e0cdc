/*
 * Runs the partner login through the whole app against the local test service: the integrations
 * page with its checks, the modal at the checkout, and a restart in the middle of a login. Each
 * test starts its own app and signs in before it dispatches or draws anything. Time moves when a
 * test passes it on, so every expectation about an answer comes after a wait.
 */
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { PARTNER_ACCOUNT, PARTNER_STORES } from '../../../service/data/partners';
import { loginPartnerAction, loginPartnerCheckStatusAction } from './PartnerLoginActions';

/**
 * The account service already holds a login for this one, so its check succeeds without typing
 * anything.
 */
const ON_FILE = 'Strensall Tandoori';
const NOT_ON_FILE = 'Olive Tree Souvlaki';

test('each partner is checked, and signing in with one makes it active', async () => {
  const app = await startApp();
  await app.signIn();
  // The last check leaves another takeaway's login in the state.
  const isOnFile = ({ name }: { name: string }) => Number(name === ON_FILE);
  // False counts as 0 and true as 1, so the partner on file sorts to the end and the others keep
  // their order.
  const partners = PARTNER_STORES.toSorted((one, other) => isOnFile(one) - isOnFile(other));
  app.store.dispatch(setAppConfiguratorAction({ stores_for_partner_login: partners }));
  const { default: IntegrationsScreen } = await import('./Screens/IntegrationsScreen');
  const page = await drawInApp(app, <IntegrationsScreen />);
  // Passing time inside act lets the page take in the state changes before the next line looks at
  // it.
  const wait = (ms: number) => page.act(() => app.pass(ms));
  // Checks start at least a second apart, so three partners need more than two seconds.
  await wait(5000);
  expect(page.getAllByText('Linked')).toHaveLength(1);
  expect(page.getAllByText('Not linked')).toHaveLength(2);

  // Opens the form for a partner that was not linked by the checks.
  page.fireEvent.press(page.getByText(NOT_ON_FILE));
  await wait(500);
  async function login(email: string, password: string) {
    page.fireEvent.changeText(page.getByLabelText('Email'), email);
    page.fireEvent.changeText(page.getByLabelText('Password'), password);
    page.fireEvent.press(page.getByRole('button', { name: 'Login' }));
    await wait(1000);
  }
  await login('sam@home', 'x');
  expect(page.getByText('Please enter a valid email address')).toBeTruthy();
  // Still the three checks from the opening of the page: the malformed address was stopped before
  // a request went out.
  expect(app.service.local.requests('/customer-tpintegration/credentials')).toHaveLength(3);

  await login(PARTNER_ACCOUNT.username, 'wrong');
  expect(app.banners).toEqual([expect.stringContaining('does not know')]);
  await login(PARTNER_ACCOUNT.username, PARTNER_ACCOUNT.password);
  // The button's new title shows that the form now treats the customer as signed in.
  expect(page.getByRole('button', { name: 'Update Credentials' })).toBeTruthy();
  // The password must not stay anywhere in the state once the login is done.
  expect(JSON.stringify(app.store.getState())).not.toContain(PARTNER_ACCOUNT.password);

  page.fireEvent.press(page.getByTestId(/close/));
  await wait(2000);
  // The new login joins the earlier one instead of replacing it.
  expect(page.getAllByText('Linked')).toHaveLength(2);
});

test('a check that fails makes nobody active, whatever an earlier run knew', async () => {
  const app = await startApp();
  await app.signIn();
  const partners = PARTNER_STORES.filter(({ name }) => name === ON_FILE);
  app.store.dispatch(setAppConfiguratorAction({ stores_for_partner_login: partners }));
  app.store.dispatch(loginPartnerCheckStatusAction(partners[0]?.storeId ?? ''));
  // Leaves a signed-in status in the state before the page is drawn, which is what the page must
  // not mistake for its own answer.
  await app.until(({ partnerState }) => partnerState.storeStatus.isLoggedIn);
  // Set after the first check has succeeded, so it hits the check that the page makes.
  app.service.local.setFault({ mode: 'error', path: 'customer-tpintegration' });
  const { default: IntegrationsScreen } = await import('./Screens/IntegrationsScreen');
  const page = await drawInApp(app, <IntegrationsScreen />);
  await page.act(() => app.pass(2000));
  expect(app.banners).toHaveLength(1);
  expect(page.getByText('Not linked')).toBeTruthy();
});

test('at the checkout it opens for who is signed in too, and closes once a login is accepted', async () => {
  const app = await startApp();
  await app.signIn();
  const storeId = PARTNER_STORES.find(({ name }) => name === ON_FILE)?.storeId ?? '';
  app.store.dispatch(loginPartnerCheckStatusAction(storeId));
  await app.until(({ partnerState }) => partnerState.isLoggedIn);
  const { PartnerLoginModal } = await import('./Components/PartnerLoginModal');
  const close = jest.fn();
  const props = { storeId, from: 'checkout', onClose: close } as const;
  // Drawn hidden first, so that the opening happens as a change of isVisible with the customer
  // already signed in.
  const page = await drawInApp(app, <PartnerLoginModal {...props} isVisible={false} />);
  // Forgets calls made while it was hidden; the counts below are about the open form.
  close.mockClear();
  await page.rerender(<PartnerLoginModal {...props} isVisible />);

  async function update(password: string) {
    page.fireEvent.changeText(page.getByLabelText('Email'), PARTNER_ACCOUNT.username);
    page.fireEvent.changeText(page.getByLabelText('Password'), password);
    page.fireEvent.press(page.getByRole('button', { name: 'Update Credentials' }));
    await page.act(() => app.pass(1000));
  }
  await update('wrong');
  expect(app.banners).toHaveLength(1);
  // A refused update keeps the form open for another try.
  expect(close).not.toHaveBeenCalled();
  await update(PARTNER_ACCOUNT.password);
  expect(close).toHaveBeenCalledTimes(1);
});

test('a launch that ended in the middle of a login leaves the next one free to try again', async () => {
  const app = await startApp();
  await app.signIn();
  // The answer is held back for a minute, far beyond the 1.5 seconds that pass, so the login is
  // still under way at the restart.
  app.service.local.setFault({ mode: 'away', delayMs: 60_000 });
  const { username: email, password } = PARTNER_ACCOUNT;
  app.store.dispatch(loginPartnerAction({ email, password }, PARTNER_STORES[0]?.storeId));
  await app.pass(1500);
  expect(app.store.getState().partnerState.isLoading).toBe(true);
  const next = await app.restart();
  // If the loading flag survived the restart, no answer would ever come to clear it.
  expect(next.store.getState().partnerState.isLoading).toBe(false);
});
