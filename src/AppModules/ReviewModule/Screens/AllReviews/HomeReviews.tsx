import { View } from 'react-native';
import {
  selectStoreConfigResponse,
  selectTakeawayName,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ReviewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { ReviewWidget } from '../../Components/ReviewWidget';
import { selectReviewsLook } from '../../ReviewSelectors';
import { SCREEN_NAME } from '../../ReviewViewIds';
import { useReviews } from './useReviews';

const MOST = 10;

/** The newest reviews, as a section of the home page, which scrolls. */
export function HomeReviews() {
  const storeId = useAppSelector((state) => selectStoreConfigResponse(state)?.id);
  const storeName = useAppSelector(selectTakeawayName);
  const look = useAppSelector((state) => selectReviewsLook(state, storeId));
  const isOwn = useAppSelector((state) => isSameId(state.reviewState.storeId, storeId));
  const reviews = useAppSelector((state) => state.reviewState.reviewsList);
  useReviews(storeId);
  if (look === 'loading') return <ReviewSkeletonLoader />;
  return (
    <View>
      {isOwn &&
        reviews
          .slice(0, MOST)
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
