/*
 * Drives the review workers through the whole app: actions go into the real store, time is passed
 * by hand, and the outcome is read from the order list, the review state, the banners and the
 * opened screens. Tests that need a signed-in user with a loaded order list start from
 * `reviewing`, the others from `launch`. Faults set on the local service make requests fail, which
 * shows what is rolled back and who is told of it.
 */
import { makeGetOrderListAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { inTheUK } from '#/testing/links';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';
import {
  clearReviewsAction,
  editDeleteAction,
  editReviewAction,
  getOrderReceiptDetails,
  getReviewRatingsAction,
  getReviewsAction,
  ignoreReviewAction,
  postReviewAction,
} from './ReviewActions';

const UNRATED = 880010;
const storeID = V3_STORE_ID;

/**
 * Gives undefined when the list or the order is absent, and null when the order is there without a
 * review, so `toBeNull` below also proves that the row was loaded.
 */
const listed = (app: App) =>
  app.store.getState().orderManagementState.orderListObject?.[UNRATED]?.review;
const state = (app: App) => app.store.getState().reviewState;

/**
 * Dispatches all the actions before any time passes, so two actions in one call overlap; use two
 * calls when the second needs the first one's result.
 */
async function settle(app: App, ...actions: Parameters<App['store']['dispatch']>[0][]) {
  for (const action of actions) app.store.dispatch(action);
  await app.pass(4000);
}

async function launch() {
  const app = inTheUK(await startApp());
  const { reviewWorkers } = await import('./ReviewSaga');
  await app.load(reviewWorkers);
  return app;
}

async function reviewing() {
  const app = await launch();
  await app.signIn();
  // `listed` reads from the order list, so it must be loaded before a review is posted.
  await settle(app, makeGetOrderListAction());
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  handleNavigation('order_review_modal', { order_id: UNRATED });
  return app;
}

beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());

it('posts, changes and deletes a review, and tells of each only once it is done', async () => {
  const app = await reviewing();
  const post = { order_info_id: UNRATED, order_review: 4, message: 'Crisp.' };
  await settle(app, postReviewAction(post, storeID));
  // `splice(0)` empties the banners as it reads them, so the next check sees only later ones.
  expect(app.banners.splice(0)).toEqual(['Thank you for your review!']);
  expect(app.opened()).toBe('order_review_modal GO_BACK');
  expect(listed(app)).toMatchObject({ value: 4, name: 'Robin Hale', message: 'Crisp.' });

  await settle(app, postReviewAction(post, storeID));
  expect(app.banners.splice(0)).toEqual(['You’ve already reviewed this order']);

  const id = listed(app)?.id ?? 0;
  const change = { id, orderId: UNRATED, value: 5, delivery: 5, food: 5, message: 'Crisper.' };
  app.store.dispatch(editReviewAction(change, storeID));
  // No time has passed since the dispatch: the list changes at once, while the banner waits for
  // the answer.
  expect(listed(app)).toMatchObject({ value: 5, name: 'Robin Hale' });
  expect(app.banners).toEqual([]);
  await app.pass(4000);
  expect(app.banners.splice(0)).toEqual(['Review updated']);

  const rows = () => app.store.getState().orderManagementState.previousOrderArrayID;
  const before = rows();
  app.store.dispatch(editDeleteAction({ id, orderId: UNRATED, storeID }));
  // A deleted review leaves only the mark `YES`, and the order keeps its row; posting again below
  // turns the mark to `NO`.
  expect(listed(app)).toEqual({ is_ignored: 'YES' });
  expect(rows()).toEqual(before);
  await app.pass(4000);
  expect(app.banners.splice(0)).toEqual(['Review deleted']);
  await settle(app, postReviewAction(post, storeID));
  expect(listed(app)).toMatchObject({ value: 4, is_ignored: 'NO' });
});

it('shows the review as it was when a change is lost, and closes no other screen', async () => {
  const app = await reviewing();
  const { updateReviewActionLocally } = await import(
    '#/AppModules/OrderManagementModule/OrderManagementActions'
  );
  const post = { order_info_id: UNRATED, order_review: 2 };
  app.service.local.setFault({ mode: 'away' });
  // The second action writes the review into the list while the post is still under way, so there
  // is something to take back when the post fails.
  await settle(app, postReviewAction(post, storeID), updateReviewActionLocally(post, storeID));
  expect(listed(app)).toBeNull();
  expect(app.banners.splice(0)).toHaveLength(1);
  expect(app.opened()).toBe('order_review_modal');
  // Nobody pressed a button for this one.
  await settle(app, postReviewAction(post, storeID, undefined, true));
  expect(app.banners).toEqual([]);

  app.service.local.setFault({});
  const { handleNavigation } = await import('#/K3VBaseModule/Navigation/NavigationService');
  // The post must still be pending when the modal of order 880011 opens; its late success may then
  // add no `GO_BACK`, which would close the wrong screen.
  app.store.dispatch(postReviewAction(post, storeID));
  handleNavigation('order_review_modal', { order_id: UNRATED + 1 });
  await app.pass(4000);
  expect(app.opened()).toBe('order_review_modal order_review_modal');

  // Drops what the post above has told, since the check at the end compares the whole list.
  app.banners.length = 0;
  const id = listed(app)?.id ?? 0;
  app.service.local.setFault({ path: 'consumer/review', mode: 'error' });
  await settle(app, editDeleteAction({ id, orderId: UNRATED, storeID }));
  expect(listed(app)).toMatchObject({ value: 2 });
  expect(app.banners).toEqual(['We couldn’t delete your review. Please try again.']);
});

it('tells of a lost review though another order was rated meanwhile', async () => {
  const app = await reviewing();
  // The single fault answers after 3000 ms. At 1100 ms the post for 880010 is still pending,
  // though 880009 was posted silently at 100 ms; at 5100 ms the failure has come and been told.
  app.service.local.setFault({ path: 'v2/review', mode: 'error', delayMs: 3000, times: 1 });
  app.store.dispatch(postReviewAction({ order_info_id: UNRATED, order_review: 4 }, storeID));
  await app.pass(100);
  const other = { order_info_id: UNRATED - 1, order_review: 2 };
  app.store.dispatch(postReviewAction(other, undefined, undefined, true));
  await app.pass(1000);
  expect(state(app).postingOrderId).toBe(UNRATED);
  await app.pass(4000);
  expect(app.banners).toHaveLength(1);
  expect(state(app).postingOrderId).toBeNull();
});

it('declines a review and reads the receipt without a word', async () => {
  const app = await reviewing();
  const decline = { storeID, order_info_id: UNRATED, name: 'Robin', is_ignored: 'YES' } as const;
  await settle(app, ignoreReviewAction(decline));
  // Fetches the list again, so the mark is checked in the service's answer and not just in a local
  // change.
  await settle(app, makeGetOrderListAction());
  expect(listed(app)).toMatchObject({ is_ignored: 'YES' });
  await settle(app, getOrderReceiptDetails({ storeID, orderId: UNRATED }), clearReviewsAction());
  expect(state(app).selectedOrderReciptData.id).toBe(UNRATED);
  expect(app.banners).toEqual([]);
});

it('joins the pages of one takeaway and filter, and of two filters shows the later', async () => {
  const app = await launch();
  await settle(app, getReviewsAction(1, storeID, 'All'), getReviewRatingsAction(storeID));
  expect(state(app).ratings.map(({ rating }) => rating)).toEqual([5, 4, 3, 2, 1]);
  await settle(app, getReviewsAction(2, storeID, 'All'));
  expect(state(app).reviewsList).toHaveLength(40);

  // Both filters are asked for with no time between them, so rows with five stars must neither
  // stay nor be mixed in.
  await settle(app, getReviewsAction(1, storeID, 5), getReviewsAction(1, storeID, 2));
  const { getReviewStars } = await import('./Utils/reviewScores');
  expect(new Set(state(app).reviewsList.map(getReviewStars))).toEqual(new Set([2]));

  app.service.local.setFault({ path: 'consumer/reviews', mode: 'lost' });
  await settle(app, getReviewsAction(1, storeID, 4));
  // A lost page ends the fetching and is remembered by its number.
  expect(state(app)).toMatchObject({ isFetching: false, missingPage: 1 });
});
