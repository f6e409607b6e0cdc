import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { StoreTable } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { notFound } from '../answers.ts';
import type { StoreSeed } from '../data/storeSeeds.ts';
import type { Destination } from '../destination.ts';
import type { Tip } from '../pricing/priceBill.ts';
import type { Line } from '../pricing/priceLines.ts';

export interface CartLine extends Line {
  readonly comments: string;
  readonly sequence: number;
  /** In a group order, whose it is. */
  readonly memberId?: LooseNumber;
}

export type CartService = 'delivery' | 'collection' | 'restaurant' | 'waiting';

/** Several people fill one cart, and its creator pays. */
export interface CartGroup {
  readonly name: string;
  readonly status: 'ACTIVE' | 'LOCKED' | 'CANCELLED';
  /** The menu's address, and the short one that leads to it. */
  readonly longUrl: string;
  readonly shortUrl: string;
}

export interface Cart {
  readonly id: number;
  readonly store: StoreSeed;
  readonly service: CartService;
  readonly isFromSite: boolean;
  readonly lines: readonly CartLine[];
  readonly paymentMode: string;
  readonly customerId: number | null;
  readonly couponCode: string;
  readonly usesPoints: boolean;
  readonly tip?: Tip;
  readonly giftCard?: string;
  /** "YYYY-MM-DD HH:mm:ss" on the takeaway's clock; null for as soon as possible. */
  readonly slot: string | null;
  readonly address?: Destination;
  /** Where it is eaten, at the restaurant or at one of its events. */
  readonly table?: StoreTable;
  readonly isEvent?: boolean;
  readonly comments: string;
  /** To the takeaway's own questions. */
  readonly answers?: readonly CustomFieldAnswer[];
  /** For a customer whose account has no number. */
  readonly phone?: string;
  readonly group?: CartGroup;
}

const FIRST_CART_ID = 500_001;
const FIRST_LINE_ID = 7_000_001;

/** The baskets of all devices; each change makes a new record. */
export function createCarts() {
  const carts = new Map<string, Cart>();
  const ordered = new Map<string, Cart>();
  let nextId = FIRST_CART_ID;
  let nextLineId = FIRST_LINE_ID;

  function get(id: string) {
    const cart = carts.get(id);
    if (!cart) throw notFound('Request Order resource cannot be found');
    return cart;
  }

  function keep(cart: Cart) {
    carts.set(String(cart.id), cart);
    return cart;
  }

  return {
    get,
    find: (id: string) => carts.get(id),
    /** The link to a group outlives its cart. */
    findEver: (id: string) => carts.get(id) ?? ordered.get(id),
    keep,
    all: (): readonly Cart[] => [...carts.values()],

    open: (
      start: Pick<Cart, 'store' | 'service' | 'isFromSite' | 'customerId'> & Partial<Cart>,
    ): Cart =>
      keep({
        lines: [],
        paymentMode: 'CARD',
        couponCode: '',
        usesPoints: false,
        slot: null,
        comments: '',
        ...start,
        id: start.id ?? nextId++,
      }),

    newId: () => nextId++,

    /** What has become an order is no cart any more. */
    close(cart: Cart) {
      ordered.set(String(cart.id), cart);
      carts.delete(String(cart.id));
    },

    line({ lines }: Cart, id: string) {
      const line = lines.find((candidate) => String(candidate.id) === id);
      if (!line) throw notFound('Request OrderItem resource cannot be found');
      return line;
    },

    newLine: (fields: Omit<CartLine, 'id'>): CartLine => ({ ...fields, id: nextLineId++ }),
  };
}

export type Carts = ReturnType<typeof createCarts>;
