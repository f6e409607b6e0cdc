/*
 * Builds the functions behind the presses of the filter screens, bound to one store and one list.
 * They share a pattern: read the held choices, dispatch the changed ones, then dispatch a sort
 * that reads the store again. That order matters, because the sorting action is built from the
 * state and not from arguments. A list with a key of its own writes to its own record, and
 * otherwise the home screen's filter decides which set of actions is used.
 */
import type { AppStore } from '#/App/createAppStore';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { SEGMENT_CONSTANTS, SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { filterTARecomendation } from '../../TakeawayFavouriteActions';
import {
  resetAction,
  resetAdvanceCuisines,
  resetAdvanceFilterAction,
  resetCuisines,
  setFilterType,
  setTakeawayScrollTop,
  updateAdvancedCheckedCuisines,
  updateCheckedCuisines,
} from '../../TakeawayFilterActions';
import { updateSelectedCuisines } from '../../TakeawayListActions';
import type { FilteredList } from '../../TakeawayListModels';
import { selectFilterType, selectTakeawayListState } from '../../TakeawayListSelectors';
import { isAmong } from '../../Utils/cuisineLists';
import { decodeCuisinesArray, logCuisine } from '../../Utils/cuisineTexts';
import type { ListOption } from '../../Utils/optionTables';
import {
  selectCuisinesOf,
  selectFiltersOf,
  selectIsHomeFilterOf,
  sortCuisinesAction,
  toggled,
} from './listChoices';

type Names = readonly string[];

export type FilterSteps = ReturnType<typeof filterSteps>;

/**
 * What the presses of the filter screens do to one list. Each step reads the store as it is by then,
 * so none sends the choices from before the press.
 */
export function filterSteps({ dispatch, getState }: AppStore, list: FilteredList) {
  const key = list.selectedFilterKey;
  const isKeyed = key !== undefined;
  // A function and not a constant, because the flag lives in the store and can change between two
  // steps of the same object. For a list with its own key it is false.
  const isHomeFilter = () => selectIsHomeFilterOf(getState(), list);
  const log = (event: string, properties?: object) =>
    logEvent(ANALYTICS_SCREENS.TAKEAWAY_FILTER, event, properties);
  const vibrate = (source: Parameters<typeof makeHapticFeedback>[1]) =>
    makeHapticFeedback(selectCountryBaseFeatureGateSelector(getState()), source);
  // Builds the action from the state at the moment of the call, so any choice has to be dispatched
  // before it.
  const sortAgain = () => dispatch(sortCuisinesAction(getState(), list));

  // Both actions take cuisines and filters together. A caller that changes one of them must pass
  // the held value of the other as well.
  function storeChoices(cuisines: Names, filters: Names) {
    if (isHomeFilter()) dispatch(updateAdvancedCheckedCuisines(cuisines, filters));
    else dispatch(updateCheckedCuisines(cuisines, filters, isKeyed, key));
  }

  // The default is worked out at each call, so a call without an argument submits the filters that
  // are held by then. A toggle passes its own array, because the store doesn't have the new filter
  // yet.
  function handleSubmitData(filters = selectFiltersOf(getState(), list)) {
    const { takeawayList, recommendationTA } = selectTakeawayListState(getState());
    const filterApplied = selectFilterType(getState());
    // Without a main sort key and a loaded main list nothing is stored or sorted, whichever list
    // the steps are for.
    if (filterApplied && takeawayList) {
      const cuisinesSelected = selectCuisinesOf(getState(), list);
      log(ANALYTICS_EVENTS.FILTER_SUBMIT_CLICKED, { cuisinesSelected, filterApplied });
      storeChoices(cuisinesSelected, filters);
      sortAgain();
    }
    // The scroll position and the recommendations belong to the main list, so a list with its own
    // key stops here.
    if (isKeyed) return;
    dispatch(setTakeawayScrollTop(true));
    dispatch(filterTARecomendation(recommendationTA, filterApplied));
  }

  /** Only stores the key: when the list follows is up to the screen. */
  function onSortSelected(option: ListOption) {
    vibrate(HapticFrom.SORT_OPTION_CLICKED);
    log(ANALYTICS_EVENTS.SORT_BY_BUTTON_CLICKED);
    dispatch(setFilterType(option.key, isKeyed, key));
    trackEvent(SEGMENT_EVENTS.SORT_BY, { sort_by: option.title });
  }

  function toggleFilter(filter: string) {
    // Read before anything is stored, so analytics gets what the press does: a filter that is
    // still held here is reported as unselected.
    const held = selectFiltersOf(getState(), list);
    const { FILTER_SELECTED, FILTER_UNSELECTED } = SEGMENT_CONSTANTS;
    vibrate(HapticFrom.FILTER_OPTION_CLICKED);
    trackEvent(SEGMENT_EVENTS.FILTER_BY, {
      filter,
      selection: held.includes(filter) ? FILTER_UNSELECTED : FILTER_SELECTED,
    });
    // With filters a and b held, a press on b submits [a], and a press on c submits [a, b, c].
    handleSubmitData(toggled(held, filter));
  }

  function resetFilters() {
    log(ANALYTICS_EVENTS.RESET_FILTER_CLICKED);
    // The flag is read before the reset is dispatched, so the action fits the state in which the
    // user pressed.
    dispatch(isHomeFilter() ? resetAdvanceFilterAction() : resetAction(isKeyed));
    sortAgain();
  }

  function logCuisinePress(name: string, wasSelected: boolean) {
    log(ANALYTICS_EVENTS.CUISINES_BUTTON_CLICKED);
    logCuisine(name, wasSelected);
    vibrate(HapticFrom.CUISINE_CLICKED);
  }

  function toggleCuisine(name: string) {
    // With pizza held, a press on sushi gives [sushi] under the home screen's filter and [pizza,
    // sushi] elsewhere. A press on pizza gives an empty list in both cases.
    const held = selectCuisinesOf(getState(), list);
    // The home screen's filter takes a single cuisine.
    const next = isHomeFilter() && !isAmong(held, name) ? [name] : toggled(held, name);
    // Must come before the submit, which takes no cuisines and reads them from the store.
    dispatch(updateSelectedCuisines(next, isHomeFilter(), isKeyed, key));
    handleSubmitData();
  }

  function applyCuisines(cuisines: Names) {
    // Replaces the cuisines as a whole and passes the held filters along, so they stay. Unlike a
    // toggle, it logs nothing and leaves the scroll position alone.
    storeChoices(cuisines, selectFiltersOf(getState(), list));
    sortAgain();
  }

  function applyLinkedCuisines(slugs: Names) {
    const names = decodeCuisinesArray(slugs);
    dispatch(updateCheckedCuisines(names));
    dispatch(updateSelectedCuisines(names, isHomeFilter()));
    sortAgain();
  }

  /** Of the main list it resets sort and filters as well. */
  function resetCuisinePage() {
    // A list with its own key loses its cuisines here and nothing else; its sort key and filters
    // stay.
    if (isKeyed) {
      dispatch(updateSelectedCuisines([], false, true, key));
    } else if (isHomeFilter()) {
      dispatch(resetAdvanceCuisines());
      dispatch(resetAdvanceFilterAction());
    } else {
      dispatch(resetCuisines());
      dispatch(resetAction());
    }
    sortAgain();
  }

  return {
    sortAgain,
    handleSubmitData,
    onSortSelected,
    toggleFilter,
    resetFilters,
    logCuisinePress,
    toggleCuisine,
    applyCuisines,
    applyLinkedCuisines,
    resetCuisinePage,
  };
}
