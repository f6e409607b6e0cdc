/*
 * Runs whole checks through the started app: the tests dispatch a guarded call, report the outcome
 * themselves, let time pass, and then look at the state, the recorded actions and the banners. The
 * times matter, since a failure within the first 5 s is held back and the connection is probed
 * every few seconds.
 */
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { startApp } from '#/testing/startApp';
import {
  initiateReCaptchaToken,
  reCaptchaFailureToken,
  reCaptchaSuccessToken,
} from './ReCaptchaActions';

const LOOKUP = initiateReCaptchaToken('EMAIL', { email_id: 'demo@yumvia.test' });
const GIFT_CARD = initiateReCaptchaToken('GIFTCARD', { setGiftCardCode: 'G1' });
const { GENERIC_ERROR_MSG } = LOCALIZATION_STRINGS;

type App = Awaited<ReturnType<typeof startApp>>;

const isOpen = (app: App) => app.store.getState().reCaptchaState.isReCaptchaOpen;
const sent = (app: App, type: string) => app.actions.filter((action) => action.type === type);

it('sends the call that waited, with its proof, and forgets it', async () => {
  const app = await startApp();
  app.store.dispatch(LOOKUP);
  // Long enough for several probes; as they succeed, the check stays open and the lookup stays
  // unsent.
  await app.pass(10_000);
  expect(isOpen(app)).toBe(true);
  expect(sent(app, 'post_email_lookup')).toEqual([]);

  const recaptchaToken = app.service.backEnd.captcha.issue();
  app.store.dispatch(reCaptchaSuccessToken(recaptchaToken));
  await app.pass(0);
  expect(sent(app, 'post_email_lookup')).toMatchObject([
    { ...LOOKUP.reCaptchaParams, recaptchaToken },
  ]);
  expect(app.store.getState().reCaptchaState).toMatchObject({
    reCaptchaParams: null,
    reCaptchaToken: null,
  });

  // The state was reset, so a call of another shape can wait next. Its fields are stored as soon
  // as it is dispatched, so the token may follow directly.
  app.store.dispatch(GIFT_CARD);
  app.store.dispatch(reCaptchaSuccessToken('proof'));
  await app.pass(0);
  expect(sent(app, 'get_gift_card_code_action')).toMatchObject([
    { payload: { setGiftCardCode: 'G1' }, recaptchaToken: 'proof' },
  ]);
});

it('lets every call through at once while the check is switched off', async () => {
  const app = await startApp({ settings: { 'switches.show_google_recaptcha_for_app': false } });
  app.store.dispatch(appInitialSetupAction());
  // The switch is read when a call arrives, so the setting has to be in the store before the
  // lookup is dispatched.
  await app.until((state) => state.appConfiguratorState.show_google_recaptcha_for_app === false);
  app.store.dispatch(LOOKUP);
  await app.pass(0);
  expect(sent(app, 'post_email_lookup')).toMatchObject([{ recaptchaToken: '' }]);
  expect(isOpen(app)).toBe(false);
});

it('ends a failed check after 5 s at the earliest, and says why unless the user closed it', async () => {
  const app = await startApp();
  app.store.dispatch(LOOKUP);
  // The failure comes at 1 s and waits out the remaining 4 s: still open at 4 s, closed at 5.1 s.
  await app.pass(1000);
  app.store.dispatch(reCaptchaFailureToken(GENERIC_ERROR_MSG));
  await app.pass(3000);
  expect(isOpen(app)).toBe(true);
  await app.pass(1100);
  expect(isOpen(app)).toBe(false);
  expect(app.banners).toEqual([GENERIC_ERROR_MSG]);

  // A check that succeeds after all isn't ended, and neither is the next one.
  app.store.dispatch(LOOKUP);
  app.store.dispatch(reCaptchaFailureToken(GENERIC_ERROR_MSG));
  await app.pass(1000);
  // Success at 1 s cancels the pending failure, which was due at 5 s. The next check starts at 2 s
  // and is looked at at 6.5 s, so a leftover timer would have closed it.
  app.store.dispatch(reCaptchaSuccessToken('proof'));
  await app.pass(1000);
  app.store.dispatch(LOOKUP);
  await app.pass(4500);
  expect(isOpen(app)).toBe(true);
  expect(sent(app, 'post_email_lookup')).toHaveLength(1);

  // This check is now 5.5 s old, so closing it takes effect at once, and without a reason no
  // banner is added.
  await app.pass(1000);
  const { length } = app.banners;
  app.store.dispatch(reCaptchaFailureToken());
  await app.pass(0);
  expect(isOpen(app)).toBe(false);
  expect(app.banners).toHaveLength(length);
});

it('ends a check whose connection is lost', async () => {
  const app = await startApp();
  app.store.dispatch(LOOKUP);
  await app.pass(4000);
  // The probe at 3 s has passed; the next, at about 6 s, fails. Even one that ran into its 5 s
  // timeout would end within the time given below.
  app.service.local.setFault({ mode: 'lost', path: 'generate_204' });
  await app.pass(12_000);
  expect(isOpen(app)).toBe(false);
  expect(app.banners).toEqual([GENERIC_ERROR_MSG]);
});
