import type { AccountVerified } from '#/AppModules/AuthModule/AuthModels';
import type {
  LinkedReceipt,
  OrderReceipt,
} from '#/AppModules/OrderManagementModule/OrderManagementModels';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type {
  PaidOrder,
  PaymentPayload,
} from '#/AppModules/QuickCheckoutModule/QuickCheckoutModels';
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type {
  LooseFlag,
  LooseNumber,
  Missing,
  Outcome,
} from '#/K3VBaseModule/Network/ServerModels';
import type { ApplePaySheet } from '#/platform/services/walletSheets/types';
import type { OrderChangeAnswer } from './BasketModels';

/** All that the way to pay follows from. */
export interface PaymentModeRecord {
  readonly storeResponse: StoreConfiguration | Missing;
  readonly countryBaseFeatureGateResponse: FeatureGateSet | Missing;
  readonly walletBalance: LooseNumber | Missing;
  readonly totalAmount: LooseNumber | Missing;
  /** The user's own choice. */
  readonly userPaymentMode: string | Missing;
  /** What the user pays with by default, as his profile says. */
  readonly defaultPaymentMode?: string | Missing;
  readonly savedCardDetails: readonly SavedCard[] | Missing;
  /** False only for a chosen card that has expired. */
  readonly isValidCardId: boolean;
  readonly walletOption?: boolean;
  readonly showApplePay?: boolean;
  readonly showGooglePay?: boolean;
  /** The code of a gift card that is applied. */
  readonly isGiftCard: string | Missing;
}

/** A payment on its way; it waits in this form while an address is added. Never stored: see `cvv`. */
export interface PaymentAction {
  readonly isGroupOrderCashPayment?: boolean;
  readonly paymentType?: string | null;
  readonly showToastMessage?: unknown;
  readonly isLandscapeTabletWebDevice?: boolean;
  readonly proceedCheckout?: boolean;
  readonly cvv?: string | null;
  readonly isFromInstantCheckout?: boolean;
  readonly paymentPayload?: PaymentPayload;
  /** A browser makes it in the press itself. */
  readonly applePaySession?: ApplePaySheet;
  readonly isFromBasketScreen?: boolean;
  /** The payer has only chosen a new card: its page opens, but nothing is ordered without it. */
  readonly isCardChoice?: boolean;
  /** Noted by the first check; it stays with the payment while the payer adds an address. */
  readonly order?: PaidOrder;
}

/** The same once it is known what is paid. */
export interface PressedPayment extends PaymentAction {
  readonly order: PaidOrder;
}

export interface PaymentProviderAnswer extends Outcome {
  /** The gateway's name, as "checkout" or "adyen". */
  readonly data?: { readonly dw_gateway?: string | null };
}

/** Whose a phone number is, and whether a code has to prove it; wrapped or not. */
export interface AccountVerifyAnswer extends AccountVerified {
  readonly account_verified?: AccountVerified;
}

/** The order of a pay link, by the link's code or by its own id. */
export interface PayByLinkTarget {
  readonly short_code?: string | null;
  readonly order_id?: LooseNumber | null;
}

/** The order behind a payment link, wrapped unless it can't be paid. */
export interface PayByLinkAnswer extends LinkedReceipt {
  readonly basket?: OrderReceipt;
}

/** How a payment went, or the page on which it goes on. */
export interface PaymentAnswer extends Outcome {
  readonly url?: string;
  /** The reason, or what has sold out meanwhile. */
  readonly message?: string | OrderChangeAnswer;
  readonly verifyToken?: string;
}

/** Whether the takeaway's rules allow what is in the basket; `data.status` false stops the order. */
export interface TaggedItemsAnswer extends Outcome {
  readonly data?: { readonly status?: LooseFlag; readonly message?: string };
}
