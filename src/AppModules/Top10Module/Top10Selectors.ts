import type { RootState } from '#/App/rootReducer';

const LEAST_TAKEAWAYS = 10;

export const selectTop10List = (state: RootState) => state.top10State.top10List;

export const selectTop10ToggleEnabled = ({ appConfiguratorState }: RootState): boolean =>
  appConfiguratorState.show_top10 ?? false;

/** Whether some top-10 list is long enough to be worth a place in the menus. */
export function selectIsTop10ListEnabled(state: RootState): boolean {
  const least = state.appConfiguratorState.top10_minimum_count ?? LEAST_TAKEAWAYS;
  const lists = selectTop10List(state) ?? [];
  return (
    selectTop10ToggleEnabled(state) && lists.some((list) => (list.store_list?.length ?? 0) >= least)
  );
}
