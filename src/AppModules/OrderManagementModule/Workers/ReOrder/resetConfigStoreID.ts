import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';

/** Requests go to the takeaway again that is shown. */
export function* resetConfigStoreID() {
  yield* updateStoreID({ storeID: yield* select(selectStoreId) });
}
