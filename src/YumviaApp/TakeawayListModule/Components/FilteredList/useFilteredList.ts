/*
 * Maps the ids that the store has filtered back to the takeaways of the caller, and turns typing
 * and presses into store actions. The handlers read the state through getState when they are
 * called, not when they are rendered, so a dispatch counts for the step right after it.
 */
import { useMemo, useState } from 'react';
import { removingUnWantedSpace } from '#/AppModules/MenuModule/Utils/itemNames';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { searchElementMethodAction, updateCheckedCuisines } from '../../TakeawayFilterActions';
import { SEARCH_TYPE } from '../../TakeawayListConstants';
import type { FilteredList } from '../../TakeawayListModels';
import { selectFilteredTakeawayListIds } from '../../TakeawayListSelectors';
import {
  selectCuisinesOf,
  selectFiltersOf,
  selectSortKeyOf,
  sortCuisinesAction,
  toggled,
} from '../Filter/listChoices';

/** What shows of a list that was handed in, and the presses that change it. */
export function useFilteredList(list: FilteredList, analyticsScreenName: string) {
  const { dispatch, getState } = useAppStore();
  const { otherTakeawayList: all } = list;
  const ids = useAppSelector(selectFilteredTakeawayListIds);
  const [text, setText] = useState('');
  // Without ids the whole list shows. The order is that of the ids, and an id without a takeaway
  // is dropped. A Map keeps the last entry of a key, so the reversal lets the first of two
  // duplicates win: of [a1, b, a2], with a1 and a2 sharing an id, a1 stays.
  const shown = useMemo(() => {
    if (!all || !ids) return all ?? [];
    const byId = new Map([...all].reverse().map((takeaway) => [takeaway.id, takeaway]));
    return ids.flatMap((id) => byId.get(id) ?? []);
  }, [all, ids]);

  const updateSortBasedOnCuisines = () => void dispatch(sortCuisinesAction(getState(), list));

  function handleFilterOptionClick(filterKey: string) {
    if (!all) return;
    const state = getState();
    const cuisinesSelected = selectCuisinesOf(state, list);
    logEvent(analyticsScreenName, ANALYTICS_EVENTS.FILTER_SUBMIT_CLICKED, {
      cuisinesSelected,
      filterApplied: selectSortKeyOf(state, list),
    });
    // The toggled filters must reach the store before the sort runs, since the sort reads them
    // from there.
    const filters = toggled(selectFiltersOf(state, list), filterKey);
    dispatch(updateCheckedCuisines(cuisinesSelected, filters, true, list.selectedFilterKey));
    updateSortBasedOnCuisines();
  }

  /** A search takes no notice of the chips; they count again once it is over. */
  function clearSearchValue() {
    setText('');
    updateSortBasedOnCuisines();
  }

  function handleTextChanged(typed: string) {
    // Text that is empty after the clean-up ends the search instead of looking for nothing.
    const wanted = removingUnWantedSpace(typed);
    if (!wanted) return clearSearchValue();
    setText(wanted);
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.SEARCH_TAKEAWAY);
    const sortKey = selectSortKeyOf(getState(), list);
    dispatch(searchElementMethodAction(all, wanted, SEARCH_TYPE.OTHER_LIST_FILTER, null, sortKey));
  }

  return {
    shown,
    text,
    handleTextChanged,
    clearSearchValue,
    handleFilterOptionClick,
    updateSortBasedOnCuisines,
  };
}
