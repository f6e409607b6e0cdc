/*
 * Builds the requests about placed orders and sends nothing itself: a method turns its arguments
 * into a plain ApiRequest whose type parameter tells the shape of the answer. The builders stand
 * in three groups, which are spread into the one exported object, so a name used in two groups
 * would silently take the later one. No state is kept between calls, so whatever one answer gives
 * for the next request, such as the req_id of a delivery time request, has to be carried by the
 * caller. Small helpers decide whether a request names the takeaway in a header.
 */
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import type { CustomFieldAnswer } from '#/AppModules/BasketModule/CustomFieldModels';
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import { getVantorConfigURL } from '#/K3VBaseModule/Config/EnvironmentGetters';
import { APP, apiUrl } from '#/K3VBaseModule/Network/apiUrl';
import { BASE_PRODUCT_CONFIG, NETWORK_METHOD } from '#/K3VBaseModule/Network/NetworkConstants';
import type { ApiRequest, RequestConfig } from '#/K3VBaseModule/Network/NetworkModels';
import type {
  ListAnswer,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';
import { deviceInformation } from '#/K3VBaseModule/Utils/DeviceInfo';
import { isNonCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isBoolean, isValidElement, isValidString } from '#/K3VBaseModule/Utils/Guards';
import type {
  GuestOrderDetails,
  OrderDetails,
  OrderReceipt,
  OrderRecord,
  OrderTrackingDetails,
  StoreIdOfOrder,
} from './OrderManagementModels';
import type { MissingItemClaim, RefundOptions } from './RefundModels';
import type { GameMatch, MatchPrediction } from './ScoreGameModels';

const { GET, POST } = NETWORK_METHOD;

/**
 * Not every builder that takes this reads storeID: the dine-in receipt and the three refund
 * requests ignore it, so passing one there changes nothing.
 */
interface OneOrder {
  readonly orderId: LooseNumber;
  readonly storeID?: StoreIdOfOrder;
}

/**
 * The token stands in for a signed-in customer, and envConfig decides the base address that the
 * path is put behind.
 */
export interface ByToken {
  readonly token: string;
  readonly envConfig: EnvConfigData;
}

/**
 * The receipt sits under `data` here, whereas the dine-in and kiosk requests are typed to get the
 * receipt itself; unwrap them accordingly.
 */
interface Receipt extends Outcome {
  readonly data?: OrderReceipt | null;
}

/**
 * Gives an object to spread into a request: a valid id of 12 becomes { config: { headers: { store:
 * 12 } } }, and an order without a takeaway becomes {}, which adds no key at all. False is ruled
 * out by name because StoreIdOfOrder uses it for "none". Spread beside another `config`, the later
 * one replaces the earlier whole, headers included.
 */
export const storeHeader = (storeID: StoreIdOfOrder): { config?: RequestConfig } =>
  isValidElement(storeID) && storeID !== false ? { config: { headers: { store: storeID } } } : {};

/** Apps with many takeaways say whose order it is. */
export const ownStore = (storeID: StoreIdOfOrder) =>
  isNonCustomerApp() ? storeHeader(storeID) : {};

/**
 * Two conditions must hold before the header is set: the id passes isValidString, and the app is
 * one for which ownStore names the takeaway.
 */
const ownStoreIfNamed = (storeID: StoreIdOfOrder) =>
  isValidString(storeID) ? ownStore(storeID) : {};

/**
 * These requests only read, so they all use GET.
 */
const ordersAndReceipts = {
  // A flag that is left out is sent as false, not as undefined.
  makeGetOrderListCall: ({
    isFromLiveActivity,
  }: {
    readonly isFromLiveActivity?: boolean;
  }): ApiRequest<ListAnswer<OrderRecord>> => ({
    method: GET,
    url: apiUrl('/consumer/orders', {
      includes: 'review',
      is_from_live_activity: Boolean(isFromLiveActivity),
      ...APP,
    }),
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  // Asks for the refund requests along with the receipt.
  makeViewOrderCall: ({ orderId, storeID }: OneOrder): ApiRequest<Receipt> => ({
    method: GET,
    url: apiUrl('/consumer/orders/{orderId}/receipt', {
      orderId,
      includes: 'refundrequest',
      ...APP,
    }),
    ...ownStoreIfNamed(storeID),
    isAuthRequired: true,
  }),

  // Needs no sign-in, and the answer is the receipt itself, without an outcome around it.
  makeDineInViewOrderCall: ({ orderId }: OneOrder): ApiRequest<OrderReceipt> => ({
    method: GET,
    url: apiUrl('/consumer/dine-in/{orderId}/receipt', { orderId }),
    isAuthRequired: false,
  }),

  makeGetOrderDetailsCall: ({ orderId, storeID }: OneOrder): ApiRequest<OrderDetails> => ({
    method: GET,
    url: apiUrl('/consumer/orders/{orderId}', { orderId, ...APP, includes: 'store,driver' }),
    ...ownStoreIfNamed(storeID),
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  // Takes the same path as makeGetOrderDetailsCall but doesn't ask for the store and driver, so
  // don't count on them in this answer.
  makeCheckOrderExistCall: ({ orderId, storeID }: OneOrder): ApiRequest<OrderDetails> => ({
    method: GET,
    url: apiUrl('/consumer/orders/{orderId}', { orderId, ...APP }),
    ...ownStoreIfNamed(storeID),
    isAuthRequired: true,
    excludeStoreId: true,
  }),

  makeGetOrderTrackingDetailsCall: ({
    orderId,
    storeID,
  }: OneOrder): ApiRequest<OrderTrackingDetails> => ({
    method: GET,
    url: apiUrl('consumer/orders/track/{orderId}', { orderId, delivery_location: '10', ...APP }),
    ...ownStore(storeID),
    isAuthRequired: true,
  }),

  // No store header is set: the token is the only thing that tells which order is meant.
  makeGuestViewOrderCall: ({ token, envConfig }: ByToken): ApiRequest<Receipt> => ({
    method: GET,
    url: apiUrl(`${getVantorConfigURL(envConfig)}/guest/consumer/order`, { token }),
    config: { headers: { 'Content-Type': 'application/json' } },
  }),

  makeGuestOrderDetailsCall: ({ token, envConfig }: ByToken): ApiRequest<GuestOrderDetails> => ({
    method: GET,
    url: apiUrl(`${getVantorConfigURL(envConfig)}/guest/consumer/ordertracking`, { token }),
    config: { headers: { 'Content-Type': 'application/json' } },
  }),

  makeGetKioskReceiptData: ({ token }: { readonly token: string }): ApiRequest<OrderReceipt> => ({
    method: GET,
    url: apiUrl('/consumer/kiosk/receipt', { token }),
    isAuthRequired: false,
    excludeStoreId: true,
  }),

  // The takeaway goes in as a parameter named storeId, not as the header that the other requests
  // use.
  makeGetCustomFieldsCustomerData: ({
    orderId,
    storeId,
    envConfig,
  }: {
    readonly orderId: LooseNumber;
    readonly storeId?: LooseNumber | null;
    readonly envConfig: EnvConfigData;
  }): ApiRequest<{ readonly customer_response?: readonly CustomFieldAnswer[] | null }> => ({
    method: GET,
    url: apiUrl(`${getVantorConfigURL(envConfig)}/checkout/consumer/custom-checkout`, {
      orderId,
      storeId,
    }),
    isAuthRequired: false,
  }),
};

interface ReOrderedBasket extends OrderChangeAnswer {
  readonly items_count?: LooseNumber;
}

/**
 * Its req_id is what callGetUpdatedDeliveryTime accepts on the next call, booleans included.
 */
export interface DeliveryTimeAnswer extends Outcome {
  /** True or false when there is none. */
  readonly req_id?: LooseNumber | boolean | null;
  /** Empty until the takeaway has answered. */
  readonly updated_delivery_time?: string | null;
}

/**
 * All of these use POST, even makeGetRefundOptionsCall, which asks what can be chosen.
 */
const changesToOrders = {
  // `sending` travels as service_type in the address, while is_selections goes in the body. It is
  // spread in after the device's details, so it wins over a key of the same name there.
  makeReOrderCall: ({
    orderId,
    storeID,
    sending,
    is_selections = false,
  }: OneOrder & {
    readonly sending?: string | null;
    readonly is_selections?: boolean;
  }): ApiRequest<ReOrderedBasket> => ({
    method: POST,
    url: apiUrl('/consumer/reorder/{orderId}', { orderId, ...APP, service_type: sending }),
    data: { ...deviceInformation, is_selections },
    ...ownStore(storeID),
    isAuthRequired: true,
  }),

  makeGetRefundOptionsCall: ({ orderId }: OneOrder): ApiRequest<RefundOptions> => ({
    method: POST,
    url: apiUrl('/consumer/lookup/order/{orderId}/refund/destination', { orderId, ...APP }),
    isAuthRequired: true,
  }),

  // The caller's refundMethod is sent as `destination` and userName as `requested_by`; the
  // platform comes from the app's own configuration.
  makeUpdateRefundMethodCall: ({
    orderId,
    device,
    refundMethod,
    userName,
  }: OneOrder & {
    readonly device: string;
    readonly refundMethod: string;
    readonly userName?: string | null;
  }): ApiRequest<Outcome> => ({
    method: POST,
    url: apiUrl('/consumer/order/{orderId}/refund/destination', { orderId, ...APP }),
    data: {
      platform_id: BASE_PRODUCT_CONFIG.platform_id,
      refund_source_id: '2',
      device,
      destination: refundMethod,
      requested_by: userName,
    },
    isAuthRequired: true,
  }),

  // What happens to the order rests on orderUpdateType, which is passed on unchecked as `type`.
  cancelOrderCall: ({
    orderId,
    storeID,
    orderUpdateType,
    consumer_reason_id,
    consumer_reason,
  }: OneOrder & {
    readonly orderUpdateType: string;
    readonly consumer_reason_id?: LooseNumber | null;
    readonly consumer_reason?: string | null;
  }): ApiRequest<Outcome> => ({
    method: POST,
    url: apiUrl('/consumer/orders/{orderId}/help', { orderId, ...APP }),
    data: { type: orderUpdateType, reason_id: consumer_reason_id, reason: consumer_reason },
    ...ownStoreIfNamed(storeID),
    isAuthRequired: true,
  }),

  // Uses storeHeader directly, so a valid takeaway id is sent from every kind of app, unlike with
  // ownStore.
  callRequestUpdateDeliveryTme: ({ orderId, storeID }: OneOrder): ApiRequest<Outcome> => ({
    method: POST,
    url: apiUrl('/consumer/orders/{orderId}/chatbot/request', { orderId }),
    data: { duration: '5' },
    ...storeHeader(storeID),
    isAuthRequired: true,
  }),

  // Only a real id is sent on: a req_id of 81 gives the body { request_id: 81 }, while true, false
  // or a missing one gives {}.
  callGetUpdatedDeliveryTime: ({
    orderId,
    storeID,
    req_id,
  }: OneOrder & {
    readonly req_id?: DeliveryTimeAnswer['req_id'];
  }): ApiRequest<DeliveryTimeAnswer> => ({
    method: POST,
    url: apiUrl('/consumer/orders/{orderId}/chatbot/lookup', { orderId, ...APP }),
    data: isValidElement(req_id) && !isBoolean(req_id) ? { request_id: req_id } : {},
    ...storeHeader(storeID),
    isAuthRequired: true,
  }),

  // The claim is the whole body, not wrapped in a key, so its fields must already bear the names
  // that the service expects.
  refundRequestCall: ({
    orderId,
    missingItems,
  }: OneOrder & { readonly missingItems: MissingItemClaim }): ApiRequest<Outcome> => ({
    method: POST,
    url: apiUrl('/consumer/orders/{orderId}/refund/request', { orderId }),
    data: missingItems,
    isAuthRequired: true,
  }),
};

interface MatchesAnswer extends Outcome {
  readonly matches?: readonly GameMatch[];
  readonly participated?: readonly ServerRecord[] | null;
}

const weatherAndGame = {
  makeGetWeatherDetailsCall: ({
    latitude,
    longitude,
  }: {
    readonly latitude: LooseNumber;
    readonly longitude: LooseNumber;
  }): ApiRequest<ServerRecord> => ({
    method: GET,
    url: apiUrl('/consumer/weather/{latitude}/{longitude}', { latitude, longitude, ...APP }),
    isAuthRequired: true,
  }),

  // The paths of the game are given as they are, without apiUrl, so the APP parameters aren't
  // added; these requests are marked isPersonal instead of isAuthRequired.
  makeGetMatchesCall: (): ApiRequest<MatchesAnswer> => ({
    method: GET,
    url: '/consumer/matches',
    isPersonal: true,
  }),

  makeUpdateScoreCall: ({ data }: { readonly data: ServerRecord }): ApiRequest<Outcome> => ({
    method: POST,
    url: '/consumer/match/participant',
    data,
    excludeStoreId: true,
    isPersonal: true,
  }),

  // Here `participated` holds typed predictions, whereas makeGetMatchesCall gives loose records
  // under the same name.
  makeGetMatchPredictionsCall: (): ApiRequest<{
    readonly participated?: readonly MatchPrediction[] | null;
  }> => ({ method: GET, url: '/consumer/match/participated', isPersonal: true }),
};

/** The requests about placed orders. */
export const OrderManagementNetwork = {
  ...ordersAndReceipts,
  ...changesToOrders,
  ...weatherAndGame,
};
