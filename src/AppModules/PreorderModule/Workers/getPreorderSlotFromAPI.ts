/*
 * Fetches the slot file of one takeaway and passes it on in a fixed order. The end date is patched
 * first, because the next slots are worked out from the patched data; the order type is settled
 * from those slots, and only then does `constructPreOrderData` choose a slot and store the result.
 */
import { isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { defaultorderTypeSetting } from '#/AppModules/MenuModule/Workers/defaultorderTypeSetting';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectStoreIdOfCart } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { type SlotFileSource, slotsFailedAction } from '../PreorderActions';
import { PreorderNetwork } from '../PreorderNetwork';
import { patchTheEndDateBasedOnFiveToFive } from '../Utils/openHours';
import { getNextAvailableSlot } from '../Utils/slotChecks';
import { selectSlotQuestion } from '../Utils/slotQuestion';
import { constructPreOrderData } from './constructPreOrderData';

/** Loads a takeaway's slot file, and lets order type and slot follow it. */
export function* getPreorderSlotFromAPI({
  storeConfigId,
  isFromCheckoutValidation,
}: {
  readonly storeConfigId: SlotFileSource;
  readonly isFromCheckoutValidation?: boolean;
}) {
  try {
    const { storeId, host } = storeConfigId;
    const isNamed = Boolean(storeId || host);
    // During an event the slots are the event's, so nothing is fetched.
    if (!isNamed || (yield* select(selectSelectedEventOrderFlow))) return;
    const answer = usableRecord(yield* apiCall(PreorderNetwork.getPreOrderDates, storeConfigId));
    const data = patchTheEndDateBasedOnFiveToFive({ preorderData: answer });
    const question = yield* select(selectSlotQuestion, data, storeId);
    const next = getNextAvailableSlot(question);
    // The basket's may come while another takeaway is shown, whose order type they don't decide.
    if (!isSameStore(yield* select(selectStoreIdOfCart), storeId))
      yield* defaultorderTypeSetting({ nextAvailableSlots: next });
    // `next` is handed over so that it isn't worked out twice. Null counts as an answer there;
    // only undefined starts the work again.
    yield* constructPreOrderData({ data, storeId, next, isFromCheckoutValidation });
  } catch (failure) {
    // `constructPreOrderData` catches its own failures, so this marks those of the steps before
    // it. A takeaway named only by its host has no id, hence the null.
    yield* put(slotsFailedAction(storeConfigId.storeId ?? null));
    console.error('getPreorderSlotFromAPI_saga_failed', failure);
    reportUnexpected(failure);
  }
}
