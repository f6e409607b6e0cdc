/*
 * Builds the actions that fetch, store, count and reset suggestions, and those that carry the cart
 * maps by which suggestions are marked as taken. The functions are pure: they only shape plain
 * objects, and whoever listens for a type does the work. Fetching and storing are separate
 * actions, for the categories as well as for a single item.
 */
import type { MenuItemRecord, ShownCategory } from '#/AppModules/MenuModule/MenuModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type { SuggestedItem, UpsellingState } from './UpsellingModels';

/**
 * The const assertion keeps each value a literal type, so that a check of action.type narrows an
 * action to its own fields.
 */
export const UPSELLING_TYPE = {
  FETCH_UPSELLALABLE_CATEGORIES: 'fetch_upsellable_categories',
  UPDATE_UPSELLABLE_CATEGORIES: 'update_upsellable_categories',
  FETCH_UPSELLALABLE_CATEGORIES_FOR_ITEM: 'fetch_upsellable_categories_for_current_item',
  UPDATE_UPSELLABLE_CATEGORIES_FOR_ITEM: 'update_upsellable_categories_for_current_item',
  INCREMENT_UPSELL_POPUP_COUNT: 'increment_upsell_popup_count_for_current_item',
  UPDATE_CART_LOOKUP_MAP: 'update_cart_lookup_map',
  ADD_TO_CART_LOOKUP_MAP: 'add_to_cart_lookup_map',
  RESET_UPSELLABLE_CATEGORIES: 'reset_upsellable_categories',
  BASKET_UPSELL_RECOMMENDATION: 'basket_upsell_recommendation',
  INCREMENT_UPSELL_BASKET_RECOMMEND_POPUP_COUNT: 'increment_upsell_basket_recommend_popup_count',
  RESET_UPSELL: 'reset_upsell',
  CLEAR_UPSET_DATA: 'clear_upset_data',
} as const;

export const fetchUpsellableCategoriesAction = () => ({
  type: UPSELLING_TYPE.FETCH_UPSELLALABLE_CATEGORIES,
});

/**
 * Shares its type with the cancelling action below, so a handler must look at cancel before it
 * reads item. Only two fields are asked for, which lets a caller pass less than a whole menu
 * record.
 */
export const fetchUpsellableCategoriesForItem = (
  item: Pick<MenuItemRecord, 'id' | 'is_previous_order_item'>,
) => ({
  type: UPSELLING_TYPE.FETCH_UPSELLALABLE_CATEGORIES_FOR_ITEM,
  item,
  cancel: false,
});

/**
 * Carries no item: it says that fetching should end, not for which item.
 */
export const cancelFetchUpsellableCategoriesFroItem = () => ({
  type: UPSELLING_TYPE.FETCH_UPSELLALABLE_CATEGORIES_FOR_ITEM,
  cancel: true,
});

/**
 * Without an argument this is a plain reset; cancel has to be asked for.
 */
export const resetUpsell = (cancel = false) => ({ type: UPSELLING_TYPE.RESET_UPSELL, cancel });

export const increaseUpsellBasketRecommendation = () => ({
  type: UPSELLING_TYPE.INCREMENT_UPSELL_BASKET_RECOMMEND_POPUP_COUNT,
});

/**
 * Takes null as well as a list, so a reader of the payload has to allow for both.
 */
export const updateUpsellableCategoriesAction = (payload: readonly ShownCategory[] | null) => ({
  type: UPSELLING_TYPE.UPDATE_UPSELLABLE_CATEGORIES,
  payload,
});

export const updateUpsellableCategoriesForItemAction = (fields: {
  readonly payload: readonly SuggestedItem[];
  /**
   * Travels with the list, so that a receiver can tell which item the suggestions belong to.
   */
  readonly upsellFor: LooseNumber;
  readonly isPreviousOrderItem: boolean;
}) => ({ ...fields, type: UPSELLING_TYPE.UPDATE_UPSELLABLE_CATEGORIES_FOR_ITEM });

/**
 * Both maps go in one action, so that the counts by item and by subcategory can be replaced in the
 * same step. The type stands after the spread and can't be overridden by a field.
 */
export const updateCartLookupMapAction = (
  fields: Pick<UpsellingState, 'cartItemMap' | 'cartSubCategoryMap'>,
) => ({ ...fields, type: UPSELLING_TYPE.UPDATE_CART_LOOKUP_MAP });

/**
 * Names a single item and its count, where the action above carries whole maps.
 */
export const addToCartLookupMapAction = (id: LooseNumber, count: number) => ({
  type: UPSELLING_TYPE.ADD_TO_CART_LOOKUP_MAP,
  id,
  count,
});

/**
 * Holds the candidates for the screen before the basket, which sets them against the cart only
 * when it opens.
 */
export const basketUpsellRecommendationAction = (payload: readonly SuggestedItem[]) => ({
  type: UPSELLING_TYPE.BASKET_UPSELL_RECOMMENDATION,
  payload,
});

export const incrementUpsellPopupCountAction = () => ({
  type: UPSELLING_TYPE.INCREMENT_UPSELL_POPUP_COUNT,
});

export const resetUpsellableCategoriesAction = () => ({
  type: UPSELLING_TYPE.RESET_UPSELLABLE_CATEGORIES,
});

export const clearUpsellDataAction = () => ({ type: UPSELLING_TYPE.CLEAR_UPSET_DATA });
