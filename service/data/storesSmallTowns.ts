import type { StoreSeed } from './storeSeeds.ts';

/** The only takeaway of its town. */
export const LONE_STORE_ID = 812001;

/** In Ripon there is one takeaway; in Whitby none delivers. */
export const SMALL_TOWN_STORES: readonly StoreSeed[] = [
  {
    id: LONE_STORE_ID,
    name: 'Hornblower Pizza',
    town: 'ripon',
    address: ['9', 'North Street', 'HG4 1JY'],
    at: [54.1382, -1.5238],
    cuisines: ['Pizza', 'Burgers'],
    look: ['#7A2518', 'star'],
    shows: ['pizza', 'cheeseburger', 'garlicBread', 'cola'],
    week: 'nightAndDay',
    rating: [4.5, 344],
    minutes: [35, 15],
    delivery: [1.5, 10],
    about: 'Pizza and burgers, just off the market square.',
    hygiene: 5,
  },
  {
    id: 812002,
    name: 'Harbour Light Fisheries',
    town: 'whitby',
    address: ['14', 'Pier Road', 'YO21 3PU'],
    at: [54.4889, -0.6146],
    cuisines: ['Fish & Chips', 'British'],
    look: ['#0F4C6B', 'anchor'],
    shows: ['fishAndChips', 'friedPrawn', 'mushyPeas', 'lemon'],
    week: 'nightAndDay',
    rating: [4.8, 2210],
    minutes: [null, 15],
    delivery: [0, 0],
    about: 'Cod and scampi off the morning boats. Mind the gulls.',
    hygiene: 5,
  },
  {
    id: 812003,
    name: 'Abbey Steps Creamery',
    town: 'whitby',
    address: ['3', 'Sandgate', 'YO22 4DB'],
    at: [54.4871, -0.6126],
    cuisines: ['Ice Cream', 'Desserts'],
    look: ['#8E2A5B', 'cake-3'],
    shows: ['iceCream', 'sundae', 'waffle', 'strawberryShake'],
    week: 'allDay',
    rating: [4.6, 508],
    minutes: [null, 10],
    delivery: [0, 0],
    about: 'Twenty flavours, churned behind the counter.',
    hygiene: 5,
  },
];
