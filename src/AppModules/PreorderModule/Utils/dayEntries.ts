import { CONSTANTS } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { checkIsASAPPossible } from './checkIsASAPPossible';
import { getCurrentDateInTimeZone } from './openHours';
import { checkAvailabilityAndGenerateSlots, type SlotQuestion } from './slots';
import { patchUserSelectedSlotInSlotArray, splitSlotAndDateFromSelectedSlot } from './slotText';

export const NOW_MARKER = CONSTANTS.IMMEDIATELY;

export interface DayEntry {
  readonly date: string;
  /** "HH:mm"; today's may begin with `NOW_MARKER`. */
  readonly slots: readonly string[];
}

/** Today, tomorrow and so on, on the takeaway's clock. */
export const nearDays = (timeZone: Text, count: number): readonly string[] => {
  const today = getCurrentDateInTimeZone(timeZone);
  return Array.from({ length: count }, (_, at) =>
    today.add(at, 'days').format(DATE_FORMAT.YYYY_MM_DD),
  );
};

interface DaysQuestion {
  readonly question: SlotQuestion;
  /** The first day with times. */
  readonly first: DayEntry | null;
  readonly selectedSlot: string | null;
  /** Today's list begins with "as soon as possible". */
  readonly isImmediate: boolean;
}

/** Today and tomorrow, when one of them is the first day with times. */
function earlyDays({ question, first, selectedSlot }: DaysQuestion): readonly DayEntry[] {
  const near = nearDays(question.timeZone, 2);
  if (!first || !near.includes(first.date)) return [];
  const chosen = splitSlotAndDateFromSelectedSlot(selectedSlot);
  const withChosen = (day: string, times: readonly string[]) => ({
    date: day,
    slots: patchUserSelectedSlotInSlotArray(times, day, chosen),
  });
  const earliest = withChosen(first.date, first.slots);
  const [, tomorrow = ''] = near;
  if (first.date === tomorrow) return [earliest];
  const second = withChosen(
    tomorrow,
    checkAvailabilityAndGenerateSlots({ ...question, date: tomorrow }),
  );
  return second.slots.length > 0 ? [earliest, second] : [earliest];
}

function withNowRow(entries: readonly DayEntry[], today: string, hasChosen: boolean) {
  const [first, ...others] = entries;
  // Shortly before the takeaway closes, today has no more times: who chose a later one can still go back.
  if (first?.date !== today)
    return hasChosen ? [{ date: today, slots: [NOW_MARKER] }, ...entries] : entries;
  if (first.slots[0] === NOW_MARKER) return entries;
  return [{ ...first, slots: [NOW_MARKER, ...first.slots] }, ...others];
}

/** The days that the picker opens with: at most today, tomorrow and the chosen later one. */
export function dayEntries(of: DaysQuestion): readonly DayEntry[] {
  const { question, first, selectedSlot, isImmediate } = of;
  const [today = '', tomorrow = ''] = nearDays(question.timeZone, 2);
  const chosen = splitSlotAndDateFromSelectedSlot(selectedSlot);
  const early = earlyDays(of);

  const entries = () => {
    if (chosen && chosen.date > tomorrow) {
      const times = checkAvailabilityAndGenerateSlots({ ...question, date: chosen.date });
      const slots = patchUserSelectedSlotInSlotArray(times, chosen.date, chosen);
      return [...early, { date: chosen.date, slots }];
    }
    return early.length > 0 || !first || !checkIsASAPPossible(question) ? early : [first];
  };
  return isImmediate ? withNowRow(entries(), today, chosen !== null) : entries();
}
