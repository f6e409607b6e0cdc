/** What the quick checkout tells analytics. */
export const ANALYTICS_EVENTS = {
  QC_DELIVERY_ADDRESS_SELECT: 'QuickCheckout_DeliveryAddress_select',
  DELIVERY_ADDRESS_CLICK: 'delivery_address_click',
  PAYMENT_WALLET_CLICK: 'payment_wallet_click',
  PAYMENT_CASH_CLICK: 'payment_cash_click',
  PAYMENT_APPLE_PAY_CLICK: 'payment_apple_pay_click',
  PAYMENT_CARD_CLICK: 'payment_card_click',
  DELIVERY_PAYMENT_SELECTION_CLICK: 'delivery_payment_selection_click',
  DELIVERY_ADD_ADDRESS_CLICK: 'delivery_add_address_click',
  DELIVERY_CLICK: 'delivery_click',
  PAYMENT_CLICK: 'payment_click',
  GETITBY_CLICK: 'getitby_click',
  TOATL_CLICK: 'total_click',
  PLACE_ORDER_CLICK: 'place_order_click',
  PLACE_ORDER_COMPLETE: 'place_order_complete',
  SAVE_ADDRESS_BUTTON: 'save_address_button',
  ORDER_TYPE: 'order_type',
} as const;

/** Begins the log's line for a press on the pay button; the way of paying follows. */
export const PAYMENT_TYPE_LOG = 'User clicked the payment button - ';

/** Under which the log files a failed payment with a saved card. */
export const CARD_PAYMENT_FAILED = 'CARD_PAYMENT_FAILED';
