import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { BasketConstants } from '../BasketConstants';
import type { BasketAddOn, BasketLine, LineReference } from '../BasketModels';
import { withLineTotal } from './basketAmounts';

type AddOns = readonly BasketAddOn[];

/** The chosen add-ons of a line in the form in which the menu sends them. */
export const addOnsOf = ({ addons }: BasketLine, catalogue: AddOns = []): AddOns =>
  (addons ?? []).map((addon) => ({
    id: addon.item_addon_id,
    cat_id: addon.item_addon_cat,
    name: addon.name,
    price: addon.price,
    second_language_name: addon.second_language_name,
    quantity: addon.quantity,
    parent_path: addon.parent_path,
    position: addon.position,
    modifier:
      catalogue.find((known) => isSameId(known.item_addon_id, addon.item_addon_id))?.modifier ??
      addon.modifier ??
      BasketConstants.NONE,
  }));

/** What ties a line of the service to its menu item. */
export const referenceTo = (line: BasketLine, catalogue?: AddOns): LineReference => ({
  resourceID: line.id,
  id: line.item_id,
  offer: line.offer,
  addOns: addOnsOf(line, catalogue),
  item: line,
});

/** The lines without what the app has shown ahead of the service; the same list when that is nothing. */
export function asServed(
  lines: readonly BasketLine[],
  references: readonly LineReference[],
): readonly BasketLine[] {
  const quantities = new Map<LooseNumber | undefined, number>();
  for (const { resourceID, item } of references) {
    if (item && 'quantity' in item) quantities.set(resourceID, safeIntValue(item.quantity));
  }
  const isAhead = ({ id, quantity, isDeleting }: BasketLine) =>
    isDeleting || (quantities.get(id) ?? safeIntValue(quantity)) !== safeIntValue(quantity);
  if (!lines.some(isAhead)) return lines;
  return lines.map((line) =>
    isAhead(line)
      ? withLineTotal({
          ...line,
          quantity: quantities.get(line.id) ?? line.quantity,
          isDeleting: false,
        })
      : line,
  );
}
