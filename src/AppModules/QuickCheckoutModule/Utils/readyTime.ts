import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';

const HOUR = 60;
const DAY = 24 * HOUR;

/** The minutes that the service expects for what lies in the basket. */
export interface OrderWaitingTime {
  readonly preparationTime?: unknown;
  readonly deliveryTime?: unknown;
}

interface ReadyTimeRequest {
  readonly orderType: Text;
  readonly collectionTime?: LooseNumber | Missing;
  readonly deliveryTime?: LooseNumber | Missing;
  readonly orderWaitingTime?: OrderWaitingTime | Missing;
}

/** Minutes until the order is ready: the basket's own where they are known, else the usual ones. */
export function getMaxReadyTime({
  orderType,
  collectionTime,
  deliveryTime = 0,
  orderWaitingTime,
}: ReadyTimeRequest): LooseNumber | Missing {
  const { preparationTime, deliveryTime: onTheWay } = orderWaitingTime ?? {};
  if (orderType !== ORDER_TYPE.DELIVERY)
    return isValidNumber(preparationTime) ? Number(preparationTime) : collectionTime;
  return isValidNumber(preparationTime) && isValidNumber(onTheWay)
    ? Number(preparationTime) + Number(onTheWay)
    : deliveryTime;
}

export const getTimeString = (count: number, unit: string): string =>
  `${count} ${unit}${count === 1 ? '' : 's'}`;

export const getRoundOfNumbers = (value: number, divisor: number): number =>
  Math.round(value / divisor);

/** "45 mins", "3 hours", "1 day"; empty for what is no number. */
export function getConvertMinutesToTime(given: unknown): string {
  if (!isValidNumber(given)) return '';
  const minutes = Number(given);
  if (minutes >= DAY) return getTimeString(getRoundOfNumbers(minutes, DAY), 'day');
  if (minutes >= 3 * HOUR) return getTimeString(getRoundOfNumbers(minutes, HOUR), 'hour');
  return getTimeString(minutes, 'min');
}
