import type { ReviewRecord } from '#/AppModules/ReviewModule/ReviewModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';

/** One order as the service lists it, or in full. */
export interface OrderRecord extends ServerRecord {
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
  readonly payment?: LooseNumber | null;
  readonly currency?: LooseNumber;
  readonly cancel_reason_id?: LooseNumber | null;
  readonly cancel_reason_message?: string | null;
  readonly cancel_reason_message_v2?: string | null;
  readonly driver_id?: LooseNumber | null;
  readonly review?: ReviewRecord | null;
  readonly delivery_address?: (ServerRecord & { readonly deliveryPin?: LooseNumber }) | null;
  readonly deliveryPin?: string;
}

export interface OrderDetails {
  readonly data?: OrderRecord | null;
}

export type OrdersById = Readonly<Record<string, OrderRecord>>;

/** The takeaway was asked when the order will come. */
export interface DeliveryTimeRequest extends ServerRecord {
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
  readonly orderTrackingDetailsResponse: ServerRecord | null;
  readonly orderID: LooseNumber | null;
  readonly storeID: LooseNumber | null;
  readonly viewOrderResponse: ServerRecord | null;
  readonly kioskReceiptFailure: boolean;
  readonly customFieldsCustomerResponse: Records | null;

  readonly reOrderResponse: ServerRecord | null;
  /** The same answer, kept until the basket is emptied. */
  readonly reOrderDetails: ServerRecord | null;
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

  readonly refundOptions: ServerRecord | null;
  readonly cancelReasons: Records | null;
  readonly showCancelPopup: boolean;
  readonly deliverTimeRequestedOrderData: readonly DeliveryTimeRequest[];
  readonly clearOrderInterval: boolean;

  /** An order that is paid by its link, or what is wrong with it. */
  readonly pblOrderResponse: (ServerRecord & { readonly error?: string }) | null;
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
