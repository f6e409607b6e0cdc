/*
 * Lays out a takeaway's reviews in one column for narrow screens. The page data and the list's
 * props come ready from the parent; this code only chooses between skeleton and list, puts a
 * summary on top and adds the order button below. `NarrowReviews` shares its props type with the
 * wide layout and doesn't read `onChoose`.
 */
import { ScrollView, View } from 'react-native';
import { OrderNowButton } from '#/AppModules/TakeawayDetailsModule/Components/OrderNowButton';
import { VIEW_ID } from '#/AppModules/TakeawayDetailsModule/TakeawayDetailsConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { ReviewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { OverallReviewWidget } from '../../Components/OverallReviewWidget';
import type { RatingFilter } from '../../ReviewModels';
import { SCREEN_NAME } from '../../ReviewViewIds';
import { ReviewList, type ReviewListProps } from './ReviewList';
import type { ReviewsPage } from './useReviewsPage';

export interface ReviewsLayoutProps {
  readonly page: ReviewsPage;
  /**
   * Passed on to `ReviewList` as it is, except that the summary is set as `header` after it and so
   * wins over one given here.
   */
  readonly list: ReviewListProps;
  /** Only the wide layout shows the filters beside the list. */
  readonly onChoose: (rating: RatingFilter) => void;
}

function Summary({ page }: Pick<ReviewsLayoutProps, 'page'>) {
  const texts = useTexts();
  const { name, town } = page.store ?? {};
  // With both name and town the title is built from the `REVIEW_OF` text; with a name alone it is
  // just the name. Without a name there is no heading, but the overall rating is still drawn.
  const title = name && town ? texts.formatString(texts.REVIEW_OF, name, town) : name;
  return (
    <Card style={{ marginBottom: 10 }}>
      {title ? (
        <Heading
          screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
          id={VIEW_ID.TAKEAWAY_DETAIL_TAKEAWAY_NAME}
          level={1}
          size="h5"
          align="center"
        >
          {title}
        </Heading>
      ) : null}
      <OverallReviewWidget ratingCount={page.rating} reviewCount={page.count} />
    </Card>
  );
}

/** One column, with the way to the menu under it. */
export function NarrowReviews({ page, list }: ReviewsLayoutProps) {
  const styles = useStyles();
  const { store } = page;
  // The order button needs both the town and the slug name; if either is missing or empty, the
  // whole bar is left out and the list takes its room.
  const hasPlace = isNonEmptyString(store?.town) && isNonEmptyString(store?.slug_name);
  // Only 'loading' brings the skeleton. In any other state, a failure included, `ReviewList` is
  // drawn and has to show what happened. The summary is its header, so it isn't seen during
  // loading either.
  return (
    <View style={styles.page}>
      <View style={styles.list}>
        {page.look === 'loading' ? (
          <ScrollView>
            <ReviewSkeletonLoader />
          </ScrollView>
        ) : (
          <ReviewList {...list} header={<Summary page={page} />} />
        )}
      </View>
      {store && hasPlace && (
        <View style={styles.bar}>
          <OrderNowButton screenName={SCREEN_NAME.VIEW_ALL_REVIEWS} store={store} />
        </View>
      )}
    </View>
  );
}

/**
 * `flex: 1` on `list` makes it fill what the bar leaves, which keeps the bar at the bottom even
 * under a short list.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  list: { flex: 1, paddingHorizontal: 12, paddingTop: 12 },
  bar: { padding: 10, backgroundColor: colors.white, boxShadow: '0 -1px 5px rgba(0,0,0,0.12)' },
}));
