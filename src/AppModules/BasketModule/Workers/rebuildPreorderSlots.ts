import { constructPreorderDataAction } from '#/AppModules/PreorderModule/PreorderActions';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';

/** The earliest slot follows from how long the order takes. */
export function* rebuildPreorderSlots() {
  const { preorderData, storeId } = yield* select((state) => state.preorderState);
  const id = storeId ?? (yield* select(selectStoreId));
  if (preorderData && id) yield* put(constructPreorderDataAction(preorderData, id));
}
