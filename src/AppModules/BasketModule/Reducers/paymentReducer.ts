/*
 * Keeps coupons, loyalty points and the state of paying, from the chosen mode and card to loaders
 * and CVV prompts. Changes of the payment mode go through `paidBy`, which also decides whether the
 * price fetched before still holds. A coupon passes through lookup, then success or failure, and
 * the error fields are cleared as a pair. When the app starts, loaders that the other reducers
 * raise are lowered here as well.
 */
import type { AppAction } from '#/App/allActions';
import { PROFILE_TYPE } from '#/AppModules/ProfileModule/ProfileActions';
import { QC_ACTION_TYPE } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { BASKET_TYPE as TYPE } from '../BasketActions';
import type { BasketState } from '../BasketState';
import { getDefaultPaymentMode, pricedFor } from '../Utils/getDefaultPaymentMode';

/**
 * Message and code belong to one failure, so they are cleared together wherever a lookup succeeds,
 * is reset or is removed.
 */
const NO_COUPON_ERROR = { lookupCouponErrorResponse: null, lookupCouponErrorResponseCode: null };

/** What the basket was priced for may cost something else in another way. */
function paidBy(state: BasketState, payment_mode: string | null): BasketState {
  // The old mode must be read before it is replaced. Modes that are priced the same way count as
  // alike, even if they differ.
  const isPricedAlike = pricedFor(payment_mode) === pricedFor(state.payment_mode);
  // This can only take the success away, never grant it: true stays true between modes priced
  // alike and turns false otherwise, while false stays false.
  const updateBasketCallSuccess = state.updateBasketCallSuccess && isPricedAlike;
  return { ...state, payment_mode, updateBasketCallSuccess };
}

/** Coupons, loyalty points and how the basket is paid. */
export function paymentReducer(state: BasketState, action: AppAction): BasketState {
  switch (action.type) {
    case TYPE.COUPON_LOADER:
      return { ...state, isCouponLoading: action.payload };
    case TYPE.LOOKUP_COUPON_SUCCESS:
      return {
        ...state,
        ...NO_COUPON_ERROR,
        lookupCouponResponse: action.payload,
        couponApplied: action.payload.coupon,
        lastCouponValue: action.payload.coupon,
        isLookupCouponErrorResponse: false,
      };
    case TYPE.LOOKUP_COUPON_FAILED:
      // The failed answer takes the place of the last lookup, but `couponApplied` and
      // `lastCouponValue` are untouched, so a coupon applied before stays.
      return {
        ...state,
        lookupCouponResponse: action.payload,
        isLookupCouponErrorResponse: true,
        lookupCouponErrorResponse: action.payload.message,
        lookupCouponErrorResponseCode: action.payload.code,
      };
    case TYPE.LOOKUP_COUPON_RESET_ERROR_RESPONSE:
      // Forgets the lookup and its error, yet leaves an applied coupon in place; REMOVE_COUPON is
      // the case that takes it off.
      return {
        ...state,
        ...NO_COUPON_ERROR,
        lookupCouponResponse: null,
        isLookupCouponErrorResponse: false,
      };
    case TYPE.REMOVE_COUPON:
      return {
        ...state,
        ...NO_COUPON_ERROR,
        couponApplied: null,
        lastCouponValue: null,
        lookupCouponResponse: null,
      };
    case TYPE.UNIVERSAL_COUPON_CODE:
      return { ...state, universalCouponCode: action.payload };
    case TYPE.REMOVE_UNIVERSAL_COUPON_CODE:
      return { ...state, universalCouponCode: null };

    case TYPE.LOOKUP_LOYALTY_POINTS_SUCCESS:
      return { ...state, lookupLoyaltyPointsResponse: action.payload };
    case TYPE.GET_LOYALTY_TRANSACTIONS_SUCCESS:
      return { ...state, loyaltyTransactions: action.payload };
    case TYPE.UPDATE_REDEEM:
      return { ...state, isRedeemApplied: action.redeem };
    case TYPE.LOYALTY_POINTS_STATUS:
      return { ...state, loyaltyPointDetails: action.payload };
    case TYPE.LOYALTY_POINTS_ADDITIONAL_DATA:
      return { ...state, loyaltyPointsAdditionalData: action.payload };
    case TYPE.LOYALTY_MIGRATION_LOADER:
      return { ...state, loyaltyMigrationLoaderObj: action.payload };

    case TYPE.UPDATE_PAYMENT_MODE:
      // The default is derived from the action and leaves `user_payment_mode` alone, so the user's
      // own choice can be told from a default.
      return paidBy(state, getDefaultPaymentMode(action));
    case TYPE.UPDATE_USER_PAYMENT_MODE:
      // The user's choice is written to both fields, and the price check of `paidBy` applies to it
      // as well.
      return {
        ...paidBy(state, action.user_payment_mode),
        user_payment_mode: action.user_payment_mode,
      };
    case TYPE.UPDATE_USER_SELECTED_CARD_ID:
      return { ...state, user_selected_card_id: action.user_selected_card_id };
    case TYPE.UPDATE_PAYBY_LINK_USER_SELECTED_CARD_ID:
      return { ...state, user_selected_card: action.user_selected_card };
    case TYPE.ENABLE_WALLET_PAYMENT:
      return { ...state, walletOption: action.payload };
    case TYPE.SET_IC_PAYMENT_SELECTED_ACTION:
      return { ...state, icPaymentFromBasketSelected: action.payload };
    case TYPE.SET_BASKET_STORE_PROVIDER: {
      // In the customer app an action without a provider keeps the one already held; in other
      // flavours it clears it. A provider in the payload wins in either case.
      const held = isCustomerApp() ? state.basketStoreProvider : null;
      return { ...state, basketStoreProvider: action.payload ?? held };
    }
    case TYPE.SHOW_VERIFY_CVV:
      return { ...state, showVerifyCVV: action.payload };
    case TYPE.RESET_VERIFY_CVV:
      // The error goes with the prompt, so an old message doesn't greet the user when it opens
      // again.
      return { ...state, showVerifyCVV: false, inValidCvvErrorMsg: null };
    case TYPE.SHOW_CVV_ERROR:
      return { ...state, showCVVError: action.value };
    case TYPE.UPDATE_NEW_CARD_URL:
      return { ...state, newCardUrl: action.url };
    case QC_ACTION_TYPE.SHOW_PAYMENT_LOADER:
      return { ...state, showOrderProcessingLoader: action.payload };
    case QC_ACTION_TYPE.CHECK_PAYMENT_STATUS:
      return { ...state, paymentStatus: action.payload };
    case TYPE.RESTART_AGAIN:
      // The processing loader is lowered whatever the payload is.
      return { ...state, restart: action.payload, showOrderProcessingLoader: false };
    case TYPE.PBL_PAYMENT_LOADING: {
      const { showWebViewForPBL, isPblPaymentLoading } = action;
      return { ...state, showWebViewForPBL, isPblPaymentLoading };
    }
    case PROFILE_TYPE.RESET_PBL:
      return { ...state, isPblPaymentLoading: false, showWebViewForPBL: null };
    case APP_ACTION_TYPE.APP_INITIAL_SETUP_ACTION:
      // Applied coupons and the payment mode are kept through a start. Only errors, loaders and
      // the group prompt are put back: `orderTypeLoader`, for instance, would otherwise wait for
      // an answer to a request that ended with the last run.
      return {
        ...state,
        ...NO_COUPON_ERROR,
        isLookupCouponErrorResponse: false,
        showOrderProcessingLoader: false,
        // What was under way when the app ended will never report back.
        basketIDProgress: false,
        isCartFetching: false,
        basketLoader: false,
        isBasketLoading: false,
        orderTypeLoader: false,
        isSwitchingOrderTypeLoading: false,
        showGroupOrderLoader: false,
        showGroupOrderPrompt: false,
      };
    default:
      return state;
  }
}
