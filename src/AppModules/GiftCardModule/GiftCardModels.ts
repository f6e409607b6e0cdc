import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** A takeaway, or all of a franchise. */
export interface GiftCardOwner {
  readonly clientId?: LooseNumber | null;
  readonly franchiseId?: LooseNumber | null;
}

export interface GiftCardQuestion extends GiftCardOwner {
  readonly cardCode: string;
  readonly captchaResponse?: string;
}

/** What the gift-card service knows of a card. */
export interface GiftCardLookup {
  readonly data?: {
    readonly currentBalance?: number;
    /** Some providers know a card by its code, the others by their reference. */
    readonly cardCode?: string | null;
    readonly cardRefId?: string;
    readonly giftCardServiceProvider?: string;
  } | null;
}

export interface GiftCardBalance {
  readonly giftCardBalance?: string;
  readonly cardRefId?: string;
  readonly cardCode?: boolean;
}

export interface GiftCardCartData extends GiftCardOwner {
  readonly cardRefId?: string;
  readonly cardCode: boolean;
  readonly amount?: number;
  readonly giftCardServiceProvider?: string;
}

export interface GiftCardState {
  readonly giftCardEnabled: unknown;
  /** The applied code as it was typed; a text here means that a gift card pays. */
  readonly giftCardCode: string;
  readonly total?: LooseNumber;
  /** What the last lookup told the user: a text, or an error. */
  readonly giftCardResp: string | { readonly error: string };
  readonly giftCard: string;
  readonly giftCardBalance?: string;
  readonly giftCardServiceProvider?: string;
  readonly cardRefId?: string;
  readonly loaderStatus: boolean;
  /** Whether the service knows the card by `cardCode` and not by `cardRefId`. */
  readonly cardCode?: boolean;
  readonly amount?: number;
}
