import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import type { RootState } from '#/App/rootReducer';
import type { CommonParams } from '#/K3VBaseModule/Navigation/RouteParams';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { LOCATIONS, TOP_CUISINES } from '#/Web/Seo/getSeoContentForCuisineList';
import { getAllCuisinesList, getAllLocationList, getCuisinesList } from '../../TakeawayListActions';
import { isSameCuisine } from '../../Utils/cuisineLists';

/** Only the pages of cuisines have parameters. */
export interface IndexRoute {
  readonly name: string;
  readonly params?: CommonParams & { readonly selectedCuisines?: string };
}

const isOf = (state: RootState, cuisine: string) =>
  isSameCuisine(state.takeawayListReducer.cuisineOfTowns, cuisine);

/** What a page of the index is about, and its list once it is there. */
export function useIndexPage(route: IndexRoute) {
  const { dispatch, getState } = useAppStore();
  const isFocused = useIsFocused();
  const isOfCuisines = route.name === SCREEN_OPTIONS.CUISINES_LOCATION_LIST.route_name;
  const cuisine = (isOfCuisines && route.params?.selectedCuisines) || '';
  const towns = useAppSelector((state) => state.takeawayListReducer.allLocationList);
  const cuisines = useAppSelector((state) => state.takeawayListReducer.allCuisinesList);
  const townsOfCuisine = useAppSelector((state) =>
    isOf(state, cuisine) ? state.takeawayListReducer.globalCuisinesList : null,
  );

  const hasFailed = useAppSelector((state) => state.takeawayListReducer.hasIndexFailed);

  const load = useCallback(() => {
    const { allLocationList, allCuisinesList } = getState().takeawayListReducer;
    if (cuisine) {
      if (!isOf(getState(), cuisine)) dispatch(getCuisinesList(cuisine));
    } else if (isOfCuisines) {
      if (!allCuisinesList) dispatch(getAllCuisinesList());
    } else if (!allLocationList) dispatch(getAllLocationList());
  }, [isOfCuisines, cuisine, dispatch, getState]);
  // Whoever opens the page asks for its list; a way back, or another cuisine since, may not.
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused, load]);

  const hasNone = !cuisine && !(isOfCuisines ? cuisines : towns);

  return {
    type: isOfCuisines ? TOP_CUISINES : LOCATIONS,
    cuisine,
    /** Cuisines, or the towns of one. */
    entries: cuisine ? townsOfCuisine : cuisines,
    /** All towns by their letters. */
    towns,
    /** Once the list of all cuisines or towns has stayed away. */
    retry: hasFailed && hasNone ? load : undefined,
  } as const;
}
