import type { AddressRecord, GeocodedPlace } from '#/AppModules/AddressModule/AddressModels';
import type { StoreConfiguration, StoreCuisine } from '#/K3VBaseModule/AppState/StoreModels';
import type {
  ListAnswer,
  LooseFlag,
  LooseNumber,
  Outcome,
  ServerRecord,
} from '#/K3VBaseModule/Network/ServerModels';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import type { RepeatableSearch, SearchRecord } from './TakeawaySearchModels';

export type { SearchRecord };

/** One takeaway of a list; opened from there, it serves as its configuration until that arrives. */
export interface TakeawayListItem extends StoreConfiguration {
  readonly cuisines?: readonly string[];
  readonly delivery?: { readonly charge?: LooseNumber; readonly minimum_order?: LooseNumber };
  /** What some lists send in place of `delivery`. */
  readonly charge?: TakeawayListItem['delivery'];
  /** Percent off every order. */
  readonly discount?: number;
  readonly online_discount_min_value?: LooseNumber;
  readonly best_match?: number;
  /** "new", in any letter case, marks a new takeaway, as `new_takeaway` does. */
  readonly priority?: string;
  readonly new_takeaway?: LooseFlag;
  /** Miles or kilometres, as the country measures. */
  readonly distanceInMiles?: number;
  /** Its best discount of today, in the sections of offers. */
  readonly maxDiscount?: number;
  readonly portal_discount?: LooseNumber;
  readonly gifttype?: string;
}

export interface TakeawayListPartition {
  readonly onlineTakeaways?: readonly TakeawayListItem[];
  readonly preOrderTakeaways?: readonly TakeawayListItem[];
  readonly closedTakeawayList?: readonly TakeawayListItem[];
}

export interface CuisineRecord extends StoreCuisine {
  readonly count?: number;
  /** The entry that leads to the grocery stores. */
  readonly grocery?: boolean;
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

/** A titled group of takeaways, on a town's page or in the offers list. */
export interface ListSection {
  readonly id: number;
  readonly min: number;
  readonly key: number;
  readonly title: string;
  readonly subTitle: string;
  readonly icon: IconName;
  /** The name of a palette colour; empty for the icon's own. */
  readonly iconColor: string;
  /** The place of its cuisine among the town's top ones. */
  readonly cuisineId?: number;
  readonly data: readonly TakeawayListItem[];
}

/** The takeaways whose best discount lies from `min` to `key`. */
export type OfferBand = ListSection;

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

export interface RecommendationAnswer {
  readonly Data?: readonly TakeawayListItem[];
}

export interface AssociatedStoresAnswer extends Outcome {
  readonly customer?: { readonly stores?: readonly NonNullable<AssociatedTakeaways[string]>[] };
}

export interface LocationsAnswer {
  /** By initial: the towns, each in Base64. */
  readonly response?: { readonly city_list?: Readonly<Record<string, readonly string[]>> };
}

export interface LocationGroup {
  readonly title: string;
  readonly data: readonly string[];
}

/** The record of the grocery list, or of the other lists, that a filter action means. */
export type OtherFilterKey = 'zedaraFilter' | 'selectedFilterValues';

/** The list that a filter screen works on; without any of these, the main one. */
export interface FilteredList {
  readonly selectedFilterKey?: OtherFilterKey;
  /** The grocery or the gift list. */
  readonly isZedara?: boolean;
  readonly isFromGroceryList?: boolean;
  readonly businessType?: string;
  /** A brand's or a top-10 list, with its takeaways. */
  readonly isOtherList?: boolean;
  readonly otherTakeawayList?: readonly TakeawayListItem[];
  readonly hideCuisines?: boolean;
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
  Partial<
    Record<string, { readonly id?: LooseNumber; readonly block_order_message?: string | null }>
  >
>;

/** The search for the takeaways of a list, until they are there. */
export type ListSearch =
  /** The list has opened, and nobody has begun to look for a place. */
  | { readonly progress: 'awaited' }
  /** `retry` is the search that failed before this one. */
  | { readonly progress: 'running'; readonly retry?: RepeatableSearch }
  /** The wait has ended without a place to search at. */
  | { readonly progress: 'abandoned' }
  /** In a way that another try may mend. */
  | { readonly progress: 'failed'; readonly retry: RepeatableSearch }
  /** The service knows no such postcode. */
  | { readonly progress: 'unknownPostcode' };

/** When a list was found, and by which question. */
export interface ListOrigin {
  readonly foundAt: number;
  /** Without one it is the list of all branches. */
  readonly searchUrl?: string;
}

/** What a page of takeaways shows. */
export interface ShownList {
  readonly search: ListSearch | null;
  /** Null: no search has ended since the last reset; empty: it found nothing. */
  readonly takeawayList: Takeaways | null;
  /** The list as it shows: sorted, and narrowed by filters, cuisines and a name. */
  readonly filteredTakeaways: Takeaways | null;
  /** Null while no name is searched for. */
  readonly searchedTakeawayCount: number | null;
}

export interface TakeawayListState extends ShownList {
  // The list
  readonly listOrigin: ListOrigin | null;
  readonly takeawayGetSuccess: boolean;
  readonly findTakeawaybtnLoading: boolean;
  /** All of a franchise, for the page that lists them beside those of the searched place. */
  readonly branches: ShownList;
  readonly allTakeawayLocations: Takeaways | null;
  readonly listDetails: ListDetails | null;
  readonly takeAwayListLocation: ListDetails | null | undefined;
  readonly listTypes: ListTypes | undefined;
  readonly cuisinesResponse: readonly CuisineRecord[] | null | undefined;
  readonly offersData: readonly OfferBand[] | null;
  readonly takeawayListScrollTop: boolean;
  readonly urlTown: string | null;
  readonly IsSingleTakeawayRedirect: boolean;

  // The searched place
  readonly selectedPostcode: string | null;
  /** The last search, with which the list can be asked for again. */
  readonly searchedAddressData: SearchRecord | null;
  readonly searchAddress: GeocodedPlace | null | undefined;
  readonly isSavedAddress: boolean | null;
  readonly isNewUserLocation: boolean;
  readonly isMissingGoogleListingPostcode: boolean | undefined;
  readonly userSearchedAddress: AddressRecord | null;
  readonly searchLookupResponse: GeocodedPlace | null | undefined;
  readonly lat: LooseNumber | null;
  readonly lng: LooseNumber | null;
  readonly initialLocationFetch: boolean | null;
  readonly addressCurrentLocation: ServerRecord | null;
  readonly deliveringToAddress: string | null;
  readonly showNewLocationTooltip: boolean | null;
  readonly hasPreviousSessionLocation: boolean | null;
  /** Only a record stored by an older version holds it. */
  readonly selectedAddress?: AddressRecord | null;

  // What sorts and narrows the list
  readonly filterType: string | null;
  readonly filterList: Names;
  /** The ticked ones; `selectedCuisines` holds the same. */
  readonly cuisinesSelected: Names;
  readonly selectedCuisines: Names;
  /** All that can be ticked. */
  readonly cuisinesArray: readonly CuisineRecord[] | null;
  readonly takeawaysCount: number | null;
  readonly filteredElementArray: readonly CuisineRecord[] | null;
  readonly cuisineTAFilter: boolean;
  readonly cuisineSearch: boolean;

  // The filter of the home screen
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

  // Groceries, brands and other lists
  readonly groceryList: Takeaways | null | undefined;
  /** `groceryList` as it shows. */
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

  // Favourites and recommendations
  /** What the hearts on the cards go by. */
  readonly favouriteTakeaways: Takeaways | null;
  /** What the page of the favourites shows. */
  readonly favouriteTakeawayList: Takeaways | null;
  readonly favouriteTakeawayListResponse: Takeaways | false | null;
  /** The last load of the favourites' records. */
  readonly hasFavouriteListFailed: boolean;
  readonly searchedFavouriteTakeawayList: Takeaways | null;
  readonly associateTakeawayResponseObject: AssociatedTakeaways;
  readonly takeaway_recommendation_response: Takeaways | null | undefined;
  readonly recommendationTA: Takeaways | null;
  readonly search_takeaway_response: Takeaways | null;
  readonly orderHistoryStoreRecommendationList: Takeaways | null;
  readonly orderHistoryStoreRecommendationLoading: boolean;

  // Index pages
  /** The towns that serve `cuisineOfTowns`, once they have come. */
  readonly globalCuisinesList: readonly unknown[] | null;
  readonly cuisineOfTowns: string | null;
  readonly allCuisinesList: readonly unknown[] | null;
  readonly allLocationList: readonly LocationGroup[] | null;
  /** The last load of one of these two. */
  readonly hasIndexFailed: boolean;
  readonly takeawayLiveTrackingEventID: LooseNumber | null;
}
