/*
 * Checks that a setting changed by hand shows up in the answers of its own service, and that a
 * name which no setting has is refused. Each test starts a service of its own, since changes live
 * with one service's settings and must not reach another. Values go in through `setSetting` and
 * are looked for in the JSON answers or in the back end's `changes()`.
 */
import { md5 } from './data/sites.ts';
import { OUTSIDE_LINK_STORE_ID } from './data/storesAroundYork.ts';
import { createService } from './service.ts';

function startService() {
  const service = createService();
  const { access_token } = service.backEnd.sessions.openPublic();
  const headers = { authorization: `Bearer ${access_token}` };
  // The API's host is the first part of the path, so the paths in the tests begin right after it.
  const get = async (path: string) =>
    (await service.request(`http://localhost/api.yumvia.test${path}`, { headers })).json();
  return { service, get };
}

const SWITCHES = '/lang/mobile/featuregate/default/yumvia.json';
const TAVOLAS_SWITCHES = '/static/features/817431/customer/config.json';
const TAVOLAS_SITE = `/init/config/production/${md5('tavola.test')}.json`;

// Each row has a setting's name, a value, an address and the field of its answer. Name and field
// can differ: gates are grouped by an id in their file, so `gates.site_cookies.enable` is found at
// `data.7.site_cookies.enable`.
test.each([
  ['switches.show_top10', false, SWITCHES, 'show_top10'],
  ['switches.menu_search_placeholder', ['Find'], TAVOLAS_SWITCHES, 'menu_search_placeholder'],
  [
    'gates.site_cookies.enable',
    false,
    '/lang/mobile/featuregate/customer.json',
    'data.7.site_cookies.enable',
  ],
  [
    'country.groceries_position',
    { status: 'DISABLED', position: 1 },
    '/location/initial',
    'groceries_position',
  ],
  ['site.features.skipLocation', true, TAVOLAS_SITE, 'features.skipLocation'],
  ['takeaways.tavola.preorder', 'DISABLED', '/consumer/store?storeId=817431', 'preorder'],
  ['takeaways.tavola.cuisines', ['Soup'], '/franchise/v2/takeaway/list/all', 'data.0.cuisines'],
  [
    'takeaways.tavola.rating_value',
    '2',
    '/consumer/takeaway/rating?storeId=817431',
    'rating_value',
  ],
])(
  '%s changes the answers of its own service, until it is reset',
  async (name, value, path, field) => {
    const { service, get } = startService();
    service.local.setSetting(name, value);
    expect(await get(path)).toHaveProperty(field, value);
    // A fresh service must still give another value; otherwise the row would pass even if the
    // change did nothing.
    expect(await startService().get(path)).not.toHaveProperty(field, value);

    await service.request('http://localhost/local/settings', { method: 'DELETE' });
    expect(await get(path)).not.toHaveProperty(field, value);
  },
);

test('a change leaves the other fields of a switch, and the other takeaways, as they are', async () => {
  const { service, get } = startService();
  // Only Flowers is named. A touched switch is laid whole beneath the file's own fields before the
  // change goes in, so Food and Grocery come out with it.
  service.local.setSetting('switches.product_types.Flowers', true);
  service.local.setSetting('takeaways.tavola.preorder', 'DISABLED');
  for (const file of [SWITCHES, TAVOLAS_SWITCHES]) {
    expect((await get(file)).product_types).toEqual({ Flowers: true, Food: true, Grocery: false });
  }
  expect((await get('/consumer/store?storeId=810102')).preorder).toBe('ENABLED');
});

// A record's own name is no setting, only its fields are, so `gates.saved_cards` can't be false.
// In the fourth row `status` is fine but `statsu` is unknown; all names are checked before the
// first one is stored, so not even `status` is kept.
test.each([
  ['show_top10', false],
  ['switches.show_top11', false],
  ['gates.saved_cards', false],
  ['gates.saved_cards', { status: 'DISABLED', statsu: 'DISABLED' }],
  ['takeaways.nobody.preorder', 'DISABLED'],
])('%s = %j is refused, and nothing changes', (name, value) => {
  const { local, backEnd } = createService();
  expect(() => local.setSetting(name, value)).toThrow('There is no setting');
  expect(backEnd.settings.changes()).toEqual({});
});

test.each([
  'switches.customHeaderConfig',
  'switches.disable_allergen',
  'switches.show_basket_upsell_modal',
  'switches.home_page_map_zoom.landscapeZoom',
  'gates.hide_zedara_options.enable',
  'site.features.searchType',
  'site.map.icon.url',
  `site.externalLinks.${OUTSIDE_LINK_STORE_ID}.url`,
])('%s can be set, though the app has no value of its own for it', (name) => {
  // Null has no fields to split into, so the name itself must be known. It is enough that one of
  // the sample sites has it.
  expect(() => createService().local.setSetting(name, null)).not.toThrow();
});
