/*
 * Checks, against a local service, how presses on favourite hearts are sent and shown, and how the
 * blocks on a signed-in customer come and go. `launch` signs in, loads both favourite lists and
 * picks two takeaways not liked yet, which the favourite tests then press. A fault has to be set
 * before the press that it should hit, and `pass` then lets enough time go by for the slow or
 * failed answer to arrive.
 */
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { launchList } from '#/testing/takeawayList';
import { POSTCODE } from '../../../service/data/samplePlaces';
import { BLOCKING_STORE_ID } from '../../../service/data/storesAroundYork';
import {
  getAssociateTakeawayAction,
  getFavouriteTakeawayAction,
  getFavouriteTakeawayListAction,
  postFavouriteTakeawayAction as post,
} from './TakeawayFavouriteActions';
import type { TakeawayListItem } from './TakeawayListModels';

const FAVOURITES = 'stores/favourites';

/**
 * Without a comparator `sort` goes by text, so 10 comes before 9. Two lists compare well only when
 * both were sorted this way.
 */
const ids = (takeaways: readonly TakeawayListItem[] | null) =>
  (takeaways ?? []).map(({ id }) => Number(id)).sort();

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

async function launch() {
  const app = await launchList(POSTCODE.york);
  await app.signIn();
  const load = () => app.press(getFavouriteTakeawayAction(), getFavouriteTakeawayListAction());
  await load();
  const liked = ids(app.list().favouriteTakeaways);
  // Liked takeaways are left out, so that a YES on either of these two is a real change.
  const [one = 0, other = 0] = ids(app.list().takeawayList).filter((id) => !liked.includes(id));
  return { ...app, load, liked, one, other };
}

it('sends quick presses one after another, so that the last on each heart holds', async () => {
  const app = await launch();
  // Only the first request is slow. Were the three sent side by side, the YES for `one` would be
  // answered after its NO and could win.
  app.service.local.setFault({ path: FAVOURITES, delayMs: 300, times: 1 });
  await app.press(post(app.one, 'YES'), post(app.other, 'YES'), post(app.one, 'NO'));
  const expected = [...app.liked, app.other].sort();
  expect(ids(app.list().favouriteTakeaways)).toEqual(expected);
  await app.load();
  expect(ids(app.list().favouriteTakeaways)).toEqual(expected);
  expect(ids(app.list().favouriteTakeawayList)).toEqual(expected);
});

it('sends no press of somebody who has signed out, and blames no connection', async () => {
  const app = await launch();
  // The first press is still unanswered when the sign-out comes at 500 ms, so the second is still
  // waiting its turn.
  app.service.local.setFault({ path: FAVOURITES, delayMs: 3000 });
  app.store.dispatch(post(app.one, 'YES'));
  app.store.dispatch(post(app.other, 'YES'));
  await app.pass(500);
  app.store.dispatch(onLogoutAction());
  await app.pass(5000);
  expect(app.banners).toEqual([]);
});

// The last column tells whether the takeaway is still a favourite in the end. A removal whose
// answer is lost has been carried out all the same, hence false there.
it.each([
  ['is refused', { mode: 'error', path: FAVOURITES, times: 1 }, true],
  ['finds no connection', { mode: 'away' }, true],
  ['loses its answer', { mode: 'lost', path: FAVOURITES, times: 1 }, false],
] as const)('says so when a removal %s, and shows what holds', async (_, fault, stays) => {
  const app = await launch();
  await app.press(post(app.one, 'YES'));
  await app.load();
  // The delay leaves a moment in which the heart is already gone from the list although no answer
  // has come.
  app.service.local.setFault({ ...fault, delayMs: 1000 });
  await app.press(post(app.one, 'NO'));
  expect(ids(app.list().favouriteTakeawayList)).not.toContain(app.one);

  await app.pass(20_000);
  expect(app.banners).toHaveLength(1);
  expect(ids(app.list().favouriteTakeawayList).includes(app.one)).toBe(stays);
  expect(ids(app.list().favouriteTakeaways).includes(app.one)).toBe(stays);
});

it('learns at each start who has blocked a signed-in customer, and forgets it with him', async () => {
  const first = await launchList();
  expect(first.list().associateTakeawayResponseObject).toEqual({});
  await first.signIn();
  const app = await first.restart();
  app.store.dispatch(appInitialSetupAction());
  await app.pass(5000);
  const { isTakeawayBlocked, takeawayBlockedMessage } = await import('./Utils/takeawayFields');
  const associated = app.store.getState().takeawayListReducer.associateTakeawayResponseObject;
  expect(isTakeawayBlocked(BLOCKING_STORE_ID, associated)).toBe(true);
  expect(takeawayBlockedMessage(BLOCKING_STORE_ID, associated)).toContain('Please call us');
  expect(isTakeawayBlocked(1, associated)).toBe(false);

  // The answer is due at 2000 ms but the sign-out comes at 500 ms, so a late answer must not bring
  // the block back.
  app.service.local.setFault({ path: 'stores/list', delayMs: 2000 });
  app.store.dispatch(getAssociateTakeawayAction());
  await app.pass(500);
  app.store.dispatch(onLogoutAction());
  await app.pass(5000);
  const { selectIsBlocked } = await import(
    '#/AppModules/OrderManagementModule/Workers/ReOrder/blocked'
  );
  expect(selectIsBlocked(app.store.getState(), BLOCKING_STORE_ID)).toBe(false);
});
