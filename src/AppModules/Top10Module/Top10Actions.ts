import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import type { Top10List } from './Top10Models';

export const TOP10_TYPES = {
  GET_TOP_10_LIST: 'get_top_10_list',
  SET_TOP_10_LIST: 'set_top_10_list',
  SET_TOP_10_LIST_FETCHING: 'set_top_10_list_fetching',
  RESET_TOP_10_LIST: 'reset_top_10_list',
} as const;

/** Asks for the picks of a search, among the takeaways that it found. A link may be for their tab. */
export const getTop10ListAction = (
  searchUrl: string,
  takeAwayListResponse: readonly TakeawayListItem[],
  checkByOrderType?: boolean,
  isForTab = false,
) => ({
  type: TOP10_TYPES.GET_TOP_10_LIST,
  searchUrl,
  takeAwayListResponse,
  checkByOrderType,
  isForTab,
});

export const setTop10ListAction = (payload: readonly Top10List[]) => ({
  type: TOP10_TYPES.SET_TOP_10_LIST,
  payload,
});

export const setTop10ListFetchingAction = (payload: boolean) => ({
  type: TOP10_TYPES.SET_TOP_10_LIST_FETCHING,
  payload,
});
