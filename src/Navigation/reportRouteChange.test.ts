/*
 * Reports a stack with one route to a started site and checks what the store keeps of its
 * parameters.
 */
import type { NavigationState } from '@react-navigation/native';
import { startApp } from '#/testing/startApp';

test('a site remembers its route, but not the payment that waits in it', async () => {
  const app = await startApp({ kind: 'site' });
  const { reportRouteChange } = await import('./reportRouteChange');
  const params = { viewType: 'QC', paymentAction: { cvv: '123' } };
  const routes = [{ key: 'form', name: 'add_address_form_modal', params }];
  // The cast is enough because only `routes` is read from the state.
  reportRouteChange({ routes } as unknown as NavigationState);
  expect(app.store.getState().appState.currentUrlRoute?.params).toEqual({ viewType: 'QC' });
});
