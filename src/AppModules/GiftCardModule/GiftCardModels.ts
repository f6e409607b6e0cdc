import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

export interface GiftCardBalance {
  readonly giftCardBalance?: string;
  readonly cardRefId?: string;
  readonly cardCode?: boolean;
}

export interface GiftCardCartData {
  readonly cardRefId?: string;
  readonly cardCode: boolean;
  readonly amount?: number;
  readonly giftCardServiceProvider?: string;
  readonly clientId?: LooseNumber | null;
  readonly franchiseId?: LooseNumber | null;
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
