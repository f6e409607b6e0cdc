import type { BasketState } from '#/AppModules/BasketModule/BasketState';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';

/** The takeaway that the basket belongs to is shown with the basket's order type. */
export function showSelectedOrderType<Selected>(
  basket: Pick<BasketState, 'cartItems' | 'storeID' | 'orderType'>,
  selectedOrderType: Selected,
  prefersBasket: boolean,
  storeId: LooseNumber | Missing = null,
) {
  const isBasketsStore = storeId !== null && `${storeId}` === `${basket.storeID}`;
  return prefersBasket && basket.cartItems?.length && isBasketsStore
    ? basket.orderType
    : selectedOrderType;
}
