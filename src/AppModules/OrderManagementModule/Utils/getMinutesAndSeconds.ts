import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';

/** For how long an order has been placed: all minutes, and all seconds. */
export function getMinutesAndSeconds(timeZone: Text, placedTime: string) {
  const placed = readTime(placedTime, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, timeZone);
  const elapsed = now(timeZone).diff(placed);
  return { minutes: Math.floor(elapsed / 60_000), seconds: Math.floor(elapsed / 1000) };
}
