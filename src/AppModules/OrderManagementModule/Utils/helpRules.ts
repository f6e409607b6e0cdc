import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import {
  getHelpActionVisibleHours,
  getOrderHelpFeatureEnabled,
} from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import {
  getDifferenceTimeInHours,
  isMOreThen8MinsAndLessThen15Mins,
} from '#/K3VBaseModule/Utils/Dates';
import {
  isBoolean,
  isSameId,
  isValidElement,
  isValidNumber,
  isValidString,
  safeIntValue,
} from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { CHECK_ORDER_TYPE, ORDER_STATUS } from '../OrderManagementConstants';
import type { DeliveryTimeRequest, OrderDetails, OrderRecord } from '../OrderManagementModels';
import type { RefundLogEntry } from '../RefundModels';
import { isDeliverOrder } from './orderTypeWords';

const CASH = '0';

/** The part of an order, or of its refund option, that says who paid. */
interface Payments {
  readonly payment?: LooseNumber | null;
  readonly total_paid_by_card?: LooseNumber | null;
  readonly total_paid_by_wallet?: LooseNumber | null;
}

const isZero = (amount: unknown) => isValidNumber(amount) && Number(amount) === 0;

export function isCashOrder(order: Payments | Missing): boolean {
  if (isValidString(order?.payment)) return String(order.payment) === CASH;
  return isZero(order?.total_paid_by_card) && isZero(order?.total_paid_by_wallet);
}

/** The wallet paid all of it. */
export const isWalletOrder = (order: Payments | Missing): boolean =>
  isZero(order?.total_paid_by_card) &&
  isValidNumber(order?.total_paid_by_wallet) &&
  Number(order.total_paid_by_wallet) > 0;

export const isNonCancelledOrder = (order: OrderRecord | Missing): boolean =>
  isValidElement(order?.status) && order.status !== ORDER_STATUS.CANCEL_ORDER;

// Refunds to the wallet

const TO_WALLET = 3;
const REFUNDED = 4;

const refundLogOf = (order: OrderRecord | Missing): RefundLogEntry | Missing => {
  const log = order?.refund_request_log;
  return log && 'destination' in log ? log : undefined;
};

/** The order as the list has it, when its refund goes to the wallet. */
export function getRefundByWalletOrder(
  order: OrderRecord | Missing,
  previousOrders: readonly OrderRecord[] | Missing,
): OrderRecord | null {
  const listed = previousOrders?.find(({ id }) => isSameId(id, order?.id));
  return listed && safeIntValue(refundLogOf(listed)?.destination) === TO_WALLET ? listed : null;
}

/** Only a destination that came as a number tells of a refund that is still on its way. */
export function isRefundByWalletInProgress(listed: OrderRecord | Missing): boolean {
  const { destination, refund_status_id: status } = refundLogOf(listed) ?? {};
  return destination === TO_WALLET && isValidNumber(status) && safeIntValue(status) !== REFUNDED;
}

// Cancelling

/** Between its 8th and its 15th minute, until the takeaway accepts it; never in its own shop. */
export const isCancelWindowOpen = (order: OrderRecord, timeZone: Text): boolean =>
  isMOreThen8MinsAndLessThen15Mins(order.order_placed_on, timeZone) &&
  Number(order.status) <= Number(ORDER_STATUS.PLACED) &&
  order.sending !== CHECK_ORDER_TYPE.ORDER_TYPE_WAITING;

// When help is offered

export const isSupportNewHelpFeature = (gates: FeatureGateSet | Missing): boolean =>
  getOrderHelpFeatureEnabled(gates);

/** Whether the order is young enough for the app's own help. */
export function isHelpVisibleHours(
  gates: FeatureGateSet | Missing,
  placedOn: Text,
  timeZone: Text,
): boolean {
  if (!isSupportNewHelpFeature(gates) || !placedOn || !timeZone) return false;
  const placed = readTime(placedOn, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, timeZone);
  const hours = getDifferenceTimeInHours(placed, now(timeZone));
  return hours !== undefined && hours <= getHelpActionVisibleHours(gates);
}

// Late deliveries

export const getOrderTimeZone = <Zone extends Text>(
  details: OrderDetails | Missing,
  timeZone: Zone,
): string | Zone => {
  const own = details?.data?.time_zone;
  return isValidString(own) ? own : timeZone;
};

export const getOrderDeliveryTime = (details: OrderDetails | Missing): string | false => {
  const time = details?.data?.delivery_time;
  return isValidString(time) && time;
};

/** The order's first request. */
export const deliverTimeRequestOrder = (
  requests: readonly DeliveryTimeRequest[] | Missing,
  details: OrderDetails | Missing,
): DeliveryTimeRequest | Missing =>
  requests?.length ? requests.find(({ orderId }) => isSameId(orderId, details?.data?.id)) : null;

export function getOrderDeliveryTimeReqID(
  request: Pick<DeliveryTimeRequest, 'req_id'> | Missing,
): LooseNumber | null {
  const id = request?.req_id;
  return isValidElement(id) && !isBoolean(id) ? id : null;
}

/** Whether the takeaway has answered, or else whether its answer is still awaited. */
export function isDeliveryTimeUpdateOrder(
  requests: readonly DeliveryTimeRequest[] | Missing,
  details: OrderDetails | Missing,
  isPending = false,
): boolean | undefined {
  if (!isValidElement(details?.data?.id)) return undefined;
  const request = deliverTimeRequestOrder(requests, details);
  if (isPending) return !!request?.requestedTime && !request.updated_delivery_time;
  const isAccepted = safeIntValue(details.data.status) > Number(ORDER_STATUS.PLACED);
  return isAccepted && !!request?.isDeliveryTimeUpdated;
}

export const getUpdatedDeliveryTime = (request: DeliveryTimeRequest | Missing) =>
  request?.updated_delivery_time;

export const isNonDeliveryTimeRequestOrder = (request: DeliveryTimeRequest | Missing) =>
  request?.isUpdatedDeliverTimeDisable;

/** Whether an accepted delivery has run out of time; `timeLeft` is below zero once it is late. */
export function isDeliveryOrderTimeCompeleted(
  order: OrderRecord | Missing,
  status: number | Missing,
  timeLeft: number | Missing,
): boolean | undefined {
  if (!order || !isValidElement(status) || !isValidElement(timeLeft)) return undefined;
  return isDeliverOrder(order) && status === Number(ORDER_STATUS.ACCEPTED) && timeLeft <= 0;
}

/** Whether the takeaway's time, `minutes` earlier, has come; also one after midnight. */
export function isRequestedUpdatedDeliveryTime(time: Text, timeZone: Text, minutes: number) {
  if (!time || !timeZone) return false;
  const due = readTime(time, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, timeZone);
  return now(timeZone).isSameOrAfter(due.subtract(minutes, 'minutes'));
}
