import { updateStoreID } from './updateStoreID';

export function* resetStoreID() {
  yield* updateStoreID({ storeID: null });
}
