/*
 * Tests the account menu at two levels: the list of entries as plain data, and the drawn screen in
 * a running app with its store. The components and lists are loaded inside the tests, after
 * `loadBuild` or `startApp` has set up the build they belong to. The tests of the whole screen
 * press entries through `drawAccount`, then look at the opened routes, the store, the banners or
 * the visible texts.
 */
import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { orderMeal } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { type Flavour, type Kind, loadBuild } from '#/testing/loadBuild';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../../service/data/people';
import { checkUserBannedAction } from '../ProfileActions';
import type * as Lists from './optionLists';

const GUEST = { firstName: 'Jo', lastName: 'Marsh', email: 'jo@site.test', phone: '07400123456' };

/**
 * The base on which each row lays its own values. `loyaltyScheme` is deliberately not spelled in
 * capitals: the comparison is exact, so "Enabled" gives no loyalty entry, while "ENABLED" in the
 * customer row does.
 */
const PROMOTION: Lists.PromotionInputs = {
  isNativeApp: true,
  isLandscape: false,
  isSignedIn: true,
  hasLoyaltyPoints: false,
  hasTableBooking: true,
  isEventOrder: false,
  hasPassword: true,
  isLoginByLink: false,
  hasGiftCards: false,
  guestProfile: null,
  hasFranchiseLoyalty: false,
  hasBrands: false,
  loyaltyScheme: 'Enabled',
};
/**
 * The entries that the market rows begin with. The franchise row cuts out `profile`, as it has
 * neither a sign-in nor a guest profile.
 */
const own = 'profile favourite_takeaway_screen order_history delivery_address';

// Each row pins a different rule. Signing in by link drops the password entry; franchise loyalty
// survives an event order; a landscape site leads to `account` and has no notifications. The
// wallet shows only in the market flavour, favourites everywhere but in the customer flavour, and
// table booking only there.
it.each([
  ['market', {}, `${own} wallet saved_card_details change_password notifications`],
  ['market', { isLoginByLink: true }, `${own} wallet saved_card_details notifications`],
  [
    'franchise',
    { isSignedIn: false, hasFranchiseLoyalty: true, isEventOrder: true },
    `${own.replace('profile ', '')} saved_card_details loyalty_points notifications`,
  ],
  [
    'customer',
    { loyaltyScheme: 'ENABLED', isNativeApp: false, isLandscape: true },
    'account order_history delivery_address saved_card_details loyalty_points change_password table_booking',
  ],
] as const)('in %s with %o, the menu offers %s', (flavour: Flavour, given, keys) => {
  loadBuild({ flavour, kind: 'phone' satisfies Kind });
  const { getPromotion, isAvailable }: typeof Lists = require('./optionLists');
  const { getTexts } = require('#/K3VBaseModule/Localization/LocalizationStrings');
  // Both wallet gates are on, so where the wallet is missing from a row, the flavour has removed
  // it and not a gate.
  const gates = { yumvia_wallet: { status: 'ENABLED' }, wallet: { status: 'ENABLED' } };
  // The card counts as open here, so the position plays no part, and each slot becomes its key or
  // nothing.
  const shown = getPromotion({ ...PROMOTION, ...given }, getTexts()).flatMap((option, position) =>
    isAvailable(option, position, false, gates) ? [option.key] : [],
  );
  // Comparing the joined keys checks their order as well as their presence.
  expect(shown.join(' ')).toBe(keys);
});

async function drawAccount(app: App) {
  const { default: Account } = await import('./AccountScreen');
  const page = await drawInApp(app, <Account />);
  return {
    ...page,
    // `getByText` throws unless exactly one element matches, so a press on a hidden or doubled
    // label fails the test. Time then passes inside `act`, so that what the press set going is
    // drawn before the next step.
    async press(label: string | RegExp) {
      page.fireEvent.press(page.getByText(label));
      await page.act(() => app.pass(1000));
    },
  };
}

// The kept number may start with a trunk zero, as in the GB row, or already with the calling code,
// as in the other two. Either way the code must appear once: 353851234567 becomes "+353
// 851234567".
it.each([
  ['07400123456', 'GB', '+44 7400123456'],
  ['353851234567', 'IE', '+353 851234567'],
  ['18285550123', 'US', '+1 8285550123'],
])('shows %s, as it is kept in %s, with one calling code', async (phone, iso, shown) => {
  const app = await startApp();
  const { ProfileCard } = await import('./ProfileCard');
  const { getCountryCode } = await import('#/K3VBaseModule/Utils/PhoneNumbers');
  const page = await drawInApp(
    app,
    <ProfileCard
      onPress={() => {}}
      isUserLoggedIn
      profile={{ id: 1, first_name: 'Jo', last_name: 'Marsh', email: 'jo@site.test', phone }}
      guestUserProfile={null}
      countryIso={iso}
      countryCode={getCountryCode(iso)}
      isLandscapeTabletWebDevice
    />,
  );
  // Serves as the assertion, since it throws when the text isn't there.
  page.getByText(shown);
});

it('leads who presses "Orders" signed out to them by way of the sign-in', async () => {
  const app = inTheUK(await startApp());
  const page = await drawAccount(app);
  // The address book opens without a sign-in, as its route isn't among those that
  // `isPromotionSection` names. Orders are, so the next press leads to the sign-in and the wanted
  // route is kept for afterwards.
  await page.press('Address book');
  await page.press('Orders');
  expect(app.opened()).toBe('delivery_address social_login_modal');
  expect(app.store.getState().appState.redirectRoute).toBe('order_history');
});

it('signs in plainly, whatever an earlier sign-in was for that was given up', async () => {
  const app = inTheUK(await startApp({ flavour: 'market' }));
  const params = { storeId: 6170, isFromFavourite: true, isFavorite: false };
  // Sets up what an abandoned sign-in leaves behind: a route to return to, with parameters that
  // ask for a favourite to be saved. The plain sign-in below must act on neither.
  app.store.dispatch(redirectRouteAction('menu_screen', params));
  const page = await drawAccount(app);
  page.fireEvent.press(page.getByTestId(/login_button$/));
  app.store.dispatch(loginAction(DEMO_EMAIL, DEMO_PASSWORD));
  await page.act(() => app.until(({ authState }) => authState.isAuthenticated));
  expect(app.opened()).not.toContain('menu_screen');
  expect(app.actions.map(({ type }) => type)).not.toContain('post_favourite_takeaway');
});

it.each([true, false])('leaves nothing of who signs out (still a guest: %s)', async (isGuest) => {
  const app = inTheUK(await startApp());
  app.store.dispatch(
    countryBaseFeatureGateSuccessAction({ enable_guest_details_auto_fill: { enable: true } }),
  );
  app.store.dispatch(checkUserBannedAction(GUEST));
  // Waits for both traces of the guest, so that the sign-out has something to remove. In the other
  // case the user signs in on top of them, and both kinds of data must go.
  await app.until(({ appState, authState }) => appState.guestLoginData && authState.guestUser);
  if (!isGuest) await app.signIn();
  await app.pass(3000);
  const { access_token } = app.store.getState().userSessionState;
  const page = await drawAccount(app);
  // The card starts collapsed, with the sign-out entry hidden until it is opened.
  await page.press('More');
  await page.press('Sign out');
  await page.press('YES');
  expect(app.banners.at(-1)).toMatch(isGuest ? /guest details have been removed/ : /signed out/);

  // Looking at the restarted app as well shows that nothing comes back from what was stored on the
  // device.
  const next = await app.restart();
  for (const { store } of [app, next]) {
    const { profileState, appState, authState, userSessionState } = store.getState();
    expect([profileState.profileResponse, profileState.guestUserProfile]).toEqual([null, null]);
    expect(appState.guestLoginData).toBeNull();
    // What is asked for next begins a session of nobody's.
    expect(userSessionState.isUserLoginSuccess).toBe(false);
    expect(userSessionState.access_token).not.toBe(access_token);
    expect(authState.guestUser).toBeFalsy();
  }
});

it.each([
  ['nothing', () => {}, false],
  ['dishes', (app: App) => orderMeal(app), true],
] as const)('tells before a sign-out that it empties a basket with %s', async (_, fill, isTold) => {
  const app = inTheUK(await startApp());
  await app.signIn();
  // Awaiting suits both rows, whether `fill` returns a promise or nothing.
  await fill(app);
  const page = await drawAccount(app);
  await page.press('More');
  await page.press('Sign out');
  // Proves that the dialog is open. Otherwise a missing basket warning in the next line could
  // simply mean a missing dialog.
  expect(page.getByText(/Are you sure you want to sign out\?/)).toBeTruthy();
  expect(Boolean(page.queryByText(/Your basket will be emptied\./))).toBe(isTold);
});
