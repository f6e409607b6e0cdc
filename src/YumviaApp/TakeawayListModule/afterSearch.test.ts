import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { noteEvents } from '#/testing/places';
import { type Launch, startApp } from '#/testing/startApp';
import { launchList } from '#/testing/takeawayList';
import { POSTCODE } from '../../../service/data/samplePlaces';
import {
  refreshTakeawayData,
  resetTakeawayAction,
  singleTakeawayRedirectAction,
} from './TakeawayListActions';
import { getTakeawayListAction } from './TakeawaySearchActions';
import type { TakeawaySearch } from './TakeawaySearchModels';

const LIST = 'takeaway_list_screen';

const onTab = (name: string) => ({
  name: LIST,
  state: { type: 'tab', index: 1, routes: [{ name: 'home' }, { name }] },
});

async function searchFrom(
  routes: readonly object[],
  search: TakeawaySearch,
  launch?: Launch,
  openedMeanwhile: readonly object[] = [],
) {
  const app = await launchList(undefined, launch);
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  let opened = routes;
  Object.assign(navigationRef, { getRootState: () => ({ routes: opened }) });
  const events = await noteEvents();
  app.store.dispatch(getTakeawayListAction(search));
  await app.pass(100);
  opened = [...routes, ...openedMeanwhile];
  await app.pass(5000);
  return { ...app, events };
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it.each([
  ['top_10_list', `${LIST}/top_10_list`],
  ['grocery', `= ${LIST} ${LIST}/grocery`],
  ['offers', `= ${LIST} ${LIST}/offers`],
])('a search over the tab %s ends on that tab', async (tab, opened) => {
  const routes = [onTab(tab), { name: 'location_search_modal' }];
  expect((await searchFrom(routes, { postCode: POSTCODE.york })).opened()).toBe(opened);
});

it.each([
  ['home_screen', POSTCODE.york],
  ['home_screen', POSTCODE.noTakeaway],
  ['home_screen', POSTCODE.unknown],
  ['brand_home_page', POSTCODE.york],
  [LIST, POSTCODE.york],
])(
  'from a site’s %s, a search for %s calls nobody back who has gone on',
  async (page, postCode) => {
    const next = [{ name: 'gift_cards' }];
    const app = await searchFrom([{ name: page }], { postCode }, { kind: 'site' }, next);
    expect(app.list().takeawayGetSuccess).toBe(true);
    expect(app.opened()).toBe('');
  },
);

it('calls nobody back who has gone on while the site was starting', async () => {
  const app = await startApp({ kind: 'site' });
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const routes = [{ name: LIST }];
  Object.assign(navigationRef, { getRootState: () => ({ routes }) });
  app.store.dispatch(getTakeawayListAction({ postCode: POSTCODE.york }));
  await app.pass(100);
  routes.push({ name: 'menu_screen' });
  app.store.dispatch(appInitialSetupAction());
  await app.until((state) => state.takeawayListReducer.takeawayGetSuccess);
  await app.pass(1000);
  expect(app.opened()).toBe('');
});

it.each([
  [true, POSTCODE.oneTakeaway, 'menu_screen'],
  [true, POSTCODE.leeds, `= ${LIST}`],
  [false, POSTCODE.oneTakeaway, `= ${LIST}`],
])('with the redirect to a lone takeaway %s, %s opens %s', async (isOn, postCode, opened) => {
  const settings = { 'switches.single_takeaway_redirect': isOn };
  const app = await searchFrom([{ name: 'home_screen' }], { postCode }, { settings });
  expect(app.opened()).toBe(opened);
});

it.each([
  ['gift_cards', POSTCODE.oneTakeaway, ''],
  ['gift_cards', POSTCODE.noTakeaway, ''],
  ['gift_cards', POSTCODE.unknown, ''],
  [LIST, POSTCODE.oneTakeaway, 'menu_screen'],
])('behind %s, the last search, for %s, is repeated and opens %j', async (page, last, opened) => {
  const settings = { 'switches.single_takeaway_redirect': true };
  const app = await launchList(last, { kind: 'site', settings });
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  Object.assign(navigationRef, { getRootState: () => ({ routes: [{ name: page }] }) });
  app.store.dispatch(resetTakeawayAction(true));
  await app.press(singleTakeawayRedirectAction(true), refreshTakeawayData());
  await app.pass(5000);
  expect([app.asked('takeaway').length > 0, app.opened()]).toEqual([true, opened]);
});

it.each([
  [POSTCODE.oneTakeaway, 'search_takeaway_success', { country_code: 'GB', result: 1 }],
  [POSTCODE.noTakeaway, 'search_takeaway_failed', { type: 'no_result' }],
  [POSTCODE.unknown, 'search_takeaway_failed', { type: 'failed' }],
])('a search for %s is told as %s', async (postCode, event, properties) => {
  const { events } = await searchFrom([], { postCode });
  expect(events[event]).toMatchObject(properties);
});

it.each([
  [false, `[home_screen ${LIST}]`],
  [true, `[${LIST}]`],
])('listing without a place %s, the stack is rebuilt as %s', async (skips, opened) => {
  const settings = { 'switches.skip_location_for_takeaway_listing': skips };
  const app = await launchList(POSTCODE.york, { settings });
  await app.run((await import('./Workers/backToList')).resetStackAndNavigateToTakeawayList);
  expect(app.opened()).toBe(opened);
});
