import type { LooseNumber, Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { isSameId, isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import type {
  OrderDetails,
  OrderRecord,
  OrdersById,
  StoreIdOfOrder,
} from '../OrderManagementModels';

type Orders = OrdersById | Missing;
type Id = LooseNumber | Missing;

export const getOrder = (orders: Orders, orderId: Id): OrderRecord | null =>
  orders?.[String(orderId)] ?? null;

export const getStoreDetailsForOrder = (orders: Orders, orderId: Id) =>
  getOrder(orders, orderId)?.store ?? null;

export const getTakeawayNameForOrder = (orders: Orders, orderId: Id): string =>
  getTakeawayName(getStoreDetailsForOrder(orders, orderId)?.name);

/** False when the order doesn't say. */
export const getOrderStoreId = (details: OrderDetails | Missing): NonNullable<StoreIdOfOrder> =>
  details?.data?.store?.id ?? false;

export const getDeliveryTime = (order: OrderRecord | Missing): Text => order?.delivery_time;

/** Only the very same id counts, not its text. */
export const getDeliveryTimeOrder = (orders: readonly OrderRecord[] | Missing, id: Id): Text =>
  orders?.find((order) => order.id === id)?.delivery_time ?? '';

/** The fields by whose change a screen takes the order anew. */
const told = (order: OrderRecord | Missing): readonly unknown[] => [
  order?.status,
  order?.cancel_reason_id,
  order?.store?.lat,
  order?.delivery_time,
  order?.pre_order_time,
  order?.cancel_reason_message_v2,
  order?.deliveryPin,
];

/** A screen's new copy of its order; null while the copy that it has is as good. */
export function updateOrderDetailsResponseState(
  order: OrderRecord | Missing,
  copy: OrderDetails | Missing,
): OrderDetails | null {
  if (!order) return null;
  const before = told(copy?.data);
  const isSame =
    told(order).every((value, at) => value === before[at]) &&
    (!isValidString(copy?.data?.id) || isSameId(copy.data.id, order.id));
  return isSame ? null : { data: order };
}

export const updateReview = <Review extends { readonly order_info_id?: LooseNumber }>(
  orders: readonly OrderRecord[] | Missing,
  review: Review,
) =>
  orders?.map((order) => (isSameId(order.id, review.order_info_id) ? { ...order, review } : order));
