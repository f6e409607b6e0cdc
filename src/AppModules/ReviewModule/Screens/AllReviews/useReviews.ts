import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidElement, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { clearReviewsAction, getReviewsAction, setSelectedRating } from '../../ReviewActions';
import { ALL_RATINGS } from '../../ReviewConstants';
import type { RatingFilter } from '../../ReviewModels';

/** Loads a takeaway's reviews under the chosen filter; the filter ends with the page. */
export function useReviews(storeId: LooseNumber | Missing, route?: object) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isFocused = useIsFocused();
  const rating = useAppSelector((state) => state.reviewState.selectedRating);

  useEffect(() => () => void dispatch(setSelectedRating(ALL_RATINGS)), [storeId, route, dispatch]);

  const query = useMemo(() => ({ storeId, rating, route }), [storeId, rating, route]);
  const asked = useRef<typeof query>(undefined);
  const load = (page: number) => {
    if (isValidElement(storeId)) dispatch(getReviewsAction(page, storeId, rating));
  };
  const showQuery = useEffectEvent(() => {
    const isHeld = isSameId(getState().reviewState.storeId, storeId);
    if (!isHeld && !isCustomerApp()) dispatch(clearReviewsAction());
    // Back from a page above, the list is as it was, unless that page has shown another.
    if (isHeld && asked.current === query) return;
    asked.current = query;
    load(1);
  });
  useEffect(() => {
    if (isFocused) showQuery();
  }, [isFocused, query]);

  function loadMore() {
    const { reviewResponse, isFetching, missingPage } = getState().reviewState;
    // What is held then belongs to the filter before.
    if (!reviewResponse?.next_page_url || isFetching || missingPage === 1) return;
    load(safeIntValue(reviewResponse.current_page) + 1);
  }
  function chooseRating(chosen: RatingFilter) {
    dispatch(setSelectedRating(chosen));
    // Nothing changes that would ask anew.
    if (chosen === rating && getState().reviewState.missingPage === 1) load(1);
  }
  return { loadMore, chooseRating, retry: () => load(1) };
}
