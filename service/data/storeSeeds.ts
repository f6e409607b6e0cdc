import type { FoodName } from '../pictures/foods.ts';
import type { Emblem } from '../pictures/lettering.ts';
import type { CUISINES } from './cuisines.ts';
import type { Weekday } from './menus/menuSeeds.ts';
import type { TownKey } from './towns.ts';
import type { WEEKS } from './weeks.ts';

export const MENU_VERSIONS = ['2', '3', '3.1', '3.5'] as const;
export type MenuVersion = (typeof MENU_VERSIONS)[number];

/** Percent off from an order value. */
export interface OfferSeed {
  readonly percent: number;
  readonly from: number;
  /** The week days on which it holds, 1 for Monday. */
  readonly days: string;
  /** "HH:mm"; all day without them. */
  readonly hours?: readonly [from: string, until: string];
  /** Its last day is always so many days ahead. */
  readonly daysLeft?: number;
  readonly isForFirstOrder?: boolean;
  readonly only?: 'delivery' | 'collection';
  readonly platform?: 'MOBILE' | 'WEB';
  /** The most that it takes off. */
  readonly atMost?: number;
}

/** What it asks and gives beside the prices of its dishes. */
export interface BillSeed {
  readonly bag?: number;
  readonly service?: number;
  readonly admin?: number;
  readonly surcharge?: number;
  readonly cardFee?: number;
  /** Further charges, by their label. */
  readonly others?: Readonly<Record<string, number>>;
  /** Percent off what is collected. */
  readonly collectionDiscount?: number;
  /** Without a percentage the prices include it. */
  readonly tax?: { readonly name: 'vat' | 'gst'; readonly percent?: number };
  /** The order value from which one dish of the free ones comes along. */
  readonly giftFrom?: number;
}

/** What it asks of an order before it can be paid. */
export interface CheckoutSeed {
  /** These two hold unless they are false: notes on a dish, and on the whole order. */
  readonly takesNotes?: boolean;
  readonly takesInstructions?: boolean;
  readonly demandsTip?: boolean;
  /** It has questions of its own. */
  readonly asksQuestions?: boolean;
  /** How many dishes of a tag one order may hold, and what they are called together. */
  readonly limits?: Readonly<Record<string, readonly [most: number, label: string]>>;
  /** It takes both without it. */
  readonly takesOnly?: 'cash' | 'card';
  /** Whose cards and wallet sheets it takes: "checkout" without it, nobody's with null. */
  readonly gateway?: 'adyen' | null;
  readonly barsCashForAlcohol?: boolean;
  /** How many orders a customer must have paid before he may pay cash. */
  readonly ordersBeforeCash?: number;
  /** An order for later is for a day, not for a time. */
  readonly takesDaysOnly?: boolean;
  /** The kitchen needs so many minutes more, and why. */
  readonly isBusy?: readonly [minutes: number, reason: string];
}

/** Its orders for later, where they don't simply follow its hours. Days count from today. */
export interface LaterSeed {
  /** From one time to the next; 15 without it. */
  readonly minutesASlot?: number;
  /** 14 without it. */
  readonly daysAhead?: number;
  /** A day that has the hours of another week, and one without orders for later. */
  readonly holiday?: readonly [inDays: number, week: keyof typeof WEEKS];
  readonly dayOff?: number;
  readonly noDeliveriesOn?: Weekday;
  /** From and until, each "HH:mm:ss": everything takes longer. */
  readonly rush?: readonly [from: string, until: string, moreMinutes: number];
  /** Deliveries and collections fill up apart. */
  readonly countsApart?: true;
}

/** What is written down of a takeaway; the rest follows from it and from the clock. */
export interface StoreSeed {
  readonly id: number;
  readonly name: string;
  readonly town: TownKey;
  readonly address: readonly [number: string, street: string, postcode: string];
  readonly at: readonly [latitude: number, longitude: number];
  readonly cuisines: readonly (keyof typeof CUISINES)[];
  /** Of its logo, banner and site; the colour must carry white text. Without an emblem the logo is a monogram. */
  readonly look: readonly [colour: string, emblem?: Emblem];
  /** On its banner and in its gallery, the best first. */
  readonly shows: readonly [FoodName, FoodName, FoodName, FoodName];
  readonly week: keyof typeof WEEKS;
  readonly rating: readonly [stars: number, reviews: number];
  /** Minutes until it comes, and until it can be fetched; null where that isn't offered. */
  readonly minutes: readonly [delivery: number | null, collection: number | null];
  readonly delivery: readonly [charge: number, minimumOrder: number];
  readonly about: string;
  /** Percent off every order. */
  readonly discount?: number;
  /** The order value from which `discount` holds. */
  readonly discountFrom?: number;
  readonly offers?: readonly OfferSeed[];
  readonly hygiene?: number;
  /** Of the scheme whose badge only says that it passed, without a badge, or not inspected yet. */
  readonly hygieneBadge?: 'pass' | 'none' | 'awaited';
  readonly brand?: string;
  readonly kind?: 'grocery' | 'gift';
  readonly isNew?: boolean;
  readonly franchiseId?: number;
  /** Whatever the hour, it opens again tomorrow; a text is what it says about that itself. */
  readonly isShutToday?: true | string;
  /** These five hold unless they are false; the pictures are its logo, its banner and its menu's. */
  readonly takesPreorders?: boolean;
  readonly hasPictures?: boolean;
  readonly hasBanner?: boolean;
  readonly showsReviews?: boolean;
  readonly isAccessible?: boolean;
  readonly hasOutsideDriver?: boolean;
  /** Its favourites' card leads to a web page in place of its menu. */
  readonly isOrderedByWebPage?: true;
  readonly asksPostcodeFirst?: boolean;
  /** Its minimum order is measured after charges and discounts, not before them. */
  readonly hasMinimumOnSubtotal?: false;
  readonly bill?: BillSeed;
  readonly checkout?: CheckoutSeed;
  readonly later?: LaterSeed;
  /** How many its gallery holds; 5 without it. */
  readonly photos?: number;
  /** Its page tells neither a phone number nor where it is on the map. */
  readonly hasContact?: false;
  /** It is closed on one day, always so many days ahead. */
  readonly holidayIn?: number;
  /** People eat there too: it has tables to order at and to book, and events. */
  readonly hasTables?: true;
  /** Buy-one offers pair over the whole menu, not only within a subcategory. */
  readonly pairsAcrossMenu?: boolean;
  /** 3 without it. */
  readonly menuVersion?: MenuVersion;
}
