/*
 * Tests the narrow Promotions section against a simulated back end, with a signed-in demo
 * customer. drawPromotions starts the app, signs in and draws the section, then hands out helpers
 * that flip switches, press buttons and let time pass. The tests cover consents under failing and
 * slow requests, the export, and the deletion of the account.
 */
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../../../../service/data/people';
import {
  getProfileAction,
  resetProfiletoLiveDataAction,
  updateProfileLocally,
} from '../../../ProfileActions';

async function drawPromotions() {
  const app = inTheUK(await startApp());
  await app.signIn();
  const { readPolicies } = await import('#/AppModules/AuthModule/Workers/readPolicies');
  await app.run(readPolicies);
  const { Promotions } = await import('./Promotions');
  const page = await drawInApp(app, <Promotions isWide={false} page={{ current: null }} />);
  // Two seconds pass inside act, so that answers and the redraws they cause are done before the
  // next check.
  const settle = () => page.act(() => app.pass(2000));
  return {
    ...page,
    app,
    settle,
    // Looked up anew at each call, so it shows the current record, and undefined once the account
    // is gone.
    customer: () => app.service.backEnd.people.byEmail(DEMO_EMAIL),
    // Does not wait, unlike press, so a test can flip several switches before the first request is
    // answered.
    flip: (name: string) => page.fireEvent(page.getByLabelText(name), 'valueChange'),
    isOn: (name: string) => page.getByLabelText(name).props.on,
    async press(name: string | RegExp) {
      page.fireEvent.press(page.getByRole('button', { name }));
      await settle();
    },
  };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('shows of each consent what the back end holds, and changes one at a time', async () => {
  const { app, settle, flip, isOn, act, customer } = await drawPromotions();
  const consents = () => [isOn('Email'), isOn('Text message'), isOn('App notifications')];
  expect(consents()).toEqual([true, false, true]);

  // Four flips come while nothing is answered yet. The first turns Email off; the second Email
  // flip and the other two are ignored, which gives [false, false, true] and a single request.
  for (const name of ['Email', 'Email', 'Text message', 'App notifications']) flip(name);
  expect(consents()).toEqual([false, false, true]);
  await settle();
  expect(app.service.local.requests('user/consent')).toHaveLength(1);
  expect(customer()).toMatchObject({ is_subscribed_email: 'NO', is_subscribed_sms: 'NO' });

  // The second value says whether the text message switch stays on afterwards. It turns on at once
  // in each round; after error and away it goes back to off, after lost it stays on.
  for (const [mode, held] of [
    ['error', false],
    ['away', false],
    ['lost', true],
  ] as const) {
    app.service.local.setFault({ path: 'user/consent', mode });
    flip('Text message');
    expect(isOn('Text message')).toBe(true);
    await settle();
    expect([mode, ...consents()]).toEqual([mode, false, held, true]);
  }
  expect(app.banners.filter((text) => /wrong|connect/.test(text))).toHaveLength(2);
  // Dropping the local edits must not alter the consents, so a change has to be in the live
  // profile too.
  act(() => void app.store.dispatch(resetProfiletoLiveDataAction()));
  expect(consents()).toEqual([false, true, true]);
});

it('keeps a changed consent when a slow read of the profile ends after it', async () => {
  const { app, act, flip, isOn, settle } = await drawPromotions();
  const body = app.store.getState().profileState.profileResponse;
  // The answer is a copy of the profile from before the flip, held back for 8000 ms. The read
  // starts first, 2000 ms pass, Email is turned off, and the old answer arrives during the next
  // 8000 ms. It must not turn Email on again.
  app.service.local.setFault({ path: 'consumer/profile', mode: 'replaced', body, delayMs: 8000 });
  app.store.dispatch(getProfileAction());
  await settle();
  // Clears the fault for later requests; the read that is under way keeps its delay.
  app.service.local.setFault({});
  flip('Email');
  await act(() => app.pass(8000));
  expect(isOn('Email')).toBe(false);
});

it('mails the data to the saved address, and deletes for the word that it shows only', async () => {
  const { app, press, act, settle, customer, getByLabelText, fireEvent } = await drawPromotions();
  // Changes the address in the local profile alone. The dialog and the mail must still use the
  // saved one.
  act(() => void app.store.dispatch(updateProfileLocally({ email: 'stranger@yumvia.test' })));
  await press('Advanced options');
  await press('Export my data');
  expect(getByLabelText('Email address').props.value).toBe(DEMO_EMAIL);
  await press('EXPORT');
  expect(app.service.backEnd.inbox.all()).toMatchObject([{ kind: 'mail', to: DEMO_EMAIL }]);

  await press('Delete account');
  const type = (text: string) => fireEvent.changeText(getByLabelText('DELETE'), text);
  // One letter short, so the press brings a banner and the customer stays.
  type('delet');
  await press('Delete');
  expect(app.banners.at(-1)).toMatch(/type the word as shown/);
  expect(customer()).toBeDefined();
  // Lower case and outer spaces are accepted, but the submit key must not delete; that takes the
  // press on the button.
  type(' delete ');
  // That key puts a phone's keyboard away.
  fireEvent(getByLabelText('DELETE'), 'submitEditing');
  await settle();
  expect(customer()).toBeDefined();
  await press('Delete');
  expect(customer()).toBeUndefined();
  expect(app.banners.at(-1)).toBe('Your account has been deleted');
});
