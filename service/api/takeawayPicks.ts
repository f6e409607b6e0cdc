/*
 * Picks takeaways out of a search, by place and by customer. searchTakeaways does the finding from
 * the call, and the handlers order, cut or wrap its result. Two paths lead to recommendations,
 * which asks for a signed-in customer, while the list of blocks also answers a caller without one.
 */
import * as v from 'valibot';
import type { TopPicksAnswer } from '#/AppModules/Top10Module/Top10Models';
import type {
  AssociatedStoresAnswer,
  RecommendationAnswer,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { DEMO_ID } from '../data/people.ts';
import { bestRatedFirst, topPicks } from '../data/picks.ts';
import { BLOCKING_STORE_ID } from '../data/storesAroundYork.ts';
import type { Api, Call } from '../endpoints.ts';
import { invalid, number, queryOf, text } from '../input.ts';
import { listDetails, searchTakeaways } from '../takeawaySearch.ts';

const MOST_RECOMMENDED = 6;

const BLOCK = {
  id: BLOCKING_STORE_ID,
  block_order_message: 'We cannot take your orders online at the moment. Please call us.',
};

const RecommendationQuery = v.object({ postcode: text, customer_id: number });

/** The customer's favourites that deliver to the postcode, then its best-rated takeaways. */
export function recommendations(call: Call, { favourites, people, settings }: BackEnd) {
  const customer = people.signedIn(call);
  const { customer_id } = queryOf(call, RecommendationQuery);
  // Customers can only ask for themselves; the id of another gives an error on that field.
  if (customer_id !== customer.id) throw invalid('customer_id');
  const { stores } = searchTakeaways(call);
  // includes compares objects, not ids, so both lists must hold the very same store objects.
  // Favourites that the search doesn't find drop out.
  const liked = favourites.of(customer).filter((store) => stores.includes(store));
  // A set keeps the first place of a repeat, so a favourite that is also well rated stays in
  // front.
  const chosen = [...new Set([...liked, ...bestRatedFirst(stores)])];
  return json<RecommendationAnswer>({
    Data: chosen.slice(0, MOST_RECOMMENDED).map(settings.takeaway),
  });
}

/** The takeaways that stand out: in a place, and for one customer. */
export function addTakeawayPicks(api: Api, backEnd: BackEnd) {
  api.get('/franchise/top/picks/list', (call) => {
    const { stores, place } = searchTakeaways(call);
    // A search without a place gives an empty list and no details.
    return json<TopPicksAnswer>({
      data: place ? topPicks(stores, place.at) : [],
      value: place && listDetails(place),
    });
  });

  // A site asks its own host, a phone that of the recommendations.
  for (const path of ['/recommendations/takeaway', '/v2']) {
    api.get(path, (call) => recommendations(call, backEnd));
  }

  api.get('/consumer/stores/list', (call) => {
    const stores = backEnd.people.callerOf(call)?.id === DEMO_ID ? [BLOCK] : [];
    return json<AssociatedStoresAnswer>({ outcome: 'success', customer: { stores } });
  });
}
