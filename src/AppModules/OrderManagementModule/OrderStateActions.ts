import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { ORDER_MANAGEMENT_TYPE } from './OrderManagementActions';
import type {
  DeliveryTimeRequest,
  OrderDetails,
  OrderReceipt,
  OrderRecord,
  OrderTrackingDetails,
  RefundOptions,
} from './OrderManagementModels';
import type { PostedReview } from './Utils/orderTransitions';

type Type = typeof ORDER_MANAGEMENT_TYPE;

/** The order slice's actions that have no creator yet. */
export type OrderStateAction =
  | Act<
      Type['ORDER_LIST_SUCCESS'],
      { payload?: readonly OrderRecord[] | null; isFromLiveActivity?: boolean }
    >
  | Act<Type['UPDATE_ORDER_DETAILS'], { orderId: LooseNumber; status?: string | null }>
  | Act<
      Type['GUEST_ORDER_DETAILS_SUCCESS'] | Type['REFRESH_PENDING_ORDER_DETAIL_SUCCESS'],
      { payload: OrderDetails }
    >
  | Act<Type['UPDATE_REVIEW_LOCALLY'], { payload: PostedReview }>
  | Act<Type['UPDATE_ORDER_DETAILS_DATA'], { payload?: OrderRecord | null }>
  | Act<Type['SET_ORDER_ID'], { orderId: LooseNumber | null }>
  | Act<Type['ORDER_TRACKING_DETAILS_SUCCESS'], { payload: OrderTrackingDetails | null }>
  | Act<
      | Type['VIEW_ORDER_SUCCESS']
      | Type['GUEST_VIEW_ORDER_SUCCESS']
      | Type['GET_KIOSK_RECEIPT_SCREEN_RESPONSE_SUCCESS'],
      { payload: OrderReceipt | null }
    >
  | Act<Type['GET_REFUND_OPTIONS_SUCCESS'], { payload: RefundOptions | null }>
  | Act<
      | Type['CUSTOM_FIELDS_CUSTOMER_RESPONSE_SUCCESS']
      | Type['GET_CANCEL_ORDER_REASONS_SUCCESS']
      | Type['UPDATE_MATCH_DETAILS']
      | Type['UPDATE_PARTICIPATED_MATCHES']
      | Type['UPDATE_MATCH_PREDICTION_RESULT'],
      { payload: readonly ServerRecord[] | null }
    >
  | Act<Type['UPDATE_REORDER_STORE_CONFIG'], { payload: StoreConfiguration | null }>
  | Act<
      Type['SHOW_CANCEL_POPUP'] | Type['CLEAR_ORDER_INTERVAL'] | Type['UPDATE_MATCH_SCORE_SUCCESS'],
      { payload: boolean }
    >
  | Act<
      Type['DELIVERY_TIME_UPDATE_ORDER_DATA'] | Type['GET_UPDATED_DELIVERY_TIME_SUCCESS'],
      { payload: DeliveryTimeRequest }
    >
  | Act<
      Type['SET_PBL_PAYMENT_TYPE'],
      { paymentType: string | null; selectedCardId: LooseNumber | null }
    >
  | Act<Type['SHOW_ORDER_PROCESSING'], { showPBLOrderProcessing: boolean }>
  | Act<Type['PBL_PAYMENT_SUCCESS'], { pblPaymentSuccess: boolean }>
  | Act<Type['FETCH_WEATHER_DETAILS_SUCCESS'], { payload?: ServerRecord | null }>
  | Act<Type['UPDATE_GAME_MODAL_SHOWN'], { payload: readonly LooseNumber[] }>
  | Act<
      | Type['RESET_PENDING_PREVIOUS_ORDER']
      | Type['ORDER_DETAILS_CLEAR']
      | Type['ORDER_TRACKING_DETAILS_CLEAR']
      | Type['GET_KIOSK_RECEIPT_SCREEN_RESPONSE_FAIL']
      | Type['RESET_RECEIPT']
      | Type['CUSTOM_FIELDS_CUSTOMER_RESPONSE_CLEAR']
      | Type['RESET_REORDER_FLAGS']
      | Type['RESET_REFUND_OPTIONS']
      | Type['RESET_WEATHER_DETAILS']
      | Type['RESET_UPDATE_MATCH_SCORE_STATUS']
    >;
