import { BASKET_TYPE } from '#/AppModules/BasketModule/BasketActions';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import { UPSELLING_TYPE } from './UpsellingActions';
import type { SuggestedItem, UpsellingState } from './UpsellingModels';

type UpsellingAction =
  | Act<
      typeof UPSELLING_TYPE.UPDATE_UPSELLABLE_CATEGORIES,
      { payload: readonly ServerRecord[] | null }
    >
  | Act<
      typeof UPSELLING_TYPE.UPDATE_UPSELLABLE_CATEGORIES_FOR_ITEM,
      { payload: readonly SuggestedItem[]; upsellFor: LooseNumber; isPreviousOrderItem: boolean }
    >
  | Act<
      typeof UPSELLING_TYPE.UPDATE_CART_LOOKUP_MAP,
      Pick<UpsellingState, 'cartItemMap' | 'cartSubCategoryMap'>
    >
  | Act<typeof UPSELLING_TYPE.ADD_TO_CART_LOOKUP_MAP, { id: LooseNumber; count: number }>
  | Act<typeof UPSELLING_TYPE.BASKET_UPSELL_RECOMMENDATION, { payload: readonly SuggestedItem[] }>
  | Act<
      | typeof UPSELLING_TYPE.INCREMENT_UPSELL_POPUP_COUNT
      | typeof UPSELLING_TYPE.INCREMENT_UPSELL_BASKET_RECOMMEND_POPUP_COUNT
      | typeof UPSELLING_TYPE.RESET_UPSELLABLE_CATEGORIES
      | typeof UPSELLING_TYPE.CLEAR_UPSET_DATA
      | typeof BASKET_TYPE.RESET_BASKET
    >;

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

export function upsellingReducer(state = initialState, action: UpsellingAction): UpsellingState {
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
      const count = (state.cartItemMap[action.id] ?? 0) + action.count;
      return { ...state, cartItemMap: { ...state.cartItemMap, [action.id]: count } };
    }
    case UPSELLING_TYPE.UPDATE_CART_LOOKUP_MAP: {
      const { cartItemMap, cartSubCategoryMap } = action;
      return { ...state, cartItemMap, cartSubCategoryMap };
    }
    case UPSELLING_TYPE.BASKET_UPSELL_RECOMMENDATION:
      return { ...state, basketUpsellRecommendation: action.payload };
    case UPSELLING_TYPE.INCREMENT_UPSELL_BASKET_RECOMMEND_POPUP_COUNT:
      return { ...state, basketRecommendationShowCount: state.basketRecommendationShowCount + 1 };
    case UPSELLING_TYPE.CLEAR_UPSET_DATA:
    case BASKET_TYPE.RESET_BASKET:
      return initialState;
    default:
      return state;
  }
}
