import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getCurrentMoment } from '#/K3VBaseModule/Utils/Dates';

/** Whether the event's end on its date has come on the takeaway's clock; "24:00" ends the day. */
export const isEventExpired = (endTime: Text, zone: Text, date: Text): boolean =>
  Boolean(
    endTime &&
      zone &&
      date &&
      getCurrentMoment(zone).format(DATE_FORMAT.YYYY_MM_DD_HH_mm) >= `${date} ${endTime}`,
  );
