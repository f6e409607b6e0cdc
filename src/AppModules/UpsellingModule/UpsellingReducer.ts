/*
 * Keeps the suggestions for the item last added, the counters that ration them and a lookup of
 * what the cart holds. The suggestions, the item they are for and its previous-order flag are set
 * and cleared together, and clearing them leaves the counters and the cart maps alone. Single adds
 * raise a count in the item map, until the basket's own lines replace both maps.
 */
import type { AppAction } from '#/App/allActions';
import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import { UPSELLING_TYPE } from './UpsellingActions';
import type { UpsellingState } from './UpsellingModels';

const initialState: UpsellingState = {
  upsellableCategories: null,
  upsellableCatergoriesForItem: null,
  newItemAdditionCountForCurrentOrder: 0,
  upsellFor: null,
  isUpsellForPreviousOrder: false,
  cartItemMap: {},
  cartSubCategoryMap: {},
  basketUpsellRecommendation: [],
  basketRecommendationShowCount: 0,
};

export function upsellingReducer(state = initialState, action: AppAction): UpsellingState {
  switch (action.type) {
    case UPSELLING_TYPE.UPDATE_UPSELLABLE_CATEGORIES:
      return { ...state, upsellableCategories: action.payload };
    case UPSELLING_TYPE.UPDATE_UPSELLABLE_CATEGORIES_FOR_ITEM:
      return {
        ...state,
        upsellableCatergoriesForItem: action.payload,
        upsellFor: action.upsellFor,
        isUpsellForPreviousOrder: action.isPreviousOrderItem,
      };
    case UPSELLING_TYPE.RESET_UPSELLABLE_CATEGORIES:
      return {
        ...state,
        upsellableCatergoriesForItem: null,
        upsellFor: null,
        isUpsellForPreviousOrder: false,
      };
    case UPSELLING_TYPE.INCREMENT_UPSELL_POPUP_COUNT:
      return {
        ...state,
        newItemAdditionCountForCurrentOrder: state.newItemAdditionCountForCurrentOrder + 1,
      };
    case UPSELLING_TYPE.ADD_TO_CART_LOOKUP_MAP: {
      // An item that isn't in the map yet counts from 0; one that stands at 2 goes to 3 with a
      // count of 1.
      const count = (state.cartItemMap[action.id] ?? 0) + action.count;
      return { ...state, cartItemMap: { ...state.cartItemMap, [action.id]: count } };
    }
    case UPSELLING_TYPE.UPDATE_CART_LOOKUP_MAP: {
      const { cartItemMap, cartSubCategoryMap } = action;
      // Replaced rather than merged, so that an item gone from the basket drops out.
      return { ...state, cartItemMap, cartSubCategoryMap };
    }
    case UPSELLING_TYPE.BASKET_UPSELL_RECOMMENDATION:
      return { ...state, basketUpsellRecommendation: action.payload };
    case UPSELLING_TYPE.INCREMENT_UPSELL_BASKET_RECOMMEND_POPUP_COUNT:
      return { ...state, basketRecommendationShowCount: state.basketRecommendationShowCount + 1 };
    case UPSELLING_TYPE.CLEAR_UPSET_DATA:
    case BASKET_TYPE.RESET_BASKET:
      // The counters belong to one order, so they start again with the basket; the menu's
      // categories go back to null as well.
      return initialState;
    default:
      return state;
  }
}
