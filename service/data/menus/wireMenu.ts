/*
 * Turns a built menu into the records the apps receive: categories, the subcategories inside them
 * and the items inside those. Availability is worked out once per category and copied to its
 * subcategories, while an item carries just its delivery and collection flags. Smaller functions
 * each return some of an item's fields, and wireItem spreads them into one record. The menu's
 * version decides how an item refers to its choice groups.
 */
import type { GroupSelection } from '#/AppModules/MenuModule/AddOnModels';
import type {
  MenuCategory,
  MenuItemRecord,
  MenuSubcategory,
} from '#/AppModules/MenuModule/MenuModels';
import { pictureUrl } from '../pictureUrls.ts';
import { storeHost } from '../stores.ts';
import { addOnPrice, type Category, type Group, type Item, type Menu } from './buildMenu.ts';
import { type Availability, WEEKDAYS } from './menuSeeds.ts';

const ALCOHOL = JSON.stringify([{ allergenType: 'ALCOHOL', levelOfContainment: 'CONTAINS' }]);

/**
 * Each flag tests for the opposite service, so leaving the limit unset gives 1 for both. With only
 * set to collection, delivery is 0 and collection 1.
 */
const serviceFlags = (only: Availability['only']) => ({
  delivery: Number(only !== 'collection'),
  collection: Number(only !== 'delivery'),
});

/**
 * Without days, every weekday is 1; with them, the days not listed are 0. Hours gain seconds, so
 * 22:00 to 02:00 goes out as 22:00:00 and 02:00:00, an end earlier than its start because the
 * section runs past midnight.
 */
function availability({ only, days = WEEKDAYS, hours, dates }: Availability) {
  const window = {
    start_date: dates?.[0] ?? null,
    end_date: dates?.[1] ?? null,
    start_time: hours ? `${hours[0]}:00` : null,
    end_time: hours ? `${hours[1]}:00` : null,
  };
  // A limit on days alone leaves the schedule empty, since the weekday flags already express it.
  // Hours or dates give one window, with null for whichever of the two is unset.
  return {
    ...serviceFlags(only),
    ...Object.fromEntries(WEEKDAYS.map((day) => [day, Number(days.includes(day))])),
    schedule: hours || dates ? [window] : [],
  };
}

/**
 * Calls itself for each group an add-on opens, so a meal holds its side, which holds the
 * seasoning. It ends because some add-ons open nothing; a group that led back to itself would
 * recurse without end. Prices are worked out per item, since a dish can set its own: Pepperoni
 * lists 0.75 for a topping that is 1.5 elsewhere.
 */
const selectionOf = (item: Item, { id, minimum, maximum, addOns }: Group): GroupSelection => ({
  item_addon_cat_id: id,
  minimum,
  maximum,
  modifiers: addOns.map((addOn) => ({
    item_addon_id: addOn.id,
    price: addOnPrice(item, addOn).toFixed(2),
    selections: addOn.opens.map((group) => selectionOf(item, group)),
  })),
});

/** Version 3.5 keeps the links of version 3, for the apps that have it switched off. */
function groupLinks({ version }: Menu, item: Item): Partial<MenuItemRecord> {
  const { groups } = item;
  // One id is all version 2 takes, with 0 for an item without groups; the remaining groups are
  // reached through next_move in wireAddOns.
  if (version === '2') return { item_addon_cat: groups[0]?.id ?? 0 };
  const next_moves = groups.map(({ id }) => id);
  if (version !== '3.5') return { next_moves };
  return { next_moves, selections: groups.map((group) => selectionOf(item, group)) };
}

function offers({ offer, happyHour, deal }: Item): Partial<MenuItemRecord> {
  // Null and missing differ here. A null offer becomes undefined, which JSON leaves out, while a
  // missing one is sent as NONE. Using ?? alone would merge the two cases.
  return {
    offer: offer === null ? undefined : (offer ?? 'NONE'),
    discounts: happyHour && {
      title: 'Happy hour',
      price: happyHour.price.toFixed(2),
      startTime: happyHour.hours[0],
      endTime: happyHour.hours[1],
    },
    deals: deal && [{ id: deal.id, name: deal.name }],
    promotion: deal && { id: deal.id, name: deal.name },
  };
}

/** `allergen` is what an age is asked for; what a guest may be allergic to is in `allergie`. */
function facts({ contains, alcohol, kcal, tag, prepMinutes }: Item): Partial<MenuItemRecord> {
  const calories = kcal && { value: kcal, unit: 'kcal' };
  // A tag is enough for nutrition to be sent. The Energy Drink has no kcal, so calories is
  // undefined and the text holds just the restriction_tag.
  return {
    allergie: contains,
    allergen: alcohol ? ALCOHOL : undefined,
    nutrition: kcal || tag ? JSON.stringify({ calories, restriction_tag: tag }) : undefined,
    misc: prepMinutes ? JSON.stringify({ prep_time: prepMinutes }) : undefined,
  };
}

/** Prices come as "9.50" and as 9.5, one beside the other. */
const wirePrice = ({ id, price }: Item) => (id % 2 === 0 ? price : price.toFixed(2));

/**
 * An item's own service limit wins over its category's, which applies when the item sets none:
 * Coleslaw is for delivery although its section has no limit. An unset minimum or maximum is sent
 * as 0, and alcohol turns coupons off.
 */
export const wireItem = (menu: Menu, item: Item): MenuItemRecord => ({
  id: item.id,
  host: storeHost(menu.store),
  subcat: item.subcategory.id,
  name: item.name,
  second_language_name: item.secondName ?? '',
  description: item.about,
  image: item.picture ? pictureUrl('food', item.picture, item.name) : '',
  price: wirePrice(item),
  ...serviceFlags(item.only ?? item.category.only),
  show_online: 1,
  coupon_allowed: Number(!item.alcohol),
  minimum: item.minimum ?? 0,
  maximum: item.maximum ?? 0,
  ...offers(item),
  ...facts(item),
  ...groupLinks(menu, item),
});

function wireCategory(menu: Menu, category: Category): MenuCategory {
  // Spread into the category and each of its subcategories, so both levels agree on days and
  // hours. A subcategory has no availability of its own to set.
  const shared = { host: storeHost(menu.store), show_online: 1, ...availability(category) };
  return {
    ...shared,
    id: category.id,
    name: category.name,
    second_language_name: category.secondName ?? '',
    description: category.about ?? '',
    image: category.picture ? pictureUrl('food', category.picture, category.name) : '',
    subcat: category.subcategories.map(
      ({ id, name, items }): MenuSubcategory => ({
        ...shared,
        id,
        name,
        second_language_name: '',
        description: '',
        image: '',
        item: items.map((item) => wireItem(menu, item)),
      }),
    ),
  };
}

/** The whole week's menu: the apps leave out what isn't sold at the moment. */
export const wireMenu = (menu: Menu): MenuCategory[] =>
  menu.categories.map((category) => wireCategory(menu, category));
