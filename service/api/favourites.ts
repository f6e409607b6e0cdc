/*
 * Lets a signed-in customer read and change the takeaways he has marked as favourites. The two
 * lists come from the same `favourites.of`: one gives bare ids, the other the full takeaway
 * records.
 */
import * as v from 'valibot';
import type { FavouriteIds, WishList } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { json, success } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { findStore } from '../data/stores.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, oneOrMore, text } from '../input.ts';

const FavouriteBody = v.object({ favourite: v.picklist(['YES', 'NO']), store_id: oneOrMore(text) });

export function addFavouriteEndpoints(api: Api, { favourites, people, settings }: BackEnd) {
  api.get('/consumer/stores/favourites', (call) => {
    const stores = favourites.of(people.signedIn(call)).map(({ id }) => ({ id }));
    return json<FavouriteIds>({ outcome: 'success', customer: { stores } });
  });

  api.put('/consumer/stores/favourites', async (call) => {
    const customer = people.signedIn(call);
    const { favourite, store_id } = await bodyOf(call, FavouriteBody);
    // Only the first id counts, even if several are sent.
    const store = findStore(store_id[0]);
    if (!store) throw invalid('store_id');
    favourites.set(customer, store, favourite === 'YES');
    return success();
  });

  api.get('/consumer/wishlist', (call) => {
    // `map` calls `settings.takeaway` without its object and with the index as second argument, so
    // that method must not rely on `this` or gain an optional second parameter.
    const wishlist = favourites.of(people.signedIn(call)).map(settings.takeaway);
    return json<WishList>({ outcome: 'success', wishlist });
  });
}
