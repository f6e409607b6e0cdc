/*
 * Opens a cart that several people fill, tells and changes its status, and turns its short link
 * into an invitation to the takeaway's menu. The group is a part of the cart itself, so whatever
 * loads the cart sees the status as well. Changes are saved by handing `carts.keep` a new copy of
 * the cart.
 */
import { deflateSync } from 'node:zlib';
import * as v from 'valibot';
import type { CreatedBasket, GroupOrderRecord } from '#/AppModules/BasketModule/BasketModels';
import type { Outcome } from '#/K3VBaseModule/Network/ServerModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import type { Api } from '../endpoints.ts';
import { bodyOf, optionalText } from '../input.ts';
import type { Cart, CartGroup } from '../state/carts.ts';
import { NewCart, openCart } from './cart.ts';
import { checkIsCreator } from './groupRules.ts';

const LINK_HOST = 'go.yumvia.test';

const NewGroup = v.object({ ...NewCart.entries, name: optionalText, longUrl: optionalText });
const StatusChange = v.object({ status: v.picklist(['ACTIVE', 'LOCKED', 'CANCELLED']) });

/** On a local run the link leads from the phone app to the site, and back: one app is one person. */
function otherApp(address: string) {
  const url = new URL(address);
  // `market-phone.app.localhost` becomes `market-site.app.localhost`; an `-iphone.` host also
  // leads to the site, while a site leads back to `-phone.` only. A host without such a part stays
  // as it is.
  url.host = url.host.replace(/-(phone|iphone|site)\./, (_, kind) =>
    kind === 'site' ? '-phone.' : '-site.',
  );
  return url.origin;
}

/** One cart for several people. Its id is the group's, so they fill it like any other. */
export function addGroupOrderEndpoints(api: Api, backEnd: BackEnd) {
  const { carts, people } = backEnd;

  function groupCart(id: string): Cart & { readonly group: CartGroup } {
    // The cart is put together anew so that its type has a `group` for certain. It is a copy: a
    // change to it counts only after `carts.keep`.
    const { group, ...cart } = carts.get(id);
    if (!group) throw notFound('This group order could not be found.');
    return { ...cart, group };
  }

  api.post('/cart/group', async (call) => {
    const { name, longUrl, ...sent } = await bodyOf(call, NewGroup);
    const cart = openCart(backEnd, call, sent);
    const shortUrl = `${otherApp(call.req.url)}/${LINK_HOST}/join/${cart.id}`;
    // The link contains the cart's id, so the group can only be added once the cart is open. Until
    // this second save it is an ordinary cart, which `groupCart` would reject.
    carts.keep({ ...cart, group: { name, status: 'ACTIVE', longUrl, shortUrl } });
    return json<GroupOrderRecord & CreatedBasket>({
      outcome: 'success',
      resourceId: cart.id,
      resource_id: cart.id,
      userId: cart.customerId ?? undefined,
      shortUrl,
    });
  });

  api.get('/cart/group/:id', (call) => {
    const { id, store, service, customerId, group } = groupCart(call.req.param('id'));
    return json<{ data: GroupOrderRecord }>({
      data: {
        groupId: id,
        storeId: store.id,
        userId: customerId ?? undefined,
        name: group.name,
        serviceType: service === 'delivery' ? 'to' : service,
        status: group.status,
        shortUrl: group.shortUrl,
      },
    });
  });

  api.put('/cart/group/:id', async (call) => {
    const { status } = await bodyOf(call, StatusChange);
    // The cart is read after the body has arrived. From here to `keep` nothing is awaited, so no
    // dish that someone adds meanwhile gets lost under an older copy.
    const cart = groupCart(call.req.param('id'));
    checkIsCreator(people, call, cart);
    carts.keep({ ...cart, group: { ...cart.group, status } });
    return json<Outcome & CreatedBasket & GroupOrderRecord>({
      outcome: 'success',
      resource_id: cart.id,
      userId: cart.customerId ?? undefined,
    });
  });

  // The short link: the takeaway's menu, with the invitation packed as the apps unpack it.
  api.get('/join/:group', (call) => {
    // `findEver` also finds carts that are closed, so an invitation outlives the payment. The
    // empty object lets an unknown id and a cart without a group end in the same answer.
    const { id, customerId, group } = carts.findEver(call.req.param('group')) ?? {};
    if (!group) throw notFound('This group order could not be found.');
    const { name, longUrl } = group;
    const invitation = { group_id: id, creator_id: customerId, name, group_name: name };
    const packed = deflateSync(JSON.stringify(invitation)).toString('base64');
    // Only the path of `longUrl` is kept, so the visitor stays on the host that he opened the link
    // on; without a `longUrl` he gets the start page.
    const path = longUrl ? new URL(longUrl).pathname : '/';
    // `URLSearchParams` escapes the `+` that base64 may contain, which would otherwise be read as
    // a space.
    return call.redirect(`${path}?${new URLSearchParams({ group_order: packed })}`);
  });
}
