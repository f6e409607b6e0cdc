import {
  selectGroupOrderPayment,
  selectGroupOrderStatus,
} from '#/AppModules/BasketModule/BasketGroupSelectors';
import { updateGroupOrderStatus } from '#/AppModules/BasketModule/Workers/updateGroupOrderStatus';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  selectGroupOrdering,
  selectGroupParticipant,
} from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { restartQuickCheckout } from '../QuickCheckoutActions';

/** A group that was locked for a payment can change its basket again. */
export function* unlockGroup() {
  const status = (yield* select(selectGroupOrderStatus))?.toLowerCase();
  const isLockedForPayment =
    (yield* select(selectGroupOrdering)) &&
    !(yield* select(selectGroupParticipant)) &&
    (yield* select(selectGroupOrderPayment)) &&
    status === GROUP_ORDER_STATUS.LOCKED;
  if (isLockedForPayment)
    yield* updateGroupOrderStatus({
      status: GROUP_ORDER_STATUS.ACTIVE.toUpperCase(),
      unlock: true,
    });
}

/** The payment has ended without an order: the pay button is ready for another press. */
export function* swipeBack() {
  yield* unlockGroup();
  yield* put(restartQuickCheckout());
}
