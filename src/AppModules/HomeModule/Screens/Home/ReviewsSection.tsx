/*
 * Draws the reviews part of the home: a heading with a way to all reviews, and the list that
 * HomeReviews brings. The whole part depends on the store configuration, which must allow customer
 * reviews and count at least one. If fetching the reviews has failed, the heading and the card
 * around it go, but HomeReviews stays mounted.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectHomeReviewsLook } from '#/AppModules/ReviewModule/ReviewSelectors';
import {
  HomeReviews,
  type HomeReviewsProps,
} from '#/AppModules/ReviewModule/Screens/AllReviews/HomeReviews';
import { getTotalReviewsCount } from '#/AppModules/ReviewModule/Utils/reviewScores';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { useHomeStyle } from '../../Components/homeStyle';
import { SectionHeading } from '../../Components/SectionHeading';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

function selectHasReviews(state: RootState): boolean {
  // Before the configuration has come, store is null and the optional reads pass undefined on. A
  // total that isn't a number becomes NaN, which isn't greater than 0, so the section stays away.
  const store = selectStoreConfigResponse(state);
  return (
    showCustomerReview(store?.feedback) && Number(getTotalReviewsCount(store?.total_reviews)) > 0
  );
}

function openAll() {
  logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.HOME_REVIEW_VIEW_ALL);
  handleNavigation('order_review_all');
}

/** What customers say of the takeaway. */
export function ReviewsSection(list: HomeReviewsProps) {
  const { card } = useHomeStyle();
  const texts = useTexts();
  const colors = useColors();
  // Looks up the state of the reviews for the current store id, so a failure at another takeaway
  // doesn't count here.
  const isMissing = useAppSelector(
    (state) => selectHomeReviewsLook(state, selectStoreId(state)) === 'failed',
  );
  if (!useAppSelector(selectHasReviews)) return null;
  // The false left in place of the heading keeps its position among the children. React therefore
  // sees HomeReviews at the same place before and after a failure, and doesn't mount it anew.
  return (
    // The reviews bring their own room.
    <View style={!isMissing && [card, { paddingHorizontal: 0 }]}>
      {!isMissing && (
        <View style={{ paddingHorizontal: 16 }}>
          <SectionHeading
            screenName={SCREEN}
            id={VIEW_ID.HEADER_REVIEW}
            title={texts.CUSTOMER_REVIEWS}
            viewAll={{
              id: VIEW_ID.REVIEW_VIEW_ALL,
              textId: VIEW_ID.REVIEW_VIEW_ALL_TEXT,
              color: brandText(colors),
              onPress: openAll,
            }}
          />
        </View>
      )}
      {/* Stays, as it asks again with the next visit. */}
      <HomeReviews {...list} />
    </View>
  );
}
