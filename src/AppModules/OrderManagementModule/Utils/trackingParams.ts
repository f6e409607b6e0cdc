import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import type { OrderRecord } from '../OrderManagementModels';

/** What the page that follows an order is opened with. */
export const trackingParams = (
  { id, store, sending }: OrderRecord,
  storeID: NonNullable<OrderRecord['store']>['id'] = store?.id,
) => ({
  orderId: id,
  storeID,
  sending,
  name: getTakeawayName(store?.name),
  store,
  analyticsObj: { order_id: id, store_id: storeID },
});
