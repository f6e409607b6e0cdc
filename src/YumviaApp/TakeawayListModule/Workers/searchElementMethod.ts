import { SEGMENT_EVENTS, SEGMENT_STRINGS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import {
  getSearchedFavouriteTakeawaySuccessAction,
  setSearchTARecommendationAction,
} from '../TakeawayFavouriteActions';
import {
  getSearchedTakeawayCountAction,
  type searchElementMethodAction,
  searchElementSuccessAction,
} from '../TakeawayFilterActions';
import { SCREEN_NAME, SEARCH_TYPE, type SearchedList } from '../TakeawayListConstants';
import type { CuisineRecord, TakeawayListItem } from '../TakeawayListModels';
import { selectListsAllBranches, selectTakeawayListState } from '../TakeawayListSelectors';
import { searchMethod, searchTARecommendationName } from '../Utils/filters';
import { filterTakeawayList } from '../Utils/filterTakeawayList';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';
import { showBranches } from './getBranches';
import { getFilterTakeawayList } from './getFilterTakeawayList';
import { getAdvanceFilterTakeawayList } from './otherLists';
import { searchTakeawayName } from './searchTakeawayName';

type Action = ReturnType<typeof searchElementMethodAction>;
type Takeaways = readonly TakeawayListItem[];

interface Found {
  readonly matches: Takeaways;
  /** The same in the order of their list, for the split by order type. */
  readonly list: {
    readonly takeAwayList: Takeaways;
    readonly checkByOrderType: boolean;
    readonly orderType: string | null;
    readonly manualChange: true;
  };
}

const SHOWN_RECOMMENDATIONS = 3;

const hasName = (record: { readonly name?: string }): record is CuisineRecord =>
  record.name !== undefined;

function* storeInMainList({ matches, list }: Found) {
  yield* put(getSearchedTakeawayCountAction(matches.length));
  const held = yield* select(selectTakeawayListState);
  if (held.homeScreenFilter || held.isFromOfferList || held.cuisineTAFilter) {
    yield* getAdvanceFilterTakeawayList(matches, list.checkByOrderType, list.orderType);
    return;
  }
  // Where no place is asked for, all branches are listed as they come, whichever order type they serve.
  const listsAll = yield* select(selectListsAllBranches);
  yield* getFilterTakeawayList(listsAll ? { takeAwayList: matches } : list);
}

const STORED: Readonly<Record<SearchedList, (found: Found) => Generator>> = {
  [SEARCH_TYPE.TAKEAWAY_FILTER]: storeInMainList,
  *[SEARCH_TYPE.GROCERY_FILTER]({ list }) {
    yield* getFilterTakeawayList({ ...list, isNotRestaurant: true });
  },
  *[SEARCH_TYPE.OTHER_LIST_FILTER]({ list }) {
    yield* getFilterTakeawayList({ ...list, isOtherList: true });
  },
  *[SEARCH_TYPE.FAVOURITE_TAKEAWAYS]({ matches }) {
    const partition = filterTakeawayList({ takeAwayList: matches });
    yield* put(getSearchedFavouriteTakeawaySuccessAction(partition));
  },
  *[SEARCH_TYPE.BRANCHES]({ matches }) {
    const { takeawayList } = (yield* select(selectTakeawayListState)).branches;
    yield* showBranches(matches, { takeawayList, searchedTakeawayCount: matches.length });
  },
};

function* searchTakeaways(takeaways: Takeaways, action: Action, searched: SearchedList) {
  const { searchString, orderType, filterType } = action;
  const matches = yield* searchTakeawayName(takeaways, searchString, searched);
  const { takeaway_recommendation_response: recommended } = yield* select(selectTakeawayListState);
  if (recommended?.length) {
    const shown = recommended.slice(0, SHOWN_RECOMMENDATIONS);
    yield* put(setSearchTARecommendationAction(searchTARecommendationName(shown, searchString)));
  }
  const sortKey = sortKeyForOrderType(filterType, yield* select(selectSelectedTAOrderType));
  const list = {
    takeAwayList: filterTakeawayData(sortKey, matches),
    // A name is found whichever order type its takeaway serves.
    checkByOrderType: searchString === '',
    orderType,
    // Nor does a name that is gone change the order type that the user sees.
    manualChange: true,
  } as const;
  yield* STORED[searched]({ matches, list });
  return matches.length;
}

function* searchCuisines(records: readonly { readonly name?: string }[], text: string) {
  const matches = searchMethod(records.filter(hasName), text);
  yield* put(searchElementSuccessAction(matches));
  return matches.length;
}

function logSearchTakeawayResponse(result: number, text: string, sorting: string | null) {
  trackEvent(SEGMENT_EVENTS.TA_SEARCH, {
    search_string: text,
    sorting,
    result,
    search_status: result > 0 ? SEGMENT_STRINGS.SUCCESS : SEGMENT_STRINGS.FAILED,
    source: getCurrentPageFromNavigation() || SCREEN_NAME.TAKEAWAY_LIST_SCREEN,
  });
}

/** What was typed into the search box of a list; the empty text brings the whole list back. */
export function* searchElementMethod(action: Action) {
  const { arrayList, searchString, searchType } = action;
  if (!arrayList) return;
  const found =
    searchType === SEARCH_TYPE.CUISINES_FILTER
      ? yield* searchCuisines(arrayList, searchString)
      : yield* searchTakeaways(arrayList, action, searchType);
  const { filterType } = yield* select(selectTakeawayListState);
  if (isValidString(searchString)) logSearchTakeawayResponse(found, searchString, filterType);
}
