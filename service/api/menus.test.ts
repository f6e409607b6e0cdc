/*
 * Checks menus, add-ons, discounts, suggestions and approval for a closed menu, mainly as a guest
 * on a registered device. Menus and add-ons arrive packed, so their content is compared after
 * unpacking, and refusals by their status alone. The approval test goes further: it signs in,
 * asks, and then plays the start page that grants the request.
 */
import { inflateSync } from 'node:zlib';
import { itemNamed } from '../data/menus/buildMenu.ts';
import { DEMO_EMAIL } from '../data/people.ts';
import { CUSTOMER_STORE_ID } from '../data/stores.ts';
import {
  APPROVAL_STORE_ID,
  COLLECTION_MENU_STORE_ID,
  EMPTY_MENU_STORE_ID,
  V2_STORE_ID,
  V3_5_STORE_ID,
  V3_STORE_ID,
} from '../data/storesAllNight.ts';
import { knownStore } from '../requestedStore.ts';
import { startService } from '../testDevice.ts';

/**
 * Opens the layers in turn: base64, then zlib, then JSON.
 */
const unpacked = (data: string) => JSON.parse(inflateSync(Buffer.from(data, 'base64')).toString());

const menuFile = (id: number, folder = 'v3', day = 'monday') =>
  `/consumer/store/${id}/menu/yumvia/${folder}/${day}.json?v=1`;
const addOnFile = (id: number, folder = 'v3') => `/consumer/store/${id}/addons/${folder}/all.json`;

/**
 * The device is registered but nobody is signed in. The added read drops the status, so tests of
 * refusals use call instead.
 */
async function startGuest() {
  const device = startService();
  await device.register();
  return { ...device, read: async (path: string) => (await device.call('GET', path)).body };
}

// Each row gives a store, the folder of its menu version and the fields that link a dish to its
// add-ons. Version 3.5 shares the folder v3 and is told apart by its selections.
it.each([
  [V2_STORE_ID, 'v2', ['item_addon_cat']],
  [V3_STORE_ID, 'v3', ['next_moves']],
  [V3_5_STORE_ID, 'v3', ['next_moves', 'selections']],
  [COLLECTION_MENU_STORE_ID, 'v3.1', ['next_moves']],
])('serves %s from %s, and the same to a fallback', async (id, folder, links) => {
  const { read } = await startGuest();
  const menu = await read(menuFile(id, folder));
  // One dish stands for the whole menu: the first of the first subcategory.
  const [item] = unpacked(menu.data)[0].subcat[0].item;
  // Filtering all three known names means that a link from another version fails the test just as
  // a missing one does.
  expect(['item_addon_cat', 'next_moves', 'selections'].filter((name) => name in item)).toEqual(
    links,
  );

  const addOns = await read(addOnFile(id, folder));
  // Add-ons of v2 lack the outer field that the later versions have.
  expect('addons' in unpacked(addOns.data)).toBe(folder !== 'v2');
  // The packed texts are compared whole, so the host written into the menu has to come out the
  // same by both ways.
  expect(await read(`/consumer/menu?storeId=${id}&sref=${id}&day=monday`)).toEqual(menu);
  expect(await read(`/consumer/menu/addons?sref=${id}&day=monday`)).toEqual(addOns);
});

it('serves an empty menu as an empty list', async () => {
  const { read } = await startGuest();
  // A menu without dishes is still packed and opens to a list, so the apps need no special case.
  expect(unpacked((await read(menuFile(EMPTY_MENU_STORE_ID))).data)).toEqual([]);
});

it('follows the menu version of the settings', async () => {
  const { call, service } = await startGuest();
  // Changed while the service is running, so the folder must be worked out from the current
  // setting and not once at the start.
  service.local.setSetting('takeaways.tavola.menu_version.value.version', '2');
  expect((await call('GET', menuFile(CUSTOMER_STORE_ID, 'v2'))).status).toBe(200);
  expect((await call('GET', menuFile(CUSTOMER_STORE_ID, 'v3'))).status).toBe(404);
});

// An unknown day is a missing file with 404 in a file path, but a bad query with 422 in the
// fallback. The right store in the wrong version's folder is 404 too. A menu that needs approval
// gives 403 by file and by fallback.
it.each([
  [menuFile(1), 404],
  [menuFile(V3_STORE_ID, 'v3', 'someday'), 404],
  [menuFile(V3_STORE_ID, 'v2'), 404],
  [addOnFile(V2_STORE_ID, 'v3'), 404],
  [`/consumer/menu/addons?sref=${V3_STORE_ID}&day=someday`, 422],
  ['/consumer/menu/addons?sref=1&day=monday', 404],
  ['/consumer/store/1/advanced_discounts', 404],
  ['/customer-approval/1', 404],
  [menuFile(APPROVAL_STORE_ID), 403],
  [addOnFile(APPROVAL_STORE_ID), 403],
  [`/consumer/menu/addons?sref=${APPROVAL_STORE_ID}&day=monday`, 403],
])('refuses %s with %s', async (path, status) => {
  const { call } = await startGuest();
  expect((await call('GET', path)).status).toBe(status);
});

/** What the start page asks for its list. */
const WAITING = 'http://local/local/access';

it('takes one request for access, and opens the menu once it is approved', async () => {
  const { call, read, signIn } = await startGuest();
  const ask = () => call('POST', '/customer-approval', { store_id: APPROVAL_STORE_ID });
  const isAllowed = async () =>
    (await read(`/customer-approval/${APPROVAL_STORE_ID}`)).data.isMenuAllowed;
  // Nobody is signed in yet, and a request has to belong to a customer.
  expect((await ask()).status).toBe(401);

  await signIn();
  // The two calls run one after the other, so the first is accepted and the second finds it
  // waiting.
  expect([(await ask()).body.code, (await ask()).body.code]).toEqual([200, 709]);
  // Having asked is not enough; the menu stays closed until somebody approves.
  expect(await isAllowed()).toBe(false);

  const [request] = (await call('GET', WAITING)).body;
  expect(request).toMatchObject({ email: DEMO_EMAIL, takeaway: 'Signal Box Staff Canteen' });
  // Sending the request back approves it, and the answer is the list of those still waiting, now
  // empty.
  expect((await call('PUT', WAITING, request)).body).toEqual([]);
  expect(await isAllowed()).toBe(true);
  expect((await call('GET', menuFile(APPROVAL_STORE_ID))).status).toBe(200);
});

it("tells a takeaway's advanced discounts", async () => {
  const { read } = await startGuest();
  expect(await read(`/consumer/store/${CUSTOMER_STORE_ID}/advanced_discounts`)).toMatchObject({
    advanced_discounts: [{ value: 20, days: '2,3,4,5' }],
  });
});

describe('suggestions', () => {
  // Finds the dish by its name in the store's current menu, so the cases need not know any ids.
  async function suggest(storeId: number, name: string, order: object) {
    const { call, service } = await startGuest();
    const { id } = itemNamed(service.backEnd.menus.of(knownStore(storeId)), name);
    return call('POST', '/consumer/dynamic/upselling', { item: [id], ...order });
  }

  // The order of the categories counts: one suggestion from each in turn, then a second round.
  // Fries are not offered the Sides that a Margherita gets, and the last row expects no suggestion
  // at all for a delivery.
  it.each([
    [V3_STORE_ID, 'Margherita', 'delivery', 'Sides Drinks Desserts Sides Drinks Desserts'],
    [V3_STORE_ID, 'Fries', 'delivery', 'Drinks Desserts Drinks Desserts'],
    [COLLECTION_MENU_STORE_ID, 'Cola', 'collection', 'Sides Puddings Sides Puddings'],
    [COLLECTION_MENU_STORE_ID, 'Cola', 'delivery', ''],
  ])('at %s for %s by %s are: %s', async (storeId, name, order_type, categories) => {
    const { body } = await suggest(storeId, name, { order_type });
    expect(body.items.map((item: { cat_name: string }) => item.cat_name).join(' ')).toBe(
      categories,
    );
  });

  it('need an order or its type, and a menu that the caller may see', async () => {
    // An order id can take the place of the type; with neither of them the request is refused.
    expect((await suggest(V3_STORE_ID, 'Fries', { order_id: 900001 })).status).toBe(200);
    expect((await suggest(V3_STORE_ID, 'Fries', {})).status).toBe(422);
    // A closed menu is bad input here and gives 422, where the menu calls answer 403.
    expect((await suggest(APPROVAL_STORE_ID, 'Cola', { order_type: 'delivery' })).status).toBe(422);
  });
});
