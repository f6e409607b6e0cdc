import type { BasketRecord } from '#/AppModules/BasketModule/BasketModels';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { ItemReview } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { RefundRequestEntry } from '#/AppModules/OrderManagementModule/RefundModels';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import { notFound } from '../answers.ts';
import { LINK_SAMPLES, type LinkedOrder, type LinkSample } from '../data/linkedOrders.ts';
import { type Item, itemNamed } from '../data/menus/buildMenu.ts';
import { MINUTE, type OrderTimes } from '../orders/life.ts';
import { newOrder } from '../orders/newOrder.ts';
import { createPastOrders, type PastWanted } from '../orders/pastOrders.ts';
import { isGiven } from '../orders/reviews.ts';
import { type Pence, sum } from '../pricing/money.ts';
import type { Bill } from '../pricing/priceBill.ts';
import { type PricedCart, priceCart, type Till } from '../pricing/priceCart.ts';
import { knownStore } from '../requestedStore.ts';
import type { Cart, Carts } from './carts.ts';

/** What was taken of each kind, in whole pence. */
export interface Paid {
  readonly card: Pence;
  readonly wallet: Pence;
  readonly cash: Pence;
  readonly giftCard: Pence;
}

export type Way =
  'CASH' | 'CARD' | 'WALLET' | 'PARTIAL_PAYMENT' | 'GOOGLE_PAY' | 'APPLE_PAY' | 'FREE';

/** Who orders without an account; the token is the key to this one order. */
export interface Guest {
  readonly first_name: string;
  readonly last_name: string;
  readonly email: string;
  readonly phone: string;
  readonly token: string;
}

export interface Placing {
  readonly cart: Cart;
  /** As `priceCart` gave it for the way that was used; its bill is kept as it is. */
  readonly priced: PricedCart;
  readonly way: Way;
  readonly paid: Paid;
  readonly guest?: Guest;
  /** Which kind of app or till made the order; a linked order knows its own. */
  readonly productId?: number;
  /** Opens the receipt for who isn't signed in; a guest has his own. */
  readonly token?: string;
  /** The table, or the seat at an event. */
  readonly table?: string;
  readonly isEvent?: boolean;
  /** Brought by another firm, whose drivers don't say where they are. */
  readonly hasOutsideDriver?: boolean;
  /** Some takeaways write it in another way. */
  readonly sending?: string;
  /** What a sample shows, for whoever is at the desk. */
  readonly about?: string;
}

export interface Cancellation {
  readonly by: 'client' | 'consumer';
  readonly reasonId: string;
  readonly reason: string;
}

/** What the takeaway gave in place of a line, if anything. */
export interface Substitution {
  readonly replacedBy?: Pick<Item, 'name' | 'price'>;
  readonly refunded: Pence;
}

/** What the customer says did not come, and what he was given for it. */
export interface Claim {
  readonly entries: readonly RefundRequestEntry[];
  readonly worth: Pence;
  readonly at: number;
  readonly paid?: { readonly amount: Pence; readonly at: number };
}

export type CardOrWallet = 'CARD' | 'WALLET';

export interface PlacedOrder extends Omit<Placing, 'priced' | 'productId'> {
  /** Its cart had the same one. */
  readonly id: number;
  readonly customerId: number | null;
  readonly productId: number;
  /** What was charged, to the penny, and as the apps read it. */
  readonly bill: Bill;
  readonly record: BasketRecord;
  readonly times: OrderTimes;

  readonly cancelled?: Cancellation;
  readonly review: ReviewRecord | null;
  /** What the customer said of single lines. */
  readonly itemReviews?: readonly ItemReview[];
  /** By the line's id. */
  readonly substitutions: Readonly<Record<string, Substitution>>;
  readonly claim?: Claim;
  /** Of the card's share, what waits for the customer to say where it goes; and what he said. */
  readonly undecided: Pence;
  readonly refundTo?: CardOrWallet;
  /** The takeaway was asked when it will come. */
  readonly asked?: { readonly at: number; readonly answer?: 'time' | 'refused' };
}

export const paidIn = ({ card, wallet, cash, giftCard }: Paid): Pence =>
  sum([card, wallet, cash, giftCard]);

const FIRST_LINK_ID = 900_001;
const JUST_NOW = 5 * MINUTE;
const LONG_AGO = 90 * MINUTE;
const TOO_BUSY = {
  by: 'client',
  reasonId: '4',
  reason: 'The takeaway is too busy for this order.',
} as const;

/** Every order that was placed, and those that wait to be paid by a link. */
export function createOrders(till: Till, carts: Carts) {
  const placed = new Map<string, PlacedOrder>();
  const links: LinkedOrder[] = [];
  const linkOf = (id: number) => links.find((link) => link.id === id);
  const past = createPastOrders(till.now());
  const answers = new Map<string, readonly CustomFieldAnswer[]>();
  const listeners = new Set<(order: PlacedOrder) => void>();
  let areNewHeld = false;

  /** The sample orders of a customer are made when somebody asks for them: some have many. */
  function bringPast(wanted: PastWanted) {
    for (const order of past.take(wanted)) {
      placed.set(String(order.id), order);
      if (order.answers) answers.set(String(order.id), order.answers);
    }
  }

  function keep(order: PlacedOrder) {
    placed.set(String(order.id), order);
    for (const listener of listeners) listener(order);
    return order;
  }

  function place(placing: Placing): PlacedOrder {
    const productId = placing.productId ?? linkOf(placing.cart.id)?.productId;
    const order = newOrder({ ...placing, productId }, till.now());
    const heldAt = areNewHeld ? till.now() : null;
    return keep({ ...order, times: { ...order.times, heldAt } });
  }

  /** Writes an order down as a takeaway does who then sends a link for it. */
  function addLink(sample: LinkSample): LinkedOrder {
    const id = FIRST_LINK_ID + links.length;
    const { code, storeId, dishes, fate, customerId = null, more } = sample;
    const isFurther = links.some((link) => link.code === code);
    const link = {
      ...sample,
      id,
      shortCode: isFurther ? `${code}${id - FIRST_LINK_ID}` : code,
      placedAt: till.now() - (fate === 'expired' ? LONG_AGO : JUST_NOW),
    };
    links.push(link);

    const store = knownStore(storeId);
    const menu = till.menus.of(store);
    const lines = Object.entries(dishes).map(([name, quantity], at) =>
      carts.newLine({
        item: itemNamed(menu, name),
        quantity,
        addOns: [],
        comments: '',
        sequence: at + 1,
      }),
    );
    const start = { id, store, lines, service: 'collection', isFromSite: false } as const;
    const cart = carts.open({ ...start, customerId, ...more });
    if (fate !== 'paid' && fate !== 'cancelled') return link;
    const priced = priceCart(cart, till);
    const paid = { card: priced.bill.total, wallet: 0, cash: 0, giftCard: 0 };
    const order = place({ cart, priced, way: 'CARD', paid });
    if (fate === 'cancelled') keep({ ...order, cancelled: TOO_BUSY });
    return link;
  }
  for (const sample of LINK_SAMPLES) addLink(sample);

  function linked(fits: (order: LinkedOrder) => boolean) {
    const order = links.find(fits);
    if (!order) throw notFound('This order could not be found.');
    return order;
  }

  return {
    place,
    all: (): readonly PlacedOrder[] => [...placed.values()],
    placed(id: string | number): PlacedOrder | undefined {
      bringPast({ id: Number(id) });
      return placed.get(String(id));
    },
    /** The newest first. */
    ofCustomer(customerId: number): readonly PlacedOrder[] {
      bringPast({ customerId });
      return [...placed.values()]
        .filter((order) => order.customerId === customerId)
        .toSorted((one, other) => other.times.placedAt - one.times.placedAt);
    },
    /** What customers wrote of their orders at one takeaway. */
    reviewsAt(storeId: number): readonly ReviewRecord[] {
      bringPast({ hasReviews: true });
      return [...placed.values()]
        .filter(({ cart }) => cart.store.id === storeId)
        .map(({ review }) => review)
        .filter(isGiven);
    },
    /** But for those that were cancelled. The past ones aren't made for it, which takes its time. */
    countOf: (customerId: number) =>
      past.countOf(customerId) +
      [...placed.values()].filter((order) => order.customerId === customerId && !order.cancelled)
        .length,
    /** The one whose receipt a token opens. */
    withToken(token: string): PlacedOrder | undefined {
      bringPast({ token });
      return token ? [...placed.values()].find((order) => order.token === token) : undefined;
    },
    /** What was answered to the takeaway's own questions. */
    answersOf(id: string): readonly CustomFieldAnswer[] {
      bringPast({ id: Number(id) });
      return answers.get(id) ?? [];
    },
    keepAnswers: (id: string, given: readonly CustomFieldAnswer[]) => void answers.set(id, given),

    /** An order changes only by a new record. */
    keep,
    remove: ({ id }: PlacedOrder) => void placed.delete(String(id)),
    /** Hears of every order that is placed or changed. */
    listen: (listener: (order: PlacedOrder) => void) => void listeners.add(listener),

    /** Whether a new order waits until its takeaway lets it go on. */
    holdsNew: () => areNewHeld,
    holdNew(isOn: boolean) {
      areNewHeld = isOn;
    },

    links: (): readonly LinkedOrder[] => links,
    addLink,
    linkOf,
    /** An order that a takeaway sent a link for; these two refuse what no link leads to. */
    linked: (id: string) => linked((order) => String(order.id) === id),
    byShortCode: (code: string) => linked(({ shortCode }) => shortCode === code),
  };
}

export type Orders = ReturnType<typeof createOrders>;
