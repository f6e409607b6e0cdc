import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { basketUnavailableStatusAction } from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectBasketViewItems } from '#/AppModules/BasketModule/BasketSelectors';
import { isNotSameStore, isSameStore } from '#/AppModules/BasketModule/Utils/basketStore';
import { selectUnavailable } from '#/AppModules/BasketModule/Utils/selectUnavailable';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  preOrderSelectDateOnly,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { beside } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { reportFailure } from '#/platform/services/reportFailure';
import { updateSlotData } from '../PreorderActions';
import { selectPreorderDataOf, selectPreorderStoreId, selectSlotAt } from '../PreorderSelectors';
import { getNextAvailableSlot, handleSlotReset, isSelectedSlotValid } from '../Utils/slotChecks';
import { selectSlotQuestion } from '../Utils/slotQuestion';
import { getPreorderSlotFromAPI } from './getPreorderSlotFromAPI';
import { showMenuForSlot } from './showMenuForSlot';
import { selectTimeInUse, tellOfNewTime } from './tellOfNewTime';

interface OfStore {
  readonly storeID: LooseNumber | Missing;
}

/** The basket was filled for another time: it tells which of its dishes aren't sold at the new one. */
function* checkBasketFor(slot: string | null, before: string | null) {
  yield* showMenuForSlot(slot, before);
  const unavailable = yield* select(selectUnavailable);
  if (unavailable) yield* put(basketUnavailableStatusAction(unavailable));
}

/** Moves the slot to the next one that can be had, and the service's cart with it. */
export function* updatePreorderSlots({ storeID }: OfStore) {
  try {
    const data = yield* select(selectPreorderDataOf, storeID);
    const question = yield* select(selectSlotQuestion, data, storeID);
    const nextAvailableDaysSlots = getNextAvailableSlot(question);
    const slot = handleSlotReset({ ...question, nextAvailableDaysSlots });
    const before = yield* select(selectSlotAt, storeID);
    yield* put(updateSlotData({ slot, nextAvailableDaysSlots, storeID }));

    // Each update of the cart validates the slot again, so one for the same slot would never end.
    const isBaskets = isSameStore(yield* select(selectBasketStoreID), storeID);
    if (!isBaskets || before === slot || !(yield* select(selectBasketViewItems))) return;
    yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW, null, null, undefined, true));
    // Beside this: the next validation finds a good slot, and would end the check.
    if (isSameStore(yield* select(selectStoreId), storeID))
      yield* beside(checkBasketFor, slot, before);
  } catch (failure) {
    console.error('updatePreorderSlots_saga_failed', failure);
    reportFailure(failure);
  }
}

interface Validation {
  /** Without one, the takeaway in view is meant. */
  readonly storeID?: LooseNumber | Missing;
  readonly doDataCheckBeforeValidate?: boolean;
  /** The payment tells of a new time itself, and waits for another press. */
  readonly isFromCheckoutValidation?: boolean;
}

/** Replaces the chosen slot when it can't be booked any more. */
export function* validateSlotAndResetIfExpired({
  storeID: asked,
  doDataCheckBeforeValidate = false,
  isFromCheckoutValidation = false,
}: Validation) {
  try {
    const storeID = asked ?? (yield* select(selectStoreId));
    const basketStoreId = yield* select(selectBasketStoreID);
    const heldFor = yield* select(selectPreorderStoreId);
    if (doDataCheckBeforeValidate && isNotSameStore(basketStoreId, heldFor))
      yield* getPreorderSlotFromAPI({ storeConfigId: { storeId: basketStoreId } });

    const data = yield* select(selectPreorderDataOf, storeID);
    if (!data || (yield* select(selectSelectedEventOrderFlow))) return;
    const question = yield* select(selectSlotQuestion, data, storeID);
    const selectedSlot = yield* select(selectSlotAt, storeID);
    const preOrderDateOnly = yield* select(preOrderSelectDateOnly);
    if (isSelectedSlotValid({ ...question, selectedSlot, preOrderDateOnly })) return;
    const before = yield* select(selectTimeInUse, storeID);
    yield* updatePreorderSlots({ storeID });
    const after = yield* select(selectSlotAt, storeID);
    if (!isFromCheckoutValidation) yield* tellOfNewTime({ before, after, storeID });
  } catch (failure) {
    console.error('validateSlotAndResetIfExpired_saga_failed', failure);
    reportFailure(failure);
  }
}

/**
 * For when a new cart at the takeaway is. Where nothing can be had now, it begins with the first time
 * that can: given later, that would seem to take the place of a chosen one.
 */
export function* findFirstTime(storeID: LooseNumber | Missing) {
  yield* validateSlotAndResetIfExpired({ storeID });
  return yield* select(selectSlotAt, storeID);
}
