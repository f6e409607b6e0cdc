/*
 * Reads single values out of the basket, address, wallet, notification and load-state slices,
 * mostly without changing them. The slices themselves are expected to be there, while responses
 * inside them may still be missing. Few selectors compute anything: the base for percentage tips,
 * the primary address and the menu's load flags. Some functions are exported under two names, and
 * both names then stand for the same function.
 */
import type { RootState } from '#/App/rootReducer';
import { UI_STATE_TYPES } from '../Constants/Constants';
import { convertFloat, safeFloatRoundedValue } from '../Utils/Guards';

// Basket

/** The takeaway of the user's own basket: empty in a group that he has joined. */
export const selectBasketStoreID = (state: RootState) => state.basketState.storeID;
export const selectBasketCreatedAt = (state: RootState) => state.basketState.basketCreatedAt;
export const selectIsOrderWaitingTimeUpdated = (state: RootState) =>
  state.basketState.isOrderWaitingTimeUpdated;
/**
 * Undefined until a basket has been created.
 */
export const selectOrderId = (state: RootState) =>
  state.basketState.createBasketResponse?.resource_id;
/**
 * The same id, but with null for a missing one, for callers that compare with null.
 */
export const selectBasketID = (state: RootState) => selectOrderId(state) ?? null;

// The checkout's custom fields

export const selectGetCustomFieldsData = (state: RootState) => state.basketState.custom_fields;
export const selectGetTemplateFieldsData = (state: RootState) => state.basketState.template_fields;
/**
 * Not to be confused with the next selector: customFieldErrors and customFieldsError are two
 * separate fields of the slice.
 */
export const selectGetCustomFieldErrors = (state: RootState) => state.basketState.customFieldErrors;
export const selectGetCustomFieldsErrors = (state: RootState) =>
  state.basketState.customFieldsError;
export const selectCustomFieldsResponse = (state: RootState) =>
  state.basketState.customFieldsResponse;
export const selectGetCustomFieldResponse = selectCustomFieldsResponse;
export const selectGetShowCustomFieldErrors = (state: RootState) =>
  state.basketState.showCustomFieldErrors;
export const selectGetCalledFromOutsideAdditionInfo = (state: RootState) =>
  state.basketState.calledFromOutsideAdditionInfo;
export const selectIsCustomFieldsUpdated = (state: RootState) =>
  state.basketState.isCustomFieldsUpdated;
export const selectIsCustomFieldsMandatory = (state: RootState) =>
  state.basketState.isFieldsMandatory;
export const selectCustomFieldsPayload = (state: RootState) =>
  state.basketState.customFieldsPayload;

/**
 * Whatever falsy result the conversion gives, NaN included, becomes 0, so a missing fee or tip
 * can't spoil the sum.
 */
const amountOf = (row: { readonly value?: unknown } | null | undefined): number =>
  convertFloat(row?.value) || 0;

/** What percentage tips are taken of: the total less the card fee and a tip already in it. */
export function selectTotalWithoutDiscount(state: RootState): number {
  const view = state.basketState.viewBasketResponse;
  // Without a basket view there is nothing to take a tip of.
  if (!view) return 0;
  // With a total of 2500, a card fee of 50 and a tip of 200, 2250 is left. If the tip stayed in,
  // choosing a percentage again would take a tip of the tip.
  const total = amountOf(view.total) - amountOf(view.card_service_fee) - amountOf(view.driver_tip);
  return safeFloatRoundedValue(total) / 10_000;
}

// Addresses and order types

export const selectAddressResponse = (state: RootState) => state.addressState.addressResponse;
export const selectedOrderType = (state: RootState) => state.addressState.selectedOrderType;
export const selectSelectedTAOrderType = (state: RootState) =>
  state.addressState.selectedTAOrderType;
/**
 * The first address marked with exactly 'YES' wins. Null stands both for addresses that aren't
 * loaded and for a list without a primary one.
 */
export const selectPrimaryAddressSelector = (state: RootState) =>
  selectAddressResponse(state)?.data?.find(({ is_primary }) => is_primary === 'YES') ?? null;

// Wallet, notifications, takeaways

export const selectWalletBalance = (state: RootState) => state.walletState.walletBalance;
export const selectWalletTransactionList = (state: RootState) =>
  state.walletState.walletTransactionList;
export const selectPushNotificationToken = (state: RootState) =>
  state.pushNotificationState.deviceToken;
export const selectBrazeNotificationList = (state: RootState) =>
  state.pushNotificationState.brazeNotificationList;
export const selectLatestMoeNotificationId = (state: RootState) =>
  state.notificationState.moeNotificationId;
/**
 * This hands out the whole slice, so its result changes whenever anything in the slice does.
 */
export const selectTakeawayListReducer = (state: RootState) => state.takeawayListReducer;
export const selectHygieneRating = (state: RootState) => state.takeawayDetailsState.rating;

// Connection and load states

export const getNetworkStatus = (state: RootState) =>
  state.offlineNoticeManagerState.connectionStatus;
export const selectNetworkStatus = getNetworkStatus;

/**
 * Either of the two loads is enough, so the menu counts as loading until both have left that
 * state.
 */
export const selectIsMenuLoading = ({ uiState }: RootState): boolean =>
  uiState.menuUIState === UI_STATE_TYPES.LOADING ||
  uiState.takeawayDetailsUIState === UI_STATE_TYPES.LOADING;
/**
 * Unlike loading, empty and failed look at the menu's own state only, not at the takeaway's
 * details.
 */
export const selectIsMenuEmpty = ({ uiState }: RootState): boolean =>
  uiState.menuUIState === UI_STATE_TYPES.EMPTY;
export const selectIsMenuFailed = ({ uiState }: RootState): boolean =>
  uiState.menuUIState === UI_STATE_TYPES.FAILURE;
