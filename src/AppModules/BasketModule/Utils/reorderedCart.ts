import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isValidArray, safeFloatValue, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import type { BasketAddOn, BasketLine } from '../BasketModels';
import { addOnsOf, referenceTo } from './lineReferences';

type AddOns = readonly BasketAddOn[];

/** One line for each item. A record keeps whole numbers in order, before all other keys. */
function mergedLines(lines: readonly BasketLine[]): readonly BasketLine[] {
  const byItem: Record<LooseNumber, BasketLine> = {};
  for (const line of lines) {
    const key = String(line.item_id);
    const first = byItem[key];
    const quantity = safeIntValue(first?.quantity) + safeIntValue(line.quantity);
    byItem[key] = first ? { ...first, quantity } : line;
  }
  return Object.values(byItem);
}

/** The mirror of a cart that came whole from the service, such as that of an earlier order. */
export function handleItemsFromReorder(
  lines: readonly BasketLine[] | Missing,
  catalogue: AddOns | Missing,
) {
  if (!isValidArray(lines) || !catalogue) return null;
  const items = mergedLines(lines);
  return {
    cart: items.map((item) => ({
      id: item.item_id,
      quantity: safeIntValue(item.quantity),
      item,
    })),
    resourceIDs: lines.map((line) => referenceTo(line, catalogue)),
    addOnItems: items.map((item) => ({
      item: { id: item.item_id },
      addOns: addOnsOf(item, catalogue),
    })),
    sequence: Math.max(0, ...lines.map(({ sequence }) => safeFloatValue(sequence))),
  };
}
