import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { resetBasket } from '../BasketActions';
import { updateGroupOrderStatus } from './updateGroupOrderStatus';

/** Ends the user's group, and with it the basket; unless the service says so, both stay. */
export function* cancelGroupOrdering() {
  yield* updateGroupOrderStatus({ status: 'CANCELLED' });
  const status = yield* select((state) => state.basketState.groupOrderData?.status);
  if (status?.toLowerCase() === GROUP_ORDER_STATUS.CANCELLED) yield* put(resetBasket(true));
  else showFailedPress();
}
