import type { BasketAddOn } from '#/AppModules/BasketModule/BasketModels';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  isPriceZero,
  isValidElement,
  isValidString,
  safeArray,
  safeFloatRoundedValue,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { AddOnOption } from '../../AddOnModels';
import { ADDON_POSITION } from '../../MenuConstants';
import { isNo } from './addOnKinds';

type AddOns = readonly BasketAddOn[] | Missing;

/** The price of one half, with a half cent going up. */
export const constructCustomPrice = ({ price }: AddOnOption): string =>
  (Math.round(safeFloatRoundedValue(price) / 200) / 100).toFixed(2);

const quantityOf = (addOn: AddOnOption | undefined) =>
  addOn ? safeFloatValue(addOn.quantity ?? 1) : 0;

/** On a basket line the catalogue's id, of which paths are made, is `item_addon_id`. */
const pathOf = ({ nestedId, parent_path, item_addon_id, id }: BasketAddOn) =>
  nestedId || parent_path || `${item_addon_id ?? id}#`;

export const splitByHash = (path: Text): string[] | undefined => path?.split('#');

/** "1#2-3#4-5#" hangs under "1#" and "1#2-3#". */
function ancestorsOf(path: string): string[] {
  const steps = safeArray(splitByHash(path)).slice(0, -2);
  return steps.map((_, last) => `${steps.slice(0, last + 1).join('#')}#`);
}

function priceFor(addOn: AddOnOption, quantity: number): number {
  if (!addOn.isHalfAndHalf) return safeFloatValue(addOn.price) * (quantity || 1);
  const price = addOn.position === ADDON_POSITION.WHOLE ? addOn.price : constructCustomPrice(addOn);
  return safeFloatValue(price) * quantity;
}

/** What the add-ons of one item cost. A nested one is had once for each of those above it. */
export function handleAddOnTotal(addOns: AddOns, isFromBasket = false): string {
  // By path, not by id: one add-on may be chosen in several places, in different quantities.
  const byPath = new Map(safeArray(addOns).map((addOn) => [pathOf(addOn), addOn]));
  const counts = ({ price, modifier, menu_price }: BasketAddOn) =>
    (isValidElement(price) && isValidString(modifier) && !isNo(modifier)) ||
    (isFromBasket && isValidElement(menu_price));

  let total = 0;
  for (const addOn of safeArray(addOns).filter(counts)) {
    const quantity = ancestorsOf(pathOf(addOn)).reduce(
      (product, path) => product * quantityOf(byPath.get(path)),
      quantityOf(addOn),
    );
    total += priceFor(addOn, quantity);
  }
  return total.toFixed(2);
}

/** The plain sum of the prices, whatever the quantities and modifiers. */
export const calculateAddonsTotal = (addOns?: AddOns): string =>
  safeArray(addOns)
    .reduce((sum, { price }) => sum + safeFloatValue(price), 0)
    .toFixed(2);

export const calculateItemAddonTotal = (price: LooseNumber | Missing, addOns: AddOns): string =>
  (Number(safeFloatValue(price, 2)) + Number(handleAddOnTotal(addOns))).toFixed(2);

/** What a half-and-half add-on costs at a position. */
export function handleHahCustomPrice(
  position: Text,
  addOn: AddOnOption | Missing,
  countsQuantity = false,
): string {
  if (!isValidString(position) || !addOn) return '0.00';
  const factor = countsQuantity ? quantityOf(addOn) : 1;
  return priceFor({ ...addOn, isHalfAndHalf: true, position }, factor).toFixed(2);
}

/** The price on an add-on's row; empty for one that costs nothing. */
export const getAddOnPrice = (addOn: AddOnOption | Missing, currency: Text): string =>
  isPriceZero(addOn?.price) || isNo(addOn?.modifier)
    ? ''
    : `${currency ?? ''}${safeFloatValue(addOn?.price, 2)}`;
