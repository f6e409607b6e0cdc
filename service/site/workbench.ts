/*
 * Registers the endpoints through which a local page reads and changes the state of the back end:
 * settings, dishes, access to menus, coupons and customers. The handlers work straight on the
 * objects of the back end that is passed in, and keep no state of their own. Where a change alters
 * a list, the handler makes the change first and then answers with the list read anew, so the page
 * needn't ask again.
 */
import type { Hono } from 'hono';
import * as v from 'valibot';
import { notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { COUPONS } from '../data/coupons.ts';
import { type Customer, providerName } from '../data/people.ts';
import { SETTING_EXAMPLES } from '../data/settingExamples.ts';
import { siteOf } from '../data/sites.ts';
import { findStore, STORES } from '../data/stores.ts';
import { bodyOf, number, text } from '../input.ts';
import { asText } from '../pricing/money.ts';
import { knownStore } from '../requestedStore.ts';
import { takeawayGroupName } from '../settingGroups.ts';
import { FLAVOURS } from './apps.ts';
import { FRESH_START, freshStartPage } from './freshStart.ts';
import { addPaymentDesk } from './paymentDesk.ts';
import { addRestaurantDesk } from './restaurantDesk.ts';

/**
 * Lets a value of any type through, so this check says nothing about whether it fits the setting.
 */
const Change = v.object({ value: v.unknown() });
/**
 * Either field may be left out, and the change is merged into earlier ones: a new price alone
 * leaves a sold-out dish sold out. A price of 0 passes, a negative one doesn't.
 */
const DishFields = v.partial(
  v.object({ price: v.pipe(number, v.minValue(0)), soldOut: v.boolean() }),
);

const Approval = v.object({ email: text, storeId: number });

/**
 * Joins the facts that hold, in the order written here. A blocked customer without a number may
 * give "is blocked, has no number"; if nothing holds, the text is empty.
 */
function whatIsSpecial(customer: Customer, { codes, people }: BackEnd) {
  const { banned, consent, is_subscribed_email, is_subscribed_sms, phone, provider } = customer;
  // A fact counts when its value is truthy. Without a phone the two facts that build on it stop
  // early, and without a provider the odd key of the last one is filtered out with its value.
  const facts = {
    'is blocked': banned,
    'hasn’t agreed to the terms': !consent,
    'takes no offers': [is_subscribed_email, is_subscribed_sms].every((takes) => takes === 'NO'),
    'has no number': !phone,
    'has a number to prove': phone && !codes.hasProved(customer, phone),
    'shares a number': phone && people.sharing(customer, phone).length > 0,
    [`signs in with ${provider && providerName(provider)}`]: provider,
  };
  return Object.keys(facts)
    .filter((fact) => facts[fact])
    .join(', ');
}

/** What the start page asks of the back end, beside faults and pushes. */
export function addWorkbenchEndpoints(service: Hono, backEnd: BackEnd) {
  const { dishes, menuAccess, menus, people, purses, settings } = backEnd;
  addPaymentDesk(service, backEnd);
  addRestaurantDesk(service, backEnd);

  service.get('/local/settings', (call) => {
    // Comparing the listed names, instead of indexing with the query, keeps an inherited name such
    // as "constructor" from matching.
    const flavour = Object.entries(FLAVOURS).find(([name]) => name === call.req.query('flavour'));
    const site = siteOf(flavour?.[1].LOCAL_HOST);
    if (!site) throw notFound(`flavour: ${Object.keys(FLAVOURS).join(', ')}`);
    return call.json({
      groups: settings.groups(site),
      changes: settings.changes(),
      examples: SETTING_EXAMPLES,
    });
  });
  service.put('/local/settings/:name', async (call) => {
    settings.set(call.req.param('name'), (await bodyOf(call, Change)).value);
    return call.json(settings.changes());
  });
  // The name may be missing from the path; `reset` then gets undefined.
  service.delete('/local/settings/:name?', (call) => {
    settings.reset(call.req.param('name'));
    return call.json(settings.changes());
  });

  service.get('/local/takeaways', (call) =>
    call.json(STORES.map((store) => ({ id: store.id, name: store.name }))),
  );
  service.get('/local/takeaways/:id', (call) => {
    const store = knownStore(call.req.param('id'));
    const { store_status } = settings.takeaway(store);
    const items = [...menus.of(store).items.values()];
    // `soldOut` gets a default because JSON would drop an undefined field.
    return call.json({
      setting: `${takeawayGroupName(store)}.store_status`,
      store_status,
      services: ['delivery', 'collection', ...(store.hasTables ? ['restaurant'] : [])],
      dishes: items.map(({ id, name, price, soldOut = false }) => ({ id, name, price, soldOut })),
    });
  });
  service.put('/local/dishes/:id', async (call) => {
    const id = Number(call.req.param('id'));
    const menu = menus.holding(id);
    // The id must be among the menu's own items, or the request ends here before any change is
    // kept.
    if (!menu?.items.has(id)) throw notFound('No takeaway has this dish.');
    // The takeaway's id goes along because the change also raises the revision of its menu, from 1
    // to 2 the first time, which tells the apps to load it again.
    dishes.change(menu.store.id, id, await bodyOf(call, DishFields));
    return call.json(menus.item(id)?.name);
  });
  // Builds the list at each call, so the answer to an approval shows the state after it. If a
  // takeaway isn't found, its name is left out of the JSON.
  const waiting = () =>
    menuAccess.waiting().map((one) => ({ ...one, takeaway: findStore(one.storeId)?.name }));
  service.get('/local/access', (call) => call.json(waiting()));
  service.put('/local/access', async (call) => {
    const { email, storeId } = await bodyOf(call, Approval);
    menuAccess.approve(email, storeId);
    return call.json(waiting());
  });

  // Coupons and gift cards share one shape here. A card's text names a takeaway only if the card
  // is tied to one.
  service.get('/local/coupons', (call) =>
    call.json([
      ...COUPONS.map(({ code, about }) => ({ code, about })),
      ...purses.giftCards.all().map(({ code, storeId }) => ({
        code,
        about: [
          `a gift card with ${asText(purses.giftCards.left(code))} left`,
          ...(storeId === undefined ? [] : [`only for ${findStore(storeId)?.name}`]),
        ].join(', '),
      })),
    ]),
  );

  service.get('/local/customers', (call) =>
    call.json(
      people.all().map((customer) => ({
        email: customer.email,
        name: `${customer.first_name} ${customer.last_name}`,
        about: whatIsSpecial(customer, backEnd),
      })),
    ),
  );
  service.get(FRESH_START, (call) => {
    // A path without a leading slash gets one: "menu" becomes "/menu", while "/menu" stays as it
    // is. An email that belongs to nobody is refused, not treated as if none were given.
    const { as: email, path = '/' } = call.req.query();
    const customer = email ? people.byEmail(email) : undefined;
    if (email && !customer) throw notFound(`No customer has the address ${email}.`);
    // Behind the origin, anything but a slash would name another host.
    return call.html(freshStartPage(backEnd, path.replace(/^\/?/, '/'), customer));
  });
}
