/*
 * Turns the result of a takeaway search into the top-10 lists. The service names takeaways by id;
 * the worker swaps the ids for the records that the search found, cuts and orders them, and stores
 * the lists. Opening the tab comes last, because it depends on what was stored.
 */
import { call, delay, race, take } from 'typed-redux-saga';
import { patchAndSortDistanceToOrderHistoryRecommendation } from '#/AppModules/OrderManagementModule/Utils/patchAndSortDistanceToOrderHistoryRecommendation';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { askForAnyone } from '#/K3VBaseModule/Network/askForAnyone';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { DISTANCE_FILTER } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import { readScreenContext } from '#/YumviaApp/TakeawayListModule/Workers/Search/screenContext';
import { inShownOrder } from '#/YumviaApp/TakeawayListModule/Workers/splitTakeaways';
import { type getTop10ListAction, setTop10ListAction, TOP10_TYPES } from '../Top10Actions';
import type { Top10List, TopPicks } from '../Top10Models';
import { Top10Network } from '../Top10Network';
import { selectIsTop10ListEnabled } from '../Top10Selectors';

type Action = ReturnType<typeof getTop10ListAction>;

const MOST_TAKEAWAYS = 10;
const POPULAR_SPOTS = 'popular-spots';
const LIST = SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name;

/**
 * The other lists keep their order: new, popular, cuisines becomes popular, new, cuisines.
 */
function popularFirst(lists: readonly TopPicks[]) {
  const popular = lists.find(({ slug_name }) => slug_name === POPULAR_SPOTS);
  return popular ? [popular, ...lists.filter((list) => list !== popular)] : lists;
}

function* buildLists({ searchUrl, takeAwayListResponse, checkByOrderType }: Action) {
  const unit = (yield* select(selectS3Response))?.country?.distance_type;
  const answer = yield* askForAnyone(Top10Network.makeGetTopPicksCall, { searchUrl });
  // Ids are compared as strings on both sides, so 12 and "12" meet.
  const byId = new Map(takeAwayListResponse.map((takeaway) => [String(takeaway.id), takeaway]));
  const lists: Top10List[] = [];
  for (const picks of popularFirst(answer?.data ?? [])) {
    // An id that the search did not find drops out before the cut, so the eleventh pick can fill
    // the gap: of 12 ids with one unknown, 11 are left and ten kept.
    const named = (picks.store_list ?? []).flatMap((id) => byId.get(String(id)) ?? []);
    const kept = named.slice(0, MOST_TAKEAWAYS);
    // Distance orders the ten already kept; it does not choose them.
    const measured =
      picks.app_filter === DISTANCE_FILTER
        ? patchAndSortDistanceToOrderHistoryRecommendation(kept, unit, answer?.value?.location)
        : kept;
    const store_list = yield* inShownOrder(measured, checkByOrderType);
    // A list with nothing left is dropped, so a stored list from here has at least one takeaway.
    if (store_list.length > 0) lists.push({ ...picks, store_list });
  }
  return lists;
}

/** The tab exists only now that its lists are there, so the link has led to the first tab. */
function* openTab() {
  // Gives the app a turn to put up the tab before the current place is read.
  yield* delay(0);
  const { topScreen, currentTab } = readScreenContext();
  // A user who has moved elsewhere meanwhile is left there.
  const isOnFirstTab = topScreen === LIST && currentTab === SCREEN_OPTIONS.HOME.route_name;
  if (isOnFirstTab && (yield* select(selectIsTop10ListEnabled)))
    handleNavigation(LIST, { screen: SCREEN_OPTIONS.TOP_10_LIST.route_name });
}

/** The service's picks for the searched place, filled with the takeaways that the search found. */
export function* getTop10List(action: Action) {
  try {
    // A later search that starts no build clears the lists; this place's must not follow that.
    const { lists } = yield* race({
      lists: call(buildLists, action),
      cleared: take(TOP10_TYPES.SET_TOP_10_LIST),
    });
    // Undefined means that the clearing won the race, and storing now would undo it. An empty
    // array is still stored.
    if (!lists) return;
    yield* put(setTop10ListAction(lists));
    if (action.isForTab) yield* openTab();
  } catch (failure) {
    reportUnexpected(failure);
    // The empty array also ends the loading, which would otherwise go on after a failure.
    yield* put(setTop10ListAction([]));
  }
}
