/*
 * Follows payment links by their short codes and checks the order that ends up in the store as
 * well as the requests that went out on the way. The helper dispatches the codes and then lets
 * 5000 ms pass, so expectations read a settled state. Request lists grow over a whole test, which
 * is why the counts depend on the order of the steps.
 */
import { inTheUK } from '#/testing/links';
import { type App, startApp } from '#/testing/startApp';
import { getPaybyLinkOrderDetails } from './BasketCheckoutActions';

const ORDER = 'order/detail';
const shown = (app: App) => app.store.getState().orderManagementState.pblOrderResponse;
const asked = (app: App, path: string) => app.service.local.requests(path);

async function follow(app: App, ...codes: string[]) {
  // Codes go out back to back, so a second link is followed while the first may still be loading.
  for (const short_code of codes) app.store.dispatch(getPaybyLinkOrderDetails({ short_code }));
  await app.pass(5000);
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('prepares the payment of an order that is still to be paid, and only of such a one', async () => {
  const app = inTheUK(await startApp());
  await app.signIn();
  await follow(app, 'paid');
  expect(shown(app)?.id).toBe(900002);
  expect(asked(app, 'wallet/provider')).toHaveLength(0);

  await follow(app, 'pay1');
  expect(shown(app)?.id).toBe(900001);
  // The count includes the paid order's zero from above, so this one request belongs to pay1.
  expect(asked(app, 'wallet/provider')).toHaveLength(1);
  const { appState, basketState, profileState } = app.store.getState();
  expect(appState.storeConfigResponse?.id).toBe(shown(app)?.store_id);
  expect(basketState.basketStoreProvider).toBeTruthy();
  expect(profileState.savedCardDetails).toHaveLength(4);
});

it('shows the order of the newest link, and says when a link is dead', async () => {
  const app = inTheUK(await startApp());
  // Only the first request, for 'paid', is held back for 2000 ms. Its answer would come after that
  // of 'mine' and must not replace order 900005.
  app.service.local.setFault({ path: ORDER, delayMs: 2000, times: 1 });
  await follow(app, 'paid', 'mine');
  expect(shown(app)?.id).toBe(900005);

  await follow(app, 'old1');
  expect(shown(app)).toMatchObject({ outcome: 'failed', message: expect.any(String) });
  await follow(app, 'nothing');
  expect(shown(app)).toEqual({ error: expect.stringMatching(/doesn’t work/) });
  app.service.local.setFault({ path: ORDER, mode: 'lost' });
  await follow(app, 'mine');
  // Neither an order nor the error of the link before may remain when the connection is lost.
  expect(shown(app)).toEqual({});
});

it('gives an order from a kiosk to the signed-in user, once', async () => {
  const app = inTheUK(await startApp());
  await follow(app, 'kiosk');
  expect(shown(app)).toMatchObject({ id: 900004, customer_id: null });
  expect(asked(app, 'cart/900004')).toHaveLength(0);

  await app.signIn();
  await follow(app, 'kiosk');
  const { id, email } = app.store.getState().profileState.profileResponse ?? {};
  // Splitting off the first update leaves the others in more, and an empty more proves that just
  // one was sent.
  const [update, ...more] = asked(app, 'cart/900004');
  expect(more).toEqual([]);
  expect(update?.body).toMatchObject({ customers_id: id, email });
  // Where and when is the kiosk's business.
  expect(update?.body).not.toHaveProperty('sending');
  expect(update?.body).not.toHaveProperty('pre_order_time');
  expect(shown(app)).toMatchObject({ id: 900004, customer_id: id });
});
