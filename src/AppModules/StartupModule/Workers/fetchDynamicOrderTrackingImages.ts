/*
 * Gathers the picture addresses from a country's order-tracking widgets and its stadium picture,
 * and starts to prefetch them without waiting for any.
 */
import { DEFAULT_ORDER_WIDGETS } from '#/AppModules/OrderManagementModule/OrderStatusWidgets';
import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { isNonEmptyString, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { recordOf } from '#/K3VBaseModule/Utils/records';
import { prefetchPicture } from '#/platform/ui/picture';

/** Gets the pictures of the order-tracking page, so that they are there when an order is placed. */
export function* fetchDynamicOrderTrackingImages(location: CountryRecord) {
  // The default widgets step in only for null or undefined; an empty list is kept and gives no
  // widget pictures.
  const widgets = location.dynamic_order_tracking_config ?? DEFAULT_ORDER_WIDGETS;
  const pictures = safeArray(widgets)
    .map(recordOf)
    .filter(({ component }) => component === 'ImageComponent')
    .map(({ props }) => recordOf(props).imageUrl);
  const addresses = [...pictures, recordOf(location.gamification_data).stadium_url];
  // Widgets without an image address and a missing stadium picture drop out here.
  for (const address of addresses.filter(isNonEmptyString)) void prefetchPicture(address);
}
