import { useMemo } from 'react';
import type { CartEntry } from '#/AppModules/BasketModule/BasketModels';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isBOGOFItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameId, safeArray, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { selectStoreBasedItemRulseData } from '../../MenuSelectors';
import { getItemTageDetails, getItemTages } from '../../Utils/storeRules';
import type { SheetItem } from './sheetItem';

/** How many of the tag the basket holds beside the number that the sheet shows. */
function countTagged(
  cart: readonly CartEntry[],
  tag: string | null,
  item: SheetItem,
  isNewLine: boolean,
) {
  const counts = (entry: CartEntry) => {
    if (!tag || getItemTages(entry.item) !== tag) return false;
    const isEdited = !isNewLine && isSameId(entry.id, item.item_id);
    return !isEdited || (isBOGOFItem(item.offer) && safeIntValue(entry.quantity) > 1);
  };
  const counted = cart.filter(counts);
  return {
    hasOthers: counted.length > 0,
    held: counted.reduce((sum, { quantity }) => sum + safeIntValue(quantity), 0),
  };
}

/** What the takeaway's limit on such items, as on energy drinks, leaves room for. */
export function useMenuItemTagedData(item: SheetItem, quantity: number, isNewLine: boolean) {
  const rules = useAppSelector(selectStoreBasedItemRulseData);
  const cart = safeArray(useAppSelector(selectCartItems));
  return useMemo(() => {
    const tag = getItemTages(item);
    const rule = getItemTageDetails(tag, rules);
    const { hasOthers, held } = countTagged(cart, tag, item, isNewLine);
    // The pair that is held already counts the one unit that the sheet shows.
    const isOneOfPair = !isNewLine && isBOGOFItem(item.offer) && held > 1 && quantity === 1;
    const current = isOneOfPair ? held : held + quantity;
    // Without a readable cap this is no number, and every comparison below false.
    const cap = Number.parseInt(String(rule?.value), 10);
    return {
      itemTagesDataDetails: rule,
      taggedItemkey: tag,
      getTagedItemQuantity: {
        currentItemQty: current,
        remingingItemQty: cap - current,
        showRemingingItemQty: hasOthers,
        selectItemCartQty: held,
      },
      isTagedItemLimitIsReched: cap - current <= 0,
      disableAddToCartButton: isNewLine && held >= cap,
    };
  }, [rules, cart, item, quantity, isNewLine]);
}

export type TaggedData = ReturnType<typeof useMenuItemTagedData>;
