import type { RootState } from '#/App/rootReducer';
import type { BasketAddOn, BasketLine, BasketRecord } from '#/AppModules/BasketModule/BasketModels';
import { selectTotalValue } from '#/AppModules/BasketModule/BasketPriceSelectors';
import {
  selectBasketViewResponse,
  selectOrderInstructions,
} from '#/AppModules/BasketModule/BasketSelectors';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTypeOfBasket } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { safeArray, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import {
  selectAddressText,
  selectHasTable,
  selectTableName,
} from '../Components/Address/addressFacts';
import type { ShownOrder } from '../QuickCheckoutModels';

/** As "No Onion" or "2x Cheese" is read. Its own `id` is that of a row, which says nothing of it. */
const addOnOf = ({ item_addon_id, parent_path, modifier, position, quantity }: BasketAddOn) =>
  [parent_path || item_addon_id, modifier, position, safeFloatValue(quantity ?? 1)].join(' ');

const dishOf = ({ item_id, addons, comments }: BasketLine) =>
  [item_id, ...safeArray(addons).map(addOnOf).sort(), comments?.trim()].join(', ');

/** Each dish with its number, however the service divides them among its lines. */
export function dishesIn(basket: BasketRecord | Missing): string {
  const numbers = new Map<string, number>();
  for (const line of safeArray(basket?.item)) {
    const dish = dishOf(line);
    if (!line.isDeleting)
      numbers.set(dish, (numbers.get(dish) ?? 0) + safeFloatValue(line.quantity));
  }
  return [...numbers]
    .map((entry) => entry.join(': '))
    .sort()
    .join('\n');
}

function selectPlace(state: RootState, orderType: string): string {
  if (selectHasTable(state)) return selectTableName(state) ?? '';
  return orderType === ORDER_TYPE.DELIVERY ? selectAddressText(state) : '';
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
  };
}
