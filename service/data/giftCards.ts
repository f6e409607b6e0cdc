import { V2_STORE_ID } from './storesAllNight.ts';

export interface GiftCard {
  /** As people type it. */
  readonly code: string;
  /** What carts name it by when its provider doesn't tell them the code. */
  readonly reference: string;
  /** "vantor" knows its cards by their reference alone. */
  readonly provider: 'vantor' | 'cratewise';
  readonly worth: number;
  /** In whose currency; without it the United Kingdom. */
  readonly countryId?: number;
  /** The takeaway that sold it, when no other takes it. */
  readonly storeId?: number;
}

export const GIFT_CARDS: readonly GiftCard[] = [
  { code: 'YV05-GIFT-CARD-0005', reference: 'gc-1001', provider: 'cratewise', worth: 5 },
  { code: 'YV25-GIFT-CARD-0025', reference: 'gc-1002', provider: 'cratewise', worth: 25 },
  { code: 'YV99-GIFT-CARD-0100', reference: 'gc-1003', provider: 'vantor', worth: 100 },
  { code: 'YV00-GIFT-CARD-0000', reference: 'gc-1004', provider: 'cratewise', worth: 0 },
  {
    code: 'YVNO-GIFT-CARD-0015',
    reference: 'gc-1005',
    provider: 'vantor',
    worth: 15,
    storeId: V2_STORE_ID,
  },
];
