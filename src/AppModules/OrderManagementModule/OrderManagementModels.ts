import type {
  BasketLine,
  OrderChangeAnswer,
  PriceRow,
  TotalRow,
} from '#/AppModules/BasketModule/BasketModels';
import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type {
  ListAnswer,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';

/** One order as the service lists it, or in full. */
export interface OrderRecord {
  readonly id?: LooseNumber;
  /** "0" to "6"; texts are compared character by character, so "3.5" is above "3". */
  readonly status?: string;
  readonly store?: StoreConfiguration | null;
  readonly host?: string;
  readonly order_placed_on?: string;
  readonly delivery_time?: string | null;
  readonly pre_order_time?: string | null;
  readonly wait?: LooseNumber | null;
  readonly time_zone?: string;
  readonly sending?: string;
  readonly total?: LooseNumber;
  readonly total_paid_by_card?: LooseNumber;
  readonly total_paid_by_wallet?: LooseNumber;
  readonly payment?: LooseNumber | null;
  readonly currency?: LooseNumber;
  readonly cancel_reason_id?: LooseNumber | null;
  readonly cancel_reason_message?: string | null;
  readonly cancel_reason_message_v2?: string | null;
  readonly driver_id?: LooseNumber | null;
  readonly review?: ReviewRecord | null;
  readonly delivery_address?: { readonly deliveryPin?: LooseNumber } | null;
  readonly deliveryPin?: string;
  readonly summary?: OrderSummary | null;
}

/** An item of a past order; its `id` is the menu's. */
export interface SummaryItem {
  readonly id?: LooseNumber;
  readonly name?: string;
}

export interface OrderSummary {
  readonly items?: readonly SummaryItem[];
  /** Those that the menu no longer has. */
  readonly missing_items?: readonly SummaryItem[];
}

export interface OrderDetails extends Outcome {
  readonly data?: OrderRecord | null;
}

/** An order with its lines and its bill. */
export interface OrderReceipt extends Omit<OrderRecord, 'total'> {
  readonly store_id?: LooseNumber;
  readonly customer_id?: LooseNumber | null;
  /** Which kind of app or till made the order. */
  readonly product_id?: LooseNumber;
  readonly comments?: string;
  readonly item?: readonly BasketLine[];
  readonly total?: TotalRow;
  readonly cart_charge?: { readonly card_service_fee?: PriceRow } | null;
  readonly currency_symbol?: string;
}

interface Position {
  readonly lat?: LooseNumber;
  readonly lng?: LooseNumber;
}

export interface OrderTrackingDetails {
  readonly data?: {
    readonly takeaway?: Position & { readonly name?: string };
    readonly delivery?: { readonly latitude?: LooseNumber; readonly longitude?: LooseNumber };
    /** Its `locations` have the newest first. */
    readonly driver?: { readonly name?: string; readonly locations?: readonly Position[] };
  };
}

/** Its first row says whether the customer may choose where a refund goes. */
export type RefundOptions = ListAnswer<{ readonly ask_for_refund_destination?: unknown }>;

export type OrdersById = Readonly<Record<string, OrderRecord>>;

/** The takeaway was asked when the order will come. */
export interface DeliveryTimeRequest {
  readonly orderId: LooseNumber;
  readonly storeID?: LooseNumber;
  readonly req_id?: LooseNumber;
  readonly requestedTime?: string;
  readonly isDeliveryTimeUpdated?: boolean;
  readonly updated_delivery_time?: string;
  /** It refused to say. */
  readonly isUpdatedDeliverTimeDisable?: boolean;
}

type Records = readonly ServerRecord[];

export interface OrderManagementState {
  readonly orderListObject: OrdersById | null;
  readonly orderListArrayId: readonly string[] | null;
  readonly pendingOrderArrayID: readonly string[] | null;
  readonly previousOrderArrayID: readonly string[] | null;
  readonly pendingOrder: readonly OrderRecord[] | null;
  readonly previousOrder: readonly OrderRecord[] | null;
  /** The order that is being followed. */
  readonly orderDetailsResponse: OrderDetails | null;
  readonly orderTrackingDetailsResponse: OrderTrackingDetails | null;
  readonly orderID: LooseNumber | null;
  readonly storeID: LooseNumber | null;
  readonly viewOrderResponse: OrderReceipt | null;
  readonly kioskReceiptFailure: boolean;
  readonly customFieldsCustomerResponse: Records | null;

  readonly reOrderResponse: OrderChangeAnswer | null;
  /** The same answer, kept until the basket is emptied. */
  readonly reOrderDetails: OrderChangeAnswer | null;
  readonly reOrderStoreConfiguration: StoreConfiguration | null;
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
  readonly cancelReasons: Records | null;
  readonly showCancelPopup: boolean;
  readonly deliverTimeRequestedOrderData: readonly DeliveryTimeRequest[];
  readonly clearOrderInterval: boolean;

  /** An order that is paid by its link, or what is wrong with it. */
  readonly pblOrderResponse: (OrderReceipt & { readonly error?: string }) | null;
  readonly pblPaymentType: string | null;
  readonly selectedCardId: LooseNumber | null;
  readonly showPBLOrderProcessing: boolean;
  readonly pblPaymentSuccess: boolean;

  readonly weatherCondition: ServerRecord | null;
  readonly matchData: Records | null;
  readonly participated_matches: Records | null;
  readonly gameModalShown: readonly LooseNumber[];
  readonly isMatchScoreUpdateSuccess: boolean | null;
  readonly matchPredictionResult: Records | null;
}
