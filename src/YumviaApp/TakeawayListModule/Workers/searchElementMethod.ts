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
import { SCREEN_NAME, SEARCH_TYPE } from '../TakeawayListConstants';
import type { CuisineRecord, TakeawayListItem } from '../TakeawayListModels';
import { selectTakeawayListState } from '../TakeawayListSelectors';
import { searchMethod, searchTARecommendationName } from '../Utils/filters';
import { filterTakeawayList } from '../Utils/filterTakeawayList';
import { filterTakeawayData } from '../Utils/sorting';
import { sortKeyForOrderType } from '../Utils/sortKeyForOrderType';
import { getFilterTakeawayList } from './getFilterTakeawayList';
import { getAdvanceFilterTakeawayList } from './otherLists';
import { searchTakeawayName } from './searchTakeawayName';

type Action = ReturnType<typeof searchElementMethodAction>;
type Takeaways = readonly TakeawayListItem[];

const SHOWN_RECOMMENDATIONS = 3;

const hasName = (record: { readonly name?: string }): record is CuisineRecord =>
  record.name !== undefined;

function* storeMatches(matches: Takeaways, action: Action) {
  const { searchType, searchString, orderType, filterType } = action;
  if (searchType === SEARCH_TYPE.FAVOURITE_TAKEAWAYS) {
    const partition = filterTakeawayList({ takeAwayList: matches });
    return yield* put(getSearchedFavouriteTakeawaySuccessAction(partition));
  }
  // A name is found whichever order type its takeaway serves.
  const checkByOrderType = searchString === '';
  const sortKey = sortKeyForOrderType(filterType, yield* select(selectSelectedTAOrderType));
  const list = { takeAwayList: filterTakeawayData(sortKey, matches), checkByOrderType, orderType };

  if (searchType === SEARCH_TYPE.GROCERY_FILTER) {
    yield* getFilterTakeawayList({ ...list, isNotRestaurant: true });
  } else if (searchType === SEARCH_TYPE.OTHER_LIST_FILTER) {
    yield* getFilterTakeawayList({ ...list, isOtherList: true });
  } else if (searchType === SEARCH_TYPE.TAKEAWAY_FILTER) {
    yield* put(getSearchedTakeawayCountAction(matches.length));
    const held = yield* select(selectTakeawayListState);
    if (held.homeScreenFilter || held.isFromOfferList || held.cuisineTAFilter)
      yield* getAdvanceFilterTakeawayList(matches, checkByOrderType, orderType);
    else yield* getFilterTakeawayList(list);
  }
}

function* searchTakeaways(takeaways: Takeaways, action: Action) {
  const { searchString, searchType } = action;
  const matches = yield* searchTakeawayName(takeaways, searchString, searchType);
  const { takeaway_recommendation_response: recommended } = yield* select(selectTakeawayListState);
  if (recommended?.length) {
    const shown = recommended.slice(0, SHOWN_RECOMMENDATIONS);
    yield* put(setSearchTARecommendationAction(searchTARecommendationName(shown, searchString)));
  }
  yield* storeMatches(matches, action);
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
      : yield* searchTakeaways(arrayList, action);
  const { filterType } = yield* select(selectTakeawayListState);
  if (isValidString(searchString)) logSearchTakeawayResponse(found, searchString, filterType);
}
