/*
 * Checks that a sign-out cuts off what the user had started, and that a session ended by the
 * service is reported once. Most of the tests follow one pattern: delay an answer, sign out before
 * it comes, then let the clock run past it and look for traces. The times have to keep that order,
 * or a test would pass without having met the case.
 */
import type { AppAction } from '#/App/allActions';
import { addOnItemButtonTappedAction } from '#/AppModules/BasketModule/BasketLineActions';
import { updateChangeOrdertypeAction } from '#/AppModules/MenuModule/MenuActions';
import { orderCancelAction } from '#/AppModules/OrderManagementModule/OrderHelpActions';
import { reOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { updateProfileAction } from '#/AppModules/ProfileModule/ProfileActions';
import { editDeleteAction } from '#/AppModules/ReviewModule/ReviewActions';
import { updateConfigurationAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, payPress } from '#/testing/checkout';
import { inTheUK } from '#/testing/links';
import { dishNamed } from '#/testing/menus';
import { DINNER, placeOrder } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../service/data/people';
import { V2_STORE_ID } from '../../../service/data/storesAllNight';
import { masked } from '../../../service/requestLog';
import { onLogoutAction } from './AuthActions';
import { loginAction } from './AuthRequestActions';

/**
 * Looks the dish up when called, so the menu has to be loaded by then.
 */
function addFries(app: App) {
  const fries = dishNamed(app, 'Fries');
  return addOnItemButtonTappedAction(fries.id, 1, 'ADD', fries, false, []);
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('asks the back end to end the session, naming the app and no takeaway', async () => {
  const { store, service, signIn, until } = await startApp();
  await signIn();
  // Taken before the sign-out, which removes it from the store.
  const { access_token } = store.getState().userSessionState;
  // Gives the app a takeaway that it could name, so that the missing store header below means
  // something.
  store.dispatch(updateConfigurationAction({ basket_store_id: 7 }));
  store.dispatch(onLogoutAction());
  const { query, headers } = await until(() => service.local.requests('consumer/logout')[0]);
  expect(query).toMatchObject({ app_name: 'FRANCHISE' });
  // The request log holds the header masked, so the expected value is masked in the same way.
  expect(headers.authorization).toBe(masked(`Bearer ${access_token}`));
  expect(headers).not.toHaveProperty('store');
});

it('tells the next user nothing of what the last one had asked for', async () => {
  const app = inTheUK(await startApp());
  const { orderPageWorkers } = await import(
    '#/AppModules/OrderManagementModule/OrderManagementSaga'
  );
  const { reviewWorkers } = await import('#/AppModules/ReviewModule/ReviewSaga');
  // These workers are not running after a plain start; without them the two actions below would
  // send nothing.
  await app.load(orderPageWorkers, reviewWorkers);
  await app.signIn();
  placeOrder(app, 770001);
  // Without a path the delay applies to whichever request comes next. The cancellation and the
  // review are 1000 ms old at the sign-out and would be answered 2000 ms later.
  app.service.local.setFault({ delayMs: 3000 });
  app.store.dispatch(orderCancelAction(770001, 'cancel', 1, 'Changed my mind'));
  app.store.dispatch(editDeleteAction({ id: 1, orderId: DINNER }));
  await app.pass(1000);
  app.store.dispatch(onLogoutAction());
  // Lifts the delay for the next user's sign-in; the earlier requests are still on their way.
  app.service.local.setFault({});
  await app.signIn('regular@yumvia.test');
  await app.pass(10_000);
  expect(app.banners).toEqual([]);
});

it.each(['consumer/lookup/consent', 'consumer/profile', 'consumer/v2/address'])(
  'lets the next user sign in while %s of the last one is unanswered',
  async (path) => {
    const app = await startApp({ flavour: 'market' });
    // Asked within the first 3000 ms, the slow request is answered between 12,000 and 15,000 ms.
    // The second sign-in starts at 3100 ms and the test runs on to 23,100, so the late answer
    // arrives while the next user is in.
    app.service.local.setFault({ path, delayMs: 12_000 });
    app.store.dispatch(loginAction('mobile@yumvia.test', DEMO_PASSWORD));
    await app.pass(3000);
    app.store.dispatch(onLogoutAction());
    app.service.local.setFault({});
    await app.pass(100);
    app.store.dispatch(loginAction(DEMO_EMAIL, DEMO_PASSWORD));
    await app.pass(20_000);
    // The email shows whose profile won: a late answer for the first user must not replace that of
    // the second.
    expect(app.store.getState().profileState.profileResponse?.email).toBe(DEMO_EMAIL);
    expect(app.store.getState().authState.isAuthenticated).toBe(true);
  },
);

it('opens nothing that the last user had waited for', async () => {
  const app = await startApp({ flavour: 'market' });
  app.store.dispatch(loginAction('mobile@yumvia.test', DEMO_PASSWORD));
  // The screen for the code that his number still needs opens a moment later.
  await app.until(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  // Holds the profile update for 3000 ms; the sign-out comes after 1000, and the 10,000 that
  // follow cover both the late answer and the delayed screen.
  app.service.local.setFault({ path: 'consumer/profile', delayMs: 3000 });
  app.store.dispatch(updateProfileAction(DEMO_EMAIL, '07400123456', 'Mo', 'Bright'));
  await app.pass(1000);
  app.store.dispatch(onLogoutAction());
  // Read after the sign-out, so that a screen which the sign-out opens at once is not counted
  // against the last user.
  const before = app.opened();
  await app.pass(10_000);
  expect(app.opened()).toBe(before);
  expect(app.banners).toEqual([]);
});

// The actions are built by functions because the dish can be looked up only when the app has its
// menu.
it.each<[string, (app: App) => AppAction]>([
  ['a dish', (app) => addFries(app)],
  ['a new phone number', () => updateProfileAction(DEMO_EMAIL, '07400123456', 'Mo', 'Bright')],
  ['a new order type', () => updateChangeOrdertypeAction('delivery')],
  ['the order', () => payPress()],
  ['an earlier order', () => reOrderAction(DINNER, V2_STORE_ID, 'delivery')],
])('says that the session has ended to who presses for %s', async (_what, press) => {
  const app = await atCheckout();
  const { reOrderWorkers } = await import('#/AppModules/OrderManagementModule/OrderManagementSaga');
  await app.load(reOrderWorkers);
  // Ends the session on the service alone. The app still holds its token and learns of the end
  // from the answer to the press.
  app.service.backEnd.sessions.end(app.store.getState().userSessionState.access_token ?? '');
  await act(app, press(app));
  // An exact list: the message comes once, even if several requests were refused.
  expect(app.banners).toEqual([enGb.INVALID_SESSION_MSG]);
  expect(app.opened()).toBe('home');
});
