/*
 * Keeps the held orders up to date as new lists, details and status messages arrive. The orders
 * live in a map by id, and a separate array holds the ids in the order of the list. The functions
 * change nothing in place: they return either what was held or a new copy, which the caller has to
 * store.
 */
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { OrderDetails, OrderRecord, OrdersById } from '../OrderManagementModels';

const LAST_PENDING_STATUS = '3.5';

/** What the details of an order know better than its entry in the list. */
const DETAIL_FIELDS = [
  'status',
  'delivery_time',
  'wait',
  'total',
  'total_paid_by_card',
  'total_paid_by_wallet',
  'sending',
  'payment',
  'cancel_reason_id',
  'cancel_reason_message',
  'cancel_reason_message_v2',
  'pre_order_time',
  'currency',
  'driver_id',
] as const;

/**
 * Statuses are compared as text, which sorts them rightly while they have one digit before the
 * point: '3.5' is still pending, '4.1' is not.
 */
export const isPending = ({ status }: OrderRecord) =>
  isValidString(status) && String(status) <= LAST_PENDING_STATUS;

export const isPrevious = ({ status }: OrderRecord) =>
  isValidString(status) && String(status) > LAST_PENDING_STATUS;

/**
 * Fresh fields win and held ones fill the gaps: { id: 4, name: 'A' } under { name: 'B' } gives {
 * id: 4, name: 'B' }.
 */
const mergedStore = (held: OrderRecord | undefined, fresh: OrderRecord) =>
  held?.store || fresh.store ? { ...held?.store, ...fresh.store } : null;

/** A partial list is laid over the held one; a full list drops what the service no longer names. */
export function createOrderListInformation(
  orders: readonly OrderRecord[] | null | undefined,
  isPartial: boolean | undefined,
  held: OrdersById | null,
): OrdersById | null {
  const kept = isPartial ? held : null;
  // An empty partial list changes nothing, while an empty full list clears the map to null.
  if (!orders?.length) return kept;
  const entries = orders
    .filter(({ id }) => isValidString(id))
    .map((order) => {
      const id = String(order.id);
      // Looks in `held` and not in `kept`, so that a full list too preserves fields which only the
      // details had brought.
      const before = held?.[id];
      const entry = before ? { ...before, ...order, store: mergedStore(before, order) } : order;
      return [id, entry] as const;
    });
  return { ...kept, ...Object.fromEntries(entries) };
}

/**
 * An object puts integer-like keys in ascending order, so the map can't remember the order of the
 * list; this array does.
 */
export function createOrderListArrayId(
  orders: readonly OrderRecord[] | null | undefined,
  isPartial: boolean | undefined,
  held: readonly string[] | null,
): readonly string[] | null {
  if (isPartial && held?.length) return held;
  if (!orders?.length) return null;
  return orders.filter(({ id }) => isValidString(id)).map(({ id }) => String(id));
}

/** The list's entry of an order with what its details say. */
export function updateOrderListInformation(
  details: OrderDetails | null | undefined,
  held: OrdersById | null,
): OrderRecord | undefined {
  const data = details?.data;
  const entry = held?.[String(data?.id)];
  if (!data || !entry) return entry;
  const pin = data.delivery_address?.deliveryPin;
  // The listed fields are copied even where the details have them undefined; only the pin falls
  // back to the held one.
  return {
    ...entry,
    ...Object.fromEntries(DETAIL_FIELDS.map((field) => [field, data[field]])),
    store: mergedStore(entry, data),
    deliveryPin: isValidString(pin) ? String(pin) : entry.deliveryPin,
  };
}

/** Messages can overtake each other; an order never goes back. */
export function updateOrderListStatus(
  orderId: LooseNumber,
  status: string | null | undefined,
  held: OrdersById | null,
): OrderRecord | undefined {
  const entry = held?.[String(orderId)];
  // With '4.1' held, a late '3' is dropped; an equal status passes and yields a new, equal entry.
  const isNewer = isValidString(status) && String(entry?.status ?? '') <= String(status);
  return entry && isNewer ? { ...entry, status: String(status) } : entry;
}
