/*
 * Builds the column beside the list on wide layouts: a heading with the town and cuisine, the
 * order type toggle, and the filters. A press in the filter bar calls applyFilter, which sends a
 * cuisine filter request made from the store's current state, unless a name search is running.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Widget } from '#/K3VBaseModule/UI/CustomUI/Widget/Widget';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { firstWordUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { FilterTakeawayTabBar } from '../../Components/Filter/FilterTakeawayTabBar';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { constructH1TagsForTakeAwayListPage } from '../../Utils/listHeader';
import { makeCuisineFilterCall } from './listRequests';
import type { ListRoute } from './listRoute';
import { ListOrderTypeToggle, selectShowsToggle } from './OrderTypeChoice';

interface SidePanelProps {
  readonly route: ListRoute;
  /** The search for a name sorts its matches by itself. */
  readonly isSearching: boolean;
}

/** Title, order type, sort, filters and cuisines of the wide layouts. */
export function SidePanel({ route, isSearching }: SidePanelProps) {
  const texts = useTexts();
  const { dispatch, getState } = useAppStore();
  const { isLargeScreenMode } = useScreenModes();
  const showsToggle = useAppSelector(selectShowsToggle);
  // Comes from the location stored with the list, whereas the cuisine in the heading comes from
  // the route.
  const town = useAppSelector((state) =>
    constructH1TagsForTakeAwayListPage(
      state.takeawayListReducer.takeAwayListLocation,
      selectCountryId(state),
    ),
  );
  const cuisine = route.params?.selectedCuisines || '';
  // Without a town there is no heading text, even if a cuisine is known. With both, the sentence
  // takes the cuisine first and the town second.
  const title =
    town &&
    (cuisine
      ? texts.formatString(texts.CUISINE_TAKEAWAYS_IN, firstWordUpperCased(cuisine), town)
      : texts.formatString(texts.TAKEAWAYS_IN, town));

  // Read at the press, so that typing doesn't draw the chips and cuisines again.
  const isSortedBySearch = useRef(isSearching);
  // Has no dependency list, so it runs after each render that is committed. As a layout effect it
  // does so before the browser paints, and a press on what is seen finds the matching value.
  useLayoutEffect(() => {
    isSortedBySearch.current = isSearching;
  });
  // The state is read here and not at render, so the request includes what was changed just before
  // the call.
  function applyFilter() {
    if (!isSortedBySearch.current) dispatch(makeCuisineFilterCall(getState()));
  }

  // The filter bar gets the route's cuisines parameter, a different one from the selectedCuisines
  // used in the title.
  return (
    <View style={styles.panel}>
      <Widget
        screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
        title={title}
        titleId={VIEW_ID.POST_CODE_TXT}
        size="subtitle2"
        style={styles.head}
      >
        {showsToggle && <ListOrderTypeToggle />}
      </Widget>
      <FilterTakeawayTabBar
        route={route}
        selectedCuisinesFromDeepLink={route.params?.cuisines}
        isLargeScreenMode={isLargeScreenMode}
        applyFilter={applyFilter}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1 },
  head: { paddingTop: 24, paddingHorizontal: 16, paddingBottom: 0, marginBottom: 0 },
});
