/*
 * Defines the messages of the brand pages: requests that BrandHomeSaga listens for and results
 * that brandHomeReducer stores. Each creator only builds a plain object, so dispatching one is
 * what starts a load or changes the state.
 */
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import type { SearchRecord } from '#/YumviaApp/TakeawayListModule/TakeawaySearchModels';
import type { BrandDetails, BrandRow } from './BrandModels';

/**
 * The literal types that as const keeps let the reducer's switch tell the payloads apart, so a new
 * entry needs a value that no other action uses.
 */
export const BRAND_HOME_TYPE = {
  GET_BRANDS_LIST: 'get_brands_list',
  SET_ALL_BRANDS_LIST: 'set_all_brands-list',
  GET_BRAND_DETAILS: 'get_brand_details',
  SET_BRAND_DETAILS: 'set_brand_details',
  SET_BRAND_DETAILS_FETCHING: 'set_brand_details_fetching',
  SET_BRANDS_TAKEAWAYS: 'set_brands_takeaways',
  GET_BRANDS_TAKEAWAYS: 'get_brands_takeaways',
  RESET_BRAND_DETAILS: 'reset_brand_details',
  SET_BRAND_TA_FETCHING: 'set_brand_ta_fetching',
} as const;

export const getBrandDetailsAction = (brandName: string) => ({
  type: BRAND_HOME_TYPE.GET_BRAND_DETAILS,
  brandName,
});

export const setBrandDetailsFectingAction = (payload: boolean) => ({
  type: BRAND_HOME_TYPE.SET_BRAND_DETAILS_FETCHING,
  payload,
});

export const setBrandTAFectingAction = (payload: boolean) => ({
  type: BRAND_HOME_TYPE.SET_BRAND_TA_FETCHING,
  payload,
});

export const resetBrandDetailsAction = () => ({ type: BRAND_HOME_TYPE.RESET_BRAND_DETAILS });

export const setAllBrandsListAction = (payload: readonly BrandRow[]) => ({
  type: BRAND_HOME_TYPE.SET_ALL_BRANDS_LIST,
  payload,
});

/**
 * Storing details, null included, also ends their fetching state in the reducer.
 */
export const setBrandDetailsAction = (payload: BrandDetails | null) => ({
  type: BRAND_HOME_TYPE.SET_BRAND_DETAILS,
  payload,
});

export const setBrandsTakeawaysAction = (payload: readonly TakeawayListItem[] | null) => ({
  type: BRAND_HOME_TYPE.SET_BRANDS_TAKEAWAYS,
  payload,
});

/**
 * The search fields lie flat beside the type. It comes after the spread so that no field of the
 * search can replace it.
 */
export const getBrandsTakeawaysAction = (
  search: SearchRecord & { readonly brand_name?: string },
) => ({
  ...search,
  type: BRAND_HOME_TYPE.GET_BRANDS_TAKEAWAYS,
});
