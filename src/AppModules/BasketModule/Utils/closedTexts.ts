import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getValidMomentDate } from '#/K3VBaseModule/Utils/Dates';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';

/** As the lists write an opening on a later day. */
const TWELVE_HOUR_DATE = /^\d{4}-\d\d-\d\d .+ [AP]M$/;

/** Until when a takeaway is closed; a text that is no date stays as it is. */
export const formatTACloseDate = <Given extends Text>(
  text: Given,
  isDateOnly = false,
): string | Given => {
  const date = getValidMomentDate(
    TWELVE_HOUR_DATE.test(text ?? '') ? readTime(text, DATE_FORMAT.YYYY_MM_DD_H_MM_A, 'UTC') : text,
  );
  const pattern = isDateOnly ? DATE_FORMAT.MMM_DD : DATE_FORMAT.MMM_DD_H_MM_A;
  return date ? LOCALIZATION_STRINGS.formatDate(date, pattern) : text;
};
