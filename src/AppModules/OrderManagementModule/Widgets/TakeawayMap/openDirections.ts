/*
 * Opens the map with the way an order has to travel and records the click for analytics. Both
 * depend on the takeaway having a valid place; without one the call ends with no effect.
 */
import { isDelivery } from '#/AppModules/BasketModule/Utils/isDelivery';
import { showMap } from '#/AppModules/TakeawayDetailsModule/Utils/showMap';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import type { OrderRecord } from '../../OrderManagementModels';
import { placeOf } from './places';

/** The driver's way to the customer, or the customer's to the takeaway. */
export function openDirections(
  { store, sending }: OrderRecord,
  customerLatitude: LooseNumber | Missing,
  customerLongitude: LooseNumber | Missing,
) {
  const [storeLatitude, storeLongitude] = [store?.lat, store?.lng];
  const takeaway = placeOf(storeLatitude, storeLongitude);
  const customer = placeOf(customerLatitude, customerLongitude);
  if (!takeaway) return;

  // A delivery with a known customer runs from takeaway to customer. In all other cases the
  // takeaway is the destination, and an unknown customer leaves the start undefined.
  const [to, from] = customer && isDelivery(sending) ? [customer, takeaway] : [takeaway, customer];
  // Not awaited, so the event is recorded without waiting for the map to open.
  void showMap(to.latitude, to.longitude, from?.latitude, from?.longitude);
  trackEvent(SEGMENT_EVENTS.ORDER_TRACKING_MAP_CLICKED, {
    storeLatitude,
    storeLongitude,
    ...(customer && { customerLatitude, customerLongitude }),
  });
}
