/*
 * Condenses the basket and the choices made at checkout into one flat record. dishesIn,
 * selectPlace and selectPurses each boil their part down to a single string, so that equal content
 * gives equal text. selectShownOrder builds a new object on each call, so two results have to be
 * compared by their fields and not by reference.
 */
import type { RootState } from '#/App/rootReducer';
import type { BasketAddOn, BasketLine, BasketRecord } from '#/AppModules/BasketModule/BasketModels';
import {
  selectUserSelectedCardId,
  selectWalletOption,
} from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import {
  selectBasketViewResponse,
  selectOrderInstructions,
} from '#/AppModules/BasketModule/BasketSelectors';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectWalletBalance } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { selectWayOfPress } from '../CheckoutSelectors';
import {
  selectAddressText,
  selectHasTable,
  selectTableName,
} from '../Components/Address/addressFacts';
import { PAYMENT_TYPE } from '../QuickCheckoutConstants';
import type { ShownOrder } from '../QuickCheckoutModels';
import { isSavedCardPayment } from './paymentOptions';

/** As "No Onion" or "2x Cheese" is read. Its own `id` is that of a row, which says nothing of it. */
const addOnOf = ({ item_addon_id, parent_path, modifier, position, quantity }: BasketAddOn) =>
  [parent_path || item_addon_id, modifier, position, safeFloatValue(quantity ?? 1)].join(' ');

/**
 * Sorting makes the sequence of add-ons irrelevant, and it works on the array that map has made,
 * so the basket stays untouched. A missing comment joins as an empty string, just like a blank
 * one.
 */
const dishOf = ({ item_id, addons, comments }: BasketLine) =>
  [item_id, ...safeArray(addons).map(addOnOf).sort(), comments?.trim()].join(', ');

/** Each dish with its number, however the service divides them among its lines. */
export function dishesIn(basket: BasketRecord | Missing): string {
  const numbers = new Map<string, number>();
  for (const line of safeArray(basket?.item)) {
    const dish = dishOf(line);
    // A line on its way out adds no entry, not even one with 0, which would change the text.
    if (!line.isDeleting)
      numbers.set(dish, (numbers.get(dish) ?? 0) + safeFloatValue(line.quantity));
  }
  // A Map keeps the order in which dishes were first met, so the entries are sorted to make the
  // order of lines irrelevant. An empty basket gives an empty string.
  return [...numbers]
    .map((entry) => entry.join(': '))
    .sort()
    .join('\n');
}

function selectPlace(state: RootState, orderType: string): string {
  // A table comes before the order type; without one, only delivery has a place.
  if (selectHasTable(state)) return selectTableName(state) ?? '';
  return orderType === ORDER_TYPE.DELIVERY ? selectAddressText(state) : '';
}

function selectPurses(state: RootState): string {
  const way = selectWayOfPress(state);
  // A card picked earlier counts only while the way to pay is a saved card.
  const card = isSavedCardPayment(way) ? selectUserSelectedCardId(state) : '';
  // The balance is a share only beside another way to pay. Card 12 with 5 in the wallet gives "12
  // 5"; neither gives " 0".
  const isShared = way !== PAYMENT_TYPE.WALLET && selectWalletOption(state);
  // An empty wallet that is switched on gives as little as one that is off.
  const share = isShared ? safeFloatValue(selectWalletBalance(state)) : 0;
  return `${card ?? ''} ${share}`;
}

export function selectShownOrder(state: RootState): ShownOrder {
  const orderType = selectTypeOfBasket(state);
  return {
    dishes: dishesIn(selectBasketViewResponse(state)),
    total: selectTotalValue(state),
    orderType,
    slot: selectSlotOfBasket(state),
    place: selectPlace(state, orderType),
    notes: selectOrderInstructions(state).trim(),
    purses: selectPurses(state),
  };
}
