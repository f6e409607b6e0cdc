/*
 * Puts a takeaway's card together from its picture, its details and its delivery lines. The
 * settings come from the store, and `getCardFacts` combines them with the props into one set of
 * facts. Picture and lines both draw from that set, so they agree on such things as the currency.
 * The press handler goes to the details, which get the plain fields of the item instead.
 */
import { memo } from 'react';
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { isPreOrderEnabled } from '#/AppModules/PreorderModule/Utils/isPreOrderEnabled';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { isNewTakeaway } from '../../Utils/takeawayFields';
import { CardLines } from './CardLines';
import { type CardView, getCardFacts, selectCardSettings } from './cardFacts';
import { TakeawayDetailsComponent } from './TakeawayDetailsComponent';
import { TakeawayImageComponent } from './TakeawayImageComponent';

export interface CardContentProps extends CardView {
  readonly screenName: string;
  /**
   * The rank itself; `showPosition` is passed separately, so a card can have a rank without
   * showing it.
   */
  readonly position?: number;
  /** Shows the rank on the picture. */
  readonly showPosition?: boolean;
  readonly isCarousel?: boolean;
  /**
   * Changes the look in the picture and the lines too, and frames the details.
   */
  readonly isFromOffer?: boolean;
  /** For the picture's box, and for the banner in it. */
  readonly offerImgStyle?: StyleProp<ViewStyle>;
  readonly customBannerStyle?: StyleProp<ImageStyle>;
  readonly onOrderNowPress: () => void;
}

/**
 * `memo` compares the props one by one by identity. A list should pass the same handler and style
 * objects on each render, since an inline function would redraw every card.
 */
export const CardContent = memo(function CardContent(props: CardContentProps) {
  // The rules read the language and the clock, which the compiler can't see.
  'use no memo';
  // The returned texts aren't used here. The call ties the card to the language, which no prop
  // reveals; without it a memoised card could keep facts worded in the old one.
  useTexts();
  const { item, screenName, isFromOffer } = props;
  const styles = useStyles();
  // Also decides on the advanced discounts: unless `showsAdvancedDiscounts` is set, the picture
  // gets undefined for them and has only the plain discount to show.
  const settings = useAppSelector(selectCardSettings);
  const facts = getCardFacts(props, settings);
  // The children build their ids from the name, so a missing one becomes an empty string instead
  // of putting "undefined" in them.
  const named = { screenName, itemName: item.name ?? '' };
  const detailsId = item.brand_name ? VIEW_ID.BRANDED_TAKEAWAY_DETAILS : VIEW_ID.TAKEAWAY_DETAILS;

  return (
    <>
      <TakeawayImageComponent
        {...named}
        appName={settings.appName}
        town={item.town}
        index={Number(item.id)}
        bannerUrl={item.banner_url}
        logoUrl={facts.logoUrl}
        isNewTakeaway={isNewTakeaway(item)}
        discount={item.discount}
        onlineDiscountMinValue={item.online_discount_min_value}
        advanced_discounts={settings.showsAdvancedDiscounts ? item.advanced_discounts : undefined}
        currencySymbol={facts.currencySymbol}
        canPreOrder={facts.canPreOrder}
        isTakeAwayClosed={facts.isTakeAwayClosed}
        openingTime={facts.opening?.openTime}
        tomorrow={facts.opening?.tomorrow}
        isPreOrderAvailable={isPreOrderEnabled(item.preorder)}
        preOrderSelectDateOnly={item.set_preorder_to_select_date_only === Constants.ENABLED}
        displayText={facts.displayText}
        position={props.position}
        showPosition={props.showPosition}
        isFromOffer={isFromOffer}
        offerImgStyle={props.offerImgStyle}
        customBannerStyle={props.customBannerStyle}
      />
      <View
        {...setTestId(screenName, detailsId)}
        style={[styles.details, isFromOffer && styles.offerDetails]}
      >
        <TakeawayDetailsComponent
          {...named}
          storeId={item.id}
          town={item.town}
          slugName={item.slug_name}
          rating={item.rating ?? false}
          reviews={item.total_reviews}
          feedback={item.feedback}
          externalLinks={settings.externalLinks}
          isOrderTypeEnabled
          isCarousel={props.isCarousel}
          onOrderNowPress={props.onOrderNowPress}
        />
        <CardLines
          {...named}
          item={item}
          viewType={props.viewType}
          filterByType={props.filterByType}
          facts={facts}
          settings={settings}
          isFromOffer={isFromOffer}
        />
      </View>
    </>
  );
});

/**
 * The offer's frame has no top border and rounds only its lower corners, because the picture sits
 * directly above it. `flexGrow` stretches the frame over the height that the card has left.
 */
const useStyles = makeStyles((colors) => ({
  details: { gap: 3, paddingTop: 6, paddingHorizontal: 2 },
  offerDetails: {
    flexGrow: 1,
    paddingHorizontal: 12,
    paddingBottom: 12,
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: colors.imageBorder,
    borderBottomLeftRadius: 16,
    borderBottomRightRadius: 16,
  },
}));
