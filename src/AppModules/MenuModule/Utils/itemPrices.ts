import { isBOGOFItem, isBOGOItem, isNoOfferItem } from '#/AppModules/BasketModule/Utils/offerCodes';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isCurrentTimeBetween } from '#/K3VBaseModule/Utils/Dates';
import {
  isGreaterThanFloatZero,
  isValidString,
  safeArray,
  safeFloatRoundedValue,
  safeFloatValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { SelectedAddOnSet } from '../AddOnModels';
import type { MenuItemRecord, TimedDiscount } from '../MenuModels';

/** The price of a timed discount at the slot, or now; null outside its window. */
export const getDiscountedMenuPrice = (
  discount: TimedDiscount | Missing,
  preorderSlot: Text,
  timeZone: Text,
): LooseNumber | null =>
  isGreaterThanFloatZero(discount?.price) && isCurrentTimeBetween(discount, preorderSlot, timeZone)
    ? (discount?.price ?? null)
    : null;

interface PricedLine {
  readonly itemDetail: Pick<MenuItemRecord, 'price' | 'offer' | 'discounts'> | Missing;
  readonly selectedAddons?: readonly SelectedAddOnSet[] | null;
  readonly isFromBasketScreen?: boolean;
  readonly qty: number;
  /** With `qty` 0: the share of one unit that leaves the total when an offer item is removed. */
  readonly bogoValue?: number;
  readonly timeZone?: Text;
  readonly userSelectedPreorderSlot?: Text;
}

/** Half a penny goes up, as in the service's prices: in binary it may lie just below the half. */
const rounded = (amount: number) => Math.round(safeFloatRoundedValue(amount) / 100) / 100;

function totalOf(line: PricedLine, offer: Text, unitPrice: number): number {
  const { qty, bogoValue = 0, isFromBasketScreen } = line;
  const sets = safeArray(line.selectedAddons);
  const sum = (price: (withAddOns: number, set: SelectedAddOnSet) => number) =>
    sets.reduce((total, set) => total + price(unitPrice + safeFloatValue(set.addOnTotal), set), 0);

  if (!isBOGOItem(offer)) {
    const countsAddOns = sets.length > 0 && (isNoOfferItem(offer) || !isValidString(offer));
    if (!countsAddOns) return unitPrice * qty;
    return sum((price, set) => price * (isFromBasketScreen ? qty : set.itemQuantity));
  }

  // Every second one is free, or half price.
  const seconds = Math.trunc(qty / 2);
  const firsts = qty === 0 ? bogoValue : qty - seconds;
  const halves = isBOGOFItem(offer) ? 0 : seconds;
  if (sets.length === 0) return unitPrice * firsts + (unitPrice / 2) * halves;
  return sum((price) => rounded(price * firsts) + rounded(price / 2) * halves);
}

/** The total of a line with its add-ons, its timed discount and its offer; 0 without an item. */
export function calculateTotalPriceOfItem(line: PricedLine): string | 0 {
  const { itemDetail: item, userSelectedPreorderSlot, timeZone } = line;
  if (!item) return 0;
  const discounted = getDiscountedMenuPrice(item.discounts, userSelectedPreorderSlot, timeZone);
  return rounded(totalOf(line, item.offer, safeFloatValue(discounted ?? item.price))).toFixed(2);
}
