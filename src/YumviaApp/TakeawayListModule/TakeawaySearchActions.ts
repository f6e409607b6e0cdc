import type { AddressRecord, GeocodedPlace } from '#/AppModules/AddressModule/AddressModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { TAKEAWAY_SEARCH_LIST_TYPE as TYPE } from './TakeawayListActions';
import type {
  CuisineRecord,
  ListDetails,
  ListOrigin,
  ListTypes,
  OfferBand,
  TakeawayListItem,
  TakeawayListState,
} from './TakeawayListModels';
import type { SearchedPlace, SearchRecord, TakeawaySearch } from './TakeawaySearchModels';

type Takeaways = readonly TakeawayListItem[];

export const getTakeawayListAction = ({
  postCode,
  searchByAddress = false,
  orderType = 'delivery',
  town,
  selectedAddress,
  lat,
  lng,
  isNewUserLocation = false,
  isSavedAddress = false,
  resetUserSearchedAddress = false,
  redirectTAList = true,
  isAddressSearched = false,
  isFromCuisineList = false,
  updateAddress,
  isMissingGoogleListingPostcode = false,
  isLandscapeMode = null,
  isFromPromotionCoupon = false,
  isFromPromotionOffer = false,
  brandName,
  isBrandTAListRedirect = false,
}: TakeawaySearch) => ({
  type: TYPE.GET_TAKEAWAY_LIST,
  postCode,
  searchByAddress,
  orderType,
  town,
  selectedAddress,
  lat,
  lng,
  isNewUserLocation,
  isSavedAddress,
  resetUserSearchedAddress,
  redirectTAList,
  isAddressSearched,
  isFromCuisineList,
  updateAddress,
  isMissingGoogleListingPostcode,
  isLandscapeMode,
  isFromPromotionCoupon,
  isFromPromotionOffer,
  brandName,
  isBrandTAListRedirect,
});

/** A search exactly as a workflow has put it together: no field gets a default. */
export const searchTakeawaysAction = (search: SearchRecord) => ({
  ...search,
  type: TYPE.GET_TAKEAWAY_LIST,
});

/** Tells the slices of a search that its workflow runs itself. */
export const getTAListByAutoFetchAction = (search: SearchRecord) => ({
  ...search,
  type: TYPE.GET_TA_LIST_BY_AUTO_FETCH,
});

/** With `brand_name`, the search is for that brand's page. */
export const getTakeawayListByPostcodeAction = ({
  postCode,
  searchByAddress = false,
  orderType = 'delivery',
  town,
  selectedAddress,
  lat,
  lng,
  isNewUserLocation = true,
  isSavedAddress = false,
  resetUserSearchedAddress = false,
  redirectTAList = true,
  isAddressSearched = false,
  isFromCuisineList = false,
  isCusineBasedList,
  cuisines,
  brand_name,
}: SearchRecord & { readonly brand_name?: string }) => ({
  type: TYPE.GET_TAKEAWAY_LIST_BY_POSTCODE,
  postCode,
  searchByAddress,
  orderType,
  town,
  selectedAddress,
  lat,
  lng,
  isNewUserLocation,
  isSavedAddress,
  resetUserSearchedAddress,
  redirectTAList,
  isAddressSearched,
  isFromCuisineList,
  isCusineBasedList,
  cuisines,
  brand_name,
});

type SearchByPlace = SearchRecord & { readonly type: typeof TYPE.GET_TAKEAWAY_LIST_BY_ADDRESS };

export const getTakeawayListByAddressAction = (
  addressObj: SearchedPlace,
  searchType?: string,
  orderType: string | null = 'delivery',
  sessiontoken?: string | null,
  redirectTAList?: boolean,
  isAddressSearched = false,
  isNewUserLocation = false,
): SearchByPlace => ({
  type: TYPE.GET_TAKEAWAY_LIST_BY_ADDRESS,
  addressObj,
  searchType: addressObj.type === 'name' ? 'name' : searchType,
  orderType,
  sessiontoken,
  isAddressSearched,
  isNewUserLocation,
  ...(redirectTAList && { redirectTAList }),
});

export const getTakeawayListByLocation = (
  addressObj: SearchedPlace,
  lat?: LooseNumber | null,
  lng?: LooseNumber | null,
  orderType: string | null = 'delivery',
  sessiontoken?: string | null,
): SearchByPlace => ({
  type: TYPE.GET_TAKEAWAY_LIST_BY_ADDRESS,
  addressObj,
  lat,
  lng,
  searchType: addressObj.type,
  orderType,
  sessiontoken,
});

export const getTakeawayListFromUserAddress = (
  address: AddressRecord,
): SearchRecord & {
  readonly type: typeof TYPE.GET_TAKEAWAY_LIST_BY_USER_ADDRESS;
  readonly address: AddressRecord;
} => ({ type: TYPE.GET_TAKEAWAY_LIST_BY_USER_ADDRESS, address });

/** Repeats the search that the list shows as failed. */
export const retryTakeawaySearchAction = () => ({ type: TYPE.RETRY_TAKEAWAY_SEARCH });

// What a search found

export interface FoundTakeaways {
  readonly payload: Takeaways;
  readonly listOrigin?: ListOrigin;
  readonly selectedPostcode?: string | null;
  readonly cuisinesList?: readonly CuisineRecord[] | null;
  readonly cuisinesResponse?: readonly CuisineRecord[] | null;
  readonly listDetail?: ListDetails | null;
  readonly takeAwayListLocation?: ListDetails | null;
  readonly filterDataType?: string | null;
  readonly selectedAddress?: AddressRecord | null;
  readonly isSavedAddress?: boolean;
  readonly searchAddress?: GeocodedPlace | null;
  readonly isMissingGoogleListingPostcode?: boolean;
  readonly actionItems?: SearchRecord | null;
  readonly takeaway_recommendation_response?: Takeaways | null;
  readonly groceryList?: Takeaways | null;
  readonly listTypes?: ListTypes;
  readonly groceryStoreAvailability?: TakeawayListState['groceryStoreAvailability'];
}

export const getTakeawayListSuccessAction = (found: FoundTakeaways) => ({
  ...found,
  type: TYPE.GET_TAKEAWAY_LIST_SUCCESS,
});

export const restaurantListEmptyAction = () => ({ type: TYPE.RESTAURANT_LIST_EMPTY });

export const filteredOfferTakeawaysAction = (payload: readonly OfferBand[] | null) => ({
  type: TYPE.FILTERED_OFFER_TAKEAWAYS,
  payload,
});

export const setBrandsNameListAction = (payload: readonly string[]) => ({
  type: TYPE.SET_BRANDS_NAME_LIST,
  payload,
});

export const setBrandsFilteredTakeawayListAction = (
  filteredTAList: Readonly<Record<string, Takeaways>> | null,
) => ({ type: TYPE.SET_BRANDS_FILTERED_TAKEAWAY_LIST, filteredTAList });

// The searched place

export const setIsNewUserLOcation = (payload: boolean) => ({
  type: TYPE.SET_NEW_USER_LOCATION,
  payload,
});

export const setIsSavedAddress = (payload: boolean) => ({
  type: TYPE.UPDATED_SEARCH_ADDRESS,
  payload,
});

export const setUserSearchedAddressAction = (
  payload: AddressRecord | null | undefined,
  lookupResponse?: GeocodedPlace | null,
) => ({ type: TYPE.SET_USER_SEARCHED_ADDRESS, payload: payload ?? null, lookupResponse });

export const resetUserSearchedAddress = () => ({ type: TYPE.RESET_USER_SEARCH_ADDRESS });

export const setSelectedAddressAction = (
  payload: AddressRecord | null,
  searchAddress?: GeocodedPlace | null,
) => ({ type: TYPE.SET_SELECTED_ADDRESS, payload, searchAddress });

export const resetSelectedPostCodeAction = () => ({ type: TYPE.RESET_SELECTED_POST_CODE });

export const setShowNewLocationTooltip = (payload: boolean) => ({
  type: TYPE.SHOW_TA_NEW_ADDRESS_TOOLTIP,
  payload,
});

export const updateUrlTownAction = (town: string | null) => ({ type: TYPE.UPDATE_URL_TOWN, town });
