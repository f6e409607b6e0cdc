import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import type { OrderChangeAnswer } from '#/AppModules/BasketModule/BasketModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type {
  LinkPaymentRequest,
  OrderName,
  PaidOrder,
  PaymentEvent,
  PaymentOutcome,
} from './QuickCheckoutModels';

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

// The pay button

/** While it is on, the page says that the order is being paid, and takes no second press. */
export const showPaymentLoaderAction = (payload: boolean) => ({
  type: QC_ACTION_TYPE.SHOW_PAYMENT_LOADER,
  payload,
});

/** The pay button is ready for another press. */
export const restartQuickCheckout = () => ({
  type: BASKET_TYPE.RESTART_AGAIN,
  payload: new Date(),
});

// Choosing and starting a payment

export const handlePaymentOptionClick = ({
  paymentType,
  selectedMethod,
  cardId = null,
  showToastMessage,
  isLandscapeTabletWebDevice = false,
}: {
  readonly paymentType: string;
  readonly selectedMethod?: unknown;
  readonly cardId?: LooseNumber | null;
  readonly showToastMessage?: unknown;
  readonly isLandscapeTabletWebDevice?: boolean;
}) => ({
  type: QC_ACTION_TYPE.HANDLE_PAYMENT_CLICK,
  paymentType,
  selectedMethod,
  cardId,
  showToastMessage,
  isLandscapeTabletWebDevice,
});

/** Places an order that costs nothing, or that is paid at the door; a guest's has a token. */
export const makeCashPaymentAction = ({
  order,
  overridePaymentType,
  isLandscapeTabletWebDevice = false,
  recaptchaToken,
}: {
  readonly order: PaidOrder;
  readonly overridePaymentType?: string;
  readonly isLandscapeTabletWebDevice?: boolean;
  readonly recaptchaToken?: string | null;
}) => ({
  type: BASKET_TYPE.MAKE_CASH_PAYMENT,
  order,
  overridePaymentType,
  isLandscapeTabletWebDevice,
  recaptchaToken,
});

/** Pays an order from the page of a universal link. */
export const proceedToPayment = (payload: LinkPaymentRequest) => ({
  type: BASKET_TYPE.PROCEED_TO_PAYMENT_FLOW,
  payload,
});

/** Pays an order that the takeaway has entered itself. */
export const proceedToKIOSKPayment = (payload: LinkPaymentRequest) => ({
  type: BASKET_TYPE.PROCEED_TO_KIOSK_PAYMENT_FLOW,
  payload,
});

/** The page on which a new card is entered. */
export const updateNewCardUrlAction = (url: string | null) => ({
  type: BASKET_TYPE.UPDATE_NEW_CARD_URL,
  url,
});

export const groupOrderPaymentAction = (payload: boolean) => ({
  type: BASKET_TYPE.GROUP_ORDER_PAYMENT,
  payload,
});

// How it ended

export const handlePaymentRedirectionAction = ({
  response,
  order,
  eventData,
}: {
  readonly response: PaymentOutcome | Missing;
  readonly order: PaidOrder;
  readonly eventData?: PaymentEvent | null;
}) => ({ type: BASKET_TYPE.HANDLE_PAYMENT_REDIRECTION, response, order, eventData });

/**
 * A basket or a payment was refused. It tells whether a request to pay was sent: then the order may
 * stand although the answer was lost.
 */
export const handleInvalidCartAction = (error: unknown, order: PaidOrder, wasSent = true) => ({
  type: QC_ACTION_TYPE.HANDLE_INVALID_CART,
  error,
  order,
  wasSent,
});

/** The card's CVV was wrong: the link's page asks for it. */
export const showVerifyCvvAction = (payload: boolean) => ({
  type: BASKET_TYPE.SHOW_VERIFY_CVV,
  payload,
});

export const resetCvvAction = () => ({ type: BASKET_TYPE.RESET_VERIFY_CVV });

/** What has sold out when the order is paid; `cartID` is its cart. */
export const addMissingItemsOnPayAction = (
  payload: OrderChangeAnswer,
  cartID: LooseNumber | null | undefined,
) => ({ type: BASKET_TYPE.ADD_MISSING_ITEMS_ON_PAY, payload, cartID });

export const resetMissingItemBasketAction = () => ({ type: BASKET_TYPE.RESET_MISSING_ITEM_BASKET });

export const resetMissingItemBasketProceedAction = (basketStoreID?: LooseNumber | null) => ({
  type: BASKET_TYPE.PROCEED_WITHOUT_MISSING_ITEM_BASKET,
  basketStoreID,
});

// Analytics; the types of the first two are the names of their events

/** With a message, the payment page has refused the order. */
export const trackOrderPlacedEvent = (message: string | undefined, order: OrderName) => ({
  type: 'purchase' as const,
  message,
  order,
});

export const trackUserCancelledPayment = (
  paymentType: string | null,
  message: string,
  order: OrderName,
) => ({ type: 'purchase_cancelled' as const, paymentType, message, order });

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
