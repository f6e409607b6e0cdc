/*
 * Builds the banner text for a longer preparation by adding the extra minutes to the store's usual
 * time for the order type.
 */
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getConvertMinutesToTime } from '#/AppModules/QuickCheckoutModule/Utils/readyTime';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';

/** How long an order takes whose dishes take longer than usual. */
export function getMaxPrepTimeBannerText(
  maxPrepTime = 0,
  orderType?: Text,
  store?: Pick<StoreConfiguration, 'delivery_time' | 'collection_time'> | Missing,
): string {
  const { delivery_time, collection_time } = store ?? {};
  // A delivery without a delivery time of its own falls back to the collection time.
  const usual = (orderType === ORDER_TYPE.DELIVERY && delivery_time) || collection_time;
  const texts = LOCALIZATION_STRINGS;
  // An extra 15 on a usual 30 is shown as 45 minutes converted to a time; without a usual time the
  // bare 15 is shown.
  return texts.formatString(
    texts.PREP_TIME_BANNER_LINE2,
    usual ? getConvertMinutesToTime(maxPrepTime + safeFloatValue(usual)) : maxPrepTime,
  );
}
