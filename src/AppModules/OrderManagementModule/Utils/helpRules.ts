import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import {
  getHelpActionVisibleHours,
  getOrderHelpFeatureEnabled,
} from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDifferenceTimeInHours } from '#/K3VBaseModule/Utils/Dates';
import {
  isBoolean,
  isSameId,
  isValidElement,
  isValidNumber,
  isValidString,
} from '#/K3VBaseModule/Utils/Guards';
import { now, readTime } from '#/K3VBaseModule/Utils/TimeValue';
import type { DeliveryTimeRequest, OrderDetails } from '../OrderManagementModels';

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

/** Whether the takeaway's time, `minutes` earlier, has come; also one after midnight. */
export function isRequestedUpdatedDeliveryTime(time: Text, timeZone: Text, minutes: number) {
  if (!time || !timeZone) return false;
  const due = readTime(time, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, timeZone);
  return now(timeZone).isSameOrAfter(due.subtract(minutes, 'minutes'));
}
