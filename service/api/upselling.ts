/*
 * Suggests further dishes for one that a customer has just added. The dish leads to its menu, the
 * menu's store is checked against what the caller may open, and the suggestions are then chosen
 * for delivery or collection. The service comes from the request or, failing that, from the cart,
 * so one of the two has to be named.
 */
import * as v from 'valibot';
import type { SuggestedItem, UpsellAnswer } from '#/AppModules/UpsellingModule/UpsellingModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Service } from '../data/menus/menuSeeds.ts';
import { suggestionsFor } from '../data/menus/suggestions.ts';
import { wireItem } from '../data/menus/wireMenu.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, invalid, number, optionalText } from '../input.ts';

/**
 * The item is a list of one id. A valibot tuple demands that first entry and drops further ones,
 * so one dish is looked at per request.
 */
const UpsellBody = v.object({
  item: v.tuple([number]),
  /** Of the cart. */
  order_id: optionalText,
  order_type: optionalText,
});

/** Dine-in and the like are served from the collection menu. */
const serviceOf = (orderType: string): Service =>
  ['delivery', 'to'].includes(orderType.toLowerCase()) ? 'delivery' : 'collection';

export function addUpsellingEndpoints(api: Api, { carts, menuAccess, menus, people }: BackEnd) {
  api.post('/consumer/dynamic/upselling', async (call) => {
    const { item, order_id, order_type } = await bodyOf(call, UpsellBody);
    // Without a type the service is read from the cart, and without an order there is no cart to
    // read.
    if (!order_id && !order_type) throw invalid('order_type');
    const menu = menus.holding(item[0]);
    const added = menu?.items.get(item[0]);
    const isOpen = menu && menuAccess.allows(people.callerOf(call), menu.store.id);
    // An unknown dish and a menu closed to the caller get the same refusal, so the answer doesn't
    // tell which it was.
    if (!isOpen || !added) throw invalid('item');

    // A type in the request wins over the cart, and an empty one counts as missing. "TO" is
    // lowered to "to" and gives delivery; "dine-in" gives collection.
    const service = serviceOf(order_type || carts.get(order_id).service);
    const items = suggestionsFor(menu, [added], service).map(
      (suggested): SuggestedItem => ({
        ...wireItem(menu, suggested),
        cat_name: suggested.category.name,
        subcat_name: suggested.subcategory.name,
      }),
    );
    return json<UpsellAnswer>({ items });
  });
}
