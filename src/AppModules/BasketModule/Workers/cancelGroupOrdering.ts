import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { selectBasketID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { updateGroupOrderStatus } from './updateGroupOrderStatus';

/** Ends the user's group, and with it the basket; unless the service says so, both stay. */
export function* cancelGroupOrdering() {
  const groupId = yield* select(selectBasketID);
  yield* updateGroupOrderStatus({ status: 'CANCELLED' });
  if ((yield* select(selectBasketID)) === groupId) showFailedPress();
}
