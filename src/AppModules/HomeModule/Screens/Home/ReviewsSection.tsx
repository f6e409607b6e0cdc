import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectReviewsLook } from '#/AppModules/ReviewModule/ReviewSelectors';
import { HomeReviews } from '#/AppModules/ReviewModule/Screens/AllReviews/HomeReviews';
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
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { useHomeStyle } from '../../Components/homeStyle';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

function selectHasReviews(state: RootState): boolean {
  const store = selectStoreConfigResponse(state);
  return (
    showCustomerReview(store?.feedback) && Number(getTotalReviewsCount(store?.total_reviews)) > 0
  );
}

function openAll() {
  logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.HOME_REVIEW_VIEW_ALL);
  handleNavigation('order_review_all');
}

function Heading() {
  const home = useHomeStyle();
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={[home.titleRow, styles.head]}>
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.HEADER_REVIEW}
        role="heading"
        aria-level={2}
        style={home.title}
      >
        {texts.CUSTOMER_REVIEWS}
      </K3VText>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.REVIEW_VIEW_ALL}
        hitSlop={slopAround(24)}
        onPress={openAll}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.REVIEW_VIEW_ALL_TEXT} style={styles.viewAll}>
          {texts.VIEW_ALL}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/** What customers say of the takeaway. */
export function ReviewsSection() {
  const { card } = useHomeStyle();
  const { list } = useStyles();
  const isMissing = useAppSelector(
    (state) => selectReviewsLook(state, selectStoreId(state)) === 'failed',
  );
  if (!useAppSelector(selectHasReviews)) return null;
  return (
    <View style={!isMissing && [card, list]}>
      {!isMissing && <Heading />}
      {/* Stays, as it asks again with the next visit. */}
      <HomeReviews />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  // The reviews bring their own room.
  list: { paddingHorizontal: 0 },
  head: { paddingHorizontal: 16 },
  viewAll: { ...typography('BOLD', 14, 24), color: brandText(colors) },
}));
