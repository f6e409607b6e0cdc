import { deflateSync } from 'node:zlib';
import { updateStoreIdIntoBasket } from '#/AppModules/BasketModule/BasketActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { dishNamed, fillBasket, loadMenu, openMenu, showTakeaway } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { storedTexts } from '#/testing/storedTexts';
import {
  BIG_MENU_STORE_ID,
  COLLECTION_MENU_STORE_ID,
  EMPTY_MENU_STORE_ID,
  V2_STORE_ID,
  V3_5_STORE_ID,
  V3_STORE_ID,
} from '../../../service/data/storesAllNight';
import {
  cancelMenuAddonAction,
  getMenuAddonAction,
  getMenuFromAPIAction,
  getMenuZeroPricedItem,
} from './MenuActions';

const { SUCCESS, EMPTY, FAILURE } = UI_STATE_TYPES;
/**
 * Pieces of paths, used both to look up requests and to aim faults. A fault on MENU or ADD_ONS
 * leaves the matching fallback reachable, which is what the fallback tests depend on.
 */
const [MENU, FALLBACK, ADD_ONS, FALLBACK_ADD_ONS] = [
  '/menu/yumvia/',
  '/consumer/menu',
  '/all.json',
  '/menu/addons',
];

/**
 * Builds a payload the way the service sends it: JSON, then zlib, then base64. Tests cut or
 * replace the result to get broken payloads.
 */
const pack = (content: unknown) => deflateSync(JSON.stringify(content)).toString('base64');
const state = (app: App) => app.store.getState();
const look = (app: App) => state(app).uiState.menuUIState;
/**
 * Strips the common prefix, then keeps menu and add-on requests only. For example,
 * /api/consumer/store/12/addons/v3/all.json becomes /addons/v3/all.json, while /menu/popular is
 * dropped. The order of asking is kept, so tests can compare whole lists.
 */
const asked = (app: App) =>
  app.service.local
    .requests()
    .map(({ path }) => path.replace(/^(\/api)?\/consumer(\/store\/\d+)?/, ''))
    .filter((path) => /^\/(menu(?!\/popular)|addons)/.test(path));
/**
 * Imported at each call, so that a spy lands on the object the module registry holds at that
 * moment.
 */
const storage = async () => (await import('#/platform/storage/records')).storage;
const cached = async () => (await storage()).read(['menu', 'menuAddOn']);

// The void drops the spy, because a Jest hook should return a promise or nothing.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it.each([
  ['2', V2_STORE_ID, 'v2'],
  ['3', V3_STORE_ID, 'v3'],
  ['3.5', V3_5_STORE_ID, 'v3'],
])(
  'version %s: the menu, its add-ons, and the price of a dish that has none',
  async (version, storeId, folder) => {
    const app = await startApp();
    await showTakeaway(app, storeId);
    // Emptied in place after the takeaway is shown, so the order checked below holds only what the
    // menu load dispatched.
    app.actions.length = 0;
    const menu = await loadMenu(app, { showShimmer: true });

    expect(asked(app)).toEqual([
      `/menu/yumvia/${folder}/friday.json`,
      `/addons/${folder}/all.json`,
    ]);
    expect(app.service.local.requests(MENU)[0]?.query).toMatchObject({ v: '1' });
    expect(look(app)).toBe(SUCCESS);
    expect(menu).toMatchObject({
      currentFilteredMenuDay: 'friday',
      hasZeroPriceItem: true,
      isMenuRestriction: false,
    });
    expect(menu.filterredFreeItems?.map(({ name }) => name)).toContain('Free Cookie');
    expect(Object.values(menu.dealItemsObject ?? {})).toMatchObject([
      [{ name: 'Pepperoni' }, { name: 'Garden Veggie' }],
    ]);
    expect(menu.fromPriceCached[String(dishNamed(app, 'Buffalo Wings').id)]).toBe('5.50');
    // Versions 3 and 3.5 share the v3 folder, yet only 3.5 answers with an addon key, so the
    // folder alone doesn't tell the shape of the response.
    expect('addon' in (menu.menuAddOnGroupResponse ?? {})).toBe(version === '3.5');

    // Other actions are filtered out first. The comparison then proves the sequence and also that
    // each of these seven is dispatched exactly once.
    const order = [
      'set_menu_restriction',
      'get_menu_success',
      'get_filtered_menu_success',
      'fetch_upsellable_categories',
      'get_menu_addon',
      'get_menu_add_on_group_success',
      'set_cached_addon_prices',
    ];
    expect(app.actions.map(({ type }) => type).filter((type) => order.includes(type))).toEqual(
      order,
    );
  },
);

it('a version 3 that is switched off is asked for as version 2', async () => {
  const { MenuNetwork } = await import('./MenuNetwork');
  // Version 3 counts only while its status allows it: DISABLED together with '3' leads to the v2
  // folder.
  const { url } = MenuNetwork.makeGetMenuAddOnCall({
    store_id: 1,
    v3Status: 'DISABLED',
    menuVersion: '3',
  });
  expect(url).toContain('/addons/v2/');
});

describe('the cache', () => {
  it.each(['phone', 'site'] as const)(
    'a takeaway’s own %s asks once, and no more after a restart',
    async (kind) => {
      // Used for the first start and for the restart with the same expected list. Two requests in
      // total are allowed, so a restart that asked again would make the list too long.
      const launch = async (app: App) => {
        app.store.dispatch(appInitialSetupAction());
        await app.until(({ menuState }) => menuState.menuAddOnGroupResponse);
        // Leaves time for a late second request to show up before the list is compared.
        await app.pass(5000);
        expect(look(app)).toBe(SUCCESS);
        expect(asked(app)).toEqual([
          expect.stringContaining('friday.json'),
          expect.stringContaining(ADD_ONS),
        ]);
      };
      const app = await startApp({ flavour: 'customer', kind });
      await launch(app);
      // The app's clock stands at 17:30 UTC on a Friday, hence friday.json above. Seconds and
      // milliseconds are left open because time moves on during the start.
      expect(app.service.local.requests(MENU)[0]?.query.date).toMatch(
        /^2026-06-05T17:30:\d\d\.\d{3}Z$/,
      );
      await launch(await app.restart());
    },
  );

  // Each case is a load that must not be served from the records left by the V3 takeaway. It runs
  // after those records have been proved to work.
  it.each<[string, (app: App) => Promise<unknown>]>([
    ['another takeaway', (app) => openMenu(app, V2_STORE_ID)],
    ['another day', (app) => loadMenu(app, { preorderSlot: '2026-06-06 12:00' })],
    [
      'a new version',
      (app) =>
        loadMenu(app, {
          storeConfigResponse: { ...state(app).appState.storeConfigResponse, syncMenu: 2 },
        }),
    ],
    [
      'records that are damaged',
      async (app) => {
        // Removes 400 characters just after the start of the packed text. Base64 of zlib data at
        // the default level begins with eJ, so the pattern finds the payload. The record stays
        // valid JSON, and the damage shows only on unpacking.
        const cut = (text: string | null | undefined) => text?.replace(/"eJ.{400}/, '"eJ') ?? null;
        await (await storage()).update(['menu', 'menuAddOn'], (held) => ({
          menu: cut(held.menu),
          menuAddOn: cut(held.menuAddOn),
        }));
        await loadMenu(app);
      },
    ],
    [
      'a storage that refuses',
      async (app) => {
        // Both reading and writing fail here, so the load has to succeed from the network alone.
        // The spies are restored before the checks.
        const refusing = [
          jest.spyOn(await storage(), 'read'),
          jest.spyOn(await storage(), 'update'),
        ];
        for (const call of refusing) call.mockRejectedValue(new Error('Full'));
        await loadMenu(app);
        for (const call of refusing) call.mockRestore();
      },
    ],
  ])('is of no use for %s', async (_, load) => {
    const app = await startApp();
    await openMenu(app, V3_STORE_ID);
    await loadMenu(app);
    // Two requests after two loads: the second load came from the cache. The slice below therefore
    // holds only what the case itself asked for.
    expect(asked(app)).toHaveLength(2);
    await load(app);
    expect(asked(app).slice(2)).toEqual([
      expect.stringContaining(MENU),
      expect.stringContaining(ADD_ONS),
    ]);
    expect(look(app)).toBe(SUCCESS);
  });

  it('can be switched off', async () => {
    const app = await startApp({
      settings: { 'switches.allow_menu_and_addon_api_fetch_always': true },
    });
    app.store.dispatch(appInitialSetupAction());
    // The setting reaches the state some time after the start. Opening the menu earlier could
    // still use the cache and spoil the count.
    await app.until((state) => state.appConfiguratorState.allow_menu_and_addon_api_fetch_always);
    await openMenu(app, V3_STORE_ID);
    await loadMenu(app);
    // Two loads with a menu and an add-ons request each, so four in all.
    expect(asked(app)).toHaveLength(4);
  });

  it('alone holds the big menu: filtering stores and sends nothing of it', async () => {
    const app = await startApp();
    const menu = await openMenu(app, BIG_MENU_STORE_ID);
    expect(Object.keys(menu.menuItemsObject ?? {}).length).toBeGreaterThan(1400);
    // Lets writes and requests left over from opening finish, so that whatever is seen afterwards
    // comes from filtering.
    await app.pass(2000);
    app.service.local.forgetRequests();
    const update = jest.spyOn(await storage(), 'update');

    app.store.dispatch(getMenuZeroPricedItem());
    // Compares by reference: a new uiFilteredMenu object is the sign that filtering has run, even
    // if its content is equal.
    await app.until(({ menuState }) => menuState.uiFilteredMenu !== menu.uiFilteredMenu);
    await app.pass(2000);
    expect(update).not.toHaveBeenCalled();
    expect(app.service.local.requests()).toEqual([]);
    expect(JSON.stringify(await storedTexts(app)).length).toBeLessThan(50_000);
  });
});

describe('when things go wrong', () => {
  // Four ways for an answer to be useless. The cut drops 12 base64 characters, up to 9 bytes,
  // which is more than zlib's 4-byte checksum, so content is lost too. The last one unpacks
  // without trouble but yields a string where a list is needed.
  const FAULTS = [
    ['an error', { mode: 'error' }],
    ['a gateway’s page', { mode: 'garbled' }],
    [
      'a payload that is cut off',
      { mode: 'replaced', body: { data: pack([{ name: 'Soup'.repeat(99) }]).slice(0, -12) } },
    ],
    ['a payload of the wrong kind', { mode: 'replaced', body: { data: pack('closed') } }],
  ] as const;

  it.each(FAULTS)(
    'after %s the fallbacks serve, with the slot and the basket check',
    async (_, fault) => {
      const app = await startApp();
      await openMenu(app, V3_5_STORE_ID);
      await fillBasket(app, ['Fries', 'Lasagne']);
      app.service.local.forgetRequests();
      // Only the first addresses fail. The list below shows each one followed at once by its
      // fallback, menu before add-ons.
      for (const path of [MENU, ADD_ONS]) app.service.local.setFault({ ...fault, path });
      app.actions.length = 0;

      await loadMenu(app, { preorderSlot: '2026-06-06 12:00' });
      expect(asked(app)).toEqual([
        '/menu/yumvia/v3/saturday.json',
        '/menu',
        '/addons/v3/all.json',
        FALLBACK_ADD_ONS,
      ]);
      expect(app.service.local.requests(FALLBACK)[0]?.query).toMatchObject({
        day: 'saturday',
        sref: String(V3_5_STORE_ID),
      });
      // Fries and Lasagne are in the basket, and only Lasagne is reported missing for the Saturday
      // slot, so the basket check also runs on a fallback menu.
      expect(state(app).basketState.missingItemsOnSchedule).toMatchObject([{ name: 'Lasagne' }]);
      expect(app.actions).toContainEqual(
        expect.objectContaining({ type: 'set_cached_addon_prices' }),
      );
    },
  );

  it.each(FAULTS)(
    '%s twice is a failure that spares the cache and the basket',
    async (_, fault) => {
      const app = await startApp();
      await openMenu(app, V3_STORE_ID);
      await fillBasket(app, ['Fries']);
      const before = await cached();
      for (const path of [MENU, FALLBACK]) app.service.local.setFault({ ...fault, path });

      await loadMenu(app, { preorderSlot: '2026-06-06 12:00' });
      // Two requests come from opening the takeaway and two from the failed menu and its fallback.
      // Add-ons are not asked for once both menus have failed.
      expect(asked(app)).toHaveLength(4);
      expect(look(app)).toBe(FAILURE);
      expect(await cached()).toEqual(before);
      expect(state(app).basketState.viewBasketResponse?.item).toHaveLength(1);
    },
  );

  it('recommendations wait for the menu, but not for one that has failed', async () => {
    const app = await startApp({ flavour: 'customer' });
    const areAwaited = () => state(app).homeState.ourRecommendationsLoading;
    // The delay keeps the menu pending long enough to see the waiting state before the failure
    // ends it.
    for (const path of [MENU, FALLBACK])
      app.service.local.setFault({ mode: 'garbled', delayMs: 500, path });
    app.store.dispatch(appInitialSetupAction());
    await app.until(() => app.service.local.requests(MENU).length);
    expect(areAwaited()).toBe(true);
    await app.until(() => look(app) === FAILURE);
    expect(areAwaited()).toBe(false);
  });

  it('a record that the filter can’t read is a failure that spares the basket', async () => {
    jest.spyOn(console, 'error').mockImplementation();
    const app = await startApp();
    const { menuResponse } = await openMenu(app, V3_STORE_ID);
    await fillBasket(app, ['Fries']);
    // A name that is a number survives unpacking and is still part of a list, so the error arises
    // later, in filtering, and not in the fallback path.
    const body = { data: pack(menuResponse?.map((category) => ({ ...category, name: 7 }))) };
    app.service.local.setFault({ mode: 'replaced', path: MENU, body });
    await loadMenu(app, { preorderSlot: '2026-06-06 12:00' });
    expect(look(app)).toBe(FAILURE);
    expect(app.takeFailures()).toHaveLength(1);
    expect(state(app).basketState.viewBasketResponse?.item).toHaveLength(1);
  });

  // The basket is first filled at the V3 takeaway and then given another store id. An empty menu
  // clears the basket that bears its own id and leaves the one line of a basket that belongs
  // elsewhere.
  it.each([
    ['its own', EMPTY_MENU_STORE_ID, undefined],
    ['another takeaway’s', V3_STORE_ID, 1],
  ])('a takeaway without a menu, and %s basket', async (_, basketStoreId, linesLeft) => {
    const app = await startApp();
    await openMenu(app, V3_STORE_ID);
    await fillBasket(app, ['Fries']);
    app.store.dispatch(updateStoreIdIntoBasket(basketStoreId));
    expect((await openMenu(app, EMPTY_MENU_STORE_ID)).uiFilteredMenu).toBeNull();
    expect(look(app)).toBe(EMPTY);
    expect(state(app).basketState.viewBasketResponse?.item?.length).toBe(linesLeft);
  });

  it.each([MENU, ADD_ONS])(
    'opening A and then B leaves only B’s, though A’s %s comes last',
    async (late) => {
      const app = await startApp();
      const { makeGetMenuApiCall } = await import('./Workers/makeGetMenuApiCall');
      await showTakeaway(app, V3_STORE_ID);
      // Slows one answer only, so A's request is held for three seconds while later requests to
      // the same path are not.
      app.service.local.setFault({ delayMs: 3000, path: late, times: 1 });
      app.begin(makeGetMenuApiCall);
      await app.until(() => app.service.local.requests(late).length);

      // B's own add-ons would end A's by the policy, so B's menu is slow as well.
      await showTakeaway(app, COLLECTION_MENU_STORE_ID);
      // With a late menu, B answers after 100 ms and A after 3000. With late add-ons, B's menu
      // takes 4000 ms, so A's add-ons arrive while B's menu is still awaited.
      app.service.local.setFault({
        delayMs: late === MENU ? 100 : 4000,
        path: `${COLLECTION_MENU_STORE_ID}/menu`,
      });
      app.actions.length = 0;
      const ofB = await loadMenu(app);
      await app.pass(5000);
      // Five more seconds outlast A's answer, and the state must still equal what B's load left
      // behind.
      expect(state(app).menuState).toEqual(ofB);
      expect(
        app.actions.filter(({ type }) => type === 'get_menu_add_on_group_success'),
      ).toHaveLength(1);
      for (const text of Object.values(await cached()))
        expect(JSON.parse(text ?? '').store_id).toBe(COLLECTION_MENU_STORE_ID);
    },
  );

  // One action cancels the request, the other starts a new one without details. Either way the
  // loading flag must be lowered, and the delayed answer must not be stored.
  it.each([cancelMenuAddonAction(), getMenuAddonAction({})])(
    'add-ons that are ended by %j don’t stay loading',
    async (action) => {
      const app = await startApp();
      await showTakeaway(app, V3_STORE_ID);
      app.service.local.setFault({ delayMs: 3000, path: ADD_ONS });
      app.store.dispatch(getMenuFromAPIAction(null));
      await app.until(({ menuState }) => menuState.isMenuAddonsLoading);
      app.store.dispatch(action);
      await app.pass(5000);
      expect(state(app).menuState).toMatchObject({
        isMenuAddonsLoading: false,
        menuAddOnGroupResponse: null,
      });
    },
  );

  it('add-ons that failed are asked for again by a press, in the takeaway’s version', async () => {
    const app = await startApp();
    const { makeMenuAddons } = await import('./Workers/makeMenuAddons');
    // The path piece matches the add-ons address and its fallback alike, so no add-ons can be had.
    app.service.local.setFault({
      mode: 'error',
      status: 400,
      message: 'No add-ons today.',
      path: 'addons',
    });
    expect((await openMenu(app, V3_5_STORE_ID)).menuAddOnGroupResponse).toBeNull();
    // During a menu load, failed add-ons are silent: the menu counts as a success, no banner
    // appears and nothing is cached. Only the run started on its own below shows the service's
    // message.
    expect([look(app), app.banners, (await cached()).menuAddOn]).toEqual([SUCCESS, [], null]);

    await app.run(makeMenuAddons);
    expect(app.banners).toEqual(['No add-ons today.']);

    app.service.local.setFault({ mode: 'normal' });
    app.service.local.forgetRequests();
    await app.run(makeMenuAddons);
    expect(asked(app)).toEqual(['/addons/v3/all.json']);
    expect(state(app).menuState.fromPriceCached).not.toEqual({});
  });
});

it('a long payload is unpacked with pauses, and whole', async () => {
  const app = await startApp();
  const { decompressApiResponseSaga } = await import('./Workers/decompressApiResponseSaga');
  // Left unpacked, so that it has many chunks, some ending inside a letter.
  const content = Array.from({ length: 40_000 }, (_, index) => `餃子${index}`);
  const packed = deflateSync(JSON.stringify(content), { level: 0 }).toString('base64');
  // The spy still calls the real timer, so the pauses do happen and are merely counted. The
  // equality check proves that letters split between chunks are joined again: each of these two
  // takes three bytes in UTF-8.
  const pause = jest.spyOn(globalThis, 'setTimeout');
  expect(await app.run(decompressApiResponseSaga, packed)).toEqual(content);
  expect(pause.mock.calls.length).toBeGreaterThan(3);
});
