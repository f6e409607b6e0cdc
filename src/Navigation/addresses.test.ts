/*
 * Checks that screens and addresses lead to each other. `pathOf` turns a navigation state into a
 * path and `read` turns a path into the route it opens; many cases run one into the other. Each
 * case asks `buildOf` for the flavour and kind it needs, because the same path may open different
 * screens in different builds. A broad round trip over all builds comes first, then cases that pin
 * down single rules for tabs, queries, overlays and visitors.
 */
import type { InitialState } from '@react-navigation/native';
import type { Flavour } from '#/testing/loadBuild';
import { buildOf } from './testing/buildOf';

/**
 * One set of parameters serves all routes of the round trip, and each path takes what it has room
 * for. The item's name holds a space, a per cent sign and a question mark, so a path that fails to
 * encode it wouldn't lead back to the item.
 */
const PARAMS = {
  orderId: '987',
  storeID: 1234,
  town: 'leeds',
  slug_name: 'pizza-palace',
  categoryName: 'pizzas',
  subCategoryName: 'hot',
  itemName: 'fifty % off?',
  itemId: '7',
  policyname: 'analytics',
  selectedCuisines: 'indian',
  locationinfo: 'york',
  token: 'abc',
};

const FLAVOURS: readonly Flavour[] = ['market', 'franchise', 'customer'];
/**
 * Three flavours, two kinds and two widths make 12 builds.
 */
const BUILDS = FLAVOURS.flatMap((flavour) =>
  (['site', 'phone'] as const).flatMap((kind) =>
    [false, true].map((isWide) => ({ flavour, kind, isWide })),
  ),
);

// What an address opens instead, where that is right.
const OPENS: Partial<Record<string, string>> = {
  // An item alone has no menu below it.
  new_menu_item_detail_screen_modal: 'menu_screen_for_item',
  // Without the bank's page there is nothing to show.
  webview_payment: 'basket',
};

/**
 * Used twice: the round trip skips these names, and a later case expects their names, typed as
 * paths, to lead home. A name added here must hold for both.
 */
const WITHOUT_ADDRESS = [
  'free_gift_items_modal',
  'minimum_order_popup_modal',
  'configurator',
  'alert_modal',
  'payment_processing_modal',
  'takeaway_fall_back_screen',
  'new_menu_subcategory_screen',
];

/**
 * Puts a tab where the navigator keeps it, as the only route nested in the list screen.
 */
const inTabs = (name: string, params?: object): InitialState => ({
  routes: [{ name: 'takeaway_list_screen', state: { routes: [{ name, params }] } }],
});

describe('addresses', () => {
  it.each(BUILDS)('open the same screen again: $flavour, $kind, wide $isWide', (build) => {
    const { flavour, kind, isWide } = build;
    const { routesFor, pathOf, read } = buildOf(flavour, kind);
    const isLandingHome = flavour === 'customer' && kind === 'phone' && !isWide;
    // A guest and a signed-in visitor from a deep link have different routes, so both lists are
    // joined. The set drops duplicates but keeps the order, so the guest's first route stays in
    // front.
    const names = new Set([
      ...routesFor({ isWide }),
      ...routesFor({ isWide, isSignedIn: true, isFromDeepLinking: true }),
    ]);
    // A phone app opens neither on an overlay alone nor on an unknown page; the tabs come below.
    const isLeftOut = (name: string) =>
      WITHOUT_ADDRESS.includes(name) ||
      (kind === 'phone' && /modal|^not_found$/.test(name)) ||
      (!isWide && /^(takeaway_list|customer_custom)_screen$/.test(name));
    // The first route is the start. It stands in below for a path that `read` makes nothing of,
    // which is right for the start alone and shows up as lost for other names.
    const [start] = names;
    const lost = [...names]
      .filter((name) => !isLeftOut(name))
      .map((name) => {
        // Width and landing page must be the same for writing and reading, or the path would be
        // judged by other rules than it was made by.
        const path = pathOf({ routes: [{ name, params: PARAMS }] }, isWide, isLandingHome);
        return { name, path, opens: read(path, isWide, isLandingHome)?.name ?? start };
      })
      .filter(({ name, opens }) => (OPENS[name] ?? name) !== opens);
    // Without a lower bound, a build that gave hardly any routes would pass with nothing lost.
    expect(names.size).toBeGreaterThan(100);
    // Comparing the whole entries makes a failure show the name, the path and what opened instead.
    expect(lost).toEqual([]);
  });

  it.each([
    ['market', 'home', '/location/leeds/LS1'],
    ['market', 'order_history', '/orderHistory'],
    ['market', 'account', '/account'],
    ['franchise', 'grocery', '/grocery/leeds/LS1'],
    ['franchise', 'top_10_list', '/top10-list/leeds/LS1'],
    ['customer', 'menu_screen', '/'],
    ['customer', 'account', '/account'],
    ['customer', 'extra_screen', '/extra-page'],
  ] as const)('open the same tab again: %s, %s', (flavour, name, path) => {
    const { pathOf, read } = buildOf(flavour, 'site');
    // Each tab gets the same town and postcode, but only some paths show them:
    // `/grocery/leeds/LS1` does, `/account` doesn't. The exact path is checked as well, since a
    // wrong one could still lead back to its own tab.
    expect(pathOf(inTabs(name, { town: 'leeds', postcode: 'LS1' }))).toBe(path);
    expect(read(path)?.name).toBe(name);
  });

  it('open the takeaways of a cuisine again, of a chain’s too', () => {
    const { pathOf, read } = buildOf('franchise', 'site');
    const params = { selectedCuisines: 'pizza', town: 'york' };
    const path = pathOf({ routes: [{ name: 'cuisine_based_ta_list_screen', params }] });
    expect(path).toBe('/cuisine/pizza/york');
    // The cuisine and the town both come back out of the path, without a query.
    expect(read(path)?.params).toEqual(params);
  });

  it('start a takeaway’s phone app again from its home tab', () => {
    // The third argument marks the build as landing on its home, as in the round trip above.
    expect(buildOf('customer', 'phone').pathOf(inTabs('home'), false, true)).toBe('/');
  });

  it('disguise the store id of an order in apps of many takeaways', () => {
    const { pathOf, read } = buildOf('market', 'phone');
    const params = { storeID: 1234, orderId: '987' };
    const path = pathOf({ routes: [{ name: 'order_tracking', params }] });
    // The store id 1234 is written as 6170, five times its value, while the order's id stays as it
    // is. Reading must turn it back into the number 1234, not a string.
    expect(path).toBe('/order-tracking/6170/987');
    expect(read(path)?.params).toEqual({ ...params, refund_type: undefined });
  });

  it('lead to an order again whose takeaway was not named', () => {
    const { pathOf, read } = buildOf('market', 'site');
    const params = { orderId: '987' };
    const path = pathOf({ routes: [{ name: 'order_tracking', params }] });
    // The 0 holds the store's place, so that 987 is still read as the order's id. Reading drops it
    // again instead of reporting a store 0.
    expect(path).toBe('/order-tracking/0/987');
    expect(read(path)?.params).toEqual(params);
  });

  it('keep only the query that the screen in front wants, but all of it on phones', () => {
    const params = {
      town: 'leeds',
      slug_name: "joe's pizza",
      group_id: '7',
      utm_source: 'mail',
      referral: 'a&b',
      shimmer: 'null',
      item: {},
    };
    const { pathOf, read } = buildOf('market', 'site');
    const path = pathOf({ routes: [{ name: 'menu_screen', params }] });
    // The apostrophe is dropped from the slug and the space becomes a hyphen. Of the query only
    // `group_id` and `referral` remain, with the ampersand encoded so that it doesn't split the
    // value in two.
    expect(path).toBe('/leeds/joes-pizza/ordernow?group_id=7&referral=a%26b');
    // Coordinates that are null must not turn up as text in the query.
    const place = { town: 'leeds', postcode: 'LS1', lat: null, lng: null };
    expect(pathOf({ routes: [{ name: 'offers', params: place }] })).toBe('/offers/leeds/LS1');
    // Compares part of the parameters only, because the path itself adds others, such as the town.
    expect(read(path)?.params).toMatchObject({ group_id: '7', referral: 'a&b' });
    // The two parameters that the site has just left out stay on the phone, even the text "null".
    expect(
      buildOf('market', 'phone').pathOf({
        routes: [{ name: 'basket', params: { utm_source: 'mail', shimmer: 'null' } }],
      }),
    ).toBe('/basket?utm_source=mail&shimmer=null');
  });

  it.each(BUILDS)(
    'lead home from what only the app opens: $flavour, $kind, wide $isWide',
    (build) => {
      const { read } = buildOf(build.flavour, build.kind);
      // Two spellings for each of the 7 names make 14 paths; the second adds a double slash, a
      // closing slash and a query, none of which may make a difference.
      const paths = WITHOUT_ADDRESS.flatMap((name) => [`/${name}`, `//${name}/?a=1`]);
      const opened = paths.map((path) => read(path, build.isWide));
      // Compared with what `/` opens in the same build, since the start differs between builds.
      expect(opened).toEqual(paths.map(() => read('/', build.isWide)));
    },
  );

  it('of an item are those of its overlay only while that is in front', () => {
    // The same path has two readings: `read` gives the menu screen for the item, `readOverItem`
    // the overlay.
    const { readOverItem, read } = buildOf('customer', 'site');
    const path = '/order-now/pizzas/hot/diavola/7';
    expect(read(path)?.name).toBe('menu_screen_for_item');
    expect(readOverItem(path)?.name).toBe('new_menu_item_detail_screen_modal');
  });

  it('stay those of the screen below while an overlay is open', () => {
    const item = { name: 'new_menu_item_detail_screen_modal', params: PARAMS };
    const overlay = { name: 'driver_tip_modal' };
    const menu = { name: 'menu_screen', params: PARAMS };
    const basket = { name: 'basket' };
    const ofItem = '/order-now/pizzas/hot/fifty%20%25%20off%3F/7';

    const market = buildOf('market', 'site');
    // The last route is the one in front. Both overlays are passed over until the basket, which
    // has an address.
    expect(market.pathOf({ routes: [basket, overlay, item] })).toBe('/basket');
    expect(market.pathOf({ routes: [menu, item] })).toBe('/leeds/pizza-palace/ordernow');
    const customer = buildOf('customer', 'site');
    // In the customer app an item right above the menu has its own address, unlike in the market
    // app just before. Above the basket it has none.
    expect(customer.pathOf({ routes: [menu, item] }, true)).toBe(ofItem);
    expect(customer.pathOf({ routes: [basket, item] })).toBe('/basket');
    // Without its names and id the item can't be written as a path, so the address falls back to
    // that of the menu, `/`.
    const unnamed = { ...item, params: { itemDetail: {} } };
    expect(customer.pathOf({ routes: [basket, menu, unnamed] }, true)).toBe('/');
  });

  it.each([
    ['/some-short-code', 'not_found'],
    ['/Basket', 'not_found'],
    ['/a/b/c/d/e/f', 'not_found'],
    ['/%E0%A4%A', 'not_found'],
    ['/gift', 'not_found'],
    ['/locations/leeds', 'region_based_ta'],
    ['/leeds/pizza%20palace/ordernow', 'menu_screen'],
    ['/report-missing-item_screen/6170/9', 'report_missing_item_screen'],
  ])('of the site may be typed by anybody: %s', (path, name) => {
    // Case counts, as `/Basket` shows, and an escape that is cut short, as in `/%E0%A4%A`, must
    // end at the unknown page, although decoding it would throw.
    expect(buildOf('market', 'site').read(path)?.name).toBe(name);
  });

  it.each(['phone', 'site'] as const)('may name a takeaway like a tab, on a %s', (kind) => {
    const { read } = buildOf('market', kind);
    const names = ['offers', 'grocery', 'location', 'top10-list', 'account', 'home'];
    const pages = ['ordernow', 'info', 'reviews', 'images'];
    // Six names with four pages each make 24 paths. The last word decides the screen, even where
    // the middle one is also the name of a tab.
    const opened = names.map((name) => pages.map((page) => read(`/york/${name}/${page}`)?.name));
    const screens = ['menu_screen', 'takeaway_details', 'order_review_all', 'gallery'];
    expect(opened).toEqual(names.map(() => screens));
  });

  it.each([
    ['site', '/home'],
    ['phone', '/home'],
    ['phone', '/my-offers'],
  ] as const)('don’t keep the word that opened the start: %s, %s', (kind, path) => {
    const { pathOf, read } = buildOf('market', kind);
    // The defaults let a path that opens nothing fail at the expectation instead of while
    // destructuring.
    const { name = '', params } = read(path) ?? {};
    expect(name).toBe('takeaway_list_screen');
    const state = { routes: [{ name: 'home' }] };
    // The parameters that were read go back in, so a word remembered in them would show up here.
    expect(pathOf({ routes: [{ name, params, state }] })).toBe('/location');
  });

  it.each(['market', 'franchise'] as const)(
    'open the start by its name on wide sites: %s',
    (flavour) => {
      const { pathOf, read } = buildOf(flavour, 'site');
      const { name = '' } = read('/home', true) ?? {};
      expect([name, pathOf({ routes: [{ name }] }, true)]).toEqual(['home_screen', '/']);
    },
  );

  it('neither show nor bring the records of the address form', () => {
    const { pathOf, read } = buildOf('market', 'phone');
    // A record, a payment and a function: none of them can be written as text and read back.
    const params = {
      data: { entry_code: '2580' },
      paymentAction: { cvv: '123' },
      onItemPress() {},
    };
    const routes = [{ name: 'add_address_form_modal', params }];
    expect(pathOf({ routes })).toBe('/add-address-form');
    // A payment named in the query isn't taken over either, not even as plain text.
    expect(read('/add-address-form?paymentAction=pay')?.params).toBeUndefined();
  });

  it('leave out the records of a search, with and without tabs', () => {
    const { pathOf } = buildOf('market', 'phone');
    const params = { town: 'york', selectedAddress: { id: 1 } };
    // The town is kept and the address record dropped, whether the parameters sit on the nested
    // tab or on the list screen itself.
    expect(pathOf(inTabs('home', params))).toBe('/location/york');
    expect(pathOf({ routes: [{ name: 'takeaway_list_screen', params }] }, true)).toBe(
      '/location/york',
    );
  });

  it('never name another site', () => {
    // Browsers take a double slash at the start for the beginning of a host name, so the path that
    // is kept must begin with a single one.
    expect(buildOf('market', 'site').read('//evil.test/a/b')?.path).toBe('/evil.test/a/b');
  });

  it('hand no foreign parameters to screens that never put any there', () => {
    const { read } = buildOf('market', 'site');
    expect(read('/pbl_web_view_screen?url=https://evil.test')?.params).toBeUndefined();
    // The email passes because this screen wants it; the parameter in the line before is dropped.
    expect(read('/unsubscribe?email=a@b.test')?.params).toEqual({ email: 'a@b.test' });
  });

  it.each([
    ['market', '/offers/leeds/LS1', {}, 'takeaway_list_screen offers'],
    ['market', '/offers/leeds/LS1', { isWide: true }, 'offers'],
    ['market', '/grocery', {}, 'takeaway_list_screen grocery'],
    ['market', '/orderHistory', {}, 'social_login_modal'],
    ['market', '/orderHistory', { isSignedIn: true }, 'takeaway_list_screen order_history'],
    ['market', '/saved-card-details', {}, 'social_login_modal'],
    ['market', '/saved-card-details', { isSignedIn: true }, 'saved_card_details'],
    ['market', '/social-login', { isSignedIn: true }, ''],
    ['market', '/book-table', {}, 'not_found'],
    ['customer', '/book-table', {}, 'table_booking'],
    ['customer', '/wallet', {}, 'not_found'],
  ] as const)('suit the visitor: %s, %s, %o', (flavour, path, visitor, opened) => {
    // The expected text names the routes from the outside in: on a narrow site the offers open
    // inside the list screen, on a wide one alone.
    expect(buildOf(flavour, 'site').openedBy(path, visitor)).toBe(opened);
  });
});
