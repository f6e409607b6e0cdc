import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { TAKEAWAY_SEARCH_LIST_TYPE } from './TakeawayListActions';

/** Where to look for takeaways, and what to do with those that are found. */
export interface TakeawaySearch {
  readonly postCode?: string | null;
  readonly searchByAddress?: boolean;
  readonly orderType?: string | null;
  readonly town?: string | null;
  readonly selectedAddress?: AddressRecord | null;
  readonly lat?: LooseNumber | null;
  readonly lng?: LooseNumber | null;
  readonly isNewUserLocation?: boolean;
  readonly isSavedAddress?: boolean;
  readonly resetUserSearchedAddress?: boolean;
  readonly redirectTAList?: boolean;
  readonly isAddressSearched?: boolean;
  readonly isFromCuisineList?: boolean;
  readonly updateAddress?: boolean;
  readonly isMissingGoogleListingPostcode?: boolean;
  readonly isLandscapeMode?: boolean | null;
  readonly isFromPromotionCoupon?: boolean;
  readonly isFromPromotionOffer?: boolean;
  readonly brandName?: string;
  readonly isBrandTAListRedirect?: boolean;
}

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
  type: TAKEAWAY_SEARCH_LIST_TYPE.GET_TAKEAWAY_LIST,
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

/** What only a workflow knows of a search. */
interface SearchDetails {
  /** The result of the place lookup that the search came from. */
  readonly searchAddress?: ServerRecord | null;
  /** The route that asked. */
  readonly screen?: string;
  readonly listType?: string;
  readonly postcode?: string;
  readonly addressObj?: ServerRecord;
  readonly description?: string;
}

/** A search exactly as a workflow has put it together: no field gets a default. */
export const searchTakeawaysAction = (search: TakeawaySearch & SearchDetails) => ({
  ...search,
  type: TAKEAWAY_SEARCH_LIST_TYPE.GET_TAKEAWAY_LIST,
});
