import { selectOldPreorderSlot } from '#/AppModules/BasketModule/BasketSelectors';
import { selectCause } from '#/AppModules/BasketModule/Components/MissingItems/itemQuestion';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { CONSTANTS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  preOrderSelectDateOnly,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { boolValue, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { updateDisablePreOrderSlots } from '../PreorderActions';
import { PreorderNetwork } from '../PreorderNetwork';
import { selectPreorderData, selectUserSelectedPreorderSlot } from '../PreorderSelectors';
import { busyTimes } from '../Utils/orderVolume';
import { freeSlotFrom } from '../Utils/slotChecks';
import { selectSlotQuestion } from '../Utils/slotQuestion';
import { splitSlotAndDateFromSelectedSlot } from '../Utils/slotText';
import { selectTimeInUse, tellOfNewTime } from './tellOfNewTime';
import { updateUserSelectedPreorderSlotSaga } from './updateUserSelectedPreorderSlotSaga';

const { YYYY_MM_DD } = DATE_FORMAT;

interface VolumeCheck {
  /** "YYYY-MM-DD HH:mm:ss" */
  readonly payload: string;
  readonly isFromCheckoutValidation?: boolean;
}

function* loadVolume(date: string) {
  const isCollection = (yield* select(selectOrderType)) === ORDER_TYPE.COLLECTION;
  const answer = yield* apiCall(PreorderNetwork.getPreOrderVolume, {
    service_type: isCollection ? 'collection' : 'to',
    pre_order_time: readTime(date, YYYY_MM_DD, 'UTC').format('DD-MM-YYYY'),
    store_id: (yield* select(selectStoreConfigResponse))?.id,
  });
  return answer?.data;
}

/** Takes the chosen slot out of the busy times of its day; false when the day has none left. */
function* leaveBusyTime(date: string, isFromCheckoutValidation: boolean) {
  const selected = yield* select(selectUserSelectedPreorderSlot);
  if (splitSlotAndDateFromSelectedSlot(selected)?.date !== date || !selected) return true;
  const storeID = (yield* select(selectStoreConfigResponse))?.id;
  const question = yield* select(selectSlotQuestion, yield* select(selectPreorderData), storeID);
  const busy = yield* select((state) => state.preorderState.disabledPreOrderSlots);
  const value = freeSlotFrom(selected, busy, question);
  // Before the menu follows: the new day may be asked for meanwhile, which ends this.
  const before = yield* select(selectTimeInUse, storeID);
  if (!isFromCheckoutValidation) yield* tellOfNewTime({ before, after: value, storeID });
  // Whoever is being asked about dishes that this time leaves out can still go back to the one before.
  const isAsked = (yield* select(selectCause)) === 'time';
  const oldPreorderSlot = isAsked ? ((yield* select(selectOldPreorderSlot)) ?? null) : selected;
  const payload = { slotData: { value }, oldPreorderSlot, storeID };
  yield* updateUserSelectedPreorderSlotSaga({ payload });
  return splitSlotAndDateFromSelectedSlot(value)?.date === date;
}

/** Asks when the takeaway is busy on a day. False when the checkout's slot had to leave its day. */
export function* getPreOrderVolume({ payload, isFromCheckoutValidation = false }: VolumeCheck) {
  try {
    const store = yield* select(selectStoreConfigResponse);
    const date = splitSlotAndDateFromSelectedSlot(payload)?.date;
    const hasSteps = safeFloatValue((yield* select(selectPreorderData))?.timeInterval) > 0;
    // Where only a day is chosen, its time means nothing, so it is never full.
    const isLimited = boolValue(store?.order_volume) && !(yield* select(preOrderSelectDateOnly));
    const volume = isLimited && date ? yield* loadVolume(date) : null;
    const busy =
      date && hasSteps
        ? busyTimes({
            volume,
            date,
            isCollection: (yield* select(selectOrderType)) === ORDER_TYPE.COLLECTION,
            isSplit: store?.SPLIT_DELIVERY_PICKUP === CONSTANTS.ENABLED,
          })
        : null;
    yield* put(updateDisablePreOrderSlots(busy));
    if (!busy || !date) return true;
    const staysOnItsDay = yield* leaveBusyTime(date, isFromCheckoutValidation);
    return staysOnItsDay || !isFromCheckoutValidation;
  } catch (failure) {
    console.error('getPreOrderVolume api error ', failure);
    reportUnexpected(failure);
    // The busy times that are held may be another day's.
    yield* put(updateDisablePreOrderSlots(null));
    return true;
  }
}
