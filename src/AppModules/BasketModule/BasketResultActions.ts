import type { LoyaltyAdditionalData } from '#/AppModules/ProfileModule/ProfileModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { BASKET_TYPE } from './BasketActions';
import type {
  BasketAddOn,
  BasketLine,
  BasketRecord,
  CartEntry,
  CouponAnswer,
  FailedChange,
  GroupOrderRecord,
  ItemChange,
  LineReference,
  LocalTap,
  LoyaltyPoints,
  OrderChangeAnswer,
  RepeatEntry,
  Unanswered,
} from './BasketModels';
import type { PaymentModeRecord } from './BasketPaymentModels';
import type { BasketState } from './BasketState';
import type { CustomField } from './CustomFieldModels';

// What the basket's workers report; screens don't dispatch these.

export const createBasketProgressAction = (payload: boolean) => ({
  type: BASKET_TYPE.CREATE_BASKET_PROGRESS,
  payload,
});

export const startCartLoadingAction = () => ({ type: BASKET_TYPE.START_CART_LOADING });

export const viewBasketSuccessAction = (payload?: BasketRecord | null) => ({
  type: BASKET_TYPE.VIEW_BASKET_SUCCESS,
  payload,
});

export const setUpdateBasketCallStatusAction = (value: boolean) => ({
  type: BASKET_TYPE.SET_UPDATE_BASKET_CALL_STATUS,
  value,
});

export const persistOrderTypeAction = (orderType: string | null) => ({
  type: BASKET_TYPE.PERSIST_ORDER_TYPE,
  orderType,
});

// Lines and their mirror

/** Counts the change before the service has answered. */
export const addItemToCartAction = (change: ItemChange) => ({
  ...change,
  type: BASKET_TYPE.ADD_ON_ITEM_BUTTON_TAPPED_ACTION_ADD_TO_BASKET,
});

export const updateResourceIdsAction = (payload: readonly LineReference[]) => ({
  type: BASKET_TYPE.UPDATE_GO_RESOURCE_IDS,
  payload,
});

export const deleteItemSuccessAction = (payload: BasketLine) => ({
  type: BASKET_TYPE.DELETE_ITEM_BASKET_SUCCESS,
  payload,
});

export const deleteBulkItemSuccessAction = (payload: {
  readonly cartItems: readonly CartEntry[];
  readonly resIds: readonly LineReference[];
}) => ({ type: BASKET_TYPE.DELETE_BULK_ITEM_BASKET_SUCCESS, payload });

export const updateItemsInBasketAction = (payload?: readonly BasketLine[] | null) => ({
  type: BASKET_TYPE.UPDATE_ITEM_INSTANTLY_FROM_BASKET,
  payload,
});

/** Makes the whole mirror anew from the service's lines. */
export const updateBasketItemsAction = (
  payload?: readonly BasketLine[] | null,
  addOns?: readonly BasketAddOn[] | null,
) => ({ type: BASKET_TYPE.UPDATE_BASKET_ITEM_WITH_NEW_RESPONSE, payload, addOns });

export const updateCartFromReOrderAction = (
  payload?: readonly BasketLine[] | null,
  addOns?: readonly BasketAddOn[] | null,
) => ({ type: BASKET_TYPE.UPDATE_CART_FROM_RE_ORDER, payload, addOns });

export const updateCartItemsAction = (basketItems?: readonly BasketLine[] | null) => ({
  type: BASKET_TYPE.UPDATE_CART_ITEMS,
  basketItems,
});

export const updateCartItemsOnFocusAction = (basketItems: readonly CartEntry[]) => ({
  type: BASKET_TYPE.UPDATE_CART_ITEMS_ON_FOCUS,
  basketItems,
});

/** What one tap makes of the cart's count and total, until the service has answered. */
export const countLocallyAction = (tap: LocalTap) => ({
  ...tap,
  type: BASKET_TYPE.LOCAL_CART_ITEM_QUANTITY_AND_PRICE,
});

/** The service's own count and total. */
export const setLocalTotalsAction = (
  item: BasketState['localCartItemQuantityAndPrice'],
  timeZone?: string | null,
  userSelectedPreorderSlot?: string | null,
) => ({
  type: BASKET_TYPE.LOCAL_CART_ITEM_QUANTITY_AND_PRICE,
  itemDetails: undefined,
  item,
  timeZone,
  userSelectedPreorderSlot,
});

export const updateSequenceAction = (payload: number) => ({
  type: BASKET_TYPE.UPDATE_SEQUENCE,
  payload,
});

export const addLastAddOnAction = (payload: RepeatEntry) => ({
  type: BASKET_TYPE.ADD_LAST_ADD_ON_TO_ARRAY,
  payload,
});

export const networkErrorAction = (payload: FailedChange) => ({
  type: BASKET_TYPE.HANDLE_NETWORK_ERROR,
  payload,
});

/** Of that line: the change went through later, or there is nothing left to change. */
export const deleteNetworkItemsAction = (lineId?: LooseNumber) => ({
  type: BASKET_TYPE.DELETE_NETWORK_ITEMS,
  lineId,
});

/** `cartID` is the cart whose order type was to change. */
export const changeOrderTypeSuccessAction = (
  payload: OrderChangeAnswer,
  cartID: LooseNumber | null | undefined,
) => ({ type: BASKET_TYPE.CHANGE_API_ACTION_SUCCESS, payload, cartID });

/** Another cart was to take the place of this one, or this one couldn't be filled. */
export const newCartFailedAction = (cartID: LooseNumber | null | undefined) => ({
  type: BASKET_TYPE.NEW_CART_FAILED,
  cartID,
});

// Coupons, points and the takeaway's own questions

/** The reducer works the way to pay out of it. */
export const updatePaymentModeAction = (record: PaymentModeRecord) => ({
  ...record,
  type: BASKET_TYPE.UPDATE_PAYMENT_MODE,
});

export const couponLoaderAction = (payload: boolean) => ({
  type: BASKET_TYPE.COUPON_LOADER,
  payload,
});

/** A field is taken away with `undefined`. */
export const setUnansweredAction = (payload: Unanswered) => ({
  type: BASKET_TYPE.SET_UNANSWERED,
  payload,
});

export const lookupCouponSuccessAction = (payload: CouponAnswer) => ({
  type: BASKET_TYPE.LOOKUP_COUPON_SUCCESS,
  payload,
});

export const lookupCouponFailedAction = (payload: CouponAnswer) => ({
  type: BASKET_TYPE.LOOKUP_COUPON_FAILED,
  payload,
});

export const universalCouponCodeAction = (payload: string | null) => ({
  type: BASKET_TYPE.UNIVERSAL_COUPON_CODE,
  payload,
});

export const lookupLoyaltyPointsSuccessAction = (payload: LoyaltyPoints | null) => ({
  type: BASKET_TYPE.LOOKUP_LOYALTY_POINTS_SUCCESS,
  payload,
});

export const loyaltyPointsStatusAction = (payload: LoyaltyPoints) => ({
  type: BASKET_TYPE.LOYALTY_POINTS_STATUS,
  payload,
});

export const loyaltyPointsAdditionalDataAction = (payload: LoyaltyAdditionalData) => ({
  type: BASKET_TYPE.LOYALTY_POINTS_ADDITIONAL_DATA,
  payload,
});

export const loyaltyMigrationLoaderAction = (
  payload: BasketState['loyaltyMigrationLoaderObj'],
) => ({ type: BASKET_TYPE.LOYALTY_MIGRATION_LOADER, payload });

export const getCustomFieldsSuccessAction = (payload: {
  readonly custom_fields: readonly CustomField[] | null;
  readonly template_fields: readonly CustomField[] | null;
}) => ({ type: BASKET_TYPE.GET_CUSTOM_FIELDS_SUCCESS, payload });

export const resetCustomFieldsAction = () => ({ type: BASKET_TYPE.RESET_CUSTOM_FIELDS });

// Ordering in a group

export const showCreateGroupLoaderAction = (value: boolean) => ({
  type: BASKET_TYPE.SHOW_CREATE_GROUP_LOADER,
  value,
});

export const setGroupOrderIdAction = (fields: {
  readonly groupParticipant: boolean;
  readonly groupOrdering: boolean;
  readonly participantName: string | null;
  readonly participantID: string | null;
}) => ({ ...fields, type: BASKET_TYPE.SET_GROUP_ORDER_ID });

export const updateGroupOrderDataAction = (data: GroupOrderRecord | null) => ({
  type: BASKET_TYPE.UPDATE_GROUP_ORDER_DATA,
  payload: { data },
});

/** The last list of suggestions. It is only kept: no request names it. */
export const setRecommendationRefIdAction = (payload: string | null) => ({
  type: BASKET_TYPE.SET_RECOMENDATION_REF_ID,
  payload,
});
