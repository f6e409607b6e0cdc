import type { PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { LooseNumber, Missing, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { ApplePaySheet } from '#/platform/services/walletSheets/types';

/** What the start and the end of a payment tell analytics. It never holds a CVV or a token. */
export interface PaymentEvent {
  readonly store_id?: LooseNumber | Missing;
  readonly cart_id?: LooseNumber | Missing;
  /** The same two in the record of an outcome. */
  readonly storeID?: LooseNumber | Missing;
  readonly cartID?: LooseNumber | Missing;
  readonly is_instant_checkout?: boolean;
  readonly [field: string]: unknown;
}

/** How a payment by card or wallet sheet ended, or that it goes on elsewhere. */
export interface PaymentOutcome extends PaymentAnswer {
  /** The payment SDK's word; "Succeeded" is a success. */
  readonly status?: string;
  readonly userCancellation?: boolean;
  /** Under which a failure is recorded. */
  readonly paymentMode?: string;
  readonly eventObject?: ServerRecord;
  readonly isSavedCardTransaction?: boolean;
}

/** An order that a takeaway made, to be paid from one of the pages that its link opens. */
export interface LinkPaymentRequest {
  readonly payment: string;
  readonly orderId: LooseNumber;
  readonly store_id?: LooseNumber | Missing;
  readonly total?: LooseNumber | Missing;
  readonly isLoggedUser?: boolean;
  readonly customers_id?: LooseNumber | Missing;
  readonly phone?: string | Missing;
  readonly cvv?: string | Missing;
  /** The link itself; only the universal page has one. */
  readonly appLink?: string | Missing;
  readonly isFromPBL?: boolean;
  readonly merchant_id?: LooseNumber | Missing;
  readonly userID?: LooseNumber | Missing;
  readonly host?: string | Missing;
  readonly takeawayName?: string | Missing;
  readonly email?: string | Missing;
  readonly first_name?: string | Missing;
  readonly last_name?: string | Missing;
  readonly house_number?: string | Missing;
  readonly address_line1?: string | Missing;
  readonly address_line2?: string | Missing;
  readonly isLandscapeTabletWebDevice?: boolean;
}

/** A code is for one attempt, so it isn't kept. */
export type HeldLinkPayment = Partial<Omit<LinkPaymentRequest, 'cvv'>>;

/** The same on its way to being paid. */
export interface LinkedPayment extends Pick<LinkPaymentRequest, 'orderId' | 'total' | 'cvv'> {
  /** The link's short code. */
  readonly source?: string;
  readonly event: PaymentEvent;
  readonly isWide?: boolean;
}

/** An order that a wallet sheet pays: one behind a link, or the basket of somebody without an account. */
export interface SheetOrder extends Partial<Omit<LinkPaymentRequest, 'orderId'>> {
  readonly orderId?: LooseNumber | Missing;
  readonly isFromInstantCheckout?: boolean;
  readonly isFromBasketScreen?: boolean;
  readonly applePaySession?: ApplePaySheet;
}

/** A payment by wallet sheet. */
export interface SheetPayment {
  readonly paymentMode: string;
  /** The order that is paid. */
  readonly cartID: LooseNumber | Missing;
  readonly eventData?: PaymentEvent;
  /** In place of the basket's. */
  readonly total?: LooseNumber | Missing;
  /** False for somebody without an account: the wallet tells who pays. */
  readonly isLoggedUser?: boolean;
  /** The short code of an order behind a link. */
  readonly source?: string;
  readonly isFromInstantCheckout?: boolean;
  readonly applePaySession?: ApplePaySheet;
  readonly isFromBasketScreen?: boolean;
  readonly isLandscapeTabletWebDevice?: boolean;
}
