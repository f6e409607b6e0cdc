import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { useOnChange } from '#/K3VBaseModule/Utils/useOnChange';
import { isUnderWay } from '../../Utils/listSearch';
import { makeCuisineFilterCall } from './listRequests';
import { type ListRoute, selectShownList } from './listRoute';
import { useCuisineFragment } from './useCuisineFragment';

/** What follows from another order type, a new search and other cuisines. */
export function useListUpdates(route: ListRoute, scrollToTop: () => void) {
  const { dispatch, getState } = useAppStore();

  useOnChange(useAppSelector(selectSelectedTAOrderType), () => {
    const state = getState();
    if (state.takeawayListReducer.cuisinesSelected.length > 0)
      dispatch(makeCuisineFilterCall(state));
  });

  const isFetching = useAppSelector((state) => isUnderWay(selectShownList(state, route).search));
  useOnChange(isFetching, () => {
    if (isFetching) scrollToTop();
  });

  useCuisineFragment(route);
}
