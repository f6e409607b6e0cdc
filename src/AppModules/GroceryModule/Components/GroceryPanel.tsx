import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PlaceParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FilterTakeawayTabBar } from '#/YumviaApp/TakeawayListModule/Components/Filter/FilterTakeawayTabBar';
import { sortBasedOnCuisines } from '#/YumviaApp/TakeawayListModule/TakeawayFilterActions';
import { SEARCH_TYPE } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type { FilteredList } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import {
  selectGroceryList,
  selectZedaraFilterList,
} from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { GroceryToggle } from './GroceryHead';

interface GroceryPanelProps {
  readonly list: FilteredList;
  readonly route: { readonly params?: PlaceParams };
  /** The search for a name sorts its matches by itself. */
  readonly isSearching: boolean;
}

/** Order type, sort and filters of the wide layouts. */
export function GroceryPanel(props: GroceryPanelProps) {
  const { dispatch, getState } = useAppStore();
  const isSortedBySearch = useRef(props.isSearching);
  useLayoutEffect(() => {
    isSortedBySearch.current = props.isSearching;
  });

  function applySort(sortKey: string) {
    if (isSortedBySearch.current) return;
    const state = getState();
    const orderType = selectSelectedTAOrderType(state);
    const shops = selectGroceryList(state);
    const keys = selectZedaraFilterList(state);
    const { POST_CODE } = SEARCH_TYPE;
    dispatch({
      ...sortBasedOnCuisines([], shops, sortKey, POST_CODE, keys),
      homeScreenFilter: false,
      selectedCuisineFilterName: null,
      orderType,
      manualChange: false,
      isNotRestaurant: true,
    });
  }

  return (
    <View style={styles.panel}>
      <View style={styles.toggle}>
        <GroceryToggle />
      </View>
      <FilterTakeawayTabBar
        {...props.list}
        route={props.route}
        isLargeScreenMode
        applyFilter={applySort}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  toggle: { paddingHorizontal: 16, paddingTop: 16 },
});
