/*
 * Runs the three account requests of the profile against the test service: mailing the user's
 * data, deleting the account and changing the password. Each test signs in the demo customer,
 * dispatches an action, lets the app's time pass and then compares store, banners and opened
 * screens. A request that fails must leave the customer signed in, while a successful deletion or
 * password change signs him out.
 */
import { addOnPushNotificationReceived } from '#/AppModules/PushNotificationModule/PushNotificationActions';
import { setGuestLoginDataAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { type App, startApp } from '#/testing/startApp';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../../service/data/people';
import { changePasswordAction, deleteAccountAction, exportDataAction } from './ProfileActions';
import { ProfileConstants } from './ProfileConstants';

const { DEVICE_INFO, EXPORT, DELETE } = ProfileConstants;
const isSignedIn = (app: App) => app.store.getState().profileState.profileResponse !== null;

/**
 * The consent id is worked out from the service's own record of the customer, so it is the one
 * that the service expects.
 */
async function signedIn() {
  const app = await startApp();
  await app.signIn();
  const { consentIdOf } = await import('../../../service/accountAnswers');
  const customer = app.service.backEnd.people.byEmail(DEMO_EMAIL);
  return { app, consentId: customer ? consentIdOf(customer) : 0 };
}

// Jest accepts only undefined or a promise from a hook, hence the void before the spy.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('mails the data once, also after a double press', async () => {
  const { app, consentId } = await signedIn();
  const { profileWorkers } = await import('./ProfileSaga');
  await app.load(profileWorkers);
  const request = exportDataAction(DEMO_EMAIL, consentId, DEVICE_INFO, EXPORT);
  // Both presses are dispatched before any time passes, so the second meets a request that is
  // still under way. One mail and one banner must come of the two.
  for (const action of [request, request]) app.store.dispatch(action);
  await app.pass(1000);
  expect(app.service.backEnd.inbox.all()).toMatchObject([{ kind: 'mail', to: DEMO_EMAIL }]);
  expect(app.banners).toEqual(['Done! We’ve emailed you your data.']);
});

it('signs out whose account is deleted, and nobody else', async () => {
  const { app, consentId } = await signedIn();
  app.store.dispatch(setGuestLoginDataAction('his details'));
  app.store.dispatch(addOnPushNotificationReceived({ id: 1, message: 'his message' }));
  // The consent id 1 isn't this customer's. The deletion fails with one banner, and he stays
  // signed in where he was.
  app.store.dispatch(deleteAccountAction(DEMO_EMAIL, 1, DEVICE_INFO, DELETE));
  await app.pass(1000);
  expect([isSignedIn(app), app.banners.length, app.opened()]).toEqual([true, 1, '']);

  app.store.dispatch(deleteAccountAction(DEMO_EMAIL, consentId, DEVICE_INFO, DELETE));
  await app.pass(1000);
  expect([isSignedIn(app), app.opened()]).toEqual([false, '= takeaway_list_screen']);
  expect(app.banners.at(-1)).toBe('Your account has been deleted');
  // Searching the whole state as text finds leftovers in any part of it, not just where the two
  // actions have put them.
  expect(JSON.stringify(app.store.getState())).not.toMatch(/his (details|message)/);
  expect(app.service.local.requests('consumer/logout')).toEqual([]);
});

it('changes the password, and asks to sign in with the new one', async () => {
  const { app } = await signedIn();
  const token = app.store.getState().profileState.profileResponse?.api_token;
  const change = (password: string) =>
    app.store.dispatch(changePasswordAction(password, 'Supper4Two!', 'Supper4Two!', token));
  // First a wrong current password, which must cost neither the session nor more than one banner.
  change('wrong');
  await app.pass(1000);
  expect([isSignedIn(app), app.banners]).toEqual([true, ['The current password is not right.']]);
  change(DEMO_PASSWORD);
  await app.pass(1000);
  expect(isSignedIn(app)).toBe(false);
  expect(app.banners.at(-1)).toMatch(/Password changed/);
});
