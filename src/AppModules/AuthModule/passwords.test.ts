/*
 * Runs both password workers against the local service, with a started app and its real store. The
 * banners tell what the user was shown, and the auth state tells how the request ended.
 */
import { startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../service/data/people';
import { forgotPasswordAction, updatePasswordAction } from './AuthRequestActions';

it('has a mail sent, or says that it was not', async () => {
  const app = await startApp();
  const { LOCALIZATION_STRINGS } = await import('#/K3VBaseModule/Localization/LocalizationStrings');
  app.service.local.setFault({ mode: 'lost', path: 'forgotpassword', times: 1 });
  // Two equal first requests: the one lost answer falls on the first, so the second goes through.
  for (const isResend of [false, false]) {
    app.store.dispatch(forgotPasswordAction(DEMO_EMAIL, isResend));
    // Counted before the answer comes, so that the wait ends with this round's banner and not with
    // an earlier one.
    const shown = app.banners.length;
    await app.until(() => app.banners.length > shown);
  }
  expect(app.banners).toEqual([
    LOCALIZATION_STRINGS.GENERIC_ERROR_MSG,
    LOCALIZATION_STRINGS.FORGOT_PASSWORD_SUCCESS_MSG,
  ]);
  expect(app.store.getState().authState.resendLink).toBe(true);
});

it('refuses a new password with a link that is none', async () => {
  const app = await startApp();
  app.store.dispatch(updatePasswordAction('New4Dinner!', 'New4Dinner!', 'no-such-link'));
  // Waits for 'failed' and not 'unanswered': the service did answer, and it refused the link.
  await app.until((state) => state.authState.resetPassword === 'failed');
  expect(app.banners).toHaveLength(1);
});
