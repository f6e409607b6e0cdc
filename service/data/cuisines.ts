/*
 * Ties each cuisine to a picture and turns cuisine names into the records that the app reads.
 * `CUISINES` is the one source: its keys give the `Cuisine` type, and both exported functions go
 * through `cuisineRecord`. One keeps the order it is given; the other merges the lists of several
 * stores, drops repeats and sorts.
 */
import type { CuisineRecord } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import type { FoodName } from '../pictures/foods.ts';
import { pictureUrl } from './pictureUrls.ts';

/** The cuisines that a sample takeaway may have, each with its picture. */
export const CUISINES = {
  American: 'hotDog',
  Balti: 'paella',
  Barbecue: 'barbecue',
  Biryani: 'rice',
  Breakfast: 'breakfast',
  British: 'bakedPie',
  Burgers: 'burger',
  Burritos: 'burrito',
  Chicken: 'chicken',
  Chinese: 'dumplings',
  Coffee: 'coffee',
  Curry: 'curry',
  Desserts: 'cake',
  'Fish & Chips': 'fishAndChips',
  Flowers: 'flowers',
  Gifts: 'gift',
  Greek: 'pitta',
  Groceries: 'groceries',
  Guatemalan: 'tamale',
  Healthy: 'avocado',
  'Ice Cream': 'sundae',
  Indian: 'samosas',
  Italian: 'lasagne',
  Japanese: 'bento',
  Kebab: 'kebab',
  Lebanese: 'hummus',
  Mexican: 'tacos',
  Noodles: 'noodleBox',
  Pasta: 'pasta',
  'Peri Peri': 'wings',
  Pies: 'pie',
  Pizza: 'pizza',
  Ramen: 'noodles',
  Salads: 'salad',
  Sandwiches: 'sandwich',
  Shakes: 'strawberryShake',
  'Street Food': 'springRolls',
  Sushi: 'sushi',
  Tacos: 'taco',
  Thai: 'friedNoodles',
  Turkish: 'skewers',
  Vegan: 'sideSalad',
  Vegetarian: 'falafel',
  Vietnamese: 'noodleSoup',
  Waffles: 'dessert',
} as const satisfies Record<string, FoodName>;

/**
 * Follows the keys above, so a new cuisine needs no more than a line there; `satisfies` checks
 * that its picture exists as a `FoodName` without loosening the keys to any string.
 */
export type Cuisine = keyof typeof CUISINES;

/**
 * "Pies" becomes that name with the address of the food picture `pie`.
 */
const cuisineRecord = (name: Cuisine): CuisineRecord => ({
  name,
  image_url: pictureUrl('food', CUISINES[name]),
});

/** As a takeaway's own page shows them. */
export const cuisineRecords = (cuisines: readonly Cuisine[]) => cuisines.map(cuisineRecord);

/** What some takeaways serve between them, from A to Z. */
export const cuisinesOf = (stores: readonly { readonly cuisines: readonly Cuisine[] }[]) =>
  [...new Set(stores.flatMap(({ cuisines }) => cuisines))].sort().map(cuisineRecord);
