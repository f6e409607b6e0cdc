import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { selectOrderHistoryStoreRecommendationList } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { makeOrderHistoryStoreRecomendationAction } from './AroundOrderActions';

/** Takeaways to recommend after the user's orders; asked for whenever the screen comes to the front. */
export function useReorderList(shouldFetch = true) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && shouldFetch) dispatch(makeOrderHistoryStoreRecomendationAction());
  }, [isFocused, shouldFetch, dispatch]);
  return { storeRecommendationList: useAppSelector(selectOrderHistoryStoreRecommendationList) };
}
