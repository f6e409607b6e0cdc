import { BOOL_CONSTANT } from '#/AppModules/AddressModule/AddressConstants';
import { TAKEAWAY_OPEN_STATUS } from '#/AppModules/HomeModule/HomeConstants';
import {
  ORDER_TYPE,
  ORDER_TYPE_STATUS,
} from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { getCurrentDateWithTimeZone } from '#/K3VBaseModule/Utils/Dates';
import {
  boolValue,
  isNonEmptyString,
  isValidArray,
  isValidDateString,
  isValidElement,
} from '#/K3VBaseModule/Utils/Guards';
import { valueAt } from '#/K3VBaseModule/Utils/records';

type Store = StoreConfiguration | null | undefined;
type ServedOrderType = 'delivery' | 'collection';

/** The takeaway has such orders at all. Its flag comes as a number, a text or a truth value. */
export const isOrderTypeEnabled = (showFlag: unknown): boolean => boolValue(showFlag);

/** The takeaway says that it has no such orders; one that isn't known yet says nothing. */
export const isOrderTypeOff = (showFlag: unknown): boolean =>
  isValidElement(showFlag) && !isOrderTypeEnabled(showFlag);

/** The takeaway takes such an order for right now: every page goes by this. */
export const isServedNow = (showFlag: unknown, status: unknown): boolean =>
  isOrderTypeEnabled(showFlag) && String(status).toLowerCase() === TAKEAWAY_OPEN_STATUS.OPEN;

/** `isServedNow`, asked of a takeaway. Orders for its tables have no flag of their own. */
export const isOpenFor = (store: Store, orderType: Text): boolean =>
  isServedNow(
    orderType === ORDER_TYPE.DELIVERY ? store?.show_delivery : store?.show_collection,
    valueAt(store?.store_status, [orderType ?? '']),
  );

const openStatusOf = (store: Store, orderType: ServedOrderType): string =>
  store?.store_status?.[orderType] ?? ORDER_TYPE_STATUS.CLOSED;

export const getStoreStatusDelivery = (store: Store): string => openStatusOf(store, 'delivery');
export const getStoreStatusCollection = (store: Store): string => openStatusOf(store, 'collection');

/** The next time from which the takeaway serves the order type, in its own zone. */
export function getNearestBusinessHours(
  hours: StoreConfiguration['business_hours'] | null,
  orderType?: Text,
  preorderHours?: StoreConfiguration['preorder_hours'] | null,
  timeZone?: Text,
  nextOpen?: Text,
  isSimpleListing?: boolean | null,
): string | undefined {
  if (isNonEmptyString(nextOpen)) return nextOpen;
  if (preorderHours && (isSimpleListing || orderType)) {
    const entries = Object.entries(preorderHours);
    const own = entries.filter(([type]) => type === orderType);
    const asked = isSimpleListing ? [...own, ...entries] : own;
    return asked.map(([, entry]) => entry?.next_open).find(isNonEmptyString) ?? '';
  }
  if (!isValidArray(hours) || hours.length === 0) return undefined;
  const now = getCurrentDateWithTimeZone(timeZone);
  return hours
    .filter((entry) => !orderType || entry?.service_type?.toLowerCase() === orderType)
    .map((entry) => entry?.open_at ?? '')
    .filter((opening) => opening > now)
    .sort()[0];
}

/** Whether orders for later are taken: "yes" or "no", however the takeaway words its flag. */
export function getPreorderStatus(
  store: Store,
  orderType: ServedOrderType,
  openStatus: string,
): string {
  const no = BOOL_CONSTANT.NO.toLowerCase();
  const yesIf = (holds: boolean) => (holds ? BOOL_CONSTANT.YES.toLowerCase() : no);
  if (!store || !isOrderTypeEnabled(store[`show_${orderType}`])) return no;
  if (store.preorder !== Constants.ENABLED) return no;

  if (isValidElement(store.preorder_hours)) {
    const hours = store.preorder_hours[orderType];
    const flag = hours?.pre_order;
    if (isValidElement(flag)) return yesIf(boolValue(flag));
    return yesIf(isValidDateString(hours?.next_open));
  }
  if (openStatus.toLowerCase() !== ORDER_TYPE_STATUS.CLOSED) return no;
  const { business_hours, time_zone, next_open } = store;
  const opening = getNearestBusinessHours(business_hours, orderType, null, time_zone, next_open);
  return yesIf(opening !== undefined);
}
