import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getScheduledWaitingTime } from '#/AppModules/PreorderModule/Utils/leadTime';
import {
  getConvertMinutesToTime,
  getMaxReadyTime,
  type OrderWaitingTime,
} from '#/AppModules/QuickCheckoutModule/Utils/readyTime';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isGreaterThanFloatZero, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isOpenFor, isOrderTypeEnabled } from '#/K3VBaseModule/Utils/openStatus';
import { usableZone } from '#/K3VBaseModule/Utils/TimeValue';
import { type ServedOrderType, showFlagOf, takesOrdersFor } from './takeawayStatus';

export interface WaitingTimeRequest {
  readonly item: StoreConfiguration | Missing;
  /** Whether a slot can be booked; lists don't know, and go by the takeaway's record. */
  readonly preOrderStatus?: boolean | Missing;
  readonly timeZone?: Text;
  readonly orderWaitingTime?: OrderWaitingTime | Missing;
  /** "YYYY-MM-DD" of the chosen slot. */
  readonly customDate?: Text;
}

function waitingTime(
  orderType: ServedOrderType,
  { item, preOrderStatus, timeZone, customDate }: WaitingTimeRequest,
  minutesFor: (leadTime: LooseNumber | null) => unknown,
): string {
  const usual = item?.[`${orderType}_time`];
  if (!item || !isValidString(usual)) return '';
  // The first look at a zone's clock is slow, and only a schedule needs it.
  const leadTime = item.order_time
    ? getScheduledWaitingTime({
        orderType,
        timeZone: usableZone(timeZone ?? item.time_zone),
        storeConfig: item,
        customDate,
      })
    : usual;
  if (isOpenFor(item, orderType) && isGreaterThanFloatZero(leadTime))
    return getConvertMinutesToTime(minutesFor(leadTime), LOCALIZATION_STRINGS);
  const takesOrders =
    isOrderTypeEnabled(showFlagOf(item, orderType)) &&
    (preOrderStatus ?? takesOrdersFor(item, orderType));
  return takesOrders ? LOCALIZATION_STRINGS.PREORDER : LOCALIZATION_STRINGS.CLOSED;
}

/** "35 mins", "Pre-order" or "Closed"; empty for a takeaway that names no time. */
export const getDeliveryWaitingTime = (request: WaitingTimeRequest): string =>
  waitingTime(ORDER_TYPE.DELIVERY, request, (deliveryTime) =>
    getMaxReadyTime({
      orderType: ORDER_TYPE.DELIVERY,
      collectionTime: 0,
      deliveryTime,
      orderWaitingTime: request.orderWaitingTime,
    }),
  );

export const getCollectionWaitingTime = (request: WaitingTimeRequest): string =>
  waitingTime(
    ORDER_TYPE.COLLECTION,
    request,
    (leadTime) => request.orderWaitingTime?.preparationTime || leadTime,
  );
