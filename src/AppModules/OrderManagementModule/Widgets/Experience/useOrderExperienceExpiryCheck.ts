import { useLayoutEffect, useState } from 'react';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isValidDate } from '#/K3VBaseModule/Utils/Dates';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';

const LOOK_EVERY_MS = 60_000;

/** Whether the minutes since the order was placed are over; without that time they never are. */
export function useOrderExperienceExpiryCheck(placedOn: Text, timeZone: string, minutes: number) {
  const [isExpired, setIsExpired] = useState(false);
  // Before the screen is painted, or an old order's question would flash up.
  useLayoutEffect(() => {
    if (!isValidDate(placedOn)) {
      setIsExpired(false);
      return;
    }
    const placed = readTime(placedOn, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, timeZone);
    let timer: ReturnType<typeof setInterval> | undefined;
    function look() {
      const isOver = minutes <= now(timeZone).diff(placed, 'minutes', true);
      setIsExpired(isOver);
      if (isOver) clearInterval(timer);
      return isOver;
    }
    if (!look()) timer = setInterval(look, LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [placedOn, timeZone, minutes]);
  return isExpired;
}
