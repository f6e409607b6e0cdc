/*
 * Makes the store's actions for checking out: coupons and points, tips, the takeaway's questions
 * and payment. The creators are pure: they keep no state and call nothing, so what follows depends
 * on whoever handles the `BASKET_TYPE` of the action. Most copy their arguments under the same
 * names, and those names are what the handlers read. Some also settle defaults, such as
 * `handleAddressValidationBeforeCheckout`, which writes `type` after the spread payment so that
 * the payment can't replace it.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { BASKET_TYPE } from './BasketActions';
import type { ChosenTip } from './BasketModels';
import type { PayByLinkTarget, PaymentAction } from './BasketPaymentModels';
import type { BasketUpdateBody } from './BasketUpdateModels';
import type { CustomField, FieldErrors } from './CustomFieldModels';

// Coupons and loyalty points

export const lookupCouponAction = (
  coupon: string,
  storeID?: LooseNumber | null,
  isAdvanceCoupon?: boolean,
) => ({ type: BASKET_TYPE.LOOKUP_COUPON, coupon, storeID, isAdvanceCoupon });

export const resetErrorResponseForCoupon = () => ({
  type: BASKET_TYPE.LOOKUP_COUPON_RESET_ERROR_RESPONSE,
});

export const removeUniversalCouponCode = () => ({
  type: BASKET_TYPE.REMOVE_UNIVERSAL_COUPON_CODE,
});

export const lookupLoyaltyPointsAction = () => ({ type: BASKET_TYPE.LOOKUP_LOYALTY_POINTS });

export const applyRedeemAction = (canRedeem: boolean) => ({
  type: BASKET_TYPE.APPLY_REDEEM,
  canRedeem,
});

/**
 * Has a type and a key of its own: the flag is `redeem` here but `canRedeem` in
 * `applyRedeemAction`, so a handler of one can't read the other.
 */
export const isRedeemAppliedStatus = (redeem: boolean) => ({
  type: BASKET_TYPE.UPDATE_REDEEM,
  redeem,
});

// What the user adds to the order

export const setContactFreeAction = (isContactFree: boolean) => ({
  type: BASKET_TYPE.SET_CONTACT_FREE,
  isContactFree,
});

export const setOrderInstructionsAction = (instructions: string) => ({
  type: BASKET_TYPE.SET_ORDER_INSTRUCTIONS,
  instructions,
});

/**
 * Without a payment mode the action carries null, not undefined. The tip has no default, so a
 * caller must pass null on purpose.
 */
export const updateDriverTips = (
  driverTips: LooseNumber | null,
  paymentMode: BasketUpdateBody['payment_mode'] | null = null,
) => ({ type: BASKET_TYPE.UPDATE_DRIVER_TIPS, driverTips, paymentMode });

/**
 * The item decides about the whole payload. An item at index 2 gives { item, itemIndex: 2,
 * customTip: null }, but without an item the payload is null and the index and custom tip are
 * dropped, so a handler must check for null before it reads them.
 */
export const selectedDriverTipsItem = (
  item?: ChosenTip['item'] | null,
  itemIndex?: number,
  customTip: LooseNumber | null = null,
) => ({
  type: BASKET_TYPE.SELECTED_DRIVER_TIPS_ITEM,
  payload: item ? { item, itemIndex, customTip } : null,
});

/**
 * Unlike in `selectedDriverTipsItem`, the values lie directly on the action and not in a payload,
 * and what is left out stays undefined.
 */
export const resetDriverTips = (
  value?: LooseNumber | null,
  item?: ChosenTip['item'] | null,
  itemIndex?: number,
) => ({ type: BASKET_TYPE.RESET_DRIVER_TIPS_ITEM, value, item, itemIndex });

export const toggleDriverTipIsMandotryAnimate = (value: boolean) => ({
  type: BASKET_TYPE.TOGGLE_DRIVER_TIP_ANIMATION,
  value,
});

// The takeaway's own questions

export const getCustomFieldsData = () => ({ type: BASKET_TYPE.GET_CUSTOM_FIELDS });

/**
 * The first argument is taken apart, so the fields and the answers end up side by side on the
 * action. `calledFromOutsideAdditionInfo` is fixed at false here and no caller can change it.
 */
export const updateCustomFields = (
  {
    actualData,
    customerResponse,
  }: { readonly actualData: readonly CustomField[] | null; readonly customerResponse: unknown },
  isCustomFieldsUpdated: boolean,
  customFieldErrors?: FieldErrors | null,
) => ({
  type: BASKET_TYPE.UPDATE_CUSTOM_FIELDS,
  actualData,
  customerResponse,
  isCustomFieldsUpdated,
  customFieldErrors,
  calledFromOutsideAdditionInfo: false,
});

/**
 * Carries no errors: those travel as `customFieldErrors` in `updateCustomFields`.
 */
export const updateCustomFieldsErrors = () => ({ type: BASKET_TYPE.SET_CUSTOM_FIELDS_ERROR });

export const updateShowCustomFieldError = () => ({ type: BASKET_TYPE.SHOW_CUSTOM_FIELDS_ERRORS });

// Payment

export const updateUserPaymentMode = (user_payment_mode: string | null) => ({
  type: BASKET_TYPE.UPDATE_USER_PAYMENT_MODE,
  user_payment_mode,
});

export const updateUserSelectedCardId = (user_selected_card_id: LooseNumber | null) => ({
  type: BASKET_TYPE.UPDATE_USER_SELECTED_CARD_ID,
  user_selected_card_id,
});

/**
 * Names no payment mode, unlike `updateUserPaymentMode`, so its handler has to get the mode from
 * elsewhere.
 */
export const updatePaymentModeInCheckoutAction = () => ({
  type: BASKET_TYPE.UPDATE_PAYMENT_MODE_IN_CHECKOUT_ACTION,
});

/**
 * The flags come after `navigation`, so a quiet check without one is written (phone, undefined,
 * false, true). A missing phone is let through to the handler.
 */
export const lookupAccountVerifyAction = (
  phone: string | null | undefined,
  navigation?: unknown,
  isWeb = false,
  /** Nobody has pressed: it fails in silence. */
  isQuiet = false,
) => ({ type: BASKET_TYPE.LOOKUP_ACCOUNT_VERIFY, isWeb, phone, navigation, isQuiet });

export const autoPresentQCAction = (autoPresentQC: boolean) => ({
  type: BASKET_TYPE.QC_AUTO_PRESENT,
  autoPresentQC,
});

export const showCVVErrorAction = (value: boolean) => ({
  type: BASKET_TYPE.SHOW_CVV_ERROR,
  value,
});

export const setICPaymentSelectedAction = (payload: boolean) => ({
  type: BASKET_TYPE.SET_IC_PAYMENT_SELECTED_ACTION,
  payload,
});

export const getProviderForNativePayment = (storeId?: LooseNumber | null) => ({
  type: BASKET_TYPE.GET_PROVIDER_FOR_NATIVE_PAYMENT,
  storeId,
});

export const makeCashOrder = () => ({ type: BASKET_TYPE.MAKE_CASH_ORDER });

export const getPaybyLinkOrderDetails = (payload: PayByLinkTarget) => ({
  type: BASKET_TYPE.FETCH_PAYBYLINK_ORDER_DETAILS,
  payload,
});

export const setToggleWalletPayment = (payload: boolean) => ({
  type: BASKET_TYPE.ENABLE_WALLET_PAYMENT,
  payload,
});

/**
 * Both arguments are required, so each call states the loading flag and the web view together. In
 * spite of its name, `showWebViewForPBL` is a string or null, not a boolean.
 */
export const pblPaymentLoadingAction = (
  isPblPaymentLoading: boolean,
  showWebViewForPBL: string | null,
) => ({ type: BASKET_TYPE.PBL_PAYMENT_LOADING, isPblPaymentLoading, showWebViewForPBL });

/** Checks the order, and then pays. */
export const handleAddressValidationBeforeCheckout = ({
  isLandscapeTabletWebDevice = false,
  proceedCheckout = true,
  isFromInstantCheckout = false,
  paymentPayload = {},
  isFromBasketScreen = false,
  ...payment
}: PaymentAction) => ({
  ...payment,
  type: BASKET_TYPE.HANDLE_ADDRESS_VALIDATION_BEFORE_CHECKOUT,
  isLandscapeTabletWebDevice,
  proceedCheckout,
  isFromInstantCheckout,
  paymentPayload,
  isFromBasketScreen,
});
