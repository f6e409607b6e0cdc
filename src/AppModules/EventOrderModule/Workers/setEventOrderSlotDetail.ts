import { updateBasketOrderTypeAction } from '#/AppModules/AddressModule/AddressResultActions';
import { setPreOrderDate } from '#/AppModules/BasketModule/BasketChangeActions';
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { IsDineInEnabled } from '#/AppModules/DineInModule/DineInSelectors';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  setPreorderDataAction,
  setUserSelelctedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderActions';
import { setPrevToCurrentStoreAction } from '#/K3VBaseModule/AppState/StartupActions';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { put, select } from '#/K3VBaseModule/Store/effects';
import {
  dataToModifyStoreConfigResponse,
  setCurrentSlots,
  type setEventOrderSlotDetails,
  setSlotTime,
} from '../EventOrderActions';
import {
  selectIsASAPSlot,
  selectSelectedEventDate,
  selectSelectedSlots,
} from '../EventOrderSelectors';

/** Lets takeaway, basket and times follow the slot that was confirmed. */
export function* setEventOrderSlotDetail({
  timeSlot,
  selectedTimeSlots,
  overridingCollectionData,
  preOrderData,
  storeResponseData,
}: ReturnType<typeof setEventOrderSlotDetails>) {
  const slots = yield* select(selectSelectedSlots);
  const date = yield* select(selectSelectedEventDate);
  const storeId = (yield* select(selectStoreId)) ?? undefined;
  const isASAPSlot = yield* select(selectIsASAPSlot);

  // Whoever sat down in the restaurant before would have the order brought there, and now.
  if (yield* select(IsDineInEnabled)) yield* put(setShowDineInFlag(false));
  // A basket that was to be delivered is for the event now, too, which is only collected.
  yield* put(updateBasketOrderTypeAction(ORDER_TYPE.COLLECTION));
  yield* put(setSlotTime(timeSlot));
  yield* put(setCurrentSlots(selectedTimeSlots ?? []));
  yield* put(dataToModifyStoreConfigResponse(overridingCollectionData));
  yield* put(setPreOrderDate(preOrderData));
  yield* put(setPrevToCurrentStoreAction(storeResponseData));

  const slot = !isASAPSlot && date && timeSlot ? `${date} ${timeSlot.slot}` : null;
  yield* put(setUserSelelctedPreorderSlot(slot, storeId));
  const times = slots.map((offered) => offered.slot);
  yield* put(
    setPreorderDataAction({
      preorderData: { collection: { date: date ?? undefined, slots, storeId } },
      nextAvailableDaysSlots: { collection: { date: date ?? undefined, slots: times } },
    }),
  );
}
