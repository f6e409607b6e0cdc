/*
 * Chooses the menu seed of a takeaway. Its id is looked up first, then its first cuisine. A menu
 * found by id is returned as it is, while one found by cuisine may still give way to a local one
 * or lose its pictures. Ids and local prices come later, in `buildMenu`, so many takeaways can
 * share one seed.
 */
import type { StoreSeed } from '../storeSeeds.ts';
import {
  BIG_MENU_STORE_ID,
  COLLECTION_MENU_STORE_ID,
  EMPTY_MENU_STORE_ID,
  V2_STORE_ID,
  V3_5_STORE_ID,
  V3_STORE_ID,
} from '../storesAllNight.ts';
import type { MenuSeed } from './menuSeeds.ts';
import { BARBECUE, BURGERS, CHICKEN } from './seeds/american.ts';
import { FISH_AND_CHIPS, PIES } from './seeds/british.ts';
import { CAFE, DESSERT_PARLOUR, PLANT_BASED } from './seeds/cafes.ts';
import { CHINESE } from './seeds/chinese.ts';
import { foodHall } from './seeds/foodHall.ts';
import { INDIAN } from './seeds/indian.ts';
import { ITALIAN, PIZZERIA } from './seeds/italian.ts';
import { RAMEN, SUSHI } from './seeds/japanese.ts';
import { ANTOJITOS, GUATEMALAN, MEXICAN } from './seeds/latinAmerican.ts';
import { GREEK, KEBAB, LEBANESE } from './seeds/mediterranean.ts';
import { PIZZA_AND_GRILL } from './seeds/pizzaAndGrill.ts';
import { GIFTS, GROCERIES } from './seeds/shops.ts';
import { THAI, VIETNAMESE } from './seeds/southEastAsian.ts';

/**
 * The type demands an entry for each cuisine, so a new one without a menu doesn't compile.
 * Burritos, Mexican and Tacos hold the very same object, which is why one comparison in `seedOf`
 * catches all three.
 */
const BY_CUISINE: Readonly<Record<StoreSeed['cuisines'][number], MenuSeed>> = {
  American: BURGERS,
  Balti: INDIAN,
  Barbecue: BARBECUE,
  Biryani: INDIAN,
  Breakfast: CAFE,
  British: PIES,
  Burgers: BURGERS,
  Burritos: MEXICAN,
  Chicken: CHICKEN,
  Chinese: CHINESE,
  Coffee: CAFE,
  Curry: INDIAN,
  Desserts: DESSERT_PARLOUR,
  'Fish & Chips': FISH_AND_CHIPS,
  Flowers: GIFTS,
  Gifts: GIFTS,
  Greek: GREEK,
  Groceries: GROCERIES,
  Guatemalan: GUATEMALAN,
  Healthy: PLANT_BASED,
  'Ice Cream': DESSERT_PARLOUR,
  Indian: INDIAN,
  Italian: ITALIAN,
  Japanese: SUSHI,
  Kebab: KEBAB,
  Lebanese: LEBANESE,
  Mexican: MEXICAN,
  Noodles: CHINESE,
  Pasta: ITALIAN,
  'Peri Peri': CHICKEN,
  Pies: PIES,
  Pizza: PIZZERIA,
  Ramen: RAMEN,
  Salads: PLANT_BASED,
  Sandwiches: CAFE,
  Shakes: DESSERT_PARLOUR,
  'Street Food': CHINESE,
  Sushi: SUSHI,
  Tacos: MEXICAN,
  Thai: THAI,
  Turkish: KEBAB,
  Vegan: PLANT_BASED,
  Vegetarian: PLANT_BASED,
  Vietnamese: VIETNAMESE,
  Waffles: DESSERT_PARLOUR,
};

/**
 * Functions, so that a menu which has to be put together is made only when its takeaway is asked
 * for.
 */
const BY_STORE: Readonly<Record<number, () => MenuSeed>> = {
  // These three share one seed; the menu version is a separate argument of `buildMenu`.
  [V2_STORE_ID]: () => PIZZA_AND_GRILL,
  [V3_STORE_ID]: () => PIZZA_AND_GRILL,
  [V3_5_STORE_ID]: () => PIZZA_AND_GRILL,
  // Marks copies of the sections, because the same pies serve other takeaways by cuisine and must
  // not become collection only there.
  [COLLECTION_MENU_STORE_ID]: () => PIES.map((section) => ({ ...section, only: 'collection' })),
  // The function is found, so its empty menu counts and the cuisine isn't tried.
  [EMPTY_MENU_STORE_ID]: () => [],
  [BIG_MENU_STORE_ID]: foodHall,
};

/**
 * Copies each level, since the seed is shared with takeaways that do show pictures.
 */
const withoutPictures = (menu: MenuSeed): MenuSeed =>
  menu.map(({ parts, ...section }) => ({
    ...section,
    picture: undefined,
    parts: Object.fromEntries(
      Object.entries(parts).map(([name, dishes]) => [
        name,
        dishes.map((dish) => ({ ...dish, picture: null })),
      ]),
    ),
  }));

/** A takeaway's own menu, else that of its first cuisine. */
export function seedOf({ id, town, cuisines, hasPictures = true }: StoreSeed): MenuSeed {
  const own = BY_STORE[id];
  if (own) return own();
  const [cuisine] = cuisines;
  // A takeaway without cuisines gets an empty menu.
  const seed = cuisine ? BY_CUISINE[cuisine] : [];
  // At home it is written in Spanish.
  if (seed === MEXICAN && town === 'queretaro') return ANTOJITOS;
  return hasPictures ? seed : withoutPictures(seed);
}
