import { memo } from 'react';
import { ADD_BUTTON_CONSTANT } from '#/AppModules/BasketModule/BasketConstants';
import { createCustomClosedMessage } from '#/AppModules/BasketModule/Utils/closedTexts';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { type Direction, QuantityStepper } from './QuantityStepper';
import { showSheetWarning } from './showSheetWarning';

interface NewQuantityButtonProps {
  readonly quantity: number;
  readonly setQuantity: (quantity: number, direction: Direction) => void;
  readonly screenName?: string;
  /** Of a line in the basket, which goes at 0. */
  readonly isFromBasketScreen?: boolean;
  readonly isTAClosed?: boolean;
  /** Closed because this item isn't offered now. */
  readonly itemNotAvailable?: boolean;
  /** By the item's own limits. */
  readonly disableMinusQtyBtn?: boolean;
  readonly disableAddQtyBtn?: boolean;
  /** The item's name. */
  readonly name?: string;
}

/** How many of the item are added. */
export const NewQuantityButton = memo(function NewQuantityButton({
  quantity,
  setQuantity,
  screenName,
  isFromBasketScreen = false,
  isTAClosed = false,
  itemNotAvailable = false,
  disableMinusQtyBtn = false,
  disableAddQtyBtn = false,
  name,
}: NewQuantityButtonProps) {
  const { ITEM_NOT_AVAILABLE } = useTexts();
  const store = useAppStore();

  function press(direction: Direction) {
    if (isTAClosed) {
      const takeaway = selectStoreConfigResponse(store.getState());
      showSheetWarning(
        itemNotAvailable ? ITEM_NOT_AVAILABLE : createCustomClosedMessage({ ...takeaway }),
      );
      return false;
    }
    setQuantity(quantity + (direction === ADD_BUTTON_CONSTANT.ADD ? 1 : -1), direction);
    return true;
  }
  const least = isFromBasketScreen ? 0 : 1;
  return (
    <QuantityStepper
      quantity={quantity}
      name={name}
      screenName={screenName}
      minus={{ disabled: quantity <= least || disableMinusQtyBtn, isDimmed: isTAClosed }}
      add={{ disabled: disableAddQtyBtn, isDimmed: isTAClosed }}
      onPress={press}
    />
  );
});
