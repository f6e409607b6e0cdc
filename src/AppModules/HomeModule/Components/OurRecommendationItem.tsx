/*
 * Draws the text of one recommended dish: an offer label above, then a line with the quantity in
 * the basket, the name and the price. Each part but the name drops out when it has nothing to say.
 * The component is memoised and reads no basket itself; its parent passes the quantity in, so a
 * change of the basket redraws only the dishes whose own values changed.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { isNoOfferItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import { OfferFade } from '#/AppModules/MenuModule/Components/ItemSheet/OfferFade';
import { useMenuListStyle } from '#/AppModules/MenuModule/Styles/MenuListStyle';
import { getOfferText } from '#/AppModules/MenuModule/Utils/getOfferText';
import { getItemQuantityText } from '#/AppModules/MenuModule/Utils/itemNames';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../HomeViewIds';

/**
 * The memo compares these one by one and shallowly, so an object or function built anew on each
 * render of the parent would undo it.
 */
interface OurRecommendationItemProps {
  readonly screenName: string;
  /**
   * Falls back to an empty string, which keeps the word undefined out of the id that is joined
   * from it.
   */
  readonly name?: string;
  /**
   * Where isPriceZero holds, the price is left out together with its currency, so no bare currency
   * sign remains.
   */
  readonly price?: LooseNumber;
  /** In front of the price, where nothing else says what it is in. */
  readonly currency?: string;
  /**
   * Has to pass two tests before a label is drawn: it must be a usable string, which is also what
   * lets it be handed to Offer, and it must not be one of the codes that mean no offer.
   */
  readonly offer?: Text;
  /** How many the basket holds. */
  readonly quantity: number;
}

/**
 * A component of its own, so that its three hooks run only for a dish that has an offer; they
 * could not be called under a condition in the parent.
 */
function Offer({ offer, screenName }: { readonly offer: string; readonly screenName: string }) {
  const texts = useTexts();
  const { offerLabel, offerStyle } = useMenuListStyle();
  // Comes after offerStyle in the list below and therefore wins over a colour set there.
  const { defaultBlack } = useColors();
  // Within a row the label is not stretched across the full width, as it would be in a column.
  return (
    <View style={{ flexDirection: 'row', marginBottom: 4 }}>
      <OfferFade style={offerLabel}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.ITEM + offer}
          numberOfLines={1}
          style={[offerStyle, { color: defaultBlack }]}
        >
          {getOfferText(offer, texts)}
        </K3VText>
      </OfferFade>
    </View>
  );
}

/** What a recommended dish is called and costs. */
export const OurRecommendationItem = memo(function OurRecommendationItem({
  screenName,
  name = '',
  price,
  currency = '',
  offer,
  quantity,
}: OurRecommendationItemProps) {
  const styles = useStyles();
  // The quantity is tested with >= 1 and not by its truth, because a bare 0 would be rendered as a
  // child outside a text, which React Native does not allow.
  return (
    <>
      {isValidString(offer) && !isNoOfferItem(offer) && (
        <Offer offer={offer} screenName={screenName} />
      )}
      <View style={styles.line}>
        {quantity >= 1 && (
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.ITEM_NAME_TEXT}_${quantity}`}
            style={styles.quantity}
          >
            {getItemQuantityText(quantity)}
          </K3VText>
        )}
        <K3VText
          screenName={screenName}
          id={VIEW_ID.HOME_OUR_RECOMMENDATION_ITEM_NAME + name}
          style={styles.name}
        >
          {name}
        </K3VText>
        {!isPriceZero(price) && (
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.HOME_OUR_RECOMMENDATION_ITEM_PRICE}${price}`}
            style={styles.price}
          >
            {currency}
            {getRoundedAmount(price)}
          </K3VText>
        )}
      </View>
    </>
  );
});

/**
 * The name takes the width that is left, which pushes the price to the right edge and lets a long
 * name wrap. All three share a line height of 22, so their first lines sit level.
 */
const useStyles = makeStyles((colors) => ({
  line: { flexDirection: 'row' },
  quantity: { ...typography('BLACK', 16, 22), color: brandText(colors) },
  name: { ...typography('MEDIUM', 16, 22), flex: 1, color: colors.textMain },
  price: { ...typography('BOLD', 16, 22), marginLeft: 12, color: colors.textMain },
}));
