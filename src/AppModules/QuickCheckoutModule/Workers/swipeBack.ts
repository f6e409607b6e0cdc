import {
  selectGroupOrderPayment,
  selectIsOwnGroupLocked,
} from '#/AppModules/BasketModule/BasketGroupSelectors';
import { updateGroupOrderStatus } from '#/AppModules/BasketModule/Workers/updateGroupOrderStatus';
import { GROUP_ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { restartQuickCheckout } from '../QuickCheckoutActions';

/** A group that was locked for a payment can change its basket again. */
export function* unlockGroup() {
  const isLockedForPayment =
    (yield* select(selectIsOwnGroupLocked)) && (yield* select(selectGroupOrderPayment));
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
