export const QC_ACTION_TYPE = {
  CHECK_PAYMENT_STATUS: 'check_payment_type',
  SHOW_PAYMENT_LOADER: 'show_payment_loader',
  HANDLE_PAYMENT_CLICK: 'handle_payment_click',
  LOG_BEGIN_CHECKOUT: 'log_begin_checkout',
  GET_CUSTOM_PREORDER: 'get_custom_preorder',
  SET_CUSTOM_PREORDER_DATA: 'set_custom_preorder_data',
  HANDLE_PRE_ORDER_SLOT_ON_ORDER_TYPE_CHANGE: 'handle_pre_order_slot_0n_order_type_change',
  RESET_PREORDER_BASED_ON_SLOT: 'reset_preorder_based_on_slot',
  CHECK_IS_SLOT_VALID: 'check_is_slot_valid',
  LOG_ECOMMERCE_JOURNEY_INFO: 'log_ecommerce_journey_info',
  HANDLE_INVALID_CART: 'handle_invalid_cart',
} as const;

/** A payment page has led back with a placed order; its type is the name of the event that is logged. */
export const orderConfirmedAction = () => ({ type: 'purchase' as const });

/** The basket is about to be paid. */
export const logBeginCheckoutEvent = (fromReorder = false) => ({
  type: QC_ACTION_TYPE.LOG_BEGIN_CHECKOUT,
  fromReorder,
});

/** A step on the way to an order, for the log of a shop's journeys. */
export const logEcommerceJourneyInfoEvent = (
  event: string,
  method = '',
  dataForEvent: object | null = null,
) => ({ type: QC_ACTION_TYPE.LOG_ECOMMERCE_JOURNEY_INFO, event, method, dataForEvent });
