import { shallowEqual } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { selectOrderWaitingTime } from '#/AppModules/BasketModule/BasketSelectors';
import {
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
import { selectCountryId, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  preOrderSelectDateOnly,
  selectCollectionTime,
  selectDeliveryTime,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { formatPreOrderTime } from '../Utils/preOrderTimes';
import { getConvertMinutesToTime, getMaxReadyTime } from '../Utils/readyTime';

/** An event's slot is called by its own words. */
function descriptionOf(state: RootState, slot: string | null) {
  const isEvent = selectIsEventOrder(state);
  if (!isEvent || isOrderNowEvent(selectSelectedEventType(state))) return undefined;
  const time = splitSlotAndDateFromSelectedSlot(slot)?.slot;
  return selectSelectedSlots(state).find((offered) => offered.slot === time)?.desc;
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
    eventTime: selectSelectedSlotTime(state)?.value,
    minutes: getMaxReadyTime({
      orderType: selectOrderType(state),
      collectionTime: selectCollectionTime(state),
      deliveryTime: selectDeliveryTime(state),
      orderWaitingTime: selectOrderWaitingTime(state),
    }),
  };
}

/** For when the order is wanted, in the words of the menu and of the checkout. */
export function useScheduleTexts() {
  const texts = useTexts();
  const schedule = useAppSelector(selectSchedule, shallowEqual);
  const { slot, shownSlot, isDateOnly, isOrderNow, eventTime, minutes } = schedule;
  const chosenTime = slot || isDateOnly ? formatPreOrderTime(schedule, texts) : '';
  const readyBy = getFormattedTime(eventTime);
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
        : `(${texts.formatString(texts.READY_IN_TIME, getConvertMinutesToTime(minutes))})`,
  };

  function menuText() {
    if (!shownSlot) return texts.SCHEDULE;
    if (shownSlot === ORDER_TYPE.ASAP) return texts.AS_SOON_AS_POSSIBLE;
    return slot ? chosenTime : undefined;
  }
}
