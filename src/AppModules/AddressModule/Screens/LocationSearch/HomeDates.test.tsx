/*
 * Chooses a day in HomeDates, loads a shop's menu into the same store and expects the menu's label
 * to name that day. The two components are drawn separately, so the choice can only pass through
 * the store.
 */
import { fetchTakeawayDetails } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

test('a shop that takes orders for a day names the one that was chosen before the place', async () => {
  const settings = { 'switches.reset_slot_on_TA_switch': false };
  // The fixed time keeps the meaning of "Tomorrow" the same on every run.
  const app = await startApp({ time: '2026-06-05T10:00:00+01:00', settings });
  const { appConfigurator } = await import('#/AppModules/StartupModule/Workers/appConfigurator');
  await app.run(appConfigurator);
  const { HomeDates } = await import('./HomeDates');
  const search = await drawInApp(app, <HomeDates />);
  search.fireEvent.press(search.getByText('Tomorrow'));

  const params = { town: 'york', slug_name: 'poppy-fern' };
  app.store.dispatch(fetchTakeawayDetails({ name: 'menu_screen', params }));
  // Both answers must be in the store before the label is drawn, or it would be judged without the
  // shop's data.
  await app.until(
    ({ preorderState, menuState }) => preorderState.preorderData && menuState.menuResponse,
  );
  const { RenderSubLabel } = await import(
    '#/AppModules/QuickCheckoutModule/Components/RenderSubLabel'
  );
  const menu = await drawInApp(app, <RenderSubLabel isFromMenuScreen />);
  expect(menu.getByText('Tomorrow')).toBeTruthy();
});
