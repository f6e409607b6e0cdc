import { isPreOrderOrder } from '#/AppModules/OrderManagementModule/Utils/deliveryCountdown';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { EVENT_TYPE, type EventType } from '../EventOrderConstants';
import type { EventRecord } from '../EventOrderModels';

const { CLOSED, ORDER_NOW, PREORDER, END, PREORDER_CLOSED } = EVENT_TYPE;
const MIDNIGHT = '24:00';
const MINUTE = DATE_FORMAT.YYYY_MM_DD_HH_mm;

/** When the event ends on its day, as "HH:mm"; one that runs on past midnight ends its day there. */
export function endOfEvent({ event_end_time, slots }: Partial<EventRecord>): string {
  const end = event_end_time?.slice(0, MIDNIGHT.length);
  return !end || end < (slots?.[0]?.slot ?? '') ? MIDNIGHT : end;
}

/** Orders are taken from one interval before the first slot. */
function openingOf({ event_date, slots, time_slot_interval = 0 }: Partial<EventRecord>) {
  const [first] = slots ?? [];
  if (!first) return undefined;
  const slot = readTime(`${event_date} ${first.slot}`, MINUTE, 'UTC');
  return slot.subtract(time_slot_interval, 'minutes').format(MINUTE);
}

/** What the event takes at this minute. All moments are texts of the takeaway's clock. */
export function getEventOrderType(event: Partial<EventRecord> = {}): EventType {
  const now = getCurrentMoment(selectTimeZone(getStore().getState())).format(MINUTE);
  const today = now.slice(0, DATE_FORMAT.YYYY_MM_DD.length);
  const { event_date = '', preorder_start_date = '', preorder_end_date = '' } = event;
  const opening = openingOf(event);
  const isOver = now >= `${event_date} ${endOfEvent(event)}`;
  if (opening && opening <= now && !isOver) return ORDER_NOW;

  if (!isPreOrderOrder(preorder_start_date)) {
    if (today < event_date) return CLOSED;
    return opening && now < opening ? PREORDER : END;
  }
  const isInWindow = preorder_start_date <= today && today <= preorder_end_date;
  if (isInWindow || today === event_date) return isOver ? END : PREORDER;
  return today < preorder_start_date ? CLOSED : PREORDER_CLOSED;
}
