import { createSelector } from 'reselect';
import type { RootState } from '#/App/rootReducer';
import type { Top10List } from './Top10Models';

const DEFAULT_TOP10_MINIMUM_COUNT = 10;

export const selectTop10List = (state: RootState) => state.top10State.top10List;

export const selectTop10ListFetching = (state: RootState) => state.top10State.top10ListFetching;

/** How many takeaways a list needs to be shown. */
export const selectTop10MinimumCount = ({ appConfiguratorState }: RootState): number =>
  appConfiguratorState.top10_minimum_count ?? DEFAULT_TOP10_MINIMUM_COUNT;

export const selectTop10ToggleEnabled = ({ appConfiguratorState }: RootState): boolean =>
  appConfiguratorState.show_top10 ?? false;

const NONE: readonly Top10List[] = [];

/** The lists of the tab; the short ones open only by their own address. */
export const selectShownTop10Lists = createSelector(
  [selectTop10List, selectTop10MinimumCount],
  (lists, least) => lists?.filter(({ store_list }) => (store_list?.length ?? 0) >= least) ?? NONE,
);

/** Whether some top-10 list is long enough to be worth a place in the menus. */
export function selectIsTop10ListEnabled(state: RootState): boolean {
  const least = selectTop10MinimumCount(state);
  const lists = selectTop10List(state) ?? [];
  return (
    selectTop10ToggleEnabled(state) && lists.some((list) => (list.store_list?.length ?? 0) >= least)
  );
}
