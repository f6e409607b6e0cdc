import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { rewriteTime } from '#/K3VBaseModule/Utils/TimeValue';

/** "Sat", "07" and "Jun" for "2025-06-07". */
export const getFormattedDate = (date: Text): readonly string[] =>
  date ? rewriteTime(date, DATE_FORMAT.YYYY_MM_DD, 'ddd DD MMM').split(' ') : [];
