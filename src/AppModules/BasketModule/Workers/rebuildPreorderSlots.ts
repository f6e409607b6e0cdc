import { constructPreorderDataAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isNotSameStore } from '../Utils/basketStore';

/** The earliest slot follows from how long the order takes. */
export function* rebuildPreorderSlots() {
  const { preorderData, storeId } = yield* select((state) => state.preorderState);
  const shownId = yield* select(selectStoreId);
  const basketStoreId = yield* select(selectBasketStoreID);
  // Those of a takeaway that was left would take the chosen time along; the new ones are on their way.
  if (isNotSameStore(storeId, shownId) && isNotSameStore(storeId, basketStoreId)) return;
  const id = storeId ?? shownId;
  if (preorderData && id) yield* put(constructPreorderDataAction(preorderData, id));
}
