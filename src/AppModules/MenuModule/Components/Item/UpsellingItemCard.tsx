/*
 * Shows a suggested item as a small card with its picture, name and price. A press opens the sheet
 * of that item and adds nothing by itself. The quantity comes from the basket in the store and not
 * from the suggestion, so the card follows the basket while it is on screen.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { SuggestedItem } from '#/AppModules/UpsellingModule/UpsellingModels';
import { selectCartItemMap } from '#/AppModules/UpsellingModule/UpsellingSelectors';
import { itemSheetParams } from '#/AppModules/UpsellingModule/Utils/itemSheetParams';
import noImage from '#/FranchiseApp/Images/no_image.png';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero } from '#/K3VBaseModule/Utils/Guards';
import { getItemQuantityText } from '../../Utils/itemNames';
import { PriceLabelForDualPrice } from './PriceLabel';

/** An item that goes with the one just added. */
export const UpsellingItemCard = memo(function UpsellingItemCard({
  item,
}: {
  /**
   * memo compares this by reference, so a new record with the same content draws the card again.
   */
  readonly item: SuggestedItem;
}) {
  // useStyles is declared further down, which works because it is called only when the card is
  // drawn, after the module has run.
  const styles = useStyles();
  // The map is keyed by strings, hence the conversion, and an item that isn't in it counts as 0.
  // Selecting the number and not the map keeps the card from being drawn again when other items
  // change. From 1 on the quantity stands before the name.
  const quantity = useAppSelector((state) => selectCartItemMap(state)[String(item.id)] ?? 0);
  return (
    <K3VTouchableOpacity
      style={styles.card}
      onPress={() => handleNavigation('new_menu_item_detail_screen_modal', itemSheetParams(item))}
    >
      <K3VFastImage source={{ uri: item.image }} defaultImage={noImage} style={styles.picture} />
      <K3VText numberOfLines={2} style={styles.name}>
        {quantity > 0 && <K3VText style={styles.quantity}>{getItemQuantityText(quantity)}</K3VText>}
        {item.name}
      </K3VText>
      <View style={styles.priceRow}>
        {isPriceZero(item.dualPrice) ? (
          !isPriceZero(item.price) && (
            <K3VText style={styles.price}>{getRoundedAmount(item.price)}</K3VText>
          )
        ) : (
          <PriceLabelForDualPrice price={item.price} dualPrice={item.dualPrice} />
        )}
      </View>
    </K3VTouchableOpacity>
  );
});

/**
 * The card has a fixed size, and the picture takes the height that the name and price leave, so a
 * name of two lines makes it smaller. With its margins a card takes up 166.4 in width, 146.4 and
 * twice 10. Hiding the overflow cuts the picture to the rounded corners.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    width: 146.4,
    height: 159.6,
    marginHorizontal: 10,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  picture: { flex: 1, width: '100%' },
  name: {
    ...typography('BOLD', 13, 17),
    color: colors.textMain,
    marginTop: 6,
    marginHorizontal: 8,
  },
  quantity: { ...typography('BOLD', 13, 17), color: brandText(colors) },
  priceRow: { margin: 8, marginTop: 2 },
  price: { ...typography('REGULAR', 13, 18), color: colors.textMain },
}));
