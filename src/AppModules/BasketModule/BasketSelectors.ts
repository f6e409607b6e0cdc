import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import { checkIsItemPrepTimeEnabled } from '#/K3VBaseModule/Config/FeatureGates/StateGateGetters';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  isArrayNonEmpty,
  isSameId,
  isSameString,
  safeFloatValue,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { BasketConstants, DEFAULT_MAX_INSTRUCTIONS_LIMIT } from './BasketConstants';
import type { BasketLine, LineReference } from './BasketModels';
import type { BasketState } from './BasketState';
import { answerIn, statusIn } from './Reducers/orderTypeMove';
import { isBOGOFItem, isBOGOHItem, isBOGOItem } from './Utils/offerCodes';

/** What the basket holds, and how it stands. Cart id and takeaway: see SliceSelectors. */

export const selectBasketState = (state: RootState) => state.basketState;

const read =
  <Name extends keyof BasketState>(name: Name) =>
  (state: RootState) =>
    state.basketState[name];

// As the service last told it

export const selectBasketViewResponse = read('viewBasketResponse');

/** Nothing when there are no lines. */
export function selectBasketViewItems(state: RootState) {
  const lines = selectBasketViewResponse(state)?.item;
  return lines?.length ? lines : undefined;
}

export const selectResourceIdFromResponse = (
  state: RootState,
  lineId: LooseNumber | Missing,
): BasketLine | undefined => selectBasketViewItems(state)?.find(({ id }) => isSameId(id, lineId));

export const selectOrderWaitingTime = (state: RootState) =>
  selectBasketViewResponse(state)?.order_time;

// As the app counts it, ahead of the service

/** The same as `selectBasketStoreID`. */
export const selectStoreIDFromCartItems = (state: RootState) =>
  selectBasketStoreID(state) ?? undefined;
export const selectCartItems = (state: RootState) => state.basketState.cartItems ?? undefined;
export const selectTotalSavings = read('totalSavingsAmount');

export const selectCartItemsQuantity = (state: RootState): number | undefined =>
  selectCartItems(state)?.reduce((sum, { quantity }) => sum + safeIntValue(quantity), 0);

/** How many of an item to show. On the basket screen each line of an offer stands for one. */
export function getQty(
  state: RootState,
  {
    isFromBasketScreen = false,
    item,
  }: {
    readonly isFromBasketScreen?: boolean;
    readonly item?: Pick<BasketLine, 'id' | 'offer' | 'quantity'> | null;
  },
): number {
  if (isFromBasketScreen) return isBOGOItem(item?.offer) ? 1 : safeIntValue(item?.quantity);
  return safeIntValue(selectCartItems(state)?.find(({ id }) => isSameId(id, item?.id))?.quantity);
}

// Which line of the service stands for which menu item

export const selectResourceIDsOfBasket = (state: RootState) =>
  state.basketState.resourceIDs ?? undefined;

/** Every line of the item, in the order in which they were added. */
export const selectLastRepeatAddOnResourceIDs = createSelector(
  [selectResourceIDsOfBasket, (_state: RootState, itemId: LooseNumber | Missing) => itemId],
  (references, itemId): readonly LineReference[] =>
    (references ?? []).filter(({ id }) => isSameId(id, itemId)),
);

export const selectResourceID = (state: RootState, itemId: LooseNumber | Missing) =>
  selectLastRepeatAddOnResourceIDs(state, itemId)[0]?.resourceID;

export const selectLastRepeatAddOnResourceID = (state: RootState, itemId: LooseNumber | Missing) =>
  selectLastRepeatAddOnResourceIDs(state, itemId).at(-1)?.resourceID;

/** The line of an item that is on offer. */
export function selectBOGOFResourceID(
  state: RootState,
  item: Pick<BasketLine, 'id' | 'offer'> | Missing,
) {
  const { BOGOF, BOGOH } = BasketConstants;
  const code = isBOGOFItem(item?.offer) ? BOGOF : isBOGOHItem(item?.offer) ? BOGOH : undefined;
  return (
    code &&
    selectLastRepeatAddOnResourceIDs(state, item?.id).find(({ offer }) => offer === code)
      ?.resourceID
  );
}

/** Removals that the service didn't get. */
export const selectBasketItemsDuringNetworkError = ({ basketState }: RootState) =>
  isArrayNonEmpty(basketState.networkErrorItems) ? basketState.networkErrorItems : undefined;

// Another order type or time, and what it can't serve

export const selectMove = read('move');
export const selectNewBasketResponse = (state: RootState) => answerIn(selectMove(state));
export const newBasketID = (state: RootState) => selectNewBasketResponse(state)?.resource_id;

/** The user is asked about some of the lines, or all: another order type, a payment or a time leaves them out. */
export const selectMissingItemStatus = ({ basketState }: RootState) =>
  statusIn(basketState.move) ?? basketState.timeStatus;
export const selectMissingItemArray = read('missingItemArray');
export const selectMissinItemsOnSchedule = read('missingItemsOnSchedule');
export const selectOldPreorderSlot = read('oldPreorderSlot');

// What is under way

/** The cart is being made. */
export const selectBasketProgress = read('basketIDProgress');
/** The whole basket is being updated. */
export const selectBasketLoader = read('basketLoader');
export const selectIsCartFetching = read('isCartFetching');

// Adding an item again, with the add-ons that it had

export const selectRepeatAddon = read('repeatAddOn');
export const selectAddOnModalVisibility = (state: RootState) =>
  selectRepeatAddon(state)?.visibility ?? false;
export const selectLastAddOnItems = (state: RootState) => selectRepeatAddon(state)?.items;
export const selectEditFromBasketPopUpVisibility = (state: RootState) =>
  selectRepeatAddon(state)?.editFromBasketPopup;

// Coupons and points

/** The coupon of the last look-up that went well. */
export const selectCouponApplied = read('lastCouponValue');
/** The coupon that the basket's updates send. */
export const selectCoupon = (state: RootState) => state.basketState.couponApplied ?? undefined;
export const selectCouponResponse = read('lookupCouponResponse');
export const selectLoyaltyPointsResponse = read('lookupLoyaltyPointsResponse');
export const selectLoyaltyPoints = (state: RootState) =>
  selectLoyaltyPointsResponse(state)?.loyalty_point_available;
export const selectLoyaltyPointMessage = (state: RootState) =>
  selectLoyaltyPointsResponse(state)?.message;

// Instructions and preparation

export const selectOrderInstructions = (state: RootState) =>
  state.basketState.orderInstructions ?? '';

/** In characters: the takeaway's own limit, else the app's. */
export function selectOrderInstructionsLimit({ appState, appConfiguratorState }: RootState) {
  const ofStore = safeFloatValue(appState.storeConfigResponse?.special_instruction_online_count);
  return ofStore > 0
    ? ofStore
    : (appConfiguratorState.default_instructions_max_length ?? DEFAULT_MAX_INSTRUCTIONS_LIMIT);
}

/** A takeaway takes instructions unless it says otherwise. */
export function selectShowOrderInstructions({ appState }: RootState): boolean {
  const setting = appState.storeConfigResponse?.SPECIAL_INSTRUCTION_ONLINE;
  return !setting || isSameString(setting, Constants.ENABLED);
}

/** In minutes, of the item that takes longest. An event has its own time. */
export const selectMaxPrepTime = (state: RootState): number =>
  checkIsItemPrepTimeEnabled(state) && !selectIsEventOrder(state)
    ? state.basketState.maxPrepTime
    : 0;

// Suggestions

const recommends =
  (setting: 'basket_recommendation' | 'our_recommendations') => (state: RootState) =>
    state.appState.storeConfigResponse?.[setting] === Constants.ENABLED &&
    Boolean(state.appConfiguratorState.show_recommended_items);

export const selectIsBasketRecommendationEnabled = recommends('basket_recommendation');
export const selectIsMenuRecommendationEnabled = recommends('our_recommendations');
export const isItemRecommendationsEnabled = (state: RootState) =>
  selectIsBasketRecommendationEnabled(state) || selectIsMenuRecommendationEnabled(state);

// Where it came from and where it goes

export const getBasketSource = read('basketSource');
export const selectDeliveryAddress = (state: RootState) => state.addressState.deliveryAddress;
/** Of the visit to the takeaway, for analytics. */
export const selectLiveTrackingId = (state: RootState) =>
  state.takeawayListReducer.takeawayLiveTrackingEventID;

/** The user has yet to say what becomes of the items that another order type, or a payment, leaves out. */
export const selectHasMissingItems = (state: RootState): boolean =>
  selectMove(state).at === 'question';
