/*
 * Serves a takeaway's reviews and star counts, and lets customers give, change, remove or decline
 * a review of their own order. Both lists go through `page`, which filters by rating before it
 * cuts out the page. The writing endpoints find the order through `ownOrder`, build a changed one
 * with `reviewed` or `unreviewed`, and hand that to `orders.keep`.
 */
import * as v from 'valibot';
import type { RatingCount, ReviewsPage } from '#/AppModules/ReviewModule/ReviewModels';
import type { ListAnswer } from '#/K3VBaseModule/Network/ServerModels';
import { FieldRefusal, json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import type { Api, Call } from '../endpoints.ts';
import { bodyOf, number, pageNumber, queryOf, text } from '../input.ts';
import { ownOrder } from '../orders/ownOrders.ts';
import { GivenReview, isGiven, reviewed, reviewedOrderId, unreviewed } from '../orders/reviews.ts';
import { pageOf } from '../paging.ts';
import { knownStore, requestedStore } from '../requestedStore.ts';

const stars = v.optional(v.pipe(number, v.integer(), v.minValue(1), v.maxValue(5)));
/**
 * Turns the word 'All' into undefined, which further down means that no rating was chosen.
 */
const all = v.pipe(
  v.literal('All'),
  v.transform(() => undefined),
);
/**
 * Without a limit a page has 20 reviews; 0, 101 or 2.5 are refused, not clamped.
 */
const limit = v.optional(v.pipe(number, v.integer(), v.minValue(1), v.maxValue(100)), 20);

const ListQuery = v.object({ page: pageNumber, limit, rating: stars });
const FranchiseBody = v.object({ store_id: text, rating: v.optional(v.union([all, stars])) });
const OfOrder = v.object({ order_info_id: text });
const Ignore = v.object({ order_info_id: text, is_ignored: v.literal('YES') });

/** The apps look for exactly this. */
const HAS_ONE = { order_info_id: ['The order info id has already been taken.'] };

/** What customers say of their orders, and what the takeaways' pages show of it. */
export function addReviewEndpoints(api: Api, backEnd: BackEnd) {
  const { now, orders, reviews } = backEnd;

  function page(call: Call, store: StoreSeed, rating: number | undefined) {
    const query = queryOf(call, ListQuery);
    // A rating from the body wins over one in the query. 'All' in the body has become undefined by
    // now, so the query's rating then still counts.
    const answer = pageOf(reviews.of(store, rating ?? query.rating), query.page, query.limit);
    const next = `${call.req.path}?page=${query.page + 1}`;
    return json<ReviewsPage>({
      ...answer,
      next_page_url: answer.current_page < answer.last_page ? next : null,
    });
  }

  api.get('/consumer/reviews', (call) => page(call, requestedStore(call), undefined));
  api.post('/franchise/reviews', async (call) => {
    const { store_id, rating } = await bodyOf(call, FranchiseBody);
    return page(call, knownStore(store_id), rating);
  });
  api.get('/consumer/review/ratings', (call) =>
    json<ListAnswer<RatingCount>>({ data: reviews.counts(requestedStore(call)) }),
  );

  api.post('/consumer/v2/review', async (call) => {
    const { order_info_id } = await bodyOf(call, OfOrder);
    const order = ownOrder(call, order_info_id, backEnd);
    // Checked before the review itself is read, so a second review gets this refusal even when its
    // other fields are wrong. Changing a given review goes through the PUT below.
    if (isGiven(order.review)) throw new FieldRefusal(HAS_ONE);
    orders.keep(reviewed(order, await bodyOf(call, GivenReview), now()));
    return success();
  });

  // The id in the path is a review's, so it is first turned into an order's id. `ownOrder` then
  // looks the order up for this caller, as it does when a review is first given.
  const orderOf = (call: Call<'/:id'>) =>
    ownOrder(call, reviewedOrderId(call.req.param('id')), backEnd);

  api.put('/consumer/v2/review/:id', async (call) => {
    orders.keep(reviewed(orderOf(call), await bodyOf(call, GivenReview), now()));
    return success();
  });
  api.delete('/consumer/review/:id', (call) => {
    orders.keep(unreviewed(orderOf(call)));
    return success();
  });

  // The customer doesn't want to be asked again.
  api.post('/consumer/review', async (call) => {
    const { order_info_id } = await bodyOf(call, Ignore);
    const order = ownOrder(call, order_info_id, backEnd);
    // A review already given stays as it is, and the call still succeeds.
    if (!isGiven(order.review)) orders.keep(unreviewed(order));
    return success();
  });
}
