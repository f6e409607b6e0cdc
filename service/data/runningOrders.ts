/*
 * Lists orders of the demo customer that stand still at chosen steps. Each entry starts as a copy
 * of one usual order and overrides what makes it special, so the spread has to come first. The
 * list is built anew on each call, but the usual dishes and the home cart are shared between
 * entries and calls and must not be changed in place.
 */
import type { Step } from '../orders/life.ts';
import { DEMO_ADDRESSES } from './addresses.ts';
import { DEMO_ID } from './people.ts';
import { findPlace } from './placeSearch.ts';
import { cartTo, type SampleOrder } from './sampleOrders.ts';
import { CUSTOMER_STORE_ID } from './stores.ts';
import { BIG_MENU_STORE_ID, V3_STORE_ID } from './storesAllNight.ts';

/** An order that waits at one step until the takeaway lets it go on. */
export interface RunningOrder extends Omit<SampleOrder, 'id'> {
  readonly about: string;
  /**
   * The due time counts from the order, not from now: the one for tomorrow is due after 1,560
   * minutes, 20 of which have passed.
   */
  readonly minutesAgo: number;
  /**
   * A text, with half steps such as “2.5”. Entries may share a step and differ only in age, like
   * the two at “1”.
   */
  readonly step: Step;
}

/**
 * In minutes, to match dueAfter.
 */
const HOUR = 60;
/**
 * Dishes are given by name, so an entry that changes its store must bring dishes from that store's
 * menu.
 */
const GROCERY_STORE_ID = 810119;
const DATE_ONLY_STORE_ID = 810121;
const AMERICAN_STORE_ID = 830601;

const home = cartTo(DEMO_ADDRESSES.home);
/**
 * The spread is shallow: an entry's own cart replaces this one whole, which is how an empty cart
 * drops the home address.
 */
const usual = {
  customerId: DEMO_ID,
  storeId: V3_STORE_ID,
  dishes: [{ name: 'Chicken Burger', quantity: 2 }, { name: 'Fries' }],
  cart: home,
};

/**
 * Gives the same shape as cartTo, but from a searched text. It runs inside runningOrders, so an
 * unknown house makes the whole list fail at once instead of leaving an order without an address.
 */
function abroad(text: string) {
  const place = findPlace(text);
  if (!place) throw new Error(`The sample streets have no house "${text}"`);
  // Latitude comes first in the pair.
  const [latitude, longitude] = place.at;
  const { number: house_number, street: address_line1, town, postcode } = place;
  const address = { house_number, address_line1, address_line2: town.name, postcode };
  return { address: { ...address, latitude, longitude } };
}

/** Of the demo customer: one at each step, and then one of each kind that is followed otherwise. */
export const runningOrders = (): readonly RunningOrder[] => [
  { ...usual, about: 'Just placed', minutesAgo: 0, step: '1' },
  { ...usual, about: 'Accepted', minutesAgo: 4, step: '2' },
  { ...usual, about: 'Being cooked', minutesAgo: 12, step: '2.5' },
  { ...usual, about: 'On its way, with the driver on the map', minutesAgo: 25, step: '3' },
  { ...usual, about: 'Delivered', minutesAgo: 32, step: '3.5' },
  { ...usual, about: 'Not accepted for 9 minutes: it can be cancelled', minutesAgo: 9, step: '1' },
  { ...usual, about: 'Late', minutesAgo: 75, step: '2' },
  {
    ...usual,
    about: 'On its way, as “delivery” instead of “to”',
    minutesAgo: 25,
    step: '3',
    sending: 'delivery',
  },
  {
    ...usual,
    about: 'On its way, with a driver of another firm',
    minutesAgo: 25,
    step: '3',
    hasOutsideDriver: true,
  },
  {
    ...usual,
    about: 'In another time zone and currency',
    minutesAgo: 6,
    step: '2',
    storeId: AMERICAN_STORE_ID,
    dishes: [{ name: 'Brisket Plate' }, { name: 'Pulled Pork Bun' }],
    cart: abroad('20 Haywood Street'),
  },
  { ...usual, about: 'For tomorrow', minutesAgo: 20, step: '2', dueAfter: 26 * HOUR },
  {
    ...usual,
    about: 'For a day, without a time',
    minutesAgo: 20,
    step: '2',
    dueAfter: 50 * HOUR,
    storeId: DATE_ONLY_STORE_ID,
    dishes: [{ name: 'Sunflowers' }, { name: 'Greetings Card' }],
  },
  {
    ...usual,
    about: 'From a grocery',
    minutesAgo: 8,
    step: '2.5',
    storeId: GROCERY_STORE_ID,
    dishes: [{ name: 'Free-range Eggs' }, { name: 'Bananas', quantity: 3 }],
  },
  {
    ...usual,
    about: 'At an event, to be fetched',
    minutesAgo: 15,
    step: '2',
    dueAfter: 5 * HOUR,
    storeId: BIG_MENU_STORE_ID,
    dishes: [{ name: 'Margherita (regular)' }],
    service: 'collection',
    cart: {},
    isEvent: true,
    table: 'Block C, seat 14',
  },
  {
    ...usual,
    about: 'At a table',
    minutesAgo: 5,
    step: '2',
    storeId: CUSTOMER_STORE_ID,
    dishes: [{ name: 'Minestrone' }, { name: 'Carbonara' }],
    service: 'restaurant',
    cart: {},
    table: 'Table 7',
  },
];
