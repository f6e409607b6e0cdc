import type { RootState } from '#/App/rootReducer';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import {
  selectFailedSearch,
  selectIsSearching,
  selectIsTakeawayListEmpty,
} from '../TakeawayListSelectors';

const selectHasSearched = (state: RootState) =>
  !selectIsTakeawayListEmpty(state) || Boolean(selectFailedSearch(state));

/**
 * A search runs, or is about to: once the app has started, it searches at the place in the address that
 * has opened the page. `words` tells how many words of that address come before the place.
 */
export function useIsSearchComing(path = '', words = 1): boolean {
  const isSearching = useAppSelector(selectIsSearching);
  const hasSearched = useAppSelector(selectHasSearched);
  const namesPlace = (path.split('?')[0] ?? '').split('/').length > words + 1;
  return isSearching || (namesPlace && !hasSearched);
}
