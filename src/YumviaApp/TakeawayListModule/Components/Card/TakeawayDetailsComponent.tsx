import { memo } from 'react';
import { Text, View } from 'react-native';
import type { WebConfiguration } from '#/K3VBaseModule/AppState/AppModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isFranchiseApp } from '#/K3VBaseModule/Utils/Flavour';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { getRatings } from '../../Utils/takeawayFields';
import { getExternalLink } from './getExternalLink';
import { HiddenRating, isRatingShown, Rating, type RatingProps } from './RatingComponent';

interface TakeawayDetailsProps extends Omit<RatingProps, 'iconSize'> {
  readonly itemName: string;
  readonly storeId?: LooseNumber;
  readonly town?: string;
  readonly slugName?: string;
  /** The takeaway's own word on whether its reviews are shown. */
  readonly feedback?: string;
  readonly externalLinks?: WebConfiguration['externalLinks'];
  readonly isOrderTypeEnabled: boolean;
  readonly isCarousel?: boolean;
  readonly onOrderNowPress: () => void;
}

function ReviewsLink({
  screenName,
  itemName,
  rating,
  reviews,
  storeId,
  town,
  slugName,
}: TakeawayDetailsProps) {
  const styles = useStyles();
  const texts = useTexts();
  const params = {
    town: seoFriendlyUrl(town, true, true),
    slug_name: seoFriendlyUrl(slugName),
    storeId,
    rating,
    noOfReviews: reviews,
    storeName: itemName,
  };
  return (
    <K3VLinkButton
      screenName={screenName}
      id={VIEW_ID.RATINGS_STAR_VIEW}
      aria-label={texts.formatString(texts.RATED_IN_REVIEWS, itemName, getRatings(rating), reviews)}
      to={{ screen: 'order_review_all', params }}
      action={() => handleNavigation('order_review_all', params)}
      style={styles.rating}
    >
      <Rating
        screenName={screenName}
        itemName={itemName}
        rating={rating}
        reviews={reviews}
        iconSize={device.isTablet ? 19 : 16}
      />
    </K3VLinkButton>
  );
}

/** The takeaway's name, which leads to its menu, and its rating, which leads to its reviews. */
export const TakeawayDetailsComponent = memo(function TakeawayDetailsComponent(
  props: TakeawayDetailsProps,
) {
  const { screenName, itemName, town, slugName, isCarousel = false } = props;
  const styles = useStyles();
  const params = { town: seoFriendlyUrl(town), slug_name: seoFriendlyUrl(slugName) };
  const hasRating = props.isOrderTypeEnabled && isRatingShown(props.feedback, props.reviews);
  return (
    <View style={styles.row}>
      <K3VLinkButton
        role={isWeb() ? 'link' : 'button'}
        aria-label={itemName}
        to={
          getExternalLink(props.externalLinks, props.storeId) ?? { screen: 'menu_screen', params }
        }
        action={props.onOrderNowPress}
        style={styles.link}
      >
        <Text
          {...setTestId(screenName, `${itemName}_${VIEW_ID.TAKEAWAY_NAME_TEXT}`)}
          role="heading"
          aria-level={2}
          // In a row one line, as a later card must not make it higher; but branches differ at the end.
          numberOfLines={isCarousel && !isFranchiseApp() ? 1 : 2}
          style={styles.name}
        >
          {itemName}
        </Text>
      </K3VLinkButton>
      {hasRating ? <ReviewsLink {...props} /> : <HiddenRating screenName={screenName} />}
    </View>
  );
});

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  link: { flex: 1, paddingVertical: 2, borderRadius: 4 },
  name: { ...typography('BOLD', 16, 22), color: colors.textMain },
  rating: { minHeight: setFont(22) + 4, justifyContent: 'center', borderRadius: 4 },
}));
