/*
 * Seeds three York takeaways that are shut today in different ways: one leaves preorders as they
 * are, one refuses them, and one gives its own reason. All three build on the same base object,
 * and their exported ids let other code name a particular one.
 */
import type { StoreSeed } from './storeSeeds.ts';

/** Takeaways in York that are closed at any hour, until tomorrow. */
export const SHUT_WITH_PREORDERS_STORE_ID = 819101;
/**
 * Its seed alone sets takesPreorders to false; the other two leave that field out.
 */
export const SHUT_STORE_ID = 819102;
/** Says itself why it is closed. */
export const SHUT_WITH_MESSAGE_STORE_ID = 819103;

/**
 * Spread first in each seed, so that a seed's own field wins: Fulford Fryer ends up with its
 * message in isShutToday instead of true.
 */
const shut = { town: 'york', week: 'allDay', isShutToday: true, hygiene: 5 } as const;

/**
 * A seed that set a field before the spread would lose it to the base.
 */
export const STORES_SHUT_TODAY: readonly StoreSeed[] = [
  {
    ...shut,
    id: SHUT_WITH_PREORDERS_STORE_ID,
    name: 'Peasholme Pasta Bar',
    address: ['14', 'Peasholme Green', 'YO1 7PW'],
    at: [53.9606, -1.0748],
    cuisines: ['Pasta', 'Italian'],
    look: ['#7A3B12', 'restaurant'],
    shows: ['pasta', 'spaghetti', 'garlicBread', 'olives'],
    rating: [4.5, 211],
    minutes: [35, 15],
    delivery: [1.99, 12],
    about: 'Six shapes, nine sauces. We rest when the dough does.',
  },
  {
    ...shut,
    id: SHUT_STORE_ID,
    name: 'Walmgate Wraps',
    address: ['101', 'Walmgate', 'YO1 9UA'],
    at: [53.9549, -1.0719],
    cuisines: ['Kebab', 'Healthy'],
    look: ['#2C5E2E', 'leaf'],
    shows: ['burrito', 'falafel', 'hummus', 'salad'],
    takesPreorders: false,
    rating: [4.1, 97],
    minutes: [25, 10],
    delivery: [1.5, 8],
    about: 'Grilled, wrapped and gone in five bites.',
  },
  {
    ...shut,
    id: SHUT_WITH_MESSAGE_STORE_ID,
    isShutToday: 'Our fryer is being repaired. We are back tomorrow at eleven.',
    name: 'Fulford Fryer',
    address: ['92', 'Main Street', 'YO10 4PS'],
    at: [53.9376, -1.0716],
    cuisines: ['Fish & Chips', 'Pies'],
    look: ['#1C4A73', 'anchor'],
    shows: ['fishAndChips', 'pie', 'mushyPeas', 'lemon'],
    rating: [4.3, 408],
    minutes: [40, 15],
    delivery: [2.5, 10],
    about: 'Cod, haddock and a queue that talks to you.',
  },
];
