import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import { updateCheckedCuisines } from '../../TakeawayFilterActions';
import type { FilteredList } from '../../TakeawayListModels';
import { selectSelectedCuisinesList } from '../../TakeawayListSelectors';
import type { ListOption } from '../../Utils/optionTables';
import { CuisineSection } from '../Cuisine/CuisineSection';
import { FilterCategoryList } from './FilterCategoryList';
import { filterSteps } from './filterSteps';
import { selectCuisinesOf, selectSortKeyOf } from './listChoices';
import { SortSection } from './SortSection';

interface FilterTakeawayTabBarProps extends FilteredList {
  /** Of the page that it stands on, whose place goes on to the pages that it opens. */
  readonly route?: { readonly params?: PlaceParams };
  /** Puts the reset button beside the first title. */
  readonly isLargeScreenMode?: boolean;
  /** Sorts the list by a key that was just stored. Without it, that waits until this closes. */
  readonly applyFilter?: (sortKey: string) => void;
  /** The slugs in the fragment of the page's address. */
  readonly selectedCuisinesFromDeepLink?: readonly string[];
}

/**
 * The links whose cuisines have been ticked. Every layout and every search draws the panel anew, while
 * the route keeps the link.
 */
const followed = new WeakSet<readonly string[]>();

/** Ticks the cuisines of a link once, and at the end submits what has changed since. */
function useOpenAndClose(list: FilterTakeawayTabBarProps) {
  const store = useAppStore();
  const readChoices = useEffectEvent(() => ({
    sortKey: selectSortKeyOf(store.getState(), list),
    cuisines: [...selectCuisinesOf(store.getState(), list)].sort(),
  }));
  const open = useEffectEvent(() => {
    logScreen(ANALYTICS_SCREENS.TAKEAWAY_FILTER);
    // An address with "?cuisines=" brings a text.
    const slugs = safeArray(list.selectedCuisinesFromDeepLink);
    if (!isWeb() || slugs.length === 0 || followed.has(slugs)) return;
    followed.add(slugs);
    filterSteps(store, list).applyLinkedCuisines(slugs);
  });
  const submit = useEffectEvent(() => filterSteps(store, list).handleSubmitData());
  useEffect(() => {
    const previous = readChoices();
    open();
    return () => {
      if (!isDeepEqual(readChoices(), previous)) submit();
    };
  }, []);
}

/** With the last tick gone, the cuisines go back to their usual order. */
function useUsualCuisineOrder({ isZedara }: FilteredList) {
  const store = useAppStore();
  const hasTicked = useAppSelector((state) => selectSelectedCuisinesList(state).length > 0);
  const hadTicked = useRef(hasTicked);
  useEffect(() => {
    const { homeScreenFilter } = store.getState().takeawayListReducer;
    if (hadTicked.current && !hasTicked && !homeScreenFilter && !isZedara)
      store.dispatch(updateCheckedCuisines([]));
    hadTicked.current = hasTicked;
  }, [hasTicked, isZedara, store]);
}

/** Sort, filters and cuisines of a list: the body of the filter screen, and the panel beside a wide list. */
export function FilterTakeawayTabBar(props: FilterTakeawayTabBarProps) {
  const steps = filterSteps(useAppStore(), props);
  const hasCuisines = useAppSelector((state) => state.appConfiguratorState.show_cuisine_list);
  useOpenAndClose(props);
  useUsualCuisineOrder(props);
  const applyFilter = useRef(props.applyFilter);
  useLayoutEffect(() => {
    applyFilter.current = props.applyFilter;
  });

  function onSortSelected(option: ListOption) {
    steps.onSortSelected(option);
    // By then the host has drawn itself with the new key.
    setTimeout(() => applyFilter.current?.(option.key), 1);
  }

  return (
    <ScrollView contentContainerStyle={styles.sections} showsVerticalScrollIndicator={false}>
      <SortSection
        list={props}
        applyFilter={onSortSelected}
        reset={props.isLargeScreenMode ? steps.resetFilters : undefined}
      />
      <FilterCategoryList list={props} onPress={steps.toggleFilter} />
      {hasCuisines && !props.isFromGroceryList && !props.hideCuisines && (
        <CuisineSection list={props} place={props.route?.params} steps={steps} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ sections: { padding: 16 } });
