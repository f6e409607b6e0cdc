import { updateConfigurationAction } from '#/K3VBaseModule/AppState/StartupActions';
import { startApp } from '#/testing/startApp';
import { masked } from '../../../service/requestLog';
import { onLogoutAction } from './AuthActions';

it('asks the back end to end the session, naming the app and no takeaway', async () => {
  const { store, service, signIn, until } = await startApp();
  await signIn();
  const { access_token } = store.getState().userSessionState;
  store.dispatch(updateConfigurationAction({ basket_store_id: 7 }));
  store.dispatch(onLogoutAction());
  const { query, headers } = await until(() => service.local.requests('consumer/logout')[0]);
  expect(query).toMatchObject({ app_name: 'FRANCHISE' });
  expect(headers.authorization).toBe(masked(`Bearer ${access_token}`));
  expect(headers).not.toHaveProperty('store');
});
