/*
 * Shows the first reviews of the current takeaway on the home page. `useReviews` is given the
 * store and the unfiltered query, and the selector tells from the shared review state whether the
 * list held there is fit to show. Until then a skeleton stands in.
 */
import { View } from 'react-native';
import {
  selectStoreConfigResponse,
  selectTakeawayName,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ReviewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { ReviewWidget } from '../../Components/ReviewWidget';
import { ALL_RATINGS } from '../../ReviewConstants';
import { selectHomeReviewsLook } from '../../ReviewSelectors';
import { SCREEN_NAME } from '../../ReviewViewIds';
import { useReviews } from './useReviews';

export interface HomeReviewsProps {
  /**
   * Also the number of skeleton rows, so it sets the length of both states.
   */
  readonly most?: number;
}

/** The newest reviews, as a section of the home page, which scrolls. */
export function HomeReviews({ most = 10 }: HomeReviewsProps) {
  const storeId = useAppSelector((state) => selectStoreConfigResponse(state)?.id);
  const storeName = useAppSelector(selectTakeawayName);
  const look = useAppSelector((state) => selectHomeReviewsLook(state, storeId));
  const reviews = useAppSelector((state) => state.reviewState.reviewsList);
  // Has to stay above the early return, since hooks must run in the same order on each render.
  useReviews(storeId, ALL_RATINGS);
  if (look === 'loading')
    return (
      <View style={{ paddingHorizontal: 16 }}>
        <ReviewSkeletonLoader count={most} />
      </View>
    );
  // A failed load draws an empty view: no message and no leftover list.
  return (
    <View>
      {look === 'filled' &&
        reviews
          .slice(0, most)
          .map((review, index) => (
            <ReviewWidget
              key={index}
              review={review}
              storeName={storeName}
              screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
            />
          ))}
    </View>
  );
}
