import type { Cart } from '../state/carts.ts';
import { DEMO_ID, SAVER_ID } from './people.ts';
import { CUSTOMER_STORE_ID, STORES } from './stores.ts';
import { V2_STORE_ID } from './storesAllNight.ts';

const BY_PHONE = 1;
const AT_THE_TILL = 3;
const AT_A_KIOSK = 29;
const WITHOUT_CARDS = STORES.find(({ checkout }) => checkout?.takesOnly === 'cash');

/** An order that a takeaway wrote down itself, and sent a link to pay it. */
export interface LinkSample {
  /** The short code of its first link; a further one has a number behind it. */
  readonly code: string;
  /** For the start page, which lists them. */
  readonly about: string;
  readonly storeId: number;
  readonly productId: number;
  readonly customerId?: number;
  /** How many of each, by name. */
  readonly dishes: Readonly<Record<string, number>>;
  /** What has become of it before anybody opens the link. */
  readonly fate?: 'paid' | 'cancelled' | 'processing' | 'expired';
  readonly more?: Pick<Partial<Cart>, 'service' | 'address' | 'couponCode' | 'tip'>;
}

const byPhone = { storeId: CUSTOMER_STORE_ID, productId: BY_PHONE };
const atTheTill = { storeId: CUSTOMER_STORE_ID, productId: AT_THE_TILL };

/** Their ids follow from their places: the first one has 900001. */
export const LINK_SAMPLES: readonly LinkSample[] = [
  {
    ...byPhone,
    code: 'pay1',
    about: 'taken by phone, for whoever has the link',
    dishes: { Minestrone: 2, 'Caprese Salad': 1, Cola: 2 },
  },
  { ...byPhone, code: 'paid', about: 'paid already', fate: 'paid', dishes: { Minestrone: 1 } },
  { ...byPhone, code: 'old1', about: 'expired', fate: 'expired', dishes: { Minestrone: 3 } },
  {
    code: 'kiosk',
    about: 'from a kiosk: it takes on who opens it',
    storeId: CUSTOMER_STORE_ID,
    productId: AT_A_KIOSK,
    dishes: { 'Caprese Salad': 1, Cola: 1 },
  },
  {
    ...atTheTill,
    code: 'mine',
    about: 'the demo customer’s, above the wallet’s balance',
    customerId: DEMO_ID,
    dishes: { Minestrone: 1, 'Caprese Salad': 1 },
  },
  {
    ...atTheTill,
    code: 'soup',
    about: 'the demo customer’s, which the wallet covers',
    customerId: DEMO_ID,
    dishes: { Minestrone: 1 },
  },
  {
    ...atTheTill,
    code: 'theirs',
    about: 'saver@yumvia.test’s',
    customerId: SAVER_ID,
    dishes: { Minestrone: 2 },
  },
  {
    code: 'cash',
    about: 'the demo customer’s, from a takeaway without cards',
    storeId: WITHOUT_CARDS?.id ?? CUSTOMER_STORE_ID,
    productId: AT_THE_TILL,
    customerId: DEMO_ID,
    dishes: { Cola: 2 },
  },
  {
    code: 'bill',
    about: 'the demo customer’s, with every row that a bill can have',
    storeId: V2_STORE_ID,
    productId: AT_THE_TILL,
    customerId: DEMO_ID,
    dishes: { Fries: 2, Cola: 1, Coleslaw: 1 },
    more: {
      service: 'delivery',
      address: { house_number: '12', address_line1: 'Marygate', postcode: 'YO30 7BH' },
      couponCode: 'TASTY10',
      tip: { amount: 150 },
    },
  },
  {
    ...atTheTill,
    code: 'stopped',
    about: 'cancelled by the takeaway',
    fate: 'cancelled',
    dishes: { Minestrone: 1 },
  },
  {
    ...atTheTill,
    code: 'busy',
    about: 'whose card is still being charged',
    fate: 'processing',
    dishes: { Minestrone: 1 },
  },
];

export interface LinkedOrder extends LinkSample {
  /** Its cart has the same one. */
  readonly id: number;
  readonly shortCode: string;
  /** Milliseconds since 1970. */
  readonly placedAt: number;
}
