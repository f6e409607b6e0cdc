import type { AddressState } from '#/AppModules/AddressModule/AddressModels';
import type {
  BasketRecord,
  LeftGroup,
  OrderChangeAnswer,
  PriceRow,
  TipRow,
} from '#/AppModules/BasketModule/BasketModels';
import type { BasketState } from '#/AppModules/BasketModule/BasketState';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { GiftCardState } from '#/AppModules/GiftCardModule/GiftCardModels';
import type { AddOnOption } from '#/AppModules/MenuModule/AddOnModels';
import type { PreorderState } from '#/AppModules/PreorderModule/PreorderModels';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import type { Way } from '#/AppModules/QuickCheckoutModule/Utils/waysToPay';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import type { AppState } from '#/K3VBaseModule/AppState/AppModels';
import type { EnvConfigState } from '#/K3VBaseModule/AppState/EnvConfigReducer';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type {
  LooseFlag,
  LooseNumber,
  Missing,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';
import type {
  RefundLogEntry,
  RefundOptions,
  RefundRequestEntry,
  RefundStatus,
} from './RefundModels';
import type { GameMatch, MatchPrediction } from './ScoreGameModels';

/** The takeaway of an order; `getOrderStoreId` says false for one that has none. */
export type StoreIdOfOrder = LooseNumber | false | Missing;

/** Who ordered, with the address that it goes to. */
export interface OrderCustomer {
  readonly id?: LooseNumber | null;
  readonly firstname?: string;
  readonly lastname?: string;
  readonly email?: string;
  readonly phone?: string;
  readonly houseno?: LooseNumber;
  readonly flat?: string;
  readonly address1?: string;
  readonly address2?: string;
  readonly area?: string;
  readonly postcode?: string;
  readonly is_first_order?: unknown;
}

export interface OrderAddress extends Omit<OrderCustomer, 'is_first_order'> {
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  /** The customer tells it to the driver. */
  readonly deliveryPin?: LooseNumber | null;
}

interface Driver {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly phone?: string;
  readonly image?: string;
}

/** One order as the service lists it, or in full. */
export interface OrderRecord {
  readonly id?: LooseNumber;
  /** What the takeaway calls it; it is shown where the order is fetched. */
  readonly order_no?: LooseNumber;
  /** "0" to "6"; texts are compared character by character, so "3.5" is above "3". */
  readonly status?: string;
  readonly store?: StoreConfiguration | null;
  readonly host?: string;
  /** The takeaway's own time, "YYYY-MM-DD HH:mm:ss", as all times of an order. */
  readonly order_placed_on?: string;
  readonly delivery_time?: string | null;
  /** Begins with "0000" unless the customer chose a time. */
  readonly pre_order_time?: string | null;
  readonly asap_order_time?: string | null;
  readonly isEventOrder?: LooseFlag;
  /** Minutes that the takeaway needs. */
  readonly wait?: LooseNumber | null;
  readonly time_zone?: string;
  /** The same, in the list of recent orders. */
  readonly timeZone?: string;
  readonly sending?: string;
  /** "restaurant", "grocery" or "gift". */
  readonly businessType?: string;
  readonly total?: LooseNumber;
  readonly total_paid_by_card?: LooseNumber;
  readonly total_paid_by_wallet?: LooseNumber;
  readonly online_discount_value?: LooseNumber;
  readonly payment?: LooseNumber | null;
  readonly currency?: LooseNumber;
  /** Which kind of app or till made the order. */
  readonly product_id?: LooseNumber;
  readonly cancel_reason_id?: LooseNumber | null;
  readonly cancel_reason_message?: string | null;
  readonly cancel_reason_message_v2?: string | null;
  /** "consumer" or "client", which is the takeaway. */
  readonly cancelled_by?: string | null;
  readonly driver_id?: LooseNumber | null;
  readonly driver?: Driver | null;
  readonly review?: ReviewRecord | null;
  readonly delivery_address?: OrderAddress | null;
  /** Where it goes; of an order that a payment link leads to, the whole address. */
  readonly postcode?: string;
  readonly houseno?: string;
  readonly address1?: string;
  readonly address2?: string;
  readonly latitude?: LooseNumber;
  readonly longitude?: LooseNumber;
  /** Kept from the latest details. */
  readonly deliveryPin?: string;
  readonly refund_request_log?: readonly RefundLogEntry[] | RefundLogEntry | null;
  readonly summary?: OrderSummary | null;
}

/** An item of a past order; its `id` is the menu's. */
export interface SummaryItem {
  readonly id?: LooseNumber;
  readonly name?: string;
  readonly quantity?: LooseNumber;
  readonly addons?: readonly AddOnOption[];
}

export interface OrderSummary {
  readonly items?: readonly SummaryItem[];
  /** Dishes that the menu no longer has. */
  readonly missing_items?: readonly SummaryItem[];
}

export interface OrderDetails extends Outcome {
  readonly data?: OrderRecord | null;
}

/** What the customer said of one line. */
export interface ItemReview {
  readonly id?: LooseNumber;
  /** The line's. */
  readonly cart_id?: LooseNumber;
  /** 5 for a like, 1 for a dislike. */
  readonly value?: LooseNumber;
}

type BillRow = 'item' | 'total' | 'sub_total' | 'vat' | 'carry_bag' | 'restaurant_service_charge';
type ChargeRow = 'admin_fee' | 'surcharge' | 'charges' | 'delivery_charge' | 'driver_tip';
type DiscountRow = 'online_discount' | 'collection_discount' | 'coupon' | 'redeem_amount';
type FurtherRow = 'cart_discounts' | 'gift_card' | 'comments' | 'currency_symbol';

/** What a receipt tells in another form than the list. */
type OwnForm = 'store' | 'total' | 'total_paid_by_card' | 'total_paid_by_wallet';

/** An order with its lines and its bill. */
export interface OrderReceipt
  extends Omit<OrderRecord, OwnForm>,
    Pick<BasketRecord, BillRow | ChargeRow | DiscountRow | FurtherRow> {
  /** An order type, as `sending`. */
  readonly type?: string;
  readonly store?: (StoreConfiguration & { readonly contact_no?: string }) | null;
  readonly store_id?: LooseNumber;
  readonly store_name?: string;
  readonly customer_id?: LooseNumber | null;
  readonly customer?: OrderCustomer | null;
  /** The table, or the box at an event. */
  readonly table_name?: string | null;
  /** "ONLINE" or "OFFLINE". */
  readonly online_offline?: string;
  readonly cart_charge?: {
    readonly card_service_fee?: PriceRow;
    readonly driver_tips?: TipRow;
  } | null;
  readonly total_paid_by_card?: PriceRow | null;
  readonly total_paid_by_wallet?: PriceRow | null;
  readonly points_gained?: PriceRow;
  readonly points_remaining?: PriceRow;
  readonly item_review?: readonly ItemReview[] | null;
  readonly refund_request?: readonly RefundRequestEntry[] | null;
  readonly refund_status?: RefundStatus | null;
  /** Where the money of a cancelled order went, in the service's own words. */
  readonly refundedMessage?: string | null;
}

/** An order that is paid by its link, or why it can't be: then it has no id. */
export interface LinkedReceipt extends OrderReceipt, Outcome {
  /** The service's own word, with an outcome of "failed". */
  readonly message?: string;
  /** The service knows no such link. */
  readonly error?: string;
}

interface Position {
  readonly lat?: LooseNumber;
  readonly lng?: LooseNumber;
}

export interface OrderTrackingDetails extends Outcome {
  /** Whose driver it is; the app adds it. */
  readonly orderId?: LooseNumber;
  readonly data?: {
    readonly takeaway?: (Position & { readonly name?: string }) | null;
    readonly delivery?: {
      readonly latitude?: LooseNumber;
      readonly longitude?: LooseNumber;
      readonly postcode?: string;
      /** Which stop of the driver's round this one is. */
      readonly delivery_sequence?: LooseNumber;
    } | null;
    readonly driver?: {
      /** The newest first. */
      readonly locations?: readonly Position[] | null;
      readonly name?: string;
      /** The stop that the driver is on the way to. */
      readonly current_sequence?: LooseNumber;
      readonly phone?: string;
      readonly image?: string;
      readonly total_orders?: LooseNumber;
    } | null;
  } | null;
}

/** Whoever has no account learns from the same answer where his driver is. */
export interface GuestOrderDetails extends OrderDetails {
  readonly tracking?: OrderTrackingDetails['data'];
}

/** The customer's review of an order, as it was sent. */
export interface PostedReview {
  readonly order_info_id: LooseNumber;
  /** Null takes the review back. */
  readonly order_review?: LooseNumber | null;
  readonly message?: string | null;
  readonly item_review?: unknown;
}

export type OrdersById = Readonly<Record<string, OrderRecord>>;

/** The takeaway was asked when the order will come. */
export interface DeliveryTimeRequest {
  readonly orderId: LooseNumber;
  readonly storeID?: StoreIdOfOrder;
  readonly req_id?: LooseNumber | boolean | null;
  readonly requestedTime?: string;
  readonly isDeliveryTimeUpdated?: boolean;
  readonly updated_delivery_time?: string;
  /** The takeaway refused to say. */
  readonly isUpdatedDeliverTimeDisable?: boolean;
}

type Records = readonly ServerRecord[];

/** What a basket goes by; it comes back when ordering again leads to no new one. */
export interface EarlierBasket {
  readonly basketState: BasketState;
  readonly appState: Pick<
    AppState,
    | 'storeConfigResponse'
    | 'storeFromListResponse'
    | 'prevStoreConfigResponse'
    | 'appName'
    | 'customerAppTown'
    | 'customerAppPostCode'
  >;
  readonly addressState: Pick<
    AddressState,
    | 'selectedOrderType'
    | 'nonBasketOrderType'
    | 'selectedPostcode'
    | 'selectedAddressId'
    | 'deliveryAddress'
    | 'deliveryLookupResponse'
    | 'deliveryTimeFromLookupResponse'
    | 'deliveryLookupFetched'
    | 'minOrderErrorId'
    | 'minOrderErrorIdForSelectedAddress'
    | 'minOrderCheckoutValue'
  >;
  readonly preorderState: PreorderState;
  readonly giftCardstate: GiftCardState;
  readonly envConfigState: EnvConfigState;
  readonly reOrderDetails: OrderChangeAnswer | null;
}

export interface OrderManagementState {
  readonly orderListObject: OrdersById | null;
  readonly orderListArrayId: readonly string[] | null;
  readonly pendingOrderArrayID: readonly string[] | null;
  readonly previousOrderArrayID: readonly string[] | null;
  readonly pendingOrder: readonly OrderRecord[] | null;
  readonly previousOrder: readonly OrderRecord[] | null;
  /** The latest try to load the list came to nothing. */
  readonly orderListFailure: boolean;
  /** The order that is being followed. */
  readonly orderDetailsResponse: OrderDetails | null;
  /** The order that a guest waits for, as the front page shows it. */
  readonly guestOrder: OrderRecord | null;
  /** The latest try to load an order for its help came to nothing. */
  readonly orderHelpFailure: boolean;
  readonly orderTrackingDetailsResponse: OrderTrackingDetails | null;
  /** The order that is being looked at. */
  readonly orderID: LooseNumber | null;
  readonly storeID: LooseNumber | null;
  readonly viewOrderResponse: OrderReceipt | null;
  /** The receipt that was asked for can't be shown. */
  readonly viewOrderFailure: boolean;
  readonly kioskReceiptFailure: boolean;
  readonly customFieldsCustomerResponse: readonly CustomFieldAnswer[] | null;

  readonly reOrderResponse: OrderChangeAnswer | null;
  /** The same answer, kept until the basket is emptied. */
  readonly reOrderDetails: OrderChangeAnswer | null;
  readonly reOrderStoreConfiguration: StoreConfiguration | null;
  /** Held while an order is placed again, until its basket is whole. */
  readonly earlierBasket: EarlierBasket | null;
  /** Groups whose creator has left them, until they are closed. */
  readonly leftGroups: readonly LeftGroup[];
  readonly reOrderButtonStatus: boolean;
  readonly showTakeawayClosedModal: boolean;
  readonly showSwitchOrderTypeModal: boolean;
  readonly showReplaceBasketModal: boolean;
  readonly showAllItemsMissingModal: boolean | null;
  readonly showOneOfItemMissingModal: boolean | null;
  readonly showHideOrderType: boolean;
  readonly isFromHomeScreenOrderType: boolean;
  readonly showHideTAOrderType: boolean;
  readonly fromTakeawayListScreen: null;

  readonly refundOptions: RefundOptions | null;
  readonly isRefundMethodSending: boolean;
  readonly cancelReasons: Records | null;
  readonly showCancelPopup: boolean;
  readonly deliverTimeRequestedOrderData: readonly DeliveryTimeRequest[];
  readonly clearOrderInterval: boolean;

  /** Null until it is known. */
  readonly pblOrderResponse: LinkedReceipt | null;
  readonly pblPaymentType: Way | null;
  /** The whole card, despite its name. */
  readonly selectedCardId: SavedCard | null;
  readonly showPBLOrderProcessing: boolean;
  readonly pblPaymentSuccess: boolean;
  /** The order of a link whose payment got no answer, until it is known whether it is paid. */
  readonly uncertainPBLOrderId: LooseNumber | null;

  readonly weatherCondition: ServerRecord | null;
  readonly matchData: readonly GameMatch[] | null;
  readonly participated_matches: Records | null;
  readonly gameModalShown: readonly LooseNumber[];
  readonly isMatchScoreUpdateSuccess: boolean | null;
  readonly matchPredictionResult: readonly MatchPrediction[] | null;
}
