/*
 * Builds the actions for changes to the basket's lines: presses on plus and minus, choosing and
 * repeating add-ons, deletion, free items, deals and the age check. The creators only copy
 * arguments into an object, so counting, requests and state changes happen wherever the action
 * types are handled. Several take long positional lists in which neighbouring flags share a type,
 * so a swapped pair can compile without complaint.
 */
import type { MenuItemRecord } from '#/AppModules/MenuModule/MenuModels';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { BASKET_TYPE } from './BasketActions';
import type {
  BasketAddOn,
  BasketLine,
  CartDiscount,
  InstantChange,
  QuantityDirection,
} from './BasketModels';

type Item = MenuItemRecord | BasketLine;
type AddOns = readonly BasketAddOn[] | null;

/**
 * The quantity comes with a direction, ADD or MINUS, rather than a sign. The two trailing flags
 * default to false, while omitted addOns and repeatAddOnType stay undefined.
 */
export const addOrRemoveItemToBasketAction = (
  id: LooseNumber | undefined,
  quantity: number,
  quantityType: QuantityDirection,
  item: Item,
  fromBasket: boolean,
  addOns?: AddOns,
  repeatAddOnType?: string | null,
  fromFreeItems = false,
  fromBasketRecommendation = false,
) => ({
  type: BASKET_TYPE.ADD_REMOVE_ITEM_TO_BASKET,
  id,
  quantity,
  quantityType,
  item,
  fromBasket,
  addOns,
  repeatAddOnType,
  fromFreeItems,
  fromBasketRecommendation,
});

/**
 * The first nine parameters keep the order of addOrRemoveItemToBasketAction, though here
 * fromBasket may be left out. Defaults apply to undefined only: an omitted store becomes null,
 * whereas omitted comments and isLastAddedAddonSelected stay undefined. New parameters belong at
 * the end, since callers pass these by position.
 */
export const addOnItemButtonTappedAction = (
  id: LooseNumber | undefined,
  quantity: number,
  quantityType: QuantityDirection,
  item: Item,
  fromBasket = false,
  addOns?: AddOns,
  repeatAddOnType?: string | null,
  fromFreeItems = false,
  fromBasketRecommendation = false,
  isLastAddedAddonSelected?: boolean,
  localQuantityPriceItem: Item | null = null,
  localQuantityType: QuantityDirection | null = null,
  isFromReorder = false,
  comments?: string | null,
  isFromItemCommentsSubmit = false,
  isFromUpsell = false,
  /** On whose menu the item was pressed: the user may have turned to another one since. */
  store: StoreConfiguration | null = null,
) => ({
  type: BASKET_TYPE.ADD_ON_ITEM_BUTTON_TAPPED_ACTION,
  id,
  quantity,
  quantityType,
  item,
  fromBasket,
  addOns,
  repeatAddOnType,
  fromFreeItems,
  fromBasketRecommendation,
  isLastAddedAddonSelected,
  localQuantityPriceItem,
  localQuantityType,
  isFromReorder,
  comments,
  isFromItemCommentsSubmit,
  isFromUpsell,
  store,
});

/**
 * The order differs from the creators above: the item comes before its quantity and direction. The
 * three optional flags stay undefined when omitted, so a handler should test whether they are
 * truthy, not compare them with false.
 */
export const addButtonTappedAction = (
  id: LooseNumber | undefined,
  item: Item,
  qty: number,
  incrementType: QuantityDirection,
  isFromBasketScreen?: boolean,
  fromHome?: boolean,
  isFromReOrder?: boolean,
  fromBasketRecommendation = false,
) => ({
  type: BASKET_TYPE.ADD_BUTTON_TAPPED_ACTION,
  id,
  item,
  qty,
  incrementType,
  isFromBasketScreen,
  fromHome,
  isFromReOrder,
  fromBasketRecommendation,
});

/** Shows a change of a line before the service has answered. */
export const updateItemInstantly = (change: InstantChange) => ({
  ...change,
  type: BASKET_TYPE.UPDATE_ITEM_INSTANTLY,
});

/**
 * Carries the whole line and not just its id, so a handler needs no look-up to know what is being
 * deleted.
 */
export const deleteItemAction = (item: BasketLine) => ({
  type: BASKET_TYPE.DELETE_ITEM_BASKET,
  item,
});

/**
 * The quantity comes before the id, the reverse of the creators above. Both can be numbers, so the
 * compiler may not notice a swap.
 */
export const updateLastAddOnItemAction = (
  quantity: number,
  id: LooseNumber | null,
  addOnCatID?: LooseNumber | null,
  reOrderAddOns?: AddOns,
  reOrderMenuItem?: MenuItemRecord | null,
) => ({
  type: BASKET_TYPE.UPDATE_LAST_ADD_ON_ITEM,
  quantity,
  id,
  addOnCatID,
  reOrderAddOns,
  reOrderMenuItem,
});

export const repeatAddOnAction = (isVisible: boolean) => ({
  type: BASKET_TYPE.REPEAT_ADD_ON_DIALOG_VISIBILITY,
  isVisible,
});

export const editFromBasketAction = (isVisible: boolean) => ({
  type: BASKET_TYPE.EDIT_FROM_BASKET_ACTION,
  isVisible,
});

export const resetReOrderAddOnItemAction = () => ({
  type: BASKET_TYPE.RESET_REORDER_ADD_ON_ACTION,
});

export const setPreselectedAddonId = (payload: LooseNumber | null) => ({
  type: BASKET_TYPE.PRESELECTED_ADDON_ID,
  payload,
});

/**
 * Called without an argument it clears the mark, because the default is false.
 */
export const updateFreeItemClickAction = (freeItemClicked = false) => ({
  type: BASKET_TYPE.UPDATE_FREE_ITEM_CLICKED,
  freeItemClicked,
});

export const updateMaxPrepTime = (maxPrepTime?: number | null) => ({
  type: BASKET_TYPE.UPDATE_BASKET_MAX_PREP_TIME,
  maxPrepTime,
});

export const updateSelectedDealItemAction = (payload: CartDiscount | null) => ({
  type: BASKET_TYPE.UPDATE_SELECTED_DEAL_ITEM,
  payload,
});

/** Makes the cart's entries again from the basket that is held. */
export const updateCartOnFocusAction = () => ({ type: BASKET_TYPE.UPDATE_GIFT_ITEM_ACTION });

// What only adults may buy

export const removeLegalItems = (
  legalItems: readonly BasketLine[],
  cartID: LooseNumber | null,
  storeID: LooseNumber | null,
) => ({ type: BASKET_TYPE.REMOVE_LEGAL_ITEMS, legalItems, cartID, storeID });

/**
 * Holds the answer only; whether the question is on screen is a separate action, so giving consent
 * here does not close the modal by itself.
 */
export const setLegalAgeConsent = (value: boolean) => ({
  type: BASKET_TYPE.SET_LEGAL_AGE_CONSENT,
  value,
});

export const setIsLegalAgeModalOpen = (value: boolean) => ({
  type: BASKET_TYPE.SET_IS_LEGAL_AGE_MODAL_OPEN,
  value,
});
