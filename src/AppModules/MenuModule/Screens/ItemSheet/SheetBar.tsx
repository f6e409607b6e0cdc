import { View } from 'react-native';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { NewQuantityButton } from '../../Components/ItemSheet/NewQuantityButton';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';
import { AddButton } from './AddButton';
import { ClosedStrip } from './ClosedStrip';
import { SheetBanners } from './SheetBanners';
import { SHEET } from './sheetItem';
import { useSheetStyle } from './sheetStyle';
import type { Sheet } from './useItemSheet';

/** What always shows below the list: how many, for how much, and what is in the way. */
export function SheetBar({ sheet }: { readonly sheet: Sheet }) {
  const styles = useSheetStyle();
  const { quantityView } = useItemDetailStyle();
  const { white } = useColors();
  const { item, isEditing, amount, choice, tagged, isClosed, isUnavailable } = sheet;
  const { quantity, inCart, steps } = amount;
  const room = tagged.getTagedItemQuantity.remingingItemQty;
  const isTagFull = isEditing ? room <= 0 : room < 1;
  const isNothing = quantity === 0 && inCart === 0;
  const isDimmed = isNothing || isClosed || choice.isLoading;
  return (
    <View>
      {sheet.isTwoColumn && (
        <K3VLinearGradient colors={['transparent', white]} style={styles.barEdge} />
      )}
      <SheetBanners
        item={item}
        isEditing={isEditing}
        isClosed={isClosed}
        isFull={amount.isFull}
        tagged={tagged}
      />
      {isClosed && !isUnavailable && <ClosedStrip />}
      <View style={[styles.bar, quantityView]}>
        {!sheet.params.isFromFreeItem && (
          <NewQuantityButton
            screenName={SHEET}
            name={item.name}
            quantity={quantity}
            setQuantity={amount.setQuantity}
            isFromBasketScreen={isEditing}
            isTAClosed={isClosed}
            itemNotAvailable={isUnavailable}
            disableMinusQtyBtn={!steps.less}
            disableAddQtyBtn={!steps.more || isTagFull}
          />
        )}
        <AddButton
          item={item}
          isEditing={isEditing}
          quantity={quantity}
          inCart={inCart}
          isAtMaximum={amount.isAtMaximum}
          price={sheet.price}
          total={sheet.total}
          isDimmed={isDimmed}
          disabled={isDimmed || tagged.disableAddToCartButton}
          onPress={sheet.add.press}
        />
      </View>
    </View>
  );
}
