import type { AddressRecord, GeocodedPlace } from '#/AppModules/AddressModule/AddressModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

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

/** A suggestion of a place search: `type` names its kind, and so the query's parameter. */
export interface SearchedPlace {
  readonly type?: string;
  readonly value?: string;
  readonly description?: string;
  readonly place_id?: string;
}

/** A search with what only a workflow knows of it. The slice keeps the last one that found any. */
export interface SearchRecord extends TakeawaySearch {
  /** The result of the place lookup that the search came from. */
  readonly searchAddress?: GeocodedPlace | null;
  readonly addressObj?: SearchedPlace | null;
  readonly searchType?: string;
  readonly sessiontoken?: string | null;
  readonly description?: string;
  /** Without blanks, as the page's address has it. */
  readonly postcode?: string;
  /** The route that asked. */
  readonly screen?: string;
  readonly listType?: string;
  /** For the page of the first of `cuisines`. */
  readonly isCusineBasedList?: boolean;
  readonly cuisines?: readonly string[];
  /** The site of the searched country. */
  readonly franchise?: string;
  /** In milliseconds. */
  readonly startTime?: number;
  /** A link has opened the list of `screen` already. */
  readonly isFromRouterSaga?: boolean;
  /** The user tries again on the list, and stays there if that fails too. */
  readonly isRetry?: boolean;
}

/** The action that began a search: dispatched again, it repeats it. */
export interface RepeatableSearch {
  readonly type: string;
}
