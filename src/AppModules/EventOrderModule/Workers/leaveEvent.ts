import { getPreorderSlotFromAPI } from '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI';
import { makeStoreConfigCall } from '#/AppModules/TakeawayDetailsModule/Workers/makeStoreConfigCall';
import { selectEnvConfig } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';

/** Brings back the order types and the times that the takeaway has without an event. */
export function* leaveEvent() {
  const store = yield* makeStoreConfigCall();
  if (!store) return;
  const configType = yield* select(selectEnvConfig);
  const { id: storeId, host } = store;
  yield* getPreorderSlotFromAPI({ storeConfigId: { storeId, host, configType } });
}
