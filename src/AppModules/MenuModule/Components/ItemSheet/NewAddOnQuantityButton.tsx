import { ADD_BUTTON_CONSTANT } from '#/AppModules/BasketModule/BasketConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';
import { floorOf } from '../../Utils/AddOns/addOnKinds';
import { getAddonText } from '../../Utils/AddOns/addOnLooks';
import { getAddonItemsTotal } from '../../Utils/AddOns/quantities';
import { type Direction, QuantityStepper } from './QuantityStepper';
import { showSheetWarning } from './showSheetWarning';

interface NewAddOnQuantityButtonProps {
  readonly addOnItem: AddOnOption;
  readonly addonItemGroup: AddOnGroupSection;
  readonly setQuantity: (quantity: number, direction: Direction, addOn: AddOnOption) => void;
  readonly isTAClosed?: boolean;
  readonly screenName?: string;
}

/** How many of an add-on go with one of the item, within its own limits and those of its group. */
export function NewAddOnQuantityButton({
  addOnItem,
  addonItemGroup,
  setQuantity,
  isTAClosed = false,
  screenName,
}: NewAddOnQuantityButtonProps) {
  const texts = useTexts();
  const quantity = safeIntValue(addOnItem.quantity);
  const floor = floorOf(addOnItem);
  const maximum = Number(addOnItem.maximum);
  const groupMaximum = Number(addonItemGroup.maximum);
  const isGroupFull = getAddonItemsTotal(addonItemGroup) >= groupMaximum;

  function refusalOf(direction: Direction) {
    if (isTAClosed) return texts.TAKEAWAY_CLOSED_NOW;
    if (direction === ADD_BUTTON_CONSTANT.MINUS)
      return quantity > floor ? null : texts.formatString(texts.MINIMUM_LIMIT_REACHED, floor);
    if (isGroupFull) return texts.formatString(texts.MINIMUM_LIMIT_REACHED, groupMaximum);
    return quantity < maximum ? null : texts.formatString(texts.MAXIMUM_VALID_ADDONS, maximum);
  }
  function press(direction: Direction) {
    const refusal = refusalOf(direction);
    if (refusal !== null) {
      showSheetWarning(refusal);
      return false;
    }
    const change = direction === ADD_BUTTON_CONSTANT.ADD ? 1 : -1;
    setQuantity(quantity + change, direction, addOnItem);
    return true;
  }
  return (
    <QuantityStepper
      isAddOn
      quantity={quantity}
      name={getAddonText(addOnItem)}
      screenName={screenName}
      minus={{ isDimmed: isTAClosed || quantity <= floor }}
      add={{ isDimmed: isTAClosed || isGroupFull || quantity >= maximum }}
      onPress={press}
    />
  );
}
