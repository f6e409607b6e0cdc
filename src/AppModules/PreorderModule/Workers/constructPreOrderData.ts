import { selectStoreIDFromCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isNotSameStore, isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { selectSlotOfBasket } from '#/AppModules/BasketModule/Utils/selectSlotOfBasket';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectResetSlotOnTASwitch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import {
  preOrderSelectDateOnly,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';
import {
  resetPreorderSlot,
  setPreorderDataAction,
  setUIPreorderSlotAction,
  setUserSelelctedPreorderSlot,
  slotValidationAction,
} from '../PreorderActions';
import type { NextSlots, PreorderData } from '../PreorderModels';
import { selectPreorderStoreId, selectSlotAt } from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { firstSlot } from '../Utils/firstSlot';
import { getNextAvailableSlot, isSelectedSlotValid } from '../Utils/slotChecks';
import { selectSlotQuestion } from '../Utils/slotQuestion';
import { selectTimeInUse, tellOfNewTime } from './tellOfNewTime';

type StoreId = LooseNumber | Missing;

export interface LoadedSlots {
  readonly data: PreorderData | null;
  readonly storeId?: StoreId;
  /** The next slots, where they have been worked out: that takes long. */
  readonly next?: NextSlots | null;
  /** The payment looks at the time itself. */
  readonly isFromCheckoutValidation?: boolean;
}

type Question = ReturnType<typeof selectSlotQuestion>;

/**
 * Where nothing can be had now, the first time of the next day is chosen, unless the user has one. A
 * basket's time moves with its cart, when it is validated.
 */
function* chooseFirstSlot(question: Question, next: NextSlots | null, storeId: StoreId) {
  const selectedSlot = yield* select(selectSlotAt, storeId);
  const first = firstSlot(next, question.orderType);
  if (!first || checkIsASAPPossible(question)) return;
  if (yield* select(preOrderSelectDateOnly)) return;
  if (isSelectedSlotValid({ ...question, selectedSlot })) return;
  const before = yield* select(selectTimeInUse, storeId);
  yield* put(setUserSelelctedPreorderSlot(first, storeId));
  yield* tellOfNewTime({ before, after: first, storeID: storeId });
}

/** Works out the next slots of a takeaway, and what becomes of the slot that was chosen. */
export function* constructPreOrderData(loaded: LoadedSlots) {
  const { data, storeId, isFromCheckoutValidation = false } = loaded;
  try {
    // The slots are the event's.
    if (yield* select(selectSelectedEventOrderFlow)) return;
    const question = yield* select(selectSlotQuestion, data, storeId);
    const next = loaded.next === undefined ? getNextAvailableSlot(question) : loaded.next;
    const shown = yield* select(selectStoreConfigResponse);
    // A press on the basket's bar fetches the basket's slots while another takeaway is still shown.
    const isSame =
      isSameStore(yield* select(selectPreorderStoreId), shown?.id) &&
      !isNotSameStore(storeId, shown?.id);

    const isBaskets = isSameStore(yield* select(selectStoreIDFromCartItems), storeId);
    if (isSame || !(yield* select(selectResetSlotOnTASwitch))) {
      if (!isBaskets) yield* chooseFirstSlot(question, next, storeId);
    } else if (isBaskets) {
      const slot = yield* select(selectSlotOfBasket);
      yield* put(setUIPreorderSlotAction({ slot, storeID: storeId }));
    } else yield* put(resetPreorderSlot());

    yield* put(
      setPreorderDataAction({ preorderData: data, nextAvailableDaysSlots: next, storeId }),
    );
    if (isSame && !isFromCheckoutValidation) yield* put(slotValidationAction(storeId));
  } catch (failure) {
    console.error('constructPreOrderData_saga_failed', failure);
    reportFailure(failure);
  }
}
