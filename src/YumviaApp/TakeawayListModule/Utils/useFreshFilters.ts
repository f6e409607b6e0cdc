import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { resetOtherListFiltersAction } from '../TakeawayFilterActions';
import { selectIsOtherListFilterApplied } from '../TakeawayListSelectors';

/** For a page that leads to lists: what was chosen in one doesn't hold for the next. */
export function useFreshFilters() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isFiltered = useAppSelector(selectIsOtherListFilterApplied);
  useEffect(() => {
    if (isFocused && isFiltered) dispatch(resetOtherListFiltersAction());
  }, [isFocused, isFiltered, dispatch]);
}
