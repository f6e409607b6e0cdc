import type { PaymentAction, PaymentAnswer } from '#/AppModules/BasketModule/BasketPaymentModels';
import type { GiftCardBlock } from '#/AppModules/BasketModule/BasketUpdateModels';
import type { EventConfirmation } from '#/AppModules/EventOrderModule/EventOrderModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { ApplePaySheet } from '#/platform/services/walletSheets/types';
import type { Way } from './Utils/waysToPay';

/** What names an order, wherever its customer is by now. */
export interface OrderName {
  /** An order keeps the id of the cart that it was. */
  readonly id: LooseNumber;
  readonly storeId: LooseNumber | Missing;
}

/**
 * The order that is being paid, as it was at the press. Every step is handed it: whoever pays may look
 * at another takeaway meanwhile, or fill another basket.
 */
export interface PaidOrder extends OrderName {
  /** A link leads to an order that its takeaway has made, a kiosk's request to one that it has entered. */
  readonly origin: 'basket' | 'link' | 'kiosk';
  /** Of the takeaway. */
  readonly host?: string;
  readonly storeName?: string;
  /** A link's short code. */
  readonly source?: string;
  readonly payer: {
    readonly id?: LooseNumber | Missing;
    readonly phone?: string | Missing;
    /** How he pays. */
    readonly mode?: Way | Missing;
  };
  /** The event for which it is. */
  readonly event?: Omit<EventConfirmation, 'orderId'>;
  /** That helps to pay a basket. */
  readonly giftCard?: GiftCardBlock;
  /** Of a basket. */
  readonly shown?: ShownOrder;
}

/** All that a page says of the basket which it offers to pay: nothing else is paid. */
export interface ShownOrder {
  readonly dishes: string;
  readonly total: LooseNumber;
  readonly orderType: string;
  /** Null is as soon as possible. */
  readonly slot: string | null;
  /** The address, the table or the seat; empty where it is still to be chosen. */
  readonly place: string;
  readonly notes: string;
  /** Which saved card pays, and what the wallet gives beside it or another way. */
  readonly purses: string;
}

/** What analytics hears of a payment beside its order. It never holds a CVV or a token. */
export interface PaymentEvent {
  readonly isInstantCheckout?: boolean;
  readonly isFromPBL?: boolean;
  // Why there is no order.
  readonly errorMessage?: unknown;
  readonly endpointError?: unknown;
  readonly type?: string;
  readonly error?: string;
  readonly response?: string;
}

/** How a payment by card or wallet sheet ended, or that it goes on elsewhere. */
export interface PaymentOutcome extends PaymentAnswer {
  /** The payment SDK's word; "Succeeded" is a success. */
  readonly status?: string;
  readonly userCancellation?: boolean;
  /** Under which a failure is recorded. */
  readonly paymentMode?: string;
  readonly eventObject?: PaymentEvent;
  readonly isSavedCardTransaction?: boolean;
}

/** An order that a takeaway made, to be paid from one of the pages that its link opens. */
export interface LinkPaymentRequest {
  readonly payment: Way;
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
  /** A browser makes it in the press itself. */
  readonly applePaySession?: ApplePaySheet;
}

/** Code and sheet are for one attempt, so they aren't kept. */
export type HeldLinkPayment = Partial<Omit<LinkPaymentRequest, 'cvv' | 'applePaySession'>>;

/** What a press by somebody without an account tells of the basket. */
export interface PaymentPayload {
  readonly payment?: string;
  readonly orderId?: LooseNumber | Missing;
  readonly customers_id?: string;
  readonly phone?: string;
  readonly store_id?: LooseNumber | Missing;
  readonly isLoggedUser?: boolean;
  /** The device's wallet pays, and names the payer. */
  readonly isFromInstantCheckout?: boolean;
}

/** How an order is paid: what each way to pay gets beside it. */
export interface ChosenPayment
  extends Pick<
    PaymentAction,
    'cvv' | 'isFromInstantCheckout' | 'applePaySession' | 'isLandscapeTabletWebDevice'
  > {
  readonly paymentType: string;
  /** In place of the basket's. */
  readonly total?: LooseNumber | Missing;
  /** False for somebody without an account: the wallet tells who pays. */
  readonly isLoggedUser?: boolean;
  /** The link of the order, whose own page takes the payment when the app gets none. */
  readonly appLink?: string | Missing;
}
