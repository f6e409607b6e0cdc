/*
 * Describes the sample orders that exist before the service starts, and hands them out in three
 * groups, each with a customer, a range of ids and a function that builds its orders. The ids of
 * the demo customer's orders follow from their places in OF_DEMO, so the order of that list
 * matters to the exported ids. The usual orders of two other customers repeat four templates.
 * Entries name dishes, quantities and days ago; no price or finished date is worked out here.
 */
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import { DEMO_ADDRESSES } from './addresses.ts';
import { DEMO_ID, POINTS_ID, REGULAR_ID } from './people.ts';
import { cartTo, type SampleOrder } from './sampleOrders.ts';
import { CUSTOMER_STORE_ID } from './stores.ts';
import { BIG_MENU_STORE_ID, V2_STORE_ID, V3_5_STORE_ID, V3_STORE_ID } from './storesAllNight.ts';
import { BLOCKING_STORE_ID } from './storesAroundYork.ts';
import { MUNCHARA_STORES } from './storesElsewhere.ts';
import { SHUT_STORE_ID } from './storesShutToday.ts';

/** An order from before the back end's start. */
export interface PastOrder extends SampleOrder {
  /**
   * Counted back in days, with a clock time on that day: [1, '19:12'] is yesterday at 19:12. The
   * samples here use at least 1, since a time today could still lie ahead.
   */
  readonly placed: readonly [daysAgo: number, time: string];
}

/**
 * An hour in minutes, the unit of dueAfter. 26 * HOUR is 1560, so the order placed at 16:32 is due
 * at 18:32 the next day; 5 * HOUR moves 14:22 to 19:22.
 */
const HOUR = 60;
/**
 * The product id of an order made at a kiosk. orders.ts has a constant of its own with the same
 * name and number, so a change has to be made in both.
 */
const AT_A_KIOSK = 29;
/**
 * This id and the next are written out rather than imported, so the compiler won't notice when a
 * store's id changes. The dishes ordered there are given by name and have to be on the menu of the
 * store with that id.
 */
const PHO_BOAT_STORE_ID = 810123;
const GROCERY_STORE_ID = 810119;
/**
 * Whichever store comes first in MUNCHARA_STORES, so sorting that list anew moves the orders to
 * another store. The 0 only fills in for an empty list.
 */
const FRANCHISE_STORE_ID = MUNCHARA_STORES[0]?.id ?? 0;

/** They open the two sample receipts that need no account. */
export const RECEIPT_TOKENS = { kiosk: 'kiosk-receipt', guest: 'guest-receipt' };

/**
 * Made once and shared: many demo orders and all 575 usual orders hold this very object as their
 * cart. Whoever receives an order must copy the cart before changing it, or the change shows in
 * the others. Entries that need more, such as a coupon or a gift card, spread it into a cart of
 * their own.
 */
const home = cartTo(DEMO_ADDRESSES.home);
/**
 * Shared in the same way, by one demo order and the guest's.
 */
const flat = cartTo(DEMO_ADDRESSES.flat);
/**
 * An answer that no flag hides. Several choices go into one value, parted by commas, as in
 * 'Cutlery, Napkins'.
 */
const answer = (label: string, value: string): CustomFieldAnswer => ({
  label,
  value,
  showCustomerReceipt: true,
  showClientReceipt: true,
  isVisible: true,
});

/** Lists and menus ask for a rating of the newest order that they show; of these they don't. */
const DECLINED = { is_ignored: 'YES' };

/**
 * Without id and customerId, which pastOrderGroups fills in from the place in the list; an entry
 * that tried to set its own would not compile.
 */
type DemoOrder = Omit<PastOrder, 'id' | 'customerId'>;

/**
 * The entry at index 0 gets this id, index 1 gets 880002, and so on. The two ids below count on
 * the second and third entries staying where they are: an order added at the top would make both
 * point at a different one.
 */
const FIRST_ID = 880_001;

/** At the takeaway that has an app of its own, so every app can show it. */
export const DEMO_ORDER_ID = FIRST_ID + 1;

/** A part of it has gone back to the wallet. */
export const REFUNDED_ORDER_ID = FIRST_ID + 2;

/** One of each kind; the newest first. */
const OF_DEMO: readonly DemoOrder[] = [
  {
    // Every charge that a takeaway can ask, with a tip, a coupon and points.
    placed: [1, '19:12'],
    storeId: V2_STORE_ID,
    dishes: [
      { name: 'Margherita', with: ['12 inch', 'Cheese stuffed', 'Olives'], note: 'Well done' },
      { name: 'Fries', quantity: 2 },
      { name: 'Cola', quantity: 2 },
    ],
    cart: {
      ...home,
      couponCode: 'TASTY10',
      usesPoints: true,
      tip: { percent: 10 },
      comments: 'Please leave it on the step.',
    },
    review: DECLINED,
  },
  {
    placed: [2, '18:47'],
    storeId: CUSTOMER_STORE_ID,
    dishes: [{ name: 'Minestrone' }, { name: 'Carbonara', quantity: 2 }, { name: 'Tiramisu' }],
    cart: home,
    way: 'CASH',
    review: DECLINED,
  },
  {
    // A deal, and a line that the takeaway replaced.
    placed: [3, '20:05'],
    storeId: V3_STORE_ID,
    dishes: [
      { name: 'Garden Veggie', with: ['10 inch'] },
      { name: 'Pepperoni', with: ['10 inch'] },
      { name: 'Lemon & Lime' },
    ],
    cart: flat,
    way: 'PARTIAL_PAYMENT',
    fromWallet: 500,
    firstReplacedBy: 'Margherita',
    review: DECLINED,
  },
  {
    // An online and a collection discount; the tax is in the prices.
    placed: [4, '12:31'],
    storeId: V3_5_STORE_ID,
    service: 'collection',
    dishes: [{ name: 'Cheeseburger', with: ['As a meal'] }, { name: 'Chicken Burger' }],
    review: {
      name: 'Robin',
      value: 5,
      delivery: 4,
      food: 5,
      message: 'Still hot when I got home.',
      response: 'Thank you, Robin! See you soon.',
      product_id: 4,
    },
  },
  {
    placed: [6, '16:32'],
    storeId: V3_STORE_ID,
    dishes: [{ name: 'Chicken Burger', quantity: 2 }, { name: 'Fries' }],
    cart: home,
    dueAfter: 26 * HOUR,
    way: 'APPLE_PAY',
    review: {
      name: 'Robin',
      value: 3,
      delivery: 2,
      food: 4,
      message: 'Came late.',
      response: null,
      product_id: 4,
    },
  },
  {
    placed: [8, '19:38'],
    storeId: V3_STORE_ID,
    dishes: [
      { name: 'Four Cheeses', with: ['14 inch'], quantity: 2 },
      { name: 'Chicken Burger' },
      { name: 'Cola', quantity: 4 },
    ],
    cart: home,
    cancelled: { by: 'client', reasonId: '4', reason: 'The takeaway is too busy for this order.' },
  },
  {
    placed: [9, '13:04'],
    storeId: CUSTOMER_STORE_ID,
    service: 'restaurant',
    table: 'Table 7',
    dishes: [{ name: 'Ragù' }, { name: 'Caprese Salad' }, { name: 'Still Water' }],
  },
  {
    placed: [11, '14:22'],
    storeId: BIG_MENU_STORE_ID,
    service: 'collection',
    isEvent: true,
    table: 'Block C, seat 14',
    dueAfter: 5 * HOUR,
    dishes: [{ name: 'Margherita (regular)' }],
    answers: [
      answer('Name on the table card', 'Robin Hale'),
      answer('Who fetches it?', 'Someone else'),
      answer('Their name', 'Sam'),
      answer('Please add', 'Cutlery, Napkins'),
    ],
  },
  {
    placed: [12, '12:48'],
    storeId: V3_STORE_ID,
    service: 'waiting',
    productId: AT_A_KIOSK,
    token: RECEIPT_TOKENS.kiosk,
    dishes: [{ name: 'Cheeseburger' }, { name: 'Cola' }],
    cart: { comments: 'No ice' },
  },
  {
    placed: [13, '17:56'],
    storeId: GROCERY_STORE_ID,
    dishes: [
      { name: 'Free-range Eggs' },
      { name: 'Sourdough Loaf' },
      { name: 'Bananas', quantity: 3 },
    ],
    cart: home,
    way: 'WALLET',
  },
  {
    placed: [14, '18:20'],
    storeId: FRANCHISE_STORE_ID,
    dishes: [{ name: 'Classic Cheese', quantity: 2 }, { name: 'Fries' }, { name: 'Mango Shake' }],
    cart: home,
    review: DECLINED,
  },
  {
    // Too old for its rating to be changed.
    placed: [20, '19:51'],
    storeId: V3_STORE_ID,
    dishes: [{ name: 'Four Cheeses' }, { name: 'Chicken Burger', quantity: 2 }],
    cart: { ...home, giftCard: 'YV25-GIFT-CARD-0025' },
    review: {
      name: 'Robin',
      value: 4,
      delivery: 4,
      food: 4,
      message: 'The pizza was great, the burgers less so.',
      response: 'Thank you for telling us. We have changed the buns since.',
      product_id: 4,
    },
  },
  {
    placed: [22, '12:15'],
    storeId: V3_STORE_ID,
    service: 'collection',
    dishes: [{ name: 'Fries' }, { name: 'Cola' }],
    cart: { giftCard: 'YV05-GIFT-CARD-0005' },
    way: 'FREE',
  },
  // From here on each meets something else when it is ordered again.
  {
    placed: [25, '20:33'],
    storeId: V3_STORE_ID,
    dishes: [{ name: 'Truffle Pizza', wasSoldAs: 'Margherita' }, { name: 'Fries' }],
    cart: home,
  },
  {
    placed: [26, '18:09'],
    storeId: V3_STORE_ID,
    dishes: [{ name: 'Truffle Pizza', wasSoldAs: 'Margherita' }],
    cart: home,
  },
  {
    placed: [27, '19:27'],
    storeId: V3_STORE_ID,
    dishes: [
      { name: 'Dough Balls', quantity: 2 },
      { name: 'Nuggets', quantity: 2 },
    ],
    cart: home,
  },
  {
    placed: [28, '20:58'],
    storeId: V3_STORE_ID,
    dishes: [{ name: 'Lager', quantity: 2 }, { name: 'Buffalo Wings' }],
    cart: home,
  },
  {
    // It no longer delivers.
    placed: [30, '18:35'],
    storeId: PHO_BOAT_STORE_ID,
    dishes: [{ name: 'Beef Phở' }, { name: 'Summer Rolls' }],
    cart: home,
    way: 'CASH',
  },
  {
    placed: [32, '19:03'],
    storeId: SHUT_STORE_ID,
    dishes: [{ name: 'Chicken Shish', quantity: 2 }],
    cart: home,
  },
  {
    placed: [35, '21:24'],
    storeId: BLOCKING_STORE_ID,
    dishes: [{ name: 'Lamb Doner', quantity: 2 }],
    cart: home,
  },
];

/**
 * Carries its own id and no customerId, as it belongs to no account. 880101 lies well above the 20
 * demo ids, which end at 880020, and below the group's endId. The demo list would have to pass 100
 * entries before the two met.
 */
const OF_A_GUEST: PastOrder = {
  id: 880_101,
  placed: [1, '19:44'],
  storeId: V3_STORE_ID,
  dishes: [{ name: 'Margherita', with: ['14 inch'] }, { name: 'Cola' }],
  cart: flat,
  guest: {
    first_name: 'Alex',
    last_name: 'Quill',
    email: 'alex@guests.test',
    phone: '07700900188',
    token: RECEIPT_TOKENS.guest,
  },
};

/** How many reviews the sample orders left at a takeaway. */
export const reviewsOfSampleOrders = (storeId: number) =>
  OF_DEMO.filter(({ review, storeId: at }) => at === storeId && review?.value).length;

/**
 * Taken in turn, by the remainder of the place divided by four. Of 500 orders each template gets
 * 125; of 75 the first three get 19 and the last gets 18. Another template would change what
 * existing ids stand for.
 */
const USUAL: readonly Pick<PastOrder, 'storeId' | 'dishes' | 'way' | 'service'>[] = [
  { storeId: V3_STORE_ID, dishes: [{ name: 'Margherita' }, { name: 'Cola' }] },
  { storeId: CUSTOMER_STORE_ID, dishes: [{ name: 'Carbonara' }], way: 'CASH' },
  { storeId: V3_5_STORE_ID, dishes: [{ name: 'Chicken Burger' }], service: 'collection' },
  { storeId: FRANCHISE_STORE_ID, dishes: [{ name: 'Classic Cheese' }, { name: 'Fries' }] },
];

/** One order every other day, of somebody who wants the same again and again. */
const usualOrders = (customerId: number, firstId: number, count: number) => ({
  customerId,
  firstId,
  endId: firstId + count,
  hasTokens: false,
  hasReviews: false,
  // The empty dishes and the store before the spread are defaults that the template overrides;
  // what follows the spread can't be overridden by it. Index 0 is placed 2 days ago at 19:30,
  // index 1 4 days ago at 18:15, and the last of 500 is 1000 days old. So a higher id means an
  // older order, and endId is the first id no longer used.
  orders: (): PastOrder[] =>
    Array.from({ length: count }, (_, at) => ({
      dishes: [],
      storeId: V3_STORE_ID,
      ...USUAL[at % USUAL.length],
      id: firstId + at,
      customerId,
      placed: [(at + 1) * 2, at % 2 ? '18:15' : '19:30'],
      cart: home,
    })),
});

/** Each group is made when one of its orders is asked for. */
export const pastOrderGroups = () => [
  {
    customerId: DEMO_ID,
    firstId: FIRST_ID,
    endId: 881_000,
    hasTokens: true,
    hasReviews: true,
    // The orders are new objects on each call, but their dishes and carts are still those of the
    // list above. The guest's order is added as it stands, so it doesn't get the demo customer's
    // id. Receipt tokens and reviews occur in this group only, as the flags say, so a caller
    // looking for either can pass over the usual orders without building them.
    orders: (): PastOrder[] => [
      ...OF_DEMO.map((order, at) => ({ ...order, id: FIRST_ID + at, customerId: DEMO_ID })),
      OF_A_GUEST,
    ],
  },
  usualOrders(REGULAR_ID, 890_001, 500),
  usualOrders(POINTS_ID, 882_001, 75),
];
