/*
 * Finds the next slot that can be offered from a given time, reading both sides in the same date
 * format so that they compare as times.
 */
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';

const read = (text: Text) => readTime(text, DATE_FORMAT.YYYY_MM_DD_HH_mm);

/** The earliest slot at or after the time, as "7:30 PM". */
export function findNextSlot(
  time: Text,
  slots: readonly { readonly value?: Text }[] | Missing,
): string | null {
  const from = read(time);
  // A slot equal to the time counts. From 18:00, the slots 17:30, 19:30 and 18:30 give "6:30 PM".
  // Sorting works on the mapped copy, so the caller's list keeps its order.
  const [next] = safeArray(slots)
    .map(({ value }) => read(value))
    .filter((slot) => slot.isSameOrAfter(from))
    .sort((one, other) => one.diff(other));
  return next?.format('h:mm A') ?? null;
}
