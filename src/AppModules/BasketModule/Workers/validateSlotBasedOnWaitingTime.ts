import { slotValidationAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectIsOrderWaitingTimeUpdated } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { setIsOrderWaitingTimeUpdated } from '../BasketChangeActions';
import { rebuildPreorderSlots } from './rebuildPreorderSlots';

/** The chosen slot may have become too early for a takeaway that is busier now. */
export function* validateSlotBasedOnWaitingTime() {
  if (!(yield* select(selectIsOrderWaitingTimeUpdated))) return;
  yield* put(slotValidationAction(yield* select(selectStoreIdOfCart)));
  yield* rebuildPreorderSlots();
  yield* put(setIsOrderWaitingTimeUpdated(false));
}
