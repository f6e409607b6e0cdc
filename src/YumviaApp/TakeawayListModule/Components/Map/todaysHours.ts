/*
 * Turns a takeaway's slots for the current business day into lines such as '5:00 PM - 11:00 PM'.
 */
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getComparisonDateMoment } from '#/K3VBaseModule/Utils/Dates';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { formatTimeToAMPM, sortServiceSlotsByTimeAndMerge } from '../../Utils/openingTimes';

/** One line a slot of the takeaway's business day: those of delivery, else of collection. */
export function todaysHours({
  business_hours,
  time_zone,
}: Pick<TakeawayListItem, 'business_hours' | 'time_zone'>) {
  // Undefined means that the hours are unknown, whereas an empty list means closed today.
  if (!business_hours) return undefined;
  const today = getComparisonDateMoment(time_zone).format(DATE_FORMAT.YYYY_MM_DD);
  // A slot without a `business_date` takes today's through the default and so is kept.
  const { mergedDeliveryTimes, mergedCollectionTimes } = sortServiceSlotsByTimeAndMerge(
    business_hours.filter(({ business_date = today }) => business_date === today),
  );
  const slots = mergedDeliveryTimes.length > 0 ? mergedDeliveryTimes : mergedCollectionTimes;
  return slots.map(
    ({ open_at, close_at }) => `${formatTimeToAMPM(open_at)} - ${formatTimeToAMPM(close_at)}`,
  );
}
