import { call } from 'typed-redux-saga';
import { CART_DISCOUNTS_FILTER } from '#/AppModules/BasketModule/BasketConstants';
import { selectWalletOption } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import {
  selectCardAmount,
  selectCardServiceFeeValue,
  selectCartDiscounts,
} from '#/AppModules/BasketModule/BasketPriceSelectors';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import { OrderManagementNetwork } from '#/AppModules/OrderManagementModule/OrderManagementNetwork';
import { untilFiled } from '#/AppModules/OrderManagementModule/Workers/retries';
import { isPasslink, parseLink } from '#/AppModules/RouterModule/Links/parseLink';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/AnalyticsHub';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { fbOrderPlaced } from '#/K3VBaseModule/Analytics/FacebookEvents';
import { SEGMENT_EVENTS, SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { GOOGLE_TRACK_EVENT_CONSTANTS } from '#/K3VBaseModule/Analytics/TagManagerTables';
import { setUserHomeCity } from '#/K3VBaseModule/Analytics/UserAttributes';
import { ADDITIONAL_LOGS, YvErrorLogCall } from '#/K3VBaseModule/Messages/errorLogWorkers';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectGtmConversionKey } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectCurrencyFromStore,
  selectS3Response,
} from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectEnvConfig,
  selectGuestUserProfile,
  selectIsGuestUser,
  selectUserResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import {
  boolValue,
  isNonEmptyString,
  isValidElement,
  isValidString,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import { updateTALiveTrackingAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { LIVE_TRACKING_EVENT } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { FEES, PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { OrderName, PaidOrder } from '../QuickCheckoutModels';
import { getItemDataForLog, getOrderDataForLog } from './orderRecord';

function* marketFee() {
  const fee = yield* select(selectCardServiceFeeValue);
  return fee ? safeFloatValue(fee.value) : FEES.NO_FEE;
}

/** The wallet's part and the card's, when both pay. */
function* sharesOf(mode: string | null) {
  if (!(yield* select(selectWalletOption)) || mode === PAYMENT_TYPE.WALLET)
    return { payment_mode: mode };
  return {
    payment_mode: `${PAYMENT_TYPE.WALLET} + ${mode}`,
    wallet_amount: yield* select(selectWalletBalance),
    card_amount: yield* select(selectCardAmount),
  };
}

function* originOfBasket() {
  const { basketSource } = yield* select((state) => state.basketState);
  const deals = yield* select(selectCartDiscounts, CART_DISCOUNTS_FILTER.COMPLETE);
  const labels = deals?.map(({ label }) => label).join(', ');
  return {
    ...(isValidString(basketSource) && { basket_source: basketSource }),
    ...(labels && { is_from_itemised_promotion: labels }),
  };
}

/** On a phone, the link that brought the customer here has earned an order. */
function logLinkSuccess(address: string | null) {
  if (isWeb() || !isNonEmptyString(address)) return;
  const { ORDER_SUCCESS_VIA_PASSLINK, ORDER_SUCCESS_VIA_ORGANIC_DEEPLINK } = SEGMENT_EVENTS;
  const link = parseLink(address);
  const event =
    link && isPasslink(link) ? ORDER_SUCCESS_VIA_PASSLINK : ORDER_SUCCESS_VIA_ORGANIC_DEEPLINK;
  trackEvent(event, { url: address, orderSuccessType: event });
}

/** The order is placed; with a message, the payment page has refused it. */
export function* logConfirmOrder(
  { storeId }: OrderName,
  {
    message = '',
    isInstantCheckout = false,
  }: { readonly message?: string; readonly isInstantCheckout?: boolean } = {},
) {
  const order = yield* select(getOrderDataForLog);
  if (!order) return;
  const { addressState, basketState, appState } = yield* select();
  const address = addressState.deliveryAddress;
  const shares = yield* sharesOf(basketState.payment_mode);
  const record = {
    ...order,
    ...shares,
    ...(isInstantCheckout && { is_instant_checkout: true }),
    ...(yield* originOfBasket()),
    items: yield* select(getItemDataForLog),
    pre_order: Boolean(yield* select(selectSlotOfBasket)),
    payment_status: message ? SEGMENT_STRINGS.DECLINE : SEGMENT_STRINGS.SUCCESSFUL,
    order_status: message || SEGMENT_STRINGS.PLACED,
    market_fee: yield* marketFee(),
    postcode: address?.postcode?.replace(/\s/g, ''),
    store_id: storeId,
  };
  trackEvent(SEGMENT_EVENTS.ORDER_PLACED, { ...record });
  const errorMessage = ADDITIONAL_LOGS.PURCHASE_EVENT_LOGGED;
  const configType = yield* select(selectEnvConfig);
  yield* beside(YvErrorLogCall, { errorMessage, apiError: record, configType });

  logLinkSuccess(appState.deeplinkedUrl);
  const { transaction_id, currency, value } = order;
  fbOrderPlaced(currency, shares.payment_mode, transaction_id, 1, value || undefined);
  if (address?.address_line2) setUserHomeCity(address.address_line2);
  const send_to = isWeb() ? yield* select(selectGtmConversionKey) : null;
  if (send_to)
    logEvent(ANALYTICS_SCREENS.QC, GOOGLE_TRACK_EVENT_CONSTANTS.conversion, {
      transaction_id,
      send_to,
    });
}

export function* logEnhancedConversionData() {
  const guest = (yield* select(selectIsGuestUser)) ? yield* select(selectGuestUserProfile) : null;
  const person = (yield* select(selectUserResponse)) ?? guest;
  const address = yield* select((state) => state.addressState.deliveryAddress);
  const country = (yield* select(selectS3Response))?.country;
  logEvent(ANALYTICS_SCREENS.ORDER_STATUS, ANALYTICS_EVENTS.ORDER_SUCCESS, {
    first_name: person?.first_name,
    last_name: person?.last_name,
    email: person?.email,
    phone_number: person?.phone,
    home_address: {
      street: address?.address_line1,
      city: address?.address_line2,
      postal_code: address?.postcode,
      region: country?.alias,
      country: country?.iso,
    },
  });
}

/** The report counts orders by it, so its amount is the same for all. */
export function* logYvRevenue({ id: transaction_id }: OrderName) {
  if (!isYumviaApp()) return;
  const record = { transaction_id, order_value: '£1' };
  yield* call(logEvent, ANALYTICS_SCREENS.ORDER_STATUS, ANALYTICS_EVENTS.YV_REVENUE, record);
}

/** The takeaway list learns that its takeaway got an order. */
export function* logAnalytics(
  { id, storeId }: OrderName,
  { id: customerId, mode }: PaidOrder['payer'] = {},
) {
  const { basketState, takeawayListReducer } = yield* select();
  const total = basketState.viewBasketResponse?.total?.value;
  logEvent(ANALYTICS_SCREENS.QC, ANALYTICS_EVENTS.PLACE_ORDER_COMPLETE, {
    payment_type: mode ?? basketState.user_payment_mode,
    cart_id: id,
    isFromCheckOut: true,
    total_price: total,
    currency: yield* select(selectCurrencyFromStore),
    value: total,
    market_fee: yield* marketFee(),
  });
  yield* put(
    updateTALiveTrackingAction(LIVE_TRACKING_EVENT.PLACE_ORDER, {
      config_id: storeId,
      id: takeawayListReducer.takeawayLiveTrackingEventID,
      conversion: 'TRUE',
      order_id: id,
      customer_id: customerId ?? basketState.viewBasketResponse?.customer_id,
      order_value: total,
      type: 'update',
    }),
  );
}

export function* logFirstUserEvent({ id: orderId, storeId: storeID }: OrderName) {
  const ask = () => apiCall(OrderManagementNetwork.makeViewOrderCall, { orderId, storeID });
  try {
    const receipt = yield* untilFiled(ask);
    const first_order = valueAt(receipt, ['data', 'customer', 'is_first_order']);
    if (isValidElement(first_order) && boolValue(first_order))
      trackEvent(SEGMENT_EVENTS.FIRST_ORDER, { first_order });
  } catch (failure) {
    reportUnexpected(failure);
    console.warn('The receipt of a new order could not be read', failure);
  }
}
