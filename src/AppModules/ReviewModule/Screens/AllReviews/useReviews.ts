import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useMemo, useRef } from 'react';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isSameId, isValidElement, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { clearReviewsAction, getReviewsAction, setSelectedRating } from '../../ReviewActions';
import type { RatingFilter } from '../../ReviewModels';
import { selectIsServed } from '../../ReviewSelectors';

/** Loads a takeaway's reviews under a filter. The home and the page of all reviews share one list. */
export function useReviews(storeId: LooseNumber | Missing, rating: RatingFilter, route?: object) {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const isFocused = useIsFocused();

  const query = useMemo(() => ({ storeId, rating, route }), [storeId, rating, route]);
  const asked = useRef<typeof query>(undefined);
  const load = (page: number) => {
    if (isValidElement(storeId)) dispatch(getReviewsAction(page, storeId, rating));
  };
  const showQuery = useEffectEvent(() => {
    const isHeld = isSameId(getState().reviewState.storeId, storeId);
    if (!isHeld && !isCustomerApp()) dispatch(clearReviewsAction());
    // Back from a page above, the list is as it was, unless that page has asked for another, or in vain.
    if (asked.current === query && selectIsServed(getState(), storeId, rating)) return;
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
