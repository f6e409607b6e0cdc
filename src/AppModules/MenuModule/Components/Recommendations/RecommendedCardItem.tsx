/*
 * Draws one recommended dish as a pressable card with its name, its price, perhaps a picture, and
 * how many of it are in the basket. On the customer's site a dish that the menu holds becomes a
 * link with an address; elsewhere the card is a plain button. Both run the same `open`, which
 * gives the dish to the caller's `onPress` or else opens its sheet through openRecommendedItem.
 * The basket and the menu are read from the store, so the card follows their changes by itself.
 */
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import type { RecommendedItem } from '#/AppModules/HomeModule/HomeModels';
import { VIEW_ID } from '#/AppModules/HomeModule/HomeViewIds';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { insideApp } from '#/K3VBaseModule/UI/CustomUI/NavLink/linkTarget';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { sheetText } from '../../Styles/sheetText';
import { itemAddress } from '../../Utils/itemLinks';
import { getItemQuantityText } from '../../Utils/itemNames';
import { getQuantity } from '../../Utils/menuAndCart';
import { PriceLabelForDualPrice } from '../Item/PriceLabel';
import { findItemLink, openRecommendedItem } from './openRecommendedItem';

interface RecommendedCardItemProps {
  readonly item: RecommendedItem;
  readonly showImage: boolean;
  readonly screenName: string;
  /** In place of opening the item's sheet at once. */
  readonly onPress?: (item: RecommendedItem) => void;
  /** In place of its share of the page; for the letters of large pages it is too small. */
  readonly width?: number;
}

export function RecommendedCardItem(props: RecommendedCardItemProps) {
  const { item, showImage, screenName, onPress, width } = props;
  // Any given width, even a large one, also switches the name, the quantity and the price to the
  // small text styles.
  const isSmall = width !== undefined;
  const styles = useRecommendationStyle();
  const store = useAppStore();
  const menu = useAppSelector((state) => state.menuState.uiFilteredMenu);
  const quantity = useAppSelector((state) => getQuantity(item, selectCartItems(state), false));
  // The menu is searched only where an address is of use. Without a link the sheet still opens,
  // just without the names of the category and the subcategory.
  const link = menu && isWeb() && isCustomerApp() ? findItemLink(menu, item) : undefined;
  // A caller's `onPress` replaces the opening altogether and gets the dish alone, not the link.
  const open = () => (onPress ? onPress(item) : openRecommendedItem(store, item, link));
  // The address is there for the browser, while a press still runs `open` within the app. `as
  // const` keeps the role a literal type, where a plain string would be too wide for the prop.
  const press = link
    ? { role: 'link' as const, href: itemAddress(link), onPress: insideApp(open) }
    : { onPress: open };
  // Shared by both kinds of price label, so the id is built from `item.price` even when the dual
  // price is drawn. A price of 4.50 held as text gives an id that ends in `_4.50`.
  const price = {
    screenName,
    id: `${VIEW_ID.PREVIOUS_ORDER_ITEM_PRICE}_${item.price}`,
  };
  // A dual price that isn't zero wins over the single one, and with both at zero no price is
  // drawn. The quantity shows from 2 up, so a dish that is in the basket once looks the same as
  // one that isn't there.
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.RECOMMENDATION_CONTAINER}
      style={[styles.container, isSmall && { width }]}
    >
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.RECOMMENDATION_CARD_ITEM}
        style={styles.card}
        {...press}
      >
        {showImage && <K3VImage source={item.image} resizeMode="cover" style={styles.image} />}
        <K3VView screenName={screenName} id={VIEW_ID.ITEM_ADDON_VIEW} style={styles.nameBlock}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.RECOMMENTATION_ITEM_TEXT}
            role="heading"
            aria-level={4}
            numberOfLines={2}
            style={[styles.name, isSmall && styles.smallName]}
          >
            {quantity > 1 && (
              <K3VText style={[styles.quantity, isSmall && styles.smallName]}>
                {getItemQuantityText(quantity)}
              </K3VText>
            )}
            {item.name}
          </K3VText>
          {!isPriceZero(item.dualPrice) ? (
            <PriceLabelForDualPrice {...price} price={item.price} dualPrice={item.dualPrice} />
          ) : (
            !isPriceZero(item.price) && (
              <K3VText {...price} style={[styles.price, isSmall && styles.smallPrice]}>
                {getRoundedAmount(item.price)}
              </K3VText>
            )
          )}
        </K3VView>
      </K3VTouchableOpacity>
    </K3VView>
  );
}

/**
 * By default a card is 150 wide and neither grows nor shrinks, which suits a row that scrolls
 * sideways. In landscape it takes 20% of its row, so five fill it. The `width` prop comes last in
 * the container's style and wins over both.
 */
const useRecommendationStyle = makeResponsiveStyles((colors) => {
  // Shared by both sets of styles. The landscape one spreads it and then lifts the limit of 150 on
  // the height, so that the card can fill its container. `as const` keeps values such as `hidden`
  // literal, as the style types need.
  const card = {
    // As high as the highest of its row.
    flexGrow: 1,
    minHeight: 70,
    maxHeight: 150,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: colors.imageBorder,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.08)',
    overflow: 'hidden',
  } as const;
  // The small styles repeat the default sizes on purpose: laid over the landscape styles, they
  // undo what sheetText sets there.
  return {
    defaultStyle: {
      container: { width: 150, flexGrow: 0, flexShrink: 0, padding: 5 },
      card,
      // Wide cards show more of the dish, as far as their height lets them.
      image: { width: '100%', aspectRatio: 2, minHeight: 70, flexShrink: 1 },
      nameBlock: { flexGrow: 1, justifyContent: 'space-between', padding: 8, rowGap: 2 },
      name: { ...typography('BOLD', 13, 16), color: colors.textMain },
      quantity: { ...typography('BOLD', 13, 16), color: brandText(colors) },
      price: { ...typography('REGULAR', 12, 16), color: colors.textMain },
      smallName: typography('BOLD', 13, 16),
      smallPrice: typography('REGULAR', 12, 16),
    },
    tabletLandscapeStyle: {
      container: { width: '20%', padding: 5 },
      card: { ...card, minHeight: 60, maxHeight: 'none', height: '100%' },
      name: { ...sheetText('BOLD', 13, 20), color: colors.textMain },
      quantity: { ...sheetText('BOLD', 13, 20), color: brandText(colors) },
      price: { ...sheetText('REGULAR', 12, 18), color: colors.textMain },
    },
  };
});
