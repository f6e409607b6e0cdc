/*
 * Draws the support screen inside a started app and judges it by the route that was opened, the
 * state of the store and the labels on show.
 */
import { policyLookupSuccessAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

it('asks for a sign-in first, drops hasty presses, and gives way to a page of the server', async () => {
  const app = await startApp();
  const { default: SupportScreen } = await import('./SupportScreen');
  const open = () =>
    drawInApp(app, <SupportScreen navigation={inFront} route={{ key: 's', name: 'Support' }} />);
  const page = await open();
  // All three presses come within one pause. My tickets goes through, Live chat is dropped because
  // it shares that pause, and Order now has a pause of its own.
  for (const label of ['My tickets', 'Live chat', 'Order now'])
    page.fireEvent.press(page.getByText(label));
  expect(app.opened()).toBe('social_login_modal home');
  // The module kept for after the sign-in is that of the first press, which shows that the second
  // didn't replace it.
  expect(app.store.getState().appState).toMatchObject({
    redirectRoute: 'Support',
    redirectParams: { module: 'my_tickets' },
  });

  const data = [{ id: 1, policy_type_id: 12, description: '<p>Call us</p>' }];
  app.store.dispatch(policyLookupSuccessAction({ data }));
  // The screen that is already open keeps its tiles; only the one opened after the policy arrived
  // shows the page instead.
  expect(page.queryByText('Live chat')).toBeTruthy();
  expect((await open()).queryByText('Live chat')).toBeNull();
});

it('that a link with a query has opened, leads to the start by the system’s back key', async () => {
  const app = await startApp();
  const { default: SupportScreen } = await import('./SupportScreen');
  const { DeviceEventEmitter } = await import('react-native');
  const alone = { ...inFront, canGoBack: () => false };
  // Having params is what makes the screen listen for the key. They name no `fromWebview`, so the
  // ordinary way back is taken, and `alone` has nothing to go back to.
  const route = { key: 's', name: 'Support', params: { module: 'my_tickets' } } as const;
  const page = await drawInApp(app, <SupportScreen navigation={alone} route={route} />);
  page.act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  expect(app.opened()).toBe('= location_search_modal');
});
