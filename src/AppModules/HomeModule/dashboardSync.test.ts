/*
 * Checks which requests a refresh of the home sends, by counting them per path before and after
 * the dispatch. The expected arrays follow the order of `PATHS`, so moving an entry there changes
 * what each of them means. Faults set on the local service show what survives a failed refresh.
 */
import { isCookieLoginAction } from '#/K3VBaseModule/Session/SessionActions';
import { openMenu } from '#/testing/menus';
import { type App, startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';
import { getTakeawayImageListAction } from '../TakeawayDetailsModule/TakeawayDetailsActions';
import { dashboardSync } from './HomeActions';

const PATHS = [
  '/consumer/store',
  '/consumer/offer/banner_original',
  '/consumer/orders',
  '/consumer/menu/recent/order',
  '/consumer/v2/address',
  '/consumer/profile',
];

/**
 * Gives the requests this refresh alone added: a path asked 3 times before and 4 times after
 * counts as 1.
 */
async function refresh(app: App) {
  const count = () =>
    PATHS.map((asked) => app.service.local.requests().filter(({ path }) => path === asked).length);
  const before = count();
  app.store.dispatch(dashboardSync(CUSTOMER_STORE_ID));
  // The requests follow the dispatch, so counting without this pause would miss them.
  await app.pass(3000);
  return count().map((times, at) => times - (before[at] ?? 0));
}

it('refreshes a takeaway’s own app with its offers, and an account with its orders', async () => {
  const app = await startApp({ flavour: 'customer' });
  // Without the takeaway the first answer isn't trusted to come.
  expect(await refresh(app)).toEqual([2, 1, 0, 0, 0, 0]);
  await app.signIn();
  await openMenu(app, CUSTOMER_STORE_ID);
  expect(await refresh(app)).toEqual([1, 1, 1, 1, 1, 0]);
  const { currentOffersResponse: offers } = app.store.getState().homeState;
  expect(offers.length).toBeGreaterThan(1);

  // The offer request now fails, and the offers loaded before have to stay rather than be emptied.
  app.service.local.setFault({ mode: 'lost', path: 'offer' });
  await refresh(app);
  expect(app.store.getState().homeState.currentOffersResponse).toEqual(offers);
});

it('brings the photos that couldn’t be loaded with the home', async () => {
  const app = await startApp({ flavour: 'customer' });
  await openMenu(app, CUSTOMER_STORE_ID);
  const photos = () => app.store.getState().takeawayDetailsState.images.length;
  app.service.local.setFault({ mode: 'away', path: 'gallery' });
  // This first load fails too, so the photos that appear at the end can only come from a refresh.
  app.store.dispatch(getTakeawayImageListAction(CUSTOMER_STORE_ID));
  await refresh(app);
  expect(photos()).toBe(0);
  app.service.local.setFault({ path: 'gallery' });
  await refresh(app);
  expect(photos()).toBeGreaterThan(0);
});

it('in a marketplace only reads the account, whose profile comes once after a sign-in by cookie', async () => {
  const app = await startApp();
  expect(await refresh(app)).toEqual([0, 0, 0, 0, 0, 0]);
  await app.signIn();
  app.store.dispatch(isCookieLoginAction(true));
  // Recent order, address and profile are asked for; the next refresh leaves out the profile.
  expect(await refresh(app)).toEqual([0, 0, 0, 1, 1, 1]);
  expect(await refresh(app)).toEqual([0, 0, 0, 1, 1, 0]);
});
