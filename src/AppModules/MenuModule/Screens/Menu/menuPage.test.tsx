/*
 * Draws the whole menu screen in a started app, lets time pass and checks what is on the page, in
 * the store and among the dispatched actions. The tests steer the app from outside: through faults
 * of its local service, actions sent to its store, new route params and replaced navigation
 * functions. Waits have to outlast the delays and intervals that they cover, so the numbers in a
 * test belong together.
 */
import { BASKET_TYPE, setGroupOrderCreationAction } from '#/AppModules/BasketModule/BasketActions';
import { updateConnectionStatusAction } from '#/AppModules/OfflineNoticeModule/OfflineNoticeActions';
import { TAKEAWAY_DETAILS_TYPE } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsActions';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { type App, startApp } from '#/testing/startApp';
import { EMPTY_MENU_STORE_ID, V3_STORE_ID } from '../../../../../service/data/storesAllNight';
import { showSelectAddressPopupAction } from '../../MenuActions';

/**
 * Tests that watch a navigation function pass a copy of inFront with that one replaced. The turnTo
 * it returns goes back to plain inFront, whatever was passed here.
 */
async function drawMenu(app: App, params: object, navigation = inFront) {
  const { MenuScreenLazyWrapper } = await import('#/Navigation/LazyScreens');
  await app.load(MenuScreenLazyWrapper);
  const { default: MenuScreen } = await import('./MenuScreen');
  const route = { key: 'menu', name: 'menu_screen', params } as const;
  const page = await drawInApp(app, <MenuScreen navigation={navigation} route={route} />);
  return {
    ...page,
    // Time passes inside act, so that the updates it sets off are drawn before the next
    // expectation.
    wait: (ms: number) => page.act(() => app.pass(ms)),
    /** The same page with another takeaway, as the navigator gives it. */
    turnTo: (next: object) =>
      page.rerender(<MenuScreen navigation={inFront} route={{ ...route, params: next }} />),
  };
}

async function openPage(params: object) {
  const app = await startApp();
  return { app, page: await drawMenu(app, params) };
}

const typesOf = ({ actions }: App) => actions.map(({ type }) => type);

test('the page finds its takeaway, and never shows the menu of the one before', async () => {
  const { app, page } = await openPage({ storeID: V3_STORE_ID });
  await page.wait(5000);
  expect(page.getByText('Pizzas')).toBeTruthy();

  app.service.local.setFault({ mode: 'lost' });
  page.turnTo({ storeID: EMPTY_MENU_STORE_ID });
  // Asked before any time passes: the old dishes must go as soon as the route means another
  // takeaway, not when its load has failed.
  expect(page.queryByText('Pizzas')).toBeNull();
  await page.wait(60_000);
  expect(page.queryByText('Pizzas')).toBeNull();
  expect(page.getByText(/can’t show this menu/)).toBeTruthy();
  app.takeFailures();

  app.service.local.setFault({});
  // Each change has its own act, so the page is drawn offline before it is online again. Coming
  // back is what makes it load; the route stays as it is.
  for (const isConnected of [false, true])
    await page.act(async () =>
      app.store.dispatch(updateConnectionStatusAction(isConnected, !isConnected)),
    );
  await page.wait(5000);
  expect(page.getByText(/nothing on this menu/)).toBeTruthy();
});

test('previous orders lead a menu from its first sight, or once nobody has seen it for a while', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  await app.signIn();
  app.service.local.setFault({ path: 'recent/order', delayMs: 5000 });
  const slow = await drawMenu(app, {});
  await slow.wait(9000);
  expect(slow.getByText('Pizza')).toBeTruthy();
  expect(slow.queryByText('Order again')).toBeNull();
  // Pretends that the page is out of sight, the moment at which useShownMenu stops holding back
  // rows that would push the dishes away.
  const isFocused = jest.spyOn(inFront, 'isFocused').mockReturnValue(false);
  slow.turnTo({});
  // No time has passed since the heading was missing, so the orders had arrived already and were
  // only held back.
  expect(slow.getByText('Order again')).toBeTruthy();
  isFocused.mockRestore();
  slow.unmount();

  const next = await app.restart();
  next.service.local.setFault({ path: 'recent/order', mode: 'away' });
  const page = await drawMenu(next, {});
  await page.wait(9000);
  expect(page.getByText('Order again')).toBeTruthy();
});

test('a menu without dishes says so', async () => {
  const { page } = await openPage({ storeID: EMPTY_MENU_STORE_ID });
  await page.wait(5000);
  expect(page.getByText(/nothing on this menu/)).toBeTruthy();
});

test('a takeaway opened by its id alone gets the address that it can be found by', async () => {
  const app = await startApp();
  const setParams = jest.fn();
  const page = await drawMenu(app, { storeID: V3_STORE_ID }, { ...inFront, setParams });
  await page.wait(5000);
  // Compares the whole list of calls, so a second call or a further param would fail too.
  expect(setParams.mock.calls).toEqual([[{ town: 'york', slug_name: 'ouse-bridge-pizza-grill' }]]);
});

test('leaving the page drops what still loads, which a page below it loads for itself', async () => {
  const app = await startApp();
  // Takes the listener that the page registers, whatever the event, so that the test can call it
  // as the navigator would on leaving.
  let leave = () => {};
  const addListener = (_event: string, listener: () => void) => {
    leave = listener;
    return () => {};
  };
  // Longer than the 3000 ms before the page is left, so the menu is still on its way then. The 20
  // seconds after that would be ample for a late answer to reach the store.
  app.service.local.setFault({ path: '/menu/', delayMs: 6000 });
  const page = await drawMenu(app, { storeID: V3_STORE_ID }, { ...inFront, addListener });
  await page.wait(3000);
  await page.act(async () => leave());
  await page.wait(20_000);
  expect(app.store.getState().menuState.menuResponse).toBeNull();
  expect(
    typesOf(app).filter((type) => type === TAKEAWAY_DETAILS_TYPE.FETCH_TAKEAWAY_DETAILS),
  ).toHaveLength(2);
  // As when it comes to the front again.
  for (const isConnected of [false, true])
    await page.act(async () =>
      app.store.dispatch(updateConnectionStatusAction(isConnected, !isConnected)),
    );
  // The delay of 6000 ms still applies, so a shorter wait could end before the menu is there.
  await page.wait(9000);
  expect(page.getByText('Pizzas')).toBeTruthy();
});

test('in a group order the basket is read every ten seconds', async () => {
  const { app, page } = await openPage({ storeID: V3_STORE_ID });
  await page.wait(5000);
  const reads = () => typesOf(app).filter((type) => type === BASKET_TYPE.VIEW_BASKET).length;
  await page.wait(20_000);
  expect(reads()).toBe(0);
  const group = { value: true, name: 'Friday', data: null };
  await page.act(async () => app.store.dispatch(setGroupOrderCreationAction(group)));
  await page.wait(30_000);
  // One read each after 10, 20 and 30 seconds. A read at the very start would make it four.
  expect(reads()).toBe(3);
});

// The category isn't on the menu. Only a site replaces such an address, and this app isn't started
// as one, so the menu stays and no move is recorded.
test('an offer of what is no longer sold leads to the menu, and no further', async () => {
  const app = await startApp({ flavour: 'customer' });
  const category = 'Winter Specials';
  const page = await drawMenu(app, { categoryName: category, catId: category });
  await page.wait(5000);
  expect(page.getByText('Pizza')).toBeTruthy();
  expect(app.moves).toEqual([]);
});

test('a site’s menu cleans its own address, never that of the page it was opened from', async () => {
  const app = await startApp({ flavour: 'customer', kind: 'site' });
  const { browserPage } = await import('#/platform/page/browserPage');
  const { pageDocument } = await import('#/platform/page/pageDocument');
  const replace = jest.spyOn(pageDocument, 'replaceHistory');
  // At the first draw the browser still has the path of the page before. Cleaning the address then
  // would overwrite that page's history entry, so the replacement may come only once the path is
  // the menu's own.
  const path = jest.spyOn(browserPage, 'path').mockReturnValue('/orderHistory');
  const page = await drawMenu(app, {});
  expect(replace).not.toHaveBeenCalled();
  path.mockReturnValue('/');
  await page.wait(10);
  expect(replace.mock.calls).toEqual([[null, '', '/']]);
});

// The setting comes as text, and '0' is a truthy string: a plain truth test would ask in both
// cases.
test.each([
  ['1', true],
  ['0', false],
])('a takeaway that says %j asks where the order goes: %s', async (asks, isAsked) => {
  const settings = { 'takeaways.tavola.ask_postcode_first': asks };
  const app = await startApp({ flavour: 'customer', kind: 'site', settings });
  const page = await drawMenu(app, {});
  await page.wait(5000);
  expect(page.queryByRole('button', { name: /confirm/i }) !== null).toBe(isAsked);
});

// The clock is fixed so that the label of the date button is known beforehand.
test('the time of an order outlasts the choice of its address', async () => {
  const app = await startApp({
    flavour: 'customer',
    kind: 'site',
    time: '2026-06-05T12:00:00+01:00',
    settings: { 'takeaways.tavola.ask_postcode_first': 1 },
  });
  const page = await drawMenu(app, {});
  await page.wait(5000);
  const date = () => page.queryByRole('button', { name: 'Date: 05-06-2026' });
  page.fireEvent.press(page.getByRole('radio', { name: /for later/ }));
  // While the address popup is open the date button is gone; after it closes the button must be
  // back without another press on "for later".
  for (const isOpen of [true, false]) {
    await page.act(async () => app.store.dispatch(showSelectAddressPopupAction(isOpen)));
    await page.wait(500);
    expect(date() === null).toBe(isOpen);
  }
  // Who leaves the page by the browser's "back" is asked from the start when he comes again.
  await page.act(async () => app.store.dispatch(showSelectAddressPopupAction(true)));
  page.unmount();
  expect(app.store.getState().menuState.showSelectAddressPopup).toBe(false);
});
