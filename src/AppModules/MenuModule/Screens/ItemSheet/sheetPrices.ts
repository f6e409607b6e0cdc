import type { RootState } from '#/App/rootReducer';
import { addonPriceWithItemPriceSum } from '#/AppModules/BasketModule/Utils/basketAmounts';
import { isBOGOItem } from '#/AppModules/BasketModule/Utils/offerCodes';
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
  /** How many of the dish the basket held when the sheet opened. */
  readonly held: number;
}

/** What so many of the item cost, with the add-ons of each. */
export function priceOf(
  state: RootState,
  { item, isEditing, sections, chosen, held }: Priced,
  quantity: number,
): string {
  const price = (addOn: readonly AddOnOption[], count = quantity) => {
    // On a line the service has already counted the quantities above each add-on.
    const addOnTotal = isEditing
      ? addonPriceWithItemPriceSum(item.addons, 0, 1)
      : handleAddOnTotal(addOn);
    return String(
      calculateTotalPriceOfItem({
        itemDetail: item,
        selectedAddons: [{ addOn, addOnTotal: String(addOnTotal), itemQuantity: count }],
        isFromBasketScreen: isEditing,
        qty: count,
        timeZone: selectTimeZone(state),
        userSelectedPreorderSlot: selectUserSelectedPreorderSlot(state),
      }),
    );
  };
  if (isEditing && quantity > 1 && isBOGOItem(item.offer)) {
    // The line is one unit, and may have its partner already: only the others make new pairs.
    const added = Number(price(chosen, held + quantity - 1)) - Number(price(chosen, held));
    return (Number(price(chosen, 1)) + added).toFixed(2);
  }
  const total = price(chosen);
  // Until something is chosen, a dish without a price shows what it costs at least.
  const least = chosen.length === 0 && cheapestRequired(sections);
  return total === DEFAULT_ITEM_COUPON_ADDON_PRICE && least ? price([least]) : total;
}
