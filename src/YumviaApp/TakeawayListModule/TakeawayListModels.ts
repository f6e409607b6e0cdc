import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import type { StoreConfiguration, StoreCuisine } from '#/K3VBaseModule/AppState/StoreModels';
import type {
  ListAnswer,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';

/** One takeaway of a list; opened from there, it serves as its configuration until that arrives. */
export interface TakeawayListItem extends StoreConfiguration {
  readonly cuisines?: readonly string[];
  readonly delivery?: { readonly charge?: LooseNumber; readonly minimum_order?: LooseNumber };
  /** Percent off every order. */
  readonly discount?: number;
  readonly best_match?: number;
  /** "new", in any letter case, marks a new takeaway, as `new_takeaway` does. */
  readonly priority?: string;
  readonly new_takeaway?: boolean;
  /** Miles or kilometres, as the country measures. */
  readonly distanceInMiles?: number;
  readonly isClosed?: boolean;
}

export interface TakeawayListPartition {
  readonly onlineTakeaways?: readonly TakeawayListItem[];
  readonly preOrderTakeaways?: readonly TakeawayListItem[];
  readonly closedTakeawayList?: readonly TakeawayListItem[];
}

export interface CuisineRecord extends StoreCuisine {
  readonly count?: number;
}

/** What the service says about a search: its default order, its town and the searched point. */
export interface ListDetails {
  readonly filter_by?: { readonly filter?: string };
  readonly town?: string;
  readonly location?: {
    readonly lat?: LooseNumber;
    readonly long?: LooseNumber;
    readonly postcode?: string;
  };
}

/** How many of the found takeaways are of each kind. */
export interface ListTypes {
  /** By the brand's name. */
  readonly brands?: Readonly<Record<string, number>>;
  readonly grocery?: number;
  readonly gift?: number;
}

export interface TakeawaySearchResponse extends ListAnswer<TakeawayListItem> {
  readonly cuisines?: readonly CuisineRecord[];
  readonly value?: ListDetails;
  readonly list_types?: ListTypes;
}

/** The takeaways whose best discount lies from `min` to `key`. */
export interface OfferBand {
  readonly id: number;
  readonly min: number;
  readonly key: number;
  readonly data: readonly TakeawayListItem[];
}

export interface FavouriteIds extends Outcome {
  readonly customer?: { readonly stores?: readonly { readonly id: LooseNumber }[] };
}

export interface WishList extends Outcome {
  readonly wishlist?: readonly TakeawayListItem[];
}

export interface TrackingAnswer extends Outcome {
  /** Of a visit that has begun. */
  readonly id?: LooseNumber | null;
}

/** The fields of the search that led to the list. */
export interface SearchRecord extends ServerRecord {
  readonly postCode?: string;
  readonly town?: string;
  readonly selectedAddress?: AddressRecord | null;
  readonly screen?: string;
}

export interface ListFilter {
  readonly sortType: string;
  readonly filterList: readonly string[];
}

export interface OtherListFilter extends ListFilter {
  readonly selectedCuisines: readonly string[];
}

type Takeaways = readonly TakeawayListItem[];
type Names = readonly string[];

/** The takeaways that know the customer, by id; one that takes no orders of his says why. */
export type AssociatedTakeaways = Readonly<
  Record<string, { readonly id?: LooseNumber; readonly block_order_message?: string | null }>
>;

export interface TakeawayListState {
  /** Null: no search has ended since the last reset; empty: it found nothing. */
  readonly takeawayList: Takeaways | null;
  readonly takeawayFetching: boolean;
  readonly takeawayGetSuccess: boolean;
  readonly findTakeawaybtnLoading: boolean;
  readonly filteredTakeaways: Takeaways | null;
  readonly allTakeawayLocations: Takeaways | null;
  readonly listDetails: ListDetails | null;
  readonly takeAwayListLocation: ListDetails | null | undefined;
  readonly listTypes: ListTypes | undefined;
  readonly cuisinesResponse: readonly CuisineRecord[] | null | undefined;
  readonly offersData: readonly OfferBand[] | null;
  readonly takeawayListScrollTop: boolean;
  readonly urlTown: string | null;
  readonly IsSingleTakeawayRedirect: boolean;

  readonly selectedPostcode: string | null;
  readonly searchedAddressData: SearchRecord | null;
  readonly searchAddress: ServerRecord | null | undefined;
  readonly isSavedAddress: boolean | null;
  readonly isNewUserLocation: boolean;
  readonly isMissingGoogleListingPostcode: boolean | undefined;
  readonly userSearchedAddress: ServerRecord | null;
  readonly searchLookupResponse: ServerRecord | null | undefined;
  readonly lat: LooseNumber | null;
  readonly lng: LooseNumber | null;
  readonly initialLocationFetch: boolean | null;
  readonly addressCurrentLocation: ServerRecord | null;
  readonly deliveringToAddress: ServerRecord | null;
  readonly showNewLocationTooltip: boolean | null;
  readonly hasPreviousSessionLocation: boolean | null;
  /** Only a record stored by an older version holds it. */
  readonly selectedAddress?: AddressRecord | null;

  readonly filterType: string | null;
  readonly filterList: Names;
  readonly cuisinesSelected: Names;
  readonly selectedCuisines: Names;
  readonly cuisinesArray: readonly CuisineRecord[] | null;
  readonly takeawaysCount: number | null;
  readonly searchedTakeawayCount: number | null;
  readonly filteredElementArray: readonly CuisineRecord[] | null;
  readonly cuisineTAFilter: boolean;
  readonly cuisineSearch: boolean;

  /** While it is on, the "advanced" filters hold: those of one cuisine that the home screen opened. */
  readonly homeScreenFilter: boolean;
  readonly selectedAdvancedFilterName: string | null;
  readonly advancedFilterType: string | null;
  readonly advancedFilterList: Names;
  readonly advancedCuisineSelected: Names;
  readonly advancedSelectedCuisines: Names;
  readonly advancedTakeaways: Takeaways | null;
  readonly filterListWithOffer: number | null;
  readonly filterListWithMaxOffer: number | null;
  readonly isFromOfferList: boolean;

  readonly groceryList: Takeaways | null | undefined;
  readonly filteredStores: Takeaways;
  readonly groceryStoreAvailability:
    | { readonly delivery?: boolean; readonly collection?: boolean }
    | null
    | undefined;
  readonly zedaraFilter: ListFilter;
  readonly brandsNameList: Names;
  readonly brandsFilteredTakeawaylist: Readonly<Record<string, Takeaways>> | null;
  readonly selectedFilterValues: OtherListFilter;
  readonly filteredTakeawayListIds: readonly LooseNumber[] | null;

  readonly favouriteTakeaways: Takeaways | null;
  readonly favouriteTakeawayList: Takeaways | null;
  readonly favouriteTakeawayListResponse: Takeaways | false | null;
  readonly searchedFavouriteTakeawayList: Takeaways | null;
  readonly associateTakeawayResponseObject: AssociatedTakeaways;
  readonly takeaway_recommendation_response: Takeaways | null | undefined;
  readonly recommendationTA: Takeaways | null;
  readonly search_takeaway_response: Takeaways | null;
  readonly orderHistoryStoreRecommendationList: Takeaways | null;
  readonly orderHistoryStoreRecommendationLoading: boolean;

  readonly globalCuisinesList: unknown;
  readonly allCuisinesList: readonly ServerRecord[] | null;
  readonly allLocationList: unknown;
  readonly takeawayLiveTrackingEventID: LooseNumber | null;
}
