/*
 * Sets the reviews beside the rating and the filters, beneath the takeaway's header. The page is a
 * ScrollView, but the reviews scroll within a box whose height is worked out from the window and
 * the measured header. Their scroll position goes back up to the header, which is told whether it
 * lies over a scrolled list.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { TakeawayDetailHeader } from '#/AppModules/TakeawayDetailsModule/Components/Header/TakeawayDetailHeader';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { Separator } from '#/K3VBaseModule/UI/CustomUI/Separator/Separator';
import { ReviewSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { TwoColumnLayout } from '#/K3VBaseModule/UI/CustomUI/TwoColumnLayout/TwoColumnLayout';
import { Typography } from '#/K3VBaseModule/UI/CustomUI/Typography/Typography';
import { OverallReviewWidget } from '../../Components/OverallReviewWidget';
import { useReviewsLabel } from '../../Components/useReviewsLabel';
import { SCREEN_NAME, VIEW_ID } from '../../ReviewViewIds';
import type { ReviewsLayoutProps } from './NarrowReviews';
import { RatingFilters } from './RatingFilters';
import { ReviewList } from './ReviewList';

/**
 * Margin above the cards in both columns, taken off again in the layout's top. With a header of
 * 200 the top is 168, and the margin of 32 brings the card back to 200.
 */
const ROOM_ABOVE = 32;

/** The list scrolls by itself, under the takeaway's band and beside the rating and the filters. */
export function WideReviews({ page, list, onChoose }: ReviewsLayoutProps) {
  const texts = useTexts();
  const label = useReviewsLabel(page.count);
  const barHeight = useAppSelector((state) => state.appState.dynamicHeaderHeight);
  const [headerHeight, setHeaderHeight] = useState(0);
  // A window of 900 with a bar of 60 and a header of 200 leaves 640 for the list. Until the header
  // has been measured its height counts as 0, so the first render reckons with 840.
  const height = useWindowDimensions().height - barHeight - headerHeight;
  const [isScrolled, setIsScrolled] = useState(false);
  const isEmpty = useAppSelector((state) => state.reviewState.reviewsList.length === 0);
  // A failed load keeps the list, because the retry button is drawn by it. A load that brought
  // nothing does not, and gets the text below.
  const hasList = page.look === 'failed' || (page.look === 'filled' && !isEmpty);
  // Once the list is gone no scroll event can clear the flag, and the header would go on as if
  // over a scrolled list. Setting state during render makes React render again at once, and the
  // condition is false by then, so it doesn't loop.
  if (!hasList && isScrolled) setIsScrolled(false);

  // Used in two places: as the list's header it scrolls away with the reviews, otherwise it stands
  // above the skeleton or the text.
  const heading = (
    <Card style={styles.heading}>
      <Heading level={2} size="h5" spacing="none" icon={FONT_ICON.LIKE}>
        {label}
      </Heading>
    </Card>
  );
  const main = () =>
    hasList ? (
      <View style={{ height }}>
        <ReviewList
          {...list}
          header={heading}
          onScroll={({ nativeEvent }) => setIsScrolled(nativeEvent.contentOffset.y > 0)}
        />
      </View>
    ) : (
      <>
        {heading}
        {page.look === 'loading' ? (
          <ReviewSkeletonLoader />
        ) : (
          <Card>
            <Typography
              screenName={SCREEN_NAME.VIEW_ALL_REVIEWS}
              id={VIEW_ID.NO_REVIEWS_TEXT}
              align="center"
            >
              {texts.APP_NO_REVIEWS}
            </Typography>
          </Card>
        )}
      </>
    );
  const aside = () => (
    <Card style={styles.side}>
      <OverallReviewWidget ratingCount={page.rating} reviewCount={page.count} />
      <Separator my="md" />
      <Heading level={2} size="h6" spacing="sm">
        {texts.SORT_BY}
      </Heading>
      <RatingFilters ratings={page.ratings} onChoose={onChoose} />
    </Card>
  );
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <TwoColumnLayout
        header={() => (
          <TakeawayDetailHeader
            storeConfigResponse={page.store}
            isFromReview
            isOverList={isScrolled}
            onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}
          />
        )}
        top={headerHeight - ROOM_ABOVE}
        main={main}
        aside={aside}
      />
    </ScrollView>
  );
}

/**
 * flexGrow lets a short page still fill the window.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  heading: { marginTop: ROOM_ABOVE, marginBottom: 10 },
  side: { marginTop: ROOM_ABOVE },
});
