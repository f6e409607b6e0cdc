/*
 * Keeps the list of brands, the opened brand with its takeaways, and a loading flag for each of
 * the latter two. Actions it doesn't know return the same state object, so nothing redraws for
 * them.
 */
import type { AppAction } from '#/App/allActions';
import { BRAND_HOME_TYPE } from './BrandActions';
import type { BrandHomeState } from './BrandModels';

const initialState: BrandHomeState = {
  allBrandsList: null,
  selectedBrandDetails: null,
  brandDetailsFetching: false,
  brandTakeaways: null,
  brandTAFetching: false,
};

export function brandHomeReducer(state = initialState, action: AppAction): BrandHomeState {
  switch (action.type) {
    case BRAND_HOME_TYPE.SET_ALL_BRANDS_LIST:
      return { ...state, allBrandsList: action.payload };
    case BRAND_HOME_TYPE.SET_BRAND_DETAILS:
      return { ...state, selectedBrandDetails: action.payload, brandDetailsFetching: false };
    case BRAND_HOME_TYPE.SET_BRAND_DETAILS_FETCHING:
      return { ...state, brandDetailsFetching: action.payload };
    case BRAND_HOME_TYPE.SET_BRAND_TA_FETCHING:
      return { ...state, brandTAFetching: action.payload };
    case BRAND_HOME_TYPE.SET_BRANDS_TAKEAWAYS:
      // Unlike the details above, storing takeaways leaves their loading flag alone; it changes
      // through its own action.
      return { ...state, brandTakeaways: action.payload };
    case BRAND_HOME_TYPE.RESET_BRAND_DETAILS:
      // The list of all brands and both flags outlive a reset.
      return { ...state, selectedBrandDetails: null, brandTakeaways: null };
    default:
      return state;
  }
}
