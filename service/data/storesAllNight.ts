/*
 * Holds the seeds of eight takeaways that are open round the clock, so whatever is tried with them
 * doesn't depend on the hour. Each takes its town, week, times, delivery terms and hygiene rating
 * from `allNight` and adds what sets it apart. The ids are exported constants, by which other
 * modules can single out one of them without repeating the number. `stores.ts` merges the list
 * into `STORES`, where lookups and records treat these like any other takeaway.
 */
import type { StoreSeed } from './storeSeeds.ts';

/** Takeaways in York that never close, each with one kind of menu that the apps must cope with. */
export const V2_STORE_ID = 819001;
/**
 * Its seed names no menu version and so gets the default, 3.
 */
export const V3_STORE_ID = 819002;
/**
 * Its record gives version 3 as the value and 3.5 beside it as `new_value`.
 */
export const V3_5_STORE_ID = 819003;
/** The takeaway delivers, but nothing on its menu is for delivery. */
export const COLLECTION_MENU_STORE_ID = 819004;
/**
 * With no stars and no reviews its `best_match` comes to 0.
 */
export const EMPTY_MENU_STORE_ID = 819005;
/**
 * Also stretches the orders for later: a slot every 5 minutes, up to 90 days ahead, in place of 15
 * and 14.
 */
export const BIG_MENU_STORE_ID = 819006;
/** Shows its menu only to the customers whom it has approved. */
export const APPROVAL_STORE_ID = 819007;
/** Has neither a logo nor a banner, nor a picture on its menu. */
export const NO_PICTURES_STORE_ID = 819008;

/**
 * Spread first in each entry, so that a key written after it wins. `as const` keeps the town and
 * week as literal keys and the pairs as tuples; widened to plain strings and arrays they would no
 * longer fit `StoreSeed`. Delivery takes 35 minutes and collection 15, so both services are
 * offered by each entry that doesn't replace `minutes`.
 */
const allNight = {
  town: 'york',
  week: 'nightAndDay',
  minutes: [35, 15],
  delivery: [1.99, 10],
  hygiene: 5,
} as const;

/**
 * At most three dishes tagged `caffeine` in one order, shared by the two takeaways that set this
 * limit. `orderRules` turns it into an eligibility rule, with the text as its label.
 */
const ENERGY_DRINKS = { caffeine: [3, 'Energy drinks'] } as const;

/**
 * Ids must stay unique across all lists, as `findStore` returns the first match. Names matter too:
 * slug, host and picture addresses are derived from them, so renaming an entry moves all three.
 * Where an entry drops a shared value, as `hygiene: undefined` does, the key has to stand after
 * the spread; the record then has an empty `rating_value` and its hygiene switch is off. The entry
 * with `hasPictures: false` still needs `shows`, because the type demands four foods whether or
 * not they are pictured.
 */
export const ALL_NIGHT_STORES: readonly StoreSeed[] = [
  {
    ...allNight,
    id: V2_STORE_ID,
    menuVersion: '2',
    name: 'Night Owl Pizza',
    address: ['58', 'Holgate Road', 'YO24 4AB'],
    at: [53.9538, -1.0985],
    cuisines: ['Pizza', 'Burgers'],
    look: ['#3B2F7A', 'star'],
    shows: ['pizza', 'wings', 'fries', 'cola'],
    rating: [4.2, 517],
    about: 'Pizza, burgers and wings for everyone who is still up.',
    bill: {
      bag: 0.1,
      service: 0.5,
      admin: 0.35,
      surcharge: 0.2,
      cardFee: 0.3,
      others: { 'Night rate': 1 },
      tax: { name: 'vat', percent: 20 },
    },
    pairsAcrossMenu: true,
    checkout: { gateway: 'adyen', isBusy: [20, 'order_volume'] },
  },
  {
    ...allNight,
    id: V3_STORE_ID,
    name: 'Ouse Bridge Pizza & Grill',
    address: ['4', 'Bridge Street', 'YO1 6DD'],
    at: [53.9572, -1.0848],
    cuisines: ['Pizza', 'Burgers'],
    look: ['#14586B', 'fire'],
    shows: ['veggiePizza', 'burger', 'garlicBread', 'lemonade'],
    rating: [4.4, 846],
    about: 'An oven that has not gone cold since 1998.',
    bill: { giftFrom: 20 },
    checkout: { limits: ENERGY_DRINKS },
  },
  {
    ...allNight,
    id: V3_5_STORE_ID,
    menuVersion: '3.5',
    name: 'Sunup Slice House',
    address: ['21', 'Layerthorpe', 'YO31 7UZ'],
    at: [53.9622, -1.0728],
    cuisines: ['Pizza', 'Burgers'],
    look: ['#A3400F', 'sun'],
    shows: ['margherita', 'cheeseburger', 'onionRings', 'sundae'],
    rating: [4.3, 392],
    about: 'Half this, half that, at any hour.',
    discount: 5,
    hasMinimumOnSubtotal: false,
    bill: { collectionDiscount: 10, tax: { name: 'vat' } },
    checkout: { limits: ENERGY_DRINKS, takesOnly: 'card' },
  },
  {
    ...allNight,
    id: COLLECTION_MENU_STORE_ID,
    menuVersion: '3.1',
    name: 'The Pie Hatch',
    address: ['6', 'Fishergate', 'YO10 4AB'],
    at: [53.9522, -1.0772],
    cuisines: ['Pies', 'British'],
    look: ['#6B3F1D'],
    shows: ['pie', 'bakedPie', 'mushyPeas', 'tea'],
    photos: 3,
    rating: [4.4, 158],
    about: 'Hot pies through the bakery hatch. Ring the bell.',
    checkout: { demandsTip: true },
  },
  {
    ...allNight,
    id: EMPTY_MENU_STORE_ID,
    name: 'Wheatsheaf Deli',
    address: ['33', 'Monkgate', 'YO31 7PB'],
    at: [53.9648, -1.0762],
    cuisines: ['Sandwiches'],
    look: ['#6A5A16', 'seedling'],
    shows: ['sandwich', 'bagel', 'cheese', 'coffee'],
    // So new that its page has hardly anything to tell.
    rating: [0, 0],
    hygiene: undefined,
    photos: 0,
    hasContact: false,
    about: '',
  },
  {
    ...allNight,
    id: BIG_MENU_STORE_ID,
    name: 'Carriage Works Food Hall',
    address: ['1', 'Leeman Road', 'YO26 4XD'],
    at: [53.9602, -1.0968],
    cuisines: ['Street Food', 'Tacos', 'Noodles', 'Sushi', 'Waffles'],
    look: ['#37474F', 'store-2'],
    shows: ['tacos', 'noodles', 'pizzaSlice', 'bubbleTea'],
    rating: [4.1, 1312],
    photos: 9,
    about: [
      'Thirty stalls under one roof, and one basket for all of them. The hall was built in 1884 to repair',
      'railway carriages; since 2016 it has fed the people who come by train. Order from as many stalls as',
      'you like: one courier collects everything and brings it in one go, the hot things hot and the ice',
      'cream solid. Whoever fetches it himself finds us opposite the station, through the blue gates.',
    ].join(' '),
    checkout: { asksQuestions: true, takesNotes: false, takesInstructions: false },
    later: { minutesASlot: 5, daysAhead: 90 },
  },
  {
    ...allNight,
    id: APPROVAL_STORE_ID,
    name: 'Signal Box Staff Canteen',
    address: ['2', 'Station Rise', 'YO1 6GD'],
    at: [53.9584, -1.0902],
    cuisines: ['Breakfast', 'Sandwiches'],
    look: ['#245C45', 'cup'],
    shows: ['breakfast', 'sandwich', 'tea', 'cookie'],
    rating: [4, 64],
    about: 'For railway staff on every shift. Ask us for access.',
  },
  {
    ...allNight,
    id: NO_PICTURES_STORE_ID,
    name: 'Baan Noi',
    address: ['9', 'Lowther Street', 'YO31 7LZ'],
    at: [53.9672, -1.0782],
    cuisines: ['Thai'],
    look: ['#35506B'],
    shows: ['curry', 'friedNoodles', 'plainRice', 'lime'],
    hasPictures: false,
    rating: [4.7, 29],
    about: 'Thai home cooking. We cook better than we take photographs.',
    checkout: { ordersBeforeCash: 3 },
  },
];
