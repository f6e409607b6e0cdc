import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { setMissingItemStatusAction } from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import {
  selectBasketViewItems,
  selectMissinItemsOnSchedule,
} from '#/AppModules/BasketModule/BasketSelectors';
import { linesChanged } from '#/AppModules/BasketModule/Workers/lineChanges';
import { ORDER_TYPE_MODAL } from '#/AppModules/MenuModule/MenuConstants';
import { filterMenu } from '#/AppModules/MenuModule/Workers/filterMenu';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  setUIPreorderSlotAction,
  type updateUserSelectedPreorderSlotAction,
} from '../PreorderActions';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';

const { ALL_ITEMS_MISSING, SOME_ITEMS_MISSING } = ORDER_TYPE_MODAL;

const dateOf = (slot: string | null) => splitSlotAndDateFromSelectedSlot(slot)?.date;

/** Brings menu and basket to the time that the user has chosen. */
export function* updateUserSelectedPreorderSlotSaga({
  payload: { slotData, oldPreorderSlot },
}: Pick<ReturnType<typeof updateUserSelectedPreorderSlotAction>, 'payload'>) {
  try {
    const store = yield* select(selectStoreConfigResponse);
    const slot = slotData?.value ?? null;
    yield* put(setUIPreorderSlotAction({ slot, storeID: store?.id }));
    // Another order type has a cart with lines of its own, which may be on their way.
    yield* linesChanged();

    const preorderSlot = slot ?? ORDER_TYPE.ASAP;
    if (dateOf(slot) === dateOf(oldPreorderSlot)) {
      const timezone = yield* select((state) => selectTimeZone(state, store));
      yield* filterMenu({ timezone, storeID: store?.id, preorderSlot });
    } else yield* makeGetMenuApiCall({ storeConfigResponse: store, preorderSlot });

    const lines = yield* select(selectBasketViewItems);
    const missing = yield* select(selectMissinItemsOnSchedule);
    if (lines && missing) {
      const status = lines.length === missing.length ? ALL_ITEMS_MISSING : SOME_ITEMS_MISSING;
      yield* put(setMissingItemStatusAction(status, oldPreorderSlot));
    } else yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW, null, null, undefined, true));
  } catch (failure) {
    console.error('updateUserSelectedPreorderSlotSaga_failed', failure);
    reportFailure(failure);
  }
}
