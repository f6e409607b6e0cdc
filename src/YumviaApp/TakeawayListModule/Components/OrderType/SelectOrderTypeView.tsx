import { memo, useEffect } from 'react';
import { VIEW_ID } from '#/AppModules/AddressModule/AddressViewConstants';
import { isBasketOrder } from '#/AppModules/AddressModule/Utils/isBasketOrder';
import { updatePersistOrderType } from '#/AppModules/BasketModule/BasketChangeActions';
import {
  selectCartItems,
  selectStoreIDFromCartItems,
} from '#/AppModules/BasketModule/BasketSelectors';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isDineInOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import OrderTypeToggle, { type OrderTypeToggleProps } from './OrderTypeToggle';

interface SelectOrderTypeViewProps
  extends Omit<OrderTypeToggleProps, 'onPressToggle' | 'customToggleStyle' | 'webID'> {
  readonly onPress: OrderTypeToggleProps['onPressToggle'];
}

/** A basket must not stay a dine-in basket once dine-in has ended. */
function useDineInReset(orderType: string | Missing) {
  const store = useAppStore();
  const isDineInEnabled = useAppSelector(IsDineInEnabled);
  const hasEnded = isDineInOrderType(orderType) && !isDineInEnabled;
  useEffect(() => {
    if (!hasEnded) return;
    const remembered = store.getState().basketState.orderType ?? null;
    store.dispatch(
      updatePersistOrderType(isDineInOrderType(remembered) ? ORDER_TYPE.DELIVERY : remembered),
    );
  }, [hasEnded, store]);
}

/** The toggle, keeping the order type that the basket remembers in step with it. */
export const SelectOrderTypeView = memo(function SelectOrderTypeView({
  onPress,
  ...toggle
}: SelectOrderTypeViewProps) {
  const store = useAppStore();
  useDineInReset(toggle.orderType);

  const change: typeof onPress = (orderType) => {
    onPress(orderType);
    if (toggle.screenName === SCREEN_NAME.TAKEAWAY_LIST_SCREEN) return;
    const state = store.getState();
    const isOwnBasket = isBasketOrder(
      selectStoreIDFromCartItems(state),
      selectStoreConfigResponse(state)?.id,
    );
    if (isOwnBasket && isArrayNonEmpty(selectCartItems(state)))
      store.dispatch(updatePersistOrderType(orderType));
  };
  return <OrderTypeToggle {...toggle} webID={VIEW_ID.ORDER_TYPE_TOGGLE} onPressToggle={change} />;
});
