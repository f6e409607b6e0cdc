/*
 * Runs the change-password screen inside a started app with a local service. The tests type, leave
 * fields and press Save as a user would, then look at the messages shown and count the requests
 * that reached the service. Together they cover the checks before sending, the Enter key, a
 * refusal and the sign-out after success.
 */
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { DEMO_PASSWORD } from '../../../../../service/data/people';

const NEW = 'Supper4Three!';

/**
 * The order matters: the app starts and signs in first, then the profile workers are loaded, and
 * only then is the screen imported and drawn.
 */
async function draw() {
  const app = inTheUK(await startApp());
  await app.signIn();
  const { profileWorkers } = await import('../../ProfileSaga');
  await app.load(profileWorkers);
  const { default: ChangePassword } = await import('./ChangePassword');
  const screen = await drawInApp(app, <ChangePassword />);
  const fields = { old: 'Current password', next: 'New password', again: 'Confirm password' };
  const field = (name: keyof typeof fields) => screen.getByLabelText(fields[name]);
  return {
    app,
    ...screen,
    type: (name: keyof typeof fields, text: string) =>
      screen.fireEvent.changeText(field(name), text),
    // Blur is what triggers the check of a single field; time passes inside `act` so that the
    // updates are done before the test goes on.
    async leave(name: keyof typeof fields) {
      screen.fireEvent(field(name), 'blur');
      await screen.act(() => app.pass(500));
    },
    async save() {
      screen.fireEvent.press(screen.getByText('Save'));
      await screen.act(() => app.pass(1000));
    },
    // Counts from the start of the app, so numbers add up within one test.
    sent: () => app.service.local.requests('password/change').length,
  };
}

it('tells what is wrong with each password, and sends none of them', async () => {
  const { getByText, getAllByText, queryByText, type, leave, save, sent } = await draw();
  // Saving the empty form marks all three fields as checked. From here typing alone brings up the
  // messages, with no need to leave a field.
  await save();
  expect(getAllByText('Please enter your password')).toHaveLength(3);
  type('old', DEMO_PASSWORD);
  type('next', 'abc1');
  getByText(/^Use 8 to \d+ characters/);
  type('next', DEMO_PASSWORD);
  getByText('Your new password must be different from the old one');
  type('next', NEW);
  type('again', `${NEW}!`);
  getByText('The passwords don’t match');
  await save();
  expect(sent()).toBe(0);
  // Only the new password is changed, to match the repeated one; the message under the untouched
  // field must go as well.
  type('next', `${NEW}!`);
  await leave('next');
  expect(queryByText('The passwords don’t match')).toBeNull();
});

it('is sent by Enter in the last field, and a phone’s reader hears what is wrong with each', async () => {
  const { app, act, fireEvent, getByLabelText, type, sent } = await draw();
  const enter = async (label: string) => {
    fireEvent(getByLabelText(label), 'submitEditing');
    await act(() => app.pass(1000));
  };
  type('old', DEMO_PASSWORD);
  type('next', NEW);
  // The repeated password is still empty, so Enter checks the form, sends nothing and puts the
  // message into the field's hint.
  await enter('Confirm password');
  expect(getByLabelText('Confirm password').props.accessibilityHint).toBe(
    'Please enter your password',
  );
  type('again', NEW);
  // All three fields are valid now, yet Enter sends nothing from here: only the last field
  // submits.
  await enter('New password');
  expect(sent()).toBe(0);
  await enter('Confirm password');
  expect(sent()).toBe(1);
});

it('keeps the form after a refusal, and signs out after the change', async () => {
  const { app, type, save, sent } = await draw();
  // The form asks of the old password only that it is there, so a wrong one passes and is refused
  // by the service.
  type('old', 'Wrong4Once!');
  type('next', NEW);
  type('again', NEW);
  await save();
  expect(app.banners).toEqual(['The current password is not right.']);
  type('old', DEMO_PASSWORD);
  // Both presses happen before any time passes. The total of 2 is the refused request and one
  // more, so the second press sent nothing.
  await Promise.all([save(), save()]);
  expect(sent()).toBe(2);
  expect(app.banners.at(-1)).toBe('Password changed. Please sign in with your new password.');
  expect(app.store.getState().profileState.profileResponse).toBeNull();
});
