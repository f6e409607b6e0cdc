import type { FoodName } from '../../pictures/foods.ts';

export const WEEKDAYS = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const;

export type Weekday = (typeof WEEKDAYS)[number];
export type Service = 'delivery' | 'collection';

type Allergen =
  | 'celery'
  | 'crustaceans'
  | 'egg'
  | 'fish'
  | 'gluten'
  | 'milk'
  | 'mustard'
  | 'peanuts'
  | 'sesame'
  | 'soya'
  | 'sulphites'
  | 'tree_nuts';

/** Both ends are included. */
type Span = readonly [from: string, until: string];

/** Prices are written in pounds; a takeaway abroad gets them in its own currency. */
export interface OptionSeed {
  readonly price: number;
  /** How many of it are chosen from the start. */
  readonly preselected?: number;
  /** How many of it one may have; one without it. */
  readonly upTo?: number;
  /** What is asked next when it is chosen. Version 2 can ask only after a `oneOf`. */
  readonly opens?: readonly GroupSeed[];
  /** The name of the dish that it stands for; it is offered only while that is. */
  readonly dish?: string;
  readonly soldOut?: boolean;
  readonly kcal?: number;
}

export interface GroupSeed {
  /** What customers read. */
  readonly name: string;
  /** What the takeaway calls it, where that is something else. */
  readonly ownName?: string;
  readonly options: Readonly<Record<string, number | OptionSeed>>;
  readonly minimum: number;
  /** 0 for no limit. */
  readonly maximum: number;
  /** Words that can be put before an option. */
  readonly modifiers?: readonly ('No' | 'Less' | 'On Chips')[];
  /** Each option goes on the left half, the right half or the whole. */
  readonly halves?: boolean;
}

/** So many of the dishes that name it, for one price. */
export interface DealSeed {
  readonly name: string;
  readonly quantity: number;
  readonly price: number;
}

export interface DishSeed {
  readonly name: string;
  readonly price: number;
  readonly picture: FoodName | null;
  readonly about: string;
  readonly contains: readonly Allergen[];
  /** In place of its section's. */
  readonly groups?: readonly GroupSeed[];
  /** What add-ons cost with this dish, by name; only version 3.5 can tell. */
  readonly addOnPrices?: Readonly<Record<string, number>>;
  /** Null leaves the field out, as old menus do. */
  readonly offer?: 'BOGOF' | 'BOGOH' | null;
  /** Another price at some hours, "HH:mm". */
  readonly happyHour?: { readonly price: number; readonly hours: Span };
  readonly deal?: DealSeed;
  readonly minimum?: number;
  readonly maximum?: number;
  readonly alcohol?: boolean;
  readonly only?: Service;
  readonly kcal?: number;
  readonly prepMinutes?: number;
  /** A takeaway may cap how many dishes of one tag go into an order. */
  readonly tag?: string;
  readonly secondName?: string;
}

/** When a section is sold; always, without any of these. */
export interface Availability {
  readonly only?: Service;
  readonly days?: readonly Weekday[];
  /** "HH:mm"; may run past midnight. */
  readonly hours?: Span;
  /** "YYYY-MM-DD". */
  readonly dates?: Span;
}

/** What a section is to a meal: suggestions go by it. */
export type Course = 'main' | 'side' | 'drink' | 'dessert' | 'gift';

/** A category, with one subcategory for each entry of `parts`. */
export interface SectionSeed extends Availability {
  readonly name: string;
  readonly course: Course;
  readonly parts: Readonly<Record<string, readonly DishSeed[]>>;
  readonly about?: string;
  readonly picture?: FoodName;
  readonly secondName?: string;
  /** Asked for each of its dishes. */
  readonly groups?: readonly GroupSeed[];
}

export type MenuSeed = readonly SectionSeed[];

/** Exactly one has to be chosen. */
export const oneOf = (name: string, options: GroupSeed['options']): GroupSeed => ({
  name,
  options,
  minimum: 1,
  maximum: 1,
});

/** As many as one likes, unless the rules say otherwise. */
export const anyOf = (
  name: string,
  options: GroupSeed['options'],
  rules?: Partial<Omit<GroupSeed, 'name' | 'options'>>,
): GroupSeed => ({ name, options, minimum: 0, maximum: 0, ...rules });

export const dish = (
  name: string,
  price: number,
  picture: DishSeed['picture'],
  about: string,
  contains: DishSeed['contains'] = [],
  more?: Omit<DishSeed, 'name' | 'price' | 'picture' | 'about' | 'contains'>,
): DishSeed => ({ name, price, picture, about, contains, ...more });

/** A plain list of dishes makes one subcategory of the section's own name. */
export const section = (
  name: string,
  course: Course,
  more: Omit<SectionSeed, 'name' | 'course' | 'parts'>,
  dishes: DishSeed[] | SectionSeed['parts'],
): SectionSeed => ({
  name,
  course,
  parts: Array.isArray(dishes) ? { [name]: dishes } : dishes,
  ...more,
});
