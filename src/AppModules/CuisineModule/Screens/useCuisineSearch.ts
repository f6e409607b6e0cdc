/*
 * Holds the typed name and turns it into store actions that refill the cuisine list. A name that
 * isn't empty searches the loaded takeaways, while an empty one applies the cuisine and offer
 * filters again. The handlers read the store when they are called, so they work with its current
 * lists and not with those of the last render.
 */
import { useState } from 'react';
import type { RootState } from '#/App/rootReducer';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import {
  getOfferBasedTakeawayListAction,
  searchElementMethodAction,
  sortBasedOnCuisines,
} from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { SEARCH_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import {
  selectCuisineSelected,
  selectFilterList,
  selectFilterType,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';

/** A change of any of these builds the list anew, without the name. */
const selectChoices = (state: RootState) =>
  [
    selectFilterType(state),
    selectFilterList(state).length,
    state.takeawayListReducer.advancedFilterList.length,
  ].join();

/** The search for a name in the list of one cuisine, or of one band of offers. */
export function useCuisineSearch(firstText = '') {
  const { dispatch, getState } = useAppStore();
  const [text, setText] = useState(firstText);

  // Searches the whole `takeawayList`, not the result on show, so going from 'owl' to 'qqq' or
  // back to a shorter name never narrows an earlier result.
  function search(wanted: string) {
    const { takeawayList } = getState().takeawayListReducer;
    const { TAKEAWAY_FILTER } = SEARCH_TYPE;
    dispatch(searchElementMethodAction(takeawayList, wanted, TAKEAWAY_FILTER, null));
  }

  function applyCuisineFilter() {
    const state = getState();
    const list = state.takeawayListReducer;
    const orderType = selectSelectedTAOrderType(state);
    dispatch(
      sortBasedOnCuisines(
        selectCuisineSelected(state),
        list.takeawayList,
        selectFilterType(state),
        SEARCH_TYPE.POST_CODE,
        selectFilterList(state),
        list.homeScreenFilter,
        list.selectedAdvancedFilterName,
        orderType,
      ),
    );
    // The bounds are compared with null because 0 is a valid one: a band from 0 to 20 must still
    // be applied. This comes after the cuisine sort.
    const { isFromOfferList, filterListWithOffer: from, filterListWithMaxOffer: to } = list;
    if (isFromOfferList && from !== null && to !== null)
      dispatch(getOfferBasedTakeawayListAction(from, to, orderType));
  }

  // The new text is passed on as an argument, since `text` keeps its old value until the next
  // render.
  function handleTextChanged(typed: string) {
    setText(typed);
    if (!typed) return applyCuisineFilter();
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.SEARCH_TAKEAWAY);
    search(typed);
  }

  function clear() {
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_LIST, ANALYTICS_EVENTS.ICON_CLEAR);
    setText('');
    applyCuisineFilter();
  }

  // The rebuilt list ignores the name, so a name still in the bar is searched again.
  useOnChange(useAppSelector(selectChoices), () => {
    if (text) search(text);
  });
  return { text, handleTextChanged, clear };
}
