/*
 * Foretells the basket's price and count after a tap, so that they can be shown before the service
 * answers. It works out how many units change, prices just that change and adds it to or takes it
 * from the totals held so far. The service's own totals are brought into the same shape, ready to
 * be the start of the next tap. Null stands for no totals to show.
 */
import type { SelectedAddOnSet } from '#/AppModules/MenuModule/AddOnModels';
import { handleAddOnTotal } from '#/AppModules/MenuModule/Utils/AddOns/addOnPrices';
import { calculateTotalPriceOfItem } from '#/AppModules/MenuModule/Utils/itemPrices';
import { getQuantity } from '#/AppModules/MenuModule/Utils/menuAndCart';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isMoreZero,
  isValidElement,
  safeFloatValue,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import type { BasketRecord, LocalTap } from '../BasketModels';
import type { BasketState } from '../BasketState';
import { addonPriceWithItemPriceSum } from './basketAmounts';
import { isBOGOFItem, isBOGOItem } from './offerCodes';

type Totals = BasketState['localCartItemQuantityAndPrice'];

/** The free partner of a pair costs what the dish costs when the pair breaks up. */
const pricedItem = ({ itemDetails: item }: LocalTap) =>
  'bogoFree' in item && boolValue(item.bogoFree) ? { ...item, price: item.menu_price } : item;

/**
 * The add-ons are priced for one unit, and the number of units travels beside that price.
 */
function selectionOf({ addOns, fromBasket }: LocalTap, units: number): SelectedAddOnSet[] {
  if (!addOns?.length) return [];
  // The prices of a basket line's add-ons count those above them already.
  const addOnTotal = fromBasket
    ? String(addonPriceWithItemPriceSum(addOns, 0, 1))
    : handleAddOnTotal(addOns);
  return [{ addOnTotal, addOn: addOns, itemQuantity: units }];
}

/** The totals after one tap, before the service has answered; null shows none. */
export function calculateLocalItemQuantityAndPrice(
  {
    cartItems,
    localCartItemQuantityAndPrice: totals,
  }: Pick<BasketState, 'cartItems' | 'localCartItemQuantityAndPrice'>,
  tap: LocalTap,
): Totals {
  // A tap in the basket carries the new count, one in the menu the number to add.
  const { itemDetails, fromBasket = false, quantity = 0 } = tap;
  const isOffer = isBOGOItem(itemDetails.offer);
  const current = getQuantity(itemDetails, cartItems, fromBasket);
  const inCart = getQuantity(itemDetails, cartItems, fromBasket, true);
  // From the menu, 1 more on top of 2 gives |3 − 2| = 1; in the basket, going from 3 to 1 gives |1
  // − 3| = 2.
  const change = Math.abs((fromBasket ? quantity : current + quantity) - current);
  const isLess = fromBasket && quantity < current;

  const priceOf = (qty: number, bogoValue?: number) =>
    safeFloatValue(
      calculateTotalPriceOfItem({
        itemDetail: pricedItem(tap),
        selectedAddons: selectionOf(tap, change),
        isFromBasketScreen: fromBasket,
        qty,
        bogoValue,
        timeZone: tap.timeZone,
        userSelectedPreorderSlot: tap.userSelectedPreorderSlot,
      }),
    );

  function priceOfChange(): number {
    // Without an offer, or with none held yet, the changed units can be priced by themselves.
    if (!isOffer || current === 0) return priceOf(change);
    if (quantity === 0) {
      // Of an odd count the unit without a partner goes, else the free or half-priced one.
      const share = isBOGOFItem(itemDetails.offer) ? 0 : 0.5;
      // With three in the cart the value is 1; with two it is 0 for BOGOF and 0.5 for BOGOH.
      return priceOf(0, inCart % 2 === 1 ? 1 : share);
    }
    const held = fromBasket ? inCart : current;
    // An added unit may complete a pair, so its price is the difference between two whole counts
    // and not a fixed amount.
    return priceOf(held + change) - priceOf(held);
  }

  const heldPrice = safeFloatValue(totals?.totalPrice);
  const heldQuantity = totals?.totalQuantity ?? 0;
  // Nothing can be subtracted from totals that are not known.
  if (isLess && !(heldPrice > 0 && heldQuantity > 0)) return null;
  const sign = isLess ? -1 : 1;
  // Taking a plain line of 5.00 each from 3 to 1 turns 20.00 into 20.00 − 2 × 5.00 = "10.00".
  const totalPrice = (heldPrice + sign * priceOfChange()).toFixed(2);
  const totalQuantity = heldQuantity + sign * (isLess && isOffer ? 1 : change);
  // A price or count that falls to zero or below gives null, as an empty basket does.
  return isMoreZero(totalPrice) && totalQuantity > 0 ? { totalPrice, totalQuantity } : null;
}

/** The totals as the service tells them. */
export function cartItemQuantityAndTotal(basket: BasketRecord | Missing): Totals {
  if (!basket) return null;
  const price = basket.sub_total?.value;
  const quantities = (basket.item ?? []).map((line) => safeIntValue(line.quantity));
  // A basket without a subtotal still gives its count.
  return {
    totalPrice: isValidElement(price) ? String(price) : undefined,
    totalQuantity: quantities.reduce((sum, quantity) => sum + quantity, 0),
  };
}
