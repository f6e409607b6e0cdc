import { startApp } from '#/testing/startApp';
import { sendAppFeedback } from './AppFeedbackActions';

const SAID = { navigation: 'screen_view >> profile', comments: 'Lovely!', blob: '' };

test('feedback arrives with its circumstances; what is lost is told and isn’t thanked for', async () => {
  const app = await startApp({ kind: 'site' });
  app.store.dispatch(sendAppFeedback(SAID));
  await app.pass(1000);
  expect(app.service.backEnd.supportBox.all()).toMatchObject([{ text: 'Lovely!', from: '' }]);
  expect(app.store.getState().appFeedbackState.lostFeedback).toBe(0);

  app.service.local.setFault({ mode: 'error', path: 'code-merge/feedback' });
  app.store.dispatch(sendAppFeedback(SAID));
  await app.pass(1000);
  expect(app.store.getState().appFeedbackState.lostFeedback).toBe(1);
  expect(app.banners).toHaveLength(1);
});

test('the trail of pages tells neither tokens nor addresses', async () => {
  const { navigationTrail } = await import('./Utils/navigationTrail');
  const routes = [
    { key: '1', name: 'home' },
    { key: '2', name: 'reset', params: { token: 'abc', url: 'https://bank.test/1', id: 'x"1' } },
  ];
  expect(navigationTrail(routes)).toBe('screen_view >> home >> reset ?params=[{id:x\\1}]');
});
