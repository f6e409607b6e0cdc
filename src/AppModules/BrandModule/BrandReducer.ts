import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import type { Act, ActionsOf } from '#/K3VBaseModule/Store/actionTypes';
import type * as BrandActions from './BrandActions';
import { BRAND_HOME_TYPE } from './BrandActions';
import type { BrandDetails, BrandHomeState, BrandRow } from './BrandModels';

type BrandAction =
  | ActionsOf<typeof BrandActions>
  | Act<typeof BRAND_HOME_TYPE.SET_ALL_BRANDS_LIST, { payload: readonly BrandRow[] }>
  | Act<typeof BRAND_HOME_TYPE.SET_BRAND_DETAILS, { payload: BrandDetails | null }>
  | Act<
      typeof BRAND_HOME_TYPE.SET_BRANDS_TAKEAWAYS,
      { payload: readonly StoreConfiguration[] | null }
    >;

const initialState: BrandHomeState = {
  allBrandsList: null,
  selectedBrandDetails: null,
  brandDetailsFetching: false,
  brandTakeaways: null,
  brandTAFetching: false,
};

export function brandHomeReducer(state = initialState, action: BrandAction): BrandHomeState {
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
      return { ...state, brandTakeaways: action.payload };
    case BRAND_HOME_TYPE.RESET_BRAND_DETAILS:
      return { ...state, selectedBrandDetails: null, brandTakeaways: null };
    default:
      return state;
  }
}
