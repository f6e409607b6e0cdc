import type { ADDRESS_TYPE } from '#/AppModules/AddressModule/AddressActions';
import type { AddressRecord } from '#/AppModules/AddressModule/AddressModels';
import type { LooseNumber, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import type { Act } from '#/K3VBaseModule/Store/actionTypes';
import type { TAKEAWAY_SEARCH_LIST_TYPE } from './TakeawayListActions';
import type {
  AssociatedTakeaways,
  CuisineRecord,
  ListDetails,
  ListTypes,
  OfferBand,
  SearchRecord,
  TakeawayListItem,
  TakeawayListPartition,
  TakeawayListState,
} from './TakeawayListModels';

type Type = typeof TAKEAWAY_SEARCH_LIST_TYPE;
type Takeaways = readonly TakeawayListItem[];
type Names = readonly string[];

/** The record of the grocery list, or of the other lists, that a filter action means. */
export type OtherFilterKey = 'zedaraFilter' | 'selectedFilterValues';

export interface SearchStarted {
  readonly selectedAddress?: AddressRecord | null;
  readonly postCode?: string | null;
  readonly searchAddress?: ServerRecord | null;
  readonly isMissingGoogleListingPostcode?: boolean;
  readonly isSavedAddress?: boolean | null;
  readonly resetUserSearchedAddress?: boolean;
  readonly lat?: LooseNumber | null;
  readonly lng?: LooseNumber | null;
}

export interface SearchEnded {
  readonly selectedAddress?: AddressRecord | null;
  readonly payload: Takeaways;
  readonly cuisinesList?: readonly CuisineRecord[] | null;
  readonly cuisinesResponse?: readonly CuisineRecord[] | null;
  readonly selectedPostcode?: string | null;
  readonly listDetail?: ListDetails | null;
  readonly takeAwayListLocation?: ListDetails | null;
  readonly filterDataType?: string | null;
  readonly takeaway_recommendation_response?: Takeaways | null;
  readonly actionItems?: SearchRecord | null;
  readonly groceryList?: Takeaways | null;
  readonly listTypes?: ListTypes;
  readonly groceryStoreAvailability?: TakeawayListState['groceryStoreAvailability'];
}

export interface CuisinesChecked {
  readonly cuisinesArray: Names;
  readonly filterList?: Names | null;
  readonly OtherFilters?: boolean;
  readonly selectedFilterKey?: OtherFilterKey;
}

export interface SortKeyChosen {
  readonly filter?: string | null;
  readonly OtherFilters?: boolean;
  readonly selectedFilterKey?: OtherFilterKey;
}

/** The takeaway-list slice's actions that have no creator yet. */
export type TakeawayListStateAction =
  | Act<
      | Type['GET_TAKEAWAY_LIST_BY_ADDRESS']
      | Type['GET_TAKEAWAY_LIST_BY_USER_ADDRESS']
      | Type['GET_TA_LIST_BY_AUTO_FETCH'],
      SearchStarted
    >
  | Act<Type['GET_TAKEAWAY_LIST_SUCCESS'], SearchEnded>
  | Act<
      | Type['SAVE_FILTERED_TAKEAWAYS']
      | Type['SAVE_MAP_FILTERED_TAKEAWAYS']
      | Type['SAVE_FILTERED_STORELIST']
      | Type['SAVE_ADVANCED_FILTERED_TAKEAWAYS'],
      { payload: TakeawayListPartition }
    >
  | Act<Type['FILTERED_OFFER_TAKEAWAYS'], { payload: readonly OfferBand[] | null }>
  | Act<Type['SET_BRANDS_NAME_LIST'], { payload: Names }>
  | Act<
      Type['SET_BRANDS_FILTERED_TAKEAWAY_LIST'],
      { filteredTAList: Readonly<Record<string, Takeaways>> | null }
    >
  | Act<
      | Type['SET_FIND_TAKEAWAY_BTN_LOADING']
      | Type['SET_TAKEAWAY_SCROLL_TOP']
      | Type['SET_NEW_USER_LOCATION']
      | Type['UPDATED_SEARCH_ADDRESS']
      | Type['SHOW_TA_NEW_ADDRESS_TOOLTIP']
      | Type['CUISINE_BASED_TA_FILTER']
      | Type['CUISINE_LOCATION_SEARCH']
      | Type['ORDER_HISTORY_STORE_RECOMMENDATION_LOADING'],
      { payload: boolean }
    >
  | Act<Type['UPDATE_URL_TOWN'], { town: string | null }>
  | Act<
      Type['SET_USER_SEARCHED_ADDRESS'],
      { payload: ServerRecord & { readonly lookupResponse?: ServerRecord | null } }
    >
  | Act<
      Type['SET_SELECTED_ADDRESS'],
      { payload: AddressRecord | null; searchAddress?: ServerRecord | null }
    >
  | Act<
      (typeof ADDRESS_TYPE)['UPDATE_CURRENT_LOCATION' | 'SET_DELVERING_TO_ADDRESS'],
      { payload: ServerRecord | null }
    >
  | Act<Type['SET_FILTER_TYPE'], SortKeyChosen>
  | Act<Type['UPDATE_CHECKED_CUISINES'], CuisinesChecked>
  | Act<
      Type['UPDATE_CHECKED_ADVANCE_CUISINES'],
      { cuisinesArray: Names; filterList?: Names | null }
    >
  | Act<
      Type['SELECTED_CUISINES_LIST'],
      { cuisines: Names; isOtherfilter?: boolean; filterName?: OtherFilterKey | null }
    >
  | Act<Type['ADVANCE_SELECTED_CUISINES_LIST'], { cuisines: Names }>
  | Act<Type['RESET_ACTION'], { resetOtherFilters?: boolean }>
  | Act<Type['FILTER_TAKEAWAY_BASED_ON_OFFER'], { offer: number; offerMax: number }>
  | Act<Type['SET_FILTERED_TAKEAWAY_LIST_IDS'], { payload: readonly LooseNumber[] | null }>
  | Act<
      Type['GET_FILTERED_TAKEAWAYS_COUNT'] | Type['GET_SEARCHED_TAKEAWAY_COUNT'],
      { payload: number | null }
    >
  | Act<Type['SEARCH_ELEMENT_SUCCESS'], { payload: readonly CuisineRecord[] | null }>
  | Act<Type['SET_CUISINES_LIST'] | Type['SET_ALL_LOCATION'], { payload: unknown }>
  | Act<Type['SET_ALL_CUISINES'], { payload: readonly ServerRecord[] | null }>
  | Act<
      | Type['GET_FAVOURITE_TAKEAWAY_SUCCESS']
      | Type['SET_FILTER_TA_RECOMMENDATION']
      | Type['SET_SEARCH_TA_RECOMMENDATION']
      | Type['ORDER_HISTORY_STORE_RECOMMENDATION_SUCCESS'],
      { payload: Takeaways | null }
    >
  | Act<
      Type['UPDATE_LOCAL_TAKEAWAY_LIST_FAVORITE'],
      { payload: { readonly storeId: LooseNumber; readonly favourite: string } }
    >
  | Act<Type['POST_FAVOURITE_TAKEAWAY'], { storeId: LooseNumber; favourite: string }>
  | Act<
      Type['GET_FAVOURITE_TAKEAWAY_LIST_SUCCESS'],
      { payload?: TakeawayListPartition | null; response?: readonly TakeawayListItem[] | null }
    >
  | Act<Type['GET_SEARCHED_FAVOURITE_TAKEAWAY_SUCCESS'], { payload?: TakeawayListPartition | null }>
  | Act<Type['GET_ASSOCIATE_TAKEAWAY_SUCCESS'], { payload: AssociatedTakeaways }>
  | Act<
      Type['SET_TA_RECOMMENDATION'],
      {
        takeaway_recommendation_response?: Takeaways | false | null;
        recommendationTA?: Takeaways | false | null;
      }
    >
  | Act<
      | Type['RESTAURANT_LIST_EMPTY']
      | Type['STOP_TAKEAWAY_FIND_LOADING']
      | Type['REDIRECT_TO_MENUSCREEN']
      | Type['RESET_USER_SEARCH_ADDRESS']
      | Type['RESET_SELECTED_POST_CODE']
      | Type['RESET_CUISINES_ACTION']
      | Type['ADVANCED_RESET_ACTION']
      | Type['RESET_ADVANCE_CUISINES_ACTION']
      | Type['FITLER_RESET']
      | Type['RESET_ZEDARA_LIST']
      | Type['RESET_SELECTED_FILTERED_TA_LIST_IDS_AND_FILTERS']
      | Type['RESET_FAVOURITE_SEARCH_LIST']
      | Type['RESET_TA_EVENT_ID']
    >;
