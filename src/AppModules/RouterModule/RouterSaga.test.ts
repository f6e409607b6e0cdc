/*
 * Starts an app, hands it links and compares the screens they open with expected texts. Tests
 * build their own app with `startApp`, give it a country with `inTheUK` and send it a link with
 * `follow`; the app's records of moves, actions and requests then show what the link caused. Two
 * tables cover plain links by flavour and kind of device. The tests after them cover what depends
 * on the past: an earlier link, the last search, a session, a lost request. Setup for that past
 * has to run before the link under test.
 */
import { getAddressFromPlacesId } from '#/AppModules/AddressModule/PlaceActions';
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { deepLinkToPage, payViaPBLFlow } from '#/K3VBaseModule/AppState/StartupActions';
import { follow, inTheUK } from '#/testing/links';
import { type App, startApp } from '#/testing/startApp';
import { checkAndHandle404Action, shortUrlAction } from '#/YumviaApp/LandingPage/LandingActions';
import { resetTakeawayAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { retryTakeawaySearchAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';

beforeEach(() => {
  // Both methods get an empty body, so what the app prints while links fail on purpose does not
  // fill the output. A test that wants to check a message has to look at these spies.
  for (const kind of ['warn', 'error'] as const) jest.spyOn(console, kind).mockImplementation();
});

const list = '[takeaway_list_screen]';
/**
 * Gives the three expectations of a row in column order. For `cookies` that is `[cookies]
 * [location_search_modal cookies]` for the marketplace and the franchise app, and `[cookies]
 * cookies` for the app of one takeaway.
 */
const terms = (page: string) => {
  const overSearch = `[${page}] [location_search_modal ${page}]`;
  return [overSearch, overSearch, `[${page}] ${page}`];
};

/**
 * The path comes first, then the expectations in the order marketplace, franchise, customer. A row
 * with a single expectation holds for all three apps, so one that differs in just the last app
 * still has to spell out the first two.
 */
type Row = readonly [path: string, ...opened: readonly string[]];

/** What opens in the marketplace, the franchise app and the app of one takeaway, or in all. */
const PHONE: readonly Row[] = [
  ['/', 'home'],
  ['/list/SW1A1AA', `[list] ${list}`, `[list] ${list}`, '[list]'],
  ['/location/london', ...Array(2).fill(`[takeaway_list_screen/home] ${list}`), '[not_found]'],
  [
    '/grocery/york',
    ...Array(2).fill('[takeaway_list_screen/grocery] [takeaway_list_screen/grocery] grocery'),
    '[not_found]',
  ],
  [
    '/top10/pizza',
    ...Array(2).fill(
      '[top_10_ta_list_screen] [takeaway_list_screen/top_10_list top_10_ta_list_screen]',
    ),
    '[top_10_ta_list_screen]',
  ],
  [
    '/locations/york',
    `[region_based_ta] ${list}`,
    ...Array(2).fill('[region_based_ta] service_location'),
  ],
  ['/york/pizza/ordernow', '[menu_screen]', '[menu_screen]', '[not_found]'],
  ['/york/cookies/info', '[takeaway_details]', '[takeaway_details]', '[not_found]'],
  ['/york/cookies/item/privacy', '[item]', '[item]', '[not_found]'],
  ['/brand/dine-india', '[brand_home_page]'],
  ['/order-now/offers', '[not_found]', '[not_found]', '[item]'],
  ['/group_ordering_modal', `${list} menu_screen`],
  ['/terms-and-use', ...terms('terms-and-use')],
  ['/cookies', ...terms('cookies')],
  ['/terms-and-condition', ...terms('terms-and-condition')],
  [
    '/legal/privacy-notice',
    ...terms('privacy').map((to) =>
      to
        .replace('[privacy] privacy', '[not_found] = home privacy')
        .replace('[privacy]', '[not_found]'),
    ),
  ],
  ['/allergy', ...terms('allergy_information')],
  ['/contact-us', '[contact-us] contact-us'],
  ['/about-us', '[about-us] about-us'],
  ['/notification', `${list} notifications`],
  ['/login', '[login] login'],
  ['/my-login', list],
  ['/forgot-password', '[forgot_password] forgot_password'],
  [
    '/email-auth',
    ...Array(2).fill('[email_auth] = takeaway_list_screen'),
    '[email_auth] = menu_screen',
  ],
  ['/email-auth?token=abc', '[email_auth]'],
  ['/email-verification', '[email_verification] email_verification'],
  ['/social-login', '[social_login_modal] social_login_modal'],
  ['/sign-up', '[sign_up] sign_up'],
  ['/automation', '[automation] automation'],
  ['/payment', '[basket] home'],
  ['/saved-card-details', '[saved_card_details] social_login_modal'],
  ['/giftcards', '[gift_cards] gift_cards'],
  ['/giftcards/purchase', '[gift_card_purchase_screen] gift_card_purchase_screen'],
  ['/giftcards/check-balance', '[gift_card_view_balance_screen] gift_card_view_balance_screen'],
  ['/delivery-address', '[delivery_address] delivery_address'],
  ['/referral-screen', '[referral_screen] social_login_modal'],
  ['/checkout', '[checkout] checkout'],
  ['/takeaway-filter-screen', '[filter_Screen] filter_Screen'],
  ['/sign_up', `${list} social_login_modal`],
  ['/paybylink/123', '[not_found] [takeaway_list_screen pbl_page_payment]'],
  ['/basket', '[basket] home'],
  ['/book-table', ...Array(2).fill('[table_booking]'), '[table_booking] table_booking'],
  [
    '/cuisine/indian/york',
    '[cuisine_based_ta_list_screen] cuisine_based_ta_list_screen',
    '[cuisine_based_ta_list_screen] cuisine_based_ta_list_screen',
    '[not_found]',
  ],
  [
    '/cuisine/indian',
    ...Array(2).fill('[not_found] = home cuisine_based_ta_list_screen'),
    '[not_found]',
  ],
  ['/order_review/6170/900001', '[not_found] = home order_history'],
  ['/orderHistory', `${list} social_login_modal`],
  ['/wallet', '[wallet] social_login_modal', '[wallet]', '[wallet]'],
  ['/profile', '[profile] profile'],
  ['/favouritesTakeAway', ...Array(2).fill('[favourite_takeaway_screen] social_login_modal'), list],
  ['/Support', `${list} Support`],
  ['/support', '[Support]'],
  ['/order-tracking/6170/900001', '[order_tracking]', '[order_tracking]', '[not_found]'],
  ['/order-tracking/900001', '[not_found]', '[not_found]', '[order_tracking]'],
  [
    '/report-missing-item_screen/6170/1',
    ...Array(2).fill('[report_missing_item_screen]'),
    '[not_found]',
  ],
  [
    '/locations',
    '[service_location] service_location',
    ...Array(2).fill(`${list} service_location`),
  ],
  [
    '/cuisines',
    '[cuisines_location_list] cuisines_location_list',
    ...Array(2).fill(`${list} cuisines_location_list`),
  ],
  ['/post_review', `${list} order_history`],
  ['/address_selection_screen_modal', `${list} basket`],
  ['/reviews', list, list, `${list} order_review_all`],
  ['/eventorder', ...Array(2).fill(`${list} = home_screen`), '[eventorder] = home_screen'],
  ['/table_selection', `${list} table_selection`],
  ['/slot_selection', `${list} slot_selection`],
  ['/quick_review_feedback_modal', `${list} home_screen`],
  ['/dine-in', ...Array(2).fill(`${list} = home_screen`), '[dine-in]'],
  ['/dine-in?tN=3', list, list, '[dine-in]'],
  ['/guess_the_score_screen/900001', ...Array(2).fill('[guess_the_score_screen]'), '[not_found]'],
  ['/applicable_deals_screen', '[applicable_deals_screen] applicable_deals_screen'],
  ['/thirdpartyoffer/login', '[not_found]'],
];

/** A site's page is open already; what its address asks for beyond that. */
const SITE: readonly Row[] = [
  ['/', 'home', 'home', ''],
  ['/list/SW1A1AA', ...Array(2).fill('takeaway_list_screen takeaway_list_screen'), ''],
  ['/brands/a-brand/york', 'brands brands', 'brands brands', ''],
  ['/cookies', 'cookies'],
  ['/terms-of-use', 'terms-and-use'],
  ['/email-auth', ''],
  ['/cuisine/indian/york', ...Array(2).fill('cuisine_based_ta_list_screen'), ''],
  ['/orderHistory', 'social_login_modal'],
];

// The number is the place of the flavour among a row's expectations, so it has to stay in step
// with the order in which `PHONE` and `SITE` list them.
describe.each([
  ['market', 0],
  ['franchise', 1],
  ['customer', 2],
] as const)('links to the %s app', (flavour, column) => {
  it.each([
    ['phone', PHONE],
    ['site', SITE],
  ] as const)('open their screens on a %s', async (kind, rows) => {
    // One app follows the whole table, so whatever state a row leaves behind is there for the rows
    // below it. Moving or inserting a row can therefore change what later ones open.
    const app = inTheUK(await startApp({ flavour, kind }));
    const opened: string[] = [];
    // The links are awaited one by one, as they share the app. The results are gathered first and
    // compared at the end, so a failure shows every row that differs and not just the first.
    for (const [path] of rows) opened.push(`${path}: ${await follow(app, path)}`);
    // `??` falls back to the first expectation only where the row has none in this column, so an
    // empty one still counts. `/wallet` has three, and column 1 takes its second, `[wallet]`;
    // `/cookies` on a site has one, which serves columns 1 and 2 as well.
    expect(opened).toEqual(rows.map(([path, ...to]) => `${path}: ${to[column] ?? to[0]}`));
  });
});

it.each([
  ['market', '/account', '[account]'],
  ['market', '/location/york', '[takeaway_list_screen] [takeaway_list_screen]'],
  ['customer', '/extra-page', '[extra_screen]'],
  ['customer', '/order-now', '[menu_screen]'],
  ['customer', '/paybylink/123', '[not_found] [menu_screen pbl_page_payment]'],
] as const)('a link to the %s app on a landscape tablet, %s, opens no tab', async (...row) => {
  const [flavour, path, opened] = row;
  // The last argument makes the device a wide one. Compare `/location/york` here with
  // `/location/london` in the phone table: there the first move names a tab,
  // `takeaway_list_screen/home`, and here it is the bare screen.
  expect(await follow(inTheUK(await startApp({ flavour })), path, true)).toBe(opened);
});

it('follows the link of the open page once more, unless it has started the app', async () => {
  const app = inTheUK(await startApp({ flavour: 'customer' }));
  const link = '/order-now/pasta/pasta/pomodoro/1';
  await follow(app, link);
  // Both rounds expect the same total. The round with `false` brings it to two moves, and the one
  // with `true` must leave it there, which shows that a link marked as the first adds no move for
  // a page already open.
  for (const isFirst of [false, true]) {
    app.store.dispatch(deepLinkToPage(link, false, isFirst));
    await app.pass(4000);
    expect(app.moves).toHaveLength(2);
  }
});

describe('on a slow line', () => {
  /** Says what is in front, as the real navigation does. */
  async function showMoves(app: App) {
    const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
    const tabs = { type: 'tab', routes: [{ name: 'home' }] };
    const routes = () => {
      // The newest move decides what is in front. Before the first move there is no payload, and
      // `home_screen` is the one open route.
      const { payload } = app.moves.at(-1) ?? {};
      // A payload with `routes` lists several screens at once; without them the payload is itself
      // the one route.
      const open = payload?.routes ?? [payload ?? { name: 'home_screen' }];
      // The list screen holds tabs, so it gets a nested state even when the move names none.
      // `route.state` is spread last, so a tab that the move does name wins over `home`.
      return open.map((route) => ({
        ...route,
        ...(route.name === 'takeaway_list_screen' && { state: { ...tabs, ...route.state } }),
      }));
    };
    // The method is replaced on the shared object, so code that already holds `navigationRef` sees
    // it too. It works the routes out at each call and so keeps up with later moves.
    Object.assign(navigationRef, { getRootState: () => ({ routes: routes() }) });
  }

  it.each([
    ['phone', '/list/SW1A1AA'],
    ['phone', '/list/AB101AA'],
    ['phone', '/grocery/york/YO19TA'],
    ['phone', '/brands/a-brand/york'],
    ['phone', '/orderHistory'],
    ['phone', '/group_ordering_modal'],
    ['site', '/list/YO19TA'],
    ['site', '/list/AB101AA'],
    ['site', '/brands/a-brand/york'],
    ['phone', '/grocery/york/YO19TA', 'account'],
    ['phone', '/brands/a-brand/york', 'account'],
  ] as const)(
    'on a %s, %s gives way to the next link',
    async (kind, first, next: string = 'login') => {
      // Answers take 3000 ms. A request sent at once is still open at 0, answered by 4000, and a
      // second one that waited for it is answered at 6000, before 7000. The next link thus cuts in
      // at different stages of the first.
      for (const afterMs of [0, 4000, 7000]) {
        const app = inTheUK(await startApp({ kind }));
        await showMoves(app);
        app.service.local.setFault({ path: '', delayMs: 3000 });
        app.store.dispatch(deepLinkToPage(first));
        await app.pass(afterMs);
        app.store.dispatch(deepLinkToPage(`/${next}`));
        await app.pass(20_000);
        // The bracket is optional because the last screen may stand alone or end a group: `[login]
        // login` and `[login]` both match. The `$` matters, since a late move of the first link
        // would come after it and fail the test.
        const isInFront = expect.stringMatching(new RegExp(`${next}]?$`));
        // `afterMs` stands on both sides only so that a failure tells which moment it belongs to.
        expect([afterMs, app.opened()]).toEqual([afterMs, isInFront]);
      }
    },
  );
});

describe('a link to a list searches', () => {
  // The rows also pin how a link is read: `aa1%201aa` is decoded and put in capitals as `AA1 1AA`,
  // while coordinates stay strings. A brand without a town searches with `-` as its town.
  it.each([
    ['/list/yo19ta', 'manage_get_address_from_place_id', {}],
    [
      '/location/london',
      'get_TA_list_by_auto_fetch',
      { town: 'london', selectedAddress: { area: 'London' } },
    ],
    ['/list/x?lat=51.5&lng=-0.1', 'get_TA_list_by_auto_fetch', { lat: '51.5', lng: '-0.1' }],
    ['/list/aa1%201aa', 'get_TA_list_by_auto_fetch', { postCode: 'AA1 1AA' }],
    [
      '/brands/a-brand',
      'get_TA_list_by_auto_fetch',
      { brandName: 'a-brand', town: '-', screen: 'brands' },
    ],
  ])('%s with %s', async (link, type, fields) => {
    const app = inTheUK(await startApp());
    await follow(app, link);
    // Only the named fields are compared. With no fields the row still demands the action, because
    // `toMatchObject` fails when `find` gives undefined.
    expect(app.actions.find((action) => action.type === type)).toMatchObject(fields);
  });

  it.each([
    ['/list', '[takeaway_list_screen]'],
    ['/brands', '[brands] brands'],
  ])('%s at the last place, as it names none', async (link, opened) => {
    const app = inTheUK(await startApp());
    const last = { type: 'get_takeaway_list', postCode: 'YO1 7HH' } as const;
    // This search has to come before the link, as it is the last place that the link falls back
    // on.
    app.store.dispatch(last);
    await follow(app, link);
    expect(app.opened()).toBe(opened);
    const searches = app.actions.filter(({ type }) => type === last.type);
    // The newest search is the one to check. It must carry over the postcode of the earlier one
    // and add `redirectTAList`, which the test's own action did not set.
    expect(searches.at(-1)).toMatchObject({ ...last, redirectTAList: true });
  });
});

it('a brand’s link alone names no place', async () => {
  const app = inTheUK(await startApp({ kind: 'site' }));
  await follow(app, '/brands/munchara');
  expect(app.opened()).toContain('brands');
  const { addressState, takeawayListReducer } = app.store.getState();
  // Both have to be null and not merely missing, as `toEqual` tells null from undefined inside an
  // array.
  expect([addressState.selectedAddress, takeawayListReducer.selectedPostcode]).toEqual([
    null,
    null,
  ]);
});

it('signing out is no search that the next link could repeat', async () => {
  const app = inTheUK(await startApp({ flavour: 'franchise' }));
  await app.signIn();
  app.store.dispatch(onLogoutAction());
  await app.pass(4000);
  await follow(app, '/york/offers/info');
  // `/york/offers/info` is a path that repeats an earlier search on a franchise site, as a later
  // test shows. An empty list here means that signing out left nothing to repeat.
  expect(app.actions.filter(({ type }) => type === 'get_takeaway_list')).toEqual([]);
});

it('a link to a position keeps the last address only where that lies', async () => {
  const app = inTheUK(await startApp({ kind: 'site' }));
  // A function, because the store's state has to be read afresh after each step.
  const address = () => app.store.getState().addressState.selectedAddress;
  app.store.dispatch(getAddressFromPlacesId({ place_id: 'town-leeds' }, true, null));
  await app.pass(4000);
  // The link below is built from the coordinates of this very search, so it points to exactly
  // where the last address lies.
  const last = app.store.getState().takeawayListReducer.searchedAddressData;
  expect(address()).toMatchObject({ address_line2: 'Leeds' });
  await follow(app, `/location?lat=${last?.lat}&lng=${last?.lng}`);
  expect(address()).toMatchObject({ address_line2: 'Leeds' });
  // These coordinates differ from those of the Leeds search, so keeping its address would label
  // the wrong place; it has to be dropped.
  await follow(app, '/location?lat=53.96&lng=-1.08');
  expect(address()).toBeNull();
});

it.each([
  ['phone', 'offers', 'offers'],
  ['phone', 'brands', 'brands'],
  ['phone', 'brands/munchara', 'brands'],
  ['site', 'offers', 'offers'],
  ['site', 'brands', 'brands'],
  ['site', 'top10/pizza', 'top_10_ta_list_screen]'],
] as const)('on a %s, /%s shows the last town, which has no postcode', async (kind, list, page) => {
  // The second start leaves a postcode in York behind. Leeds is followed after it and must win,
  // although it has no postcode to put in the old one's place.
  for (const before of ['/', '/list/YO19TA']) {
    const app = inTheUK(await startApp({ kind }));
    await follow(app, before);
    await follow(app, '/location/leeds');
    // Forgets the requests for York and Leeds, so that those counted below come from the last link
    // alone.
    app.service.local.forgetRequests();
    await follow(app, `/${list}`);
    expect(app.opened().endsWith(page)).toBe(true);
    const searches = app.service.local.requests('takeaway/list');
    // `toMatchObject` also compares the length of an array, so this demands exactly one request
    // for a list, and that one for Leeds.
    expect(searches).toMatchObject([{ query: { town: 'leeds' } }]);
    expect(app.store.getState().takeawayListReducer.takeawayList).not.toHaveLength(0);
  }
});

describe('after a search at a postcode in York', () => {
  async function afterYork(kind: 'phone' | 'site') {
    const app = inTheUK(await startApp({ kind }));
    await follow(app, '/list/YO19TA');
    return app;
  }
  const townOf = (app: App) => app.store.getState().takeawayListReducer.listDetails?.town;

  it.each(['offers', 'top10/pizza'])('/%s shows the town that was picked since', async (list) => {
    const app = await afterYork('phone');
    // Picks Leeds after the search in York, without a link. The page that follows names no town,
    // so it has to take the newer choice over the older postcode.
    app.store.dispatch(getAddressFromPlacesId({ place_id: 'town-leeds' }, true, null));
    await app.pass(4000);
    await follow(app, `/${list}`);
    expect(townOf(app)).toBe('Leeds');
  });

  it('the next page repeats the search of a cuisine’s page in another town', async () => {
    const app = await afterYork('site');
    await follow(app, '/cuisine/burgers/leeds');
    app.store.dispatch(resetTakeawayAction(true));
    // `/basket` names no place. Leeds must therefore come from the cuisine page, which was
    // followed after York, and not from the postcode search before it.
    await follow(app, '/basket');
    expect(townOf(app)).toBe('Leeds');
  });

  it('a page that was loaded anew still leads to the list of that postcode', async () => {
    const app = await afterYork('site');
    app.store.dispatch(resetTakeawayAction(true));
    await follow(app, '/basket');
    const { takeawayList, searchedAddressData } = app.store.getState().takeawayListReducer;
    expect(takeawayList).not.toHaveLength(0);
    // The address carries the postcode in two forms, with a space in `postCode` and without one in
    // `postcode`; both have to survive.
    expect(searchedAddressData).toMatchObject({ postCode: 'YO1 9TA', postcode: 'YO19TA' });
  });

  it('/brands shows all brands there', async () => {
    const app = await afterYork('site');
    await follow(app, '/brands');
    // Without a brand in the path the page is opened for `national`, although the search before it
    // was for one postcode.
    expect(app.moves.at(-1)?.payload?.params).toMatchObject({ brandName: 'national' });
  });
});

it.each([
  ['/brands/munchara/york/YO19TA', 'brands'],
  ['/grocery/york/YO19TA', 'grocery'],
])('on a phone, another try for %s ends on the page that was asked for', async (link, page) => {
  const app = inTheUK(await startApp());
  // Only one request for the list is lost, so the link's own search fails and the retry gets its
  // answer.
  app.service.local.setFault({ path: 'takeaway/list', mode: 'lost', times: 1 });
  await follow(app, link);
  // Drops the moves of the failed try, so that `opened` tells only where the retry leads. Setting
  // the length empties the same array that the app writes to; a new array would not be seen there.
  app.moves.length = 0;
  app.store.dispatch(retryTakeawaySearchAction());
  await app.pass(5000);
  expect(app.opened()).toContain(page);
});

// The paths marked `true` name no place to search at, so the last search is needed again. Those
// marked `false` include pages with a town of their own, such as `/top10/pizza/leeds`, where a
// repeated search would be for the wrong place.
it.each([
  ['/basket', true],
  ['/york/offers/info', true],
  ['/locate-us', false],
  ['/locations', false],
  ['/top10/pizza/leeds', false],
  ['/cuisine/indian/leeds/', false],
])('the page %s has the last search repeated: %s', async (path, isRepeated) => {
  const app = inTheUK(await startApp({ flavour: 'franchise', kind: 'site' }));
  app.store.dispatch({ type: 'get_takeaway_list', postCode: 'YO1 7HH' });
  // The first search has to be finished before the reset, or its late answer could fill the list
  // again.
  await app.until((state) => state.takeawayListReducer.takeawayList);
  app.store.dispatch(resetTakeawayAction(true));
  await follow(app, path);
  const searches = app.actions.filter(({ type }) => type === 'get_takeaway_list');
  // The search dispatched above is not part of what is expected, so a path that repeats nothing
  // has an empty list. Otherwise there must be exactly one, at the same postcode.
  expect(searches).toEqual(isRepeated ? [expect.objectContaining({ postCode: 'YO1 7HH' })] : []);
});

describe('an order to pay by link', () => {
  const look = async (orderId: string, isSignedIn = true) => {
    const app = inTheUK(await startApp());
    if (isSignedIn) await app.signIn();
    await follow(app, `/paybylink/${orderId}?host=pizza.test&storeId=817431`);
    // The order is checked by this second action, not by following the link. It gets the same
    // host, order and store as the address above, and the outcome is read once loading has ended.
    app.store.dispatch(payViaPBLFlow('pizza.test', orderId, '817431', '/paybylink'));
    await app.until((state) => !state.basketState.isPblPaymentLoading);
    // The spread copies the app's members, and the tests call `opened` apart from its object, so
    // that function must not rely on `this`.
    return { ...app, view: app.store.getState().basketState.showWebViewForPBL };
  };

  it('is offered in the app', async () => {
    const { view, opened } = await look('900001');
    expect(view).toBe('native');
    // The link alone ends in `pbl_page_payment]`, with a bracket. The pattern wants a space before
    // the name and nothing after it, so it matches only the move that follows the check.
    expect(opened()).toMatch(/ pbl_page_payment$/);
  });

  it('is that of the last link, however long the check of another takes', async () => {
    const app = inTheUK(await startApp());
    await app.signIn();
    app.service.local.setFault({ path: '', delayMs: 1000 });
    for (const order of ['900001', '900002']) {
      app.store.dispatch(payViaPBLFlow('pizza.test', order, '817431', '/paybylink'));
      // Each answer takes 1000 ms and the second order comes after 500, so the check of the first
      // is still running when it has to give way.
      await app.pass(500);
    }
    await app.pass(10_000);
    // The two orders have different outcomes: `900001` alone would end as `native`, and `900002`,
    // already paid, as `web`. Seeing `web` and no opened screen shows that the first check had no
    // late effect.
    expect(app.store.getState().basketState.showWebViewForPBL).toBe('web');
    expect(app.opened()).toBe('');
  });

  it.each([
    ['already paid', '900002', true],
    ['too old', '900003', true],
    ['unknown', '1', true],
    ['of somebody who is not signed in', '900001', false],
  ])('is left to the page of the link when it is %s', async (_, orderId, isSignedIn) => {
    const { view, opened } = await look(orderId, isSignedIn);
    expect(view).toBe('web');
    expect(opened()).not.toMatch(/ pbl_page_payment$/);
  });
});

describe('a path that no screen has', () => {
  const record = {
    store_id: 1,
    currentRoute: { name: 'not_found', path: '/dinner' },
    canShow404Image: false,
  };

  // A failing `list_takeaway_tracking` must not keep the visitor from the target. An unknown name,
  // or a lookup that cannot be reached, leads to `/404`.
  it.each([
    ['dinner', {}, /\/offers$/],
    ['dinner', { path: 'list_takeaway_tracking', mode: 'error' }, /\/offers$/],
    ['nothing', {}, /^\/404$/],
    ['dinner', { path: 'shorturl', mode: 'away' }, /^\/404$/],
  ] as const)('leads on when it is a short link: %s, %j', async (shortUrl, fault, address) => {
    const app = inTheUK(await startApp({ kind: 'site' }));
    // The test for `mode` also narrows the type, as the rows without a fault hold an empty object.
    if ('mode' in fault) app.service.local.setFault(fault);
    app.store.dispatch(shortUrlAction({ ...record, shortUrl }));
    await app.until(() => app.left.length);
    expect(app.left).toEqual([expect.stringMatching(address)]);
  });

  it('shows the page for such paths once that was loaded', async () => {
    const app = inTheUK(await startApp({ kind: 'site' }));
    app.store.dispatch(checkAndHandle404Action({ ...record, canShow404Image: true }));
    await app.until((state) => state.landingState.canShow404Image);
    // With the flag set the page is shown in place, and the site is not left for another address.
    expect([app.opened(), app.left]).toEqual(['= not_found_404', []]);
  });

  it('may be a link that opens a screen, however late the country is known', async () => {
    const app = await startApp({ kind: 'site' });
    app.store.dispatch(checkAndHandle404Action(record));
    // The country stays unknown for ten seconds, so the check of the path has to wait and must not
    // send the visitor to `/404` in the meantime. Calling `inTheUK` any earlier would leave that
    // wait untested.
    await app.pass(10_000);
    inTheUK(app);
    app.store.dispatch(deepLinkToPage('/paybylink/123'));
    await app.until((state) => state.landingState.canShow404Image);
    expect([app.opened(), app.left]).toEqual(['[takeaway_list_screen pbl_page_payment]', []]);
  });
});

it('takes nobody back to the sign-in that the address of a site has opened already', async () => {
  const app = inTheUK(await startApp({ kind: 'site' }));
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const routes = [{ name: 'social_login_modal' }, { name: 'login' }];
  // `login` lies on top of the sign-in dialog, as after opening such an address. `/wallet` needs a
  // session and would otherwise open `social_login_modal` over it.
  Object.assign(navigationRef, { getRootState: () => ({ routes }) });
  expect(await follow(app, '/wallet')).toBe('');
  // The wish is not lost: the route is kept in the state although no screen was opened.
  expect(app.store.getState().appState.redirectRoute).toBe('wallet');
});
