/*
 * Follows a changed phone number from saving it, through the captcha and the code, to a proved
 * profile, a merged account or a failure. Most tests begin with saveSharedNumber, which stops at
 * the open code screen, and go on with type, which sends a code through a captcha of its own. The
 * codes are read from the inbox of the test service. The store then tells whether the number is
 * saved, waits for its code, is unproved or has failed. Later tests restart the app, lock the
 * screen or try to pay in between.
 */
import { lookupAccountVerifyAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import {
  initiateReCaptchaToken,
  reCaptchaSuccessToken,
} from '#/AppModules/ReCaptchaModule/ReCaptchaActions';
import { countryBaseFeatureGateSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { inTheUK } from '#/testing/links';
import { type App, startApp } from '#/testing/startApp';
import { onClickMergeButton, resetVerifyOTPValuesAction } from './OtpActions';
import {
  getProfileAction,
  resetProfiletoLiveDataAction,
  updateProfileAction,
} from './ProfileActions';

/**
 * This number already belongs to both OWNERS, so saving it for a third customer needs a code first
 * and may then offer a merge.
 */
const SHARED = '07700900130';
const OWNERS = ['shared-old@yumvia.test', 'shared-new@yumvia.test'];

/** What other services were told. */
const told = async (service?: string) =>
  (await import('#/platform/services/recorder')).recordedCalls(service);

const profile = (app: App) => app.store.getState().profileState;

/** As the check that a person asks, where it is switched off. */
const passCheck = (app: App) => app.store.dispatch(reCaptchaSuccessToken(''));

/**
 * Mails carry no code and are left out. Of the other messages to this number the first in the
 * inbox counts.
 */
const codeFor = (app: App, phone: string) =>
  app.service.backEnd.inbox
    .all()
    .flatMap((message) =>
      message.kind !== 'mail' && message.to === phone ? [message.code] : [],
    )[0] ?? '';

/**
 * Entering a code opens the captcha again, so each attempt has to pass that check before the code
 * is sent.
 */
async function type(app: App, otp: string, isUpdateProfile = false, phone = SHARED) {
  app.store.dispatch(initiateReCaptchaToken('VERIFYOTP', { phone, otp, isUpdateProfile }));
  passCheck(app);
  await app.pass(1000);
}

/** Somebody without orders saves a number that two others have, and is sent a code. */
async function saveSharedNumber(isUpdateProfile = false) {
  const app = inTheUK(await startApp());
  await app.signIn('newcomer@yumvia.test');
  // Both gates are switched on after the sign-in. Tests that want no offer to merge replace them
  // with an empty answer later.
  app.store.dispatch(
    countryBaseFeatureGateSuccessAction({
      magic_link: { enable: true },
      merge_account: { enable: true },
    }),
  );
  app.store.dispatch(
    updateProfileAction('newcomer@yumvia.test', SHARED, 'Ines', 'Moor', isUpdateProfile),
  );
  // The token may be given only once the captcha is open, and the code screen shows only after
  // that.
  await app.until(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  passCheck(app);
  await app.until(({ profileState }) => profileState.showVerifyOTP);
  await app.pass(500);
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('saves a number that others have once a code has proved it, and merges their accounts', async () => {
  const app = await saveSharedNumber();
  expect(app.opened()).toBe('otp_screen_modal');
  expect(profile(app).otpLength).toBe(6);
  expect(app.store.getState().authState.showProfileLoading).toBe(false);

  // Fetching the profile while the code is awaited must not make the app forget the new number,
  // which the right code saves further down.
  app.store.dispatch(getProfileAction());
  await type(app, '000000');
  expect(profile(app).verifyOtpErrorMsg).toBe('The code is not right.');
  expect(app.opened()).toBe('otp_screen_modal');

  await type(app, codeFor(app, SHARED));
  await app.pass(1000);
  expect(profile(app)).toMatchObject({
    profileResponse: { phone: SHARED },
    associated_accounts: OWNERS,
    showVerifyOTP: false,
    verifyOtpErrorMsg: null,
  });
  expect(app.opened()).toBe('otp_screen_modal GO_BACK merge_account_modal');

  const { addresses, people } = app.service.backEnd;
  const [other] = OWNERS.map((email) => people.byEmail(email));
  // One of the two other accounts gets an address, which has to turn up with the newcomer after
  // the merge.
  if (other) addresses.add(other, { label: 'Home' });
  const { access_token, refresh_token } = app.store.getState().userSessionState;
  // This has to be read before the merge, which sets it to null.
  const { encodedAccount } = profile(app);
  app.store.dispatch(onClickMergeButton());
  // The flag is set by the dispatch itself, before any time passes. The wait below relies on that,
  // since it ends as soon as the flag is false.
  expect(profile(app).mergeAccountInitated).toBe(true);
  await app.until((state) => !state.profileState.mergeAccountInitated);
  await app.pass(500);
  const { addressState, profileState, userSessionState } = app.store.getState();
  expect(addressState.addressResponse?.data).toMatchObject([{ label: 'Home' }]);
  expect(profileState).toMatchObject({ associated_accounts: null, encodedAccount: null });
  // The merged account comes with a new session, so both tokens must have been replaced.
  expect(userSessionState.access_token).not.toBe(access_token);
  expect(userSessionState.refresh_token).not.toBe(refresh_token);
  expect(app.banners.at(-1)).toBe('Your accounts are now one');
  expect(app.moves.at(-1)?.type).toBe('GO_BACK');
  expect(app.service.backEnd.people.byEmail(OWNERS[0] ?? '')).toBeUndefined();

  const events = JSON.stringify(await told());
  // First make sure that events were recorded at all; otherwise the search for secrets below would
  // pass on an empty list.
  expect(events).toContain('otp_verified');
  for (const secret of [access_token, userSessionState.access_token, encodedAccount])
    expect(events).not.toContain(secret);
});

it('leads back to the order that waited for the number', async () => {
  const app = await saveSharedNumber(true);
  // With the gates gone no merge is offered, so the way leads from the code screen straight to the
  // basket.
  app.store.dispatch(countryBaseFeatureGateSuccessAction({}));
  await type(app, codeFor(app, SHARED), true);
  await app.pass(1000);
  expect(app.opened()).toBe('otp_screen_modal GO_BACK basket');
  expect(profile(app).profileResponse?.phone).toBe(SHARED);
});

it('asks again for the details of an order that could not be saved after the code', async () => {
  const app = await saveSharedNumber(true);
  app.store.dispatch(countryBaseFeatureGateSuccessAction({}));
  // The code itself is accepted and only the saving after it gets lost. The user lands on the form
  // above his basket, with the number still held as unsaved.
  app.service.local.setFault({ path: 'v3/profile', mode: 'lost' });
  await type(app, codeFor(app, SHARED), true);
  await app.pass(1000);
  expect(app.opened()).toBe('otp_screen_modal GO_BACK basket profile');
  expect(app.moves.at(-1)).toMatchObject({ payload: { params: { isUpdateProfile: true } } });
  expect(profile(app).unsavedProfile).toMatchObject({
    state: 'FAILED',
    details: { phone: SHARED },
  });
});

it('still knows of the waiting order when the saved cards come after the code', async () => {
  const app = inTheUK(await startApp());
  await app.signIn('newcomer@yumvia.test');
  // The cards take 3 seconds and 5 are waited for, so their answer arrives while the code screen
  // is open. It must not reset isUpdateProfile, or the way back to the order would be lost.
  app.service.local.setFault({ path: 'consumer/payment', delayMs: 3000 });
  app.store.dispatch(
    updateProfileAction('newcomer@yumvia.test', '07400123999', 'Ines', 'Moor', true),
  );
  await app.until(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  passCheck(app);
  await app.pass(5000);
  expect(profile(app)).toMatchObject({ showVerifyOTP: true, isUpdateProfile: true });
});

it('forgets the number of someone who gives up', async () => {
  const app = await saveSharedNumber();
  app.store.dispatch(resetVerifyOTPValuesAction(null));
  await app.pass(1000);
  expect(app.opened()).toBe('otp_screen_modal GO_BACK profile');
  expect(profile(app)).toMatchObject({
    showVerifyOTP: false,
    unsavedProfile: { state: 'FAILED', reason: 'Phone number verification failed' },
  });

  // A second number then goes all the way through, which shows that nothing of the abandoned one
  // is left to disturb it.
  const another = '07400123999';
  app.store.dispatch(updateProfileAction('newcomer@yumvia.test', another, 'Ines', 'Moor'));
  await app.until(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  passCheck(app);
  await app.pass(1000);
  await type(app, codeFor(app, another), false, another);
  await app.pass(1000);
  expect(profile(app).profileResponse?.phone).toBe(another);
  expect(app.store.getState().reCaptchaState.isReCaptchaOpen).toBe(false);
});

// Unlike the shared number, this one is saved at once and only lacks its proof. Giving up
// therefore ends in UNPROVED, with the new phone already in the profile, instead of FAILED.
it('says that a saved number is unproved until it is proved, if only on another device', async () => {
  const app = inTheUK(await startApp());
  await app.signIn('newcomer@yumvia.test');
  app.service.local.setFault({ path: 'consumer/payment', delayMs: 9000 });
  const phone = '07400123999';
  app.store.dispatch(updateProfileAction('newcomer@yumvia.test', phone, 'Ines', 'Moor'));
  await app.until(({ reCaptchaState }) => reCaptchaState.isReCaptchaOpen);
  passCheck(app);
  await app.until(({ profileState }) => profileState.showVerifyOTP);
  app.store.dispatch(resetVerifyOTPValuesAction(null));
  const unproved = { state: 'UNPROVED', reason: 'Phone number verification failed' };
  // The state is read after 1 second and again after 10, so once before and once after the delayed
  // answer about the cards.
  for (const laterMs of [1000, 9000]) {
    await app.pass(laterMs);
    expect(profile(app)).toMatchObject({ profileResponse: { phone }, unsavedProfile: unproved });
  }

  const { codes, people } = app.service.backEnd;
  const customer = people.byEmail('newcomer@yumvia.test');
  // The code is proved at the service directly, so the app can learn of it only by the lookup that
  // follows.
  if (customer) codes.prove(customer, phone, codeFor(app, phone));
  app.store.dispatch(lookupAccountVerifyAction(phone));
  await app.pass(1000);
  expect(profile(app).unsavedProfile).toBeNull();
});

it('orders with the saved number while another one waits for its code', async () => {
  const app = await saveSharedNumber();
  // This is the number in the profile while the shared one waits. After the restart an order must
  // still use it.
  const saved = profile(app).profileResponse?.phone;
  const next = await app.restart();
  const { selectWhoOrders } = await import('#/AppModules/BasketModule/Workers/basketUpdateObject');
  expect(selectWhoOrders(next.store.getState())?.phone).toBe(saved);
  expect(profile(next).unsavedProfile).toMatchObject({ state: 'AWAITING_CODE' });
});

it('saves the number of someone who leaves the app to look for his code', async () => {
  // The pending number has to survive both the restart and a freshly fetched profile, for the code
  // to save it.
  const app = await (await saveSharedNumber()).restart();
  app.store.dispatch(getProfileAction());
  await app.pass(1000);
  await type(app, codeFor(app, SHARED));
  await app.pass(1000);
  expect(profile(app).profileResponse?.phone).toBe(SHARED);
});

it('locks the code screen after too many wrong codes, and tells when no code can be sent', async () => {
  const app = await saveSharedNumber();
  // The fifth wrong code reaches the limit. The screen stays open, but locked.
  for (let times = 0; times < 5; times++) await type(app, 'wrong');
  expect(profile(app)).toMatchObject({ otpLimitExceeded: true, showVerifyOTP: true });
  expect(await told('crash reports')).toContainEqual(
    expect.objectContaining({ details: ['null', '"phone_no_validation_expired"'] }),
  );

  // A new code is then asked for and the request gets lost. That is told in a banner and on the
  // code screen, and the loader must stop.
  app.service.local.setFault({ mode: 'lost', path: 'account/otp' });
  app.store.dispatch(initiateReCaptchaToken('SENTOTP', { phone: SHARED }));
  passCheck(app);
  await app.pass(500);
  expect(app.banners.at(-1)).toMatch(/couldn’t send/);
  expect(profile(app).verifyOtpErrorMsg).toMatch(/can’t connect/);
  expect(app.store.getState().authState.showProfileLoading).toBe(false);
});

it('holds up the order of somebody who gives up the number of others until he drops it', async () => {
  const app = await saveSharedNumber();
  const { hasProfile } = await import(
    '#/AppModules/QuickCheckoutModule/Workers/Checks/customerChecks'
  );
  // Runs the same check of the customer that the checkout makes, and returns whether he may go on
  // to pay.
  const mayPay = () => app.run(hasProfile, { paymentType: 'cash' });
  app.store.dispatch(resetVerifyOTPValuesAction(null));
  await app.pass(1000);
  expect(await mayPay()).toBe(false);
  app.store.dispatch(getProfileAction());
  await app.pass(1000);
  // Fetching the profile again doesn't lift the block. Only resetProfiletoLiveDataAction does, by
  // which he drops the number.
  expect(await mayPay()).toBe(false);
  app.store.dispatch(resetProfiletoLiveDataAction());
  expect(await mayPay()).toBe(true);
});
