import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { safeIntValue } from '#/K3VBaseModule/Utils/Guards';
import { maxPeopleForTableReservation } from '../TableReservationConstants';

/** The largest party, of which the takeaway may say nothing but 0. */
export const largestParty = (limit: number | Missing) =>
  limit === 0 ? maxPeopleForTableReservation : limit;

/** Whether more people come than the takeaway has a table for; `count` is the text as typed. */
export function isNoOfPeopleExceeded(count: string | Missing, limit: number | Missing): boolean {
  const largest = largestParty(limit);
  return Boolean(count) && typeof largest === 'number' && safeIntValue(count) > largest;
}
