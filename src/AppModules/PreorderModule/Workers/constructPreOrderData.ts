import { selectStoreIDFromCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isNotSameStore, isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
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
import { selectPreorderStoreId, selectUserSelectedPreorderSlot } from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { firstSlot } from '../Utils/firstSlot';
import { getNextAvailableSlot, isSelectedSlotValid } from '../Utils/slotChecks';
import { selectSlotQuestion } from '../Utils/slotQuestion';
import { selectTimeInUse, tellOfNewTime } from './tellOfNewTime';

export interface LoadedSlots {
  readonly data: PreorderData | null;
  readonly storeId?: LooseNumber | Missing;
  /** The next slots, where they have been worked out: that takes long. */
  readonly next?: NextSlots | null;
  /** The payment looks at the time itself. */
  readonly isFromCheckoutValidation?: boolean;
}

type Question = ReturnType<typeof selectSlotQuestion>;

/** Where nothing can be had now, the first time of the next day is chosen, unless the user has one. */
function* chooseFirstSlot(
  question: Question,
  { next, storeId, isFromCheckoutValidation = false }: LoadedSlots,
) {
  const selectedSlot = yield* select(selectUserSelectedPreorderSlot);
  const first = firstSlot(next, question.orderType);
  if (!first || checkIsASAPPossible(question)) return;
  if (yield* select(preOrderSelectDateOnly)) return;
  if (isSelectedSlotValid({ ...question, selectedSlot })) return;
  const before = yield* select(selectTimeInUse, storeId);
  yield* put(setUserSelelctedPreorderSlot(first));
  if (!isFromCheckoutValidation) yield* tellOfNewTime({ before, after: first, storeID: storeId });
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

    if (isSame || !(yield* select(selectResetSlotOnTASwitch)))
      yield* chooseFirstSlot(question, { ...loaded, next });
    else if (isSameStore(yield* select(selectStoreIDFromCartItems), storeId)) {
      const slot = (yield* select((state) => state.basketState.basketPreorderSlot)) ?? null;
      yield* put(setUIPreorderSlotAction({ slot }));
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
