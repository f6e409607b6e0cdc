/*
 * Gathers from the store what a list's cuisines depend on and returns them in display order. A
 * home filter starts from the cuisines derived from its takeaways, any other list from the full
 * set; the ticked ones are then sorted, and the grocery step comes last.
 */
import { useMemo } from 'react';
import { selectIsZedaraEnabled } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { FilteredList } from '../../TakeawayListModels';
import { selectGroceryList } from '../../TakeawayListSelectors';
import { getFilterCuisinesList, sortBySelectedCuisine } from '../../Utils/cuisineLists';
import { showGroceryInCuisine } from '../../Utils/showGroceryInCuisine';
import { selectCuisinesOf, selectIsHomeFilterOf } from '../Filter/listChoices';

/** The cuisines that a list can be narrowed by: the groceries, then the ticked ones, then the rest. */
export function useCuisineList(list: FilteredList) {
  const all = useAppSelector((state) => state.takeawayListReducer.cuisinesArray);
  const takeaways = useAppSelector((state) => state.takeawayListReducer.takeawayList);
  const opened = useAppSelector((state) => state.takeawayListReducer.selectedAdvancedFilterName);
  const isHomeFilter = useAppSelector((state) => selectIsHomeFilterOf(state, list));
  const ticked = useAppSelector((state) => selectCuisinesOf(state, list));
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const groceries = useAppSelector(selectGroceryList);
  const isZedaraEnabled = useAppSelector(selectIsZedaraEnabled);

  // Memoised, so the takeaways are gone through again only when one of these four inputs changes.
  const served = useMemo(
    () => (isHomeFilter ? getFilterCuisinesList(takeaways, opened, all) : all),
    [isHomeFilter, takeaways, opened, all],
  );
  // Missing or empty cuisines give an empty list at once, without the grocery step, so groceries
  // never stand alone.
  if (!served?.length) return [];
  // Sorting precedes the grocery step, so ticking a cuisine cannot move it ahead of the groceries.
  const ordered = sortBySelectedCuisine(served, ticked);
  return showGroceryInCuisine(orderType, groceries, isZedaraEnabled, ordered);
}
