/*
 * Checks how a site takes over its configuration, once through a whole app whose page already
 * carries the data, and once through `switchesOf` alone.
 */
import {
  appInitialSetupAction,
  setInitialWebConfig,
} from '#/K3VBaseModule/AppState/StartupActions';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { switchesOf } from './webConfiguration';

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

/** A takeaway's site that opens with its contact page; its server has drawn the page. */
async function openDrawnPage(query: string) {
  const host = 'sit-tavola.test';
  // The store's host equals the page's, as `isForThisSite` would otherwise turn the configuration
  // down.
  const data = { initConfig: { landing_page: 'contact-us' }, store: { id: 817431, host } };
  const { pageDocument } = jest.requireActual('#/platform/page/pageDocument');
  const readElement = () => btoa(JSON.stringify(data));
  // `doMock` isn't hoisted and affects only later loads of the module, so it must stand before
  // `startApp`.
  jest.doMock('#/platform/page/pageDocument', () => ({
    pageDocument: { ...pageDocument, readElement },
  }));
  return inTheUK(await startApp({ flavour: 'customer', kind: 'site', page: { host, query } }));
}

it.each([
  ['', 'takeaway_details'],
  ['?preview=yes', ''],
])('a drawn page%s brings its site’s configuration, which opens "%s"', async (query, opened) => {
  const app = await openDrawnPage(query);
  // What an earlier visit left.
  app.store.dispatch(setInitialWebConfig({ landing_page: '/' }));
  // The start has to replace the "/" left above by the page's own "contact-us".
  app.store.dispatch(appInitialSetupAction());
  await app.until(({ appState }) => appState.initialConfigWeb?.landing_page === 'contact-us');
  await app.until(({ appState }) => appState.storeConfigResponse);
  expect(app.opened()).toBe(opened);
  // The page brought the configuration, so `siteConfiguration` has no reason to ask the service.
  expect(app.service.local.requests('/init/config/sit')).toEqual([]);
});

it.each([
  [null, false, false],
  [{ skipLocation: true }, true, false],
  [{ skip_location_with_search: true }, true, true],
  [{ skip_location_with_search: true, skip_location_with_template: true }, false, false],
] as const)('%j: lists without a location %s, with a search %s', (features, lists, searches) => {
  // `toMatchObject` ignores further keys, so the template switch of the last row isn't compared.
  expect(switchesOf(features)).toMatchObject({
    skip_location_for_takeaway_listing: lists,
    skip_location_with_search: searches,
  });
});
