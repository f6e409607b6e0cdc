/*
 * Draws a takeaway's name, the facts about getting its food and the button to order, in a band
 * that can stand there before the takeaway has loaded. Until the store arrives, useTakeawayTitle
 * supplies the name and two shimmers hold the places of the facts and the button. The last fact is
 * a way to another page: by default to the reviews, and on the page of reviews to the takeaway's
 * details. On the web the band also sticks to the top and casts a shadow while something lies
 * under it.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import {
  RenderCollection,
  RenderDelivery,
  RenderDeliveryCharge,
  RenderDistance,
} from '#/AppModules/MenuModule/Components/Header/TakeawayLines';
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import { showHideOrderTypeAction } from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { Card, type CardProps } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { FlexBox } from '#/K3VBaseModule/UI/CustomUI/FlexBox/FlexBox';
import { Grid } from '#/K3VBaseModule/UI/CustomUI/Grid/Grid';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidNotEmptyString, shouldShow } from '#/K3VBaseModule/Utils/Guards';
import { isWeb, isWebLargeScreenMode } from '#/K3VBaseModule/Utils/Platform';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { useInView } from '#/platform/page/inView';
import { RatingComponent } from '#/YumviaApp/TakeawayListModule/Components/Card/RatingComponent';
import { getRatings } from '#/YumviaApp/TakeawayListModule/Utils/takeawayFields';
import { getStoreConfigAction } from '../../TakeawayDetailsActions';
import { MINIMUM_REVIEW_COUNT, SCREEN_NAME, VIEW_ID } from '../../TakeawayDetailsConstants';
import { OrderNowButton } from '../OrderNowButton';
import { useTakeawayTitle } from './useTakeawayTitle';

const screenName = SCREEN_NAME.TAKEAWAY_DETAIL_HEADER;

interface TakeawayDetailHeaderProps {
  /** Nothing until the takeaway is known. */
  readonly storeConfigResponse: StoreConfiguration | Missing;
  /** On the page of its reviews. */
  readonly isFromReview?: boolean;
  /** Part of a list that scrolls by itself has gone under it. */
  readonly isOverList?: boolean;
  /**
   * Handed to the card, so it reports the band's own layout and not that of the thin edge drawn
   * before it.
   */
  readonly onLayout?: CardProps['onLayout'];
}

/**
 * For parts drawn only once the store is there. The header makes that check, so they read the
 * store's fields without one of their own.
 */
interface OfStore {
  readonly store: StoreConfiguration;
}

/**
 * Only the height differs between the two uses: 24 for the row of facts, 40 for the button.
 */
function Shimmer({ height }: { readonly height: number }) {
  return <SkeletonPlaceholder boxes={[{ width: 180, height, borderRadius: 4 }]} />;
}

function RatingLink({ store }: OfStore) {
  const texts = useTexts();
  const { id, name, town, rating, total_reviews } = store;
  // The same params go into the link's target and into the move made by a press, so the two can't
  // name different takeaways.
  const params = routePlace(store);
  const openReviews = () => {
    handleNavigation('order_review_all', params);
    logEvent(ANALYTICS_SCREENS.MENU, ANALYTICS_EVENTS.REVIEWS, {
      takeaway: name,
      store_id: id,
      town,
      rating,
      total_reviews,
    });
  };
  // A missing name goes into the label as an empty text and a missing count as 0, so neither is
  // read out as undefined.
  return (
    <K3VLinkButton
      screenName={screenName}
      id={VIEW_ID.TAKEAWAY_DETAIL_RATING}
      aria-label={texts.formatString(
        texts.RATED_IN_REVIEWS,
        name ?? '',
        getRatings(rating),
        total_reviews ?? 0,
      )}
      to={{ screen: 'order_review_all', params }}
      action={openReviews}
      disabled={Number(rating) === MINIMUM_REVIEW_COUNT}
      hitSlop={defaultTouchArea(14)}
      style={styles.rating}
    >
      <RatingComponent rating={rating} itemName={name} reviews={total_reviews} iconSize={14} />
    </K3VLinkButton>
  );
}

function AboutLink({ store }: OfStore) {
  const texts = useTexts();
  const dispatch = useAppDispatch();
  // Reduced to true or false inside the selector, so that other changes to the configuration don't
  // draw the link again.
  const isShown = useAppSelector(({ appConfiguratorState }) =>
    Boolean(shouldShow(appConfiguratorState.show_about_option)),
  );
  // Stands below the hooks, because React needs them to run in the same order on each draw.
  if (!isShown) return null;
  const params = { ...routePlace(store), storeId: store.id };
  // The action that gets the store's configuration goes out on each press, before the name is
  // looked at. The flag isFromMenu is added only to this move; the link's own target goes without
  // it.
  const openAbout = () => {
    dispatch(getStoreConfigAction());
    // Without a name the press ends here: the action on the order type isn't sent and no page
    // opens.
    if (!isValidNotEmptyString(store.name)) return;
    dispatch(showHideOrderTypeAction(false));
    handleNavigation('takeaway_details', { isFromMenu: true, ...params });
  };
  return (
    <Button
      screenName={screenName}
      id={VIEW_ID.ABOUT_HEADING}
      variant="link"
      color="info"
      size="sm"
      icon={FONT_ICON.INFO_ICON_UNFILLED}
      to={{ screen: 'takeaway_details', params }}
      action={openAbout}
    >
      {isCustomerApp() ? texts.INFO : texts.ABOUT_TEXT}
    </Button>
  );
}

/** The band at the top of a takeaway's pages in a wide window. It stays there while they scroll. */
export const TakeawayDetailHeader = memo(function TakeawayDetailHeader({
  storeConfigResponse: store,
  isFromReview = false,
  isOverList = false,
  onLayout,
}: TakeawayDetailHeaderProps) {
  const texts = useTexts();
  // Takes the store even while it's missing, since the name and town may also come from the drawn
  // page or the route.
  const { name, town } = useTakeawayTitle(store);
  const isDelivery = useAppSelector(selectIsDelivered);
  // Watches the thin edge and not the card: a sticky card stays in view, while the edge scrolls
  // away with the page. Once the edge is gone, the card lies over the content and needs its
  // shadow.
  const { ref, isInView } = useInView();
  const isLarge = isWebLargeScreenMode(useScreenModes());
  // A list that scrolls by itself leaves the edge in view, so isOverList has to raise the shadow
  // in that case. Outside the web there's neither shadow nor stickiness.
  return (
    <>
      <View ref={ref} style={styles.topEdge} />
      <Card
        radius="none"
        elevation={isWeb() && (isOverList || !isInView) ? 'sm' : 'none'}
        style={isWeb() && staysOnTop}
        onLayout={onLayout}
      >
        <View style={isLarge && styles.content}>
          <Grid alignItems="center">
            <Grid.Column>
              <Heading
                screenName={screenName}
                id={VIEW_ID.TAKEAWAY_DETAIL_TAKEAWAY_NAME}
                level={1}
                size="h3"
                spacing="xs"
              >
                {isFromReview ? texts.formatString(texts.REVIEW_OF, name, town) : name}
              </Heading>
              {store ? (
                <FlexBox alignItems="center" flexWrap="wrap" style={styles.facts}>
                  <RenderDistance />
                  {isDelivery ? <RenderDelivery /> : <RenderCollection />}
                  <RenderDeliveryCharge />
                  {isFromReview ? <AboutLink store={store} /> : <RatingLink store={store} />}
                </FlexBox>
              ) : (
                <Shimmer height={24} />
              )}
            </Grid.Column>
            <Grid.Column size="auto" sticky>
              {store ? (
                <OrderNowButton screenName={screenName} size="md" hoverGradient store={store} />
              ) : (
                <Shimmer height={40} />
              )}
            </Grid.Column>
          </Grid>
        </View>
      </Card>
    </>
  );
});

// Known to browsers only.
const staysOnTop = { position: 'sticky', top: 0, zIndex: 2 } as object as StyleProp<ViewStyle>;

/** The card's room at each end. */
const ROOM = theme.spacing.md;

/**
 * The card keeps ROOM free at each end, so the content takes it off again: its greatest width is
 * containerWidth less two ROOMs and its padding containerPadding less one, which together with the
 * card's own room give the page's measures. The edge is absolute so that it pushes nothing down,
 * and has a height of 1 so that there's something to watch.
 */
const styles = StyleSheet.create({
  // In line with the page below.
  content: {
    width: '100%',
    maxWidth: theme.containerWidth - 2 * ROOM,
    marginHorizontal: 'auto',
    paddingHorizontal: theme.containerPadding - ROOM,
  },
  topEdge: { position: 'absolute', top: 0, left: 0, right: 0, height: 1, zIndex: -1 },
  facts: { columnGap: 16, rowGap: 4 },
  rating: { justifyContent: 'center' },
});
