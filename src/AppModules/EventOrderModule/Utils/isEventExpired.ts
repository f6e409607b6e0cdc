import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';

/** Whether the event's end, as "20:30:00", has passed on the takeaway's clock. */
export const isEventExpired = (
  endTime: string | null | undefined,
  zone: string | null | undefined,
): boolean => Boolean(endTime && zone && getCurrentMoment(zone).format('HH:mm:ss') > endTime);
