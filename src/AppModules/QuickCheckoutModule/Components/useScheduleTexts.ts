import { useState } from 'react';
import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectWaitingTimeHere } from '#/AppModules/BasketModule/Utils/selectWaitingTimeAt';
import {
  selectSelectedEventDate,
  selectSelectedEventType,
  selectSelectedSlots,
  selectSelectedSlotTime,
} from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { getFormattedTime } from '#/AppModules/EventOrderModule/Utils/getFormattedTime';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import {
  selectUIPeorderSlot,
  selectUserSelectedPreorderSlot,
} from '#/AppModules/PreorderModule/PreorderSelectors';
import { splitSlotAndDateFromSelectedSlot } from '#/AppModules/PreorderModule/Utils/slotText';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  preOrderSelectDateOnly,
  selectCollectionTime,
  selectDeliveryTime,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { now, type TimeValue } from '#/K3VBaseModule/Utils/TimeValue';
import { useInterval } from '#/K3VBaseModule/Utils/useInterval';
import { formatPreOrderTime } from '../Utils/preOrderTimes';
import { getConvertMinutesToTime, getMaxReadyTime } from '../Utils/readyTime';

const MINUTE = 60_000;

/** An event's slot is called by its own words. */
function descriptionOf(state: RootState, slot: string | null) {
  const isEvent = selectIsEventOrder(state);
  if (!isEvent || isOrderNowEvent(selectSelectedEventType(state))) return undefined;
  const time = splitSlotAndDateFromSelectedSlot(slot)?.slot;
  return selectSelectedSlots(state).find((offered) => offered.slot === time)?.desc;
}

/** When an event serves whoever wants it "now". */
function eventTimeOf(state: RootState) {
  const { slot, value } = selectSelectedSlotTime(state) ?? {};
  return { eventSlot: slot && `${selectSelectedEventDate(state)} ${slot}`, eventTime: value };
}

function selectSchedule(state: RootState) {
  const slot = selectUserSelectedPreorderSlot(state);
  const isDateOnly = preOrderSelectDateOnly(state);
  return {
    slot,
    // The search for a place asks for a day too, and only such a shop needs no more.
    shownSlot: selectUIPeorderSlot(state) ?? (isDateOnly ? slot : null),
    isDateOnly,
    description: descriptionOf(state, slot),
    timeZone: selectTimeZone(state),
    countryId: selectCountryId(state),
    isOrderNow: isOrderNowEvent(selectSelectedEventType(state)),
    ...eventTimeOf(state),
    minutes: getMaxReadyTime({
      orderType: selectOrderType(state),
      collectionTime: selectCollectionTime(state),
      deliveryTime: selectDeliveryTime(state),
      orderWaitingTime: selectWaitingTimeHere(state),
    }),
  };
}

/**
 * The takeaway's clock, read each minute, as a page may stay open past midnight or past an event's time,
 * and at each choice: no minute is counted while a computer sleeps.
 */
function useClock(schedule: ReturnType<typeof selectSchedule>) {
  const read = () => ({ schedule, current: now(schedule.timeZone) });
  const [last, setLast] = useState(read);
  useInterval(true, MINUTE, () => setLast(read()));
  if (last.schedule !== schedule) setLast(read());
  return last.current;
}

/** Tells of a time at an event whether it has passed: nothing takes its place until the guest pays. */
function useHasPassed(current: TimeValue) {
  const isEvent = useAppSelector(selectIsEventOrder);
  const time = current.format(DATE_FORMAT.YYYY_MM_DD_HH_mm);
  return (slot: Text) => isEvent && Boolean(slot) && String(slot) <= time;
}

/** For when the order is wanted, in the words of the menu and of the checkout. */
export function useScheduleTexts() {
  const texts = useTexts();
  const schedule = useAppSelector(selectSchedule, shallowEqual);
  const { slot, shownSlot, isDateOnly, isOrderNow, eventSlot, eventTime, minutes } = schedule;
  const current = useClock(schedule);
  const hasPassed = useHasPassed(current);
  const isMissed = hasPassed(slot);
  const hasTime = !isMissed && (slot || isDateOnly);
  const chosenTime = hasTime ? formatPreOrderTime({ ...schedule, current }, texts) : '';
  const readyBy = hasPassed(eventSlot) ? '' : getFormattedTime(eventTime);
  return {
    isDateOnly,
    chosenTime,
    /** The user has chosen when, if only as soon as possible. */
    hasChoice: Boolean(shownSlot),
    /** Of an event that is on, unless a time was chosen. */
    eventText: isOrderNow && !slot ? readyBy && `(${texts.READY_BY} ${readyBy})` : undefined,
    menuText: menuText(),
    /** Without a time, how long an order takes. */
    readyText:
      slot || isDateOnly
        ? undefined
        : `(${texts.formatString(texts.READY_IN_TIME, getConvertMinutesToTime(minutes, texts))})`,
  };

  function menuText() {
    if (!shownSlot || isMissed) return texts.SCHEDULE;
    if (shownSlot === ORDER_TYPE.ASAP) return texts.AS_SOON_AS_POSSIBLE;
    return slot ? chosenTime : undefined;
  }
}
