/*
 * Draws one suggested item as a row that can be pressed, with its name, price and picture. The
 * quantity comes from the cart map in the store and not from the item, so a row marks itself as
 * soon as the cart changes, without help from the list around it. What a press does is left to the
 * parent.
 */
import { View } from 'react-native';
import { getItemQuantityText } from '#/AppModules/MenuModule/Utils/itemNames';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isPriceZero, isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { SuggestedItem } from '../UpsellingModels';
import { selectCartItemMap } from '../UpsellingSelectors';

interface SuggestionRowProps {
  readonly item: SuggestedItem;
  /**
   * A share of the row's width, so that the name keeps its column whether or not a picture stands
   * beside it.
   */
  readonly nameWidth: `${number}%`;
  /**
   * Left out, the name may wrap over as many lines as it needs.
   */
  readonly nameLines?: number;
  readonly onPress: (item: SuggestedItem) => void;
}

/** An item that is suggested, marked with its quantity once it is in the cart. */
export function SuggestionRow({ item, nameWidth, nameLines, onPress }: SuggestionRowProps) {
  const styles = useStyles();
  // Selects just this item's number, so a change to another item's quantity gives the same value
  // here. An item that isn't in the map counts as 0, which leaves out both the mark and the
  // quantity text.
  const quantity = useAppSelector((state) => selectCartItemMap(state)[String(item.id)] ?? 0);
  const price = getRoundedAmount(item.price);
  // There are three cases for the price. A zero price shows none; a price without a dual price
  // stands alone; with both, the dual price comes first as it was received, then a slash and the
  // rounded price in a colour of its own. The picture is left out when the item has no usable
  // address for one, and it is hidden from screen readers because the name already says what it
  // is.
  return (
    <K3VTouchableOpacity
      style={[styles.row, quantity > 0 && styles.inCart]}
      onPress={() => onPress(item)}
    >
      <View style={[styles.texts, { width: nameWidth }]}>
        <K3VText style={styles.name} numberOfLines={nameLines}>
          {quantity > 0 && (
            <K3VText style={styles.quantity}>{getItemQuantityText(quantity)}</K3VText>
          )}
          {item.name}
        </K3VText>
        {/* Without a price of its own it is priced by its add-ons, and not free. */}
        {!isPriceZero(item.price) && (
          <K3VText style={styles.price}>
            {isPriceZero(item.dualPrice) ? (
              price
            ) : (
              <>
                {`${item.dualPrice} / `}
                <K3VText style={[styles.price, styles.cardPrice]}>{price}</K3VText>
              </>
            )}
          </K3VText>
        )}
      </View>
      {isValidString(item.image) && (
        <K3VFastImage
          source={{ uri: item.image }}
          resizeMode="contain"
          accessible={false}
          style={styles.picture}
        />
      )}
    </K3VTouchableOpacity>
  );
}

/**
 * The minimum height keeps rows without a picture from shrinking to the height of their texts. The
 * texts may give way below the width they were given, so that the gap and the picture of 100 still
 * fit on a narrow screen.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 85,
    paddingVertical: 12,
    paddingLeft: 15,
    paddingRight: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.greyDark,
    // Always there, so that the texts don't move when it gets its colour.
    borderLeftWidth: 5,
    borderLeftColor: 'transparent',
  },
  inCart: { borderLeftColor: colors.primaryColor },
  texts: { flexShrink: 1, gap: 4 },
  name: { ...typography('BOLD', 15, 20), color: colors.textMain },
  quantity: { ...typography('BLACK', 15, 20), color: brandText(colors) },
  price: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  cardPrice: { color: legibleOn(colors.white, colors.blue) },
  picture: { width: 100, height: 60, borderRadius: 8 },
}));
