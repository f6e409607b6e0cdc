/*
 * Applies a newly chosen order time in a fixed order. The slot is stored for its takeaway first,
 * the menu is then brought to it if that takeaway is still the one in view, and last the basket is
 * looked at. Lines that the schedule leaves out lead to a missing-item status, otherwise the
 * basket is updated. An error at one step skips the steps after it, and is logged and reported
 * here instead of reaching the caller.
 */
import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { setMissingItemStatusAction } from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import {
  selectBasketViewItems,
  selectMissinItemsOnSchedule,
} from '#/AppModules/BasketModule/BasketSelectors';
import { ORDER_TYPE_MODAL } from '#/AppModules/MenuModule/MenuConstants';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  setUIPreorderSlotAction,
  type updateUserSelectedPreorderSlotAction,
} from '../PreorderActions';
import { showMenuForSlot } from './showMenuForSlot';

const { ALL_ITEMS_MISSING, SOME_ITEMS_MISSING } = ORDER_TYPE_MODAL;

/** Brings menu and basket to the time that the user has chosen. */
export function* updateUserSelectedPreorderSlotSaga({
  payload: { slotData, oldPreorderSlot, storeID },
}: Pick<ReturnType<typeof updateUserSelectedPreorderSlotAction>, 'payload'>) {
  try {
    // Absent slot data and data without a value both become null, which is an order without a set
    // time.
    const slot = slotData?.value ?? null;
    yield* put(setUIPreorderSlotAction({ slot, storeID }));
    // The menu may be another takeaway's by now.
    const isShown = isSameId(yield* select(selectStoreId), storeID);
    if (isShown) yield* showMenuForSlot(slot, oldPreorderSlot);

    const lines = yield* select(selectBasketViewItems);
    const missing = yield* select(selectMissinItemsOnSchedule);
    if (lines && missing) {
      // Only the counts are compared: of 3 lines, 3 missing ones give ALL_ITEMS_MISSING and 1
      // gives SOME_ITEMS_MISSING.
      const status = lines.length === missing.length ? ALL_ITEMS_MISSING : SOME_ITEMS_MISSING;
      yield* put(setMissingItemStatusAction(status, oldPreorderSlot));
    } else yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW, null, null, undefined, true));
  } catch (failure) {
    console.error('updateUserSelectedPreorderSlotSaga_failed', failure);
    reportFailure(failure);
  }
}
