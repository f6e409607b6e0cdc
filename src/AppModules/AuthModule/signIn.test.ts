/*
 * Drives sign-in, sign-up, consent and sign-out through a whole app on a local service. A test
 * dispatches what a press would dispatch, waits until the login loading is reset, and then reads
 * the store, the screens opened, the banners and the requests sent. Faults set on the service
 * lose, delay or refuse chosen paths, which shows what remains of a sign-in that broke off
 * halfway. The helpers at the top take the app as an argument, so the tests share no app between
 * them.
 */
import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import { setWebDeviceToken } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import {
  redirectRouteAction,
  updateCurrentRouteURL,
} from '#/K3VBaseModule/AppState/StartupActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { fillBasket, openMenu, plainDish } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../service/data/people';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import {
  AUTH_TYPE,
  onLogoutAction,
  onNotAgreedGDPRAction,
  setGuestUserTokenAction,
} from './AuthActions';
import { loginAction, registerAction } from './AuthRequestActions';
import { updateBulkConsentAction } from './ConsentActions';

// Keeps console warnings out of the output; no test here checks them.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

const isSignedIn = (app: App) => selectHasUserLoggedIn(app.store.getState());
const auth = (app: App) => app.store.getState().authState;
const sent = (app: App, path: string) => app.service.local.requests(path);

/** Lets the sign-in that this starts come to its end, whichever it is. */
async function ended(app: App, start: () => void) {
  // Remembers how many actions there were, so that the reset of an earlier sign-in in the same
  // test is not taken for the end of this one.
  const before = app.actions.length;
  start();
  const isOver = () =>
    app.actions.slice(before).some(({ type }) => type === AUTH_TYPE.RESET_LOGIN_LOADING);
  await app.until(isOver);
}

/**
 * Returns when the sign-in is over, not when it has succeeded; each test has to check the outcome
 * itself.
 */
const signIn = (app: App, email: string, password = DEMO_PASSWORD) =>
  ended(app, () => void app.store.dispatch(loginAction(email, password)));

it('signs in once for two presses, loads the account and opens the screen that asked', async () => {
  const app = await startApp({ flavour: 'market' });
  // Gives the app a device token, which the registration step expected below has to send.
  app.store.dispatch(setWebDeviceToken('device-1'));
  // The screen that asked for the sign-in, and the one the user stands on. The test expects the
  // first to be opened afterwards.
  app.store.dispatch(redirectRouteAction('favourite_takeaway_screen', {}));
  app.store.dispatch(updateCurrentRouteURL({ name: 'takeaway_list_screen' }));
  // The first press isn't waited for, so the second, made by signIn, comes while it is still
  // running. A single login request must come of both.
  app.store.dispatch(loginAction(DEMO_EMAIL, DEMO_PASSWORD));
  await signIn(app, DEMO_EMAIL);

  expect(isSignedIn(app)).toBe(true);
  expect(auth(app)).toMatchObject({ isAuthenticated: true, loginType: 'EMAIL', guestUser: false });
  expect(auth(app).consentId).toBeTruthy();
  expect(app.opened()).toBe('favourite_takeaway_screen');
  expect(sent(app, 'consumer/login')).toHaveLength(1);
  // Each needs what the one before it has brought.
  const steps = ['login', 'lookup/consent', 'profile', 'customer_device_registration', 'payment'];
  // Shortens '/consumer/lookup/consent' to 'lookup/consent'. Comparing the filtered list with
  // steps checks the order and also that each of the five was asked exactly once.
  const asked = app.service.local.requests().map(({ path }) => path.replace('/consumer/', ''));
  expect(asked.filter((path) => steps.includes(path))).toEqual(steps);
  expect(app.banners).toEqual([]);
});

it('says in the form why nobody was let in', async () => {
  const app = await startApp();
  await signIn(app, DEMO_EMAIL, 'wrong');
  expect(auth(app).loginErrorMessage).toBe('The email or the password is not right.');
  // The right password with a lost answer: the form must speak of the connection and not repeat
  // the message about the password.
  app.service.local.setFault({ mode: 'lost', path: 'consumer/login' });
  await signIn(app, DEMO_EMAIL);
  expect(auth(app).loginErrorMessage).toContain('check your connection');
  expect(isSignedIn(app)).toBe(false);
});

it('lets nobody in without a consent on record', async () => {
  const app = await startApp({ flavour: 'market' });
  await signIn(app, 'no-consent@yumvia.test');
  expect(app.opened()).toBe('agreement');
  expect(isSignedIn(app)).toBe(false);

  // The account waits here, apart from the profile, until the consent is given; its id is needed
  // to save that consent.
  const { id } = auth(app).profileResponseWithoutConsent ?? {};
  const agree = () =>
    app.store.dispatch(updateBulkConsentAction(true, true, false, true, id, 6170));
  app.service.local.setFault({ mode: 'error', path: 'consent/bulk' });
  // A consent that could not be saved ends the loading too, so the same helper serves for failure
  // and success.
  await ended(app, agree);
  expect(isSignedIn(app)).toBe(false);
  expect(app.banners).toHaveLength(1);
  // opened() joins the names of the screens with spaces, so the word twice means that the
  // agreement was opened again after the failure.
  expect(app.opened()).toBe('agreement agreement');

  app.service.local.setFault({ mode: 'normal' });
  await ended(app, agree);
  expect(isSignedIn(app)).toBe(true);
  expect(auth(app).isAuthenticated).toBe(true);
  // The held account carried its token; the profile in the store must not.
  expect(app.store.getState().profileState.profileResponse).not.toHaveProperty('access_token');
});

// Each path loses its answer once, after the registration itself has gone through, so the app has
// to get over the loss without asking the user for anything.
it.each(['lookup/consent', 'consumer/profile'])(
  'lets in whoever has agreed though the answer of %s is lost',
  async (path) => {
    const app = await startApp({ flavour: 'market' });
    app.store.dispatch(redirectRouteAction('favourite_takeaway_screen', {}));
    app.store.dispatch(updateCurrentRouteURL({ name: 'takeaway_list_screen' }));
    // The const tuples keep their length and literal types, which lets TypeScript match the spread
    // values to the parameters.
    const register = registerAction(
      ...(['new@yumvia.test', DEMO_PASSWORD, 'Ida', 'New', '07400123456'] as const),
      ...([true, false, false] as const),
    );
    app.service.local.setFault({ mode: 'lost', path, times: 1 });
    await ended(app, () => void app.store.dispatch(register));
    // The loading can be over before the account is complete, so the flag is waited for
    // separately.
    await app.until(() => auth(app).isAuthenticated);
    // The new number is still to be proved.
    expect(app.opened()).toBe('favourite_takeaway_screen otp_screen_modal');
    // At least one request is enough here, as a repeated load may ask more than once.
    expect(sent(app, 'payment')).not.toHaveLength(0);
    expect(app.banners).toEqual([]);
  },
);

it('lets nobody in who turns away while the consent is being saved', async () => {
  const app = await startApp();
  await signIn(app, 'no-consent@yumvia.test');
  const { id } = auth(app).profileResponseWithoutConsent ?? {};
  // The answer takes 2000 ms and the user turns away after 1000, so the refusal falls in the
  // middle of the save. The 5000 ms that follow reach well past the late answer.
  app.service.local.setFault({ mode: 'normal', path: 'consent/bulk', delayMs: 2000 });
  app.store.dispatch(updateBulkConsentAction(true, false, false, true, id, 6170));
  await app.pass(1000);
  app.store.dispatch(onNotAgreedGDPRAction());
  await app.pass(5000);
  // Looks through the whole log of actions, since the final state would not show a profile that
  // was stored and then removed again.
  expect(app.actions.map(({ type }) => type)).not.toContain(PROFILE_TYPE.GET_PROFILE_SUCCESS);
  expect(app.banners).toEqual([]);
});

it('leaves no session with somebody who does not agree', async () => {
  const app = await startApp();
  await signIn(app, 'no-consent@yumvia.test');
  // The session exists before the consent does; without this check the falsy token below would
  // prove nothing.
  expect(app.store.getState().userSessionState.refresh_token).toBeTruthy();
  app.store.dispatch(onNotAgreedGDPRAction());
  // Read right after the dispatch, with no wait, so the token has to go in the same step as the
  // refusal.
  expect(app.store.getState().userSessionState.refresh_token).toBeFalsy();
  expect(auth(app).profileResponseWithoutConsent).toBeNull();
});

it('tells a banned customer why, and shows him no terms', async () => {
  const app = await startApp();
  await signIn(app, 'banned@yumvia.test');
  expect(app.banners).toEqual([
    'You have been suspended from placing any orders. Please contact support.',
  ]);
  expect(app.opened()).not.toContain('agreement');
  // The ban becomes known after the login was answered, so the session that it brought has to be
  // dropped again.
  expect(app.store.getState().userSessionState.refresh_token).toBeFalsy();
});

it('offers the points of whoever signs in with a full basket', async () => {
  const app = await startApp({ flavour: 'market' });
  await openMenu(app, CUSTOMER_STORE_ID);
  await fillBasket(app, [await plainDish(app)]);
  const { selectShowsPoints } = await import(
    '#/AppModules/QuickCheckoutModule/Screens/Checkout/checkoutFacts'
  );
  // With a full basket and no user there are no points to show, which ties the change below to the
  // sign-in.
  expect(selectShowsPoints(app.store.getState())).toBe(false);
  await signIn(app, DEMO_EMAIL);
  // The wait is itself the check: the test can't pass unless the points come to be shown.
  await app.until(selectShowsPoints);
});

it('sets the heart that was tapped before the sign-in', async () => {
  const app = await startApp({ flavour: 'market' });
  // What the heart left behind when it was tapped: the store, and that it was not yet a favourite.
  // The sign-in must turn this into a request.
  const params = { storeId: 6170, isFromFavourite: true, isFavorite: false };
  app.store.dispatch(redirectRouteAction('menu_screen', params));
  await signIn(app, DEMO_EMAIL);
  // Loading the list uses GET on the same path, so the first request with another method is the
  // change.
  const { body } = await app.until(() =>
    sent(app, 'favourites').find(({ method }) => method !== 'GET'),
  );
  expect(JSON.stringify(body)).toContain('6170');
  expect(app.opened()).toBe('menu_screen');
});

it('goes on to the support that was asked for before the sign-in', async () => {
  // Starts a new app for each case and returns the opened screens followed by the calls to the
  // help desk, so that one comparison covers both and their order.
  const askFor = async (module: string, flavour: 'market' | 'franchise' = 'market') => {
    const app = await startApp({ flavour });
    const { recordedCalls } = await import('#/platform/services/recorder');
    app.store.dispatch(redirectRouteAction('Support', { module }));
    await signIn(app, DEMO_EMAIL);
    return [app.opened(), ...recordedCalls('help desk').map(({ operation }) => operation)];
  };
  expect(await askFor('help_center')).toEqual(['Support', 'identify', 'showHelpCenter']);
  // The franchise app shows its help in a screen of its own and makes no call to the help desk.
  expect(await askFor('help_center', 'franchise')).toEqual(['Support help_webview_screen']);
  expect(await askFor('my_tickets')).toEqual(['Support', 'showMyTicket']);
});

it('lets a failed load of the profile be tried again, and counts no sign-in for it', async () => {
  const app = await startApp();
  const { recordedCalls } = await import('#/platform/services/recorder');
  const reported = () => JSON.stringify(recordedCalls('marketing'));
  // Stands for an earlier order as a guest, and must outlive a sign-in that fails.
  app.store.dispatch(setGuestUserTokenAction('of-his-last-order'));
  // The login itself is answered and the profile after it is lost, so the app has to undo a
  // sign-in that had half succeeded.
  app.service.local.setFault({ mode: 'lost', path: 'consumer/profile', times: 1 });
  await signIn(app, DEMO_EMAIL);
  expect(isSignedIn(app)).toBe(false);
  expect(selectGuestUserToken(app.store.getState())).toBe('of-his-last-order');
  // Whoever orders as a guest now has nothing of the account.
  expect(app.store.getState().userSessionState.isUserLoginSuccess).toBe(false);
  expect(app.banners).toHaveLength(1);
  // The quotes belong to the search: only the exact string "login" in the recorded JSON counts,
  // not a longer word that contains it.
  expect(reported()).not.toContain('"login"');
  await signIn(app, DEMO_EMAIL);
  expect(isSignedIn(app)).toBe(true);
  expect(reported()).toContain('"login"');
});

it('keeps nothing of the user after a sign-out, also in the next launch', async () => {
  const app = await startApp({ flavour: 'market' });
  const { recordedCalls } = await import('#/platform/services/recorder');
  await signIn(app, DEMO_EMAIL);
  // A redirect left waiting at sign-out; the next user must not be taken to this wallet, hence the
  // 'home' expected below.
  app.store.dispatch(redirectRouteAction('wallet', {}));
  app.store.dispatch(onLogoutAction());
  // Waits for a status, so the request has been answered and not merely sent.
  await app.until(() => sent(app, 'consumer/logout')[0]?.status);
  expect(recordedCalls('help desk')).toEqual([expect.objectContaining({ operation: 'logout' })]);
  // Starts again from what the first app has stored. Checking both shows that the user's data went
  // from the memory and from the storage.
  const next = await app.restart();
  for (const { store } of [app, next]) {
    const state = store.getState();
    expect(state.appState).toMatchObject({ redirectRoute: 'home', redirectParams: null });
    expect(state.profileState).toMatchObject({ profileResponse: null, savedCardDetails: [] });
    expect(state.authState).toMatchObject({ isAuthenticated: false, otpPhoneNumber: null });
    expect(state.userSessionState.refresh_token).toBeFalsy();
    // A missing address response is as good as an empty list.
    expect(state.addressState.addressResponse?.data ?? []).toEqual([]);
  }
});

describe('signing up', () => {
  const signUp = (app: App, email: string) =>
    ended(app, () => {
      // The tuple keeps its length of two, so the spread fits the two name parameters.
      const names = ['Ann', 'New'] as const;
      app.store.dispatch(
        registerAction(email, DEMO_PASSWORD, ...names, '07400111222', true, true, false),
      );
    });

  // The first column only fills the title. The second switches the sign-up by link, and the third
  // is the endpoint that must then be used once.
  it.each([
    ['by link, without a password', true, 'consumer/v4/register'],
    ['with a password', false, 'consumer/register'],
  ])('%s, records what was ticked and signs in', async (_way, show_magic_link, path) => {
    const app = await startApp();
    const { appConfiguratorState } = app.store.getState();
    // Spreads the present configuration and replaces one field, as the action sets the
    // configuration as a whole.
    app.store.dispatch(setAppConfiguratorAction({ ...appConfiguratorState, show_magic_link }));
    await signUp(app, 'ann@yumvia.test');
    expect(isSignedIn(app)).toBe(true);
    expect(auth(app)).toMatchObject({ otpPhoneNumber: '07400111222', registerError: false });
    expect(sent(app, path)).toHaveLength(1);
    // Read from the service's own record, not from the app. The flags true, true, false at sign-up
    // come out as consent, YES for email and notification, and NO for sms.
    expect(app.service.backEnd.people.byEmail('ann@yumvia.test')).toMatchObject({
      consent: true,
      is_subscribed_email: 'YES',
      is_subscribed_sms: 'NO',
      is_subscribed_notification: 'YES',
    });
  });

  // The demo account exists already, so the service refuses. The loading must end as well, or the
  // form could not be sent again.
  it('says that the address is taken', async () => {
    const app = await startApp();
    await signUp(app, DEMO_EMAIL);
    expect(app.banners).toEqual(['The email has already been taken.']);
    expect(auth(app)).toMatchObject({ registerError: true, signUpLoading: false });
    expect(isSignedIn(app)).toBe(false);
  });
});
