import type { RootState } from '#/App/rootReducer';
import { addonPriceWithItemPriceSum } from '#/AppModules/BasketModule/Utils/basketAmounts';
import { selectUserSelectedPreorderSlot } from '#/AppModules/PreorderModule/PreorderSelectors';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import type { AddOnOption } from '../../AddOnModels';
import { DEFAULT_ITEM_COUPON_ADDON_PRICE } from '../../MenuConstants';
import { handleAddOnTotal } from '../../Utils/AddOns/addOnPrices';
import { calculateTotalPriceOfItem } from '../../Utils/itemPrices';
import { cheapestRequired, type Sections } from './addOnSections';
import type { SheetItem } from './sheetItem';

interface Priced {
  readonly item: SheetItem;
  readonly isEditing: boolean;
  readonly sections: Sections;
  readonly chosen: readonly AddOnOption[];
}

/** What so many of the item cost, with the add-ons of each. */
export function priceOf(
  state: RootState,
  { item, isEditing, sections, chosen }: Priced,
  quantity: number,
): string {
  const price = (addOn: readonly AddOnOption[]) => {
    // On a line the service has already counted the quantities above each add-on.
    const addOnTotal = isEditing
      ? addonPriceWithItemPriceSum(item.addons, 0, 1)
      : handleAddOnTotal(addOn);
    return String(
      calculateTotalPriceOfItem({
        itemDetail: item,
        selectedAddons: [{ addOn, addOnTotal: String(addOnTotal), itemQuantity: quantity }],
        isFromBasketScreen: isEditing,
        qty: quantity,
        timeZone: selectTimeZone(state),
        userSelectedPreorderSlot: selectUserSelectedPreorderSlot(state),
      }),
    );
  };
  const total = price(chosen);
  // Until something is chosen, a dish without a price shows what it costs at least.
  const least = chosen.length === 0 && cheapestRequired(sections);
  return total === DEFAULT_ITEM_COUPON_ADDON_PRICE && least ? price([least]) : total;
}
