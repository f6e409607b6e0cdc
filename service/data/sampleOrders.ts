import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import type { Cart, CartService } from '../state/carts.ts';
import type { Cancellation, Placing, Way } from '../state/orders.ts';
import type { SavedAddress } from './addresses.ts';

export interface SampleDish {
  readonly name: string;
  readonly quantity?: number;
  /** Add-ons by name; where a choice is asked for and none named, the usual one is taken. */
  readonly with?: readonly string[];
  readonly note?: string;
  /** The menu has lost it; then it was like this one. */
  readonly wasSoldAs?: string;
}

type Kind = Pick<
  Placing,
  'about' | 'guest' | 'hasOutsideDriver' | 'isEvent' | 'productId' | 'sending' | 'table' | 'token'
>;

/** An order as the samples write it down. */
export interface SampleOrder extends Kind {
  readonly id: number;
  readonly storeId: number;
  readonly dishes: readonly SampleDish[];
  readonly customerId?: number;
  /** "delivery" without it. */
  readonly service?: CartService;
  /** How many minutes after the order its time was, if the customer chose one. */
  readonly dueAfter?: number;
  readonly cart?: Partial<
    Pick<
      Cart,
      'address' | 'comments' | 'couponCode' | 'giftCard' | 'isFromSite' | 'tip' | 'usesPoints'
    >
  >;
  /** "CARD" without it. */
  readonly way?: Way;
  /** In pence, of one that was paid from the wallet in part. */
  readonly fromWallet?: number;
  readonly answers?: readonly CustomFieldAnswer[];
  /** Written an hour after the meal. */
  readonly review?: Omit<ReviewRecord, 'date' | 'updated_at'>;
  readonly cancelled?: Cancellation;
  readonly firstReplacedBy?: string;
}

/** The fields of a cart that goes there. */
export const cartTo = ({ latitude, longitude, postcode, ...address }: SavedAddress) => ({
  address: {
    ...address,
    postcode: String(postcode),
    latitude: Number(latitude),
    longitude: Number(longitude),
  },
});
