/*
 * Runs the feedback feature against a started test app: sending and losing a feedback, the unsent
 * draft across two customers, and the text of the navigation trail. Time moves only through
 * app.pass, so each check comes after the wait that lets the dispatched work finish.
 */
import { createElement } from 'react';
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { sendAppFeedback } from './AppFeedbackActions';

const SAID = { navigation: 'screen_view >> profile', comments: 'Lovely!', blob: '' };

test('feedback arrives with its circumstances; what is lost is told and isn’t thanked for', async () => {
  const app = await startApp({ kind: 'site' });
  app.store.dispatch(sendAppFeedback(SAID));
  await app.pass(1000);
  expect(app.service.backEnd.supportBox.all()).toMatchObject([{ text: 'Lovely!', from: '' }]);
  // Nothing was lost, so the count must stay at 0 before the fault below raises it to 1.
  expect(app.store.getState().appFeedbackState.lostFeedback).toBe(0);

  app.service.local.setFault({ mode: 'error', path: 'code-merge/feedback' });
  app.store.dispatch(sendAppFeedback(SAID));
  await app.pass(1000);
  expect(app.store.getState().appFeedbackState.lostFeedback).toBe(1);
  // Banners add up over both sends, so a single one means that the successful send showed none.
  expect(app.banners).toHaveLength(1);
});

test('a text that one customer has left unsent isn’t there for the next', async () => {
  const app = await startApp({ kind: 'site', flavour: 'customer' });
  await app.signIn();
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('account');
  const { default: AppFeedbackWrapper } = await import('./Components/AppFeedbackWrapper');
  const page = await drawInApp(app, createElement(AppFeedbackWrapper));
  async function press(name: string) {
    page.fireEvent.press(page.getByRole('button', { name }));
    await page.act(() => app.pass(500));
  }
  await press(enGb.WRITE_YOUR_FEEDBACK);
  page.fireEvent.changeText(page.getByDisplayValue(''), 'My sister');
  await press(enGb.CLOSE);
  await press(enGb.WRITE_YOUR_FEEDBACK);
  // Closing alone keeps the draft while the same customer is signed in.
  expect(page.getByDisplayValue('My sister')).toBeTruthy();
  await press(enGb.CLOSE);

  await page.act(async () => app.store.dispatch(onLogoutAction()));
  await page.act(() => app.signIn('regular@yumvia.test'));
  handleNavigation('account');
  await press(enGb.WRITE_YOUR_FEEDBACK);
  expect(page.getByDisplayValue('')).toBeTruthy();
});

test('the trail of pages tells neither tokens nor addresses', async () => {
  const { navigationTrail } = await import('./Utils/navigationTrail');
  const routes = [
    { key: '1', name: 'home' },
    { key: '2', name: 'reset', params: { token: 'abc', url: 'https://bank.test/1', id: 'x"1' } },
  ];
  // The token and the address are left out, and then the quotes are stripped from {"id":"x\"1"},
  // which leaves {id:x\1} with the escaping backslash.
  expect(navigationTrail(routes)).toBe('screen_view >> home >> reset ?params=[{id:x\\1}]');
});
