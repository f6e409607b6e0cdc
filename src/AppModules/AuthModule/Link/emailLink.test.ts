/*
 * Plays the sign-in by mailed link through a started app and its local service. A test asks for a
 * link, then opens it here with land or on another device with openElsewhere, where poll puts the
 * question that brings the result back. The outcome is read from the store, the banners and the
 * pages that were opened. Tests that need the reCAPTCHA check call startApp themselves; the others
 * use launch, which switches it off for links.
 */
import { getOrderDetailsAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { addOnPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import {
  reCaptchaFailureToken,
  reCaptchaSuccessToken,
} from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { setEnteredEmail } from '#/K3VBaseModule/AppState/StartupActions';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { DINNER } from '#/testing/orders';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../../service/data/people';
import { authLoginLinkAction, verifyAuthLoginLinkAction } from '../AuthRequestActions';

/**
 * The sign-up test relies on there being no account for this address.
 */
const NEW_EMAIL = 'somebody-new@yumvia.test';
const ELSEWHERE = 99;

// With void the hook returns nothing to Jest instead of the spy.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** The check that a person asks has tests of its own. */
const launch = async (build: Parameters<typeof startApp>[0] = {}) => {
  const app = await startApp(build);
  const { setAppConfiguratorAction } = await import(
    '#/K3VBaseModule/AppState/StartupResultActions'
  );
  // The present configuration is spread into the new one, so that only the one flag changes and
  // the rest stays as the start left it.
  const { appConfiguratorState } = app.store.getState();
  app.store.dispatch(
    setAppConfiguratorAction({ ...appConfiguratorState, disable_recaptcha_magic_link: true }),
  );
  return app;
};

const auth = (app: App) => app.store.getState().authState;
const isSignedIn = (app: App) => selectHasUserLoggedIn(app.store.getState());
const sent = (app: App, path: string) => app.service.local.requests(path);

async function ask(app: App, email: string) {
  const { startMagicLinkSignIn } = await import('./requestLink');
  startMagicLinkSignIn(email);
  // The token is set to null before the request goes out, so what arrives here belongs to this
  // request and not to an earlier one.
  return app.until(({ authState }) => authState.magicLinkToken ?? '');
}

/** As somebody with the mail does, on another device. */
const openElsewhere = (app: App, token: string) =>
  app.service.backEnd.signInLinks.open(token, ELSEWHERE);

const poll = async (app: App, token: string) => {
  // One dispatch is one question to the back end. The tests ask by hand, which lets them decide
  // what happens between two questions.
  app.store.dispatch(verifyAuthLoginLinkAction({ token }));
  await app.pass(2000);
};

async function land(app: App, token: string) {
  const { handleNavigation, navigationRef } = await import(
    '#/K3VBaseModule/Navigation/NavigationService'
  );
  // Puts a list of takeaways beneath the landing page, as the navigation state would show it.
  const below = { routes: [{ name: 'takeaway_list_screen' }], routeNames: [] };
  Object.assign(navigationRef, { getRootState: () => below });
  // The landing page has to be current before the link is followed, because leaveLanding does
  // nothing on another page.
  handleNavigation('email_auth', { token });
  app.store.dispatch(authLoginLinkAction({ token, required_login_info: 'YES', is_web: 'NO' }));
  await app.pass(3000);
}

it('signs in by itself once the link was opened on another device', async () => {
  const app = await launch();
  const { recordedCalls } = await import('#/platform/services/recorder');
  const token = await ask(app, DEMO_EMAIL);
  expect(app.opened()).toBe('email_confirmation');
  // The link hasn't been opened yet, so this question must change nothing and show nothing.
  await poll(app, token);
  expect(isSignedIn(app)).toBe(false);

  openElsewhere(app, token);
  await poll(app, token);
  expect(isSignedIn(app)).toBe(true);
  expect(auth(app)).toMatchObject({ loginType: 'EMAIL', magicLinkExpiryDetails: null });
  expect(app.banners).toHaveLength(1);
  // Whoever holds the token can sign in with it, so no recorded call may carry it.
  expect(JSON.stringify(recordedCalls())).not.toContain(token);
});

// Both rows are the same token: %2B stands for +, %2F for / and %3D for =. Decoding turns the
// second into a+b/c= and leaves the first as it is, so the poll has to send a+b/c= in both cases.
it.each(['a+b/c=', 'a%2Bb%2Fc%3D'])('knows its link by a token like %s', async (given) => {
  const app = await launch();
  const asked = jest.spyOn(app.service.backEnd.signInLinks, 'wait');
  const body = { token: given };
  app.service.local.setFault({ path: 'onelink/link', mode: 'replaced', body });
  await poll(app, await ask(app, DEMO_EMAIL));
  expect(asked.mock.calls).toEqual([['a+b/c=', expect.anything()]]);

  // Opened here, though it is refused, it is awaited no longer.
  await land(app, 'a+b/c=');
  // The token in the store is the decoded one and equals the one landed with, so the worker takes
  // the link for its own and ends the wait.
  expect(auth(app).magicLinkExpiryDetails).toBeNull();
});

it('signs in by the link itself, once', async () => {
  const app = await launch();
  const token = await ask(app, DEMO_EMAIL);
  await land(app, token);
  expect(isSignedIn(app)).toBe(true);

  const next = await launch();
  const used = await ask(next, DEMO_EMAIL);
  // Uses the link up before this device lands with it, so the landing is refused although the
  // token is its own.
  openElsewhere(next, used);
  await land(next, used);
  expect(next.banners).toEqual(['This link has been used already.']);
  expect(next.opened()).toMatch(/email_auth \[/);
  expect(auth(next)).toMatchObject({ isLoginLinkAuth: 'failed', magicLinkExpiryDetails: null });
});

it('signs in by the link on a device whose earlier session has ended', async () => {
  const app = await launch();
  const { sessions, signInLinks } = app.service.backEnd;
  await app.signIn();
  // The back end ends the session while the app still holds its access token, so following the
  // link must not depend on that token.
  sessions.end(app.store.getState().userSessionState.access_token ?? '');
  // Issued straight by the back end and not asked for here: such a link has to sign in too.
  await land(app, signInLinks.issue(DEMO_EMAIL, 60_000));
  expect(isSignedIn(app)).toBe(true);
  expect(app.banners.at(-1)).toBe('Your email address is confirmed');
});

it('leaves nothing of somebody else who was signed in', async () => {
  const app = await launch();
  // The link is asked for before the other person signs in, so the store holds that person's data
  // when it is opened.
  const token = await ask(app, 'saver@yumvia.test');
  await app.signIn();
  app.store.dispatch(getOrderDetailsAction(DINNER));
  app.store.dispatch(addOnPushNotificationReceived({ id: 1, message: 'Robin, it’s coming' }));
  const held = () => JSON.stringify(app.store.getState());
  // Waits until the order has really arrived. Otherwise the last check could pass with nothing
  // there to be cleared.
  await app.until(() => held().includes('Southlands Road'));
  await land(app, token);
  expect(app.store.getState().profileState.profileResponse?.email).toBe('saver@yumvia.test');
  expect(held()).not.toMatch(/Southlands Road|demo@yumvia|Robin/);
});

it.each([
  ['refused', {}, 'This link is not valid.'],
  ['lost', { mode: 'lost', path: 'onelink/authenticate' }, /check your connection/],
] as const)(
  'leaves the page of a link that is %s, and what this device waits for alone',
  async (_how, fault, said) => {
    const app = await launch({ kind: 'site' });
    await ask(app, DEMO_EMAIL);
    app.service.local.setFault(fault);
    // This token differs from the one asked for above, so isOwn is false and tellFailed leaves the
    // address and the window alone.
    await land(app, 'of-another-device');
    expect(app.banners).toEqual([expect.stringMatching(said)]);
    expect(app.opened()).not.toMatch(/email_auth$/);
    // A count of 0 is what the first request wrote, so the window is still the same one.
    expect(auth(app).magicLinkExpiryDetails).toMatchObject({ count: 0 });
    expect(app.store.getState().appState.enteredEmail).toBe(DEMO_EMAIL);
  },
);

it.each([
  ['phone', /\] sign_up$/],
  ['site', /= sign_up$/],
] as const)('leads an address without an account to the sign-up (%s)', async (kind, opened) => {
  const app = await launch({ kind });
  const token = await ask(app, NEW_EMAIL);
  // Takes the address away, so that finding it again below proves that following the link put it
  // back.
  app.store.dispatch(setEnteredEmail(null));
  await land(app, token);
  expect(app.opened()).toMatch(opened);
  expect(app.store.getState().appState.enteredEmail).toBe(NEW_EMAIL);
  expect(isSignedIn(app)).toBe(false);
});

it('never waits for the link of an earlier address, and says when no mail goes out', async () => {
  const app = await launch();
  const { startMagicLinkSignIn } = await import('./requestLink');
  const first = await ask(app, DEMO_EMAIL);
  app.service.local.setFault({ mode: 'lost', path: 'onelink/link' });
  // Clears the first token at once. The request itself is lost, so no new token takes its place
  // and the poll for the first link finds nobody waiting.
  startMagicLinkSignIn(NEW_EMAIL);
  openElsewhere(app, first);
  await poll(app, first);
  expect(auth(app).magicLinkToken).toBeNull();
  expect(isSignedIn(app)).toBe(false);
  expect(app.banners).toEqual([expect.stringMatching(/check your connection/)]);

  // Only the first request is slow. It is sent at 0 ms and answered at about 3000; the second,
  // sent at 1000, overtakes it. The older answer thus comes last and must not replace the newer
  // token.
  app.service.local.setFault({ delayMs: 3000, path: 'onelink/link', times: 1 });
  startMagicLinkSignIn(DEMO_EMAIL);
  await app.pass(1000);
  startMagicLinkSignIn(NEW_EMAIL);
  await app.pass(5000);
  const newest = app.service.backEnd.inbox.all().find(({ to }) => to === NEW_EMAIL);
  expect(newest).toMatchObject({ path: `/email-auth?token=${auth(app).magicLinkToken}` });
});

it('leads back from the page of a mail that was never asked for, as the check was closed', async () => {
  // Started without launch, since the check has to be there in order to be closed.
  const app = await startApp({ flavour: 'market' });
  const { startMagicLinkSignIn } = await import('./requestLink');
  startMagicLinkSignIn(DEMO_EMAIL);
  await app.pass(6000);
  app.store.dispatch(reCaptchaFailureToken());
  await app.pass(0);
  // The check was closed before it gave a token, so nothing may have reached the back end.
  expect(sent(app, 'onelink/link')).toEqual([]);
  expect(app.opened()).toBe('email_confirmation GO_BACK');
  expect(app.banners).toEqual(['No email was sent. Please try again.']);
});

it.each(['normal', 'lost'] as const)(
  'doesn’t take the late answer about another address for its own (%s)',
  async (mode) => {
    const app = await startApp({ flavour: 'market' });
    const { startMagicLinkSignIn } = await import('./requestLink');
    // The answer takes 5000 ms and the other address is given after 2000, so it arrives while the
    // second check is still open. Lost or not, it must neither go back nor show a banner.
    app.service.local.setFault({ mode, path: 'onelink/link', delayMs: 5000 });
    startMagicLinkSignIn(DEMO_EMAIL);
    app.store.dispatch(reCaptchaSuccessToken(app.service.backEnd.captcha.issue()));
    await app.pass(2000);
    startMagicLinkSignIn(NEW_EMAIL);
    await app.pass(6000);
    expect(app.opened()).toBe('email_confirmation email_confirmation');
    expect(app.banners).toEqual([]);
    // The second request is still alive: closing its own check does lead back.
    app.store.dispatch(reCaptchaFailureToken());
    await app.pass(0);
    expect(app.opened()).toMatch(/GO_BACK$/);
  },
);

it('sends three more links within half an hour', async () => {
  const app = await launch();
  const { isLimitReached, resendLink } = await import('./requestLink');
  const isOver = () => isLimitReached(app.store.getState(), Date.now());
  await ask(app, DEMO_EMAIL);
  // The count is 0, 1 and 2 at the start of the rounds and 3 after the last, which is when the
  // limit is reached. With the first mail that makes four requests.
  for (let times = 0; times < 3; times++) {
    expect(isOver()).toBe(false);
    resendLink();
    await app.pass(30_000);
  }
  expect(sent(app, 'onelink/link')).toHaveLength(4);
  expect(isOver()).toBe(true);
  // Three rounds of 30 seconds and these 29 minutes make 30.5, just past the window of 30 minutes.
  await app.pass(29 * 60_000);
  expect(isOver()).toBe(false);
});
