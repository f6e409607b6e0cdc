import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { getStore } from '#/K3VBaseModule/Store/getStore';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';
import { rewriteTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { EventSlot, FormattedSlot } from '../EventOrderModels';
import { isOrderNowEvent } from './isOrderNowEvent';

/** Those that can still be made today; near midnight none may be left. */
export function getAvailableTimeSlots(
  slots: readonly EventSlot[],
  interval: number,
): readonly EventSlot[] {
  const now = getCurrentMoment(selectTimeZone(getStore().getState()));
  const earliest = now.add(interval, 'minutes');
  if (!earliest.isSame(now, 'day')) return [];
  return slots.filter(({ slot }) => slot >= earliest.format(DATE_FORMAT.HH_mm));
}

function formatSlot(entry: EventSlot, _index: number): FormattedSlot {
  const value = rewriteTime(entry.slot, DATE_FORMAT.HH_mm, 'h:mm A');
  const hasLabel = entry.label && entry.label.length > 1;
  return { ...entry, value, desc: hasLabel ? `${value} - ${entry.label}` : value, _index };
}

export const getFormattedSlots = (
  slots: readonly EventSlot[] = [],
  eventType: string | null = null,
  interval = 0,
): readonly FormattedSlot[] =>
  (isOrderNowEvent(eventType) ? getAvailableTimeSlots(slots, interval) : slots).map(formatSlot);

export type SlotsWithDate = Readonly<Record<string, readonly string[]>>;

/** As the takeaway's configuration holds the slots of a day. */
export const getSlotsWithDate = (date: string, slots: readonly EventSlot[]): SlotsWithDate => ({
  [date]: slots.map(({ slot }) => `${date} ${slot}`),
});

/** The slot that was chosen, as it is in the list of now. */
export const getSelectedSlotTime = (
  selected: EventSlot | Missing,
  slots: readonly FormattedSlot[],
): FormattedSlot | undefined => slots.find(({ slot }) => slot === selected?.slot);
