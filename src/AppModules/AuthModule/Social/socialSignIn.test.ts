/*
 * Drives social sign-in through a started app and its local service, with spies in place of the
 * providers' own sheets. Actions are dispatched as the screens would, time is moved on, and then
 * the requests, banners and store are compared. Providers are spied on after the app has started
 * and before the action that uses them.
 */
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../../service/data/people';
import {
  handleSocialAuthenticationAction,
  handleSocialLoginAction,
  loginAction,
} from '../AuthRequestActions';

const ACCOUNT = {
  provider: 'FACEBOOK',
  email: 'facebook@yumvia.test',
  first_name: 'Fay',
  last_name: 'Lund',
} as const;

/**
 * Cuts each sign-in request down to the parts that the tests compare.
 */
const asked = (app: App) =>
  app.service.local.requests('social/login').map(({ query, headers, body }) => ({
    isRevamp: query.native_revamp === 'yes',
    platform: headers.platform,
    body,
  }));

const isLoading = (app: App) => app.store.getState().authState.socialLoginLoading;

/**
 * Gives the failure class along with the providers, because sayGoogleFailed tests with instanceof:
 * a failure made from another copy of the class would get the general message.
 */
async function providersOf() {
  const { socialSignIn } = await import('#/platform/services/socialSignIn');
  const { SignInFailure } = await import('#/platform/services/socialSignIn/SignInFailure');
  return { ...socialSignIn, SignInFailure };
}

it('signs in with what a provider has given, once however often it is pressed', async () => {
  const app = await startApp();
  const { facebook } = await providersOf();
  const logIn = jest
    .spyOn(facebook, 'logIn')
    .mockResolvedValue(app.service.backEnd.providers.issue(ACCOUNT));
  app.store.dispatch(handleSocialLoginAction('FACEBOOK'));
  // Comes while the first sign-in is still running, so it must not open a second sheet.
  app.store.dispatch(handleSocialLoginAction('FACEBOOK'));
  // The profile is loaded after the sign-in, so waiting for its address covers the whole chain.
  await app.until((state) => state.profileState.profileResponse?.email === ACCOUNT.email);
  expect(logIn).toHaveBeenCalledTimes(1);
  expect(asked(app)).toMatchObject([{ isRevamp: false, body: { type: 'FACEBOOK' } }]);
  expect(app.store.getState().authState.loginType).toBe('FACEBOOK');
});

// Cancelling is silent for all four. Only Google's failure shows its reason, and IN_PROGRESS shows
// the bare code.
it.each([
  ['GOOGLE', 'SIGN_IN_CANCELLED', []],
  ['GOOGLE', 'SIGN_IN_FAILED', ['Sign-in cancelled: no network']],
  ['GOOGLE', 'IN_PROGRESS', ['IN_PROGRESS']],
  ['FACEBOOK', 'SIGN_IN_CANCELLED', []],
  ['FACEBOOK', 'SIGN_IN_FAILED', ['We couldn’t sign you in. Please try again.']],
  ['APPLE', 'SIGN_IN_CANCELLED', []],
  ['APPLE', 'SIGN_IN_FAILED', ['We couldn’t sign you in. Please try again.']],
  ['MICROSOFT', 'SIGN_IN_CANCELLED', []],
  ['MICROSOFT', 'SIGN_IN_FAILED', ['We couldn’t sign you in. Please try again.']],
] as const)('%s that ends with %s leaves a usable screen', async (kind, code, banners) => {
  // handleAppleLogin returns at once where Apple's sign-in is not supported, and its failure row
  // would then see no banner.
  const app = await startApp({ kind: 'iphone' });
  const { apple, google, facebook, microsoft, SignInFailure } = await providersOf();
  const failure = new SignInFailure(code, 'no network');
  // All four are made to fail, though each row calls just the one it names.
  jest.spyOn(google, 'signIn').mockRejectedValue(failure);
  jest.spyOn(facebook, 'logIn').mockRejectedValue(failure);
  jest.spyOn(apple, 'request').mockRejectedValue(failure);
  jest.spyOn(microsoft, 'signIn').mockRejectedValue(failure);
  app.store.dispatch(handleSocialLoginAction(kind));
  await app.pass(100);
  expect(app.banners).toEqual(banners);
  expect(isLoading(app)).toBe(false);
  // A failed sheet leaves no token, so the back end must not be asked to sign in.
  expect(asked(app)).toEqual([]);
});

it('tells the back end what a provider’s page on the web has given', async () => {
  const app = await startApp({ kind: 'site' });
  const name = { firstName: 'Ada', lastName: 'Pippin' };
  // The last case has a first name without a last name; extrasOf then sends neither, as the third
  // expected body shows.
  for (const [kind, params] of [
    ['FACEBOOK', {}],
    ['APPLE', { name }],
    ['APPLE', { name: { firstName: 'Ada' } }],
  ] as const) {
    app.store.dispatch(handleSocialAuthenticationAction(kind, 'refused', params));
    await app.pass(1000);
  }
  const token = expect.any(String);
  // toEqual skips undefined properties, so the first entry, which lists no platform, also demands
  // that Facebook's request has no such header.
  expect(asked(app)).toEqual([
    { isRevamp: true, body: { type: 'FACEBOOK', token } },
    {
      platform: 'Web',
      isRevamp: false,
      body: { type: 'APPLE', token, first_name: 'Ada', last_name: 'Pippin' },
    },
    { platform: 'Web', isRevamp: false, body: { type: 'APPLE', token } },
  ]);
  // The text "refused" was never issued as a token, hence this message.
  expect(app.banners).toContain('This sign-in is no longer valid. Please try again.');
});

// One case fails after the provider is known; the other has no provider, so no sign-in request is
// made at all.
it.each([
  ['the profile stays away', 'GOOGLE', { mode: 'error', path: 'consumer/profile' }],
  ['nobody knows whose page it was', null, {}],
] as const)('leaves the landing with a message when %s', async (_why, kind, fault) => {
  const app = await startApp({ kind: 'site' });
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const token = app.service.backEnd.providers.issue(ACCOUNT);
  app.service.local.setFault(fault);
  // The app has to stand on the landing first, since leaveLanding replaces only a landing page.
  handleNavigation('social_login_authentication', { token });
  app.store.dispatch(handleSocialAuthenticationAction(kind, token));
  await app.pass(5000);
  expect(app.banners).toHaveLength(1);
  expect(app.opened()).toMatch(/= social_login_modal$/);
});

it('changes nothing for who has signed in another way before the provider’s answer came', async () => {
  const app = await startApp();
  const { facebook } = await providersOf();
  const token = app.service.backEnd.providers.issue(ACCOUNT);
  jest.spyOn(facebook, 'logIn').mockResolvedValue(token);
  // The answer takes 6000 ms. The e-mail sign-in starts after 1000 and the test runs 10,000 more,
  // so the late answer arrives well before the checks.
  app.service.local.setFault({ path: 'social/login', delayMs: 6000 });
  app.store.dispatch(handleSocialLoginAction('FACEBOOK'));
  await app.pass(1000);
  app.store.dispatch(loginAction(DEMO_EMAIL, DEMO_PASSWORD));
  await app.pass(10_000);
  expect(asked(app)).toHaveLength(1);
  expect(app.store.getState().profileState.profileResponse?.email).toBe(DEMO_EMAIL);
  // The late answer must not sign out the person who is in by now.
  expect(app.actions.map(({ type }) => type)).not.toContain('set_logout_action');
  expect(isLoading(app)).toBe(false);
});
